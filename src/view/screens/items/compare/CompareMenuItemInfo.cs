/*
 * Draws one improvement: its material tells whether the item has it, and the workshop button hides
 * without an entry. The icon's sprite is left to the caller.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One improvement in the row of <see cref="CompareMenuItemInfos"/>.</summary>
public sealed class CompareMenuItemInfo : Component
{
    [Bound] public Image Icon = null!;
    [Bound] KestroText label = null!;
    [Bound] ContextMenuButtonSmall workshopButton = null!;

    public void Show(bool isThere, string text, ContextEntry? entry)
    {
        Icon.Material = isThere ? MaterialProvider.DefaultUI : MaterialProvider.InactiveBlue;
        label.Text = text;
        workshopButton.SetupOrHide(entry);
    }
}
