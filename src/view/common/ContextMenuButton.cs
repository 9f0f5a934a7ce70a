/*
 * Binds a menu entry to a label and a button; Initialize supplies the closing of the menu, Setup
 * the entry, and a click uses both.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows one entry of a context menu.</summary>
public class ContextMenuButton : Component
{
    [Bound] protected LocaText titelLabel = null!;
    [Bound] protected KestroButton button = null!;

    ContextEntry? currentContext;
    Action? closeParentMenuAction;

    public void Initialize(Action closeParentMenu) => closeParentMenuAction = closeParentMenu;

    public virtual void Setup(ContextEntry contextEntry)
    {
        // Kept for the click. Later changes to the entry's flags show only after another Setup.
        currentContext = contextEntry;
        titelLabel.TextID = "";
        titelLabel.Text = contextEntry.ButtonCaption;
        titelLabel.Color = contextEntry.TextColor;
        button.IsConfirmationButton = contextEntry.NeedsConfirmation;
        button.Interactable = contextEntry.Interactable;
        Object.Active = true;
    }

    public void OnButtonClicked()
    {
        // The menu closes first, so the entry's action runs after that call.
        closeParentMenuAction?.Invoke();
        currentContext?.Action?.Invoke();
    }
}
