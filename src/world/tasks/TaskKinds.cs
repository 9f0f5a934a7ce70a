using static KestroGames.Varnquist.Models.TaskType;
using Tier = KestroGames.Varnquist.Models.DailyTaskTierType;

namespace KestroGames.PracticeWorld;

/// <summary>All tasks that are handed out. A feature's command reports the deed; its row here does the rest.</summary>
static class TaskKinds
{
    const string Quest = "PlayerAdventureFinished", Arena = "PlayerArenaFight", Move = "PlayerItemMove", Training = "PlayerAttributIncrease";

    /// <summary>Minutes of adventure that a task asks for at most.</summary>
    const int Outing = 30;

    public static IReadOnlyList<TaskKind> All { get; } = [.. InTavern(), .. InTown(), .. InFights(), .. InWorkshops(), .. OnEstates(), .. InEvents()];

    static TaskKind[] InTavern() =>
    [
        new(UseThirstNormal, Quest, Outing * Balance.Minute, Tier.Skippen, Tier.Summer, Tier.EggHunt) { Needs = IsThirsty },
        new(EarnXPAdventure, Quest, level => 15 * Balance.QuestMinuteExperience(level), Tier.XP, Tier.EggHunt) { Needs = IsThirsty },
        new(EarnXpNormal, Quest, level => 20 * Balance.QuestMinuteExperience(level), Tier.XP, Tier.Christmas) { Needs = IsThirsty },
        new(EarnGoldNormal, Quest, level => Coins(level, 15), Tier.Gold, Tier.Christmas) { Needs = IsThirsty },
        .. Enumerable.Range(1, ExpeditionOffer.PlaceCount).Select(place => new TaskKind(AdventureWon.TaskFor(place), "ExpeditionProceed", 1, Tier.EggHunt)
        {
            Needs = me => IsThirsty(me) && me.Settings.PrefersExpeditions && me.Expeditions.Offers is [var first, ..] && first.Places[0] == place,
        }),
        new(SkipAdventures, Quest, 2, Tier.Skippen) { Needs = IsThirsty, CostsMushrooms = true },
        new(DrinkBeerNormal, "PlayerBeerBuy", 1, Tier.Summer, Tier.Christmas) { Needs = me => me.Tavern.Beers < me.Tavern.BeersADay, CostsMushrooms = true },
        new(GamblerWin, "PlayerGambleGold", 1, Tier.Luck, Tier.Gold, Tier.EggHunt),
        new(DiceRollsNormal, "RollDice", 2, Tier.Luck) { Needs = CanThrowDice },
        new(SkipDice, "RollDice", 1, Tier.Luck, Tier.Skippen) { Needs = CanThrowDice, CostsMushrooms = true },
        new(UseToiletNormal, "PlayerToilettLoad", 1, Tier.Witch) { Needs = me => me.Toilet is { Aura: > 0, SacrificesLeft: > 0 } },
    ];

    static TaskKind[] InTown() =>
    [
        new(WheelTurnNormal, "WheelOfFortune", 1, Tier.Luck, Tier.EggHunt, Tier.Christmas) { Needs = me => me.LuckyWheel.TurnsToday == 0 },
        new(CityGuardHours, "PlayerWorkFinished", 1, Tier.Summer) { Needs = HasAnHourLeft },
        new(EarnGoldCityGuard, "PlayerWorkFinished", Balance.WagePerHour, Tier.Gold) { Needs = HasAnHourLeft },
        new(AttributeNormal, Training, 2, Tier.XP, Tier.Honor),
        new(AttributeConst, Training, 1, Tier.PvP),
        new(AttributeLuck, Training, 1, Tier.Luck),
        new(SpentGoldAttributes, Training, level => Coins(level, 10), Tier.Gold),
        new(BuyItemsWeaponShop, Move, 1, Tier.Shopping, Tier.Smith),
        new(BuyItemsMagicShop, Move, 1, Tier.Shopping, Tier.Witch, Tier.Christmas),
        new(SpentGoldShops, Move, level => Coins(level, 10), Tier.Shopping, Tier.Gold),
        new(EarnGoldSell, Move, level => Coins(level, 2), Tier.Shopping, Tier.Gold),
        new(MushroomDealerBuy, "ShopCheckout", 1, Tier.Shopping) { CostsMushrooms = true },
        new(RestockShops, "PlayerNewWares", 1, Tier.Shopping) { CostsMushrooms = true },
    ];

    static TaskKind[] InFights() =>
    [
        new(ArenaFightWin, Arena, 2, Tier.PvP, Tier.Honor, Tier.Summer),
        new(PlayerFightsWinNormal, Arena, 3, Tier.PvP, Tier.PvPNudist),
        new(PlayerFightsWinConsecutive, Arena, 2, Tier.PvP, Tier.Honor),
        new(PlayersFightHigher, Arena, 1, Tier.PvP, Tier.Honor) { Needs = me => me.Character.Level < Restrictions.IdleGameUnlockLevel },
        new(PlayerFightsWinNoBodyArmor, Arena, 1, Tier.PvPNudist, Tier.Summer),
        new(EarnHonorArena, Arena, 50, Tier.Honor, Tier.PvP),
        new(DungeonFightNormal, "PlayerDungeonBattle", 1, Tier.XP) { Needs = HasDungeon },
        new(TrainingDungeonFight, "PlayerDungeonBattle", 1, Tier.XP) { Needs = me => me.Dungeons.HasEnemy(Dungeon.Camp) },
        new(GroupJoinFound, "GroupJoin", 1, Tier.Honor)
        {
            Needs = me => me.Membership.Guild == null && me.Character.Level >= Restrictions.GuildTournamentUnlockLevel,
        },
        new(GroupUpgrade, "GroupSkillIncrease", 1, Tier.Honor) { Needs = me => me.Membership.Guild != null, CostsMushrooms = true },
        new(GroupFightGroupAttackGroupDefenseGroupRaid, "GroupReadyAttack", 1, Tier.Honor) { Needs = me => me.Membership.CanSignUp },
        new(GroupPortalNormal, "GroupPortalBattle", 1, Tier.Honor) { Needs = me => me.Membership is { MayFight: true, Beasts.CanFightDemon: true } },
        new(GroupPetFightNormal, "GroupPetBattle", 1, Tier.XP) { Needs = me => me.Membership.Beasts is { CanFightHydra: true } },
    ];

    static TaskKind[] InWorkshops() =>
    [
        new(SmithSalvageNormal, Move, 2, Tier.Smith) { Needs = HasSmith },
        new(EarnMetal, Move, 1, Tier.Smith) { Needs = HasSmith },
        new(WitchSellNormal, "PlayerWitchSpendItem", 1, Tier.Witch) { Needs = me => me.Witch is { IsOpen: true, KnowsAll: true } },
        new(ArenaManagerBuild, "IdleIncrease", 10, Tier.Gold) { Needs = me => me.Manager is { IsOpen: true, IsCompleted: false } },
        new(ArenaManagerReset, "IdlePrestige", 1, Tier.Gold) { Needs = me => me.Manager.RunesForSacrifice > me.Manager.Runes },
    ];

    static TaskKind[] OnEstates() =>
    [
        new(EarnWood, "FortressGather", level => level, Tier.Fortress) { Needs = me => HasGathered(me, EarnWood) },
        new(EarnStone, "FortressGather", level => level / 2, Tier.Fortress) { Needs = me => HasGathered(me, EarnStone) },
        new(FortressFights, "FortressAttack", 1, Tier.Fortress) { Needs = me => me.Tally.Of(FortressFights) > 0 },
        new(MineGem, "FortressGemstoneFinished", 1, Tier.Fortress) { Needs = me => me.Tally.Of(MineGem) > 0 },
        new(UnderworldHero, "UnderworldAttack", 1, Tier.Underworld) { Needs = me => me.Tally.Of(UnderworldHero) > 0 },
        new(EarnSoulsUnderworld, "UnderworldGather", level => level, Tier.Underworld) { Needs = me => me.Tally.Of(EarnSoulsUnderworld) > 0 },
        new(PetsFeedNormal, "PlayerPetFeed", 1, Tier.Pets) { Needs = me => Breed.AllElements.Any(me.Pets.CanFeed) },
        .. Breed.AllElements.Select(element => new TaskKind(PetsFeedShadow + (int)element, "PlayerPetFeed", 1, Tier.Pets)
        {
            Needs = me => me.Pets.CanFeed(element),
        }),
        new(PetsFightPlayerWin, "PetsPvPFight", 1, Tier.Pets) { Needs = me => me.Pets.Count >= Breed.Elements },
        new(PetsFightPlayer, "PetsPvPFight", 1, Tier.Pets) { Needs = me => me.HasPets },
        new(PetsFightDungeon, "PetsDungeonFight", 1, Tier.Pets) { Needs = me => me.HasPets && !me.Pets.HasExploredAll },
    ];

    static TaskKind[] InEvents() =>
    [
        new(InteractiveDungeonFight, "IADungeonInteract", 3, Tier.LegendaryDungeon) { Needs = CanEnterLegendaryDungeon },
        new(InteractiveDungeonOpenChests, "IADungeonInteract", 2, Tier.LegendaryDungeon) { Needs = CanEnterLegendaryDungeon },
        new(GroupTournamentFights, "GroupTournamentBattle", 5, Tier.Hellevator) { Needs = CanRideTheLift },
        new(SpendGroupTournamentTickets, "GroupTournamentBattle", 5, Tier.Hellevator) { Needs = CanRideTheLift },
        new(GroupTournamentLevelUps, "GroupTournamentBattle", 3, Tier.Hellevator) { Needs = CanRideTheLift },
        new(BuyGroupTournamentSnacks, "GroupTournamentMerchantBuy", 1, Tier.Hellevator) { Needs = CanRideTheLift },
    ];

    static long Coins(int level, int questMinutes) => (long)(questMinutes * Balance.QuestMinuteCoins(level));

    static bool IsThirsty(Hero me) => me.Tavern.Thirst >= Outing * Balance.Minute && HasAnHourLeft(me);

    static bool HasAnHourLeft(Hero me) => me.Realm.Midnight - Math.Max(me.Realm.Now, me.Character.ActionEnd) > Balance.Hour;

    static bool CanThrowDice(Hero me) => me.HasPets && me.Companions.HaveJoined && me.Gambling.ThrowsLeft >= 2;

    static bool HasDungeon(Hero me) => DungeonHelper.GetDungeonMapTypes(DungeonCardType.Light).Any(type => me.Dungeons.HasEnemy(new(type)));

    static bool HasSmith(Hero me) => me.Character.Level >= Restrictions.BlacksmithUnlockLevel && me.Smith.PointsLeft >= 2;

    static bool HasGathered(Hero me, TaskType material) => me.Character.Level >= Restrictions.FortressUnlockLevel && me.Tally.Of(material) > 0;

    static bool CanEnterLegendaryDungeon(Hero me) =>
        me.Character.Level >= Restrictions.DotMinLevel && me.PhaseOf(CurrentEventType.LegendaryDungeon) == EventPhase.Open;

    static bool CanRideTheLift(Hero me) => me.Character.Level >= Restrictions.GuildTournamentUnlockLevel && me.Membership.Guild != null
        && me.PhaseOf(CurrentEventType.Hellevator) == EventPhase.Open;
}
