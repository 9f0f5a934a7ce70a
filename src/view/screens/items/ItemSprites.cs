namespace KestroGames.Varnquist.View.Components;

/// <summary>The pictures of items.</summary>
public static class ItemSprites
{
    /// <summary>Puts the item's picture into the image as soon as it is there.</summary>
    public static void LoadItem(Image image, ItemIdentifier itemIdentifier) => LoadItem(image.ShowLater(), itemIdentifier);

    public static void LoadItem(Action<Sprite> action, ItemIdentifier itemIdentifier) => action(SpriteProvider.DefaultSprite); // shell
}
