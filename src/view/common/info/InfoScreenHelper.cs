namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows what the pages of the help screen are made of, also elsewhere.</summary>
public static class InfoScreenHelper
{
    /// <summary>The picture at the head of a page.</summary>
    public static ImageDefinition? GetHeaderImage(InfoType type) => GameDataProvider.InfoConfigs.GetConfig(type)?.HeaderDefinition.HeaderImage;

    /// <param name="postLoadAction">Once the picture is there.</param>
    public static void SetSprite(ImageDefinition definition, Image image, Action? postLoadAction = null)
    {
        image.Sprite = definition.Sprite ?? SpriteProvider.DefaultSprite;
        if (definition.Sprite != null)
        {
            postLoadAction?.Invoke();
            return;
        }
        if (definition.AssetBundlePath == "")
        {
            Log.Error("No sprite and no asset bundle set. Can't load sprite!");
            return;
        }
        string bundle = definition.AssetBundlePath + (definition.NoSdVariant ? "" : ContentIdentifierHelper.Suffix);
        if (definition.SubAssetName != "")
        {
            AssetBundleManager.LoadSprite(bundle, definition.SubAssetName, image, postLoadAction);
            return;
        }
        var show = image.ShowLater();
        AssetBundleManager.LoadAsset<Sprite>(bundle, definition.AssetName, sprite =>
        {
            show(sprite);
            postLoadAction?.Invoke();
        });
    }
}
