using System.Text;

namespace KestroGames.Varnquist.View.Components;

/// <summary>An item as both boxes of the compare menu show it: picture, name and description, values, and the row of its improvements.</summary>
public sealed class CompareMenuItem : Component
{
    [Bound] Image frame = null!;
    [Bound] DraggableItem picture = null!;
    [Bound] KestroText itemLabel = null!;
    [Bound] CompareMenuItemInfos itemInfos = null!;
    [Bound] public CompareMenuItemStats Stats = null!;

    /// <param name="entries">What can be done with it; none where it is only looked at.</param>
    public void Show(GameModel model, DragDropArea origin, Item? item, IReadOnlyList<ContextEntry>? entries)
    {
        frame.Sprite = SlotView.FrameFor(item);
        picture.SetItem(item);
        itemLabel.Text = item == null ? "" : LabelOf(model, origin, item);
        itemInfos.SetupInfoStates(model, item, entries);
    }

    static string LabelOf(GameModel model, DragDropArea origin, Item item)
    {
        string nameID = ItemLocaHelper.ItemNameTextID(item.Identifier);
        var builder = new StringBuilder()
            .Append(PlaceOf(origin).Colorize(ColorProvider.FontColors.Disabled)).Append('\n')
            .Append($"<b>{ItemViewHelper.GetItemName(item, nameID, item.IsEquipment, tryAddQualityLevel: true)}</b>\n");
        bool contentAdded = false;
        ItemViewHelper.GetItemDescription(builder, model, item, nameID, item.IsEquipment, ref contentAdded);
        return builder.ToString().TrimEnd('\n');
    }

    static string PlaceOf(DragDropArea origin) =>
        origin.IsEquipment() ? LocaProvider.Localize("item_subscreen_hint_inventory")
        : origin.IsStorage() ? LocaProvider.Localize("item_subscreen_hint_backpack")
        : origin.IsShop() ? LocaProvider.Localize("item_subscreen_hint_merchandise")
        : origin == DragDropArea.None ? LocaProvider.Localize("reward_dialog_title")
        : "";
}
