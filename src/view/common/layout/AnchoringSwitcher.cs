namespace KestroGames.Varnquist.View.Panels;

/// <summary>On nearly square displays the screens may take the whole width. The menu then lies over them, until it is folded away.</summary>
public sealed class AnchoringSwitcher : APanel
{
    /// <summary>The ground of the menu.</summary>
    [Bound] RectTransform menuColumn = null!;

    RectTransform? frame;
    bool isMenuShown, isWide;

    public static AnchoringSwitcher? Instance => PanelManager.Instance?.Panel<AnchoringSwitcher>();

    public MenuFolder? Folder => Object.GetBelow<MenuFolder>(inactiveToo: true);

    public override bool FollowsLogin => false;

    /// <summary>Without a character the column belongs to other things.</summary>
    public override void OnNavigationEnabled(bool enabled, bool allowed)
    {
        isMenuShown = enabled;
        SetupAnchoring();
    }

    /// <summary>The window may get another shape, and the setting may change.</summary>
    protected override void OnUpdate() => SetupAnchoring();

    public void SetupAnchoring()
    {
        bool wantsWide = isMenuShown && !ScreenManager.IsPortrait && DeviceInfo.Is4to3AspectRatio && GameModelManager.CurrentGameModel.Settings.FoldableMenu;
        if (wantsWide == isWide || Folder is not { } folder) return;
        isWide = wantsWide;
        frame ??= menuColumn.Parent;
        var column = new Vector2(isWide ? -menuColumn.Size.X : menuColumn.Size.X, 0);
        foreach (var canvas in Object.GetAllBelow<Canvas>().Where(canvas => canvas.ReferenceSize.X > 0)) canvas.ReferenceSize += column;
        ScreenManager.ScreenContainer.OffsetMin += column;
        menuColumn.SetParent(isWide ? folder.Tray : frame, keepWorldPosition: false);
        menuColumn.SetAsFirst();
        folder.SetFoldable(isWide);
        PanelManager.Instance!.Panel<HUDPanel>()?.SetBesideMenu(!isWide);
    }
}
