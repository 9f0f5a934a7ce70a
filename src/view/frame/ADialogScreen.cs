/*
 * Drives a dialog from its Properties: OnOpenScreen fills the controls, a click closes the dialog
 * and then runs the matching action. Each close path sets CloseType before CloseDialog, since End
 * reads it to decide whether CloseAction runs too. End is reached when the screen closes or is
 * replaced, and hasEnded lets it act only once for each opening. Controls that a template lacks
 * are null and are skipped.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the dialogs: title, text, OK, and what the template has of cancel, close and a toggle.</summary>
public abstract class ADialogScreen<T> : AVQScreen<T> where T : DialogScreenProperties
{
    /// <summary>What OK says where it costs mushrooms.</summary>
    const string Paid = "ok_paid_amount", PaidInsteadOfWaiting = "nav_mushroom_time_hint";

    [Bound] protected LocaText? titleText;
    [Bound] protected LocaText? contentText;
    [Bound] protected KestroButton? okButton;
    [Bound] protected KestroButton? cancelButton;
    [Bound] protected KestroButton? closeButton;
    [Bound] protected KestroToggle? toggle;

    /// <summary>
    /// Cleared on each opening, so a dialog that is shown again can end again.
    /// </summary>
    bool hasEnded;

    public DialogCloseType CloseType { get; set; }

    public override ScreenType Type => ScreenType.Dialog;
    public override bool CanClose => Properties?.PreventClosing != true;

    bool ToggleIsOn => toggle?.IsOn == true;

    /// <summary>The plain dialog by position. Screens give an <see cref="OpenDialogAction"/>, which names what it sets.</summary>
    public static void Open(string titleTextID, string contentTextID, PopupType popupType, Action? okAction = null, Action? cancelAction = null,
        bool forceShowCancelButton = false, params string[] contentTextValues) =>
        new OpenDialogAction(new()
        {
            TitelTextID = titleTextID,
            ContentTextID = contentTextID,
            OKAction = okAction,
            CancelAction = cancelAction,
            ForceShowCancelButton = forceShowCancelButton,
            ContentTextValues = contentTextValues,
        }, popupType).Execute();

    /// <summary>
    /// Sets the dialog up afresh: the toggle goes off and AfterOpenAction runs again.
    /// </summary>
    public override void OnRefocusScreen() => OnOpenScreen();

    public override void OnOpenScreen()
    {
        CloseType = DialogCloseType.None;
        hasEnded = false;
        // Without properties there is nothing to show, so the dialog closes at once.
        if (Properties == null)
        {
            CloseDialog();
            return;
        }
        Show(titleText, Properties.Title, Properties.TitelTextID, Properties.TitelTextValues);
        Show(contentText, Properties.Message, Properties.ContentTextID, Properties.ContentTextValues);
        if (cancelButton != null)
        {
            if (cancelButton.Text != null) cancelButton.Text.TextID = Properties.CancelTextID == "" ? "cancel" : Properties.CancelTextID;
            // Cancel appears only if it has an action or is forced.
            cancelButton.Object.Active = Properties.ForceShowCancelButton || Properties.CancelAction != null || Properties.CancelWithToggleAction != null;
        }
        if (closeButton != null) closeButton.Object.Active = !Properties.PreventClosing;
        if (toggle != null)
        {
            toggle.Object.Active = Properties.ToggleTextID != "";
            toggle.TextID = Properties.ToggleTextID;
            toggle.IsOn = false;
        }
        if (okButton != null)
        {
            // The toggle has just been switched off, so OK starts locked where it depends on it;
            // OnToggleChanged unlocks it.
            okButton.Interactable = !Properties.OkayOnlyIfToggleOn;
            okButton.Object.Active = !Properties.NoOkButton;
        }
        ShowOkText();
        Properties.AfterOpenAction?.Invoke();
    }

    static void Show(LocaText? label, string text, string textID, string[] values)
    {
        if (label == null) return;
        label.Values = values.Length > 0 ? [values] : null;
        // A literal text wins over the ID. The ID is emptied first and the text set afterwards.
        label.TextID = text == "" ? textID : "";
        if (text != "") label.Text = text;
    }

    protected override void OnUpdate()
    {
        if (Properties == null) return;
        // Refreshes the countdown on each update, and brings back the normal OK text once the time
        // is over.
        if (Properties.EndTime > 0) ShowOkText();
        HandleInput();
    }

    void ShowOkText()
    {
        if (okButton?.Text is not { } label) return;
        // With an EndTime of 1000 and a server time of 940, 60 seconds are left and OK offers to
        // pay instead of waiting. An EndTime of 0 gives a negative rest and the usual text.
        double left = Properties.EndTime - GameModel.Server.EstimatedServerTime;
        var (id, values) = left > 0 ? (PaidInsteadOfWaiting, [TimeLocaHelper.LocalizeDuration(left)])
            : Properties.OkTextID != "" ? (Properties.OkTextID, Properties.OkTextValues)
            : ("ok", Array.Empty<string>());
        label.Values = values.Length > 0 ? [values] : null;
        label.TextID = id;
        okButton.ShowCost(costsMushrooms: id is PaidInsteadOfWaiting or Paid);
    }

    protected override void OnReturn() => OnOkClicked();

    public virtual void OnOkClicked()
    {
        // Only an existing, locked button stops this; a template without OK can still confirm by
        // the return key.
        if (okButton?.Interactable == false) return;
        // Toggle and properties are read before closing, because the screen may serve another
        // dialog afterwards. OKPointerDownAction runs while this one is still open, the OK action
        // after Close, and the variant with toggle replaces the plain one.
        bool on = ToggleIsOn;
        var properties = Properties;
        properties.OKPointerDownAction?.Invoke();
        Close(DialogCloseType.OkButton);
        if (properties.OKWithToggleAction != null) properties.OKWithToggleAction(on);
        else properties.OKAction?.Invoke();
    }

    public virtual void OnCancelClicked()
    {
        bool on = ToggleIsOn;
        var properties = Properties;
        Close(DialogCloseType.CancelButton);
        if (properties.CancelWithToggleAction != null) properties.CancelWithToggleAction(on);
        else properties.CancelAction?.Invoke();
    }

    public override void OnCloseClicked()
    {
        if (Properties?.PreventClosing == true) return;
        bool on = ToggleIsOn;
        var properties = Properties;
        Close(DialogCloseType.AttachedCloseButton);
        // If the flags include the close button, End already calls CloseAction, so it is left out
        // here to avoid a second call.
        if (properties?.CloseWithToogleAction != null) properties.CloseWithToogleAction(on);
        else if (properties?.AlsoCallCloseActionWhen.HasFlag(DialogCloseType.AttachedCloseButton) == false) properties.CloseAction?.Invoke();
    }

    public void OnToggleChanged(bool value)
    {
        if (Properties?.OkayOnlyIfToggleOn == true && okButton != null) okButton.Interactable = value;
    }

    void Close(DialogCloseType type)
    {
        CloseType = type;
        CloseDialog();
    }

    public override void OnCloseScreen()
    {
        if (titleText != null) titleText.TextID = "";
        if (contentText != null) contentText.TextID = "";
        End();
    }

    public override void OnReplaced() => End();

    /// <summary>Once: what is done then may open another dialog here, or a screen that closes this one.</summary>
    void End()
    {
        if (hasEnded) return;
        hasEnded = true;
        // Still None means that no button closed the dialog. With Externally set, the flags below
        // can ask for CloseAction in this case as well.
        if (CloseType == DialogCloseType.None) CloseType = DialogCloseType.Externally;
        if (Properties != null && (Properties.AlsoCallCloseActionWhen & CloseType) != 0) Properties.CloseAction?.Invoke();
    }
}
