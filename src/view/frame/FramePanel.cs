namespace KestroGames.Varnquist.View.Panels;

/// <summary>Frames every screen: its borders and exit button, the notice of a lost connection, and in portrait the button of the menu.</summary>
public sealed class FramePanel : APanel
{
    const float MinTabletLogoRatio = 1.3354492f;
    const float BestPortraitUIRatio = 0.5625f;
    const string FoldableMenu = "foldableMenu";

    [Bound] SceneObject? exitButtonEnlarger;
    [Bound] SceneObject? connectionError;
    [Bound] SceneObject? tabletTop;
    [Bound] SceneObject? tabletBottom;
    [Bound] Image? tabletLogo;
    [Bound] SceneObject? leftSideCover;
    [Bound] SceneObject? rightSideCover;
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
        UpdateVisibilities();
    }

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

    public void OnExitClicked() => new CloseCurrentScreenAction().Execute();

    /// <summary>Phones and tablets have bars, a logo and a larger exit button.</summary>
    public void UpdateVisibilities()
    {
        bool mobile = DeviceInfo.IsMobile;
        foreach (var part in (SceneObject?[])[exitButtonEnlarger, tabletTop, tabletBottom]) Show(part, mobile);
        Show(tabletLogo?.Object, mobile && DeviceInfo.ScreenRatio <= MinTabletLogoRatio
            && !(DeviceInfo.Is4to3AspectRatio && Preferences.GetInt(FoldableMenu, 1) != 0));
        foreach (var cover in (SceneObject?[])[leftSideCover, rightSideCover])
            Show(cover, DeviceInfo.OrientationIndependentScreenRatio > BestPortraitUIRatio);
    }

    static void Show(SceneObject? part, bool show)
    {
        if (part != null) part.Active = show;
    }
}
