/*
 * Shows the row of dungeon cards and plays the opening of newly granted ones. UpdateDungeonStates
 * rebuilds the row from the model in sorted order, so a card's index holds only until the next
 * rebuild. An unlock runs as a chain: TryUnlockNextCard sends a request, OnUnlockEnded takes the
 * answer, UnlockNewDungeon moves to the card and starts its routine, and
 * OnOpeningCardAnimationFinished tidies up and may try the next. isAwaitingUnlock and openingCard
 * mark the two stages; while either is set, clicks are ignored and model changes do not redraw the
 * row.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>One card for each kind of dungeon. Those that the server has granted are opened here, one after the other.</summary>
public sealed class DungeonsOverview : ASelectableCardsOverviewScreen<DungeonsOverviewProperties, DungeonsOverviewCard>
{
    const float UnlockMoveSeconds = 0.2f;

    /// <summary>
    /// None is left out, since CardOf returns it for unlocks without a card and openingCard uses it
    /// for no card opening.
    /// </summary>
    static readonly DungeonCardType[] kinds = [.. Enum.GetValues<DungeonCardType>().Where(kind => kind != DungeonCardType.None)];

    [Bound] KestroButton leftArrow = null!;
    [Bound] KestroButton rightArrow = null!;
    [Bound] List<Image> runningSwordsMan = null!;
    [Bound] List<Image> runningMan = null!;
    [Bound] Image dragon = null!;
    [Bound] Image rabbit = null!;
    [Bound] Image heart = null!;
    [Bound] Image iWasHere = null!;

    /// <summary>Their cards wobble until they are entered.</summary>
    readonly HashSet<DungeonCardType> newlyUnlockedWorlds = [];

    DungeonCardType[] visibleDungeonCardTypes = [];
    DungeonCardType openingCard = DungeonCardType.None;

    /// <summary>The answer will tell that a card is open before the player has seen it open.</summary>
    bool isAwaitingUnlock;

    public override ScreenType Type => ScreenType.DungeonsOverview;
    public override NavigationSection NavigationSection => NavigationSection.Dungeons;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(DungeonsOverviewSprites)), DungeonSprites.Identifier];

    protected override int AmountOfActiveCards => visibleDungeonCardTypes.Length;
    protected override KestroButton LeftArrow => leftArrow;
    protected override KestroButton RightArrow => rightArrow;

    static DungeonsOverviewSprites Sprites => ContentManager.GetContent<DungeonsOverviewSprites>() ?? new();

    OwnPlayer Own => GameModel.Players.Own;

    public override void RegisterEvents() => Follow(GameModel.Dungeons, OnDungeonsChanged);

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        if (Properties.IsUnlock) newlyUnlockedWorlds.Add(Properties.WorldType);
        var sprites = Sprites;
        runningSwordsMan.ForEach(image => image.Sprite = sprites.RunningSwordsMan);
        runningMan.ForEach(image => image.Sprite = sprites.RunningMan);
        dragon.Sprite = sprites.Dragon;
        rabbit.Sprite = sprites.Rabbit;
        heart.Sprite = sprites.Heart;
        iWasHere.Sprite = sprites.IWasHere;
        // Cards are made for all kinds, but only the first AmountOfActiveCards of them are in use,
        // so searches are limited to that range.
        CreateCards(kinds.Length);
        UpdateDungeonStates();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (IsUnlocking || TryUnlockNextCard()) return;
        // With nothing to unlock, the first card with a key to use comes forward, otherwise the
        // one the screen was opened for.
        int withKeys = Array.FindIndex(OverviewCards, 0, AmountOfActiveCards, card => card.AvailableKeys > 0);
        BringForward(withKeys >= 0 ? withKeys : IndexOf(Properties.WorldType));
    }

    public override void OnPlayerLogout()
    {
        // Both belong to the player who leaves and must not carry over to the next one.
        newlyUnlockedWorlds.Clear();
        isAwaitingUnlock = false;
    }

    protected override void OnDisabled() => CleanUpOpeningRoutine();

    // ---- the row

    /// <summary>The first card's for a kind that is not shown.</summary>
    int IndexOf(DungeonCardType kind) => Math.Max(0, Array.FindIndex(OverviewCards, 0, AmountOfActiveCards, card => card.Type == kind));

    void BringForward(int index)
    {
        ShowCard(index, immediate: false, MoveSeconds);
        ChangeSelectedCard(index, forceUpdate: true);
        currentKeyboardIndex = index;
    }

    void OnDungeonsChanged()
    {
        if (!isAwaitingUnlock) UpdateDungeonStates();
    }

    void UpdateDungeonStates()
    {
        if (openingCard != DungeonCardType.None) return;
        // False sorts before true, so an open portal leads the row; the rest follow by state, then
        // by kind. The training camp is missing until it is open.
        visibleDungeonCardTypes =
        [
            .. from kind in kinds
               where kind != DungeonCardType.TrainingCamp || DungeonHelper.GetWorldState(GameModel, kind) == DungeonState.Open
               let state = StateOf(kind)
               orderby (kind, state) != (DungeonCardType.SinglePortal, DungeonState.Open), state.ToOrderIndex(), kind.ToOrderIndex()
               select kind,
        ];
        ArrangeCards();
        foreach (var (kind, card) in visibleDungeonCardTypes.Zip(OverviewCards))
        {
            card.Type = kind;
            card.IsNew = newlyUnlockedWorlds.Contains(kind);
            card.CardClickedAction = OnCardClicked;
            card.Highlighted = false;
            card.SetAreaNameText(DungeonLocaHelper.GetAreaName(kind));
            card.SetAssets(Sprites);
            card.UpdateCard(StateOf(kind), LevelTextOf(kind), DungeonHelper.GetMapKeys(GameModel, kind == DungeonCardType.Shadow, kind)?.Count ?? 0);
        }
        // The row may have become shorter, so the index is held within it.
        ShowCard(Math.Min(CurrentCardIndex, LastIndex), immediate: false, MoveSeconds);
        ChangeSelectedCard(selectedCardIndex, forceUpdate: true);
    }

    /// <summary>A card stays closed until the player has seen it open.</summary>
    DungeonState StateOf(DungeonCardType kind)
    {
        // A pending unlock outweighs whatever the model says about the card.
        if (Own.FeatureUnlocks.Any(unlock => CardOf(unlock) == kind)) return DungeonState.Closed;
        var state = DungeonHelper.GetWorldState(GameModel, kind);
        // A kind noted as newly unlocked counts as open even while the model still says None or
        // Closed; other states, such as Done, pass through.
        return state is DungeonState.None or DungeonState.Closed && newlyUnlockedWorlds.Contains(kind) ? DungeonState.Open : state;
    }

    static DungeonCardType CardOf(Unlock unlock) => UnlockHelper.TryGetDungeonCardTypeToUnlock(unlock, out var kind, out _) ? kind : DungeonCardType.None;

    string LevelTextOf(DungeonCardType kind)
    {
        if (kind == DungeonCardType.SinglePortal)
            return FormattableString.Invariant($"{GameModel.Dungeons.PlayerPortalAct}.{GameModel.Dungeons.PlayerPortalFloor}");
        // Kinds without a single dungeon have no one level to show. For the others, level -1 of 10
        // gives 0, raised to 1/10, and level 10 gives 11, cut to 10/10.
        if (kind.ToSingleDungeon() is not var (type, isShadow)) return "";
        int most = DungeonHelper.GetMaxLevel(type, isShadow);
        return FormattableString.Invariant($"{Math.Clamp(DungeonHelper.GetDungeonLevel(GameModel, type, isShadow) + 1, 1, most)}/{most}");
    }

    void OnCardClicked(DungeonCardType kind)
    {
        if (IsUnlocking) return;
        newlyUnlockedWorlds.Remove(kind);
        OverviewCards[IndexOf(kind)].IsNew = false;
        if (kind.ToSingleDungeon() is var (type, isShadow)) new OpenPreDungeonScreenCommand(type, isShadow, DungeonScreenMode.Default).Execute();
        else new OpenDungeonsCommand(kind, DungeonType.None, DungeonScreenMode.Default).Execute();
    }

    // ---- opening new cards

    /// <summary>From the request for a card until that card has opened.</summary>
    public bool IsUnlocking => isAwaitingUnlock || openingCard != DungeonCardType.None;

    bool TryUnlockNextCard()
    {
        if (Own.FeatureUnlocks.FirstOrDefault(unlock => CardOf(unlock) != DungeonCardType.None) is not { } next) return false;
        isAwaitingUnlock = true;
        new UnlockFeatureRequest(next) { Ended = response => OnUnlockEnded(next, response) }.Execute();
        return true;
    }

    void OnUnlockEnded(Unlock unlock, Response? response)
    {
        isAwaitingUnlock = false;
        // The result can be ignored, because only unlocks with a card are requested.
        UnlockHelper.TryGetDungeonCardTypeToUnlock(unlock, out var kind, out bool hasElementUnlock);
        if (response is not { Success: true })
        {
            // Catches up on changes that OnDungeonsChanged skipped while waiting. No new request
            // is sent here; the next opening of the screen tries again.
            if (Visible) UpdateDungeonStates();
            return;
        }
        if (hasElementUnlock) Own.PendingElementUnlocks.Add(unlock);
        UnlockHelper.TrackDungeonCardUnlock(unlock.Type, unlock.ID, Own.Level);
        // IndexOf falls back to the first card, so a kind outside the row must not be animated. It
        // is only noted as new and wobbles once it is shown.
        if (Visible && visibleDungeonCardTypes.Contains(kind)) Run(UnlockNewDungeon(kind));
        else newlyUnlockedWorlds.Add(kind);
    }

    IEnumerable<Wait> UnlockNewDungeon(DungeonCardType kind)
    {
        openingCard = kind;
        int index = IndexOf(kind);
        // The row jumps to its first card, then travels to the one that opens.
        ShowCard(0, immediate: true, MoveSeconds);
        yield return Wait.For(StartMove(index, UnlockMoveSeconds));
        IsAnimatingCards = true;
        UpdateCardsAlpha(index);
        var card = OverviewCards[index];
        card.Run(card.OpeningRoutine(OnOpeningCardAnimationFinished));
    }

    void OnOpeningCardAnimationFinished()
    {
        // Kept aside, because the clean-up resets openingCard and can reorder the row; the index
        // is therefore looked up afresh afterwards. After the tower no further unlock is
        // requested, as its popups follow.
        var opened = openingCard;
        CleanUpOpeningRoutine();
        if (opened == DungeonCardType.Tower || !TryUnlockNextCard()) BringForward(IndexOf(opened));
        if (opened != DungeonCardType.Tower) return;
        new OpenFeatureUnlockedCommand(UnlockType.Companions, OpenFeatureUnlockedCommand.NoIndex, PopupType.Automatic).Execute();
        if (Rulesets.DiceGameUnlock.AreAllTrue())
            new OpenFeatureUnlockedCommand(UnlockType.DiceGame, OpenFeatureUnlockedCommand.NoIndex, PopupType.Queueable).Execute();
    }

    void CleanUpOpeningRoutine()
    {
        // Reached both at the end of the animation and on disabling, so a second call does
        // nothing. The kind is noted as new and openingCard cleared before the update, which would
        // otherwise return at once.
        if (openingCard == DungeonCardType.None) return;
        newlyUnlockedWorlds.Add(openingCard);
        IsAnimatingCards = false;
        openingCard = DungeonCardType.None;
        if (Visible) UpdateDungeonStates();
    }
}
