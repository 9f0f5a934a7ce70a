namespace KestroGames.Core.UI;

/// <summary>A row of a <see cref="KestroScrollList"/>, filled by the screen that owns the list.</summary>
public class KestroListItem : Component
{
    [Bound] protected SceneObject? selectedOverlay;
    [Bound] protected Button? button;
    [Bound] protected ToolTip? toolTip;

    /// <summary>The entry shown; -1 while the row is not in use.</summary>
    public int Index { get; set; } = -1;

    public KestroScrollList? ParentList { get; set; }
    public Button? Button => button;
    public ToolTip? ToolTip => toolTip;

    public bool IsSelected
    {
        get => selectedOverlay is { Active: true };
        set
        {
            if (selectedOverlay != null) selectedOverlay.Active = value;
            OnSelectionStateChanged(value);
        }
    }

    protected override void OnWake() => button?.Click.AddListener(OnClick);

    public virtual void OnSelectionStateChanged(bool selected) { }

    public virtual void ResetTooltip()
    {
        if (toolTip == null) return;
        toolTip.UseText = false;
        toolTip.GetText = null;
        toolTip.Updateable = false;
        toolTip.Enabled = false;
    }

    public virtual void OnClick()
    {
        if (ParentList != null) ParentList.SelectedIndex = Index;
    }
}
