/*
 * Turns clicks on the debug bar into requests to the server, changes to the game model or
 * settings, and flips of the static switches in DebugPanel. Nothing is remembered here: OnUpdate
 * reads the switches back and sets labels and visibility from them, so changes made elsewhere show
 * as well. The step-by-step switch works together with the fight screen, which is looked up anew
 * at each use.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The bar of cheats and tests of the developers' panel.</summary>
public sealed class DebugButtons : Component
{
    /// <summary>
    /// Sent as the amount for a single resource; OnBlessClicked sends 0 with its action instead.
    /// </summary>
    const long Plenty = 500_000_000;
    const int LastAdventReward = 16;

    [Bound] SceneObject bar = null!;
    [Bound] Image foldOutIcon = null!;
    [Bound] KestroText allItemsText = null!;
    [Bound] KestroText lessPopupsText = null!;
    [Bound] KestroText stepByStepFightsText = null!;
    [Bound] KestroText accountInfoText = null!;
    [Bound] List<SceneObject> popupButtons = [];
    [Bound] SceneObject fightControls = null!;

    static GameModel GameModel => GameModelManager.CurrentGameModel;
    /// <summary>
    /// Null while another screen is current, so continuing a fight then does nothing.
    /// </summary>
    static FightScreen? Fight => ScreenManager.Instance?.CurrentScreen as FightScreen;

    public void OnFoldOutClicked()
    {
        bar.Active = !bar.Active;
        // Must follow the change of the bar, since the arrow is flipped exactly while the bar is
        // hidden.
        foldOutIcon.FlipX = !bar.Active;
    }

    // ---- the world

    public void OnGetClicked(BlessAction resource) => new BlessRequest(resource, Plenty).Execute();
    public void OnBlessClicked(BlessAction action) => new BlessRequest(action, 0).Execute();
    public void OnPollClicked() => new PollRequest().Execute();
    public void OnPollProtectStoresClicked() => new PollProtectStoresRequest().Execute();
    public void OnFightableGroupsClicked() => new GroupFightableTargetsRequest().Execute();
    public void OnDaytimeClicked(Daytime daytime) => GameModel.Server.DaytimeOverride = daytime;

    // ---- switches

    public void OnAllItemsClicked() => GameModel.Settings.ShowAllItems = !GameModel.Settings.ShowAllItems;
    public void OnResourceHistoryClicked() => DebugPanel.ShowResourceHistory = !DebugPanel.ShowResourceHistory;
    public void OnLessPopupsClicked() => DebugPanel.LessPopups = !DebugPanel.LessPopups;

    public void OnStepByStepFightsClicked()
    {
        DebugPanel.StepByStepFights = !DebugPanel.StepByStepFights;
        // A round may still be waiting when the switch goes off, and the controls to continue it
        // vanish with the next update, so it is released here.
        if (!DebugPanel.StepByStepFights) OnContinueFightClicked();
    }

    public void OnContinueFightClicked() => Fight?.ContinueFight();

    // ---- screens

    public void OnBuildingLevelClicked() => (ScreenManager.Instance?.CurrentScreen as ABuildingScreen)?.ShowNextDebugLevel();
    public void OnVideoClicked()
    {
        var gate = new OpenScreenAction<NullScreenProperties>(ScreenType.DungeonContinue, NullScreenProperties.Properties);
        // A missing or empty film address goes straight to the gate; otherwise the video action
        // receives the gate to carry on with.
        if (DotVideo.GetURL() is { Length: > 0 } film) new PlayVideoAction(film, gate).Execute();
        else gate.Execute();
    }
    public void OnWorldBossRankingClicked() => new OpenWBRankingCommand().Execute();
    public void OnCircusClicked() => CircusHelper.OpenCircus(CircusScreenState.Trash);

    public void OnAdventCalendarClicked()
    {
        int kind = Rand.Shared.Range(1, LastAdventReward + 1);
        // One drawn number serves both as the type and as the second value of the reward. It is
        // put into the model before the dialog opens, because the dialog's properties carry
        // nothing.
        GameModel.AdventsCalendar.AdventsReward = new((RewardType)kind, kind);
        new OpenDialogAction<NullScreenProperties>(ScreenType.AdventsCalendar, NullScreenProperties.Properties).Execute();
    }

    // ---- the client

    public void OnLoadAllBundlesClicked() => AssetBundlePreloader.PreloadAll();

    public void OnAccountInfoClicked() => accountInfoText.Text = DebugReports.Account();

    public void OnDeletePreferencesClicked() => Preferences.DeleteAll();

    public void OnNextLanguageClicked()
    {
        var languages = LocaProvider.SupportedLanguages.ToList();
        int current = languages.IndexOf(LocaProvider.CurrentLanguage ?? "");
        if (current < 0) Log.Error("Could not find current language index!");
        // The remainder wraps from the last language to the first. An unknown current language has
        // index -1, which becomes 0, so the first language is chosen after the error is logged.
        GameModel.Settings.SetLanguage(languages[(current + 1) % languages.Count]);
        GameModel.Settings.SaveLanguageSettings();
    }

    public void OnScreenshotClicked()
    {
        var today = Clock.Local;
        // The name starts with day, month and year without separators, followed by the type of the
        // current screen.
        string stem = $"screenshots/{today.Day:00}{today.Month:00}{today.Year % 100}-{ScreenManager.Instance!.CurrentScreenType}_";
        // Counts up to the first free number, so earlier shots of the same day and screen are
        // kept: with 1 and 2 taken, the new one is 3.
        int number = 1;
        while (Files.Exists($"{stem}{number}.png")) number++;
        Files.Write($"{stem}{number}.png", Renderer.Screenshot());
    }

    /// <summary>Each switch is labelled with what a click brings.</summary>
    protected override void OnUpdate()
    {
        allItemsText.Text = GameModel.Settings.ShowAllItems ? "All Items off" : "All Items on";
        lessPopupsText.Text = DebugPanel.LessPopups ? "All Popups" : "Less Popups";
        stepByStepFightsText.Text = DebugPanel.StepByStepFights ? "AutomaticFights" : "StepByStepFights";
        foreach (var button in popupButtons) button.Active = !DebugPanel.LessPopups;
        // Needs both the switch and an open fight; either one alone leaves the controls hidden.
        fightControls.Active = DebugPanel.StepByStepFights && Fight != null;
    }
}
