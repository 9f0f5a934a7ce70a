namespace KestroGames.Varnquist.View.Components;

/// <summary>The forge, its fire and its mistress.</summary>
[LiesIn("blacksmithsprites")]
public sealed class BlacksmithSprites
{
    public Sprite? Background { get; set; }
    /// <summary>Frames of the fire behind the hearth's mouth.</summary>
    public List<Sprite> FireUnderlay { get; set; } = [];
    public Sprite? Rests { get; set; }
    public List<Sprite> Blinks { get; set; } = [];
    public Sprite? Raises { get; set; }
    public Sprite? Strikes { get; set; }
}
