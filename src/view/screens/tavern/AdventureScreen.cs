/*
 * Drives the view of a running journey to a quest. Opening it fills in the quest giver, the title,
 * the description and the background, and later changes of the game state machine refresh the skip
 * buttons. Calling the journey off goes to the server from here, while ending it goes through
 * OpenAdventureCommand. The cancel button is also the state: disabled means a request to turn back
 * is under way, and IsTurningBack reads just that. Sender and the background offset are static, so
 * they outlive the screen.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>On the road to a quest.</summary>
public sealed class AdventureScreen : AAdventureWaitScreen
{
    /// <summary>
    /// The level must be above this, so 16 is the first that gets the video button.
    /// </summary>
    const int VideoLevel = 15;
    const double SkipSecondsLeft = 3;

    /// <summary>
    /// The wide size is also the basis for how far the place can scroll in portrait.
    /// </summary>
    static readonly Vector2 squareSize = new(2000, 2000), wideSize = new(2484, 1740);

    /// <summary>A button beside the bar, and one of two rows.</summary>
    static readonly Vector2 wideCell = new(310, 112), lowCell = new(310, 74);

    /// <summary>Side by side in landscape.</summary>
    const float BarAndButtons = 1736;

    static readonly Vector2 squareInPortrait = new(-379, 155), squareInLandscape = new(0, 166.6f);

    [Bound] KestroScrollRect backgroundScroller = null!;
    [Bound] AutoScroller autoScroller = null!;
    [Bound] LocaText adventureTitleText = null!;
    [Bound] LocaText adventureDescription = null!;
    [Bound] Image questGiverImage = null!;
    [Bound] KestroButton cancelJourneyButton = null!;
    [Bound] LocaText skipLabel = null!;
    [Bound] Image hourglassIcon = null!;
    [Bound] Grid? buttonGroup;

    /// <summary>Who sent the character off. His place at the table may be taken by now; without him, whoever sits there has.</summary>
    public static int? Sender { get; set; }

    /// <summary>How far the place was scrolled aside when the journey closed: the fight goes on there.</summary>
    public static float PortraitModeBackgroundOffset { get; private set; }

    public override ScreenType Type => ScreenType.Adventure;
    public override string AmbientSound => Quest == null ? "" : ExpeditionsSounds.GetExpeditionLocationSoundPath((int)Quest.Location);
    public override ContentIdentifier[] PreloadList => [.. base.PreloadList, ContentIdentifierHelper.GetIdentifier(typeof(TavernAssets))];

    /// <summary>
    /// CurrentQuest counts from 1, so quest 2 is element 1. At 0 the index is -1, which
    /// ElementAtOrDefault answers with null, and users of this property must cope with that.
    /// </summary>
    Quest? Quest => GameModel.Tavern.Quests.ElementAtOrDefault(GameModel.GameStateMachine.CurrentQuest - 1);

    protected override bool CanSkipForFree => GameModel.Tavern.IsSkipAdventureEvent;
    protected override bool CanAffordHourglassSkip => GameModel.Ressources.CanSkipJourney;
    protected override bool ShowVideoSkipButton =>
        !DeviceInfo.IsStandalone && GameModel is { Server.SkipAllowVideo: true, Settings.TVOn: true, Players.Own.Level: > VideoLevel };
    /// <summary>
    /// Without a quest, location 1 stands in so that there is still a background to load.
    /// </summary>
    protected override ContentIdentifier BackgroundIdentifier => ContentIdentifierHelper.GetIdentifier(BackgroundType.Quest, (int)(Quest?.Location ?? 1));
    protected override bool ActionHasEnded => GameModel.GameStateMachine.ActionHasEnded;
    protected override bool IsTurningBack => !cancelJourneyButton.Interactable;
    protected override double SecondsLeft => GameModel.GameStateMachine.ActionSecondsLeft;
    protected override PlacementType PlacementType => PlacementType.SkipAdventure;
    protected override bool IsAdSkipRewarded => GameModel.TV.RewardedPlacement == PlacementType.SkipAdventure;

    protected override ARequest CreateVideoSkipRequest() => new PlayerAdventureFinishedRequest(SkipFlag.VideoAd);
    protected override void OnVideoSkipped() => OpenAdventureCommand.OpenFight(userTriggered: false).Execute();

    /// <summary>
    /// Both ways out are commands for the caller to run; nothing ends here yet.
    /// </summary>
    protected override ACommand GetEndJourneyCommand(SkipFlag skipFlag, bool userTriggered)
    {
        Log.Info($"get journey end {skipFlag}, userTriggered: {userTriggered}");
        // A video may have ended it already, in an answer that was lost.
        if (!GameModel.GameStateMachine.AdventureState) return new OpenTavernCommand(forceOpenTavern: true);
        return OpenAdventureCommand.EndJourney(skipFlag, userTriggered);
    }

    // ---- opening and closing

    public override void RegisterEvents() => Follow(GameModel.GameStateMachine, OnGameStateChanged);

    public override void OnOpenScreen()
    {
        // Comes before the base opening, because IsTurningBack reads this button and a cancelled
        // journey may have left it disabled.
        cancelJourneyButton.Interactable = true;
        base.OnOpenScreen();
        questGiverImage.Sprite = ContentManager.GetContent<TavernAssets>()?.GetQuestGiverHead(Sender ?? QuestLocaHelper.QuestGiverIndex(GameModel));
        // Brings the buttons in line with the present state, without waiting for a change to be
        // reported.
        OnGameStateChanged();
        ChangeDescriptionVisibility(false);
        if (Quest is not { } quest) return;
        adventureTitleText.TextID = QuestLocaHelper.QuestTitleTextID(quest);
        // The description is finished text, not a text ID, so the ID is emptied before the text is
        // set.
        adventureDescription.TextID = "";
        adventureDescription.Text = QuestLocaHelper.QuestDescription(quest);
        PlaceBackground((int)quest.Location);
    }

    /// <summary>
    /// Square places stand still, at an offset that depends on the orientation. Wide ones are
    /// centred, and in portrait they scroll.
    /// </summary>
    void PlaceBackground(int location)
    {
        bool isSquare = BackgroundHelper.HasExpeditionBackground(location);
        backgroundImage.Rect.SetSize(isSquare ? squareSize : wideSize);
        backgroundImage.Rect.AnchoredPosition = !isSquare ? Vector2.Zero : ScreenManager.IsPortrait ? squareInPortrait : squareInLandscape;

        // On narrow screens a wide place passes by.
        bool passes = ScreenManager.IsPortrait && !isSquare;
        // The part of the wide place that doesn't fit. In a view 1080 wide it is 2484 - 1080 =
        // 1404, and the content then starts at -702, half of it. Where nothing passes it is 0,
        // which also clears what an earlier place left behind.
        float hidden = passes ? wideSize.X - backgroundScroller.Rect.Size.X : 0;
        backgroundScroller.Horizontal = autoScroller.AllowAutoScrolling = passes;
        backgroundScroller.Content.SizeDelta = new(hidden, 0);
        backgroundScroller.Content.AnchoredPosition = new(-hidden / 2, 0);
    }

    public override void OnCloseScreen()
    {
        base.OnCloseScreen();
        PortraitModeBackgroundOffset = backgroundScroller.Content.AnchoredPosition.X;
    }

    /// <summary>
    /// Outside a journey nothing is touched, so a change that ends it leaves the buttons as they
    /// were.
    /// </summary>
    void OnGameStateChanged()
    {
        if (!GameModel.GameStateMachine.AdventureState) return;
        journey.Active = true;
        UpdateSkipButtons();
    }

    /// <summary>
    /// Static, so without this the next character would meet the sender of the last one.
    /// </summary>
    public override void OnPlayerLogout() => Sender = null;

    // ---- buttons

    protected override void HandleFreeSkip()
    {
        base.HandleFreeSkip();
        ShowHourglass(false);
    }

    /// <summary>Without the icon the word has the button for itself.</summary>
    void ShowHourglass(bool visible)
    {
        hourglassIcon.Object.Active = visible;
        var left = skipLabel.Rect.OffsetMin;
        var right = skipLabel.Rect.OffsetMax;
        // The right margin mirrors the left one, or is four times as wide to make room for the
        // icon. With a left margin of 20 the right offset is -80 with the icon and -20 without.
        skipLabel.Rect.OffsetMax = right with { X = visible ? -left.X * 4 : -left.X };
    }

    protected override void UpdateHourglassButton()
    {
        bool canAfford = CanAffordHourglassSkip;
        skipJourneyButton.Object.Active = canAfford;
        ShowHourglass(canAfford);
        // With exactly 3 seconds left or fewer the button stays visible but can't be pressed.
        skipJourneyButton.Interactable = SecondsLeft > SkipSecondsLeft;
        skipJourneyToolTip.Enabled = true;
        // The count is read when the tooltip asks for it, so it needn't be set again after each
        // hourglass spent.
        if (canAfford) skipJourneyToolTip.GetValues = () => [GameModel.Ressources.HourGlassCount.ToNumberString()];
    }

    protected override void UpdateButtonLayout()
    {
        if (buttonGroup == null) return;
        // Crowded means that the hourglass and the video are both on offer and skipping isn't
        // free; only then do the cells shrink.
        bool isCrowded = !CanSkipForFree && skipJourneyButton.Object.Active && skipJourneyVideoButton.Object.Active;
        var cell = !ScreenManager.IsPortrait ? isCrowded ? lowCell : wideCell
            : PortraitButtonGroupCellSize * (isCrowded ? PortraitButtonReducedScale : 1);
        // Must come before the early return below: a button can appear or vanish while the cell
        // size stays the same, and the bar has to follow even then.
        if (!ScreenManager.IsPortrait) ReachToButtons(buttonGroup);
        // The layout is marked only when the size really changes.
        if (buttonGroup.Cell == cell) return;
        buttonGroup.Cell = cell;
        buttonGroup.Rect.MarkLayout();
    }

    /// <summary>Who has no hourglass sees a longer bar beside the only button.</summary>
    void ReachToButtons(Grid buttons)
    {
        // Counts the visible buttons, but no more than the grid has columns, since further ones go
        // into another row.
        int columns = Math.Min(buttons.Columns, new[] { cancelJourneyButton, skipJourneyButton, skipJourneyVideoButton }.Count(button => button.Object.Active));
        // Both landscape cells are 310 wide, so wideCell serves for either. With a gap of 20, two
        // columns leave 1736 - 2 * 330 = 1076 for the bar, and one leaves 1406.
        float length = BarAndButtons - columns * (wideCell.X + buttons.Gap.X);
        if (progressBar.Rect.Size.X != length) progressBar.Rect.SetSize(0, length);
    }

    /// <summary>
    /// Switches the parent of the text, so whatever surrounds the text goes with it. The text must
    /// have a parent.
    /// </summary>
    public void ChangeDescriptionVisibility(bool visible) => adventureDescription.Object.Rect.Parent!.Object.Active = visible;

    /// <summary>
    /// Asks for ActiveInHierarchy because the parent is what gets switched; the text's own flag
    /// would not show that.
    /// </summary>
    public void OnQuestGiverClicked() => ChangeDescriptionVisibility(!adventureDescription.Object.ActiveInHierarchy);

    public void OnCancelClicked()
    {
        if (!cancelJourneyButton.Interactable) return;
        // Blocks a second press and makes IsTurningBack true until the answer is in.
        cancelJourneyButton.Interactable = false;
        var returnHome = new OpenTavernCommand(forceOpenTavern: false).IfStillHere();
        new TavernStopAdventureAction(returnHome, failedFollowCommand: null) { Ended = OnCancelEnded }.Execute();
    }

    /// <summary>A lost answer leaves open whether the character has turned round.</summary>
    void OnCancelEnded(Response? response)
    {
        // Success needs nothing more here, as returnHome was handed to the action. A refusal gives
        // the button back, and no answer at all leads to a poll for the real state.
        if (response is { Success: true } || !Visible) return;
        if (response == null) new PollRequest { Ended = _ => ReturnIfStopped() }.Execute();
        else cancelJourneyButton.Interactable = true;
    }

    /// <summary>
    /// Runs after the poll: still on the journey, the player may cancel again; otherwise the way
    /// leads to the tavern, but only if this screen is still shown.
    /// </summary>
    void ReturnIfStopped()
    {
        if (GameModel.GameStateMachine.AdventureState) cancelJourneyButton.Interactable = true;
        else if (Visible) new OpenTavernCommand(forceOpenTavern: false).Execute();
    }

    static void Forget() => (PortraitModeBackgroundOffset, Sender) = (0, null);
}
