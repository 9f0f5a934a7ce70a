namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens what a world shows before its start.</summary>
public sealed class OpenServerStartOverlayScreen : AUIAction
{
    protected override void DoExecute() => screenManager.OpenScreen(ScreenType.ServerStartOverlay, NullScreenProperties.Properties, hideChat: false);
}
