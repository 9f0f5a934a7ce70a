namespace KestroGames.Varnquist.View.Components;

/// <summary>A flag to choose: of a country, or with its name of a language.</summary>
public sealed class FlagTile : Component
{
    [Bound] KestroButton button = null!;
    [Bound] Image flag = null!;
    [Bound] SceneObject selection = null!;

    public string Code { get; private set; } = "";
    public bool IsSelected => selection.Active;

    /// <summary>A copy of this pattern, beside it.</summary>
    public FlagTile Spawn(string code, Sprite? sprite, Action<string> chosen)
    {
        var tile = Templates.Instantiate(this, Rect.Parent!);
        tile.Code = code;
        tile.flag.Sprite = sprite;
        tile.button.Click.AddListener(() => chosen(code));
        tile.Object.Active = true;
        return tile;
    }

    public static void Select(IEnumerable<FlagTile> tiles, string? code)
    {
        foreach (var tile in tiles) tile.selection.Active = tile.Code == code;
    }
}
