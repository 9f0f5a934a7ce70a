namespace KestroGames.Varnquist.View.Screens;

/// <summary>Asked before anything reacts to a key.</summary>
public static class InputHandler
{
    /// <summary>So many of the next questions are answered with no: the key that opened a screen must not act on it.</summary>
    public static int IgnoreKeysTimer { get; set; }

    /// <summary>Owned by whoever needs all keys for himself.</summary>
    public static bool BlockKeyInputs { get; set; }

    /// <summary>Only what lies on top may listen, and nobody while the player writes or chats.</summary>
    public static bool ListenToKeys(AScreen? screen)
    {
        if (IgnoreKeysTimer > 0)
        {
            IgnoreKeysTimer--;
            return false;
        }
        if (BlockKeyInputs || screen == null || ScreenManager.Instance is not { } manager) return false;
        bool onTop = manager.CurrentDialog is { } dialog
            ? screen == dialog
            : screen.IsDialog || manager.CurrentScreen is not { } current || screen == current || current.Subscreens.Contains(screen);
        return onTop && KestroInputField.ActiveInputField == null && ConsoleController.Instance?.IsShown != true;
    }

    static void Forget()
    {
        IgnoreKeysTimer = 0;
        BlockKeyInputs = false;
    }
}
