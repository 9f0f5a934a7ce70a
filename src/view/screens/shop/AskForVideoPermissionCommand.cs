namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks whether videos may be shown.</summary>
public sealed class AskForVideoPermissionCommand(Action? grantedAction = null) : AUIAction
{
    public Action? GrantedAction { get; } = grantedAction;

    protected override void DoExecute() { } // shell
}
