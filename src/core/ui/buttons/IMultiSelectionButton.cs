namespace KestroGames.Core.UI;

/// <summary>Offers several options of which one is chosen.</summary>
public interface IMultiSelectionButton
{
    int CurrentSelection { get; }
    void SetSelectionOption(int index);
}
