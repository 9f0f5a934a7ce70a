namespace KestroGames.Varnquist.View.Components;

/// <summary>The flags of all countries and a blank one, laid over the character's settings.</summary>
public sealed class FlagPicker : Component
{
    const string NoFlag = "";

    [Bound] FlagTile tileTemplate = null!;

    readonly List<FlagTile> tiles = [];

    /// <summary>A country's code; empty for no flag.</summary>
    public string Selected => tiles.Find(tile => tile.IsSelected)?.Code ?? NoFlag;

    static FlagSprites? Flags => ContentManager.GetContent<FlagSprites>();

    public static Sprite? SpriteOf(string code) => Flags?.GetCountrySprite(code, noFallback: true) ?? Flags?.GetNoCountrySprite();

    public void Open(string current)
    {
        if (tiles.Count == 0 && Flags is { } flags)
            tiles.AddRange(flags.CountryFlagCodes.Where(code => code != "").Append(NoFlag).Select(code => tileTemplate.Spawn(code, SpriteOf(code), Select)));
        Select(current);
        Object.Active = true;
    }

    public void Close() => Object.Active = false;

    void Select(string code) => FlagTile.Select(tiles, code);
}
