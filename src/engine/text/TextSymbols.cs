namespace KestroGames.Engine;

/// <summary>The pictures that stand in texts: symbol "wood" with index 1 is the picture "symbol/wood/1".</summary>
public static class TextSymbols
{
    /// <summary>Turns the name and index of a sprite tag into a picture.</summary>
    public static Func<string, int, Sprite?> Find { get; set; } = (_, _) => null;
}
