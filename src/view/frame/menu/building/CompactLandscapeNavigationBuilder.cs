/*
 * Lays out the landscape menu as rows: a title for each category, with square entry buttons in a
 * row of up to four widths beneath it. BuildNavigation notes where the origin stands and hands
 * over to the base builder; the overrides here supply titles, entries and positions. Vertical
 * places all derive from TitleY, which puts the event category, expected at index 0, above the
 * origin. MakeSpaceForEventButton then moves the whole origin down or back up, so single rows
 * never have to be moved.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>Every feature in view: groups are headings, with their entries in a row below.</summary>
public sealed class CompactLandscapeNavigationBuilder : ANavigationBuilder<LandscapeNavigationPanel>
{
    const int MaxButtonsPerCategory = 4;

    [Bound] NavigationTitle categoryTitleTemplate = null!;

    Vector2 initialNavigationOriginPosition;

    public float CategoryPadding { get; set; } = 10;
    public float SubButtonSize { get; set; } = 64;

    float TitleHeight => categoryTitleTemplate.Rect.Size.Y;
    float RowHeight => CategoryPadding + TitleHeight + SubButtonSize;
    float EventHeight => eventNavigationButtonTemplate.Rect.Size.Y;
    float EventRowHeight => CategoryPadding + TitleHeight + EventHeight;
    /// <summary>A full row is as wide as the event's button.</summary>
    float SubButtonSpacing => (eventNavigationButtonTemplate.Rect.Size.X - MaxButtonsPerCategory * SubButtonSize) / (MaxButtonsPerCategory - 1);

    public override void BuildNavigation(LandscapeNavigationPanel navigationPanel, NavigationConfig navigationConfig,
        Dictionary<NavigationSection, List<ANavigationElement>> spawnedButtons, RectTransform navigationOrigin)
    {
        // MakeSpaceForEventButton always offsets from this stored place, so calling it twice with
        // the same flag does not shift the menu twice.
        initialNavigationOriginPosition = navigationOrigin.AnchoredPosition;
        base.BuildNavigation(navigationPanel, navigationConfig, spawnedButtons, navigationOrigin);
    }

    protected override void CreateCategoryButton(NavigationCategory category, int index)
    {
        bool isEvent = category.NavigationSection == NavigationSection.Events;
        var title = Spawn(categoryTitleTemplate, category.NavigationSection, new(0, TitleY(index)), active: !isEvent);
        category.CategoryTitle = title;
        AddCategory(category, title);
        if (!isEvent) return;
        // The distance is half of both heights, so the button's top edge meets the title's bottom
        // edge when both are placed by their centres.
        var button = Spawn(eventNavigationButtonTemplate, category.NavigationSection, new(0, TitleY(index) - (TitleHeight + EventHeight) / 2), active: false);
        LinkButtonAction(button);
        // The lookup throws while the section has no list, so AddCategory has to run first. The
        // title must stay at the front, where MakeSpaceForEventButton looks for it.
        SpawnedElements[category.NavigationSection].Add(button);
    }

    protected override NavigationButton SpawnSubButton(NavigationCategory category, int index)
    {
        // Counts from the end: of three sections, index 0 takes the third and index 2 the first.
        var section = category.SubButtonNavigationSections[^(index + 1)];
        var button = Spawn(GetTemplate(section), section, default);
        button.Rect.SetSize(new Vector2(SubButtonSize));
        return button;
    }

    protected override Vector2 SubButtonPosition(NavigationCategory category, int index)
    {
        float width = MaxButtonsPerCategory * SubButtonSize + (MaxButtonsPerCategory - 1) * SubButtonSpacing;
        // The row is centred on x = 0. With an event button 316 wide and entries of 64, the
        // spacing is (316 - 256) / 3 = 20, so the entries stand at -126, -42, 42 and 126.
        return new(-width / 2 + SubButtonSize / 2 + (SubButtonSize + SubButtonSpacing) * index,
            TitleY(NavigationConfig.MenuCategories.IndexOf(category)) - (TitleHeight + SubButtonSize) / 2);
    }

    protected override void LinkButtonAction(NavigationButton newButton) =>
        newButton.OnClick.AddListener(() => Panel.OnNavButtonClicked(newButton.ViewSection));

    protected override void MakeSpaceForEventButton(bool isEventActive)
    {
        // The pattern fails on a missing list as well as on an empty one, so a menu without an
        // event category only gets its origin set.
        if (SpawnedElements.GetValueOrDefault(NavigationSection.Events) is [var title, ..]) title.Object.Active = isEventActive;
        // Lowering by EventRowHeight brings the event title, which TitleY puts that much above the
        // origin, to where the first row stands without an event.
        NavigationOrigin.AnchoredPosition = initialNavigationOriginPosition - new Vector2(0, isEventActive ? EventRowHeight : 0);
    }

    protected override void OnPlayerLoggedOut() => MakeSpaceForEventButton(false);

    /// <summary>The event has the place above the first row.</summary>
    float TitleY(int index) => index == 0 ? EventRowHeight : -RowHeight * (index - 1);
}
