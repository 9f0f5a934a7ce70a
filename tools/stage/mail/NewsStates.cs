/*
 * Greets a hero with the news by moving the world's day on while the dialogs are closed, then
 * opening the town and waiting for the news dialog.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The news that greet a hero in the town.</summary>
static class NewsStates
{
    [State("NewSystemMessage", "second day")] static void News(PlayedClient client) => News(client, days: 1);
    [State("NewSystemMessage", "first week")] static void OldNews(PlayedClient client) => News(client, days: 7);

    static void News(PlayedClient client, int days)
    {
        client.Enter(level: 3).CloseDialogs();
        // The first day counts as 1, so seven days gone by make day 8.
        client.Bless("day", days + 1);
        new OpenTownCommand().Execute();
        client.Host.Until(() => NewSystemMessageDialog.IsOpen, what: "the news");
    }
}
