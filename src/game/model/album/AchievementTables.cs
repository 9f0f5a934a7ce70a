/*
 * Answers two questions about an achievement: which dungeon's progress feeds it, and which number
 * completes it. Achievements.GetStatus looks in Dungeons first and uses the pair it finds to
 * choose the light or shadow progress; an achievement without an entry is worked out there in
 * other ways. Achievements.GetMax passes on GetTarget, whose result has to be in the same unit as
 * that status. An achievement added to Dungeons therefore needs an arm or a range in GetTarget
 * too, since the fallback gives 0. The range arms compare enum values, so reordering
 * AchievementType can silently change which achievements they take in.
 */
using static KestroGames.Varnquist.ScrapbooksModel.AchievementType;

namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>What the achievements ask for.</summary>
public static class AchievementTables
{
    /// <summary>Achievements that a dungeon's progress counts for.</summary>
    public static readonly IReadOnlyDictionary<AchievementType, (DungeonType Dungeon, bool IsShadow)> Dungeons =
        new Dictionary<AchievementType, (DungeonType, bool)>
        {
            // The flag picks the progress table and the dungeon is the key within it, so one
            // dungeon can feed two achievements. DungeonsOdin and DungeonsLoki both name Nordic:
            // with 10 in the light table and 7 in the shadow table, GetStatus gives 10 for the
            // first and 7 for the second, each against a target of 10. Targets differ for a few
            // entries: TowerStoryTeller needs 100, DungeonsTwisterTamer and DungeonsSandstorm
            // 1000. A dungeon that is absent from the progress table counts as 0. Keys are written
            // by index, so a repeated achievement would replace the earlier pair without an error.
            [TowerStoryTeller] = (DungeonType.Tower, false),
            [DungeonsTwisterTamer] = (DungeonType.Twister, true),
            [DungeonsBossOfOsterosB] = (DungeonType.Easteros_B, false),
            [DungeonsShadowPlayer] = (DungeonType.Easteros_B, true),
            [DungeonsAcademicOrders] = (DungeonType.Academy_B, true),
            [DungeonsGoodVsEvil] = (DungeonType.Ring_B, true),
            [DungeonsCommentaryCracker] = (DungeonType.YTDungeon, true),
            [DungeonsOdin] = (DungeonType.Nordic, false),
            [DungeonsLoki] = (DungeonType.Nordic, true),
            [DungeonsZeus] = (DungeonType.Greek, false),
            [DungeonsHades] = (DungeonType.Greek, true),
            [DungeonsTavernBrawler] = (DungeonType.Birthday, false),
            [DungeonsClosingTime] = (DungeonType.Birthday, true),
            [DungeonsDragonAdept] = (DungeonType.Dragons, false),
            [DungeonsChaserOfDragons] = (DungeonType.Dragons, true),
            [DungeonsBrightGhostHunter] = (DungeonType.Horror, false),
            [DungeonsDarkGhostHunter] = (DungeonType.Horror, true),
            [DungeonsLeagueOfIncompetence] = (DungeonType.Superheroes, false),
            [DungeonsLeagueOfVindictiveness] = (DungeonType.Superheroes, true),
            [DungeonsYingDojoMaster] = (DungeonType.Anime, false),
            [DungeonsYangDojoMaster] = (DungeonType.Anime, true),
            [DungeonsUnderstanderOfGiants] = (DungeonType.GiantMonsters, false),
            [DungeonsTamerOfGiants] = (DungeonType.GiantMonsters, true),
            [DungeonsSandstorm] = (DungeonType.Sandstorm, false),
            [DungeonsRetroGamesLight] = (DungeonType.RetroGames, false),
            [DungeonsRetroGamesShadow] = (DungeonType.RetroGames, true),
            [DungeonsKestroServerRoomLight] = (DungeonType.KestroServerRoom, false),
            [DungeonsKestroServerRoomShadow] = (DungeonType.KestroServerRoom, true),
            [DungeonsZombieHunterLight] = (DungeonType.ZombieHunter, false),
            [DungeonsZombieHunterShadow] = (DungeonType.ZombieHunter, true),
            [DungeonsRetroSeriesLight] = (DungeonType.RetroSeries, false),
            [DungeonsRetroSeriesShadow] = (DungeonType.RetroSeries, true),
            [DungeonsKestroMeetingRoomLight] = (DungeonType.KestroMeetingRoom, false),
            [DungeonsKestroMeetingRoomShadow] = (DungeonType.KestroMeetingRoom, true),
        };

    /// <summary>What has to be reached; 0 for achievements that are not counted.</summary>
    public static long GetTarget(AchievementType achievement) => achievement switch
    {
        GamblerRipOfRipOff => 3,
        ForSevenDays => 7,
        DungeonsBossOfOsterosB or DungeonsShadowPlayer or ArenaInvincible or GuildBigSpender or GuildReliable or DungeonsAcademicOrders
            or DungeonsGoodVsEvil or DungeonsCommentaryCracker or DungeonsOdin or DungeonsLoki or DungeonsZeus or DungeonsHades or LivingLegend
            or DungeonsTavernBrawler or DungeonsClosingTime => 10,
        (>= DungeonsDragonAdept and <= DungeonsTamerOfGiants) or (>= DungeonsRetroGamesLight and <= DungeonsKestroMeetingRoomShadow) => 10,
        PetsFattening => 15,
        WheelHeavySpinner or DoorOpener => 20,
        Naturism => 24,
        AlwaysOn => 30,
        DungeonsDarkWanderer or Explorer => 50,
        FortressRaider or TowerStoryTeller or LuckyFellow or FortressMiner or UnderworldDeepMiningMaster or Attributes100Timer => 100,
        DailyRush => 200,
        DungeonsTwisterTamer or SquareEyes or UnderworldHorrorOfHeroes or AttributesAThousandPointsPlan or DungeonsSandstorm => 1000,
        AttributesTenGrand => 10_000,
        UnderworldGoldStorage or UnderworldSoulStorage => 25_000_000,
        _ => 0,
    };
}
