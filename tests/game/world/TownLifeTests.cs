namespace KestroGames.Tests;

/// <summary>What a character does between adventures.</summary>
public class TownLifeTests : WorldClient
{
    static OwnPlayer Own => Model.Players.Own;
    static Resources Purse => Model.Ressources;

    [Fact]
    public void Work_pays_by_the_hour()
    {
        Enter();
        Do(new PlayerWorkStartRequest(2));
        Assert.Equal((2, "not possible now"), (Model.GameStateMachine.WorkingHours, Refusal(new PlayerWorkFinishedRequest())));
        Assert.Equal("not possible now", Refusal(new PlayerAdventureStartRequest(1, true)));
        Wait(7200);
        Do(new PlayerWorkFinishedRequest());
        Assert.Equal((2 * Model.GameStateMachine.WagesPerHour, 100 + Model.GameStateMachine.WorkReward), (Model.GameStateMachine.WorkReward, Purse.Coins));
    }

    [Fact]
    public void A_vacation_is_paid_when_the_player_comes_back()
    {
        Enter();
        Assert.Equal("need more coins", Refusal(new VacationStartRequest()));
        World.Control.Bless("timemachine", 170);
        Do(new VacationStartRequest());
        Wait(2 * 86_400);
        Login();
        Assert.Equal((16 * Model.GameStateMachine.WagesPerHour, 2),
            (Model.VacationMode.Rewards[RewardType.Gold], Model.VacationMode.Rewards[RewardType.Hourglass]));
    }

    [Fact]
    public void A_mount_shortens_journeys_for_two_weeks()
    {
        Enter();
        World.Control.Bless("level", 30);
        World.Control.Bless("mushrooms", 100);
        Do(new PollRequest());
        var onFoot = Model.Tavern.Quests.Max(quest => quest.Duration);
        Do(new PlayerMountBuyRequest(4));
        Assert.Equal((4, onFoot / 2), (Own.Mount, Model.Tavern.Quests.Max(quest => quest.Duration)));
        Wait(14 * 86_400);
        Do(new PollRequest());
        Assert.Equal(0, Own.Mount);
    }

    [Fact]
    public void Shops_sell_buy_and_pour_out()
    {
        Enter();
        World.Control.Bless("gold", 1000);
        Do(new PollRequest());
        var goods = Model.WeaponShop.Items[0];
        Do(new PlayerItemMoveRequest(DragDropArea.WeaponShop, 1, DragDropArea.Backpack, 3, goods));
        Assert.Equal((1100 - goods.Coins, goods.RawPicIndex), (Purse.Coins, Own.OwnInventory.Backpack[2].RawPicIndex));
        Do(new PlayerItemMoveRequest(DragDropArea.Backpack, 3, DragDropArea.WeaponShop, 0, Own.OwnInventory.Backpack[2]));
        Assert.Equal(1100 - goods.Coins + goods.Coins / 4, Purse.Coins);

        while (!Model.MagicShop.Items.Any(item => item.IsPotion)) Do(new PlayerNewWaresRequest(ShopType.Magic, false));
        var potion = Array.FindIndex(Model.MagicShop.Items, item => item.IsPotion);
        var before = Own.Stats.GetTotalAttribute(Model.MagicShop.Items[potion].Index.ToPotionAttributeType());
        var attribute = Model.MagicShop.Items[potion].Index.ToPotionAttributeType();
        Do(new PlayerItemMoveRequest(DragDropArea.MagicShop, potion + 1, DragDropArea.Inventory, 1, Model.MagicShop.Items[potion]));
        Assert.Equal(before + before / 10, Own.Stats.GetTotalAttribute(attribute));
    }

    [Fact]
    public void Special_days_give_what_their_factors_say()
    {
        Enter();
        World.Control.Bless("level", 20);
        Do(new PollRequest());
        var wage = Model.GameStateMachine.WagesPerHour;
        World.Control.Bless("sub", (long)(SpecialSubEvent.Gold | SpecialSubEvent.FreeBeer));
        World.Control.Bless("thirst", 1000);
        Do(new PollRequest());
        Assert.True(Model.Tavern is { IsGoldEvent: true, IsXPEvent: false });
        Assert.Equal(5 * wage, Model.GameStateMachine.WagesPerHour);
        var mushrooms = Purse.Mushrooms;
        Do(new PlayerBeerBuyRequest());
        Assert.Equal(mushrooms, Purse.Mushrooms);
        Wait(3 * 86400);
        Do(new PollRequest());
        Assert.Equal((SpecialSubEvent.None, wage), (Model.Tavern.SpecialSub, Model.GameStateMachine.WagesPerHour));
    }

    [Fact]
    public void The_blacksmith_charges_what_the_client_shows()
    {
        Enter();
        World.Control.Bless("level", 90);
        foreach (var word in new[] { "metal", "arcane" }) World.Control.Bless(word, 100_000);
        Do(new PollRequest());
        var weapon = Own.Inventory.ItemsEquipped[Inventory.WeaponIndex];
        var price = PriceCalculations.GetBlacksmitUpgradeDetails(weapon, Purse.Metal, Purse.Arcane, 3, out _);
        Do(new PlayerSmithUpgradeItemRequest(DragDropArea.Inventory, 9, 3));
        var better = Own.Inventory.ItemsEquipped[Inventory.WeaponIndex];
        Assert.Equal((3, 100_000 - price.Metal, 100_000 - price.Arcane), (better.UpgradeLevel, Purse.Metal, Purse.Arcane));
        Assert.True(better.AttributeValues[0] > weapon.AttributeValues[0]);
        World.Control.Bless("metal", -Purse.Metal);
        Assert.Equal("need more metal", Refusal(new PlayerSmithUpgradeItemRequest(DragDropArea.Inventory, 9, 1)));
    }

    /// <summary>What the sheet shows is what the formulas make of the equipment that travelled with it.</summary>
    [Theory]
    [InlineData(Class.Warrior)]
    [InlineData(Class.Assassin)]
    [InlineData(Class.Warlock)]
    [InlineData(Class.Bard)]
    public void The_character_sheet_tells_the_truth(Class own)
    {
        Enter(own);
        World.Control.Bless("level", 60);
        Do(new PollRequest());
        for (var type = AttributeType.Strength; type <= AttributeType.Luck; type++)
            Assert.Equal(Own.EquipmentBonus(type, true) + Own.ClassBonus(type), Own.Stats.GetBonus(type));
        Assert.Equal(Own.LifeBarValue, Own.Stats.Life);
        Assert.Equal(Own.Inventory.GetWeapon(false)!.MaxDamage, Own.Stats.DamageMax);
    }

    [Fact]
    public void Dice_are_thrown_twice_and_may_be_kept()
    {
        Enter();
        Do(new RollDiceRequest(false));
        var first = Model.Tavern.DiceStatusFirstRoll!;
        Do(new RollDiceRequest([first[0], 0, 0, 0, first[4]]));
        var second = Model.Tavern.DiceStatusSecondRoll!;
        Assert.Equal((first[0], first[4], 9), (second[0], second[4], Model.Tavern.DiceRollToday));
        Assert.Equal("not possible now", Refusal(new RollDiceRequest(false)));
    }
}
