/*
 * Translates the times in the game model into the timers that NavigationDataConfigurator gives to
 * the menu's entries. Reading a property makes a new array, but the timers in it hold functions
 * that ask the model when they are queried, so an array fetched once stays current. A timer runs
 * while its seconds left are above zero, and it reports zero when its precondition fails; a list
 * can therefore hold timers for different situations. Three groups follow one another: waits
 * within a feature, phases of events, and hidden timers without a condition type.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>Everything that an entry of the menu can wait for.</summary>
sealed class NavigationTimers(GameModel model)
{
    const int HiddenTimerSafetySeconds = 1, LastTravelingDungeonLevel = 10;
    /// <summary>
    /// Full lengths in seconds: one hour, one day, eight hours and half an hour. They only serve as
    /// total durations; the time left comes from the model.
    /// </summary>
    const double DiceRoll = 3600, FullLife = 86400, WorldBossBattle = 28800, TournamentTicket = 1800;

    /// <summary>
    /// The timestamps in the model are measured against the server's estimated time, not the
    /// device's clock.
    /// </summary>
    double Now => model.Server.EstimatedServerTime;

    /// <summary>
    /// The two timers ask for different values of ActionStatus, so at most one of them runs.
    /// Skipping costs 1 for a quest, while the expedition asks the model for its price.
    /// </summary>
    public NavigationTimerConfiguration[] Adventure =>
    [
        new(ConditionType.TimerHourglasses, () =>
            model.Expeditions.ActionSecondsLeft, () => model.Expeditions.TotalActionDuration, () => model.Expeditions.HourglassesForSkipNecessary,
            () => model.GameStateMachine.ActionStatus == ActionStatus.Expeditions && model.Expeditions.ShowWaitTime),
        new(ConditionType.TimerHourglasses, () => model.GameStateMachine.ActionSecondsLeft, () => model.GameStateMachine.TotalActionDuration, () => 1,
            () => model.GameStateMachine.ActionStatus == ActionStatus.Questing),
    ];

    /// <summary>
    /// With a free try left the precondition fails and the timer reports zero, even if the model
    /// still counts seconds. No price is given, so Resources is 0.
    /// </summary>
    public NavigationTimerConfiguration[] Arena =>
        [new(ConditionType.TimerFight, () => model.Arena.SecondsLeft, () => Models.Arena.FightCooldownSeconds, applies: () => !model.Arena.HasFreeTry)];

    /// <summary>
    /// Reads the same countdown as the quest timer in Adventure; only ActionStatus tells whose time
    /// it is. Without that test a quest would show up here as well.
    /// </summary>
    public NavigationTimerConfiguration[] CityGuards =>
    [
        new(ConditionType.TimerRewards, () => model.GameStateMachine.ActionSecondsLeft, () => model.GameStateMachine.TotalActionDuration,
            applies: () => model.GameStateMachine.ActionStatus == ActionStatus.Working),
    ];

    /// <summary>
    /// Has no precondition, so the seconds left alone decide whether it runs.
    /// </summary>
    public NavigationTimerConfiguration[] Dungeons =>
        [new(ConditionType.TimerFight, () => model.Dungeons.SecondsLeft, () => Models.Dungeons.FightCooldownSeconds)];

    public NavigationTimerConfiguration[] Fortress =>
        [
            new(ConditionType.TimerGemMine, () => model.Fortresses.Own.SecondsUntilGemMineFinishes,
                () => model.Fortresses.Own.GemMineMiningDuration, () => Costs.GemSearchSkipCost(model))
        ];

    public NavigationTimerConfiguration[] Gambler =>
        [new(ConditionType.TimerHourglasses, () => model.RerollTimes.TimeUntilNextDiceRoll, () => DiceRoll, () => 1, () => model.Tavern.CanPlayDiceGame)];

    /// <summary>
    /// The two waits are independent and may run together. If Own is null, the second reports zero
    /// seconds and does not run.
    /// </summary>
    public NavigationTimerConfiguration[] Pets =>
    [
        new(ConditionType.TimerPetDungeon, () => model.Dungeons.SecondsLeftPet, () => Models.Dungeons.FightCooldownSeconds,
            () => 1, () => model.Pets.HasHabitatTimer),
        new(ConditionType.TimerFight, () => model.Pets.Own?.PvPSecondsLeft ?? 0, () => Models.Pets.PvPCooldownDuration, () => 1, () => model.Pets.HasPvpTimer),
    ];

    /// <summary>
    /// Counts only for a dead character, and only when the price of a full life is at least 1.
    /// </summary>
    public NavigationTimerConfiguration[] LegendaryDungeon =>
    [
        new(ConditionType.TimerDotLifeRegeneration, () => model.Dungeons.SecondsUntilLifeFull, () => FullLife, () => model.Dungeons.DotFullLifeMushroomCost,
            () => model.Dungeons is { DotFullLifeMushroomCost: >= 1, Status: DungeonStatus.Dead }),
    ];

    /// <summary>
    /// A free try or a finished dungeon ends the wait, whatever the cooldown says.
    /// </summary>
    public NavigationTimerConfiguration[] TravelingDungeon =>
    [
        new(ConditionType.TimerTravelingDungeonNextFight, () =>
            model.TravelingDungeon.SecondsLeftUntilNextFight, () => model.TravelingDungeon.FightCooldownSeconds,
            applies: () => !model.TravelingDungeon.HasFreeTry && !IsTravelingDungeonDone),
    ];

    public NavigationTimerConfiguration[] WorldBoss =>
        [
            new(ConditionType.TimerWorldBossBattleJoined, () => model.WorldBoss.JoinedSecondsLeft, () => WorldBossBattle,
                applies: () => model.WorldBoss.IsActive)
        ];

    /// <summary>
    /// Rounding the time down gives whole seconds: for a ticket due at 5000, the timer says 1 at
    /// 4999.9 and reaches 0 at 5000. It runs only during the tournament and without a ticket in
    /// hand.
    /// </summary>
    public NavigationTimerConfiguration[] GuildTournament =>
    [
        new(ConditionType.GtTimerWaitingForTicket, () =>
            model.GuildTournament.NextTicketDate - Math.Floor(Now), () => TournamentTicket, () => (int)TournamentTicket,
            () => model.GuildTournament is { Tickets: < 1, IsActive: true }),
    ];

    // ---- phases of the events: opens soon, open, ending

    public NavigationTimerConfiguration[] GuildTournamentPhases =>
    [
        new(ConditionType.GtOpenSoon, () => model.GuildTournament.SecondsUntilOpening,
            applies: () => model.GuildTournament is { IsActive: false, StartTime: > 0 }),
        new(ConditionType.GtAvailable, () => model.GuildTournament.SecondsLeft, applies: () => model.GuildTournament.IsActive),
        new(ConditionType.GtClaimPhase, () => model.GuildTournament.SecondsLeftClaiming, applies: () => model.GuildTournament.IsInClaimPhase),
    ];

    /// <summary>
    /// An OpenDungeonType of 0 means that none is open, so the first two phases exclude each other.
    /// The grace period hangs on a flag of its own.
    /// </summary>
    public NavigationTimerConfiguration[] LegendaryDungeonPhases =>
    [
        new(ConditionType.DotOpenSoon, () => model.Dungeons.SecondsUntilOpening, applies: () => model.Dungeons is { OpenDungeonType: 0, OpenTime: > 0 }),
        new(ConditionType.DotAvailable, () => model.Dungeons.DotSecondsLeft, applies: () => model.Dungeons.OpenDungeonType != 0),
        new(ConditionType.DotGracePeriod, () => model.Dungeons.DotSecondsLeftWithGracePeriod, applies: () => model.Dungeons.DotGracePeriodActive),
    ];

    /// <summary>There is no ending: who has cleared it all only waits for the end.</summary>
    public NavigationTimerConfiguration[] TravelingDungeonPhases =>
    [
        new(ConditionType.TravelingDungeonOpenSoon, () => model.TravelingDungeon.SecondsUntilOpening,
            applies: () => model.TravelingDungeon is { IsActive: false, StartTime: > 0 }),
        new(ConditionType.TravelingDungeonAvailable, () => model.TravelingDungeon.SecondsLeft,
            applies: () => model.TravelingDungeon.IsActive && !IsTravelingDungeonDone),
        new(ConditionType.TravelingDungeonDone, () => model.TravelingDungeon.SecondsLeft,
            applies: () => model.TravelingDungeon.IsActive && IsTravelingDungeonDone),
    ];

    /// <summary>The last timer takes over at the very end, which still counts as active: a portal without any timer would stay shut.</summary>
    public NavigationTimerConfiguration[] CircusPhases =>
    [
        new(ConditionType.CircusOpenSoon, () => model.Circus.SecondsUntilOpening, applies: () => model.Circus is { IsActive: false, StartTime: > 0 }),
        new(ConditionType.CircusAvailable, () => model.Circus.SecondsLeft, applies: () => model.Circus.IsActive),
        new(ConditionType.CircusClaimPhase, () => model.Circus.SecondsLeftClaiming, applies: () => model.Circus.SecondsLeft <= 0),
    ];

    /// <summary>
    /// The claim phase goes by the seconds left and not by IsActive. At 0 seconds with IsActive
    /// still true, the second timer has stopped and the third can already run.
    /// </summary>
    public NavigationTimerConfiguration[] WorldBossPhases =>
    [
        new(ConditionType.WorldBossOpenSoon, () => model.WorldBoss.SecondsUntilOpening, applies: () => model.WorldBoss is { IsActive: false, StartTime: > 0 }),
        new(ConditionType.WorldBossAvailable, () => model.WorldBoss.SecondsLeft, applies: () => model.WorldBoss.IsActive),
        new(ConditionType.WorldBossClaimPhase, () => model.WorldBoss.SecondsLeftClaiming, applies: () => model.WorldBoss.SecondsLeft <= 0),
    ];

    // ---- never shown, but news depend on them

    public NavigationTimerConfiguration[] OtherCharacters => [Hidden(() => PlayerHelper.GetLowestOtherAccountActionTimer(model))];

    /// <summary>
    /// NextDate is a moment, not a span, hence HiddenUntil.
    /// </summary>
    public NavigationTimerConfiguration[] DailyLogin => [HiddenUntil(() => model.DailyLogin.NextDate)];

    /// <summary>
    /// One timer for the building work and one for each of three productions, so every end is
    /// noticed separately. A finish time of 0 lies far in the past and gives a timer that does not
    /// run.
    /// </summary>
    public NavigationTimerConfiguration[] FortressWork =>
        [
            HiddenUntil(() => model.Fortresses.Own.BuildFinishTime),
            .. new[] { BuildingType.WoodCuttersHut, BuildingType.Quarry, BuildingType.Academy }.Select(building =>
                HiddenUntil(() => model.Fortresses.Own.GetProductionFinishedTimestamp(building)))
        ];

    public NavigationTimerConfiguration[] UnderworldWork =>
        [
            HiddenUntil(() => model.Underworld.BuildFinishTime),
            .. new[] { UnderworldBuildingType.SoulExtractor, UnderworldBuildingType.GoldPit }.Select(building =>
                HiddenUntil(() => model.Underworld.GetProductionFinishedTimestamp(building)))
        ];

    /// <summary>
    /// The model already gives a span here, so no safety second is added.
    /// </summary>
    public NavigationTimerConfiguration[] Catapult => [Hidden(() => model.WorldBoss.CatapultSecondsLeft)];

    /// <summary>
    /// Takes in the catapult's timer beside the end of the event, so a change to Catapult applies
    /// here too.
    /// </summary>
    public NavigationTimerConfiguration[] WorldBossShop => [Hidden(() => model.WorldBoss.SecondsLeft), .. Catapult];

    /// <summary>
    /// Compares for equality: only level 10 counts as done, and this decides between the last two
    /// phases of TravelingDungeonPhases.
    /// </summary>
    bool IsTravelingDungeonDone => model.TravelingDungeon.TravelingDungeonProgressLevel == LastTravelingDungeonLevel;

    /// <summary>
    /// Turns a moment into a span and adds one second, so the timer ends just after the moment. For
    /// 1000 it still has 0.5 seconds at 1000.5 and stops at 1001.
    /// </summary>
    NavigationTimerConfiguration HiddenUntil(Func<long> moment) => Hidden(() => moment() + HiddenTimerSafetySeconds - Now);

    /// <summary>
    /// Total duration, price and precondition stay unset: the first two read as 0, and the timer
    /// applies at all times.
    /// </summary>
    static NavigationTimerConfiguration Hidden(Func<double> secondsLeft) => new(ConditionType.None, secondsLeft);
}
