namespace KestroGames.Engine;

/// <summary>Cells of one size, filled row by row.</summary>
public class Grid : Component, IMeasured, IArranges
{
    public Vector2 Cell { get; set; } = new(100);
    public Vector2 Gap { get; set; } = new(12);
    public float Pad { get; set; }
    /// <summary>0: as many as fit.</summary>
    public int Columns { get; set; }
    /// <summary>Where a row stands that leaves room: 0 at the left, 0.5 in the middle.</summary>
    public float RowAlign { get; set; }
    /// <summary>Grows with its content.</summary>
    public bool Fit { get; set; }

    public Vector2 Measure(Vector2 limit)
    {
        int count = Layout.Placed(Rect).Count();
        int columns = ColumnsIn(limit.X);
        int rows = (count + columns - 1) / columns;
        return new(columns * (Cell.X + Gap.X) - Gap.X + 2 * Pad, Math.Max(0, rows * (Cell.Y + Gap.Y) - Gap.Y) + 2 * Pad);
    }

    public void Arrange()
    {
        if (Fit) Rect.SetSize(1, Measure(Rect.Size).Y);
        int columns = ColumnsIn(Rect.Size.X);
        int y = 0;
        foreach (var row in Layout.Placed(Rect).Chunk(columns))
        {
            float room = Rect.Size.X - 2 * Pad - row.Length * (Cell.X + Gap.X) + Gap.X;
            for (int x = 0; x < row.Length; x++) Layout.Place(row[x], new Vector2(Pad + room * RowAlign, Pad) + new Vector2(x, y) * (Cell + Gap), Cell);
            y++;
        }
    }

    int ColumnsIn(float width) =>
        Columns > 0 ? Columns : Math.Max(1, (int)((width - 2 * Pad + Gap.X + 0.5f) / (Cell.X + Gap.X)));
}
