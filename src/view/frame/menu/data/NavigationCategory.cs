namespace KestroGames.Varnquist.View.Panels;

/// <summary>A group of features in the menu.</summary>
public sealed class NavigationCategory
{
    /// <summary>For sections that belong nowhere on purpose.</summary>
    public static readonly NavigationCategory Empty = new() { NavigationSection = NavigationSection.Clear };

    public NavigationSection NavigationSection { get; set; }
    public List<NavigationSection> SubButtonNavigationSections { get; set; } = [];
    public bool IsOpen { get; set; }
    public CategoryNavigationButton? CategoryNavigationButton { get; set; }
    public NavigationTitle? CategoryTitle { get; set; }
}
