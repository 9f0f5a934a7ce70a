namespace KestroGames.Engine;

/// <summary>The pictures that stand in texts: the symbol "symbol_wood" with index 1 is the picture "symbol/wood/1".</summary>
static class TextSymbols
{
    const string Prefix = "symbol_";

    /// <summary>The picture that a sprite tag names; null for a tag without a name.</summary>
    public static Sprite? Find(string name, int index) =>
        name == "" ? null : Sprite.Named($"symbol/{(name.StartsWith(Prefix, StringComparison.Ordinal) ? name[Prefix.Length..] : name)}/{index}");
}
