/*
 * Runs the upright menu and the bar that replaces it while it is closed. OpenPanel picks a builder
 * by layout, lets it spawn the elements, then wires the root button and the bar and ends with the
 * menu closed. From then on the root button toggles the menu, and the active flag of the panel's
 * own object is the only record of whether it is open. OpenMenu and CloseMenu swap the menu's
 * bottom buttons with the bar. Setting CurrentNavSection makes the bar follow the section's
 * category.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The menu of the upright layout lies over the screens while it is open; its own object is active exactly then. Else a bar below the screens
/// shows the features around the present one.</summary>
public sealed class PortraitNavigationPanel : ANavigationPanel
{
    [Bound] KestroButton closeBackground = null!;
    [Bound] SceneObject categoryBackground = null!;
    [Bound] NavigationButton rootNavigationButton = null!;
    [Bound] NavigationCategoryBar bottomButtonsBar = null!;
    [Bound] PortraitNavigationBuilder portraitNavigationBuilder = null!;
    [Bound] CompactPortraitNavigationBuilder compactPortraitNavigationBuilder = null!;
    [Bound] ClassicPortraitNavigationBuilder classicPortraitNavigationBuilder = null!;

    APortraitNavigationBuilder? activeNavigationBuilder;

    /// <summary>
    /// Before OpenPanel has chosen a builder, callers get the default one instead of null.
    /// </summary>
    public override ANavigationBuilder NavigationBuilder => activeNavigationBuilder ?? portraitNavigationBuilder;

    static bool IsLoggedIn => GameModelManager.CurrentGameModel.Server.IsConnected;

    public override bool MenuOpen
    {
        get => Object.Active;
        set
        {
            if (value) OpenMenu();
            else CloseMenu();
        }
    }

    public override NavigationSection CurrentNavSection
    {
        get => base.CurrentNavSection;
        set
        {
            // The bar works from the value passed in, so it does not depend on the base having
            // stored the section yet.
            ShowCategoryBar(value);
            base.CurrentNavSection = value;
        }
    }

    public override void OpenPanel()
    {
        base.OpenPanel();
        activeNavigationBuilder = Layout switch
        {
            MenuLayout.Compact => compactPortraitNavigationBuilder,
            MenuLayout.Classic => classicPortraitNavigationBuilder,
            _ => portraitNavigationBuilder,
        };
        // Must run before the root button and the bar are set up: it resets the shared navigation
        // data and hands over the configuration, so data fetched earlier would belong to the state
        // before the reset.
        activeNavigationBuilder.BuildNavigation(this, NavigationConfig, ElementTable, navigationOrigin);
        rootNavigationButton.AssignNewButtonData(NavigationDataConfigurator.GetNavigationButtonData(NavigationSection.Root));
        rootNavigationButton.OnClick.AddListener(ToggleMenu);
        bottomButtonsBar.Init(activeNavigationBuilder.BuildBottomButtons(bottomButtonsBar.Rect), activeNavigationBuilder, reverseOrdered: true, IsBlocked);
        closeBackground.Click.AddListener(CloseMenu);
        categoryBackground.Active = Layout == MenuLayout.Default;
        if (LocaProvider.IsLocaAvailable) Localize();
        CloseMenu();
    }

    public override void ClosePanel() => CloseMenu();

    public override void Localize()
    {
        base.Localize();
        LocalizeTitles();
        // The root button is not among the spawned elements or the bottom buttons, so it has to be
        // added to get its title.
        foreach (var button in SpawnedElements.Values.SelectMany(elements => elements).Concat(BottomButtons).Append(rootNavigationButton))
            button.SetTitleText();
        bottomButtonsBar.Localize();
    }

    public override void OnNavigationEnabled(bool enabled, bool allowed)
    {
        base.OnNavigationEnabled(enabled, allowed);
        bottomButtonsBar.UpdateBlocked();
        rootNavigationButton.OnStateChanged();
    }

    public override void AllowNavigation(bool isActive)
    {
        base.AllowNavigation(isActive);
        ShowMenuButton(isActive);
        bottomButtonsBar.UpdateBlocked();
        // Navigation that is no longer allowed must not leave an open menu over the screen.
        if (!isActive) CloseMenu();
    }

    public override void ShowMenuButton(bool isShown) => rootNavigationButton.Object.Active = isShown;

    void ToggleMenu()
    {
        // The console, the context menu and the item comparison are closed on both ways, and also
        // when the question before leaving kept the menu from opening.
        MenuOpen = !MenuOpen;
        ConsoleController.Instance?.Hide();
        KestroContextMenu.Close();
        ItemCompareMenu.Close();
    }

    void OpenMenu()
    {
        // OpenMenu hands itself over as the action to take up again, and an answer of true stops
        // this attempt. Without a handler the menu opens at once.
        if (MenuOpen || AskBeforeLeaving?.Invoke(OpenMenu) == true) return;
        Object.Active = true;
        rootNavigationButton.SetSelected(true);
        ShowBottomButtons(true);
    }

    public void CloseMenu()
    {
        // A closed menu returns here, so callers may close it at any time without checking first.
        if (!MenuOpen) return;
        CloseAllOpenedCategories();
        rootNavigationButton.SetSelected(false);
        ShowBottomButtons(false);
        // Comes last, because this turns MenuOpen false; the groups are folded while the menu
        // still counts as open.
        Object.Active = false;
    }

    /// <summary>Either those of the menu, or the bar.</summary>
    void ShowBottomButtons(bool ofMenu)
    {
        bottomButtonsBar.Object.Active = !ofMenu;
        foreach (var button in BottomButtons)
        {
            button.Object.Active = ofMenu;
            // Only buttons that come into view are refreshed; hidden ones catch up the next time
            // the menu opens.
            if (ofMenu) button.OnStateChanged();
        }
    }

    void ShowCategoryBar(NavigationSection section)
    {
        // No section means no change: the bar keeps its category and highlight.
        if (section == NavigationSection.None) return;
        // The town is the one section whose bar depends on the login; without a connection it is
        // hidden.
        bool isShown = section != NavigationSection.Town || IsLoggedIn;
        bottomButtonsBar.Object.Active = isShown && !MenuOpen;
        if (!isShown) return;
        bottomButtonsBar.DisplayCategory(NavigationConfig.GetNavigationCategory(section));
        bottomButtonsBar.Highlight(section);
    }
}
