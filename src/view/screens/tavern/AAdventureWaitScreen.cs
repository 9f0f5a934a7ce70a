/*
 * Shows a journey that is waited out and brings it to its end. Travel runs on opening and in each
 * frame: it refreshes the bar, then either updates the skip buttons or, when the time is up, lets
 * Arrive request the end. A player can end it sooner by a click, by paying or, on phones, with a
 * video whose reward SkipForVideo claims. Derived screens supply the times, the commands and the
 * rules for skipping. The flags skipSended and isFinishAutoRequested keep an end from being
 * requested repeatedly, and only reopening or OnEndFailed clears them.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A journey that takes its time: it ends by itself, once, or earlier for a price.</summary>
public abstract class AAdventureWaitScreen : AVQScreen<NullScreenProperties>
{
    /// <summary>The second half of a double click on the button that opened the journey must not pay for its end.</summary>
    const double DoubleClickSeconds = 0.5;
    protected const float PortraitButtonReducedScale = 0.72f;
    /// <summary>
    /// The video can be used only while more than this is left: at 21 seconds it can, at 20 it
    /// can't.
    /// </summary>
    const double VideoSecondsLeft = 20;

    /// <summary>After an end that failed.</summary>
    const double SecondsUntilRetry = 5;

    protected static readonly Vector2 PortraitButtonGroupCellSize = new(490, 174);

    [Bound] protected Image backgroundImage = null!;
    [Bound] RectTransform bgOverlayContainer = null!;
    [Bound] protected SceneObject journey = null!;
    [Bound] protected KestroButton skipJourneyButton = null!;
    [Bound] protected ToolTip skipJourneyToolTip = null!;
    [Bound] protected KestroButton skipJourneyVideoButton = null!;
    [Bound] LocaText skipJourneyVideoText = null!;
    [Bound] protected AdventureProgress progressBar = null!;
    [Bound] SceneObject toiletPlace = null!;

    readonly VideoClaim videoClaim = new();

    /// <summary>
    /// skipSended belongs to an end the player asked for, isFinishAutoRequested to one that came by
    /// itself. The third is set once video permission is given and waits for a video to be ready.
    /// </summary>
    bool isFinishAutoRequested, skipSended, autoPlaySkipVideoIfAvailable;
    double openedAt, failedAt;

    public override NavigationSection NavigationSection => NavigationSection.Adventure;

    public override ContentIdentifier[] PreloadList =>
        [ProgressbarAssets.Identifier, ProgressbarOverlayAssets.Identifier, .. BgOverlayProvider.WithOverlay(BackgroundIdentifier)];

    // ---- what the journeys differ in

    protected abstract bool CanSkipForFree { get; }
    protected abstract bool CanAffordHourglassSkip { get; }
    protected abstract bool ShowVideoSkipButton { get; }
    protected abstract ContentIdentifier BackgroundIdentifier { get; }
    protected abstract bool ActionHasEnded { get; }
    protected abstract PlacementType PlacementType { get; }
    protected abstract bool IsAdSkipRewarded { get; }
    protected abstract double SecondsLeft { get; }

    /// <summary>The journey is being given up: it must not end as well, although no time is left on it.</summary>
    protected virtual bool IsTurningBack => false;

    protected abstract ARequest CreateVideoSkipRequest();
    protected abstract void OnVideoSkipped();
    /// <summary>
    /// A derived screen has to call OnEndFailed when this command fails. Otherwise skipSended stays
    /// set, and the buttons stay off for as long as the screen is open.
    /// </summary>
    protected abstract ACommand GetEndJourneyCommand(SkipFlag skipFlag, bool userTriggered);
    protected abstract void UpdateButtonLayout();
    protected abstract void UpdateHourglassButton();

    protected virtual void HandleFreeSkip()
    {
        skipJourneyButton.Object.Active = skipJourneyButton.Interactable = true;
        skipJourneyToolTip.Enabled = false;
        skipJourneyVideoButton.Object.Active = false;
    }

    protected virtual void UpdateVideoButton()
    {
        skipJourneyVideoButton.Object.Active = ShowVideoSkipButton;
        // On phones WaitForVideo runs after this and overrides the value with stricter conditions.
        skipJourneyVideoButton.Interactable = SecondsLeft > VideoSecondsLeft;
    }

    // ---- opening and closing

    public override void OnOpenScreen()
    {
        skipSended = isFinishAutoRequested = false;
        openedAt = Time.Real;
        // Makes the time since the last failure infinite, so the first arrival is not delayed by
        // the retry pause.
        failedAt = double.NegativeInfinity;
        skipJourneyButton.Interactable = true;
        toiletPlace.Active = Rulesets.ToiletUnlock.AreAllTrue();
        if (!DeviceInfo.IsStandalone)
        {
            autoPlaySkipVideoIfAvailable = false;
            videoClaim.Reset();
        }
        PanelManager.Instance?.TVPanel?.OpenPanel();
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(BackgroundIdentifier);
        BgOverlayProvider.SetupOverlay(BackgroundIdentifier, bgOverlayContainer);
        progressBar.Init(ProgressbarAssets.Loaded, ProgressbarOverlayAssets.Loaded);
        Travel();
        // Comes after Travel, which decides which buttons are shown.
        UpdateButtonLayout();
    }

    public override void OnCloseScreen()
    {
        PanelManager.Instance?.TVPanel?.ClosePanel();
        backgroundImage.Sprite = SpriteProvider.DefaultSprite;
        BgOverlayProvider.ClearOverlay(bgOverlayContainer);
        progressBar.CleanUp();
    }

    protected override void OnUpdate()
    {
        HandleInput();
        Travel();
        UpdateButtonLayout();
    }

    protected override void OnReturn() => OnSkipClicked();

    // ---- on the road

    void Travel()
    {
        // Refreshed before the early return, so that the bar still fills up when the journey has
        // ended.
        progressBar.Refresh();
        if (skipSended || IsTurningBack || ActionHasEnded)
        {
            // This runs in every frame of the ended state, so nothing else can leave the buttons
            // usable. Arrive is then tried each frame until its conditions allow it.
            skipJourneyButton.Interactable = skipJourneyVideoButton.Interactable = false;
            if (!skipSended && !IsTurningBack) Arrive();
            return;
        }
        UpdateSkipButtons();
        if (!DeviceInfo.IsStandalone && skipJourneyVideoButton.Object.Active) WaitForVideo();
    }

    protected void UpdateSkipButtons()
    {
        if (CanSkipForFree) HandleFreeSkip();
        else
        {
            UpdateHourglassButton();
            UpdateVideoButton();
        }
    }

    /// <summary>Whoever reads a dialog or listens to the tutorial arrives when he has finished.</summary>
    void Arrive()
    {
        // A claimed video reward also holds the arrival back, so that two ends don't compete.
        // After a failure at second 100 the next attempt comes at 105 or later.
        if (isFinishAutoRequested || Time.Real - failedAt < SecondsUntilRetry || videoClaim.IsTaken || screenManager.CurrentDialog != null
            || FtaPanel.Instance is { IsShown: true }) return;
        // Set before the command runs: if that fails at once, OnEndFailed clears the flag, and
        // setting it afterwards would block every retry.
        isFinishAutoRequested = true;
        GetEndJourneyCommand(SkipFlag.None, userTriggered: false).Execute();
    }

    public void OnSkipClicked()
    {
        if (skipSended || IsTurningBack || Time.Real - openedAt < DoubleClickSeconds) return;
        // A free skip goes first, so no hourglass is spent where none is needed.
        if (CanSkipForFree || CanAffordHourglassSkip) Skip(CanSkipForFree ? SkipFlag.None : SkipFlag.HourGlass);
    }

    public void OnSkipPaidClicked() => Skip(SkipFlag.Paid);

    void Skip(SkipFlag flag)
    {
        skipSended = true;
        GetEndJourneyCommand(flag, userTriggered: true).Execute();
    }

    /// <summary>It can be skipped again, and else ends by itself a little later.</summary>
    protected void OnEndFailed()
    {
        // Both flags are cleared, since either kind of end may have failed. The pause from
        // failedAt holds back only Arrive; a player may click again at once.
        skipSended = isFinishAutoRequested = false;
        failedAt = Time.Real;
    }

    public void OnShellGamerClicked() => Features.Open(NavigationSection.Gambler);
    public void OnToiletClicked() => Features.Open(NavigationSection.Toilet);

    // ---- videos, on phones

    public void OnSkipVideoClicked()
    {
        if (skipSended) return;
        // Without permission the click only asks for it; WaitForVideo then starts the video by
        // itself.
        if (GameModel.TV.CanShowVideo()) new ShowVideoCommand(PlacementType).Execute();
        else new AskForVideoPermissionCommand(OnSkipPermissionGranted).Execute();
    }

    public void OnSkipPermissionGranted() => autoPlaySkipVideoIfAvailable = true;

    void WaitForVideo()
    {
        var tv = GameModel.TV;
        bool isRewarded = IsAdSkipRewarded;
        // A reward waiting to be claimed counts as not ready, so no further video starts on top of
        // it.
        bool isReady = tv.HasVideo() && !isRewarded;
        if (isRewarded)
        {
            skipJourneyVideoText.TextID = "";
            skipJourneyVideoText.Text = "...";
            SkipForVideo();
        }
        else skipJourneyVideoText.TextID = "skip";
        // Usable without a ready video as long as permission is missing, because the click then
        // asks for it. Off while an automatic start is pending.
        skipJourneyVideoButton.Interactable = (!tv.CanShowVideo() || isReady) && !autoPlaySkipVideoIfAvailable && SecondsLeft > VideoSecondsLeft;
        // If any condition is missing, the wish is kept and tested again in the next frame.
        if (!autoPlaySkipVideoIfAvailable || !isReady || !GameModel.Settings.TVOn || !tv.CanShowVideo()) return;
        OnSkipVideoClicked();
        autoPlaySkipVideoIfAvailable = false;
    }

    void SkipForVideo()
    {
        // Reached in each frame while the reward is open. TryBegin comes last because it takes the
        // claim, which must not happen when the end is already requested.
        if (isFinishAutoRequested || !videoClaim.TryBegin()) return;
        var request = CreateVideoSkipRequest();
        request.Ended = response =>
        {
            // Ends the claim on failure as well, since a claim still taken would keep Arrive
            // waiting.
            videoClaim.End(response);
            if (response is { Success: true }) OnVideoSkipped();
        };
        request.Execute();
    }
}
