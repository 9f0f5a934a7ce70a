/*
 * Holds the sprites of the dungeon overview and picks a card's cover and closed overlay, using the
 * numeric value of DungeonCardType as the index into the lists.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The cards of the dungeon overview, and what is scribbled on the wall around them.</summary>
[LiesIn("dungeonsoverviewsprites")]
public sealed class DungeonsOverviewSprites
{
    /// <summary>By <see cref="DungeonCardType"/>.</summary>
    public List<Sprite> CardCovers { get; set; } = [];
    /// <summary>
    /// Also indexed by DungeonCardType, so the order of entries matters; an entry may be null.
    /// </summary>
    public List<Sprite?> CardClosedOverlays { get; set; } = [];
    public Sprite? SinglePortalClosedForToday { get; set; }
    public Sprite? FightWithCompanions { get; set; }
    public Sprite? CardBorder { get; set; }
    public Sprite? GlowBorder { get; set; }
    public Sprite? RunningSwordsMan { get; set; }
    public Sprite? RunningMan { get; set; }
    public Sprite? Dragon { get; set; }
    public Sprite? Rabbit { get; set; }
    public Sprite? Heart { get; set; }
    public Sprite? IWasHere { get; set; }

    /// <summary>
    /// Closed for today wins over the type. An index outside the list gives null rather than an
    /// exception.
    /// </summary>
    public Sprite? GetCardCover(DungeonCardType type, DungeonState state) =>
        state == DungeonState.ClosedForToday ? SinglePortalClosedForToday : CardCovers.ElementAtOrDefault((int)type);

    /// <summary>
    /// Never null: a missing entry and an empty one both end at the default sprite.
    /// </summary>
    public Sprite GetCardClosedOverlay(DungeonCardType type) => CardClosedOverlays.ElementAtOrDefault((int)type) ?? SpriteProvider.DefaultSprite;
}
