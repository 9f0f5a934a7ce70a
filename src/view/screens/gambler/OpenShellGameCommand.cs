namespace KestroGames.Varnquist.View.UIActions;

/// <summary>The way to the gambler's cups.</summary>
public sealed class OpenShellGameCommand : AUIAction
{
    protected override void DoExecute() => new OpenScreenAction<NullScreenProperties>(ScreenType.ShellGamer, NullScreenProperties.Properties).Execute();
}
