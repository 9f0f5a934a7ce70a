/*
 * Opens a comic by command and lets it run to its end. A low level hero enters, and open dialogs
 * are closed before the comic starts.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The three comics, read to their end.</summary>
static class ComicStates
{
    /// <summary>
    /// In seconds, and shared by the three comics, so it must cover the longest of them.
    /// </summary>
    const double LongestComic = 9.5;

    [State("Comic", "hero board")]
    static void HeroBoard(PlayedClient client) => Read(client, ComicType.HeroBoard);

    [State("Comic", "tavern")]
    static void Tavern(PlayedClient client) => Read(client, ComicType.Tavern);

    [State("Comic", "training")]
    static void Training(PlayedClient client) => Read(client, ComicType.Training);

    static void Read(PlayedClient client, ComicType comic)
    {
        client.Enter(level: 2).CloseDialogs().Bless("comics", 1);
        new OpenComicCommand(comic, debugOpen: true).Execute();
        client.Await(ScreenType.Comic).Host.Run(LongestComic);
    }
}
