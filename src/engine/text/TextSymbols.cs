namespace KestroGames.Engine;

/// <summary>The pictures that stand in texts: the symbol "symbol_wood" with index 1 is the picture "symbol/wood/1".</summary>
public static class TextSymbols
{
    const string Prefix = "symbol_";

    /// <summary>Turns the name and index of a sprite tag into a picture.</summary>
    public static Func<string, int, Sprite?> Find { get; set; } = FindPicture;

    static Sprite? FindPicture(string name, int index) =>
        name == "" ? null : Sprite.Named($"symbol/{(name.StartsWith(Prefix) ? name[Prefix.Length..] : name)}/{index}");

    public static void Forget() => Find = FindPicture;
}
