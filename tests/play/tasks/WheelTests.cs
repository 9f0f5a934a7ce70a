/*
 * Turns the wheel of fortune and checks what a turn costs, what it pays and when. Blessing the
 * wheel with a field number decides where the next turn ends, so it has to come before the click
 * that starts it. One click on the button starts the turn, and a second one during the turn skips
 * to its end. Purse and settings live in the shared Model, while the counter of turns is read from
 * the screen.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Turning Tib's wheel.</summary>
public class WheelTests : WithClient
{
    const string SpinButton = "spinButton";
    /// <summary>
    /// Field numbers as the blessing takes them and as GetIndexFromWheelPosition returns them.
    /// </summary>
    const int MushroomField = 0, FruitField = 3, GoldField = 4, ItemField = 5;

    static WheelSpinner Spinner => OnTop.Object.GetBelow<WheelSpinner>()!;
    static FortuneGuyMood Mood => OnTop.Object.GetBelow<WheelKeeperView>()!.CurrentMood;

    void Start(bool portrait = false) => client = new PlayedClient(portrait).Enter(level: 30).Visit(NavigationSection.Wheel);

    void SpinAndSkip(int field)
    {
        client.Bless("wheel", field);
        Click(SpinButton);
        Click(SpinButton);
    }

    [Fact]
    public void The_wheel_rests_on_what_it_pays_and_pays_only_then_and_the_stakes_follow_each_other()
    {
        Start();
        client.Bless("luckycoins", 10);
        client.Bless("wheel", GoldField);
        var purse = Model.Ressources;
        long coins = Model.Ressources.Coins;
        long mushrooms = Model.Ressources.Mushrooms;
        Click(SpinButton);
        // During the spin the turn is already counted, but the purse still holds the old coins:
        // the prize must not show before the wheel rests.
        Assert.Equal((true, coins, "1/20", FortuneGuyMood.Waiting), (Spinner.IsSpinning, purse.Coins, TextOf("countText"), Mood));
        client.Host.Until(() => !Spinner.IsSpinning, what: "the wheel's rest");
        Assert.Equal(GoldField, WheelSpinner.GetIndexFromWheelPosition(Spinner.Rect.LocalAngles.Z));
        Assert.Equal((true, 10, FortuneGuyMood.Angry), (purse.Coins > coins, purse.LuckyCoins, Mood));

        SpinAndSkip(MushroomField);
        // The stakes go in order. The first turn left all 10 lucky coins, this one takes them, and
        // the next takes a mushroom: 3 won here less 1 paid gives the mushrooms + 2 checked below.
        Assert.Equal((0, mushrooms + 3, FortuneGuyMood.Happy), (purse.LuckyCoins, purse.Mushrooms, Mood));
        SpinAndSkip(ItemField);
        Assert.Equal((mushrooms + 2, 1, FortuneGuyMood.SuperAngry), (purse.Mushrooms, Model.Players.Own.OwnInventory.UsedStorageSlots, Mood));

        WheelStates.FillBackpack(client);
        string count = TextOf("countText");
        Click(SpinButton);
        Assert.Equal(ScreenType.Dialog, Dialog);
        Click("okButton");
        Assert.Equal(count, TextOf("countText"));
    }

    [Fact]
    public void Whoever_asks_for_the_wheel_again_while_he_waits_still_gets_his_turn()
    {
        Start();
        client.World.Control.Fail("WheelOfFortune", FaultKind.Late, 1000);
        client.Host.Click(SpinButton);
        // Comes while the answer to the first turn is still held back by the Late fault; that turn
        // must finish all the same before the next is clicked.
        Features.Open(NavigationSection.Wheel);
        client.Settle();
        client.Host.Until(() => !Spinner.IsSpinning, what: "the wheel's rest");
        Click(SpinButton);
        Assert.Equal("2/20", TextOf("countText"));
    }

    [Fact]
    public void Upright_a_long_drag_spins_it_and_a_short_one_does_not()
    {
        Start(portrait: true);
        Drag(degrees: 15);
        Assert.False(Spinner.IsSpinning);
        Drag(degrees: 70);
        Assert.True(Spinner.IsSpinning);

        // Pulls the first prize along a chord of its circle around the axle: its screen position
        // is turned by the angle, and the difference is the way to drag. At radius r, 15 degrees
        // give about 0.26 r and 70 degrees about 1.15 r.
        void Drag(float degrees)
        {
            var prize = Spinner.Rect.Children[0];
            var axle = Spinner.Rect.ToScreen(Vector2.Zero);
            var from = prize.ToScreen(Vector2.Zero);
            client.Host.Drag(prize.Object, Vector2.Transform(from, Matrix3x2.CreateRotation(float.DegreesToRadians(degrees), axle)) - from);
            client.Host.Run(seconds: 1);
        }
    }

    [Fact]
    public void Upright_a_wheel_that_was_held_when_it_was_left_turns_again()
    {
        Start(portrait: true);
        // Leaves the pointer down, so the release comes only after the wheel has been left for the
        // town.
        client.Host.Drag(Spinner.Rect.Children[0].Object, new(30), release: false);
        client.Host.Press(Key.Escape);
        Await(ScreenType.Town);
        Pointer.Release(Pointer.Position);
        Visit(NavigationSection.Wheel);
        client.Bless("wheel", GoldField);
        Click(SpinButton);
        client.Host.Until(() => !Spinner.IsSpinning, what: "the wheel's rest");
        Assert.Equal("1/20", TextOf("countText"));
    }

    [Fact]
    public void The_second_wheel_is_announced_leads_to_the_tent_and_has_fruit()
    {
        client = new PlayedClient().Enter(level: 80).Visit(NavigationSection.Arena);
        client.Bless("feature", (long)UnlockType.WheelOfFortune);
        client.Await(ScreenType.FeatureUnlock);
        OnTop.OnCloseClicked();
        Await(ScreenType.Wheel);
        Model.Settings.WheelAnimation = false;
        OnTop.OnRefocusScreen();
        client.Bless("wheel", FruitField);
        Click(SpinButton);
        Assert.Equal((WheelType.NewWithFruit, false, 1), (Model.Players.Own.WheelType, Spinner.IsSpinning, Model.Ressources.Fruits.Sum()));
    }

    [Theory]
    [EveryFault("WheelOfFortune")]
    public void A_stake_is_paid_once_or_not_at_all(string command, FaultKind fault)
    {
        Start();
        // Uses up the free turn, so that the one under test costs a mushroom. Both end on gold,
        // which leaves the mushrooms to show the stake alone.
        SpinAndSkip(GoldField);
        client.Bless("wheel", GoldField);
        long mushrooms = Model.Ressources.Mushrooms;
        Model.Settings.WheelAnimation = false;
        OnTop.OnRefocusScreen();
        Suffer(command, fault, () => Click(SpinButton));
        client.Bless("gold", 1);
        int paid = fault is FaultKind.Lost or FaultKind.Late ? 1 : 0;
        // The free turn counts as 1, so a paid one makes it 2/20 and a failed one leaves 1/20.
        Assert.Equal((mushrooms - paid, $"{1 + paid}/20", true), (Model.Ressources.Mushrooms, TextOf("countText"), CanClick(SpinButton)));
    }
}
