/*
 * Shows a resource by the picture of an item instead of a fixed sprite, and uses a plural name
 * where one is given.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A resource that looks like an item.</summary>
public sealed class SpendableResourceItemViewData : SpendableResourceIconViewData
{
    public ItemIdentifier ItemIdentifier { get; init; }

    /// <summary>The name of several, where it differs.</summary>
    public string? PluralTextID { get; init; }

    /// <summary>
    /// Amounts of 0 and 1 take the base name; from 2 on the plural is used if there is one.
    /// </summary>
    public override string GetLocalizedName(long amount) =>
        amount > 1 && PluralTextID != null ? LocaProvider.Localize(PluralTextID).FirstCharToUpper() : base.GetLocalizedName(amount);

    /// <summary>
    /// Ignores the amount and Icon.
    /// </summary>
    public override void SetRewardIcon(long amount, Image image, float scaleFactor)
    {
        image.Sprite = SpriteProvider.DefaultSprite;
        image.Rect.LocalScale = new(scaleFactor);
        ItemSprites.LoadItem(image, ItemIdentifier);
    }
}
