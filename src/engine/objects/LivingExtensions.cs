using System.Diagnostics.CodeAnalysis;

namespace KestroGames.Engine;

public static class LivingExtensions
{
    /// <summary>The object itself, or null once it is destroyed: <c>held.Alive()?.Hide()</c>.</summary>
    public static T? Alive<T>(this T? held) where T : class, ILiving => held is { Destroyed: false } ? held : null;

    public static bool IsAlive([NotNullWhen(true)] this ILiving? held) => held is { Destroyed: false };
}
