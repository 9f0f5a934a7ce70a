/*
 * Fills the upper box from an item and the list of actions it allows. Initialize gives the buttons
 * their closing step once; SetItem can then run again whenever the item to compare with changes.
 * It sorts the actions by button type: large ones go to the row, a wide one to the unequip button,
 * and the full list to the item view for its small workshop buttons.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The upper box of the compare menu: the item that was tapped, and its actions.</summary>
public sealed class CompareMenuActiveItemBox : Component
{
    [Bound] CompareMenuItem item = null!;
    [Bound] ContextMenuButton unequipItem = null!;
    [Bound] List<ContextMenuButtonLarge> largeButtons = null!;
    [Bound] SceneObject largeButtonRow = null!;
    [Bound] SceneObject washedIcon = null!;

    /// <param name="close">What every button does before its action.</param>
    public void Initialize(Action close)
    {
        foreach (var button in Object.GetAllBelow<ContextMenuButton>(inactiveToo: true)) button.Initialize(close);
    }

    public void SetItem(GameModel model, DragDropArea area, Item shown, IReadOnlyList<ContextEntry> entries, Item? compareWith)
    {
        // Rewards and shop goods get no workshop buttons, but their large and wide actions are
        // still shown below.
        bool isReadOnly = area == DragDropArea.None || area.IsShop();
        item.Show(model, area, shown, isReadOnly ? null : entries);
        item.Stats.Object.Active = shown.IsEquipment;
        if (shown.IsEquipment) item.Stats.Setup(model, shown, PlayerHelper.GetClassForArea(model, area), compareWith);
        washedIcon.Active = shown.Tags.HasFlag(ItemTags.Washed);

        var large = entries.Where(entry => entry.ButtonType == ContextMenuButtonType.Large).ToList();
        largeButtonRow.Active = large.Count > 0;
        // Buttons beyond the number of entries get null and hide: with 2 entries and 3 buttons the
        // third disappears. Entries beyond the number of buttons are not shown.
        for (int i = 0; i < largeButtons.Count; i++) largeButtons[i].SetupOrHide(large.ElementAtOrDefault(i));
        unequipItem.SetupOrHide(entries.LastOrDefault(entry => entry.ButtonType == ContextMenuButtonType.Wide));
    }
}
