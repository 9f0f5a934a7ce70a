namespace KestroGames.Varnquist.View.Components;

/// <summary>Sees to it that at most one of the things below it is chosen.</summary>
public sealed class Selector : Component
{
    readonly List<ISelectable> selectables = [];

    public IReadOnlyList<ISelectable> Selectables => selectables;

    /// <summary>After things were added or removed.</summary>
    public void UpdateSelectables()
    {
        ClearSelectables();
        selectables.AddRange(Object.GetAllBelow<ISelectable>());
        foreach (var selectable in selectables)
        {
            selectable.Selected = false;
            selectable.OnSelected = OnSelected;
        }
    }

    public void ClearSelectables()
    {
        foreach (var selectable in selectables.Where(IsPresent)) selectable.OnSelected = null;
        selectables.Clear();
    }

    public void OnSelected()
    {
        foreach (var selectable in selectables.Where(IsPresent)) selectable.Selected = false;
    }

    static bool IsPresent(ISelectable selectable) => selectable is not Component { Destroyed: true };
}
