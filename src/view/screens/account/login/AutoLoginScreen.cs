namespace KestroGames.Varnquist.View.Screens;

/// <summary>Stands while a character of the account is logged in without a question. The login leads on, to the town or back to the selection.</summary>
public sealed class AutoLoginScreen : AVQScreen<AutoLoginScreenProperties>
{
    [Bound] CharacterSelectButton card = null!;

    public override ScreenType Type => ScreenType.AutoLogin;

    public override ContentIdentifier[] PreloadList => CharacterSelectButton.Assets;

    public override void OnOpenScreen()
    {
        if (Properties?.Player is not { } player)
        {
            Log.Error("AutoLogin: Failed, player is null");
            screenManager.DoDelayed(0, new OpenPlayerSelectAction(userTriggered: false).Execute);
            return;
        }
        card.Init(0, player, onClicked: _ => { }, onDelete: _ => { }, isConnectView: false);
        GameModel.Server.SetCurrentServerDomain(player.Server);
        Log.Info($"AutoLogin: Trying to auto login into player {player.Name} @ {player.Server}...");
        new VQAccountCharacterLoginAction(SsoManager.CurrentVQAccount.UserID, player.VQAccountCharacterID, isAutoLogin: true).Execute();
    }
}
