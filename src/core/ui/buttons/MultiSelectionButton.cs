/*
 * Steps through Sequence on each press, wrapping at the end, and raises the new index.
 * SetSelectionOption jumps to an index without raising the event.
 */
namespace KestroGames.Core.UI;

/// <summary>Each press shows the next picture of a sequence, round and round.</summary>
public class MultiSelectionButton : KestroButton, IMultiSelectionButton
{
    [Bound] Image selectionImage = null!;

    CircularEnumerator<Sprite>? circularIterator;

    public List<Sprite> Sequence { get; set; } = [];
    public UIEvent<int> OptionSelectedEvent { get; set; } = new();

    public int CurrentSelection => Options.CurrentIndex;

    CircularEnumerator<Sprite> Options
    {
        get
        {
            if (circularIterator != null) return circularIterator;
            circularIterator = new(Sequence, -1);
            // Moves from -1 to the first picture; with an empty sequence the index stays -1.
            circularIterator.MoveNext();
            return circularIterator;
        }
    }

    public void SetSelectionOption(int index)
    {
        // An index past the end wraps: 4 in a sequence of three shows picture 1.
        circularIterator = new(Sequence, index);
        ShowOption();
    }

    public override void OnPointerDown(PointerEvent e)
    {
        // The base handler is not called, so the face does not sink on a press.
        if (e.PointerId == PointerEvent.Right || !IsInteractable) return;
        if (!Options.MoveNext()) throw new InvalidOperationException("MultiSelectionButton: Atleast one selection must be offered!");
        ShowOption();
        OptionSelectedEvent.Invoke(CurrentSelection);
    }

    protected override void OnWake()
    {
        base.OnWake();
        ShowOption();
    }

    void ShowOption()
    {
        if (Sequence.Count > 0) selectionImage.Sprite = Options.Current;
    }
}
