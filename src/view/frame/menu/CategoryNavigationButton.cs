namespace KestroGames.Varnquist.View.Panels;

/// <summary>The button of a group, with the strip behind its entries and the arrow of an open one.</summary>
public class CategoryNavigationButton : NavigationButton
{
    [Bound] RectTransform? subButtonBackground;
    [Bound] RectTransform? arrow;

    public RectTransform? SubButtonBackground => subButtonBackground;
    public RectTransform? Arrow => arrow;

    /// <summary>The strip lies behind everything.</summary>
    protected override void OnWake() => subButtonBackground?.SetAsFirst();

    public void ToggleBackground(NavigationCategory category)
    {
        ArgumentNullException.ThrowIfNull(category);
        if (subButtonBackground != null) subButtonBackground.Object.Active = category.IsOpen;
        if (arrow != null) arrow.Object.Active = category.IsOpen;
    }
}
