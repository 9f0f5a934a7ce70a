namespace KestroGames.Varnquist.View.Panels;

/// <summary>Frames every screen: its borders, and the notice of a lost connection.</summary>
public sealed class FramePanel : APanel
{
    [Bound] SceneObject? topBar;
    [Bound] SceneObject connectionError = null!;
    [Bound] SceneObject? notAvailableToolTip;

    public override bool OpensWithScene => true;
    public override bool FollowsLogin => false;

    /// <summary>Says that the world has not started yet.</summary>
    public bool NotAvailableTooltipEnabled
    {
        get => notAvailableToolTip?.Active == true;
        set => Show(notAvailableToolTip, value);
    }

    static ANavigationPanel? Menu => PanelManager.Instance?.NavigationPanel;

    /// <summary>The menu of the upright layout lies open.</summary>
    public bool ButtonPanelVisible
    {
        get => Menu?.MenuOpen == true;
        set
        {
            if (Menu is { } menu) menu.MenuOpen = value;
        }
    }

    public override void OpenPanel()
    {
        NotAvailableTooltipEnabled = false;
        ShowConnectionError(false);
    }

    /// <summary>What could not be reached may have been left for good.</summary>
    public override void OnNavigationEnabled(bool enabled, bool allowed) => ShowConnectionError(false);

    /// <summary>In landscape the steps stand in the column alone, and the pictures reach the top.</summary>
    public override void OnRegistrationMode(bool on) => Show(topBar, !on || ScreenManager.IsPortrait);

    public bool ConnectionErrorShown => connectionError.Active == true;

    public void ShowConnectionError(bool show) => Show(connectionError, show);

    public void SetNavigationButtonActive(bool isActive) => Menu?.ShowMenuButton(isActive);

    public void CloseMenu() => ButtonPanelVisible = false;

    static void Show(SceneObject? part, bool show)
    {
        if (part != null) part.Active = show;
    }
}
