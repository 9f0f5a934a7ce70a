namespace KestroGames.Engine;

/// <summary>Supplies the rows of a <see cref="RecyclingList"/>.</summary>
public interface IListSource
{
    int GetNumberOfCells(RecyclingList list);
    float GetCellViewSize(RecyclingList list, int index);
    /// <summary>A filled row, taken with <see cref="RecyclingList.TakeRow"/>.</summary>
    SceneObject GetCellView(RecyclingList list, int index);
}
