namespace KestroGames.Varnquist.View.Screens;

/// <summary>Asked before anything reacts to a key.</summary>
public static class InputHandler
{
    /// <summary>Seconds without a key after which a writer has seen that something came up.</summary>
    const double Surprise = 1;

    const int KeysIgnoredAfterSearch = 20;

    static AScreen? writtenOver;
    static double lastStroke;

    /// <summary>So many of the next questions are answered with no: the key that opened a screen must not act on it.</summary>
    public static int IgnoreKeysTimer { get; set; }

    /// <summary>Owned by whoever needs all keys for himself.</summary>
    public static bool BlockKeyInputs { get; set; }

    /// <summary>The key that ended the typing in a search field must not act on the screen.</summary>
    public static void IgnoreKeysAfterSearch() => IgnoreKeysTimer = KeysIgnoredAfterSearch;

    /// <summary>Only what lies on top may listen, and nobody while the player writes or chats.</summary>
    public static bool ListenToKeys(AScreen? screen)
    {
        if (IgnoreKeysTimer > 0)
        {
            IgnoreKeysTimer--;
            return false;
        }
        if (BlockKeyInputs || PracticeSheet.TakesKeys || screen == null || ScreenManager.Instance is not { } manager) return false;
        return IsOnTop(screen, manager) && !IsWriting(manager.CurrentDialog ?? manager.CurrentScreen) && !IsChatting;
    }

    /// <summary>Whether Return means OK for that screen in this frame. With Alt it switches to full screen instead.</summary>
    public static bool TakesReturn(AScreen screen, ReturnKey when)
    {
        bool isHit = when == ReturnKey.Pressed ? Input.WentDown(Key.Return) : Input.WentUp(Key.Return);
        if (!isHit || KeyInputHandler.IsReturnWithAlt || PracticeSheet.TakesKeys) return false;
        return when == ReturnKey.EndsForm ? ScreenManager.Instance is { } manager && IsOnTop(screen, manager) && !IsChatting : ListenToKeys(screen);
    }

    static bool IsChatting => ConsoleController.Instance?.IsShown == true;

    static bool IsOnTop(AScreen screen, ScreenManager manager) => manager.CurrentDialog is { } dialog
        ? screen == dialog
        : screen.IsDialog || manager.CurrentScreen is not { } current || screen == current || current.Subscreens.Contains(screen);

    /// <summary>Whoever loses the input line to something that comes up types on for a moment. Those keys are no answer to it.</summary>
    static bool IsWriting(AScreen? top)
    {
        bool atField = KestroInputField.ActiveInputField != null;
        if (atField) writtenOver = top;
        else if (top == writtenOver || Time.Real - lastStroke > Surprise) writtenOver = null;
        if (writtenOver == null) return false;
        if (atField || Input.AnyHeld) lastStroke = Time.Real;
        return true;
    }

    static void Forget()
    {
        IgnoreKeysTimer = 0;
        BlockKeyInputs = false;
        writtenOver = null;
        lastStroke = 0;
    }
}
