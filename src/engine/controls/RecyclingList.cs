namespace KestroGames.Engine;

/// <summary>Supplies the rows of a <see cref="RecyclingList"/>.</summary>
public interface IListSource
{
    int GetNumberOfCells(RecyclingList list);
    float GetCellViewSize(RecyclingList list, int index);
    /// <summary>A filled row, taken with <see cref="RecyclingList.TakeRow"/>.</summary>
    SceneObject GetCellView(RecyclingList list, int index);
}

/// <summary>A long list that keeps only the rows that are seen.</summary>
public class RecyclingList : ScrollRect
{
    public IListSource? Source { get; set; }
    public float Gap { get; set; }
    /// <summary>Comes to rest with a row at the upper edge.</summary>
    public bool Snapping { get; set; }
    public UIEvent<int> Snapped { get; set; } = new();

    /// <param name="position">Where to stand afterwards, 0 at the beginning.</param>
    public void ReloadData(float position = 0) { }
    public void RefreshVisible() { }
    public bool IsVisible(int index) => false;
    public void JumpTo(int index, float fraction = 0, Ease ease = Ease.OutQuad, double seconds = 0, Action? done = null) { }
    public SceneObject TakeRow(SceneObject template) => throw new NotImplementedException();
}
