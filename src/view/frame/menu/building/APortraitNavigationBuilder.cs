namespace KestroGames.Varnquist.View.Panels;

/// <summary>
/// Upright, the menu is a grid over the screens. The button that opens it stands in its lower right corner; everything else is counted from there.
/// </summary>
public abstract class APortraitNavigationBuilder : ANavigationBuilder<PortraitNavigationPanel>
{
    const int BarButtons = 4;

    [Bound] protected NavigationButton characterSelectNavigationButtonTemplate = null!;

    /// <summary>From one place of the grid to the next.</summary>
    public Vector2 Grid { get; set; } = new(246, 168);
    /// <summary>The rail between the lowest row and the groups.</summary>
    public float Rail { get; set; } = 26;

    /// <summary>Whether the features stand there before their group is opened.</summary>
    protected abstract bool SetMenuButtonsActive { get; }

    public override void BuildNavigation(PortraitNavigationPanel navigationPanel, NavigationConfig navigationConfig,
        Dictionary<NavigationSection, List<ANavigationElement>> spawnedButtons, RectTransform navigationOrigin)
    {
        base.BuildNavigation(navigationPanel, navigationConfig, spawnedButtons, navigationOrigin);
        var sections = navigationConfig.RootPortraitCategory.SubButtonNavigationSections;
        for (int i = 0; i < sections.Count; i++)
        {
            var button = Spawn(Template(sections[i]), sections[i], BottomButtonPosition(i), active: false);
            button.AssignNewButtonData(NavigationDataConfigurator.GetNavigationButtonData(sections[i]));
            LinkButtonAction(button);
            Panel.BottomButtons.Add(button);
        }
    }

    /// <summary>The bar that is seen while the menu is closed. It gets its sections later.</summary>
    public List<NavigationButton> BuildBottomButtons(RectTransform parent)
    {
        var buttons = new List<NavigationButton>();
        for (int i = 0; i < BarButtons; i++)
        {
            var button = Templates.Instantiate(GetTemplate(NavigationSection.None, forceTemplateWithTimer: true), parent);
            button.Object.Name = "BottomButton" + i;
            button.Rect.AnchoredPosition = BottomButtonPosition(i);
            buttons.Add(button);
        }
        return buttons;
    }

    /// <summary>Whatever the button did before, it now closes the menu and leads to its section.</summary>
    public virtual void Link(NavigationButton button) => LinkButtonAction(button);

    protected override void LinkButtonAction(NavigationButton newButton)
    {
        newButton.OnClick.RemoveAllListeners(templateToo: true);
        newButton.OnClick.AddListener(() =>
        {
            Panel.CloseMenu();
            Panel.OnNavButtonClicked(newButton.ViewSection);
        });
    }

    protected override NavigationButton SpawnSubButton(NavigationCategory category, int index)
    {
        var section = category.SubButtonNavigationSections[index];
        return Spawn(Template(section), section, default, SetMenuButtonsActive);
    }

    /// <summary>To the left of their group; the last one is next to it.</summary>
    protected override Vector2 SubButtonPosition(NavigationCategory category, int index) =>
        CategoryPosition(NavigationConfig.MenuCategories.IndexOf(category)) - new Vector2(Grid.X * (category.SubButtonNavigationSections.Count - index), 0);

    /// <summary>The first group stands highest.</summary>
    protected Vector2 CategoryPosition(int index) => new(0, Rail + Grid.Y * (NavigationConfig.MenuCategories.Count - index));

    Vector2 BottomButtonPosition(int index) => new(-Grid.X * (index + 1), 0);

    NavigationButton Template(NavigationSection section) =>
        section == NavigationSection.CharacterSelect ? characterSelectNavigationButtonTemplate : GetTemplate(section);

    protected override void MakeSpaceForEventButton(bool isEventActive) { }
    protected override void OnPlayerLoggedOut() { }
}
