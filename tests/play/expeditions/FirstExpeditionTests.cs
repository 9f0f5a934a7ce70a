/*
 * Takes a newcomer through the tutorial expedition and checks the guide that leads him. The long
 * test goes from the first comic to the second level and collects the guide's step numbers in
 * steps; the shorter ones jump to one station and look at a single rule about clicks, keys or a
 * full backpack. The guide comes in runs with the player's own actions between them, so the
 * private FollowGuide waits for a run and walks it to its end, while the client's method of that
 * name is called for single moves.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>A new hero's first ten minutes.</summary>
public class FirstExpeditionTests : WithClient
{
    readonly List<int> steps = [];

    static FtaPanel Guide => FtaPanel.Instance!;

    /// <summary>Follows the run of steps that comes next.</summary>
    void FollowGuide()
    {
        // The guide may appear a little later than the screen; without this wait the loop could
        // end before its first step.
        client.Host.Until(() => Guide.IsShown, what: "the guide");
        while (Guide.IsShown)
        {
            // Noted before the client moves on, as the index changes with the step.
            steps.Add(Guide.StepIndex);
            client.FollowGuide();
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Comics_and_Brannock_lead_to_a_star_and_the_second_level(bool portrait)
    {
        client = new PlayedClient(portrait).EnterAsNewcomer().Await(ScreenType.Comic);
        Click("page");
        client.Click(OnTop.Object.GetBelow<TownEventReminder>()!.Object.GetBelow<PointerEventTransmitter>()!.Object);
        Await(ScreenType.Comic);
        Click("page");
        Await(ScreenType.Dialog);
        Click("okButton");
        client.Host.Press(Key.Return);
        Await(ScreenType.ExpeditionsQuestGiver);
        Click("acceptButton");

        FollowGuide();
        Assert.Equal(ScreenType.ExpeditionsMagnifier, Dialog);
        // The magnifier is still open when the guide's first run ends, and has to go before the
        // way leads on to the fight.
        client.Host.Press(Key.Escape);
        while (Screen != ScreenType.Fight) FollowGuide();
        Click("skipBattleButton");
        FollowGuide();
        Click("okButton");
        FollowGuide();
        Click("okButton");
        FollowGuide();
        client.Wait(46);
        FollowGuide();
        // Demands each step once and in order: with three steps the list must be 0, 1, 2, so one
        // skipped or repeated fails.
        Assert.Equal(Enumerable.Range(0, ExpeditionsTutorial.Config.Steps.Count), steps);

        EscapeDialogs();
        // The remaining crossroads are walked without the guide, always by the left key. The
        // client settles after each press so that the state is fresh when the loop asks for it.
        while (Model.Expeditions.State == ExpeditionState.Crossroad)
        {
            client.Settle().Host.Press(Key.Left);
            client.Settle().Settle();
        }
        Await(ScreenType.ExpeditionsMonster);
        Click("fightButton");
        SkipFight();
        Await(ScreenType.ExpeditionsResult);
        Assert.InRange(Model.Expeditions.Stars, 1, 3);
        Click("okButton");
        Await(ScreenType.LevelUp);
        Click("continueButton");
        client.Wait(16);
        Visit(NavigationSection.Adventure);
        Assert.Equal((2, ActionStatus.None, false), ((int)Model.Players.Own.Level, Model.GameStateMachine.ActionStatus, Model.Expeditions.ShowTutorial));
        Assert.InRange(Model.Players.Own.OwnInventory.UsedStorageSlots, 1, 2);
    }

    [Fact]
    public void Only_the_lifted_element_obeys_and_an_error_can_be_answered_before_the_guide_goes_on()
    {
        client = new PlayedClient().EnterAsNewcomer().CloseDialogs().SetOut().Resume();
        while (Guide.CurrentClickable?.Tag != "middleEncounter") client.FollowGuide();
        // While the guide lifts the middle encounter, a click on another is refused with an
        // exception, and the left key below must leave the crossroad at 1.
        Assert.Throws<InvalidOperationException>(() => Click("encounters"));
        client.Host.Press(Key.Left);
        client.Settle();
        Assert.Equal(1, Model.Expeditions.CrossroadNumber);

        Suffer("ExpeditionProceed", FaultKind.Refused, () => client.FollowGuide());
        // After the refusal has been answered the guide is back, standing at step 0.
        Assert.Equal((true, 0), (Guide.IsShown, Guide.StepIndex));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_fight_begins_with_its_button_as_every_later_one(bool portrait)
    {
        client = new PlayedClient(portrait).EnterAsNewcomer().CloseDialogs().SetOut().TravelTo(ExpeditionState.Fight).Resume();
        var button = Find("fightButton").Rect;
        // Aimed at the middle of the button as a point on the screen, not at the object by its
        // name.
        client.ClickAt(button.ToScreen(button.Rect.Center));
        Await(ScreenType.Fight);
        // The guide is awaited only after the fight has opened, so that one click must have been
        // enough to begin it.
        client.Host.Until(() => Guide.IsShown, what: "the guide");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_click_on_a_gift_that_ends_the_guides_words_chooses_it(bool portrait)
    {
        client = new PlayedClient(portrait).EnterAsNewcomer().CloseDialogs().SetOut().TravelTo(ExpeditionState.Halftime).Resume().FollowGuide();
        var gifts = OnTop.Object.GetAllBelow<ExpeditionsRewardSelectButton>().ToArray();
        // This one click has two effects to check: the third gift alone glows, and the guide is
        // gone.
        client.ClickAt(gifts[2].Rect.ToScreen(gifts[2].Rect.Rect.Center));
        Assert.Equal([false, false, true], gifts.Select(gift => gift.Object.Find("glow")!.Active));
        Assert.False(Guide.IsShown);
    }

    [Fact]
    public void Escape_closes_the_note_that_the_guide_talks_about_and_not_the_expedition()
    {
        client = new PlayedClient().EnterAsNewcomer().CloseDialogs().SetOut().Resume();
        while (Guide.CurrentClickable?.Tag != "closeLogInfo") client.FollowGuide();
        client.Host.Press(Key.Escape);
        client.Settle();
        // Escape was spent on the note: the crossroad is still on screen and the guide has gone on
        // to the middle encounter.
        Assert.Equal((ScreenType.ExpeditionsCrossroad, "middleEncounter"), (Screen, Guide.CurrentClickable?.Tag));
    }

    [Fact]
    public void A_full_backpack_keeps_the_fight_waiting_and_the_way_back_from_it_leads_to_the_monster()
    {
        client = new PlayedClient().EnterAsNewcomer().CloseDialogs().SetOut().TravelTo(ExpeditionState.Fight);
        // One item for each place fills the backpack to the last, which the button then shows as
        // "5/5".
        for (int slot = 0; slot < Model.Players.Own.OwnInventory.StorageSize; slot++) client.Bless("item");
        client.Resume().Host.Press(Key.Return);
        // The return key has not begun the fight, and the guide keeps out of the way of the
        // backpack button.
        Assert.Equal((false, "5/5"), (Guide.IsShown, TextOf("backpackButtonText")));

        Click("backpackButton");
        Await(ScreenType.Character);
        // Escape has to lead back to the monster the hero left, so the fight can still be fought
        // once there is room.
        client.Host.Press(Key.Escape);
        Await(ScreenType.ExpeditionsMonster);
    }
}
