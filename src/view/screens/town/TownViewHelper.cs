/*
 * Works out from the event portal's button data and the game model which reminder fits now, or
 * None. The flags are static and so shared by the whole program: TownScreenDialogHandler sets
 * them, its Reset clears them through OnPlayerLogout, and three of them keep GetSpecialEventType
 * from choosing a reminder again.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Chooses the reminder of the event that runs, and remembers until the logout which ones the player has closed.</summary>
public static class TownViewHelper
{
    public static bool HasShownDotFinishRunReminder { get; set; }
    /// <summary>
    /// Set as the tutorial begins and read by TownScreenDialogHandler; the choice below doesn't use
    /// it.
    /// </summary>
    public static bool HasShownTutorial { get; set; }
    public static bool HasShownTravelingDungeonOpenReminder { get; set; }
    public static bool HasShownCircusClaimReminder { get; set; }

    public static TownSpecialEventReminder GetSpecialEventType(GameModel gameModel)
    {
        var portal = NavigationDataConfigurator.GetNavigationButtonData(NavigationSection.Events);
        var state = portal.ButtonState;
        if (state.HasFlag(NavigationButtonState.Locked)) return TownSpecialEventReminder.None;
        bool isOpen = state.HasFlag(NavigationButtonState.EventOpen);
        // Without the News flag this is null, and with the flag but no condition it is None.
        // Neither matches a case below, so the reminders about news stay out.
        var news = state.HasFlag(NavigationButtonState.News) ? portal.CurrentNewsCondition?.Type ?? ConditionType.None : (ConditionType?)null;
        // The first case that fits wins. A tournament that is open and not joined gives
        // GuildTournamentOpened even if there is news of final rewards. The circus claim doesn't
        // ask for an open event, only for the claim phase and having joined.
        return portal.EventOverrideSection switch
        {
            NavigationSection.GuildTournament when isOpen && !gameModel.GuildTournament.Joined => TownSpecialEventReminder.GuildTournamentOpened,
            NavigationSection.GuildTournament when news == ConditionType.NewsGTFinalRewards => TownSpecialEventReminder.GuildTournamentClaimLeft,
            NavigationSection.LegendaryDungeon when isOpen && gameModel.Dungeons is { CompleteRuns: 0, Status: DungeonStatus.None } =>
                TownSpecialEventReminder.DotOpened,
            NavigationSection.LegendaryDungeon when news == ConditionType.NewsDotLegendariesToClaim => TownSpecialEventReminder.DotClaimLeft,
            NavigationSection.LegendaryDungeon when news == ConditionType.NewsDotFinishRun && !HasShownDotFinishRunReminder =>
                TownSpecialEventReminder.DotFinishRun,
            NavigationSection.TravelingDungeon when isOpen && !HasShownTravelingDungeonOpenReminder
                && gameModel.TravelingDungeon.TravelingDungeonProgressLevel == 0 => TownSpecialEventReminder.TravelingDungeonOpened,
            NavigationSection.Circus when isOpen && !gameModel.Circus.Joined => TownSpecialEventReminder.CircusOpened,
            NavigationSection.Circus when gameModel.Circus is { IsInClaimPhase: true, Joined: true } && !HasShownCircusClaimReminder =>
                TownSpecialEventReminder.CircusClaimLeft,
            NavigationSection.WorldBoss when isOpen && !gameModel.WorldBoss.HasJoinedEvent => TownSpecialEventReminder.WorldBossOpened,
            _ => TownSpecialEventReminder.None,
        };
    }

    /// <summary>
    /// A new flag has to be added to this chain, or it would outlive the logout and silence the
    /// reminder for the next character.
    /// </summary>
    public static void OnPlayerLogout() =>
        HasShownDotFinishRunReminder = HasShownTutorial = HasShownTravelingDungeonOpenReminder = HasShownCircusClaimReminder = false;

    public static void Forget() => OnPlayerLogout();
}
