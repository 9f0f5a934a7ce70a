/*
 * Plays the pet house from the player's side: every test but the one on hints builds a
 * PlayedClient, prepares the account with WithPets or Bless, acts through clicks, drags, keys or
 * commands, and compares the model and the screen with what it expects. The static lookups search
 * the running client's objects at each use, so they need the pet house to be open. Pet IDs run
 * from 1 to 100, twenty to an element, so (ID - 1) / 20 gives the element and also the index into
 * Dungeon and Fruits. Hatch is the shared step that takes an egg from its unlock screen to an
 * owned pet.
 */
using KestroGames.Content;
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Stage.PetStates;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Hatching, feeding, habitats and duels.</summary>
public class PetTests : WithClient
{
    static OwnPetsData Pets => Model.Pets.Own!;
    static Slot Cushion => Main.Root.GetAllBelow<PetCushion>().First().Get<Slot>()!;

    /// <summary>
    /// Throws when no crate holds this fruit, so a missing crate fails the test at the drag that
    /// needs it.
    /// </summary>
    static Slot Crate(PetType fruit) => Main.Root.GetAllBelow<PetFruitPresenter>().First(crate => crate.Fruit == fruit).Slot;
    static Slot Cubby(int pet) => Boarding.FindPetPresenter(pet).PetSlot;
    static PetAttackButton Collar(PetType element) => Boarding.Object.GetAllBelow<PetAttackButton>().First(collar => collar.Type == element);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_nest_opens_the_house_and_its_eggs_hatch_one_after_the_other(bool portrait)
    {
        client = new PlayedClient(portrait).Enter(level: 75).CloseDialogs();
        // Without the nest the house must stay shut; the same command opens it below.
        Assert.False(new OpenPetsCommand().CanExecute);
        client.Bless("feature", (long)UnlockType.PetNest);
        Await(ScreenType.FeatureUnlock);
        client.Bless("egg", 2);
        client.CloseDialogs();
        new OpenPetsCommand().Execute();

        // Nothing is clicked between these two: the second egg of the tab has to follow the first
        // by itself.
        Hatch(1);
        Hatch(2);
        Assert.Equal((ScreenType.None, 4), (Dialog, Model.Players.Own.NumberOfPetEggs));
        client.TurnTo(PetType.Water);
        // Pet 81 belongs to Water, as (81 - 1) / 20 = 4, so its egg waits until that tab is
        // chosen.
        Hatch(81);
        Assert.Equal((1, 3L), (Boarding.CurrentPet!.Level, Pets.PetCount));
    }

    [Fact]
    public void A_refused_hatch_waits_until_its_tab_is_chosen_again()
    {
        client = new PlayedClient().WithPets(each: 1, level: 1);
        client.Bless("egg", 22);
        // Set before the turn to Light, because choosing the tab is what sends the request for egg
        // 22.
        client.World.Control.Fail("UnlockFeature", FaultKind.Refused, text: "server full");
        client.TurnTo(PetType.Light).Settle();
        EscapeDialogs();
        // Five seconds without input show that the refused hatch is not repeated by itself and
        // that the egg is kept.
        client.Host.Run(seconds: 5);
        Assert.Equal((ScreenType.None, true), (Dialog, Pets.GetPet(22).HasEgg));
        client.TurnTo(PetType.Light);
        Hatch(22);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_fruit_is_a_level_three_times_a_day_and_the_ladle_gives_all_at_once(bool portrait)
    {
        client = new PlayedClient(portrait).WithPets(each: 2, level: 48);
        int strength = Pets.GetPet(1).Strength;
        // Fruit dropped on the cushion feeds the pet on show, here pet 1, which rises from 48 to
        // 49.
        client.Drag(Crate(PetType.Shadow), Cushion).Settle();
        Assert.Equal((49, 22L), (Pets.GetPet(1).Level, Model.Ressources.Fruits[0]));
        Assert.True(Pets.GetPet(1).Strength > strength);
        // Levels 49 and 48 give no bonus yet; it must be above zero once pet 2 has reached 51.
        Assert.Equal(0, Model.Players.Own.PetBonus(AttributeType.Constitution));

        client.Click(Main.Root.GetAllBelow<MultifeedToggle>().First().Object);
        // Dropping on a cubby feeds that pet instead of the one on show. With the ladle on, one
        // drag gives the day's three fruits: 48 + 3 = 51.
        client.Drag(Crate(PetType.Shadow), Cubby(2)).Settle();
        Assert.Equal((51, true), (Pets.GetPet(2).Level, Model.Settings.PetsMultiFeedActive));
        Assert.True(Model.Players.Own.PetBonus(AttributeType.Constitution) > 0);
        // The day's three are used up, so a dialog must appear and the level stay at 51.
        client.Drag(Crate(PetType.Shadow), Cubby(2)).Settle();
        Assert.Equal((ScreenType.Dialog, 51), (Dialog, Pets.GetPet(2).Level));
    }

    [Fact]
    public void Fruit_goes_to_the_pet_that_is_shown_while_stats_are_late()
    {
        client = new PlayedClient().WithPets(each: 3, level: 10);
        // Must come before the click, so that the key moves on to pet 3 while stats are still
        // under way.
        client.World.Control.Fail("PetsGetStats", FaultKind.Late, 2500);
        client.Click(Cubby(2).Object);
        client.Host.Press(Key.Right);
        client.Host.Run(seconds: 4);
        Assert.True(Boarding.CurrentPet is { ID: 3, HasCurrentStats: true });

        // Carrying a plum turns to the water pets, and their stats arrive on the way.
        client.Drag(Crate(PetType.Water), Cushion, release: false).Settle().LetGo().Settle();
        // The fruit must reach the first water pet, 81, and not pet 3, which was on show when the
        // drag began.
        Assert.Equal([81], Pets.Pets.Values.Where(pet => pet.Status > 0).Select(pet => pet.ID));
    }

    [Fact]
    public void Upright_a_swipe_turns_the_tab_and_a_second_tap_opens_the_menu()
    {
        client = new PlayedClient(portrait: true).WithPets(each: 1, level: 5);
        // Pet 8 lies on the first tab (7 / 20 = 0) and pet 81 on the last (80 / 20 = 4), so this
        // swipe goes round the end.
        client.Host.Drag(Cubby(8).Object, new(160, 0));
        client.Host.Run(seconds: 2);
        Assert.Equal(81, Boarding.CurrentPet!.ID);
        // The swipe has already chosen pet 81, so this tap counts as the second one and opens the
        // menu.
        client.Click(Cubby(81).Object);
        ContextMenuButton[] menu = [.. Main.Root.GetAllBelow<ContextMenuButton>()];
        Assert.Equal(["Feed 1 (today 0 of 3)", "Attributes", "Pet duel"], menu.Select(entry => entry.Object.GetBelow<RichText>()!.PlainText));
        client.Click(menu[0].Object);
        Assert.Equal(6, Pets.GetPet(81).Level);

        client.OpenDuels().Host.Press(Key.Escape);
        client.Settle();
        Assert.Equal((ScreenType.Pets, false), (Screen, IsShown("opponentContainer")));
    }

    [Fact]
    public void A_habitat_gives_the_beaten_pets_egg_and_then_wants_an_hour_or_a_mushroom()
    {
        client = new PlayedClient().WithPets(each: 1, level: 60, beaten: 1).TurnTo(PetType.Fire).Explore();
        Click("okButton");
        Await(ScreenType.Fight);
        Click("skipBattleButton");
        client.Host.Until(() => IsShown("okButton"), what: "the result");
        var prize = Assert.Single(OnTop.Object.GetAllBelow<FightFact>());
        Assert.Equal(["5", "Strawberries"], prize.Object.GetAllBelow<RichText>().Select(text => text.PlainText).Take(2));
        Click("okButton");
        // Pet 62 is the second of Fire, (62 - 1) / 20 = 3, and follows the one habitat already
        // beaten; Dungeon[3] then stands at 2.
        Hatch(62);
        Assert.Equal((2, 28L), (Pets.Dungeon[3], Model.Ressources.Fruits[3]));

        long mushrooms = Model.Ressources.Mushrooms;
        client.Host.Press(Key.Return);
        Await(ScreenType.PetDungeon);
        Assert.True(IsShown("coolDownText"));
        // Confirming while the cooldown is shown starts the fight at once, for one mushroom.
        Click("okButton");
        SkipFight();
        Assert.Equal(mushrooms - 1, Model.Ressources.Mushrooms);
    }

    [Fact]
    public void Each_element_duels_once_a_day_and_a_raid_is_logged()
    {
        client = new PlayedClient().WithPets(each: 3, level: 20);
        long honor = Pets.Honor;
        client.Click(Collar(PetType.Shadow).Object);
        Click("okButton");
        SkipFight();
        Await(ScreenType.Pets);
        // The duel locks its own element and leaves Light open, yet the free try is gone for all.
        Assert.Equal((false, true, false), (Collar(PetType.Shadow).Interactable, Collar(PetType.Light).Interactable, Pets.HasFreePvPTry));
        // Arguments are evaluated from left to right: the old honor is compared with the new one,
        // which the variable then keeps for the check after the raid.
        Assert.NotEqual(honor, honor = Pets.Honor);

        client.Bless("petraid");
        Assert.NotEqual(honor, Pets.Honor);
        client.Bless("day");
        Assert.True(Collar(PetType.Shadow).Interactable);
    }

    [Fact]
    public void With_pets_and_companions_the_gambler_brings_out_his_dice_and_takes_turns_with_the_cups()
    {
        client = new PlayedClient().WithPets(each: 1, level: 1).Visit(NavigationSection.Gambler);
        client.Bless("companions");
        Await(ScreenType.FeatureUnlock);
        client.CloseDialogs().Visit(NavigationSection.Gambler);
        Assert.Equal(ScreenType.DiceGame, Screen);
        // The same visit leads to the other game this time, which shows the taking of turns.
        Visit(NavigationSection.Gambler);
        Assert.Equal(ScreenType.ShellGamer, Screen);
    }

    [Theory]
    [EveryFault("PlayerPetFeed", "PetsDungeonFight", "PetsPvPFight")]
    public void What_fails_can_be_tried_again(string command, FaultKind fault)
    {
        client = new PlayedClient().WithPets(each: 2, level: 50);
        // The habitat fight is started from its own screen, while feeding and duels start in the
        // house.
        if (command == "PetsDungeonFight") client.Explore();
        (Action Act, Func<bool> IsDone) job = command switch
        {
            "PlayerPetFeed" => (() => client.Drag(Crate(PetType.Shadow), Cushion), () => Pets.GetPet(1).Level == 51),
            "PetsDungeonFight" => (() => Click("okButton"), () => Pets.Dungeon[0] == 1),
            _ => (Duel, () => Pets.EarthAttackStatus),
        };
        Suffer(command, fault, job.Act);
        // After these two faults the action has to be done again; after any other it must take
        // effect without a second try.
        if (fault is FaultKind.Refused or FaultKind.Unsent) job.Act();
        client.Host.Until(job.IsDone, what: "the effect");

        void Duel()
        {
            client.Click(Collar(PetType.Earth).Object);
            Click("okButton");
        }
    }

    [Fact]
    public void Every_hint_names_a_place_and_a_time_at_which_the_egg_is_about()
    {
        // A Sunday, so that adding a DayOfWeek lands on that weekday: Tuesday is 2, two days
        // later.
        var sunday = new DateTime(2026, 5, 10);
        var hints = PetHaunt.Hints(id => TextFiles.Find("en", id)!).ToArray();
        Assert.Equal(Enumerable.Range(1, 100).Select(id => PetsLocaHelper.GetRequirementsTextID((PetType)((id - 1) / 20), id)), hints.Select(hint => hint.ID));
        foreach (var haunt in PetHaunt.All)
        {
            string hint = hints[haunt.Pet - 1].Text;
            // Single demands that exactly one of the 21 place names occurs in the hint.
            int place = Enumerable.Range(1, 21).Single(number => hint.Contains(TextFiles.Find("en", $"location_{number}")!));
            // A hint that names no weekday falls back to the default, Sunday, and adds no days.
            var day = sunday.AddDays((int)Enum.GetValues<DayOfWeek>().FirstOrDefault(weekday => hint.Contains($"{weekday}s")));
            var time = day.AddHours(hint.Contains("by night") ? 22 : 10);
            Assert.True(haunt.IsAbout(place, time), hint);
            // Twelve hours earlier turns 10 o'clock into 22 o'clock of the day before, and 22 into
            // 10 of the same day. A hint with "only" must then fail, any other must still hold.
            Assert.Equal(!hint.Contains("only"), haunt.IsAbout(place, time.AddHours(-12)));
        }
    }

    void Hatch(int pet)
    {
        Await(ScreenType.ElementUnlock);
        Click("takeButton");
        // Waits for this very pet to be the current one and owned, so a wrong egg ends in a
        // timeout that names the landing.
        client.Host.Until(() => Boarding.CurrentPet is { IsOwned: true } chosen && chosen.ID == pet, what: "the landing");
        client.Host.Run(seconds: 2);
    }
}
