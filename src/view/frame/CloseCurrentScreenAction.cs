namespace KestroGames.Varnquist.View.UIActions;

/// <summary>What Escape, the back button and every close button run. It closes one thing at a time, the topmost first;
/// with nothing left to close it leaves the screen.</summary>
public sealed class CloseCurrentScreenAction : ACommand
{
    public override bool CanExecute => true;

    /// <summary>Menus that lie over screens and dialogs. Each closes itself if it is open, and says so. Features add theirs.</summary>
    public static List<Func<bool>> Overlays { get; } = [];

    protected override void DoExecute()
    {
        CursorManager.EndDragAndDrop();
        if (ScreenManager.Instance is not { } manager || CloseMenu() || PortraitContextMenu.TryClose() || Overlays.Exists(close => close())) return;
        // Wide, a click on a dialog's button is not meant for the chat beside it.
        bool isForDialog = !ScreenManager.IsPortrait && manager.CurrentDialog != null && Pointer.WentUp;
        if (!isForDialog && ConsoleController.Instance is { IsShown: true } chat)
        {
            chat.Hide();
            return;
        }
        if (manager.CurrentDialog is { } dialog) CloseDialog(manager, dialog);
        else if (manager.CurrentScreen is not { } screen) Features.Open(NavigationSection.CharacterSelect);
        else if (!screen.StopScreenClosing) Leave(screen);
    }

    static bool CloseMenu()
    {
        if (!ScreenManager.IsPortrait || PanelManager.Instance?.FramePanel is not { ButtonPanelVisible: true } frame) return false;
        frame.CloseMenu();
        return true;
    }

    static void CloseDialog(ScreenManager manager, AScreen dialog)
    {
        // As with the dialog's own close button: what the player has ticked counts, and whatever waits for the end goes on.
        if (dialog is DialogScreen)
        {
            dialog.OnCloseClicked();
            return;
        }
        manager.CloseCurrentDialog(callRefocus: true, isOpeningNewDialog: false);
        if (!dialog.Visible) dialog.AfterCloseClickedAction?.Execute();
    }

    static void Leave(AScreen screen)
    {
        switch (screen.Type)
        {
            case ScreenType.Town or ScreenType.ServerStartIngame when DeviceInfo.IsStandalone:
                ShowQuitDialog();
                break;
            case ScreenType.Town or ScreenType.ServerStartIngame:
                LogOut();
                Features.Open(NavigationSection.CharacterSelect);
                break;
            default:
                if (screen.AfterCloseClickedAction is { } command) command.Execute();
                else if (screen.Type == ScreenType.PlayerSelect) ShowQuitDialog();
                else Features.Open(BelongsToLogin(screen.Type) ? NavigationSection.CharacterSelect : NavigationSection.Town);
                break;
        }
    }

    static bool BelongsToLogin(ScreenType type) => type is ScreenType.AutoLogin or ScreenType.WrongPasswordDialog or ScreenType.RegisterSelectClassScreen
        or ScreenType.RegisterSelectLookScreen or ScreenType.WorldSelectDialog or ScreenType.RemoveLocalCharacterDialog
        or ScreenType.VQAccountPasswordForgotten or ScreenType.VQAccountCharacterConnect;

    static void LogOut()
    {
        if (GameModelManager.CurrentGameModel is { Server.IsConnected: true, Players.Own.ID: not 0 })
            new LogoutCommand("playerSelect:openPlayerSelect").Execute();
    }

    public static void ShowQuitDialog() => new OpenDialogAction(new()
    {
        TitelTextID = "quit_confirmation_title",
        ContentTextID = "quit_confirmation_text",
        ForceShowCancelButton = true,
        OKAction = Device.Quit,
    }, PopupType.UserTriggered, hideChat: false).Execute();

    static void Forget() => Overlays.Clear();
}
