namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the chat. Upright it takes the place of the open menu.</summary>
public sealed class OpenChatCommand : AUIAction
{
    [Opens(NavigationSection.Chat)]
    static ACommand Make() => new OpenChatCommand();

    protected override void DoExecute()
    {
        if (ScreenManager.IsPortrait && PanelManager.Instance?.FramePanel is { ButtonPanelVisible: true } frame) frame.ButtonPanelVisible = false;
        ConsoleController.Instance?.Show();
    }
}
