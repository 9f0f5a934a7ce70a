/*
 * Supplies the general wait screen with an expedition's values and decides which request ends the
 * rest. A successful answer runs EnterExpeditionsAction if the screen is still visible.
 * RegisterEvents runs the same action once the state is no longer Waiting, so the screen can be
 * left without that answer. Times, costs and state are read from GameModel.Expeditions at each
 * access, so there is no copy here to keep up to date.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A rest in the middle or at the end of an expedition.</summary>
public sealed class ExpeditionsWaitScreen : AAdventureWaitScreen
{
    const double SkipSecondsLeft = 3;
    const string Affordable = "<color=\"white\">", TooDear = "<color=#CD1116FF>";

    [Bound] LocaText adventureTitleText = null!;
    [Bound] LocaText adventureDescription = null!;

    public override ScreenType Type => ScreenType.ExpeditionsWait;
    public override string AmbientSound => ExpeditionsSounds.GetExpeditionLocationSoundPath(Expeditions.Location);

    Expeditions Expeditions => GameModel.Expeditions;

    /// <summary>
    /// Not free while the tutorial runs. Otherwise the tavern's event is enough, or a low level
    /// together with a short rest. The level must be below FreeSkipLevel, while a duration of
    /// exactly FreeSkipSeconds still counts, and it is the total duration that is compared, not the
    /// time left.
    /// </summary>
    protected override bool CanSkipForFree => !Expeditions.ShowTutorial
        && (GameModel.Tavern.IsSkipAdventureEvent
            || (GameModel.Players.Own.Level < Expeditions.FreeSkipLevel && Expeditions.TotalActionDuration <= Expeditions.FreeSkipSeconds));

    protected override bool CanAffordHourglassSkip => GameModel.Ressources.HourGlassCount >= Expeditions.HourglassesForSkipNecessary;
    protected override bool ShowVideoSkipButton => false;
    protected override ContentIdentifier BackgroundIdentifier => ContentIdentifierHelper.GetIdentifier(BackgroundType.Expeditions, Expeditions.Location);
    protected override bool ActionHasEnded => Expeditions.ActionHasEnded;
    protected override double SecondsLeft => Expeditions.ActionSecondsLeft;
    protected override PlacementType PlacementType => PlacementType.Undefined;
    protected override bool IsAdSkipRewarded => false;
    protected override bool IsTurningBack => Expeditions.State != ExpeditionState.Waiting;

    protected override ARequest CreateVideoSkipRequest() => new ExpeditionTimeSkipRequest(SkipFlag.VideoAd);
    protected override void OnVideoSkipped()
    {
        if (Visible) new EnterExpeditionsAction().Execute();
    }

    /// <summary>
    /// Chooses among three requests. A skip flag, or a rest that still runs, gives a time skip,
    /// with None sent as Free. Once the rest has ended without a flag, missing news leads to a mere
    /// poll, and only otherwise does the expedition proceed.
    /// </summary>
    protected override ACommand GetEndJourneyCommand(SkipFlag skipFlag, bool userTriggered)
    {
        Log.Info($"get journey end {skipFlag}, userTriggered: {userTriggered}");
        // Where the rest is over already, unseen, the command would choose the next crossroad's left way.
        ARequest request = skipFlag != SkipFlag.None || !ActionHasEnded
            ? new ExpeditionTimeSkipRequest(skipFlag == SkipFlag.None ? SkipFlag.Free : skipFlag)
            : ARequest.IsNewsMissing ? new PollRequest()
            : new ExpeditionProceedRequest(0);
        request.Ended = response =>
        {
            // A null response counts as a failure. OnEndFailed runs whether or not the screen is
            // visible, but the change of screen needs it to be.
            if (response is not { Success: true }) OnEndFailed();
            else if (Visible) new EnterExpeditionsAction().Execute();
        };
        return request;
    }

    /// <summary>After an answer that was lost, the rest may be over all the same.</summary>
    public override void RegisterEvents() => Follow(Expeditions, () =>
    {
        // Tested against the current screen, so that a change of state does not pull the player
        // away from another one.
        if (screenManager.CurrentScreen == this && Expeditions.State != ExpeditionState.Waiting) new EnterExpeditionsAction().Execute();
    });

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        adventureTitleText.TextID = ExpeditionsLocaHelper.GetLocationID(Expeditions.Location);
        adventureDescription.TextID = ExpeditionsLocaHelper.GetLocationWaitID(Expeditions);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        ExpeditionsViewHelper.TryOpenExpeditionsFta(Type, GameModel);
    }

    protected override void HandleFreeSkip()
    {
        base.HandleFreeSkip();
        // Set after the base call, so that this label wins over one set there.
        if (skipJourneyButton.Text is { } label) label.TextID = "skip";
    }

    protected override void UpdateHourglassButton()
    {
        bool canAfford = CanAffordHourglassSkip;
        skipJourneyToolTip.Enabled = true;
        // The count is read when the tool tip asks for its values, not when the button is updated.
        if (canAfford) skipJourneyToolTip.GetValues = () => [GameModel.Ressources.HourGlassCount.ToNumberString()];
        // At 3 seconds left or fewer the button is off, even for a player who could pay; at 3.5
        // seconds it is on if the hourglasses suffice.
        skipJourneyButton.Interactable = SecondsLeft > SkipSecondsLeft && canAfford;
        if (skipJourneyButton.Text is not { } label) return;
        label.Values = [[ResourceLocaHelper.ToCostNumberString(Expeditions.HourglassesForSkipNecessary, canAfford, Affordable, TooDear)]];
        label.TextID = "skip_with_hourglass";
    }

    protected override void UpdateButtonLayout()
    {
        // In landscape the buttons keep the size they have.
        if (!ScreenManager.IsPortrait) return;
        skipJourneyButton.Rect.SetSize(PortraitButtonGroupCellSize);
        skipJourneyVideoButton.Rect.SetSize(PortraitButtonGroupCellSize);
    }
}
