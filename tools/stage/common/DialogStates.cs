/*
 * Brings up the plain dialog in its variants, from questions to refusals. Ask opens one from given
 * properties, and Refuse turns a refusal text into an error response, so no server has to refuse
 * anything. Both enter the game and close what is open first, so that the dialog stands alone.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The plain dialog, which most questions and notices of the game use.</summary>
static class DialogStates
{
    static void Ask(PlayedClient client, DialogScreenProperties properties)
    {
        client.Enter(level: 12).CloseDialogs();
        new OpenDialogAction(properties).Execute();
    }

    [State("Dialog", "leave the game")]
    static void Leave(PlayedClient client)
    {
        client.Enter(level: 12);
        CloseCurrentScreenAction.ShowQuitDialog();
    }

    /// <summary>
    /// The properties are built before Ask is entered, so the end time counts from the server time
    /// estimated before the hero enters the game.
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

    /// <summary>
    /// The restart sits in a lambda and runs only when the dialog calls OKAction, not when it
    /// opens.
    /// </summary>
    [State("Dialog", "must stay")]
    static void Stays(PlayedClient client) => Ask(client, new()
    {
        TitelTextID = "restart_required_title",
        ContentTextID = "restart_required_text",
        PreventClosing = true,
        OKAction = () => new RestartGameCommand(unloadAssets: false).Execute(),
    });

    static void Refuse(PlayedClient client, string refusal)
    {
        client.Enter(level: 12).CloseDialogs();
        ErrorDialog.ShowErrorDialog(Response.CreateErrorResponse(refusal, ""), PlayedClient.Model);
    }

    [State("Dialog", "locked character")]
    static void Locked(PlayedClient client) => Refuse(client, "admin lock -1");

    /// <summary>
    /// The opening tag has no closing one, so the state also shows what becomes of markup in a
    /// refusal.
    /// </summary>
    [State("Dialog", "refused in words that nobody knows")]
    static void Unknown(PlayedClient client) => Refuse(client, "the moon is made of <b>other cheese");

    [State("Dialog", "wrong password, with a link")]
    static void WrongPassword(PlayedClient client) => Refuse(client, ErrorLocaHelper.WRONG_PASSWORD);

    [State("Dialog", "long address outside")]
    static void Address(PlayedClient client)
    {
        client.Enter(level: 12).CloseDialogs();
        // Handles the link as if it had been clicked. The path repeats 21 characters six times,
        // which makes 126 and tests how the dialog wraps them.
        LinkHandler.HandleLinkClick("urlc:https://example.com:443/" + string.Concat(Enumerable.Repeat("prizes/for/everybody/", 6)), "");
    }
}
