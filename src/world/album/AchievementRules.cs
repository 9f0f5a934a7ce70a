/*
 * Measures how far a hero has come with an achievement, as a number. Achievements.ProgressOf asks
 * Of for the measure of a type and runs it on the hero; Review then compares the result with the
 * target, or with 1 if that is greater. Of looks first in the dungeon table, then among the
 * counted types, then in the rules, and the first hit wins. The rules are put together from small
 * makers such as When, Sum and Daily. They read the hero's present state, so a result can fall
 * again; what was once reached is kept in Achievements.Finished.
 */
using static KestroGames.Varnquist.ScrapbooksModel.AchievementType;

namespace KestroGames.PracticeWorld;

/// <summary>
/// How far a hero has come with each achievement, read from what is stored of him. One without a target is reached at 1.
/// What no state tells is counted where it happens, by <see cref="Achievements.Count"/>.
/// </summary>
static class AchievementRules
{
    /// <summary>
    /// DeepMine caps each of the two mines on its own, so that one cannot make up for the other: a
    /// gem mine at 70 and a gold pit at 30 give 50 + 30 = 80, and 100 is the most.
    /// </summary>
    const int MuleSlots = 10, EliteGuilds = 3, BeersOfDehydration = 10, PetsOfAShop = 10, December = 12, DeepMine = 50;

    /// <summary>
    /// Types that share a measure, such as the three on HighestAttribute, can differ only by their
    /// targets. A key written twice would raise no error here: the later rule replaces the earlier.
    /// Rules on Levels.Min() ask for the lowest building, so a single one at 4 holds back a rule
    /// that wants 5. Naturism counts whole hours, because the division drops the rest, and
    /// NakedSince must be tested for 0 first, or a dressed hero would count from time 0.
    /// </summary>
    static readonly Dictionary<AchievementType, Func<Hero, long>> rules = new()
    {
        [LevelFinally18] = Level(18),
        [LevelHero] = Level(50),
        [LevelElite] = Level(100),
        [LevelTipOfTheIceberg] = Level(200),
        [LevelSuperhero] = Level(300),
        [LevelEpicSuperhero] = Level(400),
        [Attributes100Timer] = HighestAttribute,
        [AttributesAThousandPointsPlan] = HighestAttribute,
        [AttributesTenGrand] = HighestAttribute,

        [ForSevenDays] = me => me.Achievements.DaysRunning,
        [AlwaysOn] = me => me.Achievements.DaysRunning,
        [Anniversary] = When(me => IsAnniversary(Date(me), of: DateTime.UnixEpoch.AddDays(GameConfig.StartOf(me.World)))),
        [StNicholas] = When(me => Date(me) is { Month: December, Day: 6 }),
        [DayX] = When(me => Date(me) is { Day: 13, DayOfWeek: DayOfWeek.Friday }),
        [DoorOpener] = me => Date(me).Month == December ? me.LoginCalendar.Opened : 0,
        [LiveStreamViewer] = When(_ => StreamingService.IsLive),
        [SecondScreen] = When(me => me.Achievements is { WasOnPhone: true, WasOnComputer: true }),

        [Globetrotter] = When(me => AdventurePlaces.All.All(place => me.Tally.Of(AdventureWon.TaskFor(place)) > 0)),
        [ArenaInvincible] = Daily(TaskType.ArenaFightWin),
        [WheelHeavySpinner] = Daily(TaskType.WheelTurnNormal),
        [Wheel2ReinventTheWheel] = When(me => me.LuckyWheel.IsSecond),
        [StableDragonRider] = When(me => me.Character.Mount == StableMounts.Tiers.Max(mount => mount.Tier)),
        [ToiletUrgentNeed] = When(me => me.Toilet.Aura > 1 || me.Toilet.Mana >= me.Toilet.Tank),
        [Witchcraft] = When(me => me.Witch.KnowsAll),
        [BlacksmithSongOfTheBlacksmith] = Sum(TaskType.SmithSalvageNormal),
        [BlacksmithSkyIsTheLimit] = When(me => Owned(me).Any(item => item.UpgradeLevel >= Blacksmith.MaxUpgradeLevel)),

        [Naturism] = me => me.Achievements.NakedSince == 0 ? 0 : (me.Realm.Now - me.Achievements.NakedSince) / Balance.Hour,
        [CollectEmAll] = When(me => me.Bags.IsFull),
        [StableMule] = When(me => me.Bags.Backpack.Length >= MuleSlots),
        [CapaciousPockets] = When(me => me.Fortress.LevelOf(BuildingType.Treasury) >= FortressBalance.TopLevelOf(BuildingType.Treasury)),
        [EpicsPurist] = When(me => IsDressed(me.Bags.Worn, me.Character.Class, IsEpic)),
        [EpicsFashionConscious] = When(me => Slots(me.Character.Class).All(slot => Owned(me).Any(item => item.Type == slot.Type && IsEpic(item)))),
        [SecondWardrobe] = When(me => me.Bags.Doll is { } doll && IsDressed(doll, me.Character.Class, _ => true)),
        [EpicCompanions] = When(me => me.Companions.HaveJoined && me.Companions.Worn.All(worn => IsDressed(worn, Class.Mage, IsEpic))),

        [ScrapbookCollectingMania] = When(me => me.Album.Found.Count >= AlbumPlaces.Collection.Count),
        [HolyGrailLancelot] = When(me => me.Unlocks.Has(UnlockType.HolyGrail)),
        [BirthOfALegend] = me => me.Album.Legendaries.Count,
        [LivingLegend] = me => me.Album.Legendaries.Count,

        [DungeonsDarkWanderer] = me => Floors(me, Dungeon.Portal),
        [DungeonsShadowWorldCruise] = When(me => me.Unlocks.Found.Any(unlock => unlock.Type == UnlockType.ShadowDungeon)),

        [GuildReliable] = Sum(TaskType.GroupFightGroupAttackGroupDefenseGroupRaid),
        [GuildBigSpender] = Sum(TaskType.GroupUpgrade),
        [GuildEliteGuild] = When(me => me.Realm.Population(me.World).Guilds.Take(EliteGuilds).Any(guild => guild.Name == Contender.GuildOf(me))),
        [GuildDehydration] = When(me => Daily(TaskType.DrinkBeerNormal)(me) >= BeersOfDehydration && Contender.GuildOf(me) != ""),

        [FortressTheCount] = When(me => me.Fortress.Levels.Min() >= 5),
        [FortressTheKing] = When(me => me.Fortress.Levels.Min() >= 10),
        [FortressKingOfKings] = When(me => me.Fortress.Level > 0 && FortressRanks.Of(me.Realm, me.World, me.Fortress.Honor) == 1),
        [FortressBlackGold] = When(me => me.Fortress.Level > 0 && me.Purse.Wood >= me.Fortress.WoodRoom && me.Purse.Stone >= me.Fortress.StoneRoom),
        [FortressMiner] = Sum(TaskType.MineGem),
        [UnderworldSmallCity] = When(me => me.Underworld.Levels.Min() >= 5),
        [UnderworldBigCity] = When(me => me.Underworld.Levels.Min() >= 10),
        [UnderworldMetropolis] = When(me => me.Underworld.Levels.Min() >= 15),
        [UnderworldGoldStorage] = me => me.Underworld.Stockpile.Amounts[Underworld.GoldPile] / Resources.CoinsPerGold,
        [UnderworldSoulStorage] = me => me.Purse.Souls,
        [UnderworldOutsourcing] = When(me => me.Tally.Of(TaskType.EarnGoldGoldMine) > 0),
        [UnderworldDeepMiningMaster] = me =>
            Math.Min(DeepMine, me.Fortress.LevelOf(BuildingType.GemMine)) + Math.Min(DeepMine, me.Underworld.LevelOf(UnderworldBuildingType.GoldPit)),
        [UnderworldHorrorOfHeroes] = Sum(TaskType.UnderworldHero),
        [PetsShopBoy] = When(me => me.Pets.Count >= PetsOfAShop),
        [PetsLover] = When(me => me.Pets.Count >= Breed.Count),
        [PetsCrytozoologist] = When(me => Breed.AllElements.Any(element => me.Pets.LevelsOf(element).All(level => level > 0))),
        [PetsAnimalTrainer] = Sum(TaskType.PetsFightPlayerWin),
        [PetsFattening] = Sum(TaskType.PetsFeedNormal),
        [IdleGameRuneMillionaire] = Runes(1e6),
        [IdleGameRunesRunesRunes] = Runes(1e12),
        [IdleGameCapitalist] = Runes(1e18),
        [IdleGameStinkingRich] = Runes(1e24),
        [IdleGameRuneMaster] = Runes(1e33),
        [IdleGameRuneEmperor] = When(me => me.Manager.IsCompleted),
        [IdleGameArenaManager] = When(me => me.Manager.Businesses.All(business => business.Level > 0)),
    };

    /// <summary>
    /// Progress of these is the number kept in Achievements.Counts, which Count and CountRunning
    /// change. A type that is counted but listed neither here nor in the rules has no progress,
    /// since Of gives null for it unless it is a dungeon's.
    /// </summary>
    static readonly AchievementType[] counted =
    [
        Explorer, LuckyFellow, Shroomer, SquareEyes, DailyRush, GamblerRipOfRipOff, GamblerDicesFiveOfAKind, FortressRaider, FortressJeweler,
        UnderworldSlaughtererOfTheBest, UnderworldTop100Topper, UnderworldTop1000Topper,
    ];

    /// <summary>Null for one that nobody can earn.</summary>
    public static Func<Hero, long>? Of(AchievementType type) => AchievementTables.Dungeons.TryGetValue(type, out var place)
        ? me => Floors(me, new(place.Dungeon, place.IsShadow))
        : counted.Contains(type) ? me => me.Achievements.Counts.GetValueOrDefault(type)
        : rules.GetValueOrDefault(type);

    /// <summary>
    /// Turns a yes or no into 1 or 0, which fits a target of 1 or none at all. With a higher target
    /// such a rule could not be reached.
    /// </summary>
    static Func<Hero, long> When(Func<Hero, bool> holds) => me => holds(me) ? 1 : 0;
    /// <summary>
    /// Gives no partial progress: at level 49 Level(50) is still 0.
    /// </summary>
    static Func<Hero, long> Level(int level) => When(me => me.Character.Level >= level);
    /// <summary>
    /// The bound is a double because 1e24 and 1e33 lie far beyond the range of a long.
    /// </summary>
    static Func<Hero, long> Runes(double least) => When(me => me.Manager.Runes >= least);

    /// <summary>
    /// Reads the Tally and not Achievements.Today, so the clearing in NewDay does not touch it.
    /// </summary>
    static Func<Hero, long> Sum(TaskType deed) => me => me.Tally.Of(deed);
    /// <summary>
    /// Achievements.Today is filled by Hear and emptied by NewDay, so the target has to be met, and
    /// seen by Review, within one day. A deed not yet done counts 0.
    /// </summary>
    static Func<Hero, long> Daily(TaskType deed) => me => me.Achievements.Today.GetValueOrDefault(deed);

    /// <summary>
    /// The single best attribute counts, not the sum of them.
    /// </summary>
    static long HighestAttribute(Hero me) => me.Figures.Total.Max();
    /// <summary>
    /// A negative number of floors counts as 0.
    /// </summary>
    static long Floors(Hero me, Dungeon dungeon) => Math.Max(0, me.Dungeons.FloorsWon(dungeon));

    /// <summary>
    /// Takes the day from the realm, so the rules on dates follow the same day count as Review.
    /// </summary>
    static DateTime Date(Hero me) => Calendar.DateOf(me.Realm.Today);
    /// <summary>
    /// The first day itself does not count, as day must be later than of; the earliest hit is one
    /// year on.
    /// </summary>
    static bool IsAnniversary(DateTime day, DateTime of) => day > of && (day.Month, day.Day) == (of.Month, of.Day);

    /// <summary>
    /// Legendary items pass too, so they never spoil a set that must be epic.
    /// </summary>
    static bool IsEpic(Item item) => item.IsEpic || item.IsLegendary;
    /// <summary>
    /// A hero without a doll adds nothing, and OfType drops the empty slots, so callers get no
    /// nulls. What the companions wear is not included.
    /// </summary>
    static IEnumerable<Item> Owned(Hero me) => me.Bags.Worn.Concat(me.Bags.Backpack).Concat(me.Bags.Doll ?? []).OfType<Item>();

    /// <summary>
    /// Pairs each slot's index in the worn array with the type that this class wears there. Slots
    /// of type None are left out, so no class is asked to fill a place it cannot use.
    /// </summary>
    static IEnumerable<(int Index, ItemType Type)> Slots(Class wearer) =>
        Enumerable.Range(0, Bags.WornSlots).Select(slot => (slot, Type: Bags.WornType(slot, wearer))).Where(slot => slot.Type != ItemType.None);

    /// <summary>
    /// One empty slot is enough to fail. The array must be laid out like the hero's own worn slots,
    /// since it is read by their index.
    /// </summary>
    static bool IsDressed(Item?[] worn, Class wearer, Func<Item, bool> suits) => Slots(wearer).All(slot => worn[slot.Index] is { } item && suits(item));
}
