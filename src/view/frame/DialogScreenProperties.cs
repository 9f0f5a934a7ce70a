namespace KestroGames.Varnquist.View.Screens;

/// <summary>Texts, buttons and callbacks of a dialog. Ready texts win over text IDs.</summary>
public class DialogScreenProperties : IScreenProperties
{
    public string TitelTextID { get; set; } = "";
    public string[] TitelTextValues { get; set; } = [];
    public string ContentTextID { get; set; } = "";
    public string[] ContentTextValues { get; set; } = [];
    public string CancelTextID { get; set; } = "";
    public string OkTextID { get; set; } = "";
    public string[] OkTextValues { get; set; } = [];
    public string Title { get; set; } = "";
    public string Message { get; set; } = "";
    /// <summary>Empty: no toggle.</summary>
    public string ToggleTextID { get; set; } = "";
    /// <summary>Somebody of whom the text tells; he leans in beside the plain dialog.</summary>
    public Sprite? Speaker { get; set; }

    public Action? OKAction { get; set; }
    /// <summary>After every layout of the dialog.</summary>
    public Action? AfterOpenAction { get; set; }
    /// <summary>Gets the toggle's state, and replaces <see cref="OKAction"/>.</summary>
    public Action<bool>? OKWithToggleAction { get; set; }
    /// <summary>Runs before the dialog closes.</summary>
    public Action? OKPointerDownAction { get; set; }
    public Action? CancelAction { get; set; }
    /// <summary>After the close button, and on the ways in <see cref="AlsoCallCloseActionWhen"/>.</summary>
    public Action? CloseAction { get; set; }
    public Action<bool>? CloseWithToogleAction { get; set; }
    public Action<bool>? CancelWithToggleAction { get; set; }

    public bool ForceShowCancelButton { get; set; }
    /// <summary>Nothing closes the dialog, not even its buttons.</summary>
    public bool PreventClosing { get; set; }
    public bool NoOkButton { get; set; }
    /// <summary>Until this server time the OK button counts down.</summary>
    public long EndTime { get; set; }
    public bool OkayOnlyIfToggleOn { get; set; }
    public DialogCloseType AlsoCallCloseActionWhen { get; set; }

    public bool AlwaysCallCloseAction
    {
        get => AlsoCallCloseActionWhen == DialogCloseType.All;
        set
        {
            if (value) AlsoCallCloseActionWhen = DialogCloseType.All;
        }
    }
}
