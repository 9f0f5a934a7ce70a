/*
 * Offers the expeditions of the tavern and starts the chosen one. Changes in player, tavern or
 * expeditions lead to Refresh, which hands each option its data. A start, by button or key, goes
 * through OnStartExpeditionClicked, and its answer returns in OnStartEnded, which enters the
 * expedition or unlocks the options again. The field isStarting ties these together.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Two maps on the quest giver's table.</summary>
public sealed class ExpeditionsQuestGiverScreen : AVQScreen<NullScreenProperties>
{
    [Bound] Image portraitImage = null!;
    [Bound] LocaText speechText = null!;
    [Bound] AdventureTime thirstBar = null!;
    [Bound] KestroButton noMountButton = null!;
    [Bound] List<ExpeditionOptionUI> expeditionOptionUIs = [];

    /// <summary>
    /// True from the click until the request fails, and it stays true after a success. Meanwhile it
    /// blocks a second start, the refresh of the options and the entry through
    /// OnExpeditionsChanged.
    /// </summary>
    bool isStarting;

    public override ScreenType Type => ScreenType.ExpeditionsQuestGiver;
    public override NavigationSection NavigationSection => NavigationSection.Adventure;

    public override ContentIdentifier[] PreloadList =>
    [
        ContentIdentifierHelper.GetIdentifier(typeof(TavernAssets)), ProgressbarAssets.Identifier, ProgressbarOverlayAssets.Identifier,
        .. GameModel.Expeditions.TavernOptions.Select(option => ExpeditionsViewHelper.GetEncounterCycleContentIdentifier(option.QuestEncounter)),
    ];

    protected override ReturnKey ReturnKey => ReturnKey.Pressed;

    public override void RegisterEvents()
    {
        Follow(GameModel.Players.Own, Refresh);
        Follow(GameModel.Tavern, Refresh);
        Follow(GameModel.Expeditions, OnExpeditionsChanged);
    }

    public override void OnOpenScreen()
    {
        int questGiver = QuestLocaHelper.QuestGiverIndex(GameModel);
        portraitImage.Sprite = ContentManager.GetContent<TavernAssets>()?.GetQuestGiverPortrait(questGiver);
        // The index counts from 0 and the text keys from 1, so quest giver 0 speaks
        // "expeditions_offers_text_1".
        speechText.TextID = $"expeditions_offers_text_{questGiver + 1}";
        thirstBar.Init(ProgressbarAssets.Loaded, ProgressbarOverlayAssets.Loaded);
        // Must come before Refresh, which would skip the options if the flag were still set from
        // an earlier start.
        isStarting = false;
        Refresh();
        foreach (var offer in expeditionOptionUIs) offer.Unroll();
        QuestGiverScreen.Greet(questGiver);
    }

    public override void OnCloseScreen() => thirstBar.CleanUp();

    void Refresh()
    {
        thirstBar.Time = GameModel.Tavern.AdventureTimePercent;
        noMountButton.Object.Active = !ExpeditionOptionUI.HasMount(GameModel);
        // Thirst bar and mount button are kept up to date even now, but the options keep the
        // disabled buttons that OnStartExpeditionClicked gave them.
        if (isStarting) return;
        foreach (var (index, offer) in expeditionOptionUIs.Index()) offer.UpdateData(this, GameModel, index);
    }

    /// <summary>An expedition whose answer was lost has begun all the same.</summary>
    void OnExpeditionsChanged()
    {
        // A null answer makes OnStartEnded clear the flag; if the model then reports a running
        // expedition, it is entered from here. During a normal start the flag leaves that to
        // OnStartEnded.
        if (!isStarting && GameModel.GameStateMachine.ActionStatus == ActionStatus.Expeditions) new EnterExpeditionsAction().IfStillHere().Execute();
        else Refresh();
    }

    protected override void OnReturn() => HandleExpeditionOption(0);

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentDown(Key.Up) || Input.WentDown(Key.KeypadEnter)) HandleExpeditionOption(0);
        else if (Input.WentDown(Key.Down)) HandleExpeditionOption(1);
    }

    /// <summary>
    /// One key serves both purposes: it starts the expedition if possible, otherwise orders a beer
    /// if allowed, and else does nothing. The keys use indices 0 and 1, so at least two options
    /// must be bound.
    /// </summary>
    void HandleExpeditionOption(int index)
    {
        var offer = expeditionOptionUIs[index];
        if (offer.CanStartExpedition) OnStartExpeditionClicked(index);
        else if (offer.CanDrinkBeer) offer.OnBarkeeperClicked();
    }

    public void OnStartExpeditionClicked(int index)
    {
        if (isStarting) return;
        isStarting = true;
        foreach (var offer in expeditionOptionUIs) offer.DisableButtons();
        new ExpeditionStartRequest(index) { Ended = OnStartEnded }.Execute();
    }

    void OnStartEnded(Response? response)
    {
        // A null response counts as a failure. The flag is set even when the screen is hidden;
        // only entering and refreshing need it visible.
        isStarting = response is { Success: true };
        if (!Visible) return;
        if (isStarting) new EnterExpeditionsAction().IfStillHere().Execute();
        else Refresh();
    }

    public void OnNoMountClicked() => Features.Open(NavigationSection.Stable);
}
