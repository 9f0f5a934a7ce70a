namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows a new egg or a new key over the screen in which it belongs.</summary>
public sealed class OpenElementUnlockScreenCommand(Unlock unlock, Action<RectTransform>? onElementClicked,
    Action? onAfterElementUnlockScreen, Action? onElementUnlocked)
    : OpenDialogAction<ElementUnlockScreenProperties>(ScreenType.ElementUnlock, new()
    {
        Unlock = unlock,
        OnElementClicked = onElementClicked,
        OnElementUnlocked = onElementUnlocked,
        OnAfterElementUnlockScreen = onAfterElementUnlockScreen,
    }, PopupType.Automatic);
