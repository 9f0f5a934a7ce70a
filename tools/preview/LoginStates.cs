/*
 * Opens the password dialog for the played client's name and current server, without entering the
 * game first.
 */
namespace KestroGames.Varnquist.Preview;

/// <summary>The way into the game.</summary>
static class LoginStates
{
    [State("WrongPasswordDialog", "asked")]
    static void Asked(PlayedClient client) => OpenPassword(client);

    [State("WrongPasswordDialog", "again")]
    static void Again(PlayedClient client)
    {
        OpenPassword(client);
        // OpenPassword has already run two seconds, so the dialog can take the typing; two more
        // let the answer show.
        client.Host.Type("nonsense");
        client.Host.Click("okButton");
        client.Host.Run(seconds: 2);
    }

    static void OpenPassword(PlayedClient client)
    {
        new OpenDialogAction<PasswordScreenProperties>(ScreenType.WrongPasswordDialog, new() { PlayerName = PlayedClient.Name, ServerDomain = PlayedClient.Model.Server.CurrentServerDomain }).Execute();
        client.Host.Run(seconds: 2);
    }
}
