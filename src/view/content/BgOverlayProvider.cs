namespace KestroGames.Varnquist.View.Components;

/// <summary>Puts moving things before a painted place: some are part of every build, others lie in the place's own bundle.</summary>
public static class BgOverlayProvider
{
    public const string OverlaySuffix = "-ol";

    public static string QualitySuffix => ContentIdentifierHelper.Suffix;

    /// <summary>The overlay has to be loaded before the screen opens.</summary>
    public static bool HasBundledOverlay(ContentIdentifier identifier) => identifier.AssetBundle.HasSuffix(OverlaySuffix + QualitySuffix);

    public static ContentIdentifier GetOverlayIdentifier(ContentIdentifier backgroundId) =>
        new(typeof(SceneObject), backgroundId.AssetBundle, backgroundId.AssetName + OverlaySuffix);

    /// <summary>What a screen with this place has to load: the picture, and what moves before it.</summary>
    public static ContentIdentifier[] WithOverlay(ContentIdentifier place) => HasBundledOverlay(place) ? [place, GetOverlayIdentifier(place)] : [place];

    /// <summary>Replaces whatever the container holds.</summary>
    public static void SetupOverlay(ContentIdentifier identifier, RectTransform container)
    {
        ClearOverlay(container);
        SetBuiltInOverlay(identifier.AssetName, container);
        if (HasBundledOverlay(identifier)) SetOverlay(container, ContentManager.GetContent<SceneObject>(GetOverlayIdentifier(identifier)));
    }

    public static void SetBuiltInOverlay(string assetName, RectTransform container)
    {
        const string shadowPortal = "location68";
        if (assetName.Contains("_portal_") || assetName == shadowPortal)
            LoadBluePortalAnimation(Templates.Open("PortalOverlay", container));
        else if (assetName.Contains("arena_")) Templates.Open("ArenaOverlay", container);
        else if (assetName.Contains("bg_options")) Templates.Open("OptionsOverlay", container);
    }

    public static SceneObject? SetOverlay(RectTransform container, SceneObject? template)
    {
        if (template == null) return null;
        var overlay = Templates.Instantiate(template, container);
        overlay.Active = true;
        return overlay;
    }

    public static void ClearOverlay(RectTransform container) => container.DestroyChildren();

    public static void LoadBluePortalAnimation(SceneObject? portal) => ContentManager.LoadContent<AnimatedOverlaySprites>(() =>
    {
        if (portal.Alive()?.GetBelow<SpriteFrameAnimation>(inactiveToo: true) is not { } animation
            || ContentManager.GetContent<AnimatedOverlaySprites>() is not { } sprites) return;
        animation.LoadAnimation(sprites.BluePortalFrameSprites);
    });
}
