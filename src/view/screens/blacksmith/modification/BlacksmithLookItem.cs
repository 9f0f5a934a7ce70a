/*
 * One entry in the grid of looks: the dialog fills it through Show, reads Look back when it is
 * clicked, and marks the chosen one with the overlay.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One look to choose, with the tool tip that the item would have in it.</summary>
public sealed class BlacksmithLookItem : Component
{
    [Bound] Image itemImage = null!;
    [Bound] SceneObject selectedOverlay = null!;

    public ItemIdentifier Look { get; private set; }

    public void Show(ItemIdentifier look, Item item, Class wearer, GameModel model)
    {
        Look = look;
        Object.Active = true;
        ItemSprites.LoadItem(itemImage, look);
        // Built from the item with this look's picture index, so the tip differs from the item's
        // own only by the picture.
        ItemToolTipHelper.SetItemToolTip(Get<ToolTip>()!, model, item.WithPicture(look.RawPicIndex), wearer, showPrice: false, compare: false,
            compareWith: null, isRewardItem: false, ItemEvaluationContext.None);
    }

    public void SetSelectedOverlay(bool isSelected) => selectedOverlay.Active = isSelected;
}
