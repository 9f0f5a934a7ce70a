/*
 * Finds out by reflection which of four frame hooks a component class overrides, and keeps the
 * answer per type. Component asks for it in its constructor and passes it to Main when registering
 * and unregistering.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace KestroGames.Engine;

/// <summary>Which frame hooks a component class overrides, so that the frame calls nobody in vain.</summary>
sealed record Hooks(bool Fixed, bool Update, bool Late, bool Rect)
{
    static readonly ConcurrentDictionary<Type, Hooks> known = new();

    public static Hooks Of(Type type) => known.GetOrAdd(type, t => new Hooks(
        Overrides(t, nameof(Component.OnFixedTick)),
        Overrides(t, nameof(Component.OnUpdate)),
        Overrides(t, nameof(Component.OnLateUpdate)),
        Overrides(t, nameof(Component.OnRectChanged))));

    /// <summary>
    /// An override in any class between Component and the given type counts, since the lookup
    /// yields the most derived version.
    /// </summary>
    static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, Type.EmptyTypes)!
            .DeclaringType != typeof(Component);
}
