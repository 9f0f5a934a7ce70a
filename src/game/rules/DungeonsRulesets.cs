/*
 * Lists, for each dungeon card and for each light and shadow dungeon in its tables, the conditions
 * shown to the player. The tables are filled once, when the class is first used, by the small
 * helpers at the end: Level, Reached and Told each make one condition through ConditionHelper, and
 * Key wraps it in a Ruleset with a header line that is always fulfilled. Only the wording is fixed
 * by then; the checks read the current model whenever they run, so the tables need no rebuilding
 * when the model changes.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>What the dungeons and their cards still need. The server opens them; this only tells the player.</summary>
public static class DungeonsRulesets
{
    /// <summary>
    /// Told passes this on so that its line reads as completing the dungeon. ConditionHelper
    /// chooses that wording only for its own last level, also 10; with 9 here the line would speak
    /// of reaching level 9 instead.
    /// </summary>
    const int LastLevel = 10;

    /// <summary>
    /// These are built without Key and so set no HeaderCondition. The tower condition is one object
    /// shared by Shadow, Twister and YTDungeon. Sandstorm asks for a finished dungeon through
    /// GetDungeonIsDoneCondition, which really looks at the model, unlike the lines made by Told.
    /// </summary>
    public static readonly IReadOnlyDictionary<DungeonCardType, Ruleset> DungeonCardUnlockRulesets = new Dictionary<DungeonCardType, Ruleset>
    {
        [DungeonCardType.Light] = new(Level(10)),
        [DungeonCardType.SinglePortal] = new(Level(99)),
        [DungeonCardType.Tower] = new(Level(125), ConditionHelper.CompleteLightDungeons1To9),
        [DungeonCardType.Shadow] = new(Level(140), ConditionHelper.TowerCondition),
        [DungeonCardType.Twister] = new(Level(130), ConditionHelper.TowerCondition),
        [DungeonCardType.YTDungeon] = new(Level(222), ConditionHelper.TowerCondition),
        [DungeonCardType.Sandstorm] = new(Level(500), ConditionHelper.GetDungeonIsDoneCondition(DungeonType.GiantMonsters, isShadow: false)),
    };

    /// <summary>
    /// Reached and Told can give the same words and still differ. Easteros has
    /// Reached(CircusOfTerror, 10), which is ticked once that dungeon is done; Hell has
    /// Told(CircusOfTerror), worded alike but never ticked. Ring asks for level 5 of the same
    /// dungeon and so names the level. DesecratedCatacombs has no entry here, and the indexer
    /// throws for a missing key, so look up with TryGetValue where any dungeon may come. A second
    /// line for the same dungeon would silently replace the first.
    /// </summary>
    public static readonly IReadOnlyDictionary<DungeonType, Ruleset> LightDungeonUnlockRulesets = new Dictionary<DungeonType, Ruleset>
    {
        [DungeonType.MinesOfVevuzu] = Key(ConditionType.FindAdventureKey, Level(20)),
        [DungeonType.RuinsOfGnark] = Key(ConditionType.FindAdventureKey, Level(30)),
        [DungeonType.CutthroatGrotto] = Key(ConditionType.FindAdventureKey, Level(40)),
        [DungeonType.EmeraldScaleAltar] = Key(ConditionType.FindAdventureKey, Level(50)),
        [DungeonType.ToxicTree] = Key(ConditionType.FindAdventureOrMagicShopKey, Level(70)),
        [DungeonType.MagmaStream] = Key(ConditionType.FindAdventureKey, Level(80)),
        [DungeonType.FrostBloodTemple] = Key(ConditionType.FindAdventureKey, Level(95)),
        [DungeonType.PyramidsOfMadness] = Key(ConditionType.FindAdventureOrWeaponShopKey, Level(110)),
        [DungeonType.BlackSkullFortress] = Key(ConditionType.GetKeyAfterFulfilling, ConditionHelper.CompleteLightDungeons1To9),
        [DungeonType.CircusOfTerror] = Key(ConditionType.GetKeyAfterFulfilling, Told(DungeonType.BlackSkullFortress)),
        [DungeonType.Hell] = Key(ConditionType.GetKeyAfterFulfilling, Told(DungeonType.CircusOfTerror)),
        [DungeonType._13thFloor] = Key(ConditionType.GetKeyAfterFulfilling, Told(DungeonType.Hell)),
        [DungeonType.Easteros] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.CircusOfTerror, 10)),
        [DungeonType.Academy] = Key(ConditionType.GetKeyAfterFulfilling, Level(200)),
        [DungeonType.Ring] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.CircusOfTerror, 5)),
        [DungeonType.Nordic] = Key(ConditionType.FindGemMineKey, Level(180)),
        [DungeonType.Greek] = Key(ConditionType.FindGemMineKey, Level(200)),
        [DungeonType.Birthday] = Key(ConditionType.FindGemMineKey, Level(270)),
        [DungeonType.Dragons] = Key(ConditionType.FindGemMineKey, Level(210)),
        [DungeonType.Horror] = Key(ConditionType.FindGemMineKey, Level(240)),
        [DungeonType.Superheroes] = Key(ConditionType.FindGemMineKey, Level(280)),
        [DungeonType.Anime] = Key(ConditionType.FindGemMineKey, Level(340)),
        [DungeonType.GiantMonsters] = Key(ConditionType.FindGemMineKey, Level(480)),
        [DungeonType.Easteros_B] = Key(ConditionType.GetKeyAfterFulfilling, Told(DungeonType.Easteros)),
        [DungeonType.Academy_B] = Key(ConditionType.GetKeyAfterFulfilling, Told(DungeonType.Academy)),
        [DungeonType.Ring_B] = Key(ConditionType.GetKeyAfterFulfilling, Told(DungeonType.Ring)),
        [DungeonType._13thFloor_B] = Key(ConditionType.GetKeyAfterFulfilling, Told(DungeonType._13thFloor)),
        [DungeonType.RetroGames] = Key(ConditionType.FindGemMineKey, Level(500)),
        [DungeonType.KestroServerRoom] = Key(ConditionType.FindGemMineKey, Level(520)),
        [DungeonType.ZombieHunter] = Key(ConditionType.FindGemMineKey, Level(540)),
        [DungeonType.RetroSeries] = Key(ConditionType.FindGemMineKey, Level(560)),
        [DungeonType.KestroMeetingRoom] = Key(ConditionType.FindGemMineKey, Level(580)),
    };

    /// <summary>
    /// Holds the same dungeons as the light table. From MinesOfVevuzu to Easteros they mostly form
    /// a chain in which level 5 of one shadow dungeon leads to the next: RuinsOfGnark checks level
    /// 5 of the shadow MinesOfVevuzu. The chain starts at DesecratedCatacombs, which has no entry
    /// itself, and Ring branches off after Hell. Each Reached and Told here must pass isShadow:
    /// true; left out, it falls back to false, and the line would name and check the light dungeon
    /// without any error.
    /// </summary>
    public static readonly IReadOnlyDictionary<DungeonType, Ruleset> ShadowDungeonUnlockConditions = new Dictionary<DungeonType, Ruleset>
    {
        [DungeonType.MinesOfVevuzu] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.DesecratedCatacombs, 5, isShadow: true)),
        [DungeonType.RuinsOfGnark] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.MinesOfVevuzu, 5, isShadow: true)),
        [DungeonType.CutthroatGrotto] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.RuinsOfGnark, 5, isShadow: true)),
        [DungeonType.EmeraldScaleAltar] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.CutthroatGrotto, 5, isShadow: true)),
        [DungeonType.ToxicTree] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.EmeraldScaleAltar, 5, isShadow: true)),
        [DungeonType.MagmaStream] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.ToxicTree, 5, isShadow: true)),
        [DungeonType.FrostBloodTemple] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.MagmaStream, 5, isShadow: true)),
        [DungeonType.PyramidsOfMadness] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.FrostBloodTemple, 5, isShadow: true)),
        [DungeonType.BlackSkullFortress] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.PyramidsOfMadness, 5, isShadow: true)),
        [DungeonType.CircusOfTerror] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.BlackSkullFortress, 5, isShadow: true)),
        [DungeonType.Hell] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.CircusOfTerror, 5, isShadow: true)),
        [DungeonType._13thFloor] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.Hell, 5, isShadow: true)),
        [DungeonType.Easteros] = Key(ConditionType.FindGemMineKey, Reached(DungeonType._13thFloor, 5, isShadow: true)),
        [DungeonType.Academy] = Key(ConditionType.GetKeyAfterFulfilling, Level(350)),
        [DungeonType.Ring] = Key(ConditionType.FindGemMineKey, Reached(DungeonType.Hell, 5, isShadow: true)),
        [DungeonType.Nordic] = Key(ConditionType.FindGemMineKey, Level(280)),
        [DungeonType.Greek] = Key(ConditionType.FindGemMineKey, Level(300)),
        [DungeonType.Birthday] = Key(ConditionType.FindGemMineKey, Level(350)),
        [DungeonType.Dragons] = Key(ConditionType.FindGemMineKey, Level(320)),
        [DungeonType.Horror] = Key(ConditionType.FindGemMineKey, Level(350)),
        [DungeonType.Superheroes] = Key(ConditionType.FindGemMineKey, Level(370)),
        [DungeonType.Anime] = Key(ConditionType.FindGemMineKey, Level(500)),
        [DungeonType.GiantMonsters] = Key(ConditionType.FindGemMineKey, Level(600)),
        [DungeonType.Easteros_B] = Key(ConditionType.GetKeyAfterFulfilling, Told(DungeonType.Easteros, isShadow: true)),
        [DungeonType.Academy_B] = Key(ConditionType.GetKeyAfterFulfilling, Told(DungeonType.Academy, isShadow: true)),
        [DungeonType.Ring_B] = Key(ConditionType.GetKeyAfterFulfilling, Told(DungeonType.Ring, isShadow: true)),
        [DungeonType._13thFloor_B] = Key(ConditionType.GetKeyAfterFulfilling, Told(DungeonType._13thFloor, isShadow: true)),
        [DungeonType.RetroGames] = Key(ConditionType.FindGemMineKey, Level(620)),
        [DungeonType.KestroServerRoom] = Key(ConditionType.FindGemMineKey, Level(640)),
        [DungeonType.ZombieHunter] = Key(ConditionType.FindGemMineKey, Level(660)),
        [DungeonType.RetroSeries] = Key(ConditionType.FindGemMineKey, Level(680)),
        [DungeonType.KestroMeetingRoom] = Key(ConditionType.FindGemMineKey, Level(700)),
    };

    /// <summary>
    /// Makes a new condition on each call, so dungeons with the same level, such as the three at
    /// 350, share no object.
    /// </summary>
    static ConditionData Level(int level) => ConditionHelper.GetLevelCondition(level);

    /// <summary>
    /// The counterpart of Told: omitCheck is false, so the line is ticked as soon as the model
    /// shows the level. The level also picks the wording, 10 for the whole dungeon and anything
    /// else for that level.
    /// </summary>
    static ConditionData Reached(DungeonType dungeon, int level, bool isShadow = false) =>
        ConditionHelper.GetDungeonLevelsCondition(dungeon, level, isShadow, omitCheck: false);

    /// <summary>The dungeon before, which must be done; a line that is never ticked.</summary>
    static ConditionData Told(DungeonType dungeon, bool isShadow = false) =>
        ConditionHelper.GetDungeonLevelsCondition(dungeon, LastLevel, isShadow, omitCheck: true);

    /// <param name="source">The header line that tells where the dungeon's key is found.</param>
    static Ruleset Key(ConditionType source, ConditionData condition) => new(condition) { HeaderCondition = new(() => true, source) };
}
