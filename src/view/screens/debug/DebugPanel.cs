namespace KestroGames.Varnquist.View.Panels;

/// <summary>The developers' panel: what the client is busy with, and on test worlds a bar of cheats.</summary>
public sealed class DebugPanel : APanel
{
    const string MenuKey = "debugmenu";
    const int LongestHistory = 21;

    static readonly List<string> resourceList = [];

    [Bound] SceneObject infoTexts = null!;
    [Bound] KestroText debugInfoText = null!;
    [Bound] KestroText screenInfoText = null!;
    [Bound] KestroText ssoInfoText = null!;
    [Bound] DebugButtons debugButtons = null!;

    bool debugRaycasts;

    public static DebugPanel? Instance => PanelManager.Instance?.Panel<DebugPanel>();
    public static bool IsEnabled => Instance is { IsActive: true };

    /// <summary>Each round waits until the panel continues the fight.</summary>
    public static bool StepByStepFights { get; set; }

    /// <summary>Without the panel nobody could continue them.</summary>
    public static bool HoldsFights => StepByStepFights && IsEnabled;

    /// <summary>Developers may do without celebrations; on live worlds it changes nothing.</summary>
    public static bool LessPopups { get; set; }

    /// <summary>The smith's sums are written down, and stand in place of the screens.</summary>
    public static bool ShowResourceHistory { get; set; }

    public static IReadOnlyList<string> ResourceList => resourceList;

    public bool IsActive
    {
        get => infoTexts.Active;
        set
        {
            infoTexts.Active = value;
            debugButtons.Object.Active = value && ShowDebugButtons;
        }
    }

#if DEBUG
    static bool CanToggleDebugMenu => true;
#else
    static bool CanToggleDebugMenu => AppParameters.HasParam(MenuKey);
#endif

    bool ShowDebugButtons => GameModel.Server.IsDev || GameModel.Server.IsTest || BetaHelper.IsInternalBeta;

    public static bool HidesPopups(GameModel model) => LessPopups && !model.Server.IsLive;

    /// <summary>Shows or hides it, also for the next start.</summary>
    public void Toggle()
    {
        IsActive = !IsActive;
        Preferences.SetInt(MenuKey, IsActive ? 1 : 0);
        Preferences.Save();
    }

    /// <summary>After a login: another world may allow other things.</summary>
    public void UpdateVisibilities() => IsActive = IsActive;

    public static void AddResourceHistory(GameModel gameModel, ResourceHistoryMode mode, int metal, int arcane, bool dontAddIfEqual)
    {
        var owned = gameModel.Ressources;
        string line = mode switch
        {
            ResourceHistoryMode.ShowPredictedSubtraction => $"(-) {Amounts(metal, arcane)}".MakeRed() + Prediction(-1),
            ResourceHistoryMode.ShowPredictedAddition => $"(+) {Amounts(metal, arcane)}".MakeGreen() + Prediction(1),
            _ => Amounts(owned.Metal, owned.Arcane),
        };
        if (dontAddIfEqual && resourceList.LastOrDefault() == line) return;
        if (resourceList.Count == LongestHistory) resourceList.RemoveAt(0);
        resourceList.Add(line);

        string Prediction(int sign) => " -> " + $"client prediction: {Amounts(owned.Metal + sign * metal, owned.Arcane + sign * arcane)}".MakeYellow();

        static string Amounts(long metal, long arcane) => $"{ResourceLocaHelper.LocalizeMetal(metal)}, {ResourceLocaHelper.LocalizeArcane(arcane)}";
    }

    public override void Initialize()
    {
        debugRaycasts = AppParameters.HasParam("debugraycasts");
        IsActive = Preferences.GetInt(MenuKey) == 1;
        ssoInfoText.Text = DebugReports.SignOn();
    }

    public override void RegisterEvents() => GameModel.Ressources.Register(OnResourcesChanged);

    public override void UnregisterEvents() => GameModel.Ressources.Unregister(OnResourcesChanged);

    protected override void OnUpdate()
    {
        if (Input.WentUp(Key.F2)) IsActive = !IsActive && CanToggleDebugMenu;
        if (!IsActive) return;
        if (ShowResourceHistory)
        {
            screenInfoText.Text = string.Join('\n', resourceList.Prepend("Resource History:"));
            return;
        }
        if (debugRaycasts && Pointer.Held()) DebugRaycasts();
        debugInfoText.Text = DebugReports.Loads();
        screenInfoText.Text = DebugReports.Screens(GameModel);
    }

    void OnResourcesChanged()
    {
        if (ShowResourceHistory) AddResourceHistory(GameModel, ResourceHistoryMode.ShowCurrentState, 0, 0, dontAddIfEqual: true);
    }

    /// <summary>Tells the log what lies under the pointer.</summary>
    static void DebugRaycasts()
    {
        var screens = ScreenManager.ScreenContainer.Object.GetAbove<Canvas>();
        foreach (var hit in Pointer.HitsAt(Pointer.Position))
        {
            string layer = hit.GetAbove<Canvas>() == screens ? "Screen" : "UI";
            if (Input.WentDown(Key.LeftShift)) Log.Info($"{layer} Hit: {hit.Name}");
            if (hit.Get<Graphic>() is { HitTarget: true }) Log.Warning($"{layer} Hit RT: {hit.Name}");
        }
        if (Input.Selected is { } selected) Log.Info($"Selected GO: {selected.Name}");
    }

    static void Forget()
    {
        LessPopups = StepByStepFights = ShowResourceHistory = false;
        resourceList.Clear();
    }
}
