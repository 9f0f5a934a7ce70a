namespace KestroGames.Varnquist.View.Components;

/// <summary>The cards of the dungeon overview.</summary>
public sealed class DungeonsOverviewSprites
{
    /// <summary>By <see cref="DungeonCardType"/>.</summary>
    public List<Sprite> CardCovers { get; set; } = [];
    public List<Sprite?> CardClosedOverlays { get; set; } = [];
    public Sprite? SinglePortalClosedForToday { get; set; }

    public Sprite? GetCardCover(DungeonCardType type, DungeonState state) =>
        state == DungeonState.ClosedForToday ? SinglePortalClosedForToday : CardCovers.ElementAtOrDefault((int)type);

    public Sprite GetCardClosedOverlay(DungeonCardType type) => CardClosedOverlays.ElementAtOrDefault((int)type) ?? SpriteProvider.DefaultSprite;
}
