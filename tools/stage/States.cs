using System.Reflection;

namespace KestroGames.Varnquist.Stage;

/// <summary>The example states of all screens.</summary>
public static class States
{
    static readonly Lazy<(StateAttribute State, MethodInfo Method)[]> all = new(() => (
        from type in typeof(States).Assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        from state in method.GetCustomAttributes<StateAttribute>()
        orderby state.Screen, state.Name
        select (state, method)).ToArray());

    /// <summary>Every state, with the name of the class that holds it.</summary>
    public static IEnumerable<(string Holder, string Screen, string Name)> All =>
        all.Value.Select(s => (s.Method.DeclaringType!.Name, s.State.Screen, s.State.Name));

    public static IEnumerable<string> Of(string screen) => All.Where(s => s.Screen == screen).Select(s => s.Name);

    /// <summary>False when the screen has no such state.</summary>
    public static bool Show(string screen, string name, SceneObject shown) => Show(Find(screen, name), shown);

    /// <inheritdoc cref="Show(string, string, SceneObject)"/>
    public static bool Show(string screen, string name, PlayedClient client) => Show(Find(screen, name), client);

    /// <summary>Whether a state is played: it needs the whole client.</summary>
    public static bool IsPlayed(string screen, string name) =>
        Find(screen, name)?.GetParameters() is [var first] && first.ParameterType == typeof(PlayedClient);

    static MethodInfo? Find(string screen, string name) => all.Value.SingleOrDefault(s => s.State.Screen == screen && s.State.Name == name).Method;

    static bool Show(MethodInfo? method, object shown)
    {
        method?.Invoke(null, BindingFlags.DoNotWrapExceptions, null, method.GetParameters().Length == 0 ? [] : [shown], null);
        return method != null;
    }
}
