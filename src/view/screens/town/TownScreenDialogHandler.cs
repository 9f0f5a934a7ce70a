/*
 * Leads a visit through ranked kinds of dialog and shows no more than one at a call. TryShowDialog
 * clears the reminder and, for a logged-in character, looks for the next kind that is due above
 * the rank in lastShownDialogPrio; what is shown raises that rank. When a dialog closes, OnRefocus
 * waits a frame and calls TryShowDialog again, which carries the chain on. With no kind left and
 * no popup opened, the event's reminder is set up. Disabling the component sets the rank back,
 * while Reset clears what holds until the logout.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Shows who enters the town what is due, one thing after the other: rewards, news, what has opened, and at last the event that runs.</summary>
public sealed class TownScreenDialogHandler : Component
{
    /// <summary>
    /// Built on first use from the methods marked with TownDialogAttribute. Two methods with the
    /// same kind make ToDictionary throw, and the Lazy throws that same exception at each later
    /// use.
    /// </summary>
    static readonly Lazy<Dictionary<TownDialogType, Func<GameModel, ACommand?>>> offers = new(() =>
        MarkedMethods.Find<TownDialogAttribute, Func<GameModel, ACommand?>>().ToDictionary(o => o.Mark.Type, o => o.Method));

    [Bound] TownEventReminder eventReminder = null!;

    /// <summary>
    /// Compared by the number of the enum member, so the order of TownDialogType is the order of
    /// showing.
    /// </summary>
    TownDialogType lastShownDialogPrio;
    /// <summary>
    /// Outlives the visit: OnDisabled leaves it alone, and Reset clears it.
    /// </summary>
    bool didShowPendingMessagePopup;
    Routine? currentDelayRoutine;

    public TownSpecialEventReminder EventReminder => eventReminder.DisplayedReminder;

    /// <summary>The guild's battle is offered, or on its way: nothing else may lie over it.</summary>
    public bool AwaitsBattle => lastShownDialogPrio == TownDialogType.GuildFight && CheckGuildFightCommand.HasAlreadyGuildFight;

    /// <summary>The next visit begins anew.</summary>
    protected override void OnDisabled() => lastShownDialogPrio = TownDialogType.None;

    /// <summary>Shows one thing at most.</summary>
    public void TryShowDialog(GameModel? gameModel, bool showDailyTasks, Action? onAfterDialogShown = null)
    {
        eventReminder.ResetEventReminder();
        // The reminder is cleared above even when nobody is logged in, and the callback below runs
        // whether or not anything was shown.
        if (gameModel.IsLoggedIntoCharacter()) ShowNext(gameModel!, showDailyTasks);
        onAfterDialogShown?.Invoke();
    }

    void ShowNext(GameModel model, bool showDailyTasks)
    {
        var manager = ScreenManager.Instance!;
        // Daily tasks go before the ranks and don't raise them here; OnRefocus does that once
        // their screen has closed.
        if (showDailyTasks && Offer(TownDialogType.DailyTasks, model)) return;
        if (manager.CurrentDialogType != ScreenType.None) return;
        // From None the search starts at VacationRewards, after IngameNews at the kind that
        // follows it, and after FeatureUnlock the loop doesn't run. A kind that isn't due leaves
        // the rank alone, but once a later one was shown it is passed over for the rest of the
        // visit.
        for (var next = lastShownDialogPrio < TownDialogType.VacationRewards
            ? TownDialogType.VacationRewards
            : lastShownDialogPrio + 1; next <= TownDialogType.FeatureUnlock; next++)
            if (Show(next, model)) return;
        // A rank equal to FeatureUnlock still lets the reminder in; only a higher one keeps it
        // out.
        if (manager.TryOpenNextPopup(overrideScreenPreference: true) || lastShownDialogPrio > TownDialogType.FeatureUnlock) return;
        eventReminder.SetupEventReminder(model);
    }

    bool Show(TownDialogType kind, GameModel model)
    {
        if (!IsDue(kind, model)) return false;
        switch (kind)
        {
            case TownDialogType.Tutorial:
                // The town comes back to this point after the comic.
                if (Offer(kind, model)) return true;
                // Reached when no command ran for the tutorial. The return above skips Raise, so
                // the next call looks at Tutorial again; here HasShownTutorial is set and the rank
                // goes up.
                ShowTutorial();
                break;
            case TownDialogType.PendingRewards:
                // Set before the dialog opens, so IsDue refuses a second one even while the
                // messages stay unread.
                didShowPendingMessagePopup = true;
                DisplayPendingRewardDialogue();
                break;
            case TownDialogType.IngameNews:
                if (!model.Messages.TryShowNewIngameNewsMessage()) return false;
                break;
            default:
                if (!Offer(kind, model)) return false;
                break;
        }
        Raise(kind);
        return true;
    }

    /// <summary>What the model says; the feature may have reasons of its own to wait.</summary>
    bool IsDue(TownDialogType kind, GameModel model) => kind switch
    {
        TownDialogType.VacationRewards => model.VacationMode.Rewards.Count > 0,
        TownDialogType.AdventsCalendar => model.AdventsCalendar.AdventsReward.Type != RewardType.Void,
        TownDialogType.DailyLoginBonus => model.DailyLogin.CanClaimBonus && ScreenManager.Instance!.CurrentScreenType == ScreenType.Town,
        TownDialogType.Tutorial => !TownViewHelper.HasShownTutorial && Restrictions.ShowGameEntryTutorial(model),
        TownDialogType.PendingRewards => !didShowPendingMessagePopup && model.Messages.HasUnreadPendingRewardMessage(),
        _ => true,
    };

    [TownDialog(TownDialogType.VacationRewards)]
    static ACommand OfferVacationRewards(GameModel model) =>
        new OpenDialogAction<NullScreenProperties>(ScreenType.VacationModeReward, NullScreenProperties.Properties);

    /// <summary>
    /// A kind without a method, a null command and a command that doesn't execute all count as
    /// false, and Show then leaves the rank as it is.
    /// </summary>
    static bool Offer(TownDialogType kind, GameModel model) => offers.Value.GetValueOrDefault(kind)?.Invoke(model)?.TryExecute() == true;

    /// <summary>Never back: what was closed in this visit stays closed.</summary>
    void Raise(TownDialogType kind)
    {
        if (kind > lastShownDialogPrio) lastShownDialogPrio = kind;
    }

    /// <summary>After a dialog over the town has closed.</summary>
    public void OnRefocus(GameModel gameModel, Action onAfterDialogShown)
    {
        var previous = ScreenManager.Instance!.PreviousDialogType;
        if (previous == ScreenType.FeatureUnlock) Raise(TownDialogType.FeatureUnlock);
        else if (previous == ScreenType.DailyTasks) Raise(TownDialogType.DailyLoginBonus);
        // The question about the guild's battle goes on by itself.
        else if (previous == ScreenType.Dialog && lastShownDialogPrio == TownDialogType.GuildFight) return;
        // A second closing within the same frame replaces the first wait, so that the search
        // doesn't run twice.
        currentDelayRoutine?.Stop();
        currentDelayRoutine = Run(Later());

        IEnumerable<Wait> Later()
        {
            // A screen opened in answer to the closing has this frame to show up in IsOpening;
            // then nothing is shown and the callback isn't called.
            yield return Wait.Frame;
            if (!ScreenManager.Instance!.IsOpening) TryShowDialog(gameModel, showDailyTasks: false, onAfterDialogShown);
        }
    }

    public void DisplayPendingRewardDialogue() => new OpenDialogAction(new()
    {
        TitelTextID = "claim_popup_title",
        ContentTextID = "claim_popup_text",
        OkTextID = "ok",
        CancelTextID = "to_mail_text",
        ForceShowCancelButton = true,
        CancelAction = () => new OpenInboxCommand(InboxScreenMode.SystemInbox).Execute(),
    }).Execute();

    public void ShowTutorial()
    {
        TownViewHelper.HasShownTutorial = true;
        eventReminder.SetupTutorial();
    }

    /// <summary>Every frame: some reminders tell how long there is still time.</summary>
    public void TryUpdateEventReminder(GameModel gameModel)
    {
        if (EventReminder != TownSpecialEventReminder.None) eventReminder.UpdateTimes(gameModel);
    }

    public void CloseEventReminder()
    {
        // The displayed reminder is read before the reset at the end. Three kinds set a flag that
        // holds until the logout; the others leave only the raised rank behind.
        if (EventReminder == TownSpecialEventReminder.TravelingDungeonOpened) TownViewHelper.HasShownTravelingDungeonOpenReminder = true;
        if (EventReminder == TownSpecialEventReminder.CircusClaimLeft) TownViewHelper.HasShownCircusClaimReminder = true;
        if (EventReminder == TownSpecialEventReminder.DotFinishRun) TownViewHelper.HasShownDotFinishRunReminder = true;
        Raise(TownDialogType.EventReminder);
        eventReminder.ResetEventReminder();
    }

    /// <summary>The character has left the game.</summary>
    public void Reset()
    {
        didShowPendingMessagePopup = false;
        TownViewHelper.OnPlayerLogout();
    }
}
