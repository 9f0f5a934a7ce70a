/*
 * Dresses the town and keeps it in motion. Initialize runs once and fills the lookups that the
 * building methods use; before it they find nothing. UpdateObjects then spreads the signs and sets
 * gem, snow and fog, while OnDaytimeChanged swaps the sprites and tints, called directly or
 * through TownScreen's event as long as the component is enabled. OnUpdate watches the pointer and
 * stops the frame animations when it has been still for too long.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The picture of the town: the land and its buildings, dressed for the season and the time of day, and what moves between them.</summary>
public sealed class TownViewHandler : Component
{
    const int CrystalSparks = 5;
    const double SecondsUntilRest = 40;
    const float SparkSpread = 0.3f;
    /// <summary>What winter days have of the night.</summary>
    const float ShortDays = 0.35f;

    [Bound] List<Image> backgroundParts = [];
    [Bound] List<Image> overlays = [];
    [Bound] List<TownNavigationButton> townBuildings = [];
    [Bound] RectTransform signs = null!;
    [Bound] RectTransform rays = null!;
    [Bound] SceneObject floatingGem = null!;
    [Bound] HighlightedImage floatingGemsImage = null!;
    [Bound] Image nightOverlay = null!;
    [Bound] List<SceneObject> snowOverlays = [];
    [Bound] SceneObject fogOverlay = null!;
    [Bound] SpriteFrameAnimation flag2a = null!;
    [Bound] TownPets townPets = null!;
    [Bound] TownGuards townGuards = null!;
    [Bound] TownBlacksmith townBlacksmith = null!;

    /// <summary>
    /// Null until Initialize, which is what IsInitialized reads and why Building answers null
    /// before that.
    /// </summary>
    Dictionary<NavigationSection, TownNavigationButton>? townBuildingDictionary;
    /// <summary>The signs from left to right, and where each would like to stand.</summary>
    (RectTransform Sign, Vector2 Place)[] signPlaces = [];
    Vector2 lastPointer;
    double lastStir;
    Dictionary<NavigationSection, RectTransform> categoryRectTransformDictionary = [];

    /// <summary>Where the buildings of each group of the menu stand.</summary>
    public List<CategoryTransforms> CategoryTransforms { get; set; } = [];
    public Color NightTintColor { get; set; } = new(0.8066038f, 0.8066038f, 1);
    /// <summary>Flies into a building that opens.</summary>
    public Sprite? UnlockGlowSprite { get; set; }

    /// <summary>Nobody has stirred for a while: nothing moves that would cost power for no one.</summary>
    public bool IsResting { get; private set; }

    public bool IsInitialized => townBuildingDictionary != null;
    public TownEventButton? TownEventButton => Building(NavigationSection.Events) as TownEventButton;

    protected override void OnEnabled()
    {
        TownScreen.DaytimeChanged += OnDaytimeChanged;
        // Otherwise a town that was hidden for more than 40 seconds would go to rest on its first
        // update.
        lastStir = Time.Now;
    }

    /// <summary>
    /// Without this the event would go on calling a town that is switched off.
    /// </summary>
    protected override void OnDisabled() => TownScreen.DaytimeChanged -= OnDaytimeChanged;

    protected override void OnUpdate()
    {
        if (lastPointer != Pointer.Position) lastStir = Time.Now;
        lastPointer = Pointer.Position;
        bool rests = Time.Now - lastStir > SecondsUntilRest;
        // The animations are touched only when the state changes, not in each frame.
        if (IsResting == rests) return;
        IsResting = rests;
        foreach (var animation in Object.GetAllBelow<SpriteFrameAnimation>())
            if (rests) animation.Stop();
            else animation.Resume();
    }

    /// <summary>On each opening; only the first has something to do.</summary>
    public void Initialize()
    {
        if (IsInitialized) return;
        // If the content isn't there, an empty set is used and the town still counts as
        // initialized, so it has to be loaded before the first call.
        var animations = ContentManager.GetContent<TownAnimationSprites>() ?? new();
        flag2a.AnimationFrames = animations.Flag2;
        flag2a.CurrentAnimationFrame = 0;
        floatingGemsImage.Sprite = animations.FloatingGems;
        townBlacksmith.Initialize(animations);
        townBuildingDictionary = [];
        foreach (var building in townBuildings)
        {
            // With two buildings of one section the later one wins here, while the ToDictionary
            // below throws on a repeated section.
            townBuildingDictionary[building.NavigationSection] = building;
            building.OnClickAction = NavigationViewHelper.OpenFeature;
            // No roof hides a sign.
            building.PinRectTransform.SetParent(signs, keepWorldPosition: true);
            // And no house looks like a ghost in the rays of another.
            building.RayRectTransform.SetParent(rays, keepWorldPosition: true);
        }
        categoryRectTransformDictionary = CategoryTransforms.ToDictionary(c => c.NavigationSection, c => c.RectTransform!);
        NavigationDataConfigurator.AssignNavigationButtonData(townBuildings);
    }

    /// <summary>Signs are as wide as their names.</summary>
    public void Localize()
    {
        // SpreadSigns measures the signs, so the titles have to be set before UpdateObjects is
        // called.
        foreach (var building in townBuildings) building.SetTitleText();
    }

    /// <summary>Long names push the signs beside them away, so that none covers another, and none leaves the map.</summary>
    void SpreadSigns()
    {
        const int Rounds = 8;
        const float Gap = 6;
        // Places are noted once, before any sign has been pushed. Each call starts again from
        // them, so pushes from earlier calls or longer names don't add up.
        if (signPlaces.Length == 0)
            signPlaces = [.. townBuildings.Select(b => (b.PinRectTransform, b.PinRectTransform.AnchoredPosition)).OrderBy(s => s.AnchoredPosition.X)];
        foreach (var (sign, place) in signPlaces) sign.AnchoredPosition = place;
        float end = signs.Parent!.Rect.Width - Gap;
        // Pushing one pair apart can bring a sign over its next neighbour, hence several rounds.
        // After the eighth it stops, whatever still overlaps.
        for (int round = 0; round < Rounds; round++)
            for (int i = 0; i < signPlaces.Length; i++)
            {
                var left = signPlaces[i].Sign;
                // Keeps the sign on the map: one that starts at 2 moves 4 to the right, one that
                // ends 10 beyond the end moves 10 to the left. A sign too wide for both gets both
                // shifts at once.
                left.AddX(Math.Max(Gap - Covered(left).X, 0) - Math.Max(Covered(left).Right - end, 0));
                foreach (var (right, _) in signPlaces[(i + 1)..])
                {
                    var a = Covered(left);
                    var b = Covered(right);
                    // Signs at different heights may stand above each other; only those that share
                    // some height and are less than the gap apart are moved.
                    if (a.Right + Gap <= b.X || a.Y >= b.Top || b.Y >= a.Top) continue;
                    // Each takes half of what is missing. If the left one ends at 100 and the
                    // right one starts at 90, half is (100 + 6 - 90) / 2 = 8, so they come to 92
                    // and 98, just the gap apart.
                    float half = (a.Right + Gap - b.X) / 2;
                    left.AddX(-half);
                    right.AddX(half);
                }
            }

        // The area of a sign is counted from its pivot, so it is scaled and then added to the
        // position: position 200, X -50 and scale 0.8 give a left edge of 160. The comparison with
        // 0 and the map's width needs signs that are anchored at the left edge of their parent.
        static Area Covered(RectTransform sign)
        {
            var place = sign.AnchoredPosition;
            var area = sign.Rect;
            var scale = sign.LocalScale;
            return new(place.X + area.X * scale.X, place.Y + area.Y * scale.Y, area.Width * scale.X, area.Height * scale.Y);
        }
    }

    public void UpdateObjects(GameModel gameModel)
    {
        SpreadSigns();
        // Brings back the gem that OnGemsClicked has hidden.
        floatingGem.Active = true;
        foreach (var snow in snowOverlays) snow.Active = SeasonHelper.IsWinter;
        fogOverlay.Active = gameModel.Tavern.SpecialEvent is SpecialEvent.Halloween or SpecialEvent.LaborDay;
    }

    public void OnDaytimeChanged(Daytime daytime, GameModel gameModel)
    {
        // Without the sprites nothing below happens, neither the states of the buildings nor tint,
        // pets and guards.
        if (ContentManager.GetContent<TownSprites>() is not { } sprites) return;
        for (int i = 0; i < backgroundParts.Count; i++)
            if (sprites.TryGetBackground(i, out var background)) backgroundParts[i].Sprite = background;
        for (int i = 0; i < overlays.Count; i++)
            if (sprites.TryGetOverlay(i, out var overlay)) overlays[i].Sprite = overlay;
        foreach (var building in townBuildings)
        {
            // The event building gets its state as well, but is left out before the lookup:
            // TownSprites has no picture for it, and each call would log a warning.
            building.OnStateChanged();
            if (building.NavigationSection == NavigationSection.Events) continue;
            if (sprites.TryGetNavigationFeatureSprite(building.NavigationSection, out var sprite)) building.UpdateSprite(sprite);
            else Log.Warning($"Cannot find sprite for {building.NavigationSection}");
        }
        bool isNight = daytime == Daytime.Night;
        var tint = isNight ? NightTintColor : Color.White;
        // Night shows the overlay in full in any season, a winter day at 0.35, and on other days
        // it is off.
        nightOverlay.Object.Active = isNight || SeasonHelper.IsWinter;
        nightOverlay.SetAlpha(isNight ? 1 : ShortDays);
        townPets.SetupPets(gameModel, ContentManager.GetContent<PetSmallSprites>(), tint);
        townGuards.SetSprites(daytime, tint, gameModel.Settings.SdGraphics);
    }

    public bool TryGetBuildingRectTransform(NavigationSection navigationSection, [NotNullWhen(true)] out RectTransform? rectTransform) =>
        (rectTransform = Building(navigationSection)?.BuildingRectTransform) != null;

    public bool TryGetCategoryRectTransform(NavigationSection navigationSection, [NotNullWhen(true)] out RectTransform? rectTransform) =>
        categoryRectTransformDictionary.TryGetValue(navigationSection, out rectTransform);

    public void TryHighlightBuilding(NavigationSection navigationSection, bool highlight) => Building(navigationSection)?.SimulateHoverState(highlight);

    /// <summary>
    /// If there is no such building, the callback isn't called, so a caller that waits for it has
    /// to look at the result.
    /// </summary>
    public bool UnlockBuilding(NavigationSection navigationSection, Action? onAfterBuildingUnlocked, [NotNullWhen(true)] out TownNavigationButton? building)
    {
        building = Building(navigationSection);
        building?.ShowUnlockAnimation(UnlockGlowSprite, onAfterBuildingUnlocked);
        return building != null;
    }

    /// <summary>The crystal bursts; it grows again until the town is seen the next time.</summary>
    public void OnGemsClicked()
    {
        // Five rounds throw dust, a sparkle and a shard each. Dust and shard can come back as null
        // and are coloured only if they are there.
        var place = floatingGem.Rect.Position;
        var parent = floatingGem.Rect.Parent!;
        floatingGem.Active = false;
        for (int i = 0; i < CrystalSparks; i++)
        {
            if (UIParticleManager.SpawnDust(parent, Around(place), glow: true) is { } dust)
            {
                Colour(dust, Rand.Shared.Range(2f, 4));
                dust.Velocity *= Rand.Shared.Range(1, 1.75f);
            }
            UIParticleManager.SpawnRisingSparkle(parent, Around(place));
            if (UIParticleManager.SpawnFallingRocks(parent, Around(place), glow: true) is { } shard) Colour(shard, Rand.Shared.Range(1.5f, 3));
        }
        SoundPlayer.LoadAndPlay("sounds/misc/town_crystals");
    }

    TownNavigationButton? Building(NavigationSection section) => townBuildingDictionary?.GetValueOrDefault(section);

    static Vector3 Around(Vector3 place) => place + new Vector3(Rand.Shared.Range(-SparkSpread, SparkSpread), Rand.Shared.Range(-SparkSpread, SparkSpread), 0);

    /// <summary>
    /// Red 100 to 240, green 40 to 80 and blue 200 to 255 keep the colour between blue and pink.
    /// The size is multiplied, so a second call on the same particle would enlarge it again.
    /// </summary>
    static void Colour(UIParticle particle, float size)
    {
        particle.Image.Color = new(Rand.Shared.Range(100, 240) / 255f, Rand.Shared.Range(40, 80) / 255f,
            Rand.Shared.Range(200, 255) / 255f, Rand.Shared.Range(200, 255) / 255f);
        particle.RectTransform.SizeDelta *= size;
    }
}
