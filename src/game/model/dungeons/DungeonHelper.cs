namespace KestroGames.Varnquist.Models;

/// <summary>The fixed tables of the dungeons, and in which state each stands.</summary>
public static class DungeonHelper
{
    public static IReadOnlyDictionary<DungeonType, int> LightWorldKeys { get; } = new Dictionary<DungeonType, int>(); // shell
    public static IReadOnlyDictionary<DungeonType, int> ShadowWorldKeys { get; } = new Dictionary<DungeonType, int>(); // shell
    public static IReadOnlyList<DungeonType> GetDungeonMapTypes(DungeonCardType card) => []; // shell
    public static int GetMaxLevel(DungeonType type, bool isShadow) => default; // shell
    public static int GetMaxLevel(int type, bool isShadow) => GetMaxLevel((DungeonType)type, isShadow);
    public static int GetDungeonLevel(GameModel model, DungeonType type, bool isShadow) => -1; // shell
    public static DungeonState GetDungeonState(int level, int maxLevel) => default; // shell
    public static DungeonState GetDungeonState(GameModel model, DungeonType type, bool isShadow) => default; // shell
    public static DungeonState GetDungeonState(GameModel model, int type, bool isShadow) => GetDungeonState(model, (DungeonType)type, isShadow);
    public static DungeonState GetWorldState(GameModel model, DungeonCardType worldType) => default; // shell
    public static bool IsWorldInState(GameModel model, DungeonState state, bool isShadow) => default; // shell
    public static bool HasCurrentMonsters(GameModel model, DungeonType type, bool isShadow) => default; // shell
    public static DungeonCurrentEnemyData GetCurrentMonster(GameModel model, DungeonType type, bool isShadow) => default; // shell
    public static List<DungeonPreviewMonsterData> GetDungeonPreviewData(GameModel model, DungeonType type, bool isShadow) => []; // shell
    public static List<Unlock>? GetMapKeys(GameModel model, bool isShadow, DungeonCardType dungeonCardType) => default; // shell

    public static bool TryGetUnlockRuleset(DungeonType type, bool isShadow, out Ruleset? ruleset)
    {
        ruleset = null;
        return false; // shell
    }

    public static bool TryGetUnlockRuleset(DungeonCardType type, out Ruleset? ruleset)
    {
        ruleset = null;
        return false; // shell
    }

    public static int DungeonTypeToKeyIndex(DungeonType dungeonType, bool isShadow) => default; // shell
    public static int DungeonTypeToKeyIndex(int dungeonType, bool isShadow) => DungeonTypeToKeyIndex((DungeonType)dungeonType, isShadow);
    public static int GetDungeonKeyRewardFaceID(DungeonType type, bool isShadow) => default; // shell
}
