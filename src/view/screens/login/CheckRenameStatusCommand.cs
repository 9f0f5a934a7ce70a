namespace KestroGames.Varnquist.View.UIActions;

/// <summary>After a merge of worlds two may bear one name: the player chooses another before the game goes on.</summary>
public sealed class CheckRenameStatusCommand(Action? onRenameSuccess, ACommand<GameModel>? followCommand) : AUIAction
{
    public ACommand<GameModel>? FollowCommand => followCommand;

    protected override void DoExecute() // shell
    {
        GameModel.Players.Own.CharacterRenamedAfterMerge = GameModel.Players.Own.GuildRenamedAfterMerge = false;
        onRenameSuccess?.Invoke();
    }
}
