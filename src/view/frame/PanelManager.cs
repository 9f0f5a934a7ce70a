namespace KestroGames.Varnquist.View.Panels;

/// <summary>Owns the panels around the screens. Everybody reaches them through the single instance, and tests both for presence.</summary>
public sealed class PanelManager : SingletonBehaviour<PanelManager>
{
    [Bound] SceneObject menu = null!;

    APanel[] panels = [];
    bool navigationEnabled, registrationMode, eventsRegistered;

    /// <summary>Set before <see cref="SetUpPanels"/>.</summary>
    public GameModel GameModel { get => field ?? GameModelManager.CurrentGameModel; set; }

    public FramePanel? FramePanel => Panel<FramePanel>();
    public HUDPanel? HUDPanel => Panel<HUDPanel>();
    public ANavigationPanel? NavigationPanel => Panel<ANavigationPanel>();
    public TVPanel? TVPanel => Panel<TVPanel>();
    public TabPanel? TabPanel => Panel<TabPanel>();
    public ChatPanel? ChatPanel => Panel<ChatPanel>();

    /// <summary>The scene's panel of that class, or none.</summary>
    public T? Panel<T>() where T : APanel => Array.Find(panels, p => p is T) as T;

    protected override void OnStart()
    {
        EventBus.Instance.OnPlayerSwitchedEvent += PlayerSwitched;
        EventBus.Instance.OnPostLogoutEvent += UnregisterLoginDependentPanelEvents;
    }

    /// <summary>Once, after the scene was loaded.</summary>
    public void SetUpPanels()
    {
        panels = Main.Root.GetAllBelow<APanel>(inactiveToo: true).ToArray();
        foreach (var panel in panels) panel.GameModel = GameModel;
        foreach (var panel in panels) panel.Initialize();
        ChatPanel?.RegisterInputEvents();
        foreach (var panel in panels.Where(p => !p.FollowsLogin)) panel.RegisterEvents();
        foreach (var panel in panels.Where(p => p.OpensWithScene)) panel.OpenPanel();
        NavigationEnabled = navigationEnabled;
        LocaProvider.LanguageChanged += LocaChanged;
    }

    /// <summary>Around each login. A second call changes nothing.</summary>
    public void RegisterLoginDependentPanelEvents()
    {
        if (eventsRegistered) return;
        eventsRegistered = true;
        foreach (var panel in panels.Where(p => p.FollowsLogin)) panel.RegisterEvents();
    }

    public void UnregisterLoginDependentPanelEvents()
    {
        if (!eventsRegistered) return;
        eventsRegistered = false;
        foreach (var panel in panels.Where(p => p.FollowsLogin)) panel.UnregisterEvents();
    }

    /// <summary>The player can move about in the game.</summary>
    public bool NavigationEnabled
    {
        get => navigationEnabled;
        set
        {
            navigationEnabled = value;
            bool allowed = GameModel.Server.AllowsGameplay;
            foreach (var panel in panels) panel.OnNavigationEnabled(value, allowed);
        }
    }

    /// <summary>A new character is being made.</summary>
    public bool RegistrationMode
    {
        get => registrationMode;
        set
        {
            registrationMode = value;
            // The steps of the registration take its place.
            menu.Active = !value;
            foreach (var panel in panels) panel.OnRegistrationMode(value);
        }
    }

    public void PlayerSwitched(Player? player) => NavigationEnabled = player != null;

    public void LocaChanged()
    {
        foreach (var panel in panels) panel.Localize();
        ItemCompareMenu.OnLocaChanged();
    }

    protected override void OnDestroyed() => UnregisterPanelManager();

    /// <summary>Ends everything that the panels follow; a second call changes nothing.</summary>
    public void UnregisterPanelManager()
    {
        LocaProvider.LanguageChanged -= LocaChanged;
        EventBus.Instance.OnPlayerSwitchedEvent -= PlayerSwitched;
        EventBus.Instance.OnPostLogoutEvent -= UnregisterLoginDependentPanelEvents;
        ChatPanel?.UnregisterInputEvents();
        UnregisterLoginDependentPanelEvents();
        foreach (var panel in panels.Where(p => !p.FollowsLogin)) panel.UnregisterEvents();
    }
}
