namespace KestroGames.Varnquist.View.Panels;

/// <summary>Which groups the menu has, and what is in them. Templates fill it, once for each kind of menu.</summary>
public sealed class NavigationConfig : Component
{
    Dictionary<NavigationSection, NavigationCategory>? categoryMapping, otherCategoryButtonsMapping;

    public List<NavigationCategory> MenuCategories { get; set; } = [];
    /// <summary>Groups that have no place of their own in the menu.</summary>
    public List<NavigationCategory> OtherCategories { get; set; } = [];
    /// <summary>What the open menu of the upright layout shows at its foot.</summary>
    public NavigationCategory RootPortraitCategory { get; set; } = new() { NavigationSection = NavigationSection.Root };

    public IReadOnlyDictionary<NavigationSection, NavigationCategory> CategoryMapping => categoryMapping ??= CreateCategoryMapping(MenuCategories);
    public IReadOnlyDictionary<NavigationSection, NavigationCategory> OtherCategoryButtonsMapping =>
        otherCategoryButtonsMapping ??= CreateCategoryMapping(OtherCategories);

    /// <summary>The group a section stands for or belongs to; one without anything when there is none.</summary>
    public NavigationCategory GetNavigationCategory(NavigationSection section) =>
        section == NavigationSection.Clear ? NavigationCategory.Empty
        : CategoryMapping.GetValueOrDefault(section) ?? OtherCategoryButtonsMapping.GetValueOrDefault(section) ?? new();

    /// <summary>After another menu layout was chosen.</summary>
    public void Reset()
    {
        foreach (var category in MenuCategories.Concat(OtherCategories).Append(RootPortraitCategory)) category.IsOpen = false;
        categoryMapping = otherCategoryButtonsMapping = null;
    }

    /// <summary>Of two groups with the same section the later one holds.</summary>
    static Dictionary<NavigationSection, NavigationCategory> CreateCategoryMapping(List<NavigationCategory> categories)
    {
        var mapping = new Dictionary<NavigationSection, NavigationCategory>();
        foreach (var category in categories)
            foreach (var section in category.SubButtonNavigationSections.Prepend(category.NavigationSection)) mapping[section] = category;
        return mapping;
    }
}
