namespace KestroGames.Core.UI;

/// <summary>Who opened a dialog, which decides what may open over it.</summary>
public enum PopupType
{
    /// <summary>No dialog.</summary>
    None,
    /// <summary>Opened by the player; a queued popup may take its place.</summary>
    UserTriggered,
    /// <summary>Opened by the game at once; queued popups wait for its end.</summary>
    Automatic,
    /// <summary>Waits its turn, and survives a change of screens.</summary>
    Queueable,
}
