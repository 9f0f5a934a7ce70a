namespace KestroGames.Varnquist.View.Components;

/// <summary>A grid of portrait frames under its heading. Without frames it is hidden.</summary>
public sealed class FrameGrid : Component
{
    readonly List<GridCell> cells = [];

    [Bound] GridCell cellTemplate = null!;

    /// <summary>Those that show a frame.</summary>
    public IEnumerable<GridCell> GridCells => cells.Where(cell => cell.Object.Active);

    public void AddEntries(IReadOnlyList<Frame> frames, Player player)
    {
        Object.Active = frames.Count > 0;
        while (cells.Count < frames.Count) cells.Add(Templates.Instantiate(cellTemplate, cellTemplate.Rect.Parent));
        for (int i = 0; i < cells.Count; i++)
        {
            cells[i].Object.Active = i < frames.Count;
            if (i < frames.Count) cells[i].Show(frames[i], player);
        }
    }
}
