using System.Reflection;

namespace KestroGames.Varnquist.App;

/// <summary>Fills every slot through which lower code reaches higher code. One file a subject; each adds a method "Fill…".</summary>
public static partial class Wiring
{
    /// <summary>Once, before the first scene: in the game, in tools and in tests alike.</summary>
    public static void Fill()
    {
        var parts =
            from method in typeof(Wiring).GetMethods(BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
            where method.Name.HasPrefix("Fill") && method.GetParameters().Length == 0
            orderby method.Name
            select method.CreateDelegate<Action>();
        foreach (var fill in parts.ToArray()) fill();
    }
}
