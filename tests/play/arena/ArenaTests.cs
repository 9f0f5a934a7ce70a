using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>From the town into the arena, and out of it with or without teeth.</summary>
public class ArenaTests : WithClient
{
    static OpponentComponent[] Opponents => [.. Main.Root.GetAllBelow<OpponentComponent>()];

    void Start(bool portrait = false)
    {
        client = new PlayedClient(portrait);
        client.Enter();
        client.Host.Until(() => Screen == ScreenType.Town, what: "the town");
    }

    void Enter()
    {
        Features.Open(NavigationSection.Arena);
        Arrive();
        client.Host.Run(seconds: 1);
    }

    void Arrive() => client.Host.Until(() => Screen == ScreenType.Arena && ARequest.RequestCount == 0, what: "the arena");

    void Challenge(int number)
    {
        client.Host.Click(Opponents[number].Object);
        client.Host.Run(seconds: 1);
        Assert.Equal(ScreenType.PvPPrefightDialog, Dialog);
    }

    static bool CanFight => Find("okButton").Get<KestroButton>()!.Interactable;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_duel_leads_back_to_other_opponents_and_the_next_one_costs_a_mushroom(bool portrait)
    {
        Start(portrait);
        Enter();
        long[] offered = Model.Arena.Enemies;
        Assert.Equal(offered, Opponents.Select(opponent => opponent.Enemy!.ID));
        Challenge(2);
        Click("okButton");
        client.Host.Until(() => Screen == ScreenType.Fight, what: "the fight");
        Assert.Equal(0, Model.Arena.XPPvPFightsToday); // nothing is told before the fight has been seen
        SkipFight();
        Arrive();
        Assert.Equal((1, false), (Model.Arena.XPPvPFightsToday, Model.Arena.HasFreeTry));
        Assert.NotEqual(offered, Opponents.Select(opponent => opponent.Enemy!.ID));

        long mushrooms = Model.Ressources.Mushrooms;
        Challenge(0);
        Click("okButton");
        SkipFight();
        Arrive();
        Assert.Equal(mushrooms - 1, Model.Ressources.Mushrooms);
    }

    /// <summary>The training camp opens with the experience of a duel, or just before.</summary>
    [Fact]
    public void What_a_duel_opens_is_celebrated_after_it()
    {
        Start();
        Enter();
        Challenge(0);
        client.World.Control.Bless("level", Restrictions.DungeonsUnlockLevel);
        Click("okButton");
        client.Host.Until(() => Screen == ScreenType.Fight, what: "the fight");
        client.Host.Run(seconds: 1);
        Assert.Equal(ScreenType.None, Dialog);
        SkipFight();
        client.Host.Until(() => Dialog == ScreenType.LevelUp, what: "the new level");
        client.Host.Run(seconds: 1);
        Click("continueButton");
        Features.Open(NavigationSection.Town);
        client.Host.Until(() => Dialog == ScreenType.FeatureUnlock, what: "what has opened");
    }

    [Theory]
    [InlineData(FaultKind.Refused)]
    [InlineData(FaultKind.Unsent)]
    [InlineData(FaultKind.Lost)]
    public void A_duel_that_fails_can_be_asked_for_again(FaultKind fault)
    {
        Start();
        Enter();
        Challenge(1);
        client.World.Control.Fail("PlayerArenaFight", fault, text: "the referee is asleep");
        Click("okButton");
        client.Host.Run(seconds: 4);
        if (Dialog == ScreenType.Dialog) Click("okButton"); // tells of the refusal
        Assert.False(Model.PostponedResponses.IsPostponed("ownplayersave"));
        if (Dialog == ScreenType.None) Challenge(1);
        Assert.True(CanFight);
        Click("okButton");
        client.Host.Until(() => Screen == ScreenType.Fight, what: "the fight");
    }

    [Fact]
    public void Waiting_makes_the_fight_free_while_the_question_is_open()
    {
        Start();
        client.Bless("mushrooms", -Model.Ressources.Mushrooms);
        Model.Arena.PvPNextFreeFight = (long)Model.Server.EstimatedServerTime + 60;
        Enter();
        Model.Arena.PvPNextFreeFight = (long)Model.Server.EstimatedServerTime + 60;
        Challenge(0);
        Assert.False(CanFight);
        client.Wait(61);
        client.Host.Run(seconds: 1);
        Assert.True(CanFight);
    }

    /// <summary>Of whom nothing can be learnt, his place stays empty.</summary>
    [Fact]
    public void The_arena_opens_even_if_nobody_came()
    {
        Start();
        client.World.Control.Fail("PlayerLookAt", FaultKind.Refused, text: "player not found", times: 99);
        Enter();
        Assert.All(Opponents, opponent => Assert.Null(opponent.Enemy));
        client.Host.Click(Opponents[1].Object);
        client.Host.Run(seconds: 1);
        Assert.Equal(ScreenType.None, Dialog);
    }
}
