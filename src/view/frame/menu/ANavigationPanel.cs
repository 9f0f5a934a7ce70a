namespace KestroGames.Varnquist.View.Panels;

/// <summary>
/// The navigation menu: one element for every feature, in groups, and the place where the player is. How it is laid out is the builder's matter.
/// </summary>
public abstract class ANavigationPanel : APanel
{
    /// <summary>Needed by nobody in particular: they work before a character is in the game.</summary>
    static readonly HashSet<NavigationSection> nonGameButtons =
    [
        NavigationSection.Options, NavigationSection.Chat, NavigationSection.Support, NavigationSection.CharacterSelect, NavigationSection.Survey,
        NavigationSection.Twitch,
    ];

    [Bound] protected NavigationConfig navigationDefault = null!;
    [Bound] protected NavigationConfig navigationClassic = null!;
    [Bound] protected RectTransform navigationOrigin = null!;
    [Bound] protected KestroButton? openBetaBanner;
    [Bound] LoginStateComponent? loginState;
    [Bound] List<NavigationButton> nonNavMenuNavigationButtons = [];

    readonly Dictionary<NavigationSection, List<ANavigationElement>> spawnedElements = [];
    NavigationSection currentNavSection, currentNavCategory;
    /// <summary>What is lit: an event may be over when the player leaves it.</summary>
    (NavigationSection Category, NavigationSection Section) highlighted;
    bool gameNavigationActive, isForbidden;

    /// <summary>A screen that wants to ask before the player leaves it does so and says true. The argument goes on with what the player wanted.</summary>
    public static Func<Action, bool>? AskBeforeLeaving { get; set; }

    public abstract ANavigationBuilder NavigationBuilder { get; }

    /// <summary>The elements of each group; its own comes first.</summary>
    public IReadOnlyDictionary<NavigationSection, List<ANavigationElement>> SpawnedElements => spawnedElements;
    protected Dictionary<NavigationSection, List<ANavigationElement>> ElementTable => spawnedElements;

    public IReadOnlyList<NavigationButton> NonNavMenuNavigationButtons => nonNavMenuNavigationButtons;

    /// <summary>The buttons at the foot of the open menu, upright.</summary>
    public List<NavigationButton> BottomButtons { get; } = [];

    public NavigationConfig NavigationDefault => navigationDefault;
    public NavigationConfig NavigationConfig => Layout == MenuLayout.Classic ? navigationClassic : navigationDefault;
    protected MenuLayout Layout => GameModel.Settings.SelectedMenuLayout;

    public LoginStateComponent? LoginState { get => loginState; set => loginState = value; }

    /// <summary>Seconds until another character of the account has finished; -1 without one.</summary>
    public int OtherAccountActionTimer => PlayerHelper.GetLowestOtherAccountActionTimer(GameModel);

    /// <summary>The world has not started yet.</summary>
    public virtual bool NotAvailableTooltipEnabled
    {
        get => PanelManager.Instance?.FramePanel?.NotAvailableTooltipEnabled == true;
        set
        {
            if (PanelManager.Instance?.FramePanel is { } frame) frame.NotAvailableTooltipEnabled = value;
        }
    }

    public override bool OpensWithScene => true;

    /// <summary>Somebody is in the game and may move about in it.</summary>
    public bool GameNavigationActive
    {
        get => gameNavigationActive;
        set
        {
            gameNavigationActive = value;
            UpdateGameNavigationButtonsActiveState();
            if (!value)
            {
                CloseAllOpenedCategories();
                AppTitle.SetTitle(AppTitle.GameTitle);
            }
            loginState?.SetLoggedIn(value);
        }
    }

    /// <summary>The section of the open screen. A screen without one leaves the menu as it is.</summary>
    public virtual NavigationSection CurrentNavSection
    {
        get => currentNavSection;
        set
        {
            if (value == NavigationSection.None || NotAvailableTooltipEnabled) return;
            bool found = HighlightCurrentNavSection(value);
            // Without a hero nothing in the groups can be opened.
            if (value == NavigationSection.CharacterSelect || !gameNavigationActive) CloseAllOpenedCategories();
            else if (!found) NavigationBuilder.LimitOpenCategories(1, currentNavSection);
            currentNavSection = value;
        }
    }

    public override void OnNavigationEnabled(bool enabled, bool allowed)
    {
        NotAvailableTooltipEnabled = enabled && !allowed;
        GameNavigationActive = enabled && allowed;
    }

    /// <summary>The menu lies over the screens. Beside them it is never in the way.</summary>
    public virtual bool MenuOpen { get => false; set { } }

    /// <summary>A client that must be renewed leads nowhere.</summary>
    public virtual void AllowNavigation(bool isActive)
    {
        isForbidden = !isActive;
        UpdateGameNavigationButtonsActiveState();
    }

    /// <summary>What opens the menu, where it can be closed.</summary>
    public virtual void ShowMenuButton(bool isShown) { }

    public override void OpenPanel()
    {
        if (loginState is { } state)
        {
            state.Setup(GameModel);
            ContentManager.LoadContent<FlagSprites>(state.UpdateServerValues);
        }
        if (openBetaBanner != null) openBetaBanner.Object.Active = BetaHelper.IsBeta;
    }

    public override void RegisterEvents() => GameModel.Players.Own.Register(OnPlayerModelChanged);
    public override void UnregisterEvents() => GameModel.Players.Own.Unregister(OnPlayerModelChanged);

    void OnPlayerModelChanged()
    {
        if (loginState == null) return;
        loginState.Object.Active = true;
        loginState.UpdateServerValues();
    }

    protected void LocalizeTitles()
    {
        foreach (var elements in spawnedElements.Values) elements[0].SetTitleText();
    }

    // ---- clicks

    /// <summary>Every click on an entry ends here.</summary>
    public void OnNavButtonClicked(NavigationSection section)
    {
        if (AskBeforeLeaving?.Invoke(() => OnNavButtonClicked(section)) == true) return;
        ScreenManager.CleanupAction?.Invoke();
        if (ConsoleController.Instance is { IsShown: true } chat)
        {
            chat.Hide();
            // A notice that came below the chat has not been seen yet.
            if (ScreenManager.IsPortrait && OpeningRequests.IsNoticeOpen) return;
        }
        // What was held back while the player stayed on a screen counts now. In the chat he is still there.
        if (section != NavigationSection.Chat)
            foreach (string held in (string[])["ownplayersave", "achievement", "resources", "unlockfeature"])
                GameModel.PostponedResponses.RemovePostponedMessageType(held, handlePostponedMessages: true);
        NavigationViewHelper.OpenFeature(section);
    }

    // ---- groups

    public void OpenCategory(NavigationCategory category) => NavigationBuilder.OpenCategory(category, currentNavCategory, currentNavSection);
    public void CloseCategory(NavigationCategory category, bool forceClose) => NavigationBuilder.CloseCategory(category, currentNavSection, forceClose);

    /// <param name="tryScrollToBuilding">The town shows where the group's features are.</param>
    public void ToggleCategory(NavigationCategory category, bool tryScrollToBuilding)
    {
        NavigationBuilder.ToggleCategory(category, currentNavCategory, currentNavSection);
        if (tryScrollToBuilding) new ScrollToTownBuildingCommand(category.NavigationSection).Execute();
    }

    /// <summary>All but the one where the player is.</summary>
    public void CloseAllOpenedCategories()
    {
        foreach (var category in NavigationConfig.MenuCategories.Where(c => c.NavigationSection != currentNavCategory))
            CloseCategory(category, forceClose: false);
    }

    /// <summary>The feature that counts as a group's first: the last of its list that is open.</summary>
    public static NavigationSection GetFirstUnlocked(NavigationCategory category) =>
        category.SubButtonNavigationSections.FindLast(section => NavigationDataConfigurator.GetNavigationButtonData(section).UnlockConditions.AreAllTrue());

    // ---- where the player is

    public bool HighlightCurrentNavSection(NavigationSection value)
    {
        DeselectHighlighted();
        currentNavCategory = NavigationConfig.GetNavigationCategory(value).NavigationSection;
        return HighlightCategory(value);
    }

    /// <summary>False when the menu has no group for it, and for the event that runs: its button belongs to none.</summary>
    public bool HighlightCategory(NavigationSection value)
    {
        bool isEvent = IsCurrentEventSection(currentNavCategory);
        highlighted = isEvent ? (NavigationSection.Events, NavigationSection.Events) : (currentNavCategory, value);
        if (!Select(highlighted, true) || isEvent) return false;
        if (NavigationConfig.MenuCategories.Find(category => category.NavigationSection == currentNavCategory) is { } own) OpenCategory(own);
        return true;
    }

    public void DeselectHighlighted() => Select(highlighted, false);

    public static bool IsCurrentEventSection(NavigationSection navCategory) =>
        navCategory != NavigationSection.None
            && navCategory == NavigationDataConfigurator.GetNavigationButtonData(NavigationSection.Events).EventOverrideSection;

    /// <summary>Marks a group's own element and the one of the section in it.</summary>
    bool Select((NavigationSection Category, NavigationSection Section) place, bool selected)
    {
        if (!spawnedElements.TryGetValue(place.Category, out var elements)) return false;
        elements[0].SetSelected(selected);
        elements.Skip(1).FirstOrDefault(element => element.NavigationSection == place.Section)?.SetSelected(selected);
        return true;
    }

    void UpdateGameNavigationButtonsActiveState()
    {
        foreach (var element in spawnedElements.Values.SelectMany(elements => elements).Concat(nonNavMenuNavigationButtons))
            element.SetButtonForceBlocked(IsBlocked(element.NavigationSection));
    }

    /// <summary>Who is in trouble with the game can still pay for it.</summary>
    protected bool IsBlocked(NavigationSection section) => isForbidden || (!gameNavigationActive && !nonGameButtons.Contains(section)
        && !(section == NavigationSection.LegacyMushroomDealer && GameModel.IsLoggedIntoCharacter()));

    static void Forget() => AskBeforeLeaving = null;
}
