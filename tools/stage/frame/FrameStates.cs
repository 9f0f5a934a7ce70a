/*
 * Puts the frame into its states: before anybody enters, with heroes of different levels, and with
 * a banner, a dialog or a menu over it. Apart from Nobody, each method enters first and then
 * changes what is shown directly, without clicking its way there.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The frame around the screens, with and without a character that is really logged in.</summary>
static class FrameStates
{
    [State("Frame", "nobody")]
    static void Nobody(PlayedClient client) => client.Host.Run(seconds: 1);

    [State("Frame", "level 1")]
    static void Beginner(PlayedClient client) => client.Enter();

    [State("Frame", "level 57")]
    static void Hero(PlayedClient client)
    {
        client.Enter(level: 57);
        client.Bless("gold", 24831500);
    }

    [State("Frame", "beta")]
    static void Beta(PlayedClient client)
    {
        client.Enter(level: 57).CloseDialogs();
        // The banner is switched on by hand in landscape only; in portrait the state shows just
        // the hero.
        if (ScreenManager.IsLandscape) Main.Root.Find("openBetaBanner")!.Active = true;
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
        PortraitContextMenu.Open([new("Write a letter", null) { Interactable = true }, new("Visit", null), new("Remove friend", null) { Interactable = true }],
            title: "Grumma");
    }

    [State("Frame", "choosing from a long menu")]
    static void LongMenu(PlayedClient client)
    {
        client.Enter().CloseDialogs();
        // Of the eight entries, 2 needs a confirmation, 3 has a long title and 5 cannot be chosen.
        PortraitContextMenu.Open(
        [
            .. Enumerable.Range(1, 8).Select(number => new ContextEntry(number == 3 ? "Alle Freundschaftsanfragen ablehnen" : $"Number {number}", null)
            {
                Interactable = number != 5,
                NeedsConfirmation = number == 2
            })
        ],
            IconProvider.PetIcon, "Wilhelmina of the Wet Meadows");
        // Gives the menu 0.2 seconds to run before one of its buttons is clicked.
        client.Host.Run(0.2);
        // ElementAt counts from 0, so this is the third KestroButton below the menu; any button
        // added before it shifts the choice.
        client.Host.Click(PortraitContextMenu.Instance!.Object.GetAllBelow<KestroButton>().ElementAt(2).Object);
    }
}
