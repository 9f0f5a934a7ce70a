namespace KestroGames.Varnquist.View.Components;

/// <summary>What hangs round the ring. The first header is the artists', the second the director's.</summary>
public sealed class CircusInteractionSprites
{
    public Sprite? Curtain01 { get; set; }
    public Sprite? Curtain02 { get; set; }
    public Sprite? HeaderOverlay01 { get; set; }
    public Sprite? HeaderOverlay02 { get; set; }
    public Sprite? Rope { get; set; }
    public Sprite? ProgressBoard { get; set; }
}
