namespace KestroGames.Varnquist.View.Components;

public static class DungeonMapAssetHelper
{
    /// <summary>The board under the statistics of a run.</summary>
    public static ContentIdentifier UISpriteIdentifier => new(typeof(Sprite), $"dot/{Name}", Name);

    static string Name => ScreenManager.IsPortrait ? "map_ui_portrait" : "map_ui_landscape";
}
