namespace KestroGames.Varnquist.View.Components;

/// <summary>The frame behind an item.</summary>
public sealed class SlotView : Component // shell
{
    /// <summary>The feature on screen works on this item.</summary>
    public void SetSlotFeatureSelected() { }

    public void RemoveSelectedState(bool instantly) { }
}
