/*
 * Ties the toggles of one row into a group, and lets go of them again before row and toggles
 * return to their separate pools.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A row of a grid, in which one column is chosen.</summary>
public sealed class SurveyChoiceGridRow : Component
{
    [Bound] ToggleGroup toggleGroup = null!;
    [Bound] KestroText rowLabel = null!;

    public KestroText RowLabel => rowLabel;
    public List<SurveyToggle> Toggles { get; } = [];

    public void RegisterToggle(SurveyToggle toggle)
    {
        // A pooled toggle may still hang below another row; its position is set afterwards by the
        // grid.
        toggle.Rect.SetParent(Rect, keepWorldPosition: false);
        Toggles.Add(toggle);
        toggle.Group = toggleGroup;
    }

    public void ClearAllToggles()
    {
        foreach (var toggle in Toggles) toggle.Group = null;
        Toggles.Clear();
    }
}
