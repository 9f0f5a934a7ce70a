namespace KestroGames.Varnquist.View.Components;

public sealed class YellowPortalSprites
{
    public List<Sprite> YellowPortalFrameSprites { get; set; } = [];
}
