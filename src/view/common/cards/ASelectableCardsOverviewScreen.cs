/*
 * Keeps one card of the row chosen while hovering, keys and scrolling change the choice. In
 * landscape each route goes through ChangeSelectedCard, which refuses cards that are not Enterable
 * and redoes the highlights; upright, UpdateIndices can take the middle card directly. Two indices
 * are shared: selectedCardIndex is the choice, currentKeyboardIndex the place from which the keys
 * go on, and they may differ. OnUpdate handles input and, once a scrolled row has slowed down,
 * snaps it and brings the indices back into view. Opening and closing must pair up, because
 * hovering arrives through a static event.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A row of cards of which one is chosen, by the pointer or by the keys up and down. In landscape it need not be the middle one.</summary>
public abstract class ASelectableCardsOverviewScreen<S, C> : ACardsOverviewScreen<S, C> where S : class, IScreenProperties where C : ASelectableOverviewCard
{
    /// <summary>Units a second below which a flung row counts as resting.</summary>
    const float RestingSpeed = 200;

    protected int currentKeyboardIndex, selectedCardIndex;

    bool recentlyScrolled;

    public override int CurrentCardIndex
    {
        get => base.CurrentCardIndex;
        set
        {
            base.CurrentCardIndex = value;
            // Clickable depends on OutOfScreen, so a new middle card also decides which cards may
            // ask to be chosen by hovering.
            foreach (var card in OverviewCards) card.OutOfScreen = !IsCardAvailableOnScreen(card.CardIndex, value);
        }
    }

    protected override float SnappingDuration => MoveSeconds;

    /// <summary>False freezes the keys.</summary>
    protected virtual bool CanChangeCard => true;

    public override void OnOpenScreen()
    {
        IsAnimatingCards = false;
        // Removing the handler first keeps a second opening without a close from subscribing
        // twice.
        ASelectableOverviewCard.EnterHoverState -= OnCardHovered;
        ASelectableOverviewCard.EnterHoverState += OnCardHovered;
    }

    public override void OnCloseScreen()
    {
        IsAnimatingCards = false;
        ASelectableOverviewCard.EnterHoverState -= OnCardHovered;
    }

    // ---- choosing

    protected bool IsCardAvailableOnScreen(int cardIndex, int currentCenterIndex) =>
        ScreenManager.IsPortrait ? cardIndex == currentCenterIndex : !CanScroll || Math.Abs(cardIndex - currentCenterIndex) <= 1;

    /// <summary>False for a card that cannot be entered.</summary>
    protected bool ChangeSelectedCard(int indexToSelect, bool forceUpdate = false)
    {
        // Choosing the chosen card again counts as success; forceUpdate redoes the highlights but
        // still has to pass the test for Enterable.
        if (indexToSelect == selectedCardIndex && !forceUpdate) return true;
        if (!IsActiveCard(indexToSelect) || !OverviewCards[indexToSelect].Enterable) return false;
        selectedCardIndex = indexToSelect;
        foreach (var (index, card) in OverviewCards.Index()) card.Highlighted = index == selectedCardIndex;
        return true;
    }

    void OnCardHovered(int hoveredIndex)
    {
        // The keys follow the pointer only when the card accepted the choice, so they go on from
        // the card last hovered.
        if (!IsAnimatingCards && hoveredIndex != selectedCardIndex && ChangeSelectedCard(hoveredIndex)) currentKeyboardIndex = hoveredIndex;
    }

    /// <summary>Keeps the choice among the cards that are in view.</summary>
    void UpdateIndices()
    {
        int middle = CurrentCardIndex;
        if (ScreenManager.IsPortrait)
        {
            // The middle card becomes the choice even when it cannot be entered; it then merely
            // stays without a highlight.
            selectedCardIndex = middle;
            foreach (var card in OverviewCards) card.Highlighted = card.CardIndex == middle && card.Clickable;
            return;
        }
        if (IsCardAvailableOnScreen(currentKeyboardIndex, middle)) return;

        int way = currentKeyboardIndex > middle ? -1 : 1;
        currentKeyboardIndex = Math.Clamp(middle + way, 0, LastIndex);
        if (IsCardAvailableOnScreen(selectedCardIndex, middle)) return;
        // The side on which the keys were left is tried first: with the middle at 3 and the keys
        // at 5, way is -1 and cards 4, 3 and 2 are tried in turn.
        if (ChangeSelectedCard(middle - way) || ChangeSelectedCard(middle) || ChangeSelectedCard(middle + way)) currentKeyboardIndex = selectedCardIndex;
    }

    protected override void CleanupMoveToCardRoutine()
    {
        // The indices are matched to the middle card after the base class has finished the move.
        base.CleanupMoveToCardRoutine();
        UpdateIndices();
    }

    // ---- keys

    protected override void OnUpdate()
    {
        HandleInput();
        // Upright the middle card is the chosen one, whatever brought it there.
        recentlyScrolled |= ScreenManager.IsPortrait || cardScrollRect.HasUserInput;
        if (!recentlyScrolled || IsAnimatingCards || cardScrollRect.Velocity.Length() >= RestingSpeed) return;
        UpdateSnapping();
        UpdateIndices();
    }

    public override void HandleKeyInput()
    {
        if (!CanChangeCard) return;
        base.HandleKeyInput();
        bool up = Input.WentUp(Key.Up);
        bool down = Input.WentUp(Key.Down);
        // Up walks towards higher indices and wins when both keys are reported.
        if (up && InputHandler.ListenToKeys(this)) NextOpenCard();
        else if (down && InputHandler.ListenToKeys(this)) PreviousOpenCard();
    }

    public override void NextCard()
    {
        base.NextCard();
        MoveKeyboardIndex(Math.Min(CurrentCardIndex + 1, AmountOfActiveCards), forward: true);
    }

    public override void PreviousCard()
    {
        base.PreviousCard();
        MoveKeyboardIndex(Math.Max(CurrentCardIndex - 1, 0), forward: false);
    }

    public override void EnterPressed()
    {
        if (!CanChangeCard || !IsActiveCard(selectedCardIndex)) return;
        // A chosen card outside the view is first scrolled into it, and a further press then
        // clicks it.
        if (IsCardAvailableOnScreen(selectedCardIndex, CurrentCardIndex)) OverviewCards[selectedCardIndex].OnCardClicked();
        else ShowCard(selectedCardIndex, immediate: false, MoveSeconds);
    }

    void MoveKeyboardIndex(int centerIndex, bool forward)
    {
        // The key position moves even if the card refuses: from 2 to a closed card 3, the keys
        // stand at 3 while card 2 stays chosen.
        currentKeyboardIndex = Math.Clamp(currentKeyboardIndex + (forward ? 1 : -1), 0, LastIndex);
        if (IsCardAvailableOnScreen(currentKeyboardIndex, centerIndex)) ChangeSelectedCard(currentKeyboardIndex);
    }

    void NextOpenCard() => WalkToOpenCard(way: 1);

    void PreviousOpenCard() => WalkToOpenCard(way: -1);

    void WalkToOpenCard(int way)
    {
        // Cards that cannot be entered are passed over here, unlike in MoveKeyboardIndex; if none
        // is found, nothing changes.
        if (Ring.Next(currentKeyboardIndex, way, AmountOfActiveCards, index => OverviewCards[index].Enterable) is not { } found) return;
        currentKeyboardIndex = found;
        ChangeSelectedCard(found);
        ShowCard(found, immediate: false, MoveSeconds);
    }
}
