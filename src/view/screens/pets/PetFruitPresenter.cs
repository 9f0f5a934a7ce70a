namespace KestroGames.Varnquist.View.Components;

/// <summary>A heap of one fruit to drag portions from. It lies on the object of its slot.</summary>
public sealed class PetFruitPresenter : Component
{
    static readonly Color tooFew = new(0.5f, 0.5f, 0.5f);

    /// <summary>Without one, the count stands in the corner of the picture.</summary>
    [Bound] KestroText? fruitAmountText;
    [Bound] SceneObject? selection;

    /// <summary>For the witch's press, which takes fruit only in tens.</summary>
    public bool OnlyShowTen { get; set; }

    public PetType Fruit { get; private set; } = PetType.None;
    public Slot Slot => field ??= Get<Slot>()!;

    int DragAmount => OnlyShowTen ? WitchJuicerSlotDropHandler.FruitsPerPotion : 1;

    public void SetFruitType(PetType type, GameModel model)
    {
        Slot.GameModel = model;
        // Filling a slot ends the drag that is under way, and answers do arrive while a fruit is carried.
        if (type != Fruit) Slot.InsertItem(new(type.Fruit()), ItemEvaluationContext.None, Class.None, showPrice: false, compare: false);
        Fruit = type;
        long count = model.Ressources.Fruits.ElementAtOrDefault((int)type);
        var heap = Slot.DragItem!;
        heap.HideOnDrag = false;
        heap.CanDrag = count >= DragAmount;
        heap.DraggableItemView.SetColor(heap.CanDrag ? Color.White : tooFew);
        ShowAmount(fruitAmountText ?? heap.DraggableItemView.Amount, count);
        // Over the picture a faint number could not be read.
        fruitAmountText?.SetAlpha(heap.CanDrag ? 1 : 0.6f);
    }

    /// <summary>Marks the fruit that the chosen pet eats.</summary>
    public void SetActive(bool value) => selection?.Active = value;

    protected override void OnWake()
    {
        Slot.OnItemBeginDrag += (_, dragged) =>
        {
            if (DragAmount > 1) ShowAmount(dragged.View.Amount, DragAmount);
        };
        Slot.OnPointerClick += OnClicked;
    }

    /// <summary>A click turns to the fruit's pets, as a drag does.</summary>
    static void OnClicked(PointerEvent click, Slot slot)
    {
        if (click.PointerId != PointerEvent.Right && slot.HasItem && (slot.DragItem.CanDrag || !ScreenManager.IsPortrait))
            EventBus.Instance.OnItemStartDrag(slot.Item);
    }

    static void ShowAmount(KestroText text, long count)
    {
        text.Object.Active = true;
        text.Text = $"{count.ToNumberString()}x";
    }
}
