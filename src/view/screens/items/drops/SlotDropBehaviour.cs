namespace KestroGames.Varnquist.View.Components;

/// <summary>One link in a slot's chain of drop handlers.</summary>
public sealed class SlotDropBehaviour
{
    public enum Modes { ContinueDropHandling = 0, StopDropHandling = 1 }

    public SlotDropHandler DropHandler { get; set; } = null!;

    /// <summary>When the handler does not take the item.</summary>
    public Modes AfterInvalidDrop { get; set; }

    /// <summary>When it has dealt with it; also ends the pass over the handlers at the end of a drag.</summary>
    public Modes AfterSuccesfullDrop { get; set; }
}
