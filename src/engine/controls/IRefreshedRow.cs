namespace KestroGames.Engine;

/// <summary>A row that can fill itself anew.</summary>
public interface IRefreshedRow
{
    void RefreshCellView();
}
