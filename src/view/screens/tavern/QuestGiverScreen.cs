/*
 * Shows one offer at a time over the tavern and starts the journey for the one accepted.
 * OnOpenScreen sets the face, borrows the thirst bar from the tavern screen below and picks offer
 * 0; paging by tab, key or swipe goes through CurrentQuestIndex, whose setter redraws the sheet.
 * Model changes refresh the portrait, the buttons and the costs, but not the offer's texts.
 * Accepting therefore compares the text on show with a fresh one before the start request goes
 * out, and OnStartEnded deals with refusals and lost answers.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Pages through the three quests on offer, and sends the character off to one.</summary>
public sealed class QuestGiverScreen : AVQScreen<NullScreenProperties>
{
    const int Offers = 3;
    /// <summary>The picture of an item that the server has not drawn yet.</summary>
    const long RandomEpicRawPicIndex = 10000;
    const string HighlightOnPaper = "B4411C";
    const float SwipeDistance = 50, FlingDistance = 2000, EnchantmentFactor = 1.1f, TallHat = 150;

    static readonly Color chosenTab = Color.Parse("#3A2415");
    /// <summary>
    /// The position is the quest giver's index, so the order must be kept; an index outside the ten
    /// plays no greeting.
    /// </summary>
    static readonly string[] voiceIDs =
    [
        "questgiver/orc", "questgiver/farmer", "questgiver/magician", "dealer", "questgiver/tourist",
        "questgiver/conan", "questgiver/elf", "questgiver/quebbet", "questgiver/paladin", "questgiver/wizard",
    ];

    /// <summary>On narrow screens they stretch, or only their hats would look over the sheet.</summary>
    static readonly int[] tallHats = [7, 9];

    [Bound] LocaText questGiverTitle = null!;
    /// <summary>
    /// May be unbound, like the other nullable bound fields, so each use tests for null first.
    /// </summary>
    [Bound] LocaText? questGiverDescription;
    [Bound] Image portraitImage = null!;
    [Bound] KestroButton acceptButton = null!;
    [Bound] KestroButton barkeeperButton = null!;
    [Bound] List<KestroButton> questButtons = null!;
    [Bound] List<Image> questTabImages = null!;
    [Bound] Image? questTabContainer;
    [Bound] KestroButton? noMountButton;
    [Bound] LocaText questTitle = null!;
    [Bound] LocaText questDescription = null!;
    [Bound] LocaText rewardText = null!;
    [Bound] LocaText questExperienceText = null!;
    [Bound] LocaText questDurationText = null!;
    [Bound] Image rewardItemImage = null!;
    [Bound] Image rewardItemSocketImage = null!;
    [Bound] Image rewardItemRuneImage = null!;
    [Bound] ToolTip rewardItemToolTip = null!;
    [Bound] ToolTip rewardGoldToolTip = null!;
    [Bound] ToolTip rewardXPToolTip = null!;
    [Bound] ToolTip questDurationToolTip = null!;
    [Bound] KestroScrollRect questScrollRect = null!;

    /// <summary>
    /// Both count from 0; the start command gets the quest's number counted from 1.
    /// </summary>
    int questGiverIndex, currentQuestIndex;
    /// <summary>
    /// The description as the player last saw it; OpenAdventure checks it against a fresh one.
    /// </summary>
    string readDescription = "";
    /// <summary>
    /// Belongs to the tavern screen and is held only from OnOpenScreen to OnCloseScreen; null also
    /// when there is no tavern below.
    /// </summary>
    AdventureTime? adventureThirstBar;

    public override ScreenType Type => ScreenType.QuestGiver;
    public override NavigationSection NavigationSection => NavigationSection.Adventure;

    public override ContentIdentifier[] PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(TavernAssets)), ContentIdentifierHelper.GetIdentifier(typeof(TavernTabSprites))];

    /// <summary>A number on the server's sheet may be missing.</summary>
    Quest? CurrentQuest => Tavern.Quests.ElementAtOrDefault(currentQuestIndex);
    Tavern Tavern => GameModel.Tavern;
    static TavernScreen? TavernBelow => screenManager.GetScreen<TavernScreen>(ScreenType.Tavern);

    public int QuestGiverIndex
    {
        get => questGiverIndex;
        set
        {
            questGiverIndex = value;
            if (ContentManager.GetContent<TavernAssets>() is { } assets) portraitImage.Sprite = assets.GetQuestGiverPortrait(value);
            // One image serves all quest givers, so the position is set each time: 150 up for 7
            // and 9 on upright screens, otherwise back to 0.
            portraitImage.Rect.AnchoredPosition = new(0, ScreenManager.IsPortrait && tallHats.Contains(value) ? TallHat : 0);
            UpdateButtons();
        }
    }

    public int CurrentQuestIndex
    {
        get => currentQuestIndex;
        set
        {
            // Draws even when the index stays the same. Opening relies on that, because the index
            // may still be 0 from the last time.
            currentQuestIndex = value;
            ShowOffer();
        }
    }

    // ---- opening and closing

    protected override void OnWake() => questScrollRect.Changed.AddListener(_ => OnQuestScrollerChanged());

    public override void RegisterEvents() => Follow(GameModel.Tavern, OnTavernModelChanged);

    public static void Greet(int questGiver)
    {
        if (voiceIDs.ElementAtOrDefault(questGiver) is { } voice) new PlayGreetingVoiceAction(voice).Execute();
    }

    /// <summary>
    /// The order matters: the giver's index must be set before the title, text and greeting read
    /// it, and the bar fetched before CurrentQuestIndex is set, because that setter ends in
    /// ShowCosts, which writes on the bar.
    /// </summary>
    public override void OnOpenScreen()
    {
        QuestGiverIndex = QuestLocaHelper.QuestGiverIndex(GameModel);
        adventureThirstBar = TavernBelow?.BeginTalk(Rect, withQuestgiver: true);
        questGiverTitle.TextID = "choose_a_quest";
        if (questGiverDescription != null)
        {
            string title = LocaProvider.Localize(QuestLocaHelper.QuestGiverTitleTextID(questGiverIndex));
            string text = LocaProvider.Localize(QuestLocaHelper.QuestGiverTextTextID(questGiverIndex));
            // Only quotation marks at the two ends of the text are cut; those within stay.
            questGiverDescription.Text = $"{title} {text.Trim('"')}";
        }
        Greet(questGiverIndex);
        CurrentQuestIndex = 0;
    }

    public override void OnRefocusScreen() => ShowCosts();

    /// <summary>
    /// The caption is reset while the bar is still held; once the field is null, ShowCosts leaves
    /// the bar alone.
    /// </summary>
    public override void OnCloseScreen()
    {
        adventureThirstBar?.ResetCaption();
        TavernBelow?.EndTalk();
        adventureThirstBar = null;
    }

    /// <summary>The offers' texts stay: they belong to the offers that the player has read.</summary>
    void OnTavernModelChanged()
    {
        // The setter also runs UpdateButtons, so a change in thirst or beer reaches the buttons.
        QuestGiverIndex = QuestLocaHelper.QuestGiverIndex(GameModel);
        ShowCosts();
        FollowCharacter();
    }

    protected override void OnUpdate()
    {
        // Asked on each update, because RegisterEvents here follows the tavern's model and the
        // mount belongs to the player.
        if (noMountButton != null) noMountButton.Object.Active = GameModel.Players.Own.Mount == 0;
        HandleInput();
    }

    // ---- the offer on show

    void ShowOffer()
    {
        // Comes before the test for a quest, so the buttons are right even on a page without one.
        UpdateButtons();
        if (CurrentQuest is not { } quest) return;
        questTitle.TextID = QuestLocaHelper.QuestTitleTextID(quest);
        questDescription.TextID = "";
        readDescription = Describe(quest);
        questDescription.Text = readDescription;
        ShowGold(quest);
        ShowExperience(quest);
        ShowDuration(quest);
        ShowItem(quest.Reward is { Type: not ItemType.None } item ? item : null);
        ShowTabs();
        ShowCosts();
    }

    /// <summary>
    /// Showing and checking an offer both go through here; with different highlighting the
    /// comparison in OpenAdventure would fail for unchanged offers. Null is passed on when the
    /// quest is missing.
    /// </summary>
    static string Describe(Quest? quest) => QuestLocaHelper.QuestDescription(quest, HighlightOnPaper);

    /// <summary>
    /// While the start request runs, this keeps the accept button off and FollowCharacter from
    /// opening the journey a second time.
    /// </summary>
    static bool IsSettingOut => ARequest.IsRequestInProgress("PlayerAdventureStart");

    void UpdateButtons()
    {
        // Three cases: if he can set out, accept is shown and works; if he cannot but may drink,
        // the barkeeper's button takes its place; if neither, accept stays in view but is
        // disabled.
        bool canDrink = !Tavern.CanStartAdventure && Tavern.CanDrink;
        acceptButton.Interactable = Tavern.CanStartAdventure && !IsSettingOut;
        acceptButton.Object.Active = !canDrink;
        barkeeperButton.Interactable = barkeeperButton.Object.Active = canDrink;
    }

    void ShowCosts()
    {
        if (CurrentQuest is { } quest) adventureThirstBar?.DisplayCosts(quest.Duration);
    }

    void ShowTabs()
    {
        if (questTabContainer != null) questTabContainer.Sprite = ContentManager.GetContent<TavernTabSprites>()?.GetQuestTabContainerSprite(currentQuestIndex);
        var assets = ContentManager.GetContent<TavernAssets>();
        for (int i = 0; i < questTabImages.Count; i++) questTabImages[i].Sprite = assets?.GetQuestTabButtonSprite(i == currentQuestIndex);
        for (int i = 0; i < questButtons.Count; i++)
            if (questButtons[i].Text is { } label) label.Color = i == currentQuestIndex ? chosenTab : Color.White;
    }

    void ShowGold(Quest quest)
    {
        long amount = WithEnchantment(quest.Gold, ItemType.Ring);
        rewardText.Text = ScreenManager.IsPortrait ? ResourceLocaHelper.LocalizeCoinsNoIcon(amount) : ResourceLocaHelper.LocalizeCoinsIconFirst(amount);
        // The event changes only the colour here; nothing is added to the amount for it.
        rewardText.Color = Tavern.IsGoldEvent ? SpecialEventProvider.GetSubEventColor(SpecialSubEvent.Gold) : Color.White;
        Explain(rewardGoldToolTip, RewardType.Gold, amount);
    }

    void ShowExperience(Quest quest)
    {
        long amount = WithEnchantment(quest.XP, ItemType.Helmet);
        questExperienceText.Text = ScreenManager.IsPortrait ? amount.ToNumberString() : ResourceLocaHelper.LocalizeXP(amount);
        questExperienceText.Color = Tavern.IsXPEvent ? SpecialEventProvider.GetSubEventColor(SpecialSubEvent.XP) : Color.White;
        Explain(rewardXPToolTip, RewardType.XP, amount);
    }

    void Explain(ToolTip toolTip, RewardType type, long amount)
    {
        RewardHelper.GetRewardTooltip(GameModel, type, amount, out string? text, RewardBoni.Adventure);
        // The helper returns finished text, not a text ID. ShowItem does the opposite for its
        // surprise item.
        toolTip.UseText = true;
        toolTip.ToolTipTextID = text;
    }

    /// <summary>
    /// Adds a tenth if the given piece of equipment is enchanted: 15 becomes 16.5 and is rounded to
    /// 17, where rounding to even would give 16.
    /// </summary>
    long WithEnchantment(long amount, ItemType item) =>
        GameModel.Players.Own.Inventory.IsEnchanted(item) ? (long)MathF.Round(amount * EnchantmentFactor, MidpointRounding.AwayFromZero) : amount;

    void ShowDuration(Quest quest)
    {
        var own = GameModel.Players.Own;
        // With mount 0 or 1 the pet event brings neither the colour nor a line in the tooltip.
        bool isPetDay = Tavern.IsPetEvent && own.Mount > 1;
        questDurationText.Text = ScreenManager.IsPortrait
            ? TimeLocaHelper.LocalizeDuration(quest.Duration, showMinuteZeros: true)
            : TimeLocaHelper.LocalizeDurationWithIcon(quest.Duration);
        questDurationText.Color = isPetDay ? SpecialEventProvider.GetSubEventColor(SpecialSubEvent.PetDay) : Color.White;

        var reasons = new List<string>();
        int bonus = CalculatedStats.GetTravelDurationBonus(own);
        // Explains the time and does not change it: the duration shown above is quest.Duration as
        // it stands.
        if (bonus > 0) reasons.Add($"-{TimeLocaHelper.LocalizeDuration(bonus)} ({LocaProvider.Localize("enchantment_name_41")})");
        if (isPetDay)
            reasons.Add(LocaProvider.Localize("event_quest_petday",
                TimeLocaHelper.LocalizeDuration(SpecialEventProvider.GetMountQuestTimeReduction(own.Mount))));
        questDurationToolTip.Enabled = reasons.Count > 0;
        questDurationToolTip.UseText = true;
        questDurationToolTip.ToolTipTextID = string.Join("<br>", reasons);
    }

    void ShowItem(Item? item)
    {
        bool isSurprise = item?.Index == RandomEpicRawPicIndex;
        // All three pictures are switched before the return below, so a sheet without an item does
        // not keep the last one's picture, socket or rune.
        rewardItemImage.Object.Active = rewardItemToolTip.Enabled = item != null;
        rewardItemSocketImage.Object.Active = item?.HasSocket == true;
        rewardItemRuneImage.Object.Active = item?.HasRune == true;
        if (item == null) return;
        if (isSurprise) rewardItemImage.Picture = "icon/itemreward";
        else ItemSprites.LoadItem(rewardItemImage, item.Identifier);
        // The third attribute slot is read as the rune's type, and only for an item that has a
        // rune.
        if (item.HasRune) SpriteProvider.SetRuneSprite(rewardItemRuneImage, (RuneAttributeType)item.AttributeTypes[2]);
        if (!isSurprise)
        {
            ItemToolTipHelper.SetRewardToolTip(rewardItemToolTip, GameModel, item);
            return;
        }
        // The same tooltip serves ordinary items on other pages, so its type and text mode are set
        // again here.
        rewardItemToolTip.Type = ToolTipType.Plain;
        rewardItemToolTip.UseText = false;
        rewardItemToolTip.ToolTipTextID = "epic_item";
    }

    // ---- what the player does

    public void OnOption1Clicked() => CurrentQuestIndex = 0;
    public void OnOption2Clicked() => CurrentQuestIndex = 1;
    public void OnOption3Clicked() => CurrentQuestIndex = 2;
    /// <summary>
    /// Adding Offers - 1 keeps the sum from going negative: from 0 it gives 2 % 3 = 2, while -1 % 3
    /// would be -1 in C#.
    /// </summary>
    public void GotoPreviousQuest() => CurrentQuestIndex = (currentQuestIndex + Offers - 1) % Offers;
    public void GotoNextQuest() => CurrentQuestIndex = (currentQuestIndex + 1) % Offers;

    public void OnAcceptClicked()
    {
        // A full backpack is a question, not a bar: OK leads to the same OpenAdventure. As that
        // compares the descriptions only then, it also notices an offer that changed while the
        // dialog was open.
        if (GameModel.Players.Own.OwnInventory.InventoryFull)
            new OpenDialogAction(new()
            {
                TitelTextID = "tavern_full_backpack_title",
                ContentTextID = "tavern_full_backpack_text",
                ForceShowCancelButton = true,
                OKAction = OpenAdventure,
            }).Execute();
        else OpenAdventure();
    }

    /// <summary>The tavern looks as it did until the journey covers it, or until the start has failed.</summary>
    void OpenAdventure()
    {
        if (Describe(CurrentQuest) != readDescription)
        {
            ReadAgain();
            return;
        }
        // Switched off by hand before the request goes out, so a second click cannot start another
        // one; OnStartEnded brings the button back through UpdateButtons.
        acceptButton.Interactable = false;
        AdventureScreen.Sender = questGiverIndex;
        // Must precede the request, so that the tavern already keeps its look when the first
        // answers change the model.
        if (TavernBelow is { } tavern) tavern.KeepsLook = true;
        var setOut = new OpenAdventureCommand().IfStillHere();
        new TavernStartAdventureCommand(currentQuestIndex + 1, ignoreFullBackpack: true, setOut) { Ended = OnStartEnded }.Execute();
    }

    /// <summary>An event has changed the offers since.</summary>
    void ReadAgain()
    {
        if (Visible) ShowOffer();
        else new OpenQuestGiverCommand().Execute();
    }

    /// <summary>After a refusal the player can choose again. A lost answer leaves open whether the character has set out, so the world is asked.</summary>
    void OnStartEnded(Response? response)
    {
        // Success leaves the button off and the tavern's look held. A refusal releases both; a
        // null response does so too, and then polls, after which FollowCharacter opens the journey
        // if the character has left after all.
        if (response is { Success: true }) return;
        if (TavernBelow is { } tavern) tavern.KeepsLook = false;
        if (Visible) UpdateButtons();
        if (response == null) new PollRequest { Ended = _ => FollowCharacter() }.Execute();
    }

    /// <summary>Any answer may tell that he is on the road. That of the start itself leads there on its own.</summary>
    void FollowCharacter()
    {
        if (Visible && GameModel.GameStateMachine.AdventureState && !IsSettingOut) new OpenAdventureCommand().IfStillHere().Execute();
    }

    public void OnRewardItemClicked()
    {
        // Without a quest or reward, and for a scroll, the click does nothing.
        if (CurrentQuest?.Reward is { Type: not (ItemType.None or ItemType.Scroll) } item) ItemCompareMenu.Open((DragDropArea)(-1), 0, item);
    }

    public void OnBarkeeperClicked() => new OpenBarkeeperCommand(new(forceStandardView: true), forceOpenTavern: true).Execute();
    public void OnNoMountClicked() => Features.Open(NavigationSection.Stable);

    protected override void OnReturn()
    {
        // Return is held to the buttons' own conditions, so it cannot start a second request while
        // accept is disabled.
        if (acceptButton.Interactable && Tavern.CanStartAdventure) OnAcceptClicked();
        else if (barkeeperButton is { Interactable: true, Object.Active: true }) OnBarkeeperClicked();
    }

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentDown(Key.Up) || Input.WentDown(Key.Left)) GotoPreviousQuest();
        else if (Input.WentDown(Key.Down) || Input.WentDown(Key.Right)) GotoNextQuest();
    }

    /// <summary>Pulled far enough aside, the next sheet comes in from the other side.</summary>
    void OnQuestScrollerChanged()
    {
        float x = questScrollRect.Content.AnchoredPosition.X;
        // Turns only when the pointer is let go, and only beyond 50: a pull of exactly 50 does
        // nothing.
        if (MathF.Abs(x) <= SwipeDistance || !Pointer.WentUp) return;
        if (x > 0) GotoPreviousQuest();
        else GotoNextQuest();
        // Stopped first, so that the pull's remaining speed does not act on the new position. With
        // x at 80 the previous offer is shown and the sheet placed at -2000.
        questScrollRect.StopMovement();
        questScrollRect.Content.AnchoredPosition = questScrollRect.Content.AnchoredPosition with { X = x > 0 ? -FlingDistance : FlingDistance };
    }
}
