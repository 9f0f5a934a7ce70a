namespace KestroGames.Varnquist.View.Components;

/// <summary>The frames of animations that several screens show.</summary>
[LiesIn("animatedoverlaysprites")]
public sealed class AnimatedOverlaySprites
{
    public List<Sprite> CoinFrameSprites { get; set; } = [];
    public List<Sprite> BluePortalFrameSprites { get; set; } = [];
}
