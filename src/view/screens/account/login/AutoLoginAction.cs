namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Goes straight to a character of the account.</summary>
public sealed class AutoLoginAction(PlayerData player) : AUIAction
{
    protected override void DoExecute() => screenManager.OpenScreen(ScreenType.AutoLogin, new AutoLoginScreenProperties { Player = player }, hideChat: false);
}
