namespace KestroGames.Varnquist.View.Screens;

/// <summary>The tower as it is seen from its foot.</summary>
[LiesIn("towersprites")]
public sealed class TowerSprites
{
    public Sprite? Background { get; set; }
    public Sprite? TowerRoof { get; set; }
    public Sprite? WindowOpen { get; set; }
    public Sprite? WindowClosed { get; set; }
}
