namespace KestroGames.Varnquist.View.Components;

/// <summary>A group of the menu, and the middle of its buildings.</summary>
public sealed class CategoryTransforms
{
    public NavigationSection NavigationSection { get; set; }
    public RectTransform? RectTransform { get; set; }
}
