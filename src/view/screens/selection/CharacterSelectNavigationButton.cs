namespace KestroGames.Varnquist.View.Panels;

/// <summary>The way to the other characters. It also tells which world the present one is in.</summary>
public sealed class CharacterSelectNavigationButton : NavigationButton
{
    [Bound] LoginStateComponent loginStateComponent = null!;

    protected override void OnEnabled()
    {
        if (PanelManager.Instance?.NavigationPanel is { } menu) menu.LoginState = loginStateComponent;
        loginStateComponent.Setup(GameModel);
        loginStateComponent.UpdateServerValues();
    }
}
