namespace KestroGames.Varnquist.View.Components;

/// <summary>Feeds a long list with rows of one height, and keeps its selection.</summary>
public abstract class AListController : Component, IListSource
{
    protected const float Top = 0, Middle = 0.5f;

    [Bound] protected RecyclingList scroller = null!;

    public virtual ListControllerType ListControllerType => ListControllerType.Player;

    /// <summary>The selected rank, from 1; -1 for none.</summary>
    public long SelectedIndex { get; protected set; } = -1;

    protected static GameModel GameModel => GameModelManager.CurrentGameModel;
    protected abstract float TemplateHeight { get; }

    public abstract int GetNumberOfCells(RecyclingList list);
    public abstract SceneObject GetCellView(RecyclingList list, int index);
    public float GetCellViewSize(RecyclingList list, int index) => TemplateHeight;

    /// <summary>Shows the list with this rank in its middle, selected.</summary>
    public abstract void Init(long startRank);

    public abstract void SelectEntry(long index, bool clickedOnEntry);

    /// <summary>Goes to a rank or a name. What the list does not hold moves nothing.</summary>
    public abstract void Search(string searchString);

    public void Next(bool clickOnEntry) => UpdateSelection(SelectedIndex + 1, 1 - TemplateHeight / scroller.Viewport.Size.Y, clickOnEntry);
    public void Previous(bool clickOnEntry) => UpdateSelection(SelectedIndex - 1, Top, clickOnEntry);

    void UpdateSelection(long rank, float offset, bool clickOnEntry)
    {
        int count = GetNumberOfCells(scroller);
        if (count == 0) return;
        int index = (int)Math.Clamp(rank, 1, count) - 1;
        // A row at the edge may be seen only in part: the one beyond it tells.
        if (!scroller.IsVisible(index) || !scroller.IsVisible(offset == Top ? index - 1 : index + 1)) scroller.JumpTo(index, offset);
        SelectEntry(index + 1, clickOnEntry);
    }
}
