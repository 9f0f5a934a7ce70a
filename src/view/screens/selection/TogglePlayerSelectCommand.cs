namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the character selection, or closes it where it lies over another screen.</summary>
public sealed class TogglePlayerSelectCommand : AUIAction
{
    protected override void DoExecute()
    {
        if (ScreenManager.Instance is not { CurrentScreenType: not ScreenType.PlayerSelect } screens) return;
        if (screens.CurrentDialogType == ScreenType.PlayerSelect) new CloseCurrentScreenAction().Execute();
        else new OpenPlayerSelectAction(userTriggered: true).Execute();
    }
}
