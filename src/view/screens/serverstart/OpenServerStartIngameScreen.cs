namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens what a character waits in until its world starts.</summary>
public sealed class OpenServerStartIngameScreen : AUIAction
{
    protected override void DoExecute() => screenManager.OpenScreen(ScreenType.ServerStartIngame, NullScreenProperties.Properties, hideChat: false);
}
