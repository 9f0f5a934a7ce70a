/*
 * Brings the client to the password dialog, the automatic login and the row of sign-on methods.
 * States finds each method by the screen and name in its attribute and hands it a PlayedClient
 * with nobody logged in yet. That pair must be unique, or looking it up throws. ShownState runs
 * one more second after the method returns, so each method stops where its picture is wanted.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>Passwords, the automatic login, and the ways of signing in.</summary>
static class AccountStates
{
    [State("WrongPasswordDialog", "asked")]
    static void Asked(PlayedClient client) => OpenPassword(client);

    [State("WrongPasswordDialog", "again")]
    static void Again(PlayedClient client)
    {
        OpenPassword(client);
        client.Host.Click("passwordInput");
        client.Host.Type("nonsense");
        client.Host.Click("okButton");
        client.Host.Run(seconds: 2);
    }

    static void OpenPassword(PlayedClient client)
    {
        new OpenDialogAction<PasswordScreenProperties>(ScreenType.WrongPasswordDialog,
            new() { PlayerName = PlayedClient.Name, ServerDomain = PlayedClient.Model.Server.CurrentServerDomain }).Execute();
        client.Settle();
    }

    [State("AutoLogin", "walking in")]
    static void WalkingIn(PlayedClient client)
    {
        SelectionStates.Keep(0);
        // Keep has to come first: an empty list of local characters would throw here.
        var player = PlayerPrefHandling.Local.GetCharacters()[0];
        player.VQAccountCharacterID = "a";
        player.ActionType = PlayerAction.None;
        SsoManager.CurrentVQAccount.IsLoggedIn = true;
        // The account service takes its time.
        Web.Route(Varnquist.Services.BuildSettings.AccountHost, _ => new() { Status = 200, Delay = TimeSpan.FromMinutes(1) });
        // No Settle follows, since it waits until no request is under way and the answer is a
        // minute off.
        new AutoLoginAction(player).Execute();
    }

    [State("SignOnMethods", "all")]
    static void Methods(PlayedClient client)
    {
        client.Enter();
        client.Host.Run(seconds: 1);
        var row = Templates.Open("parts/SignOnMethods", ScreenManager.ScreenContainer)!.Get<SSOContainer>()!;
        row.SetupSsoMethodButtons(_ => { }, isCharacterImport: false);
        row.SelectedMethod(SsoAuthenticationMethods.Mail);
    }
}
