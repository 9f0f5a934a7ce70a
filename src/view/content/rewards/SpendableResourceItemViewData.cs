namespace KestroGames.Varnquist.View.Components;

/// <summary>A resource that looks like an item.</summary>
public sealed class SpendableResourceItemViewData : SpendableResourceIconViewData
{
    public ItemIdentifier ItemIdentifier { get; init; }

    public override void SetRewardIcon(long amount, Image image, float scaleFactor)
    {
        image.Sprite = SpriteProvider.DefaultSprite;
        image.Rect.LocalScale = new(scaleFactor);
        ItemSprites.LoadItem(image, ItemIdentifier);
    }
}
