/*
 * Puts a character before two doors of a running dungeon and checks what the choice costs, shows
 * and leads to. Most tests begin with Stand, which starts the client and the run, sets keys and
 * buff and opens the doors; a click, key or swipe then chooses, and the tests wait for the model
 * or for the next screen. The run's state is read from the model through Run, the display from the
 * dungeon panel. The last tests call the rules for hints and prices directly, without walking
 * through a door.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Before two doors of the legendary dungeon, and through one of them or not.</summary>
public class DoorsTests : WithClient
{
    static Dungeons Run => Model.Dungeons;
    static SceneObject Panel => DungeonUIPanel.Instance.Object;
    static bool IsHintShown => Panel.Find("tutorialBox")!.ActiveInHierarchy;
    static string LifeText => Panel.Find("lifeBar")!.GetBelow<RichText>()!.PlainText;

    static string OnPanel(string name) => Panel.Find(name)!.Get<RichText>()!.PlainText;

    /// <summary>
    /// The run must exist before keys and buff can be given to it, and both are given before the
    /// doors are opened. Without a buff none is set, as None is not sent as one.
    /// </summary>
    void Stand(DungeonStep door, DungeonTrap trap = DungeonTrap.None, int keys = 0, DungeonBuffType buff = DungeonBuffType.None, bool portrait = false)
    {
        client = new PlayedClient(portrait).StartRun();
        client.Bless("runkeys", keys);
        if (buff != DungeonBuffType.None) client.Bless("runbuff", (int)buff);
        client.AtDoors(door, trap).OpenDoors();
    }

    /// <summary>
    /// Polls for up to 5 seconds, because the text appears some time after the click. The text must
    /// match exactly.
    /// </summary>
    void AwaitFloating(string text) => client.Host.Until(
        () => FloatingTextManager.Instance!.FloatingTexts.Any(view => view.Text.PlainText == text), seconds: 5, what: $"the floating {text}", look: false);

    /// <summary>
    /// The double lock takes two keys, so the single key given here is not enough and must still be
    /// there afterwards.
    /// </summary>
    [Theory]
    [InlineData(DungeonStep.Blocked, "dot_enter_blocked", true)]
    [InlineData(DungeonStep.DoorLockedDouble, "dot_enter_locked", true)]
    [InlineData(DungeonStep.HungryDoorMetal, "create_units_insufficient_resources", false)]
    public void A_door_that_stays_shut_says_why_and_another_can_be_taken(DungeonStep door, string textID, bool animated)
    {
        Stand(door, keys: 1);
        Model.Settings.EventAnimations = animated;
        client.Host.Click("doorLeft");
        AwaitFloating(LocaProvider.Localize(textID));
        // Two seconds leave time for a wrong step into the room to show itself before the state is
        // checked.
        client.Host.Run(seconds: 2);
        Assert.Equal((ScreenType.DungeonDoors, DungeonStatus.Decision, 1), (Screen, Run.Status, Run.Keys));
        Assert.False(Cursor.Visible, "the arrow is the cursor again");

        client.AtDoors(DungeonStep.Monster).Settle();
        client.Host.Press(Key.Left);
        Await(ScreenType.DungeonRoom);
    }

    /// <summary>
    /// All cases start with three keys. A plain lock takes one and leaves 2, a double one takes two
    /// and leaves 1; the epic one takes two under TwoLeftHands, and with the Crowbar the double
    /// lock takes none.
    /// </summary>
    [Theory]
    [InlineData(DungeonStep.DoorLocked, DungeonBuffType.None, 2)]
    [InlineData(DungeonStep.DoorLockedDouble, DungeonBuffType.None, 1)]
    [InlineData(DungeonStep.DoorLockedEpic, DungeonBuffType.TwoLeftHands, 1)]
    [InlineData(DungeonStep.DoorLockedDouble, DungeonBuffType.Crowbar, 3)]
    public void A_lock_takes_its_keys_before_the_room_is_seen(DungeonStep door, DungeonBuffType buff, int left)
    {
        Stand(door, keys: 3, buff: buff);
        client.Host.Click("doorLeft");
        // The step is known to the model while the doors are still on screen. The key count has to
        // be read in this moment, before the wait for the room.
        client.Host.Until(() => Run.IsStep);
        Assert.Equal((ScreenType.DungeonDoors, $"{left}x"), (Screen, OnPanel("keys")));
        Await(ScreenType.DungeonRoom);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Every_open_door_leads_into_a_room(bool animated)
    {
        Stand(DungeonStep.Monster);
        Model.Settings.EventAnimations = animated;
        client.Bless("hourglasses", 50);
        // Takes the doors whose value lies above Blocked, leaving out the hungry ones; one hungry
        // door is appended to speak for its kind and is paid for with the hourglasses given above.
        var doors = Enum.GetValues<DungeonStep>().Where(door => door > DungeonStep.Blocked && !HungryDoors.IsHungry(door));
        foreach (var door in doors.Append(DungeonStep.HungryDoorHourglass))
        {
            // Doors can cost life and keys, so both are refilled in each round; otherwise a later
            // door could stay shut or end the run. The room is set back to 5 as well.
            client.Bless("runlife", 100);
            client.Bless("runkeys", 4);
            client.AtRoom(5).AtDoors(door).CloseDialogs().OpenDoors();
            Assert.True(Find("leftDoor").Find("doorImage")!.Active, $"{door} has a picture");
            client.Host.Click("doorLeft");
            client.Host.Until(() => Screen == ScreenType.DungeonRoom, what: $"the room behind {door}", look: false);
        }
    }

    [Theory]
    [InlineData(DungeonStep.Monster, DungeonTrap.Shark, true)]
    [InlineData(DungeonStep.Monster, DungeonTrap.Spear, false)]
    [InlineData(DungeonStep.DoorLockedHalf, DungeonTrap.Bucket, true)]
    [InlineData(DungeonStep.DoorHP, DungeonTrap.None, true)]
    public void Life_lost_at_a_door_is_shown_there_and_the_last_of_it_ends_the_walk(DungeonStep door, DungeonTrap trap, bool animated)
    {
        Stand(door, trap);
        Model.Settings.EventAnimations = animated;
        client.Host.Click("doorLeft");
        client.Host.Until(() => Run.IsStep);
        // The loss is read from the model after the step, so the test does not depend on how much
        // a trap or door takes.
        AwaitFloating(Run.HealthDiff.ToNumberString());
        Await(ScreenType.DungeonRoom);
        Assert.StartsWith($"{Run.PlayerHealth.ToNumberString()} / ", LifeText);

        // With 1 life left the same door is deadly. The death dialog opens over the doors, which
        // stay the current screen and show a life of 0.
        client.AtRoom(5).AtDoors(door, trap).Bless("runlife", 1);
        client.OpenDoors().Host.Click("doorLeft");
        Await(ScreenType.DungeonDeath);
        Assert.Equal(ScreenType.DungeonDoors, Screen);
        Assert.StartsWith("0 / ", LifeText);
    }

    [Fact]
    public void A_disarmed_trap_fades_away()
    {
        Stand(DungeonStep.Monster, DungeonTrap.Hammer, buff: DungeonBuffType.TrapDefuser);
        // The image is kept from before the click, so its fading can still be read after the room
        // has replaced the doors.
        var trap = Find("leftDoor").Find("trapImage")!.Get<Image>()!;
        Assert.Equal((true, 1f), (trap.Object.Active, trap.Color.A));
        client.Host.Click("doorLeft");
        Await(ScreenType.DungeonRoom);
        // The picture has become fully transparent and no life was lost.
        Assert.Equal((0f, Run.PlayerHealthMax), (trap.Color.A, Run.PlayerHealth));
    }

    [Fact]
    public void Upright_a_short_swipe_glides_back_and_a_long_one_chooses()
    {
        Stand(DungeonStep.DoorLocked, keys: 1, portrait: true);
        // A drag of 30 is too short and leaves the decision open; one of 120 chooses the door and
        // spends the only key.
        client.Host.Drag(Find("doorLeft"), new(30, 0));
        client.Host.Run(seconds: 1);
        Assert.Equal(DungeonStatus.Decision, Run.Status);
        client.Host.Drag(Find("doorLeft"), new(120, 0));
        Await(ScreenType.DungeonRoom);
        Assert.Equal(0, Run.Keys);
    }

    [Theory]
    [EveryFault("IADungeonInteract")]
    public void A_door_that_fails_ends_in_its_room_or_can_be_tried_again(string command, FaultKind fault)
    {
        Stand(DungeonStep.Monster);
        Suffer(command, fault, () => client.Host.Click("doorLeft"));
        // After a fault the client may not know whether the server took the step. The poll brings
        // the model up to date, and its status then tells whether the door has to be clicked
        // again.
        client.Do(new PollRequest());
        if (Run.Status == DungeonStatus.Decision)
        {
            Await(ScreenType.DungeonDoors);
            client.Host.Click("doorLeft");
        }
        Await(ScreenType.DungeonRoom);
        // The count shows that the second try did not add another step.
        Assert.Equal(1, Run.Room);
    }

    [Fact]
    public void The_arrow_is_the_cursor_only_over_a_door()
    {
        Stand(DungeonStep.Monster);
        client.Host.Hover(Find("doorRight"));
        Assert.False(Cursor.Visible);
        // Leaving for the town must give the cursor back although the pointer never left the door.
        Visit(NavigationSection.Town);
        Assert.Equal((true, false), (Cursor.Visible, Panel.Active));
    }

    [Fact]
    public void A_hint_that_was_ticked_never_returns()
    {
        Stand(DungeonStep.Special);
        string title = LocaProvider.Localize("dot_tutorial_door_special_title");
        Assert.Equal((true, title), (IsHintShown, OnPanel("tutorialTitle")));
        client.Click(Panel.Find("tutorialToggle")!);
        Assert.False(IsHintShown);
        Visit(NavigationSection.Town);
        client.OpenDoors();
        // Another hint may take the place of the ticked one, so only the return of this title is a
        // failure.
        Assert.False(IsHintShown && OnPanel("tutorialTitle") == title);
        // Ticked hints are stored as keys that each end in a comma, the form the next test writes
        // by hand.
        Assert.Equal("dSpcl,", Preferences.GetText("dott_na"));
    }

    /// <summary>
    /// Of two hints the greater novelty wins: a lock before a monster, a trap before a monster, the
    /// life door before a trap. One already seen or unwanted gives way to the other, as in the
    /// second row, where the seen dLck leaves dMnstr. A veteran gets no hint about locks, monsters
    /// or traps, but still the one about hungry doors, even when it was seen.
    /// </summary>
    [Theory]
    [InlineData(DungeonStep.DoorLocked, DungeonStep.Monster, false, "", "", false, "dLck left")]
    [InlineData(DungeonStep.DoorLocked, DungeonStep.Monster, false, "dHp,,dLck,", "", false, "dMnstr right")]
    [InlineData(DungeonStep.Monster, DungeonStep.Monster, true, "", "", false, "dTrap right")]
    [InlineData(DungeonStep.Monster, DungeonStep.Monster, true, "", "dTrap,", false, "dMnstr right")]
    [InlineData(DungeonStep.Blocked, DungeonStep.DoorHP, true, "", "", false, "dHp right")]
    [InlineData(DungeonStep.HungryDoorWood, DungeonStep.BlessDoor, false, "dHungr,", "", true, "dHungr left")]
    [InlineData(DungeonStep.DoorLocked, DungeonStep.Monster, true, "", "", true, null)]
    public void The_hint_is_about_the_door_that_is_more_of_a_novelty(
        DungeonStep left, DungeonStep right, bool isRightTrapped, string seen, string unwanted, bool isVeteran, string? expected)
    {
        client = new PlayedClient().Enter();
        if (isVeteran) client.AsVeteran();
        // The decision is written straight into the model, so no server or open door is needed.
        Run.Status = DungeonStatus.Decision;
        Run.StepType = [left, right];
        Run.DoorTrap = [DungeonTrap.None, isRightTrapped ? DungeonTrap.Bucket : DungeonTrap.None];
        Preferences.SetText("dott_seen", seen);
        Preferences.SetText("dott_na", unwanted);
        bool isDue = DotTutorial.TryGetDecisionData(Model, out var hint, out bool isLeft);
        Assert.Equal(expected, isDue ? $"{hint!.PrefKey} {(isLeft ? "left" : "right")}" : null);
    }

    [Fact]
    public void Every_hint_has_its_words()
    {
        client = new PlayedClient();
        var steps = Enum.GetValues<DungeonStep>();
        // Steps without a hint give null, which OfType removes, and steps that share one are
        // reduced by Distinct. The trap belongs to no step and is added by hand.
        DotHint[] hints =
        [
            .. steps.Select(DotHint.OfDoor).Concat(steps.Select(step => DotHint.OfRoom(step, 0)))
                .Concat(Enum.GetValues<ContainerType>().Select(container => DotHint.OfRoom(DungeonStep.Container, (long)container)))
                .OfType<DotHint>().Distinct(),
            DotHint.Trap,
        ];
        // Guards the collection itself: a lost hint would otherwise go unnoticed, and a new one
        // requires a new number here.
        Assert.Equal(27, hints.Length);
        Assert.All(hints.SelectMany(hint => new[] { hint.TitleID, hint.TextID }), id => Assert.True(LocaProvider.HasLoca(id), id));
    }

    /// <summary>
    /// The level is the same in all rows and the store stands for all three resources at once. For
    /// the wooden door a store of 1000 raises the price from 54 to 60; with an empty store the
    /// price depends on the kind of door.
    /// </summary>
    [Theory]
    [InlineData(DungeonStep.HungryDoorWood, 0, 54)]
    [InlineData(DungeonStep.HungryDoorWood, 1000, 60)]
    [InlineData(DungeonStep.HungryDoorSouls, 0, 990)]
    [InlineData(DungeonStep.HungryDoorArcane, 0, 264)]
    public void A_hungry_door_asks_by_what_the_character_has_built(DungeonStep door, long store, long price) =>
        Assert.Equal(price, HungryDoors.Price(door, RunPlay.Level, store, store, store));
}
