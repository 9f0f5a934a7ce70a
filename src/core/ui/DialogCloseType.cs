namespace KestroGames.Core.UI;

/// <summary>How a dialog was closed.</summary>
[Flags]
public enum DialogCloseType
{
    None = 0,
    AttachedCloseButton = 1,
    OkButton = 2,
    CancelButton = 4,
    /// <summary>By anything but its own buttons.</summary>
    Externally = 8,
    All = 15,
}
