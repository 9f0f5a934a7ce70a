/*
 * Checks the conditions that unlock features and allow buildings to be upgraded. A Ruleset joins
 * conditions with an optional header and reports which of them decided; the first tests build
 * small ones by hand, the next ones read the real sets. The Restrictions tests then change levels,
 * resources and queues in the model between calls, since each call judges the present state. The
 * last test covers fixed values of the classes.
 */
namespace KestroGames.Tests;

public class RulesTests : WithModel
{
    /// <summary>
    /// Conditions are numbered from 1 through their type, so an expected number in the tests is the
    /// position of a condition. A null header leaves the set without one, which differs from a
    /// header that is false.
    /// </summary>
    static Ruleset Rules(bool? header, params bool[] conditions) =>
        new([.. conditions.Select((c, i) => new ConditionData(() => c, (ConditionType)(i + 1)))])
        {
            HeaderCondition = header is { } h ? new(() => h, ConditionType.None) : null,
        };

    /// <summary>
    /// A failing AreAllTrue reports the last condition, not the one that failed: "101" gives 3
    /// although 2 is false. The other two methods report the first match, or null when the header
    /// decided. Without conditions the header is ignored, so a false header still gives true.
    /// </summary>
    [Theory]
    [InlineData(false, "", true, null, false, null, false, null)]
    [InlineData(null, "101", false, 3, true, 1, true, 2)]
    [InlineData(false, "11", false, 2, true, 1, true, null)]
    [InlineData(true, "00", false, 2, true, null, true, 1)]
    [InlineData(null, "11", true, null, true, 1, false, null)]
    public void A_rule_set_tells_which_condition_decides(bool? header, string conditions, bool all, int? last, bool oneTrue,
        int? firstTrue, bool oneFalse, int? firstFalse)
    {
        var rules = Rules(header, [.. conditions.Select(c => c == '1')]);
        Assert.Equal((all, last), (rules.AreAllTrue(out var lastCondition), (int?)lastCondition?.Type));
        Assert.Equal((oneTrue, firstTrue), (rules.OneIsTrue(out var trueCondition), (int?)trueCondition?.Type));
        Assert.Equal((oneFalse, firstFalse), (rules.OneIsFalse(out var falseCondition), (int?)falseCondition?.Type));
    }

    [Fact]
    public void A_character_without_anything_unlocks_by_level()
    {
        // Collects the static fields whose names end in "Unlock" and cuts off those 6 letters. The
        // sets read the level from the model when they are asked, so setting it first is enough.
        // The expected texts follow the order in which reflection returns the fields.
        string Unlocked(int level)
        {
            Model.Players.Own.Character.Level = level;
            return string.Join(' ',
                typeof(Rulesets).GetFields().Where(f => f.Name.HasSuffix("Unlock") && ((Ruleset)f.GetValue(null)!).AreAllTrue()).Select(f => f.Name[..^6]));
        }

        Model.Dungeons.DungeonProgressLight[DungeonType.TrainingCamp] = -1;
        Assert.Equal("", Unlocked(1));
        Assert.Equal("GuildTournament Circus WorldBoss TravelingDungeon ScrapbookLibrary", Unlocked(10));
        Assert.Equal("ArenaManager Blacksmith Dot GuildTournament Circus WorldBoss TravelingDungeon Fortress ScrapbookLibrary Witch VQHome Epics",
            Unlocked(500));
    }

    [Fact]
    public void Conditions_say_what_their_sentence_needs()
    {
        string Text(ConditionData condition) => $"{condition.Type} {string.Join('/', condition.LocaValues)}";

        Assert.Equal("TrainingCampLevels 10", Text(ConditionHelper.GetDungeonLevelsCondition(DungeonType.TrainingCamp, 10, true, false)));
        // A condition without values leaves nothing after the space.
        Assert.Equal("Level ", Text(Rulesets.VQHomeUnlock.Conditions[0]));
        Assert.Equal("NewsPetsUnlocked 0", Text(Rulesets.PetsNews.Conditions[0]));
        Assert.Equal(12, Rulesets.FortressUpgrade.Conditions.Count);
        Assert.Equal("ImprovementCanUpgradeBuilding Keeper", Text(Rulesets.UnderworldUpgrade.Conditions[9]));
        Assert.False(DungeonsRulesets.LightDungeonUnlockRulesets.ContainsKey(DungeonType.Tower));
        // Both tables must have the same dungeons in the same order, so a dungeon added to one has
        // to be added to the other at the same place.
        Assert.Equal(DungeonsRulesets.LightDungeonUnlockRulesets.Keys, DungeonsRulesets.ShadowDungeonUnlockConditions.Keys);
        Assert.Equal(ConditionType.FindGemMineKey, DungeonsRulesets.ShadowDungeonUnlockConditions[DungeonType.Hell].HeaderCondition!.Type);
    }

    /// <summary>
    /// The fortress must be one level ahead, so 19 needs 20, but the demand stops at 20. Some
    /// buildings need more before their first level: the gem mine asks for 3.
    /// </summary>
    [Theory]
    [InlineData(BuildingType.Academy, 19, 20)]
    [InlineData(BuildingType.Academy, 20, 20)]
    [InlineData(BuildingType.GemMine, 0, 3)]
    [InlineData(BuildingType.GemSearch, 0, 1)]
    public void A_building_needs_the_fortress_first(BuildingType building, int level, int needed) =>
        Assert.Equal(needed, Restrictions.NeededFortressLevel(building, level));

    /// <summary>
    /// The same rule with a limit of 15: the gold pit needs 15 at level 14 and still 15 at level
    /// 15. The heart itself needs nothing.
    /// </summary>
    [Theory]
    [InlineData(UnderworldBuildingType.GoldPit, 14, 15)]
    [InlineData(UnderworldBuildingType.GoldPit, 15, 15)]
    [InlineData(UnderworldBuildingType.TimeMachine, 0, 5)]
    [InlineData(UnderworldBuildingType.HeartOfDarkness, 0, 0)]
    public void A_dark_building_needs_the_heart_first(UnderworldBuildingType building, int level, int needed) =>
        Assert.Equal(needed, Restrictions.NeededHeartLevel(building, level));

    [Fact]
    public void The_smithy_needs_all_who_use_it()
    {
        var fortress = Model.Fortresses.Own;
        var own = Model.Players.Own;
        own.Character.Level = 25;
        Model.Server.LastTimeStamp = 1000;
        // The price is the same for all twelve buildings, and the stock just covers one upgrade,
        // so the checks before the last differ only by levels and queue.
        fortress.FortressPrices = [.. Enumerable.Repeat(new FortressPrice(1, 0, 1, 1), 12)];
        Model.Ressources.Wood = Model.Ressources.Stone = 1;
        // A building is found at its enum number minus 1. The mages' tower is at 0 here, which
        // blocks the smithy; raising it to 1 is the only change before the smithy is allowed.
        fortress.BuildingLevel = [5, 1, 1, 1, 1, 0, 1, 1, 0, 1, 0, 1];
        bool Can(BuildingType building) => Restrictions.CanUpgradeBuilding(fortress, own, building);

        Assert.Equal((false, true, false), (Can(BuildingType.Smithy), Can(BuildingType.Quarry), Can(BuildingType.MagesTower)));
        fortress.BuildingLevel[(int)BuildingType.MagesTower - 1] = 1;
        Assert.True(Can(BuildingType.Smithy));
        // Soldiers in training block the barracks, while the smithy below fails for lack of wood.
        fortress.SoldiersInQueue = 1;
        Assert.False(Can(BuildingType.Barracks));
        Model.Ressources.Wood = 0;
        Assert.False(Can(BuildingType.Smithy));
    }

    [Fact]
    public void An_unlock_counts_before_the_player_has_seen_it()
    {
        Assert.False(Restrictions.HasTowerOrUnlock(Model));
        // The unlock is still pending and no dungeon progress has changed, yet it has to count as
        // having the tower.
        Model.Players.Own.PendingElementUnlocks.Add(new(UnlockType.Dungeon, 15));
        Assert.True(Restrictions.HasTowerOrUnlock(Model));
    }

    [Fact]
    public void Classes_have_their_numbers()
    {
        Assert.Equal((6.1f, ItemType.None, ""),
            (ClassValues.Get(Class.Bert)!.LifeMultiplier, ClassValues.Get(Class.Bert)!.SecondaryWeaponSlotType, ClassValues.Get(Class.Bert)!.ClassTextIcon));
        // Numbers without a class give null instead of throwing, so callers have to check the
        // result.
        Assert.Equal((null, null), (ClassValues.Get(Class.None), ClassValues.Get((Class)12)));
        // Bert is left out here and None has no values; for the rest, the table entry must carry
        // the class it was looked up by.
        Assert.All(Enum.GetValues<Class>().Except([Class.None, Class.Bert]), c => Assert.Equal(c, ClassValues.Get(c)!.CharacterClass));
        // The factors are calculated as floats, so they are rounded to 5 places before the exact
        // comparison.
        Assert.Equal((0.265f, 0.42f, 25f),
            (MathF.Round(PaladinHelper.Stance2DamageFactorReduction, 5), MathF.Round(PaladinHelper.Stance3DamageFactorIncrease, 5),
                PaladinHelper.Stance3MaxDamageReductionDiff));
        var weapon = new Item(ItemType.Weapon, 1, 1, Class.None);
        // The same weapon is held differently: a druid uses the warrior's animation and a scout
        // his own, but without a weapon the scout falls back to the warrior too.
        Assert.Equal((Class.Warrior, Class.Scout, Class.Warrior),
            (DruidHelper.ClassValues.GetAnimationClass(weapon), ScoutHelper.ClassValues.GetAnimationClass(weapon),
                ScoutHelper.ClassValues.GetAnimationClass((Item?)null)));
        Assert.Equal((true, 2f), (Class.Paladin.TryGetWeaponPowerFactor(out float factor), factor));
        Assert.Equal(["bad", "good", "good"], new[] { 0, 3, 7 }.Select(BardHelper.ToSongQualityString));
    }
}
