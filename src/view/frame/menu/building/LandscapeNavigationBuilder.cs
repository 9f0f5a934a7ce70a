namespace KestroGames.Varnquist.View.Panels;

/// <summary>A column of groups. The entries of an open one stand in a row below it and push down what follows.</summary>
public sealed class LandscapeNavigationBuilder : ANavigationBuilder<LandscapeNavigationPanel>
{
    const int MostOpen = 2;
    const double GlideSeconds = 0.16;

    [Bound] CategoryNavigationButton categoryPrototypeTemplate = null!;

    readonly List<NavigationCategory> currentlyOpenCategories = [];
    bool hasEvent;

    /// <summary>From one group to the next. With an event and two open groups, all of them still end above the small buttons at the foot.</summary>
    public float CategorySpacing { get; set; } = 104;
    /// <summary>What an open group needs for its entries.</summary>
    public float CategorySpace { get; set; } = 88;
    /// <summary>From a group down to its entries.</summary>
    public float SubButtonDrop { get; set; } = 97;
    /// <summary>Entries are this large unless their row would get wider than <see cref="RowWidth"/>.</summary>
    public float SubButtonSize { get; set; } = 80;
    public float RowWidth { get; set; } = 252;
    public float SpaceBetweenButtons { get; set; } = 4;

    protected override void CreateCategoryButton(NavigationCategory category, int index)
    {
        bool isEvent = category.NavigationSection == NavigationSection.Events;
        var button = Spawn(isEvent ? eventNavigationButtonTemplate : categoryPrototypeTemplate, category.NavigationSection,
            new(0, CategoryY(index)), active: !isEvent);
        AddCategory(category, button);
        if (isEvent) LinkButtonAction(button);
        else button.OnClick.AddListener(() => Panel.ToggleCategory(category, tryScrollToBuilding: true));
        category.CategoryNavigationButton = button;
    }

    /// <summary>Hidden until their group opens; the last of the list stands first.</summary>
    protected override NavigationButton SpawnSubButton(NavigationCategory category, int index)
    {
        var section = category.SubButtonNavigationSections[^(index + 1)];
        var button = Spawn(GetTemplate(section), section, default, active: false);
        button.Rect.SetSize(new Vector2(EntrySize(category)));
        return button;
    }

    protected override Vector2 SubButtonPosition(NavigationCategory category, int index)
    {
        float step = EntrySize(category) + SpaceBetweenButtons;
        return new(step * (index - 0.5f * (category.SubButtonNavigationSections.Count - 1)),
            CategoryY(NavigationConfig.MenuCategories.IndexOf(category)) - SubButtonDrop);
    }

    protected override void LinkButtonAction(NavigationButton newButton) =>
        newButton.OnClick.AddListener(() => Panel.OnNavButtonClicked(newButton.ViewSection));

    public override void OpenCategory(NavigationCategory category, NavigationSection currentNavCategory, NavigationSection currentSection)
    {
        if (category.IsOpen || !SpawnedElements.ContainsKey(category.NavigationSection)) return;
        category.IsOpen = true;
        currentlyOpenCategories.Add(category);
        bool hasLittleSpace = currentNavCategory == NavigationSection.Town
            || currentSection is NavigationSection.LegendaryDungeon or NavigationSection.Events or NavigationSection.GuildTournamentRaid
                or NavigationSection.TravelingDungeon;
        ShowSubButtons(category);
        LimitOpenCategories(hasLittleSpace ? 1 : MostOpen, currentSection);
        Arrange();
    }

    public override void CloseCategory(NavigationCategory category, NavigationSection currentSection, bool forceClose)
    {
        if (!category.IsOpen || (!forceClose && currentSection == category.NavigationSection)) return;
        category.IsOpen = false;
        currentlyOpenCategories.Remove(category);
        ShowSubButtons(category);
        Arrange();
    }

    /// <summary>The one opened first closes, unless the player is in it.</summary>
    public override void LimitOpenCategories(int limit, NavigationSection currentNavSection)
    {
        if (currentlyOpenCategories.Count > limit
            && currentlyOpenCategories.Find(category => !category.SubButtonNavigationSections.Contains(currentNavSection)) is { } oldest)
            CloseCategory(oldest, currentNavSection, forceClose: false);
    }

    protected override void MakeSpaceForEventButton(bool isEventActive)
    {
        if (hasEvent == isEventActive) return;
        hasEvent = isEventActive;
        Arrange();
    }

    protected override void OnPlayerLoggedOut() => MakeSpaceForEventButton(false);

    float EntrySize(NavigationCategory category) =>
        MathF.Min(SubButtonSize, (RowWidth + SpaceBetweenButtons) / category.SubButtonNavigationSections.Count - SpaceBetweenButtons);

    void ShowSubButtons(NavigationCategory category)
    {
        category.CategoryNavigationButton?.ToggleBackground(category);
        foreach (var button in SpawnedElements[category.NavigationSection].Skip(1))
        {
            button.Object.Active = category.IsOpen;
            if (category.IsOpen) button.OnStateChanged();
        }
    }

    /// <summary>The event has the place above the others, which make room for it.</summary>
    float CategoryY(int index) => -CategorySpacing * (index - (hasEvent ? 0 : 1))
        - CategorySpace * NavigationConfig.MenuCategories.Take(index).Count(above => above.IsOpen);

    /// <summary>Everything glides to where it belongs now.</summary>
    void Arrange()
    {
        for (int i = 0; i < NavigationConfig.MenuCategories.Count; i++)
        {
            var category = NavigationConfig.MenuCategories[i];
            var elements = SpawnedElements[category.NavigationSection];
            Glide(elements[0], new(0, CategoryY(i)));
            for (int k = 1; k < elements.Count; k++)
                if (category.IsOpen) Glide(elements[k], SubButtonPosition(category, k - 1));
                else elements[k].Rect.AnchoredPosition = SubButtonPosition(category, k - 1);
        }
    }

    static void Glide(ANavigationElement element, Vector2 goal)
    {
        Tween.KillAll(element.Rect);
        if (element.Object.ActiveInHierarchy) element.Rect.MoveAnchoredTo(goal, GlideSeconds);
        else element.Rect.AnchoredPosition = goal;
    }
}
