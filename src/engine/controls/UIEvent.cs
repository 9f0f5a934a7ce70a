/*
 * Holds the listeners of a control's event in two lists, and Invoke runs the template's calls
 * first, then the delegates added by code. Each call goes through Main.Guard together with the
 * component it belongs to, or null when a delegate's target is no component. The generic variant
 * does the same and hands a value along.
 */
using System.Reflection;

namespace KestroGames.Engine;

/// <summary>An event of a control. Listeners bound in a template are kept apart from those added by code.</summary>
public class UIEvent : ITemplateEvent
{
    internal readonly record struct TemplateCall(Component Target, MethodInfo Method, object?[] Arguments);

    readonly List<Action> listeners = [];

    internal List<TemplateCall> TemplateCalls { get; } = [];
    List<TemplateCall> ITemplateEvent.TemplateCalls => TemplateCalls;
    Type? ITemplateEvent.ValueType => null;

    public bool HasTemplateListeners => TemplateCalls.Count > 0;
    public bool HasListeners => HasTemplateListeners || listeners.Count > 0;

    public void AddListener(Action listener) => listeners.Add(listener);
    /// <summary>
    /// Takes away one entry at a time, so a listener added twice must be removed twice.
    /// </summary>
    public void RemoveListener(Action listener) => listeners.Remove(listener);

    public void RemoveAllListeners(bool templateToo = false)
    {
        listeners.Clear();
        if (templateToo) TemplateCalls.Clear();
    }

    public void Invoke()
    {
        // The copy lets listeners add or remove others meanwhile, which counts from the next
        // Invoke. Destroyed is read just before each call, so a target destroyed by an earlier one
        // is skipped.
        foreach (var call in TemplateCalls.ToArray())
            if (!call.Target.Destroyed) Main.Guard(call.Target, () => call.Method.Invoke(call.Target, call.Arguments));
        foreach (var listener in listeners.ToArray())
            Main.Guard(listener.Target as Component, listener);
    }
}

/// <summary>An event with a value; template methods may take it or leave it.</summary>
public class UIEvent<T> : ITemplateEvent
{
    readonly List<Action<T>> listeners = [];

    internal List<UIEvent.TemplateCall> TemplateCalls { get; } = [];
    List<UIEvent.TemplateCall> ITemplateEvent.TemplateCalls => TemplateCalls;
    Type ITemplateEvent.ValueType => typeof(T);

    public void AddListener(Action<T> listener) => listeners.Add(listener);
    public void RemoveListener(Action<T> listener) => listeners.Remove(listener);

    public void Invoke(T value)
    {
        foreach (var call in TemplateCalls.ToArray())
        {
            // The value is passed only to a method with one parameter and no stored arguments;
            // stored arguments win over it, and a method without parameters gets the empty array.
            object?[] arguments = call.Arguments.Length == 0 && call.Method.GetParameters().Length == 1 ? [value] : call.Arguments;
            if (!call.Target.Destroyed) Main.Guard(call.Target, () => call.Method.Invoke(call.Target, arguments));
        }
        foreach (var listener in listeners.ToArray())
            Main.Guard(listener.Target as Component, () => listener(value));
    }
}
