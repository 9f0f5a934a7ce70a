/*
 * Shows the pending rewards of the dungeon model as a row of cards and sends what the player
 * chooses for one or all of them. The model is the only source: opening, news and answers all end
 * in HandleChanges, which redraws through SetRewards and starts the delayed close when nothing is
 * pending. Perform sends each choice and holds IsBusy until the answer. A question that waits for
 * its second click is kept in asked, so that unrelated news does not redraw the cards and wipe it
 * out.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>What a room has left, a card for each item. It closes by itself once all have been pocketed or sold.</summary>
public sealed class DotMultiRewardScreen : ACardsOverviewScreen<DotMultiRewardProperties, DotMultiRewardEntry>
{
    const float CloseDelay = 1, Middle = 0.5f, LoneCardWidth = 640;

    [Bound] SceneObject rays = null!;
    [Bound] RectTransform dialogContainer = null!;
    [Bound] DotModeBanner modeBanner = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] KestroButton sellAllButton = null!;
    [Bound] KestroButton pocketAllButton = null!;
    [Bound] SceneObject pocketAllTooltip = null!;
    [Bound] DotBackpackButton backpackButton = null!;

    /// <summary>
    /// Set once the delayed close has started and cleared only on opening, so that several updates
    /// in a row start it just once.
    /// </summary>
    Routine? closing;

    /// <summary>All that lay there when a first click asked; null while no question waits for its second.</summary>
    List<PendingItemReward>? asked;

    /// <summary>So many cards can be seen at once. With more, the row can be dragged.</summary>
    public int CardsInView { get; set; }

    /// <summary>A choice is on its way, and no other can be made.</summary>
    public bool IsBusy { get; private set; }

    public override ScreenType Type => ScreenType.DotMultiReward;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(DotMultiRewardSprites)), DotModeBanner.Content];

    /// <summary>Whoever leaves rewards lying leaves their room as well. Otherwise the room goes on.</summary>
    public override ACommand AfterCloseClickedAction =>
        Dungeons.PendingItemsLeft ? new CloseCurrentScreenAction() : new ExecuteActionAction(Properties.OnAllItemsHandled);

    protected override float LongSwipe => float.PositiveInfinity;
    protected override float SnappingDuration => MoveSeconds;
    protected override int AmountOfActiveCards => Math.Min(Rewards.Count, OverviewCards.Length);
    protected override KestroButton? LeftArrow => null;
    protected override KestroButton? RightArrow => null;

    Dungeons Dungeons => GameModel.Dungeons;
    List<PendingItemReward> Rewards => Dungeons.PendingItemRewards;
    List<PendingItemReward> Unhandled => Rewards.FindAll(reward => !reward.Handled);
    /// <summary>
    /// An item the witch wants counts double: with one such item of 100 coins and another of 50,
    /// the sum is 250.
    /// </summary>
    long SellAllValue => Unhandled.Sum(reward => reward.Item.Coins * (IsWantedByWitch(reward) ? 2 : 1));

    // ---- opening and closing

    public override void RegisterEvents() => Follow(Dungeons, OnNews);

    public override void OnOpenScreen()
    {
        // The state of an earlier opening must go first. A leftover closing would keep
        // HandleChanges from starting a new close, and a leftover IsBusy would leave the buttons
        // without actions.
        StopRoutines();
        closing = null;
        IsBusy = false;
        IsAnimatingCards = false;
        FloatingTextManager.HideAll();
        string mode = Dungeons.IsUltimate ? VQRichTextHelper.Break + LocaProvider.Localize("ultimate_mode_name").Colorize(VQRichTextHelper.UltimateColor) : "";
        modeBanner.Show(Dungeons.IsUltimate, LocaProvider.Localize("reward_dialog_title") + mode);
        descriptionText.SetValues(Rewards.Count.ToNumberString());
        descriptionText.TextID = Rewards.Count > 1 ? "dot_multi_reward_text" : "dot_reward_text";
        dialogContainer.LocalScale = Vector3.One;
        HandleChanges();
        // Centres the row only after HandleChanges has created and arranged the cards.
        cardScrollRect.HorizontalNormalizedPosition = Middle;
        if (Properties.Animate) Run(PopIn.Of(dialogContainer));
    }

    /// <summary>A question ends with the rewards it is about, not with news of something else.</summary>
    void OnNews()
    {
        // With no question asked the count is null, which equals no number, so news redraws. The
        // counts must match before the pairs are compared, because Zip stops at the shorter list
        // and would overlook an added or missing reward.
        bool isStillAsked = asked?.Count == Rewards.Count
            && asked.Zip(Rewards).All(pair => pair.First.SlotIndex == pair.Second.SlotIndex && pair.First.Item.Equals(pair.Second.Item));
        if (!isStillAsked) HandleChanges();
    }

    void HandleChanges()
    {
        // An answer and the model's news can both arrive here for the same last item; the second
        // finds closing set and only redraws.
        if (!Dungeons.PendingItemsLeft) closing ??= Run(CloseWithDelay());
        SetRewards();
    }

    IEnumerable<Wait> CloseWithDelay()
    {
        yield return Wait.Seconds(CloseDelay);
        // CloseCurrentDialog closes whatever is on top, so this waits until that is this screen.
        // The follow-up runs after the close, as it may open something else.
        yield return Wait.Until(() => screenManager.CurrentDialog == this);
        screenManager.CloseCurrentDialog(callRefocus: true, isOpeningNewDialog: false);
        Properties.OnAllItemsHandled?.Invoke();
    }

    // ---- the cards

    /// <summary>Lays everything out from the model, which also takes back any question for a second click.</summary>
    void SetRewards()
    {
        asked = null;
        CreateCards(Rewards.Count);
        ArrangeCards();
        float width = ScreenManager.IsPortrait && Rewards.Count == 1 ? LoneCardWidth : overviewCard.Rect.Size.X;
        foreach (var card in OverviewCards) card.Rect.SetSize(0, width);
        cardScrollRect.Horizontal = Rewards.Count > CardsInView;
        var background = ContentManager.GetContent<DotMultiRewardSprites>()?.RewardBackground;
        // Pairs rewards and cards by position, which OnSellAllClicked relies on when it looks up
        // the card of a reward by its index.
        foreach (var (reward, card) in Rewards.Zip(OverviewCards)) card.SetItem(this, reward, background);
        rays.Active = Rewards.Exists(reward => reward.Item.IsEpic);

        var inventory = GameModel.Players.Own.OwnInventory;
        bool isOpen = Dungeons.PendingItemsLeft && !IsBusy;
        // Only unhandled rewards need a slot: with three left and two slots free, pocketing all is
        // disabled and its tooltip explains why.
        bool allFit = inventory.FreeStorageSlots >= Unhandled.Count;
        backpackButton.Show(inventory);
        pocketAllButton.Object.Active = sellAllButton.Object.Active = Rewards.Count > 1;
        pocketAllButton.Interactable = isOpen && allFit;
        pocketAllTooltip.Active = !allFit;
        sellAllButton.Interactable = isOpen;
        // Below one coin there is nothing to earn, so the button offers to dump instead of naming
        // a price.
        sellAllButton.Text!.ShowAsItIs(SellAllValue < 1
            ? LocaProvider.Localize("dump_all")
            : $"{LocaProvider.Localize("sell_all")} ({ResourceLocaHelper.LocalizeCoinsIconFirst(SellAllValue)})");
    }

    /// <summary>Takes back the question before.</summary>
    public void BeginQuestion()
    {
        // SetRewards clears asked, so it has to come before the new list is stored. That list is a
        // copy, since OnNews must compare it with what the model holds later.
        SetRewards();
        asked = [.. Rewards];
    }

    public void BringToMiddle(DotMultiRewardEntry card)
    {
        if (CanScroll) ShowCard(card.CardIndex, immediate: false, MoveSeconds);
    }

    public override void ShowCard(int index, bool immediate, float duration)
    {
        if (immediate) base.ShowCard(index, immediate, duration);
        else StartMove(index, duration);
    }

    public override void HandleKeyInput() { }

    // ---- choices

    /// <summary>Sends a choice. However it ends, the cards then offer what is still to be had.</summary>
    public void Perform(KestroButton button, ACommand choice, Action? succeeded = null)
    {
        // A null response counts as a failure. IsBusy is cleared before HandleChanges, because
        // SetRewards reads it to enable the buttons again.
        Send(button, choice, response =>
        {
            IsBusy = false;
            if (response is { Success: true }) succeeded?.Invoke();
            HandleChanges();
        });
        // Whether the choice is under way is read from the button's lock after Send. The redraw
        // that follows takes the actions from all cards while it is.
        IsBusy = button.Locked;
        SetRewards();
    }

    public void OnPocketAllClicked()
    {
        // Unhandled[0] throws on an empty list, so at least one reward must be open. SetRewards
        // enables the button only while items are pending.
        Track("pocketall", Unhandled[0]);
        Perform(pocketAllButton, MoveAll(DragDropArea.Backpack), () => SoundPlayer.LoadAndPlay("sounds/misc/backpack"));
    }

    /// <summary>The first click only asks.</summary>
    public void OnSellAllClicked()
    {
        const string Question = "button_confirm";
        // The caption's text ID tells the two clicks apart. BeginQuestion redraws the caption, so
        // the question must be set after it.
        if (sellAllButton.Text!.TextID != Question)
        {
            BeginQuestion();
            sellAllButton.Text.TextID = Question;
            return;
        }
        // Value and place are taken before sending, since the sold items no longer count as
        // unhandled once the answer is in. A single open reward shows its gold at its own card,
        // several show it in the centre.
        long coins = SellAllValue;
        var place = Unhandled is [var last] ? OverviewCards[Rewards.IndexOf(last)].ItemRect : FloatingTextManager.Center;
        Track(Unhandled.Exists(IsWantedByWitch) ? "sellallcauldron" : "sellall", Unhandled[0]);
        Perform(sellAllButton, MoveAll(DragDropArea.WeaponShop), () =>
        {
            SoundPlayer.LoadAndPlay("sounds/misc/sale");
            ShowGold(coins, place);
        });
    }

    /// <summary>
    /// Builds names such as dot:sell:normal:standard, where the third part tells whether the item
    /// is epic and the suffix, if given, the dungeon mode.
    /// </summary>
    public void Track(string deed, PendingItemReward reward, string suffix = "") =>
        VQAnalytics.NewDesignEvent($"dot:{deed}:{(reward.Item.IsEpic ? "ultimate" : "normal")}{suffix}", Dungeons.CompleteRuns);

    public static void ShowGold(long coins, RectTransform place)
    {
        // Dumped items bring no coins, and then no text floats up.
        if (coins == 0) return;
        string gold = ResourceLocaHelper.LocalizeCoinsIconFirst(coins, showSilver: false);
        FloatingTextManager.Create(ScreenManager.IsPortrait ? FloatingTextManager.Center : place, gold);
    }

    bool IsWantedByWitch(PendingItemReward reward) => ItemActionHelper.CanThrowIntoCauldron(reward.Item, GameModel);

    PlayerItemMoveMultipleRequest MoveAll(DragDropArea target)
    {
        var request = new PlayerItemMoveMultipleRequest(DragDropArea.DOTMultiRewardScreen, target);
        Unhandled.ForEach(request.AddItem);
        return request;
    }
}
