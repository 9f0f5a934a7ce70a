/*
 * Gathers conditions into fixed sets that are built once, when the class is first used, and asked
 * again and again afterwards. The lambdas written here reach the game through GameModel, which
 * looks up the current model whenever they run, so the sets outlive a change of model. The helper
 * calls, however, run during that first build, and an exception in one of them would make the
 * whole class unusable. Order matters within a set: OneIsTrue hands out the first condition that
 * holds, and a failed AreAllTrue hands out the last one in the list. A header must hold as well
 * for AreAllTrue, but is not handed out.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The named rule sets: what features need, and what gives their buttons a badge of news or of improvement.
/// Unlock rule sets are asked whether all is true, the others whether one is.</summary>
public static class Rulesets
{
    const float ClaimMarginSeconds = 10;

    public static readonly Ruleset ArenaManagerUnlock = new(Level(Restrictions.IdleGameUnlockLevel));
    public static readonly Ruleset BlacksmithUnlock = new(Level(Restrictions.BlacksmithUnlockLevel));
    public static readonly Ruleset BlacksmithUpgrade =
        new(new ConditionData(() => GameModel.Blacksmith.CanUpgradeEquipped(), ConditionType.ImprovementItemUpgradable));
    /// <summary>
    /// Both properties must be true at once; a missing state machine makes the pattern false.
    /// </summary>
    public static readonly Ruleset CityGuardNews =
        new(new ConditionData(() => GameModel.GameStateMachine is { ActionHasEnded: true, WorkState: true }, ConditionType.NewsGuardHasReward));
    /// <summary>
    /// The two sources are joined in one condition because they share one message; which of them
    /// gave the reward cannot be told from the result.
    /// </summary>
    public static readonly Ruleset DailyTaskNews = new(
        new ConditionData(() => GameModel.DailyTasks.IsRewardClaimable || GameModel.DailyLogin.CanClaimBonus, ConditionType.NewsRewardsAvailable));
    /// <summary>
    /// Needs level 2 and level 1 in the light TrainingCamp. If only the character level is missing,
    /// AreAllTrue still hands out the dungeon condition, as the last in the list.
    /// </summary>
    public static readonly Ruleset DailyTaskUnlock = new(
        Level(Restrictions.DungeonsUnlockLevel),
        ConditionHelper.GetDungeonLevelsCondition(DungeonType.TrainingCamp, 1, isShadow: false, omitCheck: false));
    public static readonly Ruleset DealerNews = new(new ConditionData(() => GameModel.Tavern.IsAnySale && !BetaHelper.IsBeta, ConditionType.NewsDealerSale));
    public static readonly Ruleset DungeonUnlock = new(ConditionHelper.GetDungeonUnlockCondition());
    /// <summary>
    /// The number of keys is passed as a function, so it is counted when the text is needed and not
    /// when the set is built.
    /// </summary>
    public static readonly Ruleset DungeonNews = new(
        new ConditionData(() => Own.AnyDungeonUnlock, ConditionType.NewsDungeonUnlocked, () => [Own.NumberOfDungeonKeys.ToDigits()]));
    public static readonly Ruleset DotUnlock = new(Level(Restrictions.DotMinLevel));
    /// <summary>
    /// Legendaries to claim stand first, so they are the news reported when a run can be finished
    /// as well.
    /// </summary>
    public static readonly Ruleset DotNews = new(
        new ConditionData(() => GameModel.Dungeons.LegendariesLeftAndAllowToClaim(ClaimMarginSeconds), ConditionType.NewsDotLegendariesToClaim),
        new ConditionData(() => GameModel.Dungeons.CanFinishLastRun, ConditionType.NewsDotFinishRun));
    public static readonly Ruleset GuildTournamentUnlock = new(Level(Restrictions.GuildTournamentUnlockLevel));
    public static readonly Ruleset GuildTournamentNews = new(
        new ConditionData(() => GameModel.GuildTournament.CanClaimDailyReward, ConditionType.NewsRewardsAvailable),
        new ConditionData(() => GameModel.GuildTournament.CanClaimFinalReward, ConditionType.NewsGTFinalRewards));
    public static readonly Ruleset CircusUnlock = new(Level(Restrictions.CircusUnlockLevel));
    public static readonly Ruleset WorldBossUnlock = new(Level(Restrictions.WorldBossUnlockLevel));
    public static readonly Ruleset WorldBossActive = new(new ConditionData(() => GameModel.WorldBoss.IsActive, ConditionType.WorldBossIsActive));
    public static readonly Ruleset WorldBossImprovements = new(ConditionHelper.GetWorldBossCatapultCondition());
    public static readonly Ruleset TravelingDungeonUnlock = new(Level(Restrictions.TravelingDungeonMinLevel));
    public static readonly Ruleset FortressUnlock = new(Level(Restrictions.FortressUnlockLevel));
    /// <summary>
    /// The order sets which news wins: with a full wood store and a full quarry, OneIsTrue reports
    /// the wood. The time conditions for building and gem search go before the stores.
    /// </summary>
    public static readonly Ruleset FortressNews = new(
        ConditionHelper.GetFortressBuildingTimeLeftCondition(),
        ConditionHelper.GetGemSearchTimeLeftCondition(),
        ConditionHelper.GetFortressBuildingFullAndCollectableCondition(BuildingType.WoodCuttersHut, ConditionType.NewsFortressWoodFull),
        ConditionHelper.GetFortressBuildingFullAndCollectableCondition(BuildingType.Quarry, ConditionType.NewsFortressStoneFull),
        ConditionHelper.GetFortressBuildingFullAndCollectableCondition(BuildingType.Academy, ConditionType.NewsFortressAcademyFull));
    /// <summary>
    /// Makes one condition for each member of the enum except None and GemSearch, so a new building
    /// joins by itself. They follow the numbers of the enum, and the first building that can be
    /// raised is the one reported.
    /// </summary>
    public static readonly Ruleset FortressUpgrade = new(
        [.. Enum.GetValues<BuildingType>().Except([BuildingType.None, BuildingType.GemSearch]).Select(ConditionHelper.GetCanUpgradeFortressBuildingCondition)]);
    public static readonly Ruleset GuildHasNews = new(
        new ConditionData(() => GuildHelper.CanCurrentlyDeclareGuildFights(GameModel), ConditionType.NewsGuildFightStartable),
        new ConditionData(() => GuildHelper.CanCurrentlyJoinAnyGuildFight(GameModel), ConditionType.NewsGuildFightAvailable));
    /// <summary>
    /// The reward must stay ahead of the general news: an unread reward message may meet both
    /// conditions, and the first one found is reported.
    /// </summary>
    public static readonly Ruleset MailNews = new(
        new ConditionData(() => GameModel.Messages.HasUnreadPendingRewardMessage(), ConditionType.NewsRewardsAvailable),
        new ConditionData(() => GameModel.Messages.HasUnreadMessage(), ConditionType.NewsGeneral));
    public static readonly Ruleset PetsNews = new(
        new ConditionData(() => Own.AnyPetUnlock, ConditionType.NewsPetsUnlocked, () => [Own.NumberOfPetEggs.ToDigits()]));
    /// <summary>
    /// The header is needed in addition to the level, not instead of it: at level 75 without pets,
    /// AreAllTrue is false and hands out the level condition, although that one holds.
    /// </summary>
    public static readonly Ruleset PetsUnlock = new(Level(Restrictions.PetsMinLevel)) { HeaderCondition = ConditionHelper.GetHasPetsCondition() };
    public static readonly Ruleset ScrapbookLibraryUnlock = new(Level(Restrictions.ScrapBookLibraryUnlockLevel));
    public static readonly Ruleset StableUpgrade = new(new ConditionData(() => Own.Mount == 0, ConditionType.ImprovementMount));
    public static readonly Ruleset ToiletNews = new(ConditionHelper.GetCanFlushToiletCondition());
    public static readonly Ruleset ToiletUnlock = new(Level(Restrictions.ToiletTutorialLevel)) { HeaderCondition = ConditionHelper.GetHasToiletCondition() };
    /// <summary>
    /// A finished building is reported before full stores, and among those gold before souls before
    /// the time machine.
    /// </summary>
    public static readonly Ruleset UnderworldNews = new(
        ConditionHelper.GetUnderworldBuildingFinishedCondition(),
        ConditionHelper.GetUnderworldBuildingFullAndCollectableCondition(UnderworldBuildingType.GoldPit, ConditionType.NewsGoldmineFull),
        ConditionHelper.GetUnderworldBuildingFullAndCollectableCondition(UnderworldBuildingType.SoulExtractor, ConditionType.NewsSoulsFull),
        ConditionHelper.GetUnderworldBuildingFullAndCollectableCondition(UnderworldBuildingType.TimeMachine, ConditionType.NewsTimeMachineFull));
    /// <summary>
    /// Wants the tower condition, gem mine level 10 and the header together. On failure the gem
    /// mine condition is handed out, even if only the tower is missing.
    /// </summary>
    public static readonly Ruleset UnderworldUnlock = new(
        ConditionHelper.TowerCondition,
        ConditionHelper.GetHasGemMineLevelCondition(Restrictions.GemMineLevelForUnderworld))
    { HeaderCondition = ConditionHelper.GetHasUnderworldCondition() };
    /// <summary>
    /// Built like FortressUpgrade: a new underworld building is included without a change here,
    /// unless it must be left out like None.
    /// </summary>
    public static readonly Ruleset UnderworldUpgrade = new(
        [.. Enum.GetValues<UnderworldBuildingType>().Except([UnderworldBuildingType.None]).Select(ConditionHelper.GetUnderworldBuildingCanUpgradeCondition)]);
    public static readonly Ruleset WheelNews = new(new ConditionData(() => GameModel.Wheel.UnlockedWheel2, ConditionType.NewsGeneral));
    public static readonly Ruleset WitchUnlock = new(Level(Restrictions.WitchUnlockLevel));
    public static readonly Ruleset WitchUpgrade =
        new(new ConditionData(() => GameModel.MagicShop.CanUpgradeAnyEquipped(), ConditionType.ImprovementEnchantmentsAvailable));
    /// <summary>
    /// The pets condition stands in the list and not as a header, so it can be handed out by
    /// OneIsFalse when it is the first to fail.
    /// </summary>
    public static readonly Ruleset JuicerUnlocked = new(
        Level(Restrictions.PetsMinLevel), ConditionHelper.GetHasPetsCondition(), ConditionHelper.GetHasAllScrollsCondition());
    /// <summary>
    /// Scrolls that are null or empty both count as not unlocked.
    /// </summary>
    public static readonly Ruleset EnchantmentUnlocked =
        new(new ConditionData(() => GameModel.MagicShop.Scrolls is { Length: > 0 }, ConditionType.HasEnchantmentScrolls));
    /// <summary>
    /// Comparing with true turns a missing console into false instead of an error.
    /// </summary>
    public static readonly Ruleset ChatNews = new(new ConditionData(() => ConsoleController.Instance?.HasUnreadMessage == true, ConditionType.NewsGeneral));
    public static readonly Ruleset CharacterSelectNews = new(
        new ConditionData(() => PlayerHelper.GetLowestOtherAccountActionTimer(GameModel) == 0, ConditionType.NewsOtherAccount));
    public static readonly Ruleset VQHomeUnlock =
        new(new ConditionData(() => Restrictions.HasLevel(GameModel, Restrictions.VQHomeButtonLevel), ConditionType.Level));
    public static readonly Ruleset SurveyAvailable = new(new ConditionData(Surveys.IsOpenSurveyAvailable, ConditionType.None));
    public static readonly Ruleset IsStreamLive = new(new ConditionData(() => GameModel.LiveStreamState.IsLive, ConditionType.LiveStreamIsLive));
    /// <summary>
    /// Holds only while a run is under way. A completed dungeon makes this false but leaves
    /// LegendaryDungeonPlayed true, as that one rules out None alone.
    /// </summary>
    public static readonly Ruleset LegendaryDungeonStarted = new(
        new ConditionData(() => GameModel.Dungeons.Status is not (DungeonStatus.None or DungeonStatus.DungeonCompleted),
            ConditionType.LegendaryDungeonEntered));
    public static readonly Ruleset LegendaryDungeonPlayed = new(
        new ConditionData(() => GameModel.Dungeons.Status != DungeonStatus.None, ConditionType.LegendaryDungeonEntered));
    public static readonly Ruleset CompanionUnlock = new(ConditionHelper.CompleteLightDungeons1To9, ConditionHelper.TowerCondition);
    public static readonly Ruleset DiceGameUnlock = new(ConditionHelper.GetHasPetsCondition(), ConditionHelper.TowerCondition);
    /// <summary>
    /// A character at level 50 with 1000 runes fails on level 105, yet AreAllTrue hands out the
    /// runes condition; OneIsFalse would hand out the level, unless the header is false too, in
    /// which case it gives null.
    /// </summary>
    public static readonly Ruleset DollUnlock = new(
        Level(Restrictions.IdleGameUnlockLevel),
        ConditionHelper.GetRunesCondition(Restrictions.DollRunes))
    { HeaderCondition = ConditionHelper.GetHasDollCondition() };
    public static readonly Ruleset EpicsUnlock = new(Level(Restrictions.EpicsUnlockLevel));
    /// <summary>
    /// Shares its level and amount with Restrictions.CanFindHolyGrail, which asks for a gem mine on
    /// top.
    /// </summary>
    public static readonly Ruleset HolyGrailUnlock = new(
        Level(Restrictions.HolyGrailMinLevel),
        ConditionHelper.GetScrapbookCollectionAmountCondition(Restrictions.HolyGrailCollectionAmount))
    {
        HeaderCondition = ConditionHelper.GetHasHolyGrailCondition()
    };
    public static readonly Ruleset Wheel2Unlock = new(
        ConditionHelper.GetHasPetsCondition(), ConditionHelper.GetHasUnderworldCondition())
    { HeaderCondition = ConditionHelper.GetHasWheel2Condition() };

    /// <summary>
    /// Must stay a property that looks the model up anew: a stored model would tie the sets to the
    /// one present at the first use.
    /// </summary>
    public static GameModel GameModel => GameModelManager.CurrentGameModel;

    static OwnPlayer Own => GameModel.Players.Own;

    static ConditionData Level(int level) => ConditionHelper.GetLevelCondition(level);
}
