namespace KestroGames.Engine;

/// <summary>Hides a part of a <see cref="Canvas"/>, or lifts it over its neighbours. Its rectangle stays as the template made it.</summary>
/// <remarks>While it is not <see cref="Component.Enabled"/>, nothing here or below is drawn or hit, but the components there run on.</remarks>
public sealed class NestedCanvas : Component
{
    /// <summary>All that run. Mostly there is none, and then nobody has to search for one that is lifted.</summary>
    static readonly HashSet<NestedCanvas> running = [];

    /// <summary>
    /// Lifts it over everything else on the next canvas above, nested or not; masks and groups on the way still count.
    /// So a screen with lifted parts is a nested canvas itself, or they would lie over its dialogs.
    /// </summary>
    public bool OverrideSorting { get; set => Set(ref field, value); }

    /// <summary>Of two that are lifted, the one with the higher number lies on top.</summary>
    public int SortingOrder { get; set => Set(ref field, value); }

    protected internal override void OnEnabled() => running.Add(this);

    protected internal override void OnDisabled() => running.Remove(this);

    internal static bool IsLifted(RectTransform rect) => running.Count > 0 && rect.Object.Get<NestedCanvas>() is { OverrideSorting: true };

    /// <summary>What is lifted on a canvas, in the order in which it is drawn; nothing for any other rectangle.</summary>
    internal static RectTransform[] LiftedOn(RectTransform rect)
    {
        if (running.Count == 0 || !IsCanvas(rect)) return [];
        var lifted = new List<NestedCanvas>();
        Collect(rect, lifted);
        return [.. lifted.OrderBy(canvas => canvas.SortingOrder).Select(canvas => canvas.Rect)];
    }

    /// <summary>The child of <paramref name="above"/> through which the way to a lifted rectangle leads.</summary>
    internal static RectTransform Towards(RectTransform lifted, RectTransform above) => lifted.Parent == above ? lifted : Towards(lifted.Parent!, above);

    static bool IsCanvas(RectTransform rect) => rect == Main.Root.Rect || rect.Object.Get<NestedCanvas>() != null || rect.Object.Get<Canvas>() != null;

    static void Collect(RectTransform parent, List<NestedCanvas> lifted)
    {
        for (int i = 0; i < parent.Children.Count; i++)
        {
            var child = parent.Children[i];
            if (IsLifted(child)) lifted.Add(child.Object.Get<NestedCanvas>()!);
            else if (child.Object.Active && !IsCanvas(child)) Collect(child, lifted);
        }
    }

    static void Set<T>(ref T member, T value)
    {
        if (EqualityComparer<T>.Default.Equals(member, value)) return;
        member = value;
        Main.MarkDirty();
    }

    public static void Forget() => running.Clear();
}
