/*
 * Shows the arena with its opponents, the comparison that hovering brings, and the dialog before a
 * fight. Most states go through Enter, which picks class and level and visits the arena in one go.
 * Whatever they change in the model must then be set before the step that displays it, such as
 * Challenge, or be handed to the components again.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The arena, from the choice to the question.</summary>
static class ArenaStates
{
    static void Enter(PlayedClient client, Class own = Class.Warrior, int level = 57) =>
        client.Enter(own, level: level).Visit(NavigationSection.Arena);

    [State("Arena", "three opponents")]
    static void Opponents(PlayedClient client) => Enter(client);

    [State("Arena", "beginner")]
    static void Beginner(PlayedClient client) => Enter(client, Class.Mage, level: 1);

    [State("Arena", "long names, and one missing")]
    static void Awkward(PlayedClient client)
    {
        Enter(client);
        var opponents = Main.Root.GetAllBelow<OpponentComponent>().ToArray();
        var foe = opponents[0].Enemy!;
        var icons = ContentManager.GetContent<PlayerIconSprites>();
        foe.Character.Name = "Wwwwwwwww Wwwwwwwww";
        foe.GuildName = "The Most Honourable Society of Wanderers";
        foe.Stats.Strength = 1_234_567;
        foe.ActiveFrame = FrameType.Gold;
        foe.Character.Portrait.SpecialPortrait = -7;
        // The component is already filled by now, so the edited foe is handed to it once more. The
        // second one gets null, which is the missing opponent.
        opponents[0].SetOpponent(foe, icons, ScreenManager.IsPortrait);
        opponents[1].SetOpponent(null, icons, ScreenManager.IsPortrait);
        PlayedClient.Model.Arena.PvPNextFreeFight = (long)PlayedClient.Model.Server.EstimatedServerTime + 462;
    }

    [State("Arena", "comparing")]
    static void Comparing(PlayedClient client)
    {
        Enter(client);
        client.Host.Hover(Main.Root.GetAllBelow<OpponentComponent>().ElementAt(1).Object);
        client.Host.Run(seconds: 1);
    }

    [State("Arena", "comparing long names")]
    static void ComparingLongNames(PlayedClient client)
    {
        client.Enter(level: 57);
        // The name must be in place before the arena is visited, so this state can't use Enter,
        // which does both at once.
        PlayedClient.Model.Players.Own.Character.Name = "Humauko Hompurinwald";
        client.Visit(NavigationSection.Arena);
        client.Host.Hover(Main.Root.GetAllBelow<OpponentComponent>().ElementAt(1).Object);
        client.Host.Run(seconds: 1);
    }

    [State("PvPPrefightDialog", "free")]
    static void Free(PlayedClient client)
    {
        Enter(client);
        Challenge(client);
    }

    [State("PvPPrefightDialog", "impatient")]
    static void Impatient(PlayedClient client)
    {
        Enter(client);
        var arena = PlayedClient.Model.Arena;
        // Lies 462 ahead of the estimated server time, so the next free fight is still to come
        // when Challenge opens the dialog.
        arena.PvPNextFreeFight = (long)PlayedClient.Model.Server.EstimatedServerTime + 462;
        arena.XPPvPFightsToday = 4;
        Challenge(client);
    }

    static void Challenge(PlayedClient client)
    {
        // Calls the click handler of the second opponent directly, then waits for the dialog, so
        // callers go on with it open.
        Main.Root.GetAllBelow<OpponentComponent>().ElementAt(1).OnFightOpponentClicked();
        client.Await(ScreenType.PvPPrefightDialog);
    }
}
