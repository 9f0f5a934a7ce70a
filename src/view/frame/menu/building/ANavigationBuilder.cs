/*
 * Builds the menu from a configuration and keeps its elements bound to shared navigation data. The
 * plain base class offers the opening and closing of groups, which do nothing unless a layout
 * overrides them. The generic one spawns a button for each category, then its sub-buttons, and
 * leaves positions, clicks and templates to abstract methods. Elements go into a dictionary owned
 * by the caller, keyed by the group's section. BuildNavigation also subscribes to event state and
 * player changes, and OnDestroyed ends both.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>Lays the menu out, and knows how its groups open and close.</summary>
public abstract class ANavigationBuilder : Component
{
    // Groups that are always open, or never, leave these as they are.
    public virtual void OpenCategory(NavigationCategory category, NavigationSection currentNavCategory, NavigationSection currentSection) { }
    public virtual void CloseCategory(NavigationCategory category, NavigationSection currentSection, bool forceClose) { }
    public virtual void LimitOpenCategories(int limit, NavigationSection currentNavSection) { }

    /// <summary>
    /// A toggle never forces the closing, so a layout can tell it from a forced one.
    /// </summary>
    public void ToggleCategory(NavigationCategory category, NavigationSection currentNavCategory, NavigationSection currentSection)
    {
        if (category.IsOpen) CloseCategory(category, currentSection, forceClose: false);
        else OpenCategory(category, currentNavCategory, currentSection);
    }
}

/// <summary>What all layouts share: spawning the elements of a configuration from their templates and binding them to their data.</summary>
public abstract class ANavigationBuilder<T> : ANavigationBuilder where T : ANavigationPanel
{
    [Bound] protected NavigationButton navigationButtonPrototypeTemplate = null!;
    [Bound] protected NavigationButton navigationButtonWithProgressbarTemplate = null!;
    [Bound] protected CategoryNavigationButton eventNavigationButtonTemplate = null!;

    Dictionary<NavigationSection, List<ANavigationElement>> spawnedElements = [];
    /// <summary>
    /// Gives OnDestroyed something to unsubscribe from if BuildNavigation has never run.
    /// </summary>
    ANavigationButtonData eventData = NavigationButtonData.Empty;

    public NavigationConfig NavigationConfig { get; private set; } = null!;
    protected T Panel { get; private set; } = null!;
    protected RectTransform NavigationOrigin { get; private set; } = null!;
    protected IReadOnlyDictionary<NavigationSection, List<ANavigationElement>> SpawnedElements => spawnedElements;

    public virtual void BuildNavigation(T navigationPanel, NavigationConfig navigationConfig,
        Dictionary<NavigationSection, List<ANavigationElement>> spawnedButtons, RectTransform navigationOrigin)
    {
        // Reset, then configuration, then spawning: GetTemplate already asks for a section's data
        // during the loop, to see whether it has timers.
        NavigationDataConfigurator.ResetNavigationData();
        NavigationDataConfigurator.NavigationConfig = navigationConfig;
        // The panel's own dictionary is filled, not a copy, so what is added here is what the
        // panel walks through.
        spawnedElements = spawnedButtons;
        NavigationConfig = navigationConfig;
        Panel = navigationPanel;
        NavigationOrigin = navigationOrigin;
        for (int i = 0; i < navigationConfig.MenuCategories.Count; i++)
        {
            var category = navigationConfig.MenuCategories[i];
            // The override has to register the group with AddCategory, because CreateSubButtons
            // looks up its list by section and would throw if it were missing.
            CreateCategoryButton(category, i);
            // The entries of the classic menu take turns instead.
            if (category.NavigationSection <= NavigationSection.TravelingDungeon) CreateSubButtons(category);
        }
        eventData = NavigationDataConfigurator.GetNavigationButtonData(NavigationSection.Events);
        // Subscribed after the loop, so a state change can't ask a layout to make space among
        // buttons not yet spawned.
        eventData.StateChanged += MakeSpaceForEventButton;
        EventBus.Instance.OnPlayerSwitchedEvent += OnPlayerSwitched;
        // Binding waits until all groups and their sub-buttons are in the dictionary, so one pass
        // reaches every element in it.
        foreach (var elements in spawnedElements.Values) NavigationDataConfigurator.AssignNavigationButtonData(elements);
    }

    protected abstract void CreateCategoryButton(NavigationCategory category, int index);
    protected abstract void LinkButtonAction(NavigationButton newButton);
    protected abstract void MakeSpaceForEventButton(bool isEventActive);
    protected abstract void OnPlayerLoggedOut();

    /// <summary>Null in layouts without such buttons.</summary>
    protected abstract NavigationButton? SpawnSubButton(NavigationCategory category, int index);

    /// <summary>Relative to the origin.</summary>
    protected abstract Vector2 SubButtonPosition(NavigationCategory category, int index);

    void CreateSubButtons(NavigationCategory category)
    {
        for (int i = 0; i < category.SubButtonNavigationSections.Count; i++)
        {
            // A layout that returns null gets no sub-button here, and neither position nor click
            // is asked for.
            if (SpawnSubButton(category, i) is not { } button) continue;
            button.Rect.AnchoredPosition = SubButtonPosition(category, i);
            // Appended behind the group's own elements, which keeps the group's element first in
            // the list.
            spawnedElements[category.NavigationSection].Add(button);
            LinkButtonAction(button);
        }
    }

    /// <summary>A copy of a template below the origin.</summary>
    protected TElement Spawn<TElement>(TElement template, NavigationSection section, Vector2 position, bool active = true) where TElement : ANavigationElement
    {
        var element = Templates.Instantiate(template, NavigationOrigin);
        element.Object.Name = section.ToString();
        element.Rect.AnchoredPosition = position;
        // Set before the active flag, so an element that is switched on here already knows its
        // section.
        element.NavigationSection = section;
        element.Object.Active = active;
        return element;
    }

    /// <summary>The first element of a group stands for the group itself.</summary>
    protected void AddCategory(NavigationCategory category, params List<ANavigationElement> elements) =>
        spawnedElements.Add(category.NavigationSection, elements);

    /// <summary>
    /// A section with at least one timer gets the template with the progress bar. Forcing it suits
    /// buttons whose section is not known yet and may turn out to have timers.
    /// </summary>
    protected NavigationButton GetTemplate(NavigationSection section, bool forceTemplateWithTimer = false) =>
        forceTemplateWithTimer || NavigationDataConfigurator.GetNavigationButtonData(section).Timers.Count > 0
            ? navigationButtonWithProgressbarTemplate
            : navigationButtonPrototypeTemplate;

    /// <summary>
    /// An event counts as active as long as it overrides the section of the events button.
    /// </summary>
    void MakeSpaceForEventButton() => MakeSpaceForEventButton(eventData.EventOverrideSection != NavigationSection.None);

    void OnPlayerSwitched(Player? player)
    {
        // Only a switch to no player matters here; changing from one player to another leaves the
        // layout alone.
        if (player == null) OnPlayerLoggedOut();
    }

    protected override void OnDestroyed()
    {
        // Both publishers hold a reference to this builder, and would go on calling it after its
        // destruction.
        eventData.StateChanged -= MakeSpaceForEventButton;
        EventBus.Instance.OnPlayerSwitchedEvent -= OnPlayerSwitched;
    }
}
