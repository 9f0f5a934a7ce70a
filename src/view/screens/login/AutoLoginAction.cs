/*
 * Opens the AutoLogin screen for the given player with the chat left visible; the screen gets the
 * player through its properties.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Goes straight to a character.</summary>
public sealed class AutoLoginAction(PlayerData player) : AUIAction
{
    protected override void DoExecute() => screenManager.OpenScreen(ScreenType.AutoLogin, new AutoLoginScreenProperties { Player = player }, hideChat: false, ScreenPosition.Default);
}
