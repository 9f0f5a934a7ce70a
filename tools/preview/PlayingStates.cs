/*
 * Shows the frame around the screens, first with nobody entered, then with characters of different
 * levels, and with a quit dialog or a menu opened over an entered game.
 */
namespace KestroGames.Varnquist.Preview;

/// <summary>The frame around the screens, with and without a character that is really logged in.</summary>
static class PlayingStates
{
    [State("Frame", "nobody")]
    static void Nobody(PlayedClient client) => client.Host.Run(seconds: 1);

    [State("Frame", "level 1")]
    static void Beginner(PlayedClient client) => client.Enter();

    [State("Frame", "level 57")]
    static void Hero(PlayedClient client)
    {
        client.Enter(level: 57);
        // The gold is given after entering, as the blessing goes to the character in play.
        client.Bless("gold", 24831500);
    }

    [State("Frame", "asking to quit")]
    static void Quitting(PlayedClient client)
    {
        client.Enter();
        CloseCurrentScreenAction.ShowQuitDialog();
    }

    [State("Frame", "choosing from a menu")]
    static void Choosing(PlayedClient client)
    {
        client.Enter();
        // One entry is left without Interactable, to show it beside the others.
        PortraitContextMenu.Open([new("Write a letter", null) { Interactable = true }, new("Visit", null), new("Remove friend", null) { Interactable = true }], title: "Grumma");
    }
}
