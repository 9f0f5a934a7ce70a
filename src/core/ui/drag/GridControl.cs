/*
 * Computes a table of cell positions and places the active children in it by index. PositionAll is
 * the main path: UpdateChildren collects and prepares the children, CalculateLayout sizes the grid
 * and fills the table, and PositionChild reads it through GetPosition. The first two steps are
 * skipped while the child count, the number of cells and the settings still fit. New padding, cell
 * size or spacing merely marks the grid dirty until the next PositionAll, while a new width can
 * trigger a full update by itself.
 */
namespace KestroGames.Core.UI;

/// <summary>Lays its active children out in equal cells, when asked or when its width changes, and grows to their height.</summary>
public class GridControl : Component
{
    /// <summary>
    /// Grain keeps a rounding error from costing a column when the cells fit the width exactly.
    /// </summary>
    const float Grain = 0.001f, SmallestWidthChange = 0.01f;

    GridPadding padding = new();
    Vector2 cellSize = new(100), spacing;
    float widthOnCalculation;
    bool dirty;

    /// <summary>
    /// Read while the layout is calculated, and setting it does not mark the grid dirty. Call
    /// ForceUpdate to see the change.
    /// </summary>
    public ChildAlignment ChildAlignment { get; set; }
    public Vector2 ChildPivot { get; set; } = new(0.5f);
    /// <summary>Rows first, or columns first.</summary>
    public GridAxis StartAxis { get; set; }
    public bool AutoUpdateWhenWidthChanges { get; set; } = true;
    /// <summary>Children that always come first, in this order.</summary>
    public List<RectTransform> FixedToBeginning { get; set; } = [];

    /// <summary>
    /// Compared by reference, so changing a side of the current padding, or assigning the same
    /// object again, does not mark the grid dirty.
    /// </summary>
    public GridPadding Padding { get => padding; set => Set(ref padding, value); }
    public Vector2 CellSize { get => cellSize; set => Set(ref cellSize, value); }
    public Vector2 Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>The active children in layout order.</summary>
    public List<RectTransform> RectChildren { get; set; } = [];
    public (int X, int Y) CellCount { get; private set; }
    /// <summary>Columns and rows that hold something.</summary>
    public (int X, int Y) ActualCellCount { get; private set; }
    /// <summary>By column and row.</summary>
    public Vector2[,] GridPositions { get; set; } = new Vector2[0, 0];
    /// <summary>Of the first cell, from the upper left corner.</summary>
    public Vector2 StartOffset { get; set; }

    /// <param name="skipIndex">This cell stays free, and later children move one on.</param>
    public void PositionAll(int skipIndex = -1, int activeChildren = -1, bool forceUpdate = false)
    {
        bool anew = forceUpdate || dirty;
        if (anew || (activeChildren < 0 ? GetActiveChildren() : activeChildren) != RectChildren.Count) UpdateChildren();
        // The layout is kept as long as its cells hold the children plus the gap, so removing a
        // child alone does not recalculate it.
        if (anew || CellCount.X * CellCount.Y < RectChildren.Count + (skipIndex >= 0 ? 1 : 0)) CalculateLayout(skipIndex >= 0 ? 1 : 0);
        // With skipIndex 2, children 0 and 1 keep their cells and child 2 moves to cell 3.
        for (int k = 0; k < RectChildren.Count; k++) PositionChild(k, skipIndex >= 0 && k >= skipIndex ? 1 : 0);
    }

    public void ForceUpdate() => PositionAll(forceUpdate: true);

    public void UpdateChildren()
    {
        RectChildren.Clear();
        int place = 0;
        // Runs before the children are read, so that the list below already has the fixed ones in
        // front.
        foreach (var first in FixedToBeginning.Where(f => f.Object.Active)) first.SiblingIndex = place++;
        foreach (var child in Rect.Children.ToArray())
        {
            if (!child.Object.Active)
            {
                // Inactive children go to the end, so the sibling index of an active child equals
                // its place in the layout.
                child.SetAsLast();
                continue;
            }
            child.AnchorMin = child.AnchorMax = new(0, 1);
            child.SizeDelta = cellSize;
            child.Pivot = ChildPivot;
            RectChildren.Add(child);
        }
    }

    public void CalculateLayout(int additionalPlaces = 0)
    {
        int n = RectChildren.Count + additionalPlaces;
        // Stored before the height is set below, so that OnRectChanged finds no new width and does
        // not start another layout.
        widthOnCalculation = Rect.Size.X;
        float room = widthOnCalculation - padding.Left - padding.Right;
        // One spacing is added because the last cell has none after it: with a room of 320, cells
        // of 100 and spacing 10, 330 / 110 gives 3 columns.
        int columns = Math.Max(1, (int)MathF.Floor((spacing.X + room + Grain) / (spacing.X + cellSize.X)));
        int rows = Math.Max(1, CeilingOf(n, columns));
        CellCount = (columns, rows);
        // Five places in a grid of 4 columns and 2 rows use 4 by 2 when rows fill first, but 3 by
        // 2 when columns do.
        ActualCellCount = StartAxis == GridAxis.Horizontal
            ? (Math.Min(n, columns), Math.Max(1, Math.Min(CeilingOf(n, columns), rows)))
            : (Math.Min(CeilingOf(n, rows), columns), Math.Max(1, Math.Min(n, rows)));

        var needed = new Vector2(ActualCellCount.X, ActualCellCount.Y) * (cellSize + spacing) - spacing;
        // Must precede the start offset, which reads the height to align the rows.
        Rect.SetSize(1, needed.Y + padding.Top + padding.Bottom);
        StartOffset = new(GetStartOffset(0, needed.X), GetStartOffset(1, needed.Y));
        GridPositions = new Vector2[columns, rows];
        for (int i = 0; i < columns; i++)
            for (int j = 0; j < rows; j++)
            {
                var corner = StartOffset + (cellSize + spacing) * new Vector2(i, j);
                // Children are anchored to the upper left with Y pointing up, so rows go negative.
                // With cells of 100, a centred pivot and no offset or spacing, column 1 of row 0
                // lies at (150, -50).
                GridPositions[i, j] = new(corner.X + cellSize.X * ChildPivot.X, -corner.Y - cellSize.Y * (1 - ChildPivot.Y));
            }
        dirty = false;
    }

    /// <summary>
    /// Gives zero before the first layout and for an index outside the cells. With 3 columns filled
    /// row by row, index 4 is column 1, row 1.
    /// </summary>
    public Vector2 GetPosition(int index)
    {
        var (columns, rows) = CellCount;
        if (columns == 0 || index < 0) return default;
        var (column, row) = StartAxis == GridAxis.Horizontal ? (index % columns, index / columns) : (index / rows, index % rows);
        return column < columns && row < rows ? GridPositions[column, row] : default;
    }

    public void PositionChild(int index, int cellOffset = 0)
    {
        if (ChildAt(index) is { } child) child.AnchoredPosition = GetPosition(index + cellOffset);
    }

    public int GetActiveChildren() => Rect.ActiveChildCount();

    /// <summary>
    /// Free room times the alignment share, plus the leading padding: width 500, paddings of 10 and
    /// a need of 320 leave 160, so centring gives 80 + 10 = 90.
    /// </summary>
    public float GetStartOffset(int axis, float requiredSpaceWithoutPadding)
    {
        var (before, after) = axis == 0 ? (padding.Left, padding.Right) : (padding.Top, padding.Bottom);
        return (Rect.Size[axis] - (before + after + requiredSpaceWithoutPadding)) * GetAlignmentOnAxis(axis) + before;
    }

    /// <summary>
    /// Relies on the order of the enum: MiddleRight is 5, so 5 % 3 gives 1 across and 5 / 3 gives
    /// 0.5 down.
    /// </summary>
    public float GetAlignmentOnAxis(int axis) => (axis == 0 ? (int)ChildAlignment % 3 : (int)ChildAlignment / 3) * 0.5f;

    /// <summary>
    /// A wrong index or a destroyed child is logged and gives null, and the callers then leave that
    /// child out.
    /// </summary>
    protected RectTransform? ChildAt(int index)
    {
        string? fault = index < 0 || index >= RectChildren.Count ? $"Can't place child for index {index}."
            : RectChildren[index].Destroyed ? $"Reference for {index} is null." : null;
        if (fault == null) return RectChildren[index];
        Log.Error(fault + " Consider to UpdateChildren in order to get fresh references to all children.");
        return null;
    }

    protected override void OnRectChanged()
    {
        if (AutoUpdateWhenWidthChanges && MathF.Abs(Rect.Size.X - widthOnCalculation) > SmallestWidthChange) ForceUpdate();
    }

    /// <summary>
    /// Rounds up without fractions: 7 in parts of 3 is 9 / 3 = 3.
    /// </summary>
    static int CeilingOf(int number, int parts) => (number + parts - 1) / parts;

    void Set<T>(ref T member, T value)
    {
        if (EqualityComparer<T>.Default.Equals(member, value)) return;
        member = value;
        dirty = true;
    }
}
