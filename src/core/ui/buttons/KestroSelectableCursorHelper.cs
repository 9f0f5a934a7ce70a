/*
 * Chooses the cursor as the pointer enters: not-allowed for a Selectable that is not interactable,
 * else the hand. Leaving restores the default.
 */
namespace KestroGames.Core.UI;

/// <summary>Shows the cursor that fits a control's state.</summary>
public sealed class KestroSelectableCursorHelper<T>(T control) where T : Component
{
    public void OnPointerEnter()
    {
        if (!Device.IsPhone) Cursor.Visible = true;
        if (control is Selectable { IsInteractable: false }) CursorManager.SetNotAllowed();
        else CursorManager.SetHand();
    }

    public void OnPointerExit() => CursorManager.SetDefault();
}
