/*
 * Plays the dungeons from the card overview to fights, keys and daily limits. A test builds its
 * own client, shapes a hero with Veteran or Board, and usually walks Through a card to a page
 * where OkButton starts the fight. Fight goes from there through battle and back, while Bless
 * moves level, floor, keys or day so that long stretches need not be played. The fault tests send
 * the deciding step through Suffer and then check that it can be repeated or that the server's
 * state has won.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>From the cards through keys and fights to the last floor.</summary>
public class DungeonTests : WithClient
{
    /// <summary>
    /// Searches from the enemy view up to its screen at each access, so it needs an enemy page to
    /// be open. Keeping the result in a variable across a fight could leave a button of a page that
    /// is gone.
    /// </summary>
    static SceneObject OkButton => Main.Root.GetBelow<DungeonEnemyView>()!.Object.GetAbove<AScreen>()!.Object.Find("okButton")!;

    /// <summary>
    /// Single makes the test fail if the map shows no button of this type, or several.
    /// </summary>
    static DungeonState StateOnMap(DungeonType type) => Main.Root.GetAllBelow<DungeonButton>().Single(button => button.Type == type).State;

    /// <summary>
    /// Starts on an enemy page and returns with the dialogs closed and the game settled, so that
    /// OkButton can be used again straight away.
    /// </summary>
    void Fight()
    {
        client.Click(OkButton);
        Await(ScreenType.Fight);
        SkipFight();
        client.CloseDialogs().Settle();
    }

    [Theory]
    [InlineData(DungeonCardType.TrainingCamp, DungeonType.TrainingCamp, false, false)]
    [InlineData(DungeonCardType.Light, DungeonType.BlackSkullFortress, false, true)]
    [InlineData(DungeonCardType.Shadow, DungeonType.DesecratedCatacombs, true, false)]
    [InlineData(DungeonCardType.Tower, DungeonType.Tower, false, false)]
    [InlineData(DungeonCardType.Twister, DungeonType.Twister, true, true)]
    public void A_floor_is_won_and_the_next_enemy_waits_an_hour(DungeonCardType card, DungeonType dungeon, bool isShadow, bool portrait)
    {
        client = new PlayedClient(portrait).Veteran(level: 400, cleared: 9);
        client.Through(card, dungeon);

        Fight();
        // After a win the button leads on to the next enemy instead of starting a fight, which is
        // why the cooldown can be checked here.
        client.Click(OkButton);

        // isShadow chooses which of the dungeon's two counts is read; one victory makes it 1, and
        // the free try is then used up.
        Assert.Equal((1, false), (DungeonHelper.GetDungeonLevel(Model, dungeon, isShadow), Model.Dungeons.HasFreeTry));
        Assert.True(OkButton.GetAbove<AScreen>()!.Object.Find("coolDownText")!.ActiveInHierarchy);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Each_notch_of_the_wheel_turns_one_card(bool portrait)
    {
        client = new PlayedClient(portrait).Veteran(level: 400, cleared: 9);
        Visit(NavigationSection.Dungeons);
        var cards = (DungeonsOverview)OnTop;
        var row = cards.Object.GetBelow<KestroScrollRect>()!.Object;
        // Small steps let the scrolling run as on a real display: the half second after each notch
        // is 30 frames.
        client.Host.Step = 1.0 / 60;
        // Sets a known start without animation, so the first notch is measured from card 1.
        cards.ShowCard(1, immediate: true, duration: 0);
        // Turning by -1 goes forward and by 1 back: 1 to 2 to 3, then 2 and 1. A notch that
        // skipped a card or did nothing would break the row.
        foreach (var (notch, card) in ((float, int)[])[(-1, 2), (-1, 3), (1, 2), (1, 1)])
        {
            client.Host.Turn(row, notch);
            client.Host.Run(seconds: 0.5);
            Assert.Equal(card, cards.CurrentCardIndex);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_keys_turn_to_a_card_and_enter_it(bool portrait)
    {
        client = new PlayedClient(portrait).Veteran(level: 400, cleared: 9);
        Visit(NavigationSection.Dungeons);

        client.Host.Press(Key.Right);
        // Lets the turn finish, so that Return enters the card that was turned to.
        client.Host.Run(seconds: 1);
        client.Host.Press(Key.Return);

        Await(ScreenType.TrainingCampDungeons);
    }

    [Theory]
    [EveryFault("UnlockFeature")]
    public void The_first_key_is_shown_once_whatever_becomes_of_its_card(string command, FaultKind fault)
    {
        // Starts one level short and is then lifted to 10, so that the dungeons are newly unlocked
        // when the fault strikes.
        client = new PlayedClient().Veteran(level: 9);
        client.Bless("level", 10);
        Suffer(command, fault, () => Features.Open(NavigationSection.Dungeons));
        Visit(NavigationSection.Town);
        Visit(NavigationSection.Dungeons);
        client.Host.Run(seconds: 3);
        client.Bless("gold");

        // After a refusal exactly one unlock must still be pending; otherwise 0 or 1 is accepted.
        // The card itself must be open in each case, so the player is not locked out.
        Assert.InRange(Model.Players.Own.PendingElementUnlocks.Count, fault == FaultKind.Refused ? 1 : 0, 1);
        Assert.Equal(DungeonState.Open, DungeonHelper.GetWorldState(Model, DungeonCardType.Light));
    }

    [Fact]
    public void Two_keys_fly_to_their_locks_in_turn()
    {
        client = new PlayedClient().Veteran(level: 30);
        client.Bless("key", 2);
        client.Bless("key", 3);
        new OpenDungeonsCommand(DungeonCardType.Light, DungeonType.None, DungeonScreenMode.Default).Execute();

        // The order matters: each lock must still be closed while its key is on show, and opens
        // only after the key is taken. If both opened at the first key, the second round would
        // fail on its closed check.
        foreach (var dungeon in new[] { DungeonType.MinesOfVevuzu, DungeonType.RuinsOfGnark })
        {
            Await(ScreenType.ElementUnlock);
            Assert.Equal(DungeonState.Closed, StateOnMap(dungeon));
            Click("takeButton");
            client.Host.Until(() => StateOnMap(dungeon) == DungeonState.Open);
        }
        Assert.Empty(Model.Players.Own.FeatureUnlocks);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void The_last_floor_brings_the_next_key(bool portrait, bool turnsToAnother)
    {
        client = new PlayedClient(portrait).Veteran(level: 400, cleared: 9);
        client.Through(DungeonCardType.Light, DungeonType.BlackSkullFortress);
        Fight();
        // One floor is won normally, then the hero is moved up so that the next fight is the last.
        // The click after it turns to that enemy's page.
        client.Bless("floor", 9);
        client.Click(OkButton);

        Fight();
        // Leaves the beaten dungeon in two ways, through another dungeon on the map or through the
        // button; neither may swallow the key.
        if (turnsToAnother) Main.Root.GetBelow<ADungeonsScreen>()!.OnDungeonClicked(DungeonType.Academy);
        else client.Click(OkButton);

        Await(ScreenType.ElementUnlock);
        // The unlock's number is the dungeon's enum value plus one, so comparing it with the bare
        // value would miss by one.
        Assert.Equal(new Unlock(UnlockType.Dungeon, (int)DungeonType.CircusOfTerror + 1), ((ElementUnlockScreen)OnTop).Properties.Unlock);
    }

    [Fact]
    public void Cards_open_one_after_the_other_and_the_tower_brings_the_companions()
    {
        client = new PlayedClient().Veteran(level: 98, cleared: 9);
        // Jumps from 98 to 125 in one go, so that several unlocks fall due together and must be
        // worked off in turn.
        client.Bless("level", 125);
        client.CloseDialogs();
        Features.Open(NavigationSection.Dungeons);

        Await(ScreenType.FeatureUnlock);

        Assert.Equal((ScreenType.DungeonsOverview, 3), (Screen, Model.Towers.Own.Companions.Length));
        Assert.DoesNotContain(Model.Players.Own.FeatureUnlocks, unlock => unlock.IsDungeonUnlock);
    }

    [Fact]
    public void A_beaten_demon_gives_life_and_closes_the_portal_until_tomorrow()
    {
        client = new PlayedClient().Veteran(level: 400);
        client.Through(DungeonCardType.SinglePortal);

        Fight();

        Assert.Equal((ScreenType.DungeonsOverview, DungeonState.ClosedForToday, 1),
            (Screen, Model.Dungeons.PortalState, Model.Players.Own.Stats.PlayerPortalBonus));
        // The new day alone must reopen the portal; the bonus of 1 was already given for the
        // victory.
        client.Bless("day");
        Assert.Equal(DungeonState.Open, Model.Dungeons.PortalState);
    }

    [Theory]
    [EveryFault("PlayerDungeonBattle", "PlayerShadowBattle", "PlayerTowerBattle", "TravelingDungeonBattle")]
    public void A_fight_that_fails_can_be_tried_again(string command, FaultKind fault)
    {
        client = new PlayedClient();
        // Brings the hero before the enemy whose fight sends the given command. The default arm
        // stands for PlayerDungeonBattle, as the wagon is handled before the switch.
        if (command == "TravelingDungeonBattle") client.Board(beaten: 0);
        else client.Veteran(level: 140, cleared: 9).Through(command switch
        {
            "PlayerTowerBattle" => DungeonCardType.Tower,
            "PlayerShadowBattle" => DungeonCardType.Shadow,
            _ => DungeonCardType.Light,
        });

        Suffer(command, fault, () => client.Click(OkButton));

        // A late answer still leads into the fight by itself, so only the other faults need a
        // second click.
        if (fault != FaultKind.Late) client.Click(OkButton);
        Await(ScreenType.Fight);
    }

    [Theory]
    [EveryFault("PlayerPortalBattle")]
    public void The_demon_is_fought_once_a_day_whatever_becomes_of_the_answer(string command, FaultKind fault)
    {
        client = new PlayedClient().Veteran(level: 400);
        client.Through(DungeonCardType.SinglePortal);

        Suffer(command, fault, () => client.Click(OkButton));
        // The poll fetches the server's view, because after a lost answer the game alone cannot
        // know whether the fight took place.
        client.Do(new PollRequest());

        // Lost and Late mean the server did hold the fight, so the day's try is spent. With other
        // faults it never happened, and the portal must stay open.
        Assert.Equal(fault is FaultKind.Lost or FaultKind.Late ? DungeonState.ClosedForToday : DungeonState.Open, Model.Dungeons.PortalState);
        if (fault == FaultKind.Lost) Assert.False(OkButton.Get<KestroButton>()!.Interactable);
    }

    [Theory]
    [EveryFault("PlayerDungeonOpen")]
    public void A_knock_that_fails_opens_the_door_all_the_same(string command, FaultKind fault)
    {
        client = new PlayedClient(portrait: true).Veteran(level: 125, cleared: 9);
        client.Through(DungeonCardType.Tower);

        Suffer(command, fault, () => Click("okButton"));

        // The same result is demanded for each fault: opening the door must not depend on the
        // answer.
        Assert.Equal(ScreenType.Dungeon, Screen);
    }

    [Theory]
    [EveryFault("TravelingDungeonOpen")]
    public void The_wagon_is_boarded_at_the_second_try_and_its_last_enemy_leads_to_the_closing_page(string command, FaultKind fault)
    {
        client = new PlayedClient().Veteran(level: 100);
        client.Bless("traveling", 2);
        client.Bless("resetdd", 9);
        client.CloseDialogs();
        // The fault strikes this first boarding; the visit that follows must succeed whatever
        // state it left.
        Suffer(command, fault, () => Features.Open(NavigationSection.TravelingDungeon));
        Visit(NavigationSection.TravelingDungeon);

        Fight();

        // This win must lead to the closing page and not to a next enemy, with exactly one epic
        // item in the backpack.
        Assert.True(Main.Root.Find("dungeonDoneContent")!.ActiveInHierarchy);
        Assert.Single(Model.Players.Own.OwnInventory.Backpack, item => item.IsEpic);
    }

    [Fact]
    public void Every_floor_has_its_line()
    {
        client = new PlayedClient();
        // Builds the text IDs for floors 1 up to each dungeon's maximum, normal and shadow. A
        // maximum of 0 yields an empty range, so such a dungeon adds nothing. The query is lazy
        // and runs only inside the assertion.
        var ids = from type in Enum.GetValues<DungeonType>()
                  from isShadow in new[] { false, true }
                  from floor in Enumerable.Range(1, DungeonHelper.GetMaxLevel(type, isShadow))
                  select DungeonLocaHelper.DungeonDescriptionTextID(type, floor, isShadow);
        Assert.DoesNotContain(ids, id => !LocaProvider.HasLoca(id));
    }
}
