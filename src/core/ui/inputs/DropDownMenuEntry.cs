/*
 * Shows one localized choice and reports its index when clicked. The owning menu fills the row
 * through SetupEntry, then calls UpdateEntry to localize it again and SetSelection to mark it.
 */
namespace KestroGames.Core.UI;

/// <summary>A row of a <see cref="DropDownMenu"/>.</summary>
public class DropDownMenuEntry : Component
{
    [Bound] KestroButton button = null!;
    [Bound] KestroText label = null!;
    [Bound] Image? selection;
    [Bound] ToolTip? tooltip;

    public string LocaTextID { get; private set; } = "";

    /// <param name="onEntrySelected">Gets the index, and whether nobody is to be told.</param>
    public void SetupEntry(string textID, int index, Action<int, bool> onEntrySelected, string tooltipTextId)
    {
        LocaTextID = textID;
        if (tooltip != null)
        {
            tooltip.ToolTipTextID = tooltipTextId;
            tooltip.Enabled = tooltipTextId != "";
        }
        // The menu reuses its rows in later setups, so the earlier listener has to go, or one
        // click would report the old index as well.
        button.Click.RemoveAllListeners(templateToo: true);
        // A click is never silent: false lets the menu close its list and tell its owner.
        button.Click.AddListener(() => onEntrySelected(index, false));
        UpdateEntry();
        SetSelection(false);
    }

    public void UpdateEntry() => label.Text = LocaProvider.Localize(LocaTextID);

    public void SetSelection(bool active)
    {
        if (selection != null) selection.Object.Active = active;
    }
}
