/*
 * Opens the plain dialog over an entered game at level 12, either with properties made for the
 * example through Ask or as the game's own question about quitting.
 */
namespace KestroGames.Varnquist.Preview;

/// <summary>The plain dialog, which most questions and notices of the game use.</summary>
static class DialogStates
{
    static void Ask(PlayedClient client, DialogScreenProperties properties)
    {
        client.Enter(level: 12);
        client.Host.Run(seconds: 2);
        new OpenDialogAction(properties).Execute();
    }

    [State("Dialog", "leave the game")]
    static void Leave(PlayedClient client)
    {
        client.Enter(level: 12);
        CloseCurrentScreenAction.ShowQuitDialog();
    }

    /// <summary>
    /// The properties are built before Ask runs, so EndTime is reckoned from the server time before
    /// the game is entered and the two seconds have passed.
    /// </summary>
    [State("Dialog", "long, to tick, counting down")]
    static void Everything(PlayedClient client) => Ask(client, new()
    {
        Title = "A title that says more than titles should",
        Message = string.Join(' ', Enumerable.Repeat("The clerk reads the whole rule to you, slowly, and then the next one.", 7)),
        ToggleTextID = "tip_never_show_again",
        ForceShowCancelButton = true,
        EndTime = (long)PlayedClient.Model.Server.EstimatedServerTime + 5000,
    });

    [State("Dialog", "must stay")]
    static void Stays(PlayedClient client) => Ask(client, new() { TitelTextID = "restart_required_title", ContentTextID = "restart_required_text", PreventClosing = true });
}
