namespace KestroGames.Varnquist.View.Screens;

/// <summary>The map of the light or of the shadow world.</summary>
public sealed class DungeonWorldSprites
{
    /// <summary>The lowest part first.</summary>
    public List<Sprite> BackgroundSprites { get; set; } = [];

    public Sprite? SkyUnderlay { get; set; }
    public Sprite? BottomOverlay { get; set; }
}
