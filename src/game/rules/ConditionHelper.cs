/*
 * Pairs a yes-or-no check with a ConditionType and the text arguments that go with it. The check
 * is a delegate that reaches the player's data through Model, Fortress and Underworld each time it
 * runs, while type and arguments are worked out once, when the condition is made. So a condition
 * can sit in a static table, as in DungeonsRulesets, and still follow a change of model.
 * Restrictions answers many of the checks; the others compare model values here, the stores of
 * buildings through the two IsFull methods.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Makes the standard conditions. Each looks at the game model that is current when it is asked.</summary>
public static class ConditionHelper
{
    public static readonly ConditionData CompleteLightDungeons1To9 =
        new(() => Restrictions.IsLightWorldOneToNineCompleted(Model), ConditionType.CompleteLightDungeons, "1", "9");

    public static readonly ConditionData TowerCondition = new(() => Restrictions.HasTowerOrUnlock(Model), ConditionType.UnlockTower);

    /// <summary>
    /// A property and not a field, since the static conditions outlive a single model: a stored
    /// reference would leave them asking the one that was current when this class was first used.
    /// </summary>
    static GameModel Model => GameModelManager.CurrentGameModel;
    static OwnFortress Fortress => Model.Fortresses.Own;
    static Underworld Underworld => Model.Underworld;

    public static ConditionData GetLevelCondition(int level) => new(() => Restrictions.HasLevel(Model, level), ConditionType.Level, level.ToDigits());

    /// <param name="omitCheck">The condition is only a line of text, and never ticked.</param>
    public static ConditionData GetDungeonLevelsCondition(DungeonType type, int reachedLevel, bool isShadow, bool omitCheck)
    {
        // Must stay equal to LastLevel in DungeonsRulesets, which relies on this number to get the
        // wording for a whole dungeon.
        const int lastLevel = 10;
        // With omitCheck the && stops at once, so the answer is false without the model being
        // read.
        bool Check() => !omitCheck && Restrictions.CheckDungeonLevel(Model, type, isShadow, reachedLevel);
        // Leaves before the order number is worked out, because the text of the training camp
        // takes the level alone.
        if (type == DungeonType.TrainingCamp) return new(Check, ConditionType.TrainingCampLevels, reachedLevel.ToDigits());
        string number = type.ToLightShadowWorldOrderNumber().ToDigits();
        // Reaching level 10 is worded as completing the dungeon and needs only its number; level 5
        // is worded as a part of it and passes the number and then "5". The check is the same for
        // both.
        return reachedLevel == lastLevel
            ? new(Check, isShadow ? ConditionType.CompleteShadowDungeon : ConditionType.CompleteDungeon, number)
            : new(Check, isShadow ? ConditionType.CompleteShadowDungeonsLevel : ConditionType.CompleteDungeonLevels, number, reachedLevel.ToDigits());
    }

    public static ConditionData GetDungeonIsDoneCondition(DungeonType dungeonType, bool isShadow)
    {
        // An order of -1 means that there is no number to show, so the text gets no arguments
        // instead of a "-1".
        int number = dungeonType.GetOrderWithinWorld();
        return new(() => Restrictions.CheckIfDungeonIsDone(Model, dungeonType, isShadow), ConditionType.CompleteDungeon,
            number == -1 ? [] : [number.ToDigits()]);
    }

    /// <summary>
    /// Two things are checked but only the level is told: a player who has the level still gets
    /// false until the training camp check for level 0 passes too.
    /// </summary>
    public static ConditionData GetDungeonUnlockCondition() =>
        new(() => Restrictions.HasLevel(Model, Restrictions.DungeonsUnlockLevel) && Restrictions.CheckDungeonLevel(Model, DungeonType.TrainingCamp, false, 0),
            ConditionType.Level, Restrictions.DungeonsUnlockLevel.ToDigits());

    public static ConditionData GetScrapbookCollectionAmountCondition(int amount) =>
        new(() => Restrictions.HasScrapbookCollectionAmount(Model, amount), ConditionType.CollectionAmount, amount.ToDigits());

    public static ConditionData GetRunesCondition(int amount) => new(() => Restrictions.HasRunes(Model, amount), ConditionType.Runes, amount.ToDigits());

    /// <summary>
    /// The level is compared only once the building is known to exist.
    /// </summary>
    public static ConditionData GetHasGemMineLevelCondition(int mineLevel) =>
        new(() => Fortress.HasBuilding(BuildingType.GemMine) && Restrictions.HasFortressBuildingOnLevel(Fortress, BuildingType.GemMine, mineLevel),
            ConditionType.HasGemMineLevel, mineLevel.ToDigits());

    public static ConditionData GetHasPetsCondition() => new(() => Restrictions.HasPets(Model), ConditionType.HasPets);
    public static ConditionData GetHasHolyGrailCondition() => new(() => Restrictions.HasHolyGrail(Model), ConditionType.HasHolyGrail);
    public static ConditionData GetHasToiletCondition() => new(() => Restrictions.HasToilet(Model), ConditionType.HasToilet);
    public static ConditionData GetHasDollCondition() => new(() => Restrictions.HasDoll(Model), ConditionType.HasDoll);
    public static ConditionData GetHasUnderworldCondition() => new(() => Restrictions.HasUnderworld(Model), ConditionType.HasUnderworld);
    public static ConditionData GetHasWheel2Condition() => new(() => Restrictions.HasWheel2(Model), ConditionType.HasWheel2);
    public static ConditionData GetHasAllScrollsCondition() => new(() => Model.MagicShop.HasAllScrolls, ConditionType.CanUseJuicer);

    /// <summary>
    /// The test for None is needed because a time left of 0 would otherwise count as a finished
    /// building while nothing is being built.
    /// </summary>
    public static ConditionData GetFortressBuildingTimeLeftCondition() =>
        new(() => Fortress.BuildIndex != BuildingType.None && Fortress.BuildTimeLeft <= 0, ConditionType.NewsFortressBuildingFinished);

    /// <summary>
    /// HasUnderworld comes first so that the building values are read only for players who have an
    /// underworld.
    /// </summary>
    public static ConditionData GetUnderworldBuildingFinishedCondition() =>
        new(() => Restrictions.HasUnderworld(Model) && Underworld.BuildIndex != UnderworldBuildingType.None && Underworld.BuildTimeLeft <= 0,
            ConditionType.NewsUnderworldBuildingFinished);

    public static ConditionData GetGemSearchTimeLeftCondition() =>
        new(() => Fortress.IsHarvestingGems && Fortress.HarvestingTimeLeft <= 0, ConditionType.NewsFinishedGemSearch);

    /// <summary>
    /// The text argument is the name of the enum member, so renaming a member changes what is
    /// passed on. Fortress and underworld share this ConditionType and differ only in that name.
    /// </summary>
    public static ConditionData GetCanUpgradeFortressBuildingCondition(BuildingType buildingType) =>
        new(() => Restrictions.CanUpgradeBuilding(Fortress, Model.Players.Own, buildingType),
            ConditionType.ImprovementCanUpgradeBuilding, buildingType.ToString());

    public static ConditionData GetUnderworldBuildingCanUpgradeCondition(UnderworldBuildingType buildingType) =>
        new(() => Restrictions.HasUnderworld(Model) && Restrictions.CanUpgradeBuilding(Underworld, Model.Players.Own, buildingType),
            ConditionType.ImprovementCanUpgradeBuilding, buildingType.ToString());

    /// <summary>
    /// Three things must hold together: the building's own store is full, StorageFull denies that
    /// the target is, and CanGather agrees. A building that IsFull doesn't list can never fulfil
    /// this. The caller picks the ConditionType, as one check serves several buildings.
    /// </summary>
    public static ConditionData GetFortressBuildingFullAndCollectableCondition(BuildingType buildingType, ConditionType conditionType) =>
        new(() => IsFull(buildingType) && !Fortress.StorageFull(buildingType) && Fortress.CanGather(buildingType), conditionType);

    public static ConditionData GetUnderworldBuildingFullAndCollectableCondition(UnderworldBuildingType buildingType, ConditionType conditionType) =>
        new(() => IsFull(buildingType) && !Underworld.StorageFull(buildingType) && Underworld.CanGather(buildingType), conditionType);

    public static ConditionData GetCanFlushToiletCondition() => new(() => Model.Tavern.ToiletTankFull, ConditionType.NewsToiletFull);

    /// <summary>
    /// The pattern also fails when WorldBoss is null, so that needs no test of its own. Below 1
    /// covers both 0 and a negative rest.
    /// </summary>
    public static ConditionData GetWorldBossCatapultCondition() =>
        new(() => Model.WorldBoss is { IsActive: true, HasJoinedEvent: true, CatapultSecondsLeft: < 1 }, ConditionType.ImprovementWorldBossCatapult);

    /// <summary>
    /// Uses &gt;= so that a store above its limit still counts as full. 0 of 0 passes as well, and
    /// then the caller's other two tests decide.
    /// </summary>
    static bool IsFull(BuildingType building) => building switch
    {
        BuildingType.WoodCuttersHut => Fortress.WoodInStoreCalculated >= Fortress.WoodInStoreMax,
        BuildingType.Quarry => Fortress.StoneInStoreCalculated >= Fortress.StoneInStoreMax,
        BuildingType.Academy => Fortress.XPInStore >= Fortress.XPInStoreMax,
        _ => false,
    };

    static bool IsFull(UnderworldBuildingType building) => building switch
    {
        UnderworldBuildingType.GoldPit => Underworld.GoldInStoreCalculated >= Underworld.GoldInStoreMax,
        UnderworldBuildingType.SoulExtractor => Underworld.SoulsInStoreCalculated >= Underworld.SoulsInStoreMax,
        UnderworldBuildingType.TimeMachine => Underworld.AdventureTimeInStore >= Underworld.AdventureTimeInStoreMax,
        _ => false,
    };
}
