namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks the player to rate the game in its store: after two weeks, and never again once he has answered.</summary>
/// <param name="forceShow">Neither waits nor minds an earlier answer.</param>
public sealed class RateAppAction(bool forceShow) : AUIAction
{
    /// <summary>Holds one of the three states, or the moment when the waiting began.</summary>
    const string StateKey = "app_rate_state";
    const int NeverOffered = 0, Declined = -1, Rated = -2;
    const int WaitingSeconds = 1_209_600, MostVotes = 9;

    static AppStore AppStore =>
        DeviceInfo.IsStandalone ? AppStore.Steam : DeviceInfo.IsIOS ? AppStore.iOS : DeviceInfo.IsAndroid ? AppStore.Android : AppStore.None;

    [TownDialog(TownDialogType.RateApp)]
    static ACommand FromTown(GameModel model) => new RateAppAction(forceShow: false);

    /// <summary>The first chance only starts the clock.</summary>
    public override bool CanExecute
    {
        get
        {
            if (AppStore == AppStore.None) return false;
            int state = Preferences.GetInt(StateKey, NeverOffered);
            if (!forceShow && state == NeverOffered) Store(UnixTimestamp.UtcSeconds);
            bool isDue = state > NeverOffered && UnixTimestamp.UtcSeconds - state > WaitingSeconds;
            return (forceShow || isDue) && GameModel.Players.Own.VoteForApp <= MostVotes;
        }
    }

    protected override void DoExecute() => new OpenDialogAction(new()
    {
        TitelTextID = "app_rate_nag_screen_title",
        ContentTextID = AppStore == AppStore.Steam ? "app_rate_nag_no_mushrooms_text" : "app_rate_nag_screen_text",
        OkTextID = "app_rate_yes",
        OKPointerDownAction = new PlayerVoteForAppRequest(AppStore) { ResponseAction = OnVoted }.Execute,
        CancelTextID = "app_rate_no",
        CancelAction = () => Store(Declined),
    }, PopupType.Automatic).Execute();

    /// <summary>Whoever does us this favour is not bothered with an error.</summary>
    static void OnVoted(Response response)
    {
        JavaScriptCalls.OpenURL(BuildSettings.StorePage);
        Store(Rated);
        if (response.Success) return;
        Log.Error($"The vote was refused: {response.ErrorMessage}");
        response.ErrorHandled = true;
    }

    static void Store(int state)
    {
        Preferences.SetInt(StateKey, state);
        Preferences.Save();
    }
}
