/*
 * Plays the gambler's two games, the shells and the dice, up to the moments worth showing. The
 * extension methods are single moves that the states chain: Bet stakes and starts a shell game,
 * while AtDice opens the dice game, ThrowDice throws and returns the bowl, and ClickDie needs that
 * bowl to find a die.
 */
namespace KestroGames.Varnquist.Stage;

public static class GamblerStates
{
    /// <summary>At the bowl, whether or not the hero has earned it.</summary>
    public static PlayedClient AtDice(this PlayedClient client)
    {
        client.CloseDialogs().Open(ScreenType.DiceGame);
        return client;
    }

    /// <summary>Throws, and waits until the dice lie still.</summary>
    public static DiceGameComponent ThrowDice(this PlayedClient client)
    {
        // Single throws unless exactly one bowl is on top.
        var bowl = PlayedClient.OnTop.Object.GetAllBelow<DiceGameComponent>().Single();
        client.Click("diceButton");
        // Runs the host until the bowl has stopped playing, so callers can click a die straight
        // away.
        client.Host.Until(() => !bowl.IsPlaying, what: "the end of the throw");
        return bowl;
    }

    /// <summary>Stakes some tenths of the gold, and skips the shuffle.</summary>
    public static void Bet(this PlayedClient client, int tenths)
    {
        // The stake has to be on the slider before betButton is clicked; clickArea comes last, to
        // skip the shuffle.
        Stake(tenths);
        client.Click("betButton");
        client.Click("clickArea");
    }

    /// <summary>
    /// The slider counts in tenths itself, so 8 is passed on as 8, not as 0.8.
    /// </summary>
    public static void Stake(int tenths) => PlayedClient.OnTop.Object.Find("goldSlider")!.Get<Slider>()!.Value = tenths;

    [State("ShellGamer", "no stake")]
    static void NoStake(PlayedClient client) => client.Enter().Visit(NavigationSection.Gambler);

    [State("ShellGamer", "revealed")]
    static void Revealed(PlayedClient client)
    {
        client.Enter(level: 40).Bless("gold", 987_654_300);
        client.Bless("paid", 1);
        // The gold is granted before the visit, so that the eight tenths are taken from it.
        client.Visit(NavigationSection.Gambler).Bet(8);
        client.Click("button");
    }

    [State("DiceGame", "start")]
    static void Start(PlayedClient client) => client.Enter(level: 92).AtDice();

    [State("DiceGame", "three kept on a golden day")]
    static void Kept(PlayedClient client)
    {
        client.Enter(level: 92).Bless("sub", (long)SpecialSubEvent.Gold);
        client.Bless("dice", 1);
        var bowl = client.AtDice().ThrowDice();
        client.ClickDie(bowl, 0);
    }

    public static void ClickDie(this PlayedClient client, DiceGameComponent bowl, int index)
    {
        // Moving, pressing and letting go each get a frame of their own, so that the game sees
        // three separate steps. Without the frames between them, the press and the release would
        // fall together.
        Pointer.Move(bowl.ScreenPointOf(index));
        client.Host.Frame();
        Pointer.Press(Pointer.Position);
        client.Host.Frame();
        client.LetGo().Host.Frame();
    }
}
