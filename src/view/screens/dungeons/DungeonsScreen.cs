/*
 * Shows the map of either the light or the shadow world, chosen by Properties.IsShadow. On opening
 * it loads that world's sprites, dresses ship, sky and foreground, and stacks the background parts
 * from top to bottom. The base class gets its card type, unlocked dungeons and last selection
 * through the overrides, which go to the Visits of the current world. Those two memories outlive a
 * change of world and are replaced at logout.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The long road through the light or the shadow world.</summary>
public sealed class DungeonsScreen : ADungeonsScreen
{
    const float MapWidth = 1000, ShadowShipScale = 1.34f;

    /// <summary>Hides the seam between two parts of the map.</summary>
    const float Overlap = 1;

    [Bound] RectTransform backgroundContainer = null!;
    [Bound] Image ship = null!;
    [Bound] Image hellHand = null!;
    [Bound] Image skyParallaxUnderlay = null!;
    [Bound] Image bottomParallaxOverlay = null!;

    /// <summary>
    /// Grows as needed and is reused by both worlds: later openings swap the sprites but keep size
    /// and place, so parts at the same index need the same proportions.
    /// </summary>
    readonly List<Image> backgroundImages = [];

    Visits light = new(), shadow = new();

    public override ScreenType Type => ScreenType.Dungeons;

    protected override DungeonCardType CardType => Properties.IsShadow ? DungeonCardType.Shadow : DungeonCardType.Light;
    protected override HashSet<DungeonType> RecentlyUnlockedDungeons => World.RecentlyUnlocked;
    protected override int LastSelectedButtonIndex { get => World.LastSelected; set => World.LastSelected = value; }

    Visits World => Properties.IsShadow ? shadow : light;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        var map = ContentManager.GetContent<DungeonWorldSprites>(MapIdentifier) ?? new();
        float shipScale = Properties.IsShadow ? ShadowShipScale : 1;
        ship.Sprite = DungeonSprites.Loaded.GetShip(Properties.IsShadow);
        // The negative x mirrors the ship.
        ship.Rect.LocalScale = new(-shipScale, shipScale, 1);
        hellHand.Sprite = DungeonSprites.Loaded.HellHand;
        skyParallaxUnderlay.Sprite = map.SkyUnderlay;
        bottomParallaxOverlay.Sprite = map.BottomOverlay;
        // Reversed, so the last sprite of the list lies at the top of the map.
        foreach (var (index, part) in Enumerable.Reverse(map.BackgroundSprites).Index())
        {
            // Scales the part to the map's width: one of 500 by 400 becomes 800 high.
            if (index == backgroundImages.Count) backgroundImages.Add(CreateMapPart(index, MapWidth / part.Size.X * part.Size.Y));
            backgroundImages[index].Sprite = part;
        }
    }

    /// <summary>
    /// Places the part by index times its own height, which fits without gaps when all parts are
    /// equally high. With a height of 800, index 2 hangs at -1600 and is 801 high, one unit
    /// reaching under its neighbor.
    /// </summary>
    Image CreateMapPart(int index, float height)
    {
        var part = new SceneObject(FormattableString.Invariant($"Map Part {index + 1}"), backgroundContainer);
        part.Rect.AnchorMin = part.Rect.AnchorMax = part.Rect.Pivot = new(0.5f, 1);
        part.Rect.SizeDelta = new(MapWidth, height + Overlap);
        part.Rect.AnchoredPosition = new(0, -index * height);
        var image = part.Add<Image>();
        part.Add<Reflection>().OnlySides = true;
        return image;
    }

    public override void OnPlayerLogout()
    {
        base.OnPlayerLogout();
        // Fresh objects keep one player's unlocks and selection from showing up for the next.
        light = new();
        shadow = new();
    }

    /// <summary>What is remembered of one world until the logout.</summary>
    sealed class Visits
    {
        public HashSet<DungeonType> RecentlyUnlocked { get; } = [];
        /// <summary>
        /// Starts at -1, which is no valid index, for a world where nothing has been selected.
        /// </summary>
        public int LastSelected { get; set; } = -1;
    }
}
