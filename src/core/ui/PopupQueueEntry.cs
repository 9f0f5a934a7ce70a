namespace KestroGames.Core.UI;

/// <summary>A popup that waits for its turn.</summary>
/// <param name="Show">Opens the dialog; false when it refused.</param>
public sealed record PopupQueueEntry(ScreenType ScreenType, PopupType PopupType, Func<bool> Show);
