namespace KestroGames.Varnquist.View.Components;

/// <summary>The picture that follows the pointer while an item is dragged.</summary>
public sealed class DraggedItem : Component
{
    /// <summary>Where the last drag began. The slot may be gone.</summary>
    public static Component? LastOriginSlot { get; set; }

    static void Forget() => LastOriginSlot = null;
}
