namespace KestroGames.Varnquist.View.Components;

/// <summary>A card that the pointer or the keys can choose.</summary>
public abstract class ASelectableOverviewCard : AOverviewCard, IHover
{
    /// <summary>A row that moves under a resting pointer chooses nothing anew.</summary>
    const float LeastMovement = 5;

    bool hoveredOn;
    Vector2 lastCursorPosition;

    /// <summary>Tells the index of the card under the pointer.</summary>
    public static event Action<int>? EnterHoverState;

    public bool OutOfScreen { get; set; }
    public bool Clickable => Enterable && !OutOfScreen;

    public abstract bool Enterable { get; }
    public abstract bool Highlighted { get; set; }

    public virtual void OnPointerEnter(PointerEvent e)
    {
        hoveredOn = true;
        AskToBeChosen();
    }

    public virtual void OnPointerExit(PointerEvent e) => hoveredOn = false;

    protected override void OnUpdate()
    {
        if (hoveredOn && Vector2.Distance(Pointer.Position, lastCursorPosition) > LeastMovement) AskToBeChosen();
        lastCursorPosition = Pointer.Position;
    }

    protected override void OnDisabled() => hoveredOn = false;

    void AskToBeChosen()
    {
        if (Clickable && !ScreenManager.IsPortrait) EnterHoverState?.Invoke(CardIndex);
    }

    static void Forget() => EnterHoverState = null;
}
