namespace KestroGames.Varnquist.App;

/// <summary>Turns happenings that concern the whole program into dialogs.</summary>
static class GlobalEventBinder
{
    static bool IsLoggedIn => GameModelManager.CurrentGameModel.Server.IsConnected;

    /// <summary>A second call, after a restart, leaves one subscription each.</summary>
    public static void BindGlobalEvents()
    {
        var bus = EventBus.Instance;
        bus.OnPlayerLevelUpEvent -= ShowLevelUp;
        bus.OnPlayerLevelUpEvent += ShowLevelUp;
        bus.OnAchievementUnlockedEvent -= ShowAchievement;
        bus.OnAchievementUnlockedEvent += ShowAchievement;
        bus.NewSystemMessageEvent -= ShowSystemMessage;
        bus.NewSystemMessageEvent += ShowSystemMessage;
        bus.OnNewFeatureUnlockedEvent -= ShowFeatures;
        bus.OnNewFeatureUnlockedEvent += ShowFeatures;
        bus.RefundDoneEvent -= ShowRefund;
        bus.RefundDoneEvent += ShowRefund;
        bus.AdPayoutEvent -= ShowAdPayout;
        bus.AdPayoutEvent += ShowAdPayout;
    }

    static void ShowLevelUp()
    {
        if (!IsLoggedIn || ScreenManager.Instance is not { } screens) return;
        var source = DailyTasksRewardScreen.IsHandingOver ? ScreenType.DailyTasksReward
            : screens.CurrentDialogType != ScreenType.None ? screens.CurrentDialogType
            : screens.CurrentScreenType;
        new OpenPlayerLevelUpCommand(new() { SourceScreenType = source }).Execute();
    }

    static void ShowAchievement(int achievement)
    {
        if (IsLoggedIn) new OpenAchievementUnlockedCommand(achievement).Execute();
    }

    /// <summary>Whoever stands before the inbox sees it there.</summary>
    static void ShowSystemMessage(long id)
    {
        if (ScreenManager.Instance?.IsOpen(ScreenType.Inbox) == true) return;
        if (NewSystemMessageDialog.IsOpen) NewSystemMessageDialog.AddMessageID(id);
        else new ReadMessageCommand(id, new OpenNewSystemMessageCommand(id)).Execute();
    }

    /// <summary>
    /// Fights, expeditions and the gem mine lead on to what they unlocked by themselves. The answer that tells of it may only now begin one,
    /// and a poll that overtakes a fight's answer tells of it before the fight has begun.
    /// </summary>
    static void ShowFeatures(Unlock[] unlocks) => Main.Post(() =>
    {
        if (!IsLoggedIn || ARequest.IsResultAwaited) return;
        if (ScreenManager.Instance?.CurrentScreenType is ScreenType.Fight or ScreenType.ExpeditionsResult) return;
        if (ScreenManager.Instance?.CurrentScreen is FortressScreen { IsShowingUnlock: true }) return;
        if (OpenFeatureUnlockedCommand.TryCreate(unlocks, GameModelManager.CurrentGameModel, out var command)) command.Execute();
    });

    static void ShowRefund() => ShowDialog("refund_done_title", "refund_done_text");
    static void ShowAdPayout() => ShowDialog("ad_lucky_coins_title", "ad_lucky_coins_text");

    static void ShowDialog(string title, string text)
    {
        if (IsLoggedIn) new OpenDialogAction(new() { TitelTextID = title, ContentTextID = text }, PopupType.Automatic).Execute();
    }
}
