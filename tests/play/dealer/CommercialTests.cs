/*
 * Plays the rewarded films through to their payment: coins from the television, a restocked shop,
 * and waits cut short in the arena and on a journey. A test first calls Start, directly or through
 * WatchInTheArena, because that assigns the client the other helpers drive. WatchToTheEnd then
 * lets a film play out in simulated time, and Spend adds a fault to the game command that uses it
 * up. Faults are planted before the step that meets them, and the outcome is read from Model, the
 * screen and the practice sheet.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

public sealed class CommercialTests : WithClient
{
    /// <summary>
    /// Looks the text up afresh at each read and needs a sheet on top; without one it ends in a
    /// null reference.
    /// </summary>
    static string PracticeText => PracticeSheet.Top!.Find("contentText")!.Get<RichText>()!.PlainText;

    /// <summary>
    /// Permission is set before the player enters, so the game comes up with the question already
    /// decided. With isAllowed false, the first SwitchOn brings a question that okButton or
    /// cancelButton answers.
    /// </summary>
    void Start(bool portrait = false, bool isAllowed = true)
    {
        client = new PlayedClient(portrait);
        Model.TV.HasUserPermission = isAllowed;
        client.Enter(level: 20).WithFilms();
    }

    /// <summary>
    /// Needs a film already on top and fails at once otherwise, so a film that did not open is not
    /// mistaken for one that paid nothing.
    /// </summary>
    void WatchToTheEnd()
    {
        Assert.NotNull(PracticeSheet.Top);
        client.Host.Run(seconds: 7);
        client.Settle();
    }

    void SwitchOn()
    {
        new OpenTVAction().Execute();
        client.Settle();
    }

    [Fact]
    public void The_television_asks_first_and_pays_for_five_whole_films()
    {
        Start(isAllowed: false);
        Visit(NavigationSection.Adventure);
        SwitchOn();
        // Consent alone starts no film here; the second SwitchOn does, and closing that one early
        // must leave the coins at 0.
        client.Press("okButton");
        SwitchOn();
        client.Press("closeButton");
        Assert.Equal((0, ScreenType.None), (Model.Ressources.LuckyCoins, Dialog));
        // The running total catches a film paid twice or not at all: 3, 6, 9, 12, 15. The sixth
        // attempt then gets only the "last film" text.
        for (int film = 1; film <= 5; film++)
        {
            SwitchOn();
            WatchToTheEnd();
            Assert.Equal((3 * film, "Thanks for watching"), (Model.Ressources.LuckyCoins, TextOf("titleText")));
            client.CloseDialogs();
        }
        SwitchOn();
        Assert.Contains("last film", PracticeText);
    }

    [Fact]
    public void Who_refuses_the_television_loses_it()
    {
        Start(isAllowed: false);
        Visit(NavigationSection.Adventure);
        SwitchOn();
        client.Press("cancelButton");
        Assert.Equal((false, false, false), (new OpenTVAction().CanExecute, Model.Settings.TVOn, Model.Settings.TVInShopOn));
    }

    [Theory]
    [EveryFault(Partners.FilmWished, Partners.FilmWatched)]
    public void A_film_that_goes_wrong_says_so_and_gives_the_game_back(string call, FaultKind fault)
    {
        Start();
        Visit(NavigationSection.Adventure);
        client.World.Control.Fail(call, fault, 2000, text: "server full");
        SwitchOn();
        client.Host.Run(seconds: 12);
        // Only a watched film whose report got no clear reply is unconfirmed. FilmWatched with
        // Lost reads "No answer", while FilmWatched with Refused, or FilmWished with Lost, reads
        // "broke off".
        bool isUnconfirmed = call == Partners.FilmWatched && fault != FaultKind.Refused;
        if (fault != FaultKind.Late)
        {
            Assert.Contains(isUnconfirmed ? "No answer" : "broke off", PracticeText);
            client.Host.Press(Key.Escape);
        }
        client.Do(new PollRequest());
        // A lost answer to FilmWatched still pays 3 coins, since the film was counted and the poll
        // brings the news. Losing the answer to FilmWished pays 0, because no film was watched.
        bool isCounted = fault == FaultKind.Late || (call, fault) == (Partners.FilmWatched, FaultKind.Lost);
        Assert.Equal((isCounted ? 3 : 0, null), (Model.Ressources.LuckyCoins, PracticeSheet.Top));
        Assert.True(new OpenTVAction().CanExecute);
    }

    [Theory]
    [EveryFault("PlayerNewWares")]
    public void A_film_restocks_a_shop_once_a_day_and_nothing_else_does_so_for_free(string command, FaultKind fault)
    {
        Start();
        Assert.Throws<InvalidOperationException>(() => client.Do(new PlayerNewWaresRequest(ShopType.Weapon, true)));
        Visit(NavigationSection.WeaponShop);
        long mushrooms = Model.Ressources.Mushrooms;
        client.CloseDialogs().Press("newGoodsButton");
        // A question may stand before the film. It is confirmed only while no sheet is open, so a
        // film that started directly is left alone.
        if (Dialog == ScreenType.Dialog && PracticeSheet.Top == null) client.Press("okButton");
        Spend(command, fault);
        var own = Model.Players.Own;
        Assert.Equal((fault == FaultKind.Refused ? 0 : 1, 0, mushrooms), (own.StoreSkipWeapon, own.StoreSkipMagic, Model.Ressources.Mushrooms));
        client.CloseDialogs();
        Assert.True(CanClick("newGoodsButton"));
    }

    [Theory]
    [EveryFault("PlayerArenaFight")]
    public void On_a_phone_a_film_ends_the_wait_in_the_arena(string command, FaultKind fault)
    {
        WatchInTheArena();
        Spend(command, fault, tellsOfLoss: true);
        Assert.Equal(fault is FaultKind.Refused or FaultKind.Lost ? ScreenType.Arena : ScreenType.Fight, Screen);
    }

    [Fact]
    public void A_film_that_is_never_counted_is_given_up()
    {
        WatchInTheArena();
        // The refusal is repeated so that renewed asking keeps meeting it; the game must stop by
        // itself and clear its placement.
        client.World.Control.Fail("PlayerArenaFight", FaultKind.Refused, text: ErrorLocaHelper.MORE_VIDEOS_NEEDED, times: 30);
        client.Host.Run(seconds: 20);
        Assert.Equal(("Film not counted", PlacementType.Undefined), (TextOf("titleText"), Model.TV.RewardedPlacement));
    }

    [Theory]
    [EveryFault("PlayerAdventureFinished")]
    public void On_a_phone_a_film_ends_a_journey(string command, FaultKind fault)
    {
        Start(portrait: true);
        client.Do(new PlayerAdventureStartRequest(1, false));
        client.Visit(NavigationSection.Adventure).Press("skipJourneyVideoButton");
        Spend(command, fault);
        // A lost answer lands in the tavern, not back where the film began as in the arena test.
        Assert.Equal(fault switch { FaultKind.Refused => ScreenType.Adventure, FaultKind.Lost => ScreenType.Tavern, _ => ScreenType.Fight }, Screen);
    }

    /// <summary>
    /// Fights once by bare request so that a wait begins, then challenges again to reach the dialog
    /// offering the film. Returns with the film running, as Spend requires.
    /// </summary>
    void WatchInTheArena()
    {
        Start(portrait: true);
        Visit(NavigationSection.Arena);
        client.Do(new PlayerArenaFightRequest(Main.Root.GetAllBelow<OpponentComponent>().First().Enemy!.Name, SkipFlag.None));
        Visit(NavigationSection.Arena);
        Main.Root.GetAllBelow<OpponentComponent>().First().OnFightOpponentClicked();
        Await(ScreenType.PvPPrefightDialog);
        client.Press("skipArenaVideoButton");
    }

    /// <summary>Lets the command that spends the running film go wrong. A refusal is told, and the asking ends.</summary>
    void Spend(string command, FaultKind fault, bool tellsOfLoss = false)
    {
        client.World.Control.Fail(command, fault, 2000, text: "server full");
        WatchToTheEnd();
        client.Host.Run(seconds: 3);
        client.Settle();
        // A dialog must appear exactly when the command was refused, or when it was lost and the
        // caller expects to be told; a silent failure and a needless message both fail.
        Assert.Equal(fault == FaultKind.Refused || (tellsOfLoss && fault == FaultKind.Lost), Dialog == ScreenType.Dialog);
        // Plants a fault as a tripwire: if it is still unused after two seconds, the command was
        // not sent again. It stays armed on return, so a caller repeating the command would run
        // into it.
        client.World.Control.Fail(command, FaultKind.Unsent);
        client.Host.Run(seconds: 2);
        Assert.True(client.World.Control.WillFail(command), "it is still being asked");
    }
}
