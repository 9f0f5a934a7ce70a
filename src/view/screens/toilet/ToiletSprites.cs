namespace KestroGames.Varnquist.View.Components;

/// <summary>The solemn room and everything that moves in it. Cleaning days have a set of their own.</summary>
[LiesIn("tavern/toiletsprites")]
public sealed class ToiletSprites
{
    /// <summary>What celebrates its opening.</summary>
    public Sprite? FeatureUnlockSprite { get; set; }
    public Sprite? ToiletBackgroundSprite { get; set; }
    public Sprite? TankLiquidSprite { get; set; }
    public Sprite? TankOverlaySprite { get; set; }
    public Sprite? TankCleanOverlaySprite { get; set; }
    public Sprite? ChainSprite { get; set; }
    public Sprite? ToiletLidFilled { get; set; }
    public Sprite? ToiletLidFlushed { get; set; }
    public Sprite? ToiletFull { get; set; }
    public List<Sprite> ToiletFlashSprites { get; set; } = [];
    public Sprite? WashingBackgroundSprite { get; set; }
    public Sprite? ToiletSacrifice { get; set; }
    public List<Sprite> WashingFlashSprites { get; set; } = [];
    public List<Sprite> ToiletItemSplash { get; set; } = [];
    public Sprite? BubbleSprites { get; set; }
    public Sprite? Bubble { get; set; }
    public Sprite? BubblePop { get; set; }
}
