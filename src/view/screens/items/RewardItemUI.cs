/*
 * Draws one item as a picture with optional extras: socket, rune, amount and tooltip. SetItem is
 * the way in and runs the private steps in turn; an extra whose view is not bound is skipped, so
 * layouts may leave it out. Without an item only the object is hidden, and the contents drawn
 * before stay as they were.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>An item that was won, or can be.</summary>
public sealed class RewardItemUI : Component
{
    const long LuckyCoinPotion = 22;

    [Bound] Image itemImage = null!;
    [Bound] Image? itemSocketImage;
    [Bound] Image? itemRuneImage;
    [Bound] KestroText? itemAmountText;

    public RectTransform RectTransform => Rect;

    /// <summary>False for no item, which hides the view.</summary>
    public bool SetItem(GameModel? model, Item? item)
    {
        Object.Active = item is { Type: not ItemType.None };
        if (!Object.Active) return false;
        if (itemSocketImage != null) itemSocketImage.Object.Active = item!.HasSocket;
        ShowRune(ItemHelper.GetRuneAndValue(item).Type);
        ShowAmount(item!);
        RewardHelper.SetItemImage(item!, itemImage);
        if (model != null && Get<ToolTip>() is { } toolTip) ItemToolTipHelper.SetRewardToolTip(toolTip, model, item!);
        return true;
    }

    public void UpdateMaterial(Material? material) => itemImage.Material = material;

    void ShowRune(RuneAttributeType rune)
    {
        if (itemRuneImage == null) return;
        // Clears the rune of the item shown before, so that a reused view does not keep it.
        itemRuneImage.Sprite = SpriteProvider.DefaultSprite;
        itemRuneImage.Object.Active = rune != RuneAttributeType.None;
        if (itemRuneImage.Object.Active) SpriteProvider.SetRuneSprite(itemRuneImage, rune);
    }

    /// <summary>Some come by the dozen.</summary>
    void ShowAmount(Item item)
    {
        if (itemAmountText == null) return;
        // Fruit and the potion with picture index 22 have their count in the first attribute
        // value; other items count as 1. A count of 12 reads "12x", while 1 hides the text.
        int amount = item.IsFruit || item is { Type: ItemType.Potion, RawPicIndex: LuckyCoinPotion } ? item.AttributeValues[0] : 1;
        itemAmountText.Object.Active = amount > 1;
        itemAmountText.Text = $"{amount.ToNumberString()}x";
    }
}
