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
        bus.RefundDoneEvent -= ShowRefund;
        bus.RefundDoneEvent += ShowRefund;
        bus.AdPayoutEvent -= ShowAdPayout;
        bus.AdPayoutEvent += ShowAdPayout;
    }

    static void ShowLevelUp()
    {
        if (!IsLoggedIn || ScreenManager.Instance is not { } screens) return;
        var source = screens.CurrentDialogType != ScreenType.None ? screens.CurrentDialogType : screens.CurrentScreenType;
        new OpenPlayerLevelUpCommand(new() { SourceScreenType = source }).Execute();
    }

    static void ShowRefund() => ShowDialog("refund_done_title", "refund_done_text");
    static void ShowAdPayout() => ShowDialog("ad_lucky_coins_title", "ad_lucky_coins_text");

    static void ShowDialog(string title, string text)
    {
        if (IsLoggedIn) new OpenDialogAction(new() { TitelTextID = title, ContentTextID = text }, PopupType.Automatic).Execute();
    }
}
