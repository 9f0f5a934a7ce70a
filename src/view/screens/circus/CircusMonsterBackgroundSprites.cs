namespace KestroGames.Varnquist.View.Components;

/// <summary>The light on whoever stands in the ring.</summary>
public sealed class CircusMonsterBackgroundSprites
{
    public Sprite? CircusMonsterBackground { get; set; }
    public Sprite? CircusBossBackground { get; set; }
}
