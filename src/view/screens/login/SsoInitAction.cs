namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Makes the account service ready, once the configuration has told where it is.</summary>
public sealed class SsoInitAction : AUIAction
{
    protected override void DoExecute() { } // shell
}
