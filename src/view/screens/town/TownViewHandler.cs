namespace KestroGames.Varnquist.View.Components;

/// <summary>The picture of the town: the land and its buildings, dressed for the season and the time of day.</summary>
public sealed class TownViewHandler : Component
{
    [Bound] List<Image> backgroundParts = [];
    [Bound] List<Image> overlays = [];
    [Bound] List<TownNavigationButton> townBuildings = [];

    protected override void OnEnabled() => TownScreen.DaytimeChanged += OnDaytimeChanged;
    protected override void OnDisabled() => TownScreen.DaytimeChanged -= OnDaytimeChanged;

    void OnDaytimeChanged(Daytime daytime, GameModel gameModel)
    {
        if (ContentManager.GetContent<TownSprites>() is not { } sprites) return;
        for (int i = 0; i < backgroundParts.Count; i++)
            if (sprites.TryGetBackground(i, out var background)) backgroundParts[i].Sprite = background;
        for (int i = 0; i < overlays.Count; i++)
            if (sprites.TryGetOverlay(i, out var overlay)) overlays[i].Sprite = overlay;
        foreach (var building in townBuildings)
            if (sprites.TryGetNavigationFeatureSprite(building.NavigationSection, out var sprite)) building.Image.Sprite = sprite;
            else Log.Warning($"Cannot find sprite for {building.NavigationSection}");
    }
}
