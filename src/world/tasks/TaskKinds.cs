/*
 * Holds the table of task kinds from which TaskDealer draws the daily and event lists. Each row
 * gives a task type, the amount asked for, fixed or reckoned from the level, the event tiers that
 * prefer it, and a Needs test on the hero. TaskDealer runs these tests only while dealing, so a
 * row must ask for something that he can still do in the time left. A row without Needs is open to
 * every hero, and CostsMushrooms keeps a row out of the ordinary daily tasks. The private tests at
 * the end are shared by the rows.
 */
using static KestroGames.Varnquist.Models.TaskType;
using Tier = KestroGames.Varnquist.Models.DailyTaskTierType;

namespace KestroGames.PracticeWorld;

/// <summary>All tasks that are handed out. A feature's command reports the deed; its row here does the rest.</summary>
static class TaskKinds
{
    /// <summary>Minutes of adventure that a task asks for at most.</summary>
    const int Outing = 30;

    /// <summary>From this room on a legendary run can be finished within a day.</summary>
    const int HomeStretch = 75;

    /// <summary>Only those of the character's main attribute are dealt.</summary>
    static readonly (AttributeType Attribute, TaskType Train, TaskType Drink)[] attributeTasks =
    [
        (AttributeType.Strength, AttributeStrenght, MagicShopBuyDrinkPotionStr), (AttributeType.Dexterity, AttributeDex, MagicShopBuyDrinkPotionDex),
        (AttributeType.Intelligence, AttributeInt, MagicShopBuyDrinkPotionInt),
    ];

    /// <summary>
    /// Built once for all heroes, so whatever depends on one hero belongs inside the Needs and
    /// Required functions. Static initializers run in the order of the text, and InTown and InShops
    /// read attributeTasks: it must stay declared above this property, or it would still be null
    /// here.
    /// </summary>
    public static IReadOnlyList<TaskKind> All { get; } =
        [.. InTavern(), .. InTown(), .. InShops(), .. InArena(), .. InFights(), .. InWorkshops(), .. OnEstates(), .. WithPets(), .. InEvents()];

    /// <summary>
    /// Most adventure rows rest on IsThirsty, which makes sure of the 30 minutes that
    /// UseThirstNormal asks for; the experience and gold rows ask for 15 or 20 minutes' worth. The
    /// row of a place is dealt only if the first expedition on offer begins there, and with no
    /// offers the list pattern fails instead of throwing.
    /// </summary>
    static TaskKind[] InTavern() =>
    [
        new(UseThirstNormal, Outing * Balance.Minute, Tier.Skippen, Tier.Summer, Tier.EggHunt) { Needs = IsThirsty },
        new(EarnXPAdventure, level => 15 * Balance.QuestMinuteExperience(level), Tier.XP, Tier.EggHunt) { Needs = IsThirsty },
        new(EarnHonorAdventure, 2 * AdventureWon.UsualHonor, Tier.Honor) { Needs = IsThirsty },
        new(EarnXpNormal, level => 20 * Balance.QuestMinuteExperience(level), Tier.XP, Tier.Christmas) { Needs = IsThirsty },
        new(EarnGoldNormal, level => Coins(level, 15), Tier.Gold, Tier.Christmas) { Needs = IsThirsty },
        .. AdventurePlaces.All.Select(place => new TaskKind(AdventureWon.TaskFor(place), 1, Tier.EggHunt)
        {
            Needs = me => GoesOnExpeditions(me) && me.Expeditions.Offers is [var first, ..] && first.Places[0] == place,
        }),
        new(EarnExpeditionGold, level => Coins(level, 15), Tier.Gold) { Needs = GoesOnExpeditions },
        new(EarnFruitsExpedition, 1, Tier.Pets, Tier.EggHunt) { Needs = me => GoesOnExpeditions(me) && me.HasPets },
        new(SkipAdventures, 2, Tier.Skippen) { Needs = IsThirsty, CostsMushrooms = true },
        new(DrinkBeerNormal, 1, Tier.Summer, Tier.Christmas) { Needs = me => me.Tavern.Beers < me.Tavern.BeersADay, CostsMushrooms = true },
        new(GamblerWin, 1, Tier.Luck, Tier.Gold, Tier.EggHunt),
        new(DiceRollsNormal, 2, Tier.Luck) { Needs = CanThrowDice },
        new(SkipDice, 1, Tier.Luck, Tier.Skippen) { Needs = CanThrowDice, CostsMushrooms = true },
        new(UseToiletNormal, 1, Tier.Witch) { Needs = CanSacrifice },
        new(UseToiletEpic, 1, Tier.Witch) { Needs = me => CanSacrifice(me) && me.Bags.Backpack.Any(item => item is { IsEpic: true }) },
    ];

    /// <summary>
    /// Several rows are for deeds that can run out: the wheel row goes once he has turned today,
    /// the mount row while he has a mount, the friends row after the first entry in his tally, and
    /// the advent row when today's gift is taken or there is none. Of the three training rows only
    /// the one of his main attribute passes.
    /// </summary>
    static TaskKind[] InTown() =>
    [
        new(WheelTurnNormal, 1, Tier.Luck, Tier.EggHunt, Tier.Christmas) { Needs = me => me.LuckyWheel.TurnsToday == 0 },
        new(CityGuardHours, 1, Tier.Summer) { Needs = HasAnHourLeft },
        new(EarnGoldCityGuard, level => Coins(level, Balance.WorkHour), Tier.Gold) { Needs = HasAnHourLeft },
        new(AttributeNormal, 2, Tier.XP, Tier.Honor),
        new(AttributeConst, 1, Tier.PvP),
        new(AttributeLuck, 1, Tier.Luck),
        new(SpentGoldAttributes, level => Coins(level, 10), Tier.Gold),
        .. attributeTasks.Select(task => new TaskKind(task.Train, 1, Tier.XP) { Needs = me => IsMain(me, task.Attribute) }),
        new(BuyMount, 1, Tier.Skippen) { Needs = me => me.Character.Mount == 0 },
        new(EarnLuckyCoinsNormal, 5, Tier.Luck) { Needs = GoesOnExpeditions },
        new(GroupAddFriends, 1, Tier.Honor) { Needs = me => me.Character.Level >= Restrictions.CanSendMailLevel && me.Tally.Of(GroupAddFriends) == 0 },
        new(AdventCalendarNormal, 1, Tier.Christmas) { Needs = me => me.Advent.Gift.Type != RewardType.Void },
    ];

    /// <summary>Whatever is asked for by name lies on the shelves.</summary>
    static TaskKind[] InShops() =>
    [
        new(BuyItemsWeaponShop, 1, Tier.Shopping, Tier.Smith),
        new(BuyItemsMagicShop, 1, Tier.Shopping, Tier.Witch, Tier.Christmas),
        new(SpentGoldShops, level => Coins(level, 10), Tier.Shopping, Tier.Gold),
        new(EarnGoldSell, level => Coins(level, 2), Tier.Shopping, Tier.Gold),
        new(BuyWeapon, 1, Tier.Shopping) { Needs = me => IsOnSale(me, ware => ware.Type == ItemType.Weapon) },
        new(BuyHourglasses, 1, Tier.Shopping, Tier.Skippen) { Needs = me => IsOnSale(me, ware => ware.Type == ItemType.Hourglass) },
        new(EarnEpicNormal, 1, Tier.Shopping, Tier.Luck) { Needs = me => IsOnSale(me, ware => ware.IsEpic) },
        .. attributeTasks.Select(task =>
            new TaskKind(task.Drink, 1, Tier.Witch) { Needs = me => IsMain(me, task.Attribute) && CanDrink(me, task.Attribute) }),
        new(MagicShopBuyDrinkPotionConst, 1, Tier.Witch) { Needs = me => CanDrink(me, AttributeType.Constitution) },
        new(MagicShopBuyDrinkPotionLife, 1, Tier.Witch) { Needs = me => CanDrink(me, AttributeType.Life) },
        new(MushroomDealerBuy, 1, Tier.Shopping) { CostsMushrooms = true },
        new(RestockShops, 1, Tier.Shopping) { CostsMushrooms = true },
    ];

    /// <summary>
    /// The query at the end makes a row for each task type that ToOpponentClass maps to a class. It
    /// passes only if the first of his arena enemies is of that class. If that enemy is not found,
    /// the class compared is null, which never equals opponent, as nulls are filtered out before.
    /// EarnXPArenaFights is dealt only before the first arena fight of the day.
    /// </summary>
    static TaskKind[] InArena() =>
    [
        new(ArenaFightWin, 2, Tier.PvP, Tier.Honor, Tier.Summer),
        new(PlayerFightsWinNormal, 3, Tier.PvP, Tier.PvPNudist),
        new(PlayerFightsWinConsecutive, 2, Tier.PvP, Tier.Honor),
        new(PlayersFightHigher, 1, Tier.PvP, Tier.Honor) { Needs = me => me.Character.Level < Restrictions.IdleGameUnlockLevel },
        new(PlayerFightsWinNoBodyArmor, 1, Tier.PvPNudist, Tier.Summer),
        new(EarnHonorArena, 50, Tier.Honor, Tier.PvP),
        new(EarnHonorHallOfFame, 10, Tier.Honor),
        new(EarnXPArenaFights, level => 3 * Balance.QuestMinuteExperience(level), Tier.XP, Tier.PvP) { Needs = me => me.Arena.FightsToday == 0 },
        new(PlayerFightsWinNoEpics, 1, Tier.PvPNudist) { Needs = me => me.Character.Level >= Restrictions.EpicsUnlockLevel },
        // For these two he must look for somebody weak in the hall of fame.
        new(PlayerFightsWinNoArmor, 1, Tier.PvPNudist) { Needs = me => me.Character.Level >= Restrictions.FortressUnlockLevel },
        new(PlayerFightsWinClassBareHanded, 1, Tier.PvPNudist) { Needs = me => me.Character.Level >= Restrictions.FortressUnlockLevel },
        .. from task in Enum.GetValues<TaskType>()
           let opponent = task.ToOpponentClass()
           where opponent != null
           select new TaskKind(task, 1, Tier.PvP) { Needs = me => me.Realm.Population(me.World).Find(me.Arena.Enemies.FirstOrDefault())?.Class == opponent },
    ];

    /// <summary>
    /// Joining a guild is dealt only to those without one, and upgrading only to members, so the
    /// two never stand in one list. The beasts are read through property patterns, so that a null
    /// there fails the test instead of throwing.
    /// </summary>
    static TaskKind[] InFights() =>
    [
        new(PlayerRaidNormal, 1, Tier.XP) { Needs = me => me.Dungeons.CanFightDemon },
        new(DungeonFightNormal, 1, Tier.XP) { Needs = HasDungeon },
        new(TrainingDungeonFight, 1, Tier.XP) { Needs = me => me.Dungeons.HasEnemy(Dungeon.Camp) },
        new(GroupJoinFound, 1, Tier.Honor)
        {
            Needs = me => me.Membership.Guild == null && me.Character.Level >= Restrictions.GuildTournamentUnlockLevel,
        },
        new(GroupUpgrade, 1, Tier.Honor) { Needs = me => me.Membership.Guild != null, CostsMushrooms = true },
        new(GroupFightGroupAttackGroupDefenseGroupRaid, 1, Tier.Honor) { Needs = me => me.Membership.CanSignUp },
        new(GroupPortalNormal, 1, Tier.Honor) { Needs = me => me.Membership is { MayFight: true, Beasts.CanFightDemon: true } },
        new(GroupPetFightNormal, 1, Tier.XP) { Needs = me => me.Membership.Beasts is { CanFightHydra: true } },
    ];

    /// <summary>
    /// The amounts match the tests: five seats are asked for only when his money already pays for
    /// five in the first business, and two salvages only when HasSmith finds two points left.
    /// ArenaManagerReset waits until a sacrifice would bring more runes than he has now.
    /// </summary>
    static TaskKind[] InWorkshops() =>
    [
        new(SmithSalvageNormal, 2, Tier.Smith) { Needs = HasSmith },
        new(EarnMetal, 1, Tier.Smith) { Needs = HasSmith },
        new(EarnArcaneSplinterSalvage, 1, Tier.Smith) { Needs = me => HasSmith(me) && HasDone(me, EarnArcaneSplinterSalvage) },
        new(UpgradeAttribute, 1, Tier.Smith) { Needs = me => HasSmith(me) && HasDone(me, UpgradeAttribute) },
        new(UpgradeSockets, 1, Tier.Smith) { Needs = HasSmith, CostsMushrooms = true },
        new(WitchBrew, 1, Tier.Witch) { Needs = me => me.Witch.KnowsAll && me.Purse.Fruits.Max() >= PlayerWitchBrewPotion.FruitsForOne },
        new(WitchSellNormal, 1, Tier.Witch) { Needs = me => me.Witch is { IsOpen: true, KnowsAll: true } },
        new(ArenaManagerBuild, 10, Tier.Gold) { Needs = IsManager },
        new(ArenaManagerBuildSeats, 5, Tier.Gold) { Needs = me => IsManager(me) && me.Manager.Businesses[0].Price(5) <= me.Manager.Money },
        new(ArenaManagerBuy, 1, Tier.Shopping) { Needs = me => IsManager(me) && me.Merchant.IsThere, CostsMushrooms = true },
        new(ArenaManagerReset, 1, Tier.Gold) { Needs = me => me.Manager.RunesForSacrifice > me.Manager.Runes },
    ];

    /// <summary>
    /// A deed in the tally shows that he has the building for it, so most rows ask for no level.
    /// EarnHonorFortress looks at FortressFights, since the honor comes from those fights. Wood is
    /// asked for by level and stone by half of it, rounded down: level 51 asks for 51 wood and 25
    /// stone.
    /// </summary>
    static TaskKind[] OnEstates() =>
    [
        new(EarnWood, level => level, Tier.Fortress) { Needs = me => HasGathered(me, EarnWood) },
        new(EarnStone, level => level / 2, Tier.Fortress) { Needs = me => HasGathered(me, EarnStone) },
        new(FortressFights, 1, Tier.Fortress) { Needs = me => HasDone(me, FortressFights) },
        new(EarnHonorFortress, 1, Tier.Fortress, Tier.Honor) { Needs = me => HasDone(me, FortressFights) },
        new(EarnXPAcademy, Balance.QuestMinuteExperience, Tier.Fortress, Tier.XP) { Needs = me => HasDone(me, EarnXPAcademy) },
        new(MineGem, 1, Tier.Fortress) { Needs = me => HasDone(me, MineGem) },
        new(UnderworldHero, 1, Tier.Underworld) { Needs = me => HasDone(me, UnderworldHero) },
        new(EarnSoulsUnderworld, level => level, Tier.Underworld) { Needs = me => HasDone(me, EarnSoulsUnderworld) },
        new(EarnGoldGoldMine, level => Coins(level, 2), Tier.Underworld, Tier.Gold) { Needs = me => HasDone(me, EarnGoldGoldMine) },
        new(UnderworldTimeMachine, 1, Tier.Underworld) { Needs = me => me.Underworld.Minutes > 0 },
        new(EarnXPTimeMachine, Balance.QuestMinuteExperience, Tier.Underworld, Tier.XP) { Needs = me => me.Underworld.Minutes > 1 },
        new(TimeMachineMushroom, 1, Tier.Underworld) { Needs = me => me.Underworld.MinutesADay > 0, CostsMushrooms = true },
    ];

    /// <summary>
    /// An element's number is added to PetsFeedShadow to find its feeding task, so those task types
    /// must follow one another in the order of the elements. Reordering either enum would pair a
    /// task with the wrong element. Winning against a player asks for at least as many pets as
    /// there are elements.
    /// </summary>
    static TaskKind[] WithPets() =>
    [
        new(PetsFeedNormal, 1, Tier.Pets) { Needs = me => Breed.AllElements.Any(me.Pets.CanFeed) },
        .. Breed.AllElements.Select(element => new TaskKind(PetsFeedShadow + (int)element, 1, Tier.Pets)
        {
            Needs = me => me.Pets.CanFeed(element),
        }),
        new(PetsFightPlayerWin, 1, Tier.Pets) { Needs = me => me.Pets.Count >= Breed.Elements },
        new(PetsFightPlayer, 1, Tier.Pets) { Needs = me => me.HasPets },
        new(PetsFightDungeon, 1, Tier.Pets) { Needs = me => me.HasPets && !me.Pets.HasExploredAll },
    ];

    /// <summary>
    /// All rows here need their event to be open at the time of dealing. Finishing a run and
    /// earning a legendary also need a run that is already far along, because a fresh one might not
    /// end within the day.
    /// </summary>
    static TaskKind[] InEvents() =>
    [
        new(InteractiveDungeonFight, 3, Tier.LegendaryDungeon) { Needs = CanEnterLegendaryDungeon },
        new(InteractiveDungeonOpenChests, 2, Tier.LegendaryDungeon) { Needs = CanEnterLegendaryDungeon },
        new(InteractiveDungeonRuns, 1, Tier.LegendaryDungeon) { Needs = IsNearTheLastRoom },
        new(EarnLegendaryNormal, 1, Tier.LegendaryDungeon) { Needs = IsNearTheLastRoom },
        new(GroupTournamentFights, 5, Tier.Hellevator) { Needs = CanRideTheLift },
        new(SpendGroupTournamentTickets, 5, Tier.Hellevator) { Needs = CanRideTheLift },
        new(GroupTournamentLevelUps, 3, Tier.Hellevator) { Needs = CanRideTheLift },
        new(BuyGroupTournamentSnacks, 1, Tier.Hellevator) { Needs = CanRideTheLift },
    ];

    /// <summary>
    /// Gold worth so many quest minutes at a level. The cast drops the fraction: 15 minutes at 2.5
    /// coins would ask for 37.
    /// </summary>
    static long Coins(int level, int questMinutes) => (long)(questMinutes * Balance.QuestMinuteCoins(level));

    /// <summary>
    /// Thirst alone is not enough: the hour left before midnight gives him time to use it up.
    /// </summary>
    static bool IsThirsty(Hero me) => me.Tavern.Thirst >= Outing * Balance.Minute && HasAnHourLeft(me);

    /// <summary>
    /// Includes the test for thirst, so rows that use it need not ask for that again.
    /// </summary>
    static bool GoesOnExpeditions(Hero me) => IsThirsty(me) && me.Settings.PrefersExpeditions;

    /// <summary>
    /// Takes a deed done before as the sign that he is able to do it again.
    /// </summary>
    static bool HasDone(Hero me, TaskType deed) => me.Tally.Of(deed) > 0;

    /// <summary>
    /// Every class that a hero can have must be known to ClassValues, as a null from Get would
    /// throw here.
    /// </summary>
    static bool IsMain(Hero me, AttributeType attribute) => ClassValues.Get(me.Character.Class)!.MainAttribute == attribute;

    /// <summary>
    /// Searches the shelves of both shops. OfType drops empty places, so isMeant never gets a null.
    /// </summary>
    static bool IsOnSale(Hero me, Func<Item, bool> isMeant) => me.Shops.Weapons.Concat(me.Shops.Magic).OfType<Item>().Any(isMeant);

    /// <summary>The potion is to be had, and he need not pour another away for it.</summary>
    static bool CanDrink(Hero me, AttributeType attribute) =>
        IsOnSale(me, ware => ware.IsPotion && PotionKinds.Raises((int)ware.Index) == attribute
            && (me.Character.Potions.Find(potion => PotionKinds.Raises(potion.Kind) == attribute) is { } active
                ? active.Kind <= ware.Index
                : me.Character.Potions.Count < PotionKinds.Active));

    /// <summary>
    /// A null Toilet fails the pattern too, as does an aura of 0 or a day without sacrifices left.
    /// </summary>
    static bool CanSacrifice(Hero me) => me.Toilet is { Aura: > 0, SacrificesLeft: > 0 };

    /// <summary>
    /// Once the manager is completed, his rows are no longer dealt; LoginCalendar uses the same
    /// test for its doors with runes.
    /// </summary>
    static bool IsManager(Hero me) => me.Manager is { IsOpen: true, IsCompleted: false };

    /// <summary>
    /// Room 75 itself is enough. Without a descent, or with one that is not under way, the pattern
    /// fails.
    /// </summary>
    static bool IsNearTheLastRoom(Hero me) => CanEnterLegendaryDungeon(me) && me.Run.Descent is { IsUnderWay: true, Room: >= HomeStretch };

    /// <summary>
    /// Counts from the end of his present action, or from now if that is later, and must exceed an
    /// hour. An action that ends at 22:30 leaves 90 minutes and passes; one that ends at 23:00
    /// leaves exactly an hour and fails.
    /// </summary>
    static bool HasAnHourLeft(Hero me) => me.Realm.Midnight - Math.Max(me.Realm.Now, me.Character.ActionEnd) > Balance.Hour;

    /// <summary>
    /// Two throws must be left because DiceRollsNormal asks for two.
    /// </summary>
    static bool CanThrowDice(Hero me) => me.HasPets && me.Companions.HaveJoined && me.Gambling.ThrowsLeft >= 2;

    /// <summary>
    /// One light dungeon with an enemy left is enough; Any stops at the first.
    /// </summary>
    static bool HasDungeon(Hero me) => DungeonHelper.GetDungeonMapTypes(DungeonCardType.Light).Any(type => me.Dungeons.HasEnemy(new(type)));

    /// <summary>
    /// Two points must be left, in line with the two salvages that SmithSalvageNormal asks for.
    /// </summary>
    static bool HasSmith(Hero me) => me.Character.Level >= Restrictions.BlacksmithUnlockLevel && me.Smith.PointsLeft >= 2;

    /// <summary>
    /// Here the level is tested besides the tally, so wood or stone from elsewhere, such as a door
    /// of the login calendar, does not suffice for a hero without a fortress.
    /// </summary>
    static bool HasGathered(Hero me, TaskType material) => me.Character.Level >= Restrictions.FortressUnlockLevel && HasDone(me, material);

    /// <summary>
    /// Only the phase Open counts; in any other phase of the event no row for it is dealt.
    /// </summary>
    static bool CanEnterLegendaryDungeon(Hero me) =>
        me.Character.Level >= Restrictions.DotMinLevel && me.PhaseOf(CurrentEventType.LegendaryDungeon) == EventPhase.Open;

    /// <summary>
    /// Besides level and open event he needs a guild, so one who has left his guild gets no row for
    /// the lift.
    /// </summary>
    static bool CanRideTheLift(Hero me) => me.Character.Level >= Restrictions.GuildTournamentUnlockLevel && me.Membership.Guild != null
        && me.PhaseOf(CurrentEventType.Hellevator) == EventPhase.Open;
}
