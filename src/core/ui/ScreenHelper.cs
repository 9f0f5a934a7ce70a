namespace KestroGames.Core.UI;

/// <summary>The steps that every open and close goes through, in their fixed order.</summary>
public static class ScreenHelper
{
    const float TransitionSeconds = 0.5f;

    public static void PrepareScreen(AScreen screen)
    {
        screen.OnClose = ScreenManager.CloseAction;
        if (ScreenManager.GetModelFunc != null) screen.Model = ScreenManager.GetModelFunc();
    }

    /// <summary>Starts the open: data, then assets, then <see cref="OnPreloaded"/>.</summary>
    public static void SetUpScreen(AScreen screen, ScreenPosition position) =>
        screen.LoadData(() => OnLoadedData(screen, position));

    public static void OnLoadedData(AScreen screen, ScreenPosition position)
    {
        screen.OnLoaded = null;
        screen.PreloadAssets(() => OnPreloaded(screen, position));
    }

    /// <summary>Everything is there: the screen shows.</summary>
    public static void OnPreloaded(AScreen screen, ScreenPosition position)
    {
        var manager = ScreenManager.Instance!;
        if (!screen.IsSubscreen && !screen.IsDialog) ClosePrevious(manager, screen);
        screen.OnPreloaded = null;
        // It shows something else in the same place.
        if (screen.Visible)
        {
            screen.SpendStrokes(clickToo: screen.IsDialog);
            Pointer.Rest();
        }
        screen.SetKeyMappings();
        SetHierachyPosition(screen);
        screen.OnStartScreen();
        screen.OnOpenScreen();
        screen.Localize();
        screen.Position = position;
        Show(manager, screen);
        Log.Info($"Screen shown: {screen.Type}");
        screen.OnAfterOpenedScreen();
        screen.UpdateNavigation();
        ToolTip.CloseAll();
        if (screen.IsSubscreen) return;
        manager.IsLoading = false;
        if (!screen.IsDialog) manager.TryOpenNextPopup(false);
    }

    static void Show(ScreenManager manager, AScreen screen)
    {
        if (screen.IsSubscreen)
        {
            if (GetParentScreen(screen) is { Visible: true }) screen.Visible = true;
            return;
        }
        screen.Visible = true;
        // One that was opened while this screen was laid out may still be loading, and shows itself when it is ready.
        foreach (var subscreen in screen.Subscreens.FindAll(s => s.IsLoaded)) subscreen.Visible = true;
        ScreenManager.ScreenPool.CheckIntegrity();
        manager.Transition.Setup(screen.Transition, screen, manager.PreviousScreen, 0, TransitionSeconds);
    }

    static void ClosePrevious(ScreenManager manager, AScreen screen)
    {
        if (manager.PreviousScreen is not { Visible: true } previous || previous == manager.CurrentScreen) return;
        while (previous.ClosePopupscreen()) { }
        Close(previous, leavePicture: screen.Transition != ScreenTransition.None);
    }

    /// <summary>Closes one screen, or the topmost popup on it. What it still waited for is forgotten.</summary>
    public static void CloseScreen(AScreen? screen)
    {
        if (screen != null && !screen.ClosePopupscreen()) Close(screen, leavePicture: false);
    }

    static void Close(AScreen screen, bool leavePicture)
    {
        Abandon(screen);
        if (screen.Type != ScreenType.Dialog) screen.CloseSubscreens();
        ScreenManager.Instance?.OnScreenClosing(screen.Type, screen.IsDialog);
        if (!screen.HasSubscreens)
        {
            if (leavePicture) screen.Leave();
            else screen.Visible = false;
            if (!screen.DontSkipFloatingTextOnClose) FloatingTextManager.HideAll();
            screen.OnCloseScreen();
        }
        CursorManager.EndDragAndDrop();
    }

    /// <summary>Data and assets that arrive from now on open nothing.</summary>
    internal static void Abandon(AScreen screen)
    {
        screen.OnLoaded = null;
        screen.OnPreloaded = null;
        foreach (var subscreen in screen.Subscreens) Abandon(subscreen);
    }

    public static void UnfocusScreen(AScreen? screen) => screen?.OnUnfocusScreen();

    public static void RefocusScreen(AScreen? screen)
    {
        if (screen == null) return;
        var manager = ScreenManager.Instance!;
        screen.SetKeyMappings();
        screen.OnRefocusScreen();
        if (manager.CurrentScreenType == screen.Type) screen.UpdateNavigation();
        manager.IsLoading = false;
    }

    /// <summary>Main screens lie directly beneath an open dialog, everything else on top.</summary>
    public static void SetHierachyPosition(AScreen screen)
    {
        var dialog = ScreenManager.Instance?.CurrentDialog;
        if (screen.IsDialog || dialog == null || dialog.Rect.Parent != screen.Rect.Parent)
        {
            screen.Rect.SetAsLast();
            return;
        }
        int index = dialog.Rect.SiblingIndex;
        screen.Rect.SiblingIndex = screen.Rect.SiblingIndex < index ? index - 1 : index;
    }

    /// <summary>Whose subscreen this is, searched two levels deep from the current screen.</summary>
    public static AScreen? GetParentScreen(AScreen screen)
    {
        if (ScreenManager.Instance?.CurrentScreen is not { } current) return null;
        return current.Subscreens.Contains(screen) ? current : current.Subscreens.Find(s => s.Subscreens.Contains(screen));
    }

    /// <summary>The type after the open one in a cycle of screens; without an open one the initial one, else the first.</summary>
    public static ScreenType GetNextScreen(ScreenManager manager, IReadOnlyList<ScreenType> screens, ScreenType initial, bool includeDialogs)
    {
        for (int i = 0; i < screens.Count; i++)
            if (manager.IsOpen(screens[i]) || (includeDialogs && manager.CurrentDialogType == screens[i]))
                return screens[(i + 1) % screens.Count];
        return initial != ScreenType.None && screens.Contains(initial) ? initial : screens[0];
    }
}
