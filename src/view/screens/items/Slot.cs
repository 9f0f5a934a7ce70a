/*
 * Gives an item's place its address, the area and the number within it, which drop handlers use to
 * name both ends of a move.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The place of one item.</summary>
public sealed class Slot : Component // shell
{
    [Bound] SlotView? view;

    public DragDropArea Area { get; set; } = DragDropArea.None;
    public int SlotNumber { get; set; }
    public bool Active { get; set; }
    public SlotView? View => view;
}
