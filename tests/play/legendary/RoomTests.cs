/*
 * Plays rooms of the dungeon from entry to their end, which is the doors, a reward dialog or the
 * grave. Start makes a client with a run and a given luck, Enter puts the hero into a room with
 * fresh life and keys, and PlayOut answers whatever the room asks until it is over. The broad
 * tests run many rooms through these three and finish with AssertOver or a look at the death
 * dialog. The others steer a single room by hand and check its life, keys, pictures or loot.
 * Several let commands fail, and then require a way on.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.DungeonModel.DungeonStep;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The rooms of the legendary dungeon, played to their ends.</summary>
public class RoomTests : WithClient
{
    const string Interact = "IADungeonInteract";

    static Dungeons Run => Model.Dungeons;
    static DungeonRoomScreen Room => RoomPlay.Room!;

    /// <summary>
    /// Steps and container kinds share one list of plain objects; Enter tells them apart by their
    /// type.
    /// </summary>
    static object[] AllRooms =>
        [.. Enum.GetValues<DungeonStep>().Where(step => step.IsSpecialRoom() || step is Monster or MiniBoss or Empty), .. Enum.GetValues<ContainerType>()];

    void Start(int luck = 0, bool portrait = false)
    {
        client = new PlayedClient(portrait).StartRun().WithLuck(luck);
        client.Bless("gold", 100_000);
    }

    /// <param name="room">A step, or a kind of container.</param>
    void Enter(object room, int life = 100)
    {
        // Life and keys are set anew for every room, so that losses in one room of a loop do not
        // weigh on the next.
        client.AtRoom(2).Bless("runlife", life);
        client.Bless("runkeys", 5);
        if (room is ContainerType container) client.InRoom(container);
        else client.InRoom((DungeonStep)room);
    }

    /// <summary>Takes a side whenever the room asks, and whatever its dialogs offer first, until the room is over.</summary>
    void PlayOut(Key arrow)
    {
        // The round that finds the room over counts as well, so a room may take five answers at
        // most: after a sixth the loop ends and the test fails.
        const int MostChoices = 6;
        for (int choices = 0; choices < MostChoices; choices++)
        {
            // Waits for whatever comes first: another screen, a dialog, open choices, or one of
            // the two panels that IsAsking knows. A room that offers none of these fails here with
            // its step and status.
            client.Host.Until(() => Screen != ScreenType.DungeonRoom || Dialog != ScreenType.None || Room.OffersChoices || IsAsking(),
                what: $"the way on from {Run.FirstStep()} at {Run.Status}", look: false);
            // Death and rewards are dialogs above the room, so the screen alone would not show
            // that the room has ended.
            if (Screen != ScreenType.DungeonRoom || Dialog is ScreenType.DungeonDeath or ScreenType.DotMultiReward) return;
            // Dialogs and panels are answered before the arrow key is tried, since a side can be
            // taken only when nothing else asks.
            if (Dialog == ScreenType.Dialog) client.Await(ScreenType.Dialog).Click("okButton");
            else if (IsShown("merchantDialog")) Confirm("merchantBuff", "merchantBuyButton");
            else if (IsShown("rpsDialog")) Confirm("hand1", "continueButton");
            else client.Host.Press(arrow);
        }
        Assert.Fail($"{Run.FirstStep()} asks again and again");

        static bool IsAsking() => IsShown("merchantDialog") || IsShown("rpsDialog");
    }

    void Confirm(string choice, string button)
    {
        // The choice has to be marked before the button that confirms it is pressed.
        client.Host.Click(Find(choice));
        client.Host.Click(Find(button));
    }

    /// <summary>Equipment is handed out by a dialog of its own.</summary>
    static void AssertOver(object room) =>
        Assert.True(Screen == ScreenType.DungeonDoors || Dialog == ScreenType.DotMultiReward, $"{room} ends in {Screen}, {Dialog}, {Run.Status}");

    [Theory]
    [InlineData(Key.Left, RunPlay.GoodLuck, true)]
    [InlineData(Key.Left, RunPlay.BadLuck, true)]
    [InlineData(Key.Left, RunPlay.MiddlingLuck, false)]
    [InlineData(Key.Right, RunPlay.GoodLuck, false)]
    [InlineData(Key.Right, RunPlay.BadLuck, true)]
    public void Every_room_leads_on(Key arrow, int luck, bool animated)
    {
        Start(luck);
        Model.Settings.EventAnimations = animated;
        foreach (object room in AllRooms)
        {
            // The room is entered in the model first and shown afterwards, so ShowRoom opens it in
            // its starting state.
            Enter(room);
            client.ShowRoom();
            PlayOut(arrow);
            AssertOver(room);
            // An answer still held back here would reach into the next room of the loop.
            Assert.Empty(Model.PostponedResponses.PostponedMessageTypes);
            // Leaving for the arena makes the next room open from outside the dungeon.
            client.Settle().Visit(NavigationSection.Arena);
        }
    }

    /// <summary>
    /// The rounds add up to the life lost, and the last one carries the rest. From 100 to 90 that
    /// is 3 + 3 + 4 = 10; a loss of 2 fits into one round; from 10 to -20 it is 3 + 3 + 24 = 30, so
    /// the blow that kills comes last.
    /// </summary>
    [Theory]
    [InlineData(100, 90, new long[] { -3, -3, -4 })]
    [InlineData(100, 98, new long[] { -2 })]
    [InlineData(10, -20, new long[] { -3, -3, -24 })]
    public void A_boss_takes_the_life_in_rounds(long before, long after, long[] rounds) => Assert.Equal(rounds, BossRoom.SpreadOverRounds(before, after));

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_boss_leaves_his_epic_and_a_gem_and_the_map_tells_of_it(bool animated)
    {
        Start();
        Model.Settings.EventAnimations = animated;
        client.AtRoom(25).Interact(DungeonInteractionType.GoLeft).ShowRoom();
        Click("clickAreaUp");
        Await(ScreenType.DotMultiReward);
        client.Host.Run(seconds: 3);
        client.Click(GatePlay.OnCard(0, "pocketButton"));
        Await(ScreenType.DungeonGemOfFateScreen);

        // Whoever walks away from the choice finds it waiting.
        Visit(NavigationSection.Arena);
        Visit(NavigationSection.LegendaryDungeon);
        Await(ScreenType.DungeonGemOfFateScreen);
        Click("gemOfFateButtons");
        Click("confirmButton");
        Await(ScreenType.DotOverview);
        // The room is still 25: choosing the gem leads to a decision and does not itself move the
        // hero on.
        Assert.Equal((DungeonStatus.Decision, 25), (Run.Status, Run.Room));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_deadly_room_ends_at_the_grave(bool animated)
    {
        (object Room, Key Arrow)[] deaths =
        [
            (Monster, Key.Left), (Monster, Key.Right), (Special_Balrog, Key.Left), (Special_TV, Key.Right), (MiniBoss, Key.Up), (Special_Hole, Key.Up),
            (Special_Lava, Key.Up), (Special_Water, Key.Up), (Special_Rock_Paper_Scissors, Key.Left), (Special_Narrator, Key.Left),
            (Special_Sewer, Key.Left), (ContainerType.ChestHP, Key.Left), (ContainerType.Mimic, Key.Left),
        ];
        Start(RunPlay.BadLuck);
        Model.Settings.EventAnimations = animated;
        foreach (var (room, arrow) in deaths)
        {
            // With a life of 1 and bad luck, the side listed for the room is enough to kill.
            Enter(room, life: 1);
            client.ShowRoom();
            PlayOut(arrow);
            // Looks for floating texts after 1.5 seconds and at the dialog after 3, so a wound
            // that lingers over the grave is caught before it can fade.
            client.Host.Run(seconds: 1.5);
            Assert.False(FloatingTextManager.HasFloatingTexts, $"A wound floats over the grave: {room}");
            client.Host.Run(seconds: 1.5);
            // The room stands on both sides of the comparison so that a failure names it.
            Assert.Equal((room, ScreenType.DungeonRoom, ScreenType.DungeonDeath), (room, Screen, Dialog));
            Assert.Empty(Model.PostponedResponses.PostponedMessageTypes);
            Click("continueButton");
            Await(ScreenType.DotOverview);
            // The next round of the loop starts outside the dungeon again.
            Visit(NavigationSection.Arena);
        }
    }

    [Theory]
    [InlineData(Monster, DungeonInteractionType.MonsterFight)]
    [InlineData(ContainerType.Mimic, DungeonInteractionType.ContainerOpen)]
    [InlineData(Special_Rocks, DungeonInteractionType.SpecialUse)]
    [InlineData(Special_Merchant, DungeonInteractionType.MerchantReroll)]
    public void A_restart_takes_a_room_up_where_it_was_left(object room, DungeonInteractionType done)
    {
        // The world is kept in a file, so a second client can find the run that the first one
        // left.
        string file = Path.Combine(Files.Folder, "world.db");
        client = new PlayedClient(file: file).StartRun().WithLuck(RunPlay.GoodLuck);
        Enter(room);
        // Leaves the room half done: the interaction has been made in the world, but the room was
        // never shown.
        client.Interact(done).Dispose();
        // Drops what the first client left in memory, so the second can know the room only from
        // the file and the login.
        ForgetAllButFiles();

        client = new PlayedClient(file: file);
        new LoginCommand(PlayedClient.Name, PlayedClient.Password).Execute();
        client.Settle().Visit(NavigationSection.LegendaryDungeon).Await(ScreenType.DungeonRoom);
        PlayOut(Key.Left);
        AssertOver(room);
    }

    [Fact]
    public void A_mimic_comes_alive_and_is_fought_by_pointer()
    {
        Start(RunPlay.BadLuck);
        client.InRoom(ContainerType.Mimic).ShowRoom();
        Assert.False(IsShown("monsterImage"));
        Click("clickAreaLeft");
        // The first click wakes the mimic and the second one fights it, so the test waits until
        // the room offers choices again.
        client.Host.Until(() => Room.OffersChoices, look: false);
        Assert.True(IsShown("monsterImage"));
        Assert.False(IsShown("closedContainer"));
        // Taken after the mimic has woken, so the loss measured below comes from the fight.
        long life = Run.PlayerHealth;
        Click("clickAreaLeft");
        Await(ScreenType.DungeonDoors);
        Assert.True(Run.PlayerHealth < life);
    }

    [Fact]
    public void A_swipe_passes_a_chest_by()
    {
        Start(portrait: true);
        client.InRoom(ContainerType.ChestHP).ShowRoom();
        client.Host.Drag(Find("clickAreaLeft"), new(-120, 0));
        Await(ScreenType.DungeonDoors);
        // Full life shows that the swipe passed the chest by without any cost.
        Assert.Equal(Run.PlayerHealthMax, Run.PlayerHealth);
    }

    [Fact]
    public void Whoever_waits_in_the_water_is_washed_out_in_the_dark()
    {
        Start();
        client.InRoom(Special_Water).ShowRoom();
        Assert.True(IsShown("roomFireLeft"));
        // The fire goes out before the water takes its toll: life is still full at this moment and
        // stands at 80 percent once the doors are reached.
        client.Host.Until(() => !IsShown("roomFireLeft"), look: false);
        Assert.Equal(Run.PlayerHealthMax, Run.PlayerHealth);
        Await(ScreenType.DungeonDoors);
        Assert.Equal(0.8, (double)Run.PlayerHealth / Run.PlayerHealthMax, precision: 2);
    }

    [Fact]
    public void The_locked_coffin_takes_a_key()
    {
        Start();
        // Without a key the choice must change nothing, so the status stays at Step1 and no dialog
        // opens. With one key the same choice opens the coffin and uses the key up.
        client.InRoom(Special_Grave, DotRules.LockedGrave).Bless("runkeys", 0);
        client.ShowRoom().Choose(Key.Left).Settle();
        Assert.Equal((DungeonStatus.Step1, ScreenType.None), (Run.Status, Dialog));
        client.Bless("runkeys", 1);
        client.Settle().Choose(Key.Left).Await(ScreenType.DotMultiReward);
        Assert.Equal(0, Run.Keys);
    }

    [Fact]
    public void The_wheel_stops_on_what_it_pays()
    {
        // A field spans 72 degrees, so five make a full turn. Field 3 lies at 3 * 72 = 216
        // degrees, and the tolerance of 0.1 fields allows 7.2 degrees to either side.
        const float FieldAngle = 72, MishapField = 3;
        Start(RunPlay.BadLuck);
        client.InRoom(Special_Wheel).ShowRoom().Choose(Key.Left);
        // Held from before the spin, because its angle is read when the doors have already taken
        // the room's place.
        var wheel = Find("wheel");
        Await(ScreenType.DungeonDoors);
        Assert.Contains(Run.Debuffs, mishap => mishap.Type != DungeonBuffType.None);
        Assert.Equal(MishapField, wheel.Rect.LocalAngles.Z / FieldAngle, tolerance: 0.1);
    }

    /// <summary>
    /// The player shows the same hand in all three cases, so luck alone decides which overlay must
    /// appear.
    /// </summary>
    [Theory]
    [InlineData(RunPlay.GoodLuck, 2)]
    [InlineData(RunPlay.MiddlingLuck, 0)]
    [InlineData(RunPlay.BadLuck, 1)]
    public void The_gamers_hand_explains_the_result_against_rock(int luck, int hand)
    {
        Start(luck);
        client.InRoom(Special_Rock_Paper_Scissors).ShowRoom().Choose(Key.Left);
        Confirm("hand1", "continueButton");
        client.Host.Until(() => IsShown("overlay3"), look: false);
        var sprites = ContentManager.GetContent<DotSpecialRoomSprites>(DotSpecialRoomSprites.GetContentIdentifier(Special_Rock_Paper_Scissors))!;
        Assert.Same(sprites.AdditionalOverlays[hand], Room.Scenery.Overlay3.Sprite);
    }

    [Fact]
    public void The_merchant_rerolls_and_sells_only_what_the_keys_pay_for()
    {
        Start();
        client.InRoom(Special_Merchant).Bless("runkeys", 0);
        client.ShowRoom().Choose(Key.Left);
        long mushrooms = Model.Ressources.Mushrooms;
        string first = TextOf("nameText");
        Click("merchantRerollButton");
        // A reroll costs one mushroom and must bring a different first offer.
        Assert.Equal(mushrooms - 1, Model.Ressources.Mushrooms);
        Assert.NotEqual(first, TextOf("nameText"));
        Click("merchantBuff");
        // An offer can be marked without keys, but it cannot be bought.
        Assert.False(CanClick("merchantBuyButton"));

        Click("closeButton");
        client.Bless("runkeys", 5);
        // Read before the purchase, so that the keys left can be checked: a price of 2 would leave
        // 5 - 2 = 3.
        int price = Run.MerchantItems[0].KeyPrice;
        client.Settle().Choose(Key.Left);
        Confirm("merchantBuff", "merchantBuyButton");
        Await(ScreenType.DungeonDoors);
        Assert.Equal(5 - price, Run.Keys);
    }

    [Fact]
    public void The_wells_potion_waits_for_a_free_slot()
    {
        Start();
        while (!Model.Players.Own.OwnInventory.InventoryFull) client.Bless("item");
        client.InRoom(Special_Wishing_Well, variant: 1).ShowRoom().Choose(Key.Left).Await(ScreenType.Dialog);
        Click("okButton");
        Await(ScreenType.Character);
        // With no free slot the player is sent to his character, and the step stays at LootItem,
        // so the potion is not lost. The blessing below makes room, and the same choice then
        // succeeds.
        Assert.Equal((LootItem, ScreenType.None), (Run.CurrentStepType(), Dialog));

        client.Bless("chest", 5);
        client.Visit(NavigationSection.LegendaryDungeon).Choose(Key.Left).Await(ScreenType.DungeonDoors);
    }

    /// <summary>
    /// Pairs each of the five steps with each of the three faults, which gives 15 cases.
    /// </summary>
    public static IEnumerable<object[]> Mishaps =>
        from step in (DungeonStep[])[Monster, MiniBoss, Special_Rocks, Special_Rock_Paper_Scissors, Special_Merchant]
        from fault in (FaultKind[])[FaultKind.Refused, FaultKind.Lost, FaultKind.Late]
        select new object[] { step, fault };

    [Theory]
    [MemberData(nameof(Mishaps))]
    public void A_choice_that_fails_leaves_a_way_on(DungeonStep step, FaultKind fault)
    {
        Start(RunPlay.GoodLuck);
        client.InRoom(step).Bless("runkeys", 5);
        client.ShowRoom();
        // The merchant's purchase goes out under a command of its own, so the fault has to be set
        // on that one to strike at all.
        client.World.Control.Fail(step == Special_Merchant ? "IADungeonMerchantBuy" : Interact, fault, 3000, text: "server full");
        PlayOut(Key.Left);
        AssertOver(step);
        Assert.Empty(Model.PostponedResponses.PostponedMessageTypes);
    }

    [Theory]
    [EveryFault(Interact)]
    public void Loot_is_shown_only_when_it_was_handed_over(string command, FaultKind fault)
    {
        Start(RunPlay.GoodLuck);
        // The fight is over before the room is shown, so the next choice is the one that hands out
        // the loot.
        client.InRoom(MiniBoss).Interact(DungeonInteractionType.MonsterFight).ShowRoom();
        long found = Run.RunGoldFound;
        Suffer(command, fault, () =>
        {
            client.Choose(Key.Up).Host.Run(seconds: 0.3);
            // Shortly after the choice, with the fault in its way, no gain may be shown yet.
            Assert.False(FloatingTextManager.HasFloatingTexts);
        });
        // Repeats the choice if the fault left the room open, and returns at once if it is already
        // over.
        PlayOut(Key.Up);
        AssertOver(fault);
        Assert.True(Run.RunGoldFound > found);
    }

    [Fact]
    public void The_hole_asks_when_the_fall_was_refused()
    {
        Start();
        client.InRoom(Special_Hole);
        // The refusal strikes during ShowRoom, before any key or click, because the fall starts by
        // itself. The room must then offer a side to click.
        Suffer(Interact, FaultKind.Refused, () => client.ShowRoom());
        Click("clickAreaUp");
        Await(ScreenType.DungeonDoors);
    }
}
