namespace KestroGames.Varnquist.View.Components;

/// <summary>The witch's room, as each of her tabs shows it.</summary>
[LiesIn("witchsprites")]
public sealed class WitchSprites
{
    public Sprite? KettleBackground { get; set; }
    public Sprite? EnchantmentBackground { get; set; }
    public Sprite? JuicerBackground { get; set; }
    public Sprite? GlowOverlay { get; set; }
    /// <summary>Frames of the boiling kettle.</summary>
    public List<Sprite> Bubbles { get; set; } = [];
    /// <summary>Frames of the witch at the kettle.</summary>
    public List<Sprite> Stirs { get; set; } = [];
    public Sprite? Conjures { get; set; }
    public List<Sprite> Blinks { get; set; } = [];
}
