namespace KestroGames.Varnquist.View.Screens;

/// <summary>A row of large cards with one in the middle, moved by arrows, keys, dragging and the wheel. Cards far from the middle fade.</summary>
public abstract class ACardsOverviewScreen<S, C> : AVQScreen<S> where S : class, IScreenProperties where C : AOverviewCard
{
    protected const float MoveSeconds = 0.3f;

    const float NearAlpha = 0.5f, FarAlpha = 0.1f, RestAfterWheel = 0.3f, InPlace = 0.001f;

    /// <summary>In pixels. A swipe between these two is none.</summary>
    const float LeastSwipeBack = -0.1f, LeastSwipeOn = 0.01f;

    [Bound] protected RectTransform cardContainer = null!;
    [Bound] protected KestroScrollRect cardScrollRect = null!;
    [Bound] protected C overviewCard = null!;

    int currentCardIndex;

    public Curve CardMovementCurve { get; set; } = new((0, 0), (1, 1));
    public bool SetCardsAlpha { get; set; } = true;

    /// <summary>From the middle of one card to that of the next.</summary>
    public float CardDistance { get; set; } = 600;

    public C[] OverviewCards { get; protected set; } = [];

    public virtual int CurrentCardIndex
    {
        get => currentCardIndex;
        set
        {
            currentCardIndex = value;
            UpdateCardsAlpha(value);
            UpdateButtons();
        }
    }

    public bool CanScroll => cardScrollRect.Horizontal && cardScrollRect.Rect.Size.X <= cardScrollRect.Content.Size.X - 0.01f;

    protected Routine? MoveToCardRoutine { get; private set; }
    protected bool IsAnimatingCards { get; set; }

    /// <summary>Set whenever the arrows are updated; cleared by a screen that takes one click at a time.</summary>
    protected bool CardsClickable { get; set; } = true;

    /// <summary>In pixels. A shorter swipe turns to the next card, however little it moved the row; a longer one ends at the nearest.</summary>
    protected virtual float LongSwipe => 100;

    protected abstract float SnappingDuration { get; }
    protected abstract int AmountOfActiveCards { get; }
    protected abstract KestroButton? LeftArrow { get; }
    protected abstract KestroButton? RightArrow { get; }

    protected int LastIndex => Math.Max(0, AmountOfActiveCards - 1);

    /// <summary>0 at the first card, 1 at the last. A single card stands in the middle at any.</summary>
    float ScrollPosition
    {
        get => cardScrollRect.HorizontalNormalizedPosition;
        set => cardScrollRect.HorizontalNormalizedPosition = value;
    }

    bool IsHandled => cardScrollRect.IsDragging || cardScrollRect.TimeSinceLastScroll <= RestAfterWheel;

    // ---- the row

    /// <summary>Copies the template until there are so many cards.</summary>
    protected void CreateCards(int count)
    {
        overviewCard.Object.Active = false;
        while (OverviewCards.Length < count) OverviewCards = [.. OverviewCards, Templates.Instantiate(overviewCard, cardContainer)];
    }

    /// <summary>Lines the active cards up in the order of <see cref="OverviewCards"/>, so that each can come to the middle, and hides the rest.</summary>
    protected void ArrangeCards()
    {
        float view = cardScrollRect.Rect.Size.X;
        cardContainer.SetSize(0, view + LastIndex * CardDistance);
        foreach (var (index, card) in OverviewCards.Index())
        {
            card.CardIndex = index;
            card.Object.Active = index < AmountOfActiveCards;
            card.Rect.SetAsLast();
            card.Rect.AnchoredPosition = card.Rect.AnchoredPosition with { X = (index - LastIndex / 2f) * CardDistance };
        }
    }

    protected bool IsActiveCard(int index) => index >= 0 && index < AmountOfActiveCards;

    public int GetRoundedCardIndex() => Math.Clamp((int)MathF.Round(ScrollPosition * LastIndex), 0, LastIndex);

    float PositionOf(int index) => LastIndex == 0 ? 0 : (float)index / LastIndex;

    /// <summary>Listens to the scroll view.</summary>
    public void OnScrolled(Vector2 changed) => CurrentCardIndex = GetRoundedCardIndex();

    protected void UpdateCardsAlpha(int middle)
    {
        for (int i = 0; i < AmountOfActiveCards; i++) UpdateCardAlpha(i, middle);
    }

    protected virtual void UpdateCardAlpha(int cardIndex, int selectedCardIndex)
    {
        if (!SetCardsAlpha) return;
        float far = MathF.Min(MathF.Abs(ScrollPosition - PositionOf(cardIndex)), 1);
        bool isNear = !CanScroll || Math.Abs(cardIndex - selectedCardIndex) <= 1;
        OverviewCards[cardIndex].Alpha = isNear ? 1 : float.Lerp(NearAlpha, FarAlpha, far * far * (3 - 2 * far));
    }

    protected virtual void UpdateButtons()
    {
        CardsClickable = true;
        OfferArrows(CurrentCardIndex > 0, CurrentCardIndex < LastIndex);
    }

    void OfferArrows(bool left, bool right)
    {
        if (LeftArrow != null && RightArrow != null)
        {
            LeftArrow.Interactable = left;
            RightArrow.Interactable = right;
        }
    }

    // ---- moving

    public virtual void NextCard() => TurnTo(CurrentCardIndex + 1);

    public virtual void PreviousCard() => TurnTo(CurrentCardIndex - 1);

    void TurnTo(int index)
    {
        if (!IsActiveCard(index)) return;
        OfferArrows(false, false);
        ShowCard(index, immediate: false, MoveSeconds);
    }

    /// <summary>Brings a card to the middle. Only a row that cannot be dragged takes its time.</summary>
    public virtual void ShowCard(int index, bool immediate, float duration)
    {
        if (!immediate && Object.ActiveInHierarchy && !CanScroll)
        {
            StartMove(index, duration);
            return;
        }
        MoveToCardRoutine?.Stop();
        cardScrollRect.StopMovement();
        ScrollPosition = PositionOf(index);
        CurrentCardIndex = index;
        IsAnimatingCards = false;
    }

    protected Routine StartMove(int index, float duration)
    {
        MoveToCardRoutine?.Stop();
        return MoveToCardRoutine = Run(MoveToCard(index, duration));
    }

    IEnumerable<Wait> MoveToCard(int endIndex, float duration)
    {
        IsAnimatingCards = true;
        float start = ScrollPosition;
        foreach (float share in Stepper.Shares(duration).TakeWhile(_ => !IsHandled))
        {
            ScrollPosition = float.Lerp(start, PositionOf(endIndex), Math.Clamp(CardMovementCurve.At(share), 0, 1));
            CurrentCardIndex = GetRoundedCardIndex();
            yield return Stepper.Pause;
        }
        CleanupMoveToCardRoutine();
    }

    protected virtual void CleanupMoveToCardRoutine()
    {
        MoveToCardRoutine = null;
        IsAnimatingCards = false;
        CurrentCardIndex = GetRoundedCardIndex();
    }

    /// <summary>Puts a row that was let go between two cards on one of them.</summary>
    protected void UpdateSnapping()
    {
        if (!CanScroll || IsAnimatingCards || IsHandled) return;
        float swipe = cardScrollRect.Delta.X;
        if (swipe is > LeastSwipeBack and < LeastSwipeOn || MathF.Abs(ScrollPosition - PositionOf(CurrentCardIndex)) <= InPlace) return;

        int passed = (int)(Math.Clamp(ScrollPosition, 0, 1) * LastIndex);
        int target = MathF.Abs(swipe) >= LongSwipe ? GetRoundedCardIndex() : swipe > 0 ? Math.Min(passed + 1, LastIndex) : passed;
        ShowCard(target, immediate: false, SnappingDuration);
        cardScrollRect.Delta = Vector2.Zero;
    }

    // ---- every frame

    protected override void OnUpdate()
    {
        HandleInput();
        UpdateSnapping();
    }

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentUp(Key.Left)) PreviousCard();
        else if (Input.WentUp(Key.Right)) NextCard();
    }

    protected override void OnReturn() => EnterPressed();

    public virtual void EnterPressed()
    {
        if (IsActiveCard(CurrentCardIndex)) OverviewCards[CurrentCardIndex].OnCardClicked();
    }
}
