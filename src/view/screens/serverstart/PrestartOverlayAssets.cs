namespace KestroGames.Varnquist.View.Components;

/// <summary>The announcement of a new world to those who have no character there.</summary>
[LiesIn("prestart/prestartoverlayassets")]
public sealed class PrestartOverlayAssets
{
    public Sprite? Background { get; set; }
    public Sprite? Machine { get; set; }
    public Sprite? Lights { get; set; }
}
