namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks before something that only a restart brings into effect.</summary>
public sealed class OpenRequiresAppRestartDialog : AUIAction
{
    /// <summary>What takes effect with the restart.</summary>
    public Action? OnBeforeRestart { get; set; }
    /// <summary>The player would rather not, or the dialog was taken away.</summary>
    public Action? OnAbort { get; set; }

    protected override void DoExecute() => new OpenDialogAction(new()
    {
        TitelTextID = "restart_required_title",
        ContentTextID = "restart_required_text",
        ForceShowCancelButton = true,
        OKAction = () =>
        {
            OnBeforeRestart?.Invoke();
            new RestartGameCommand(unloadAssets: false).Execute();
        },
        CloseAction = OnAbort,
        AlsoCallCloseActionWhen = DialogCloseType.CancelButton | DialogCloseType.Externally,
    }, PopupType.Automatic).Execute();
}
