namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows pictures that may still have to be loaded.</summary>
public static class BuildingPictures
{
    /// <summary>The image keeps what it has until the picture is there, and a picture that comes late never replaces a newer one.</summary>
    public static void Load(this Image image, ContentIdentifier picture)
    {
        var show = image.ShowLater();
        if (ContentManager.HasContent(picture)) Show();
        else ContentManager.LoadContent(picture, Show);

        void Show()
        {
            if (ContentManager.GetContent<Sprite>(picture) is { } sprite) show(sprite);
            else Log.Warning($"Can't instantiate {picture.AssetBundle}/{picture.AssetName}: No asset found");
        }
    }
}
