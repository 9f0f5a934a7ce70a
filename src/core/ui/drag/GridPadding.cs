namespace KestroGames.Core.UI;

/// <summary>Whole units around a grid.</summary>
public sealed class GridPadding
{
    public int Left { get; set; }
    public int Right { get; set; }
    public int Top { get; set; }
    public int Bottom { get; set; }
}
