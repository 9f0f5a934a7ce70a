/*
 * Walks a table that pairs task types with actions, and runs an action while the tally of its task
 * is zero, the purse holds at least 30 mushrooms and the task's own Needs test passes. Nothing is
 * remembered here: an attempt that leaves the tally at zero is repeated at a later visit. The
 * longer actions have methods of their own, which look for a ware, a price or a waiting time
 * before they send a command.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Tries once whatever a task may ask of him that he has no other reason to do.</summary>
sealed class CuriousHabit(DailyPlayer player) : Habit(player)
{
    const int SpareMushrooms = 30;

    /// <summary>What each task needs, in addition to what lets the world deal it.</summary>
    IEnumerable<(TaskType Task, Action Try)> Whims =>
    [
        (TaskType.GroupAddFriends, () => Send<PlayerFriendSet>(Me.Arena.Enemies[0], FriendStatus.Friend)),
        (TaskType.RestockShops, () => Send<PlayerNewWares>(ShopType.Magic, 1)),
        (TaskType.BuyHourglasses, BuyHourglasses),
        (TaskType.MushroomDealerBuy, VisitTheDealer),
        (TaskType.SkipDice, SkipDice),
        (TaskType.PlayerFightsWinNoArmor, () => FightWithout(type => type is >= ItemType.Armor and <= ItemType.Belt)),
        (TaskType.PlayerFightsWinClassBareHanded, () => FightWithout(type => type == ItemType.Weapon)),
        (TaskType.WitchBrew, () => Send<PlayerWitchBrewPotion>(Array.IndexOf(Purse.Fruits, Purse.Fruits.Max()))),
        (TaskType.ArenaManagerBuy, () => Send<IdleMercantBuy>(1, Me.Merchant.Offers[0].Type, Me.Merchant.Offers[0].Price)),
        (TaskType.TimeMachineMushroom, () => Send<UnderworldLoadTimeMachine>(1)),
        (TaskType.BuyGroupTournamentSnacks, BuyASnack),
    ];

    public override void Visit()
    {
        foreach (var (task, attempt) in Whims)
        {
            // The mushrooms are counted anew for each whim, so one that takes him from 30 to 29
            // holds back the next.
            bool isNew = Me.Tally.Of(task) == 0 && Purse.Mushrooms >= SpareMushrooms;
            // Single throws unless exactly one kind has this type, so a new entry in Whims must
            // name a task that TaskKinds.All lists once.
            if (isNew && TaskKinds.All.Single(kind => kind.Type == task).Needs(Me)) attempt();
        }
    }

    void BuyHourglasses()
    {
        int shelf = Array.FindIndex(Me.Shops.Magic, ware => ware?.Type == ItemType.Hourglass);
        if (shelf >= 0 && Me.Shops.Magic[shelf]!.Coins <= Purse.Coins) Send<PlayerItemMove>(DragDropArea.MagicShop, shelf + 1, DragDropArea.Backpack);
    }

    void VisitTheDealer()
    {
        var payable = Wares.MarketOn(Me.Realm.Today).Where(ware => ware.Cost is { Type: OfferContentType.Wood } price && price.Amount <= Purse.Wood);
        // Take(1) buys the first wood offer that he can pay, and without one the loop sends
        // nothing.
        foreach (var ware in payable.Take(1)) Send<ShopCheckout>(0, ware.ID, "");
    }

    void SkipDice()
    {
        if (Me.Gambling.NextFreeThrow > Now) Send<RollDice>(SkipFlag.HourGlass, 0, 0, 0, 0, 0);
    }

    void BuyASnack()
    {
        var lift = Me.Lift;
        if (lift.HasJoined) Send<GroupTournamentMerchantBuy>(1, lift.Offers[0].Type, lift.Offers[0].Cost, GuildTournamentSnackCurrency.Mushrooms);
    }

    /// <summary>Against the last in the hall of fame. Afterwards he dresses again.</summary>
    void FightWithout(Func<ItemType, bool> isTakenOff)
    {
        // IsFull is asked again before each piece, so once the backpack has no room he keeps the
        // rest on and fights all the same.
        foreach (var (slot, item) in Me.Bags.Worn.Index())
            if (item != null && isTakenOff(item.Type) && !Me.Bags.IsFull) Send<PlayerItemMove>(DragDropArea.Inventory, slot + 1, DragDropArea.Backpack);
        var last = Me.Realm.Population(Me.World).Ranks(Population.Strangers, Population.Strangers).Single();
        Send<PlayerArenaFight>(last.Name, SkipFlag.Paid);
        Player.Tidy();
    }
}
