namespace KestroGames.Content;

/// <summary>The single components of the game scene, which are filled before the first screen opens.</summary>
sealed class SceneShelf : Shelf
{
    public override void Fill()
    {
        Put("scene", "IconProvider", Rest("icon"), twin: false);
        Put("scene", "SpriteProvider", Rest("panel"), twin: false);
        Put("scene", "UIAssetProvider", Rest("panel", new { tabsFiveSections = Arts("panel/tabsfivesections", 5) }), twin: false);
    }
}
