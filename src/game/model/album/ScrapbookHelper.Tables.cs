/*
 * Static tables that tie places in three flag lists to chapters and arrange the chapters into
 * books. Each ScrapbookEncyclopedia takes the length of its list and the places of each chapter,
 * from which it builds the reverse array that CountFound uses. A place must therefore be smaller
 * than that length, and if two chapters claim one place, the one enumerated later gets it.
 * ChapterOrder names joined armour chapters such as WarriorArmor, while ChapterRanges is keyed by
 * the single pieces from ArmorPieces; the range collections link the two. ChapterPreConditions
 * adds unlock rules for some achievement chapters.
 */
using static KestroGames.Varnquist.ScrapbooksModel.AchievementType;
using static KestroGames.Varnquist.ScrapbooksModel.ScrapbookChapterType;

namespace KestroGames.Varnquist.ScrapbooksModel;

// What the server's flags mean. Places that are missing belong to nothing.
public static partial class ScrapbookHelper
{
    /// <summary>
    /// Chapters list achievements by name, and Of turns the names into places, so the written order
    /// is free of the enum's order. Each name belongs in one chapter only, because a place is
    /// counted for a single chapter. The 208 is an upper limit for the reverse array, not the
    /// number of achievements: a shorter flag array is counted as far as it goes. A new achievement
    /// has to be added here as well as to the enum, or its flag adds to no chapter's count. A new
    /// chapter also needs its place in ChapterOrder.
    /// </summary>
    public static ScrapbookEncyclopedia AchievementEncyclopedia { get; } = new(208, new Dictionary<ScrapbookChapterType, IScrapbookRange>
    {
        [AchievementsGeneral] = Of(
            StableDragonRider, Naturism, WheelHeavySpinner, SquareEyes, ArenaInvincible, ScrapbookCollectingMania, LevelFinally18, LevelHero,
            LevelElite, LevelTipOfTheIceberg, LevelSuperhero, LevelEpicSuperhero, ForSevenDays, AlwaysOn, Anniversary, Shroomer, CollectEmAll,
            DailyRush, StNicholas, SecondScreen, DayX, DoorOpener, BirthOfALegend, LivingLegend, Attributes100Timer, AttributesAThousandPointsPlan,
            AttributesTenGrand, LiveStreamViewer),
        [AchievementsTavern] = Of(Globetrotter, GamblerRipOfRipOff, LuckyFellow, Explorer),
        [AchievementsGuild] = Of(GuildReliable, GuildEliteGuild, GuildBigSpender, GuildDehydration),
        [AchievementsDungeons] = Of(
            DungeonsDarkWanderer, TowerStoryTeller, DungeonsShadowWorldCruise, DungeonsTwisterTamer, DungeonsCommentaryCracker, DungeonsDragonAdept,
            DungeonsChaserOfDragons, DungeonsBrightGhostHunter, DungeonsDarkGhostHunter, DungeonsLeagueOfIncompetence,
            DungeonsLeagueOfVindictiveness, DungeonsYingDojoMaster, DungeonsYangDojoMaster, DungeonsTavernBrawler, DungeonsClosingTime,
            DungeonsBossOfOsterosB, DungeonsShadowPlayer, DungeonsAcademicOrders, DungeonsOdin, DungeonsLoki, DungeonsGoodVsEvil, DungeonsZeus,
            DungeonsHades, DungeonsUnderstanderOfGiants, DungeonsTamerOfGiants, DungeonsSandstorm, DungeonsRetroGamesLight, DungeonsRetroGamesShadow,
            DungeonsKestroServerRoomLight, DungeonsKestroServerRoomShadow, DungeonsZombieHunterLight, DungeonsZombieHunterShadow,
            DungeonsRetroSeriesLight, DungeonsRetroSeriesShadow, DungeonsKestroMeetingRoomLight, DungeonsKestroMeetingRoomShadow),
        [AchievementsFortress] = Of(
            FortressRaider, FortressMiner, FortressJeweler, FortressBlackGold, StableMule, FortressKingOfKings, FortressTheCount, FortressTheKing,
            CapaciousPockets),
        [AchievementsEpics] = Of(EpicsFashionConscious, EpicsPurist),
        [AchievementsWitch] = Of(Witchcraft),
        [AchievementsPets] = Of(PetsLover, PetsFattening, PetsAnimalTrainer, PetsShopBoy, PetsCrytozoologist),
        [AchievementsHolyGrail] = Of(HolyGrailLancelot),
        [AchievementsBlacksmith] = Of(BlacksmithSongOfTheBlacksmith, BlacksmithSkyIsTheLimit),
        [AchievementsToilet] = Of(ToiletUrgentNeed),
        [AchievementsIdleGame] = Of(
            IdleGameRuneMillionaire, IdleGameRunesRunesRunes, IdleGameCapitalist, IdleGameStinkingRich, IdleGameRuneMaster, IdleGameRuneEmperor,
            IdleGameArenaManager),
        [AchievementsDoll] = Of(SecondWardrobe),
        [AchievementsCompanion] = Of(EpicCompanions),
        [AchievementsUnderworld] = Of(
            UnderworldSmallCity, UnderworldBigCity, UnderworldMetropolis, UnderworldGoldStorage, UnderworldSoulStorage, UnderworldHorrorOfHeroes,
            UnderworldTop1000Topper, UnderworldTop100Topper, UnderworldSlaughtererOfTheBest, UnderworldOutsourcing, UnderworldDeepMiningMaster),
        [AchievementsGambler] = Of(GamblerDicesFiveOfAKind),
        [AchievementsWheel2] = Of(Wheel2ReinventTheWheel),
    });

    /// <summary>
    /// The dictionary starts as a copy of the armour pieces, and the entries below are added to it.
    /// Places 0 to 171 are each used exactly once, 73 by MonsterAdventure and 99 by the ten
    /// dungeons after it, of which MonsterPyramidsOfMadness has nine. Later chapters are mostly
    /// runs of a start and a length: MonsterHell covers 182 to 191. MonsterYtDungeon joins two
    /// runs, 769 to 778 before 619 to 638. Gaps between runs are deliberate parts of the numbering,
    /// so a start must not be moved to close one. MonsterScrapbookVolume.GetMonsterID depends on
    /// these same places.
    /// </summary>
    public static ScrapbookEncyclopedia CollectionEncyclopedia { get; } = new(4232, new Dictionary<ScrapbookChapterType, IScrapbookRange>(ArmorPieces())
    {
        [MonsterAdventure] = new ScrapbookIndices(0,
            0, 3, 4, 7, 9, 10, 12, 13, 17, 18, 19, 21, 23, 24, 25, 28, 31, 33, 34, 39, 40, 43, 44, 49, 53, 57, 62, 64, 66, 69, 70, 71, 73, 75, 78,
            79, 82, 84, 86, 87, 90, 94, 95, 99, 103, 104, 107, 108, 110, 111, 112, 114, 115, 116, 118, 119, 120, 122, 123, 125, 126, 131, 132, 133,
            137, 141, 144, 147, 151, 154, 156, 161, 168),
        [MonsterDesecratedCatacombs] = new ScrapbookIndices(0, 128, 74, 5, 83, 30, 55, 143, 113, 26, 165),
        [MonsterMinesOfVevuzu] = new ScrapbookIndices(0, 61, 11, 68, 85, 50, 72, 22, 47, 91, 6),
        [MonsterRuinsOfGnark] = new ScrapbookIndices(0, 27, 2, 56, 102, 139, 77, 92, 14, 121, 169),
        [MonsterCutthroatGrotto] = new ScrapbookIndices(0, 130, 150, 93, 106, 45, 38, 140, 46, 136, 171),
        [MonsterEmeraldScaleAltar] = new ScrapbookIndices(0, 8, 149, 35, 152, 16, 63, 160, 117, 159, 170),
        [MonsterToxicTree] = new ScrapbookIndices(0, 127, 32, 76, 80, 88, 15, 52, 29, 109, 166),
        [MonsterMagmaStream] = new ScrapbookIndices(0, 65, 96, 81, 129, 59, 134, 101, 51, 148, 167),
        [MonsterFrostBloodTemple] = new ScrapbookIndices(0, 37, 142, 146, 58, 105, 153, 145, 97, 155, 163),
        [MonsterPyramidsOfMadness] = new ScrapbookIndices(0, 135, 124, 98, 36, 67, 48, 89, 41, 54),
        [MonsterBlackSkullFortress] = new ScrapbookIndices(0, 100, 1, 42, 20, 60, 162, 138, 158, 157, 164),
        [MonsterCircusOfTerror] = new ScrapbookRange(172, 10),
        [MonsterHell] = new ScrapbookRange(182, 10),
        [MonsterRaid] = new ScrapbookRange(192, 50),
        [Monster13ThFloor] = new ScrapbookRange(242, 10),
        [Monster13ThFloorB] = new ScrapbookRange(252, 10),
        [MonsterDragons] = new ScrapbookRange(262, 10),
        [MonsterHorror] = new ScrapbookRange(272, 10),
        [MonsterSuperheroes] = new ScrapbookRange(282, 10),
        [MonsterAnime] = new ScrapbookRange(292, 10),
        [MonsterGiantMonsters] = new ScrapbookRange(302, 10),
        [MonsterTrainingCamp] = new ScrapbookRange(312, 10),
        [MonsterRetroGames] = new ScrapbookRange(322, 10),
        [MonsterKestroServerRoom] = new ScrapbookRange(332, 10),
        [MonsterZombieHunter] = new ScrapbookRange(342, 10),
        [MonsterRetroSeries] = new ScrapbookRange(352, 10),
        [MonsterKestroMeetingRoom] = new ScrapbookRange(362, 10),
        [MonsterTower] = new ScrapbookRange(399, 100),
        [MonsterPortal] = new ScrapbookRange(499, 100),
        [MonsterYtDungeon] = new ScrapbookRanges(0).AddRange(769, 10).AddRange(619, 20),
        [MonsterEasteros] = new ScrapbookRange(599, 10),
        [MonsterEasterosB] = new ScrapbookRange(609, 10),
        [MonsterAcademy] = new ScrapbookRange(699, 10),
        [MonsterAcademyB] = new ScrapbookRange(709, 10),
        [MonsterBirthday] = new ScrapbookRange(719, 10),
        [MonsterRing] = new ScrapbookRange(749, 10),
        [MonsterRingB] = new ScrapbookRange(759, 10),
        [MonsterNordic] = new ScrapbookRange(779, 10),
        [MonsterGreek] = new ScrapbookRange(789, 10),
        [Necklaces] = new ScrapbookRange(800, 105),
        [NecklacesEpic] = new ScrapbookRange(1010, 20),
        [Rings] = new ScrapbookRange(1050, 80),
        [RingsEpic] = new ScrapbookRange(1210, 20),
        [Talismans] = new ScrapbookRange(1250, 37),
        [TalismansEpic] = new ScrapbookRange(1324, 20),
        [WarriorWeapons] = new ScrapbookRange(1364, 150),
        [WarriorWeaponsEpic] = new ScrapbookRange(1664, 20),
        [Shields] = new ScrapbookRange(1704, 50),
        [ShieldsEpic] = new ScrapbookRange(1804, 20),
        [MageWeapons] = new ScrapbookRange(2544, 50),
        [MageWeaponsEpic] = new ScrapbookRange(2644, 20),
        [ScoutWeapons] = new ScrapbookRange(3384, 50),
        [ScoutWeaponsEpic] = new ScrapbookRange(3484, 20),
    }, new Dictionary<ScrapbookChapterType, ScrapbookRangeCollection>
    {
        [WarriorArmor] = new(WarriorClothes, WarriorShoes, WarriorGloves, WarriorHelmets, WarriorBelts),
        [WarriorArmorEpic] = new(WarriorClothesEpic, WarriorShoesEpic, WarriorGlovesEpic, WarriorHelmetsEpic, WarriorBeltsEpic),
        [MageArmor] = new(MageClothes, MageShoes, MageGloves, MageHelmets, MageBelts),
        [MageArmorEpic] = new(MageClothesEpic, MageShoesEpic, MageGlovesEpic, MageHelmetsEpic, MageBeltsEpic),
        [ScoutArmor] = new(ScoutClothes, ScoutShoes, ScoutGloves, ScoutHelmets, ScoutBelts),
        [ScoutArmorEpic] = new(ScoutClothesEpic, ScoutShoesEpic, ScoutGlovesEpic, ScoutHelmetsEpic, ScoutBeltsEpic),
    });

    /// <summary>
    /// The numbers are set ids for AddSet, not places in the list of 383 flags. Four chapters join
    /// two sets and four have one, and each id from 100 to 111 appears once. Because places come
    /// from sets, ItemScrapbookVolume asks ScrapbookLegendarySetRange.GetItem for the item instead
    /// of subtracting a start as it does for other chapters. A new chapter must also lie between
    /// LegendariesWizard and LegendariesHoliday in the enum for IsLegendary to accept it, and it
    /// needs an entry in ChapterOrder.
    /// </summary>
    public static ScrapbookEncyclopedia LegendaryEncyclopedia { get; } = new(383, new Dictionary<ScrapbookChapterType, IScrapbookRange>
    {
        [LegendariesTreat] = new ScrapbookLegendarySetRange().AddSet(100).AddSet(104),
        [LegendariesVevuzu] = new ScrapbookLegendarySetRange().AddSet(101).AddSet(105),
        [LegendariesWizard] = new ScrapbookLegendarySetRange().AddSet(102).AddSet(106),
        [LegendariesBirthday] = new ScrapbookLegendarySetRange().AddSet(103).AddSet(107),
        [LegendariesMmo] = new ScrapbookLegendarySetRange().AddSet(108),
        [LegendariesCthulhu] = new ScrapbookLegendarySetRange().AddSet(109),
        [LegendariesDragonTemple] = new ScrapbookLegendarySetRange().AddSet(110),
        [LegendariesHoliday] = new ScrapbookLegendarySetRange().AddSet(111),
    });

    /// <summary>
    /// Must stay below the three encyclopedias: static initializers run in the order of the text,
    /// so placed above them it would store nulls. There is no entry for
    /// ScrapbookEncyclopediaType.None, and looking it up with the indexer throws.
    /// </summary>
    public static IReadOnlyDictionary<ScrapbookEncyclopediaType, ScrapbookEncyclopedia> Encyclopedias { get; } =
        new Dictionary<ScrapbookEncyclopediaType, ScrapbookEncyclopedia>
        {
            [ScrapbookEncyclopediaType.Achievements] = AchievementEncyclopedia,
            [ScrapbookEncyclopediaType.Collection] = CollectionEncyclopedia,
            [ScrapbookEncyclopediaType.Legendaries] = LegendaryEncyclopedia,
        };

    /// <summary>The chapters of each book.</summary>
    public static IReadOnlyDictionary<ScrapbookVolumeType, ScrapbookChapterType[]> ChapterOrder { get; } =
        new Dictionary<ScrapbookVolumeType, ScrapbookChapterType[]>
        {
            [ScrapbookVolumeType.Achievement] =
        [
            AchievementsGeneral, AchievementsTavern, AchievementsGuild, AchievementsDungeons, AchievementsFortress, AchievementsEpics,
            AchievementsWitch, AchievementsPets, AchievementsHolyGrail, AchievementsBlacksmith, AchievementsToilet, AchievementsIdleGame,
            AchievementsDoll, AchievementsCompanion, AchievementsUnderworld, AchievementsGambler, AchievementsWheel2,
        ],
            [ScrapbookVolumeType.Monster] =
        [
            MonsterAdventure, MonsterTrainingCamp, MonsterDesecratedCatacombs, MonsterMinesOfVevuzu, MonsterRuinsOfGnark, MonsterCutthroatGrotto,
            MonsterEmeraldScaleAltar, MonsterToxicTree, MonsterMagmaStream, MonsterFrostBloodTemple, MonsterPyramidsOfMadness,
            MonsterBlackSkullFortress, MonsterCircusOfTerror, MonsterHell, MonsterDragons, MonsterHorror, Monster13ThFloor, MonsterSuperheroes,
            MonsterAcademy, MonsterRing, MonsterEasteros, MonsterAnime, MonsterBirthday, MonsterEasterosB, MonsterAcademyB, MonsterNordic,
            MonsterRingB, Monster13ThFloorB, MonsterGreek, MonsterGiantMonsters, MonsterRetroGames, MonsterKestroServerRoom, MonsterZombieHunter,
            MonsterRetroSeries, MonsterKestroMeetingRoom, MonsterPortal, MonsterTower, MonsterYtDungeon, MonsterRaid,
        ],
            [ScrapbookVolumeType.Legendary] =
        [
            LegendariesWizard, LegendariesBirthday, LegendariesTreat, LegendariesVevuzu, LegendariesMmo, LegendariesCthulhu, LegendariesDragonTemple,
            LegendariesHoliday,
        ],
            [ScrapbookVolumeType.Weapons] =
        [
            WarriorWeapons, ScoutWeapons, MageWeapons, Shields, WarriorWeaponsEpic, ScoutWeaponsEpic, MageWeaponsEpic, ShieldsEpic,
        ],
            [ScrapbookVolumeType.Armors] =
        [
            WarriorArmor, ScoutArmor, MageArmor, WarriorArmorEpic, ScoutArmorEpic, MageArmorEpic,
        ],
            [ScrapbookVolumeType.Accessories] =
        [
            Necklaces, Rings, Talismans, NecklacesEpic, RingsEpic, TalismansEpic,
        ],
        };

    /// <summary>What opens a chapter; the others are always open.</summary>
    public static IReadOnlyDictionary<ScrapbookChapterType, Ruleset> ChapterPreConditions { get; } = new Dictionary<ScrapbookChapterType, Ruleset>
    {
        [AchievementsDungeons] = Rulesets.DungeonUnlock,
        [AchievementsFortress] = Rulesets.FortressUnlock,
        [AchievementsEpics] = Rulesets.EpicsUnlock,
        [AchievementsWitch] = Rulesets.WitchUnlock,
        [AchievementsPets] = Rulesets.PetsUnlock,
        [AchievementsHolyGrail] = Rulesets.HolyGrailUnlock,
        [AchievementsBlacksmith] = Rulesets.BlacksmithUnlock,
        [AchievementsToilet] = Rulesets.ToiletUnlock,
        [AchievementsIdleGame] = Rulesets.ArenaManagerUnlock,
        [AchievementsDoll] = Rulesets.DollUnlock,
        [AchievementsCompanion] = Rulesets.CompanionUnlock,
        [AchievementsUnderworld] = Rulesets.UnderworldUnlock,
        [AchievementsGambler] = Rulesets.DiceGameUnlock,
        [AchievementsWheel2] = Rulesets.Wheel2Unlock,
    };

    /// <summary>Clothes, shoes, gloves, helmets and belts of each class: 50 normal pieces and two runs of nine epic ones.</summary>
    static Dictionary<ScrapbookChapterType, IScrapbookRange> ArmorPieces()
    {
        // Each kind of armour takes a block of 140 places: normal pieces at 0 to 49, epic ones
        // within 100 to 119, the rest unused. Five blocks make 700, so the warriors' armour from
        // 1844 ends just before 2544, where MageWeapons begins.
        const int piecesPerClass = 5, pieceLength = 140;
        // Filled by index, so a chapter computed twice would replace its range instead of
        // throwing.
        var ranges = new Dictionary<ScrapbookChapterType, IScrapbookRange>();
        // Pairs the first armour chapter of a class with the place of its first piece. The starts
        // are written out because the weapons of mages and scouts lie between the classes.
        foreach (var (first, start) in new[] { (WarriorClothes, 1844), (MageClothes, 2684), (ScoutClothes, 3524) })
        {
            // Counts through the kinds in enum order: clothes, shoes, gloves, helmets, belts.
            for (int piece = 0; piece < piecesPerClass; piece++)
            {
                // For the mages' gloves, piece 2, this is 2684 + 140 * 2 = 2964, so the normal
                // pieces fill 2964 to 3013.
                int normal = start + pieceLength * piece;
                // The same gloves have their epic pieces from 3064. The highest block, the scouts'
                // belts, starts its epic pieces at 4184 and ends them at 4203, below the list's
                // 4232 places.
                int epic = start + pieceLength * piece + 100;
                // Adding to the enum value relies on the five normal chapters being consecutive.
                // Their order must match that of the item types, or ToItemType would name another
                // kind than the range holds.
                ranges[first + piece] = new ScrapbookRange(normal, 50);
                // The epic chapter lies five values after the normal one of its kind. Its runs
                // cover offsets 0 to 8 and 11 to 19, which makes 18 pieces and skips offsets 9 and
                // 10; for the mages' gloves these are 3064 to 3072 and 3075 to 3083.
                ranges[first + piecesPerClass + piece] = new ScrapbookRanges(epic).AddRange(epic, 9).AddRange(epic + 11, 9);
            }
        }
        // Holds 30 entries: three classes, five kinds, normal and epic. The caller adds its own by
        // index, so a chapter named in both would keep the caller's range.
        return ranges;
    }

    /// <summary>
    /// ToIndex subtracts one from the enum value, so value 1 becomes place 0. The places are kept
    /// in the order of the arguments.
    /// </summary>
    static ScrapbookIndices Of(params AchievementType[] achievements) => new(0, [.. achievements.Select(achievement => achievement.ToIndex())]);
}
