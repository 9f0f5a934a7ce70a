/*
 * Opens the dialog for a new name, for the character if its flag is set and otherwise for the
 * guild. It does not test whether a rename is due at all, so it should run only when one is.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>After a merge of worlds two may bear one name: the player chooses another before the game goes on.</summary>
public sealed class CheckRenameStatusCommand(Action? onRenameSuccess, ACommand<GameModel>? followCommand) : AUIAction
{
    protected override void DoExecute()
    {
        EventBus.Instance.OnIsLoading(false, "");
        if (ScreenManager.IsPortrait) PanelManager.Instance?.FramePanel?.SetNavigationButtonActive(false);
        // The selection is told by hand that it loses the focus to the dialog.
        if (screenManager.CurrentScreen is { Type: ScreenType.PlayerSelect } selection) selection.OnUnfocusScreen();
        var own = GameModel.Players.Own;
        // If both names have to change, this run asks for the character's. ChangeNameDialog clears
        // that flag on success, so a further run would reach the guild.
        new OpenDialogAction<ChangeNameDialogProperties>(ScreenType.ChangeName, new()
        {
            TitelTextID = "select_new_name_title",
            CurrentName = own.CharacterRenamedAfterMerge ? own.Name : own.GuildName,
            IsGuildName = !own.CharacterRenamedAfterMerge,
            OnSuccessAction = onRenameSuccess,
            FollowCommand = followCommand,
        }, PopupType.Automatic).Execute();
    }
}
