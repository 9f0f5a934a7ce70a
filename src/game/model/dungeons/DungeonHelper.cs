/*
 * Answers which dungeons stand on the map, which key opens them, how many levels they have and
 * what state they are in, and builds their titles. One table feeds the map list, both key lookups
 * and the order lookup, so a dungeon added there appears in all of them. States come from the game
 * model on each call: the level done is looked up, compared with the maximum and turned into a
 * state, and a world's state is then folded from those of its dungeons. Nothing here changes the
 * model.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The fixed tables of the dungeons, and in which state each stands.</summary>
public static class DungeonHelper
{
    /// <summary>
    /// The slots are the order number, the name, the separator, the level and the maximum level.
    /// </summary>
    const string NumberedTitle = "{0}. {1}{2}{3}/{4}";
    const string PortalTitle = "dungeon_enemy_title_portal_single";

    /// <summary>Unlocks of the tower and the single portal, which are not on the map.</summary>
    const int TowerKey = 15, PortalKey = 18;

    /// <summary>The dungeons on the map of the light and the shadow world: place on the map, key in either world.</summary>
    static readonly (DungeonType Type, int Order, int LightKey, int ShadowKey)[] map =
    [
        (DungeonType.DesecratedCatacombs, 1, 1, 51),
        (DungeonType.MinesOfVevuzu, 2, 2, 52),
        (DungeonType.RuinsOfGnark, 3, 3, 53),
        (DungeonType.CutthroatGrotto, 4, 4, 54),
        (DungeonType.EmeraldScaleAltar, 5, 5, 55),
        (DungeonType.ToxicTree, 6, 6, 56),
        (DungeonType.MagmaStream, 7, 7, 57),
        (DungeonType.FrostBloodTemple, 8, 8, 58),
        (DungeonType.PyramidsOfMadness, 9, 9, 59),
        (DungeonType.BlackSkullFortress, 10, 10, 60),
        (DungeonType.CircusOfTerror, 11, 14, 61),
        (DungeonType.Hell, 12, 12, 62),
        (DungeonType._13thFloor, 15, 13, 63),
        (DungeonType.Easteros, 19, 11, 64),
        (DungeonType.Academy, 17, 16, 66),
        (DungeonType.Ring, 18, 17, 67),
        (DungeonType.Nordic, 24, 19, 69),
        (DungeonType.Greek, 27, 22, 70),
        (DungeonType.Birthday, 21, 23, 71),
        (DungeonType.Dragons, 13, 24, 72),
        (DungeonType.Horror, 14, 25, 73),
        (DungeonType.Superheroes, 16, 26, 74),
        (DungeonType.Anime, 20, 27, 75),
        (DungeonType.GiantMonsters, 28, 28, 76),
        (DungeonType.Easteros_B, 22, 29, 77),
        (DungeonType.Academy_B, 23, 43, 78),
        (DungeonType.Ring_B, 25, 44, 79),
        (DungeonType._13thFloor_B, 26, 45, 80),
        (DungeonType.RetroGames, 29, 46, 81),
        (DungeonType.KestroServerRoom, 30, 47, 82),
        (DungeonType.ZombieHunter, 31, 48, 83),
        (DungeonType.RetroSeries, 32, 49, 84),
        (DungeonType.KestroMeetingRoom, 33, 50, 85),
    ];

    /// <summary>
    /// Static fields are initialised from top to bottom, so this line and the lookups below must
    /// stay after the table; placed above it they would read null.
    /// </summary>
    static readonly DungeonType[] mapTypes = [.. map.Select(dungeon => dungeon.Type)];
    static readonly DungeonType[] trainingCampMapTypes = [DungeonType.TrainingCamp];

    /// <summary>
    /// ToDictionary throws on a repeated key, so listing a dungeon twice in the table would make
    /// the first use of this class fail.
    /// </summary>
    public static IReadOnlyDictionary<DungeonType, int> LightWorldKeys { get; } = map.ToDictionary(dungeon => dungeon.Type, dungeon => dungeon.LightKey);
    public static IReadOnlyDictionary<DungeonType, int> ShadowWorldKeys { get; } = map.ToDictionary(dungeon => dungeon.Type, dungeon => dungeon.ShadowKey);
    /// <summary>
    /// DungeonTypeExtension reads this to tell whether a dungeon is on the map, and GetMaxLevel
    /// relies on that answer in turn.
    /// </summary>
    internal static IReadOnlyDictionary<DungeonType, int> Orders { get; } = map.ToDictionary(dungeon => dungeon.Type, dungeon => dungeon.Order);

    /// <summary>
    /// Light and shadow share one array in the sequence of the table, which is not sorted by Order:
    /// Easteros (19) comes before Academy (17).
    /// </summary>
    public static IReadOnlyList<DungeonType> GetDungeonMapTypes(DungeonCardType card) => card switch
    {
        DungeonCardType.Light or DungeonCardType.Shadow => mapTypes,
        DungeonCardType.TrainingCamp => trainingCampMapTypes,
        _ => [],
    };

    /// <summary>
    /// A dungeon that is neither named here nor on the map gets 0, which GetDungeonState takes as
    /// having no upper limit.
    /// </summary>
    public static int GetMaxLevel(DungeonType type, bool isShadow) => type switch
    {
        DungeonType.Tower => isShadow ? 1000 : 100,
        DungeonType.SinglePortal => isShadow ? 30 : 50,
        DungeonType.Sandstorm => 1000,
        DungeonType.TrainingCamp => 10,
        _ => type.IsOnLightShadowMap() ? 10 : 0,
    };

    /// <summary>
    /// The cast does not check the number; one that matches no dungeon falls through to 0.
    /// </summary>
    public static int GetMaxLevel(int type, bool isShadow) => GetMaxLevel((DungeonType)type, isShadow);

    /// <summary>
    /// Without progress data the result is -1, the same value as a closed dungeon, so
    /// GetDungeonState reports Closed until the data is there.
    /// </summary>
    public static int GetDungeonLevel(GameModel model, DungeonType type, bool isShadow)
    {
        var progress = isShadow ? model.Dungeons.DungeonProgressShadow : model.Dungeons.DungeonProgressLight;
        if (progress.TryGetValue(type, out int level)) return level;
        Log.Warning($"No progress data for dungeon type {type}");
        return -1;
    }

    /// <summary>
    /// The level counts levels done, so with a maximum of 10, level 9 is Open and 10 is Done. A
    /// maximum below 1 keeps every level from 0 up Open.
    /// </summary>
    public static DungeonState GetDungeonState(int level, int maxLevel) => level switch
    {
        <= -2 => DungeonState.ComingSoon,
        -1 => DungeonState.Closed,
        _ => maxLevel < 1 || level < maxLevel ? DungeonState.Open : DungeonState.Done,
    };

    /// <summary>
    /// The portal and the tower of the light world bring their own state, since more than the level
    /// decides it. Their shadow versions go through level and maximum like the rest.
    /// </summary>
    public static DungeonState GetDungeonState(GameModel model, DungeonType type, bool isShadow) => (type, isShadow) switch
    {
        (DungeonType.SinglePortal, false) => model.Dungeons.PortalState,
        (DungeonType.Tower, false) => model.Towers.Own.State,
        _ => GetDungeonState(GetDungeonLevel(model, type, isShadow), GetMaxLevel(type, isShadow)),
    };

    public static DungeonState GetDungeonState(GameModel model, int type, bool isShadow) => GetDungeonState(model, (DungeonType)type, isShadow);

    /// <summary>
    /// A card with a map is judged by all its dungeons, a card for one dungeon by that dungeon;
    /// None and unlisted values give DungeonState.None.
    /// </summary>
    public static DungeonState GetWorldState(GameModel model, DungeonCardType worldType)
    {
        return worldType switch
        {
            DungeonCardType.Light => OfMap(isShadow: false),
            DungeonCardType.Shadow => OfMap(isShadow: true),
            DungeonCardType.SinglePortal => GetDungeonState(model, DungeonType.SinglePortal, isShadow: false),
            DungeonCardType.Tower => GetDungeonState(model, DungeonType.Tower, isShadow: false),
            DungeonCardType.Twister => GetDungeonState(model, DungeonType.Twister, isShadow: true),
            DungeonCardType.YTDungeon => GetDungeonState(model, DungeonType.YTDungeon, isShadow: true),
            DungeonCardType.TrainingCamp => GetDungeonState(model, DungeonType.TrainingCamp, isShadow: false),
            DungeonCardType.Sandstorm => GetDungeonState(model, DungeonType.Sandstorm, isShadow: false),
            _ => DungeonState.None,
        };

        // Any mixture counts as Open: with 32 dungeons done and one closed, neither the test for
        // Done nor the one for Closed holds.
        DungeonState OfMap(bool isShadow) => IsWorldInState(model, DungeonState.Done, isShadow) ? DungeonState.Done
            : IsWorldInState(model, DungeonState.Closed, isShadow) ? DungeonState.Closed : DungeonState.Open;
    }

    /// <summary>Whether every dungeon of a world is open, done or closed. One that is not available spoils nothing.</summary>
    public static bool IsWorldInState(GameModel model, DungeonState state, bool isShadow)
    {
        // States are first reduced to open, closed or done, so ComingSoon matches Closed. A state
        // without an arm of its own becomes the one asked for and so passes the test.
        return Array.TrueForAll(mapTypes, type => Simple(GetDungeonState(model, type, isShadow)) == state);

        DungeonState Simple(DungeonState dungeon) => dungeon switch
        {
            DungeonState.Open or DungeonState.ClosedForToday or DungeonState.Opening => DungeonState.Open,
            DungeonState.None or DungeonState.Closed or DungeonState.ComingSoon => DungeonState.Closed,
            DungeonState.Done => DungeonState.Done,
            _ => state,
        };
    }

    /// <summary>
    /// Tells a missing entry from a stored one, which GetCurrentMonster alone cannot do, as it
    /// returns an all-zero value when there is none.
    /// </summary>
    public static bool HasCurrentMonsters(GameModel model, DungeonType type, bool isShadow) => CurrentEnemies(model, isShadow).ContainsKey(type);

    public static DungeonCurrentEnemyData GetCurrentMonster(GameModel model, DungeonType type, bool isShadow) =>
        CurrentEnemies(model, isShadow).GetValueOrDefault(type);

    /// <summary>
    /// FindAll builds a new list, so changing the result leaves the model's preview list as it was.
    /// </summary>
    public static List<DungeonPreviewMonsterData> GetDungeonPreviewData(GameModel model, DungeonType type, bool isShadow) =>
        (isShadow ? model.Dungeons.PreviewMonsterShadow : model.Dungeons.PreviewMonsterLight).FindAll(monster => monster.DungeonId == type);

    /// <summary>The keys found for dungeons of the map; null for other cards.</summary>
    public static List<Unlock>? GetMapKeys(GameModel model, bool isShadow, DungeonCardType dungeonCardType)
    {
        // The card only decides whether there is a key list at all; which world's keys are
        // returned depends on isShadow, so the caller must pass a matching pair.
        if (dungeonCardType is not (DungeonCardType.Light or DungeonCardType.Shadow)) return null;
        var own = model.Players.Own;
        var type = isShadow ? UnlockType.ShadowDungeon : UnlockType.Dungeon;
        // Union joins unlocks still pending with those already in effect and drops the ones that
        // compare equal. The tower and portal keys are left out because they have no place on the
        // map.
        return
        [
            .. own.PendingElementUnlocks.Union(own.FeatureUnlocks)
                .Where(unlock => unlock.Type == type && unlock.ID is not (TowerKey or PortalKey))
                .OrderBy(unlock => unlock.ID),
        ];
    }

    /// <summary>
    /// False means that no ruleset is listed for the dungeon in that world, and the out value is
    /// then null.
    /// </summary>
    public static bool TryGetUnlockRuleset(DungeonType type, bool isShadow, [NotNullWhen(true)] out Ruleset? ruleset) =>
        (isShadow ? DungeonsRulesets.ShadowDungeonUnlockConditions : DungeonsRulesets.LightDungeonUnlockRulesets).TryGetValue(type, out ruleset);

    public static bool TryGetUnlockRuleset(DungeonCardType type, [NotNullWhen(true)] out Ruleset? ruleset) =>
        DungeonsRulesets.DungeonCardUnlockRulesets.TryGetValue(type, out ruleset);

    /// <summary>
    /// Throws for a dungeon that is not on the map; the overload that takes a number returns null
    /// instead.
    /// </summary>
    public static int DungeonTypeToKeyIndex(DungeonType dungeonType, bool isShadow) => (isShadow ? ShadowWorldKeys : LightWorldKeys)[dungeonType];

    /// <summary>Null for a dungeon that only a newer server knows.</summary>
    public static int? DungeonTypeToKeyIndex(int dungeonType, bool isShadow) =>
        (isShadow ? ShadowWorldKeys : LightWorldKeys).TryGetValue((DungeonType)dungeonType, out int index) ? index : null;

    /// <summary>The picture of the key that a dungeon gives.</summary>
    public static int GetDungeonKeyRewardFaceID(DungeonType type, bool isShadow) => type switch
    {
        DungeonType.Tower => LightWorldKeys[DungeonType.CircusOfTerror],
        DungeonType._13thFloor => DungeonTypeToKeyIndex(DungeonType._13thFloor_B, isShadow),
        DungeonType.Easteros => DungeonTypeToKeyIndex(DungeonType.Easteros_B, isShadow),
        DungeonType.Academy => DungeonTypeToKeyIndex(DungeonType.Academy_B, isShadow),
        DungeonType.Ring => DungeonTypeToKeyIndex(DungeonType.Ring_B, isShadow),
        _ when isShadow => ShadowWorldKeys[DungeonType.PyramidsOfMadness],
        >= DungeonType.DesecratedCatacombs and <= DungeonType.PyramidsOfMadness => LightWorldKeys[DungeonType.BlackSkullFortress],
        DungeonType.BlackSkullFortress => LightWorldKeys[DungeonType.CircusOfTerror],
        DungeonType.CircusOfTerror => LightWorldKeys[DungeonType.Hell],
        DungeonType.Hell => LightWorldKeys[DungeonType._13thFloor],
        _ => LightWorldKeys[DungeonType.PyramidsOfMadness],
    };

    /// <summary>
    /// Level 3 of 10 in the first dungeon gives "1. Name 3/10", with "&lt;br&gt;" in place of the
    /// space if a line break is wanted. A dungeon off the map would show -1 as its number, except
    /// the training camp, which shows 1.
    /// </summary>
    public static string BuildTitleWithOrderNumber(DungeonType dungeonType, int displayLevel, int maxLevel, string dungeonNameTextId, bool withLineBreak) =>
        string.Format(CultureInfo.InvariantCulture, NumberedTitle, dungeonType.GetOrderWithinWorld(),
            LocaProvider.Localize(dungeonNameTextId, LocaSettings.FirstPart), withLineBreak ? "<br>" : " ", displayLevel, maxLevel);

    /// <summary>
    /// Gives "Name - 3/10"; the invariant culture keeps the digits the same in every language.
    /// </summary>
    public static string BuildSimpleTitle(int displayLevel, int maxLevel, string dungeonNameTextId, LocaSettings? settings = null) =>
        FormattableString.Invariant($"{LocaProvider.Localize(dungeonNameTextId, settings)} - {displayLevel}/{maxLevel}");

    /// <summary>
    /// The localised text receives act and floor as two strings: portal level 23 passes "3" and
    /// "4/10".
    /// </summary>
    public static string BuildTitleWithActAndFloor(Dungeons dungeonModel) =>
        LocaProvider.Localize(PortalTitle, FormattableString.Invariant($"{dungeonModel.PlayerPortalAct}"),
            FormattableString.Invariant($"{dungeonModel.PlayerPortalFloor}/10"));

    /// <summary>
    /// Returns the model's own dictionary, not a copy, so callers here just read from it.
    /// </summary>
    static Dictionary<DungeonType, DungeonCurrentEnemyData> CurrentEnemies(GameModel model, bool isShadow) =>
        isShadow ? model.Dungeons.CurrentShadowEnemies : model.Dungeons.CurrentLightEnemies;
}
