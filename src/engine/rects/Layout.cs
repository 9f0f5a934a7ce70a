namespace KestroGames.Engine;

/// <summary>Places what lies in rows, columns and grids. Runs once a frame; can be asked for at once.</summary>
public static class Layout
{
    static bool passing;

    /// <summary>Sizes written now come from the layout, not from somebody's wish.</summary>
    internal static bool Passing => passing;

    /// <summary>Arranges this rectangle and everything below it now. Does nothing inside a layout pass.</summary>
    public static void Rebuild(RectTransform rect)
    {
        if (passing) return;
        MarkAll(rect);
        Pass(rect);
    }

    /// <summary>Arranges whatever waits, now.</summary>
    public static void RebuildAll() => Settle();

    internal static void Settle()
    {
        if (passing) return;
        for (int i = 0; i < 4 && Main.Root.Rect.NeedsLayout; i++) Pass(Main.Root.Rect);
    }

    /// <summary>The size that an element wants: given, measured, or the one it has.</summary>
    public static Vector2 Wanted(RectTransform rect, Vector2 limit)
    {
        var given = rect.WantedSize;
        if (given is { X: > 0, Y: > 0 }) return given;
        var room = new Vector2(given.X > 0 ? given.X : limit.X, given.Y > 0 ? given.Y : limit.Y);
        var wanted = Measurer(rect)?.Measure(room) ?? rect.Size;
        return new(given.X > 0 ? given.X : wanted.X, given.Y > 0 ? given.Y : wanted.Y);
    }

    /// <summary>The children that a layout places.</summary>
    internal static IEnumerable<RectTransform> Placed(RectTransform rect) => rect.Children.Where(c => c.Object.Active && !c.Free);

    /// <param name="corner">Its upper left corner, measured from the parent's, y downwards.</param>
    internal static void Place(RectTransform child, Vector2 corner, Vector2 size)
    {
        child.AnchorMin = child.AnchorMax = new(0, 1);
        child.SetSize(size);
        child.AnchoredPosition = new(corner.X + size.X * child.Pivot.X, -corner.Y - size.Y * (1 - child.Pivot.Y));
    }

    /// <summary>A picture of which neither side was given must not be stretched.</summary>
    internal static bool KeepsShape(RectTransform rect) =>
        rect.WantedSize is { X: RectTransform.Measured, Y: RectTransform.Measured } && Measurer(rect) is Image { ShownSprite: not null };

    /// <summary>A layout knows better than the picture behind it.</summary>
    static IMeasured? Measurer(RectTransform rect)
    {
        IMeasured? first = null;
        foreach (var component in rect.Object.Components)
            if (component is IMeasured measured)
            {
                if (component is IArranges) return measured;
                first ??= measured;
            }
        return first;
    }

    /// <summary>An element that no layout places takes its own measure.</summary>
    static void Hug(RectTransform rect)
    {
        if (rect.Parent is not { } parent || (!rect.Free && parent.Object.Get<IArranges>() != null)) return;
        Vector2 wanted;
        try
        {
            wanted = Wanted(rect, parent.Size);
        }
        catch (Exception e)
        {
            Main.Report(Measurer(rect) as Component, e);
            return;
        }
        for (int axis = 0; axis < 2; axis++)
            if (rect.WantedSize[axis] == RectTransform.Measured && rect.AnchorMin[axis] == rect.AnchorMax[axis]) rect.SetSize(axis, wanted[axis]);
    }

    static void Pass(RectTransform rect)
    {
        passing = true;
        try
        {
            Arrange(rect);
        }
        finally
        {
            passing = false;
        }
    }

    static void Arrange(RectTransform rect)
    {
        if (!rect.NeedsLayout || !rect.Object.ActiveInHierarchy) return;
        if (rect.WantedSize.X < 0 || rect.WantedSize.Y < 0) Hug(rect);
        foreach (var component in rect.Object.Components.ToArray())
            if (component is IArranges arranger && component.Enabled)
                Main.Guard(component, arranger.Arrange);
        rect.NeedsLayout = false;
        for (int i = 0; i < rect.Children.Count; i++) Arrange(rect.Children[i]);
    }

    static void MarkAll(RectTransform rect)
    {
        rect.NeedsLayout = true;
        foreach (var child in rect.Children) MarkAll(child);
    }
}
