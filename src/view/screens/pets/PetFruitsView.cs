namespace KestroGames.Varnquist.View.Components;

/// <summary>A heap of each of the five fruits, in the order of the elements, to drag portions from.</summary>
public sealed class PetFruitsView : Component
{
    static readonly Color tooFew = new(0.5f, 0.5f, 0.5f);

    [Bound] public List<Slot> FruitSlots = null!;

    int dragAmount;

    /// <param name="portion">How many a drag takes. A smaller heap is grey.</param>
    public void SetFruits(GameModel model, int portion)
    {
        dragAmount = portion;
        for (int i = 0; i < FruitSlots.Count; i++)
        {
            var slot = FruitSlots[i];
            long count = model.Ressources.Fruits.ElementAtOrDefault(i);
            slot.GameModel = model;
            slot.InsertItem(new(new(ItemType.Egg, Item.FirstFruit + i)), ItemEvaluationContext.None, Class.None, showPrice: false, compare: false);
            var heap = slot.DragItem!;
            heap.HideOnDrag = false;
            heap.CanDrag = count >= portion;
            heap.DraggableItemView.SetColor(heap.CanDrag ? Color.White : tooFew);
            ShowAmount(heap.DraggableItemView, count);
        }
    }

    protected override void OnWake()
    {
        foreach (var slot in FruitSlots) slot.OnItemBeginDrag += (_, dragged) => ShowAmount(dragged.View, dragAmount);
    }

    static void ShowAmount(DraggableItemView view, long count)
    {
        view.ShowAmount(true);
        view.Amount.Text = $"{count.ToNumberString()}x";
    }
}
