namespace KestroGames.Varnquist.View.Panels;

/// <summary>Frames every screen: its borders, the notice of a lost connection, and in portrait the button of the menu.</summary>
public sealed class FramePanel : APanel
{
    [Bound] SceneObject? topBar;
    [Bound] SceneObject? connectionError;
    [Bound] KestroButton? navigationButton;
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

    /// <summary>The menu of the portrait layout.</summary>
    public bool ButtonPanelVisible
    {
        get => Menu?.Object.Active == true;
        set
        {
            if (Menu is not { } menu) return;
            if (!value) menu.ClosePanel();
            menu.Object.Active = value;
        }
    }

    public override void OpenPanel()
    {
        NotAvailableTooltipEnabled = false;
        ShowConnectionError(false);
    }

    /// <summary>In landscape the steps stand in the column alone, and the pictures reach the top.</summary>
    public override void OnRegistrationMode(bool on) => Show(topBar, !on || ScreenManager.IsPortrait);

    public void ShowConnectionError(bool show) => Show(connectionError, show);

    public void SetNavigationButtonActive(bool isActive) => Show(navigationButton?.Object, isActive);

    public void CloseMenu() => ButtonPanelVisible = false;

    public void OnToggleMenuClicked()
    {
        if (Menu == null) return;
        ButtonPanelVisible = !ButtonPanelVisible;
        ConsoleController.Instance?.Hide();
        ScreenManager.CleanupAction?.Invoke();
    }

    static void Show(SceneObject? part, bool show)
    {
        if (part != null) part.Active = show;
    }
}
