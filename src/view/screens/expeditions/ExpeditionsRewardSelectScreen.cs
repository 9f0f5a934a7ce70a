/*
 * Fills the half-time screen from the expedition's state and sends the gift the player has chosen.
 * Opening sets monster, texts and buttons and then selects the first gift; clicks and arrow keys
 * change selectedReward, and OnOkClicked sends that index. The OK button's state also guards the
 * rest: it is disabled when there are more options than buttons, and while it is locked the choice
 * cannot change.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Half-time: the beaten monster as a trophy, a little story, and gifts of which one may be taken.</summary>
public sealed class ExpeditionsRewardSelectScreen : AExpeditionsScreen<NullScreenProperties>
{
    [Bound] Image monsterBackground = null!;
    [Bound] Image monster = null!;
    [Bound] LocaText monsterName = null!;
    [Bound] LocaText eventTitle = null!;
    [Bound] LocaText eventText = null!;
    [Bound] LocaText selectText = null!;
    [Bound] KestroButton okButton = null!;
    [Bound] List<ExpeditionsRewardSelectButton> rewardButtons = [];

    int selectedReward;

    public override ScreenType Type => ScreenType.ExpeditionsRewardSelect;
    /// <summary>
    /// OnOpenScreen reads the monster's picture with GetContent and has no callback for a late
    /// arrival, so it is preloaded here.
    /// </summary>
    public override ContentIdentifier[] PreloadList => [.. base.PreloadList, MonsterPicture];

    ContentIdentifier MonsterPicture => MonsterSprites.GetIdentifier(Expeditions.MonsterFaceId);
    Reward[] Options => Expeditions.HalfTimeRewardOptions;

    public override void RegisterEvents() => FollowState(ExpeditionState.Halftime, okButton);

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        monsterName.TextID = QuestLocaHelper.MonsterTextID(Expeditions.MonsterFaceId);
        monster.Sprite = ContentManager.GetContent<Sprite>(MonsterPicture);
        MonsterBackgroundSprites.LoadGeneralMonsterBackground(monsterBackground);
        int eventID = ExpeditionsLocaHelper.GetEventID(Expeditions);
        eventTitle.TextID = ExpeditionsLocaHelper.GetHalfTimeEventTitleID(eventID);
        eventText.TextID = ExpeditionsLocaHelper.GetHalfTimeEventTextID(eventID);
        selectText.TextID = ExpeditionsLocaHelper.GetHalfTimeSelectTextID(eventID);
        SetSelection();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        TryOpenFta();
    }

    void SetSelection()
    {
        // More options than buttons turn OK off and hide all the buttons. With three buttons and
        // two options, buttons 0 and 1 show and button 2 is hidden.
        okButton.Interactable = Options.Length <= rewardButtons.Count;
        if (!okButton.Interactable) Log.Error($"Not supported reward amount {Options.Length}. Only up to {rewardButtons.Count} rewards are supported!!!");
        foreach (var (index, button) in rewardButtons.Index())
        {
            button.Object.Active = okButton.Interactable && index < Options.Length;
            // The index is a new variable in each pass, so each callback keeps the number of its
            // own button.
            if (button.Object.Active) button.SetReward(Options[index], () => OnRewardClicked(index));
        }
        OnRewardClicked(0);
    }

    void OnRewardClicked(int chosen)
    {
        if (okButton.Locked) return;
        selectedReward = chosen;
        foreach (var (index, button) in rewardButtons.Index()) button.SetGlow(index == chosen);
    }

    protected override void OnReturn() => OnOkClicked();

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this) || Options.Length == 0) return;
        // Adding the length first keeps the remainder from going negative: with three options,
        // left from 0 gives (0 + 3 - 1) % 3 = 2. The test for no options above also prevents a
        // division by zero here.
        if (Input.WentUp(Key.Left)) OnRewardClicked((selectedReward + Options.Length - 1) % Options.Length);
        else if (Input.WentUp(Key.Right)) OnRewardClicked((selectedReward + 1) % Options.Length);
    }

    public void OnOkClicked()
    {
        // The return key comes here too, past the button, so its Interactable flag has to be
        // tested again.
        if (!IsCurrent || !okButton.Interactable || !MayProceed()) return;
        Send(okButton, new ExpeditionProceedRequest(selectedReward), response =>
        {
            if (response is { Success: true }) new EnterExpeditionsAction().Execute();
        });
    }
}
