namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks whether videos may be shown.</summary>
public sealed class AskForVideoPermissionCommand : AUIAction
{
    protected override void DoExecute() { } // shell
}
