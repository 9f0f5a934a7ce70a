/*
 * Shows a ContextEntry on a button and runs its action when clicked. The menu passes its closing
 * action through Initialize, and Setup then takes an entry and makes the object active. The
 * buttons share lastToAsk, through which a question on one takes back the question on another.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows one entry of a context menu.</summary>
public class ContextMenuButton : Component
{
    [Bound] protected LocaText titelLabel = null!;
    [Bound] protected KestroButton button = null!;
    [Bound] protected ToolTip? toolTip;

    static ContextMenuButton? lastToAsk;

    ContextEntry? currentContext;
    Action? closeParentMenuAction;

    public void Initialize(Action closeParentMenu) => closeParentMenuAction = closeParentMenu;

    public virtual void Setup(ContextEntry contextEntry)
    {
        // Kept for the click and for setting the button up again when another one asks.
        currentContext = contextEntry;
        button.IsConfirmationButton = contextEntry.NeedsConfirmation;
        button.ConfirmText = false;
        button.OnAskAction = SilenceOtherQuestion;
        button.Interactable = contextEntry.Interactable;
        titelLabel.TextID = "";
        titelLabel.Text = contextEntry.ButtonCaption;
        titelLabel.Color = contextEntry.Interactable ? contextEntry.TextColor : KestroButton.DisabledColor;
        if (toolTip != null) toolTip.Enabled = !contextEntry.Interactable;
        Object.Active = true;
    }

    /// <summary>
    /// A null entry only hides the button; the entry shown before stays in currentContext.
    /// </summary>
    public void SetupOrHide(ContextEntry? contextEntry)
    {
        if (contextEntry != null) Setup(contextEntry);
        else Object.Active = false;
    }

    /// <summary>The menu closes first, since the action may open the next one.</summary>
    public void OnButtonClicked()
    {
        closeParentMenuAction?.Invoke();
        currentContext?.Action?.Invoke();
    }

    /// <summary>Only one entry asks at a time; the one before shows its caption again.</summary>
    void SilenceOtherQuestion()
    {
        // Running Setup again with the entry it already holds resets ConfirmText. A button that no
        // longer runs or has no entry is skipped.
        if (lastToAsk != this && lastToAsk is { Running: true, currentContext: { } entry }) lastToAsk.Setup(entry);
        lastToAsk = this;
    }

    static void Forget() => lastToAsk = null;
}
