/*
 * Turns handler text into a call stored on an event. Bind splits name and values, walks from the
 * innermost scope outward, and takes the first method whose parameters Arguments can fill. If none
 * fits, it reports an error with the help of Owner. Methods are looked up once for each type and
 * name.
 */
using System.Reflection;

namespace KestroGames.Engine;

/// <summary>Ties events to methods of the nearest enclosing component, by name.</summary>
static class HandlerBinder
{
    static readonly Dictionary<(Type, string), MethodInfo[]> known = [];

    /// <param name="call">"OnBuy", "SetTab(2)".</param>
    public static void Bind(ITemplateEvent source, in Given call, Scope? scope, TemplateErrors errors)
    {
        if (call.Value == "") return;
        int bracket = call.Value.IndexOf('(');
        string name = bracket < 0 ? call.Value : call.Value[..bracket];
        // Null means that no bracket was written, which also allows a method that takes the
        // event's value. "OnBuy()" gives an empty array and fits only a method without parameters.
        // "SetTab(2)" gives the name "SetTab" and one value, "2". Every comma separates, also one
        // inside quotes.
        string[]? values = bracket < 0
            ? null
            : call.Value[(bracket + 1)..].TrimEnd(')').Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        for (var at = scope; at != null; at = at.Outer)
            foreach (var component in at.Object.Components)
                foreach (var method in MethodsOf(component.GetType(), name))
                    if (Arguments(method, values, source.ValueType) is { } arguments)
                    {
                        source.TemplateCalls.Add(new(component, method, arguments));
                        return;
                    }
        var owner = Owner(scope);
        string signature = $"{name}({string.Join(", ", values ?? [])})";
        if (owner == null) errors.Add(call.Spot, $"no class around this has a method {signature}");
        else errors.Add(call.Spot, $"{owner.Name} has no method {signature}", name, OwnMethods(owner));
    }

    /// <summary>The arguments for a call, or null when the method wants others.</summary>
    static object?[]? Arguments(MethodInfo method, string[]? values, Type? eventValue)
    {
        var wanted = method.GetParameters();
        // The array is empty even for a method that takes the event's value, so whoever makes the
        // call has to supply it.
        if (values == null)
            return wanted.Length == 0 || (wanted.Length == 1 && eventValue != null && wanted[0].ParameterType.IsAssignableFrom(eventValue)) ? [] : null;
        if (wanted.Length != values.Length) return null;
        object?[] arguments = new object?[values.Length];
        // A value that cannot be read as the parameter's type rules out this overload only, and
        // Bind tries the next.
        for (int i = 0; i < values.Length; i++)
            if (!ValueReader.TryRead(wanted[i].ParameterType, values[i], out arguments[i])) return null;
        return arguments;
    }

    static MethodInfo[] MethodsOf(Type type, string name)
    {
        if (known.TryGetValue((type, name), out var methods)) return methods;
        var all = new List<MethodInfo>();
        // Derived classes come first, so an override is found before the method it overrides. The
        // walk stops short of Component, whose own methods cannot be tied.
        for (var level = type; level != typeof(Component) && level != null; level = level.BaseType)
            all.AddRange(level.GetMember(name, MemberTypes.Method, Member.Declared).Cast<MethodInfo>());
        // An empty result is kept as well, so a name that a class lacks is not looked up again.
        return known[(type, name)] = [.. all];
    }

    /// <summary>The class that was probably meant: the nearest one outside the engine.</summary>
    static Type? Owner(Scope? scope)
    {
        // Passes over components that declare no methods of their own, as they could offer no
        // similar name for the error.
        for (; scope != null; scope = scope.Outer)
            foreach (var component in scope.Object.Components)
                if (component.GetType().Assembly != typeof(Component).Assembly && OwnMethods(component.GetType()).Any()) return component.GetType();
        return null;
    }

    /// <summary>
    /// Leaves out accessors, overrides, and lambdas and local functions, whose names contain
    /// '&lt;'.
    /// </summary>
    static IEnumerable<string> OwnMethods(Type type) =>
        type.GetMethods(Member.Declared).Where(m => !m.IsSpecialName && m.GetBaseDefinition() == m && !m.Name.Contains('<')).Select(m => m.Name);
}
