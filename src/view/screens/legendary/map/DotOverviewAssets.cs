/*
 * Holds the sprites that DotOverview hands to its cards and its gem bar. A sprite can be null, as
 * in the empty instance that DotOverview uses while the content is not there.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The cages of the floor map, and what hangs on them.</summary>
[LiesIn("dot/overviewassets", "dotoverviewassets")]
public sealed class DotOverviewAssets
{
    public Sprite? GemOfFatePlate { get; set; }
    public Sprite? GemOfFatePlateChain { get; set; }
    /// <summary>
    /// Used twice on a card, for the glow behind it and for the plasma.
    /// </summary>
    public Sprite? GlowBack { get; set; }
    public Sprite? GlowFront { get; set; }
    public Sprite? Back { get; set; }
    /// <summary>
    /// Start of a fade whose target is VictoryBackground; the doors and skulls below are paired in
    /// the same way.
    /// </summary>
    public Sprite? LockedBackground { get; set; }
    public Sprite? VictoryBackground { get; set; }
    public Sprite? OpenDoor { get; set; }
    public Sprite? ClosedDoor { get; set; }
    public Sprite? Frame { get; set; }
    public Sprite? Skull { get; set; }
    public Sprite? VictorySkull { get; set; }
    public Sprite? Chain { get; set; }
    public Sprite? IconsBack { get; set; }
    public Sprite? ShopIcon { get; set; }
    /// <summary>
    /// Belongs to floor index 1, since GetFloorDebuffIcon counts from 0.
    /// </summary>
    public Sprite? SecondFloorDebuff { get; set; }
    public Sprite? ThirdFloorDebuff { get; set; }
    public Sprite? FourthFloorDebuff { get; set; }

    /// <param name="floor">From 0; the first has no mishap.</param>
    public Sprite? GetFloorDebuffIcon(int floor) => floor switch
    {
        1 => SecondFloorDebuff,
        2 => ThirdFloorDebuff,
        3 => FourthFloorDebuff,
        _ => SpriteProvider.DefaultSprite,
    };
}
