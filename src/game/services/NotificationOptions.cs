namespace KestroGames.Varnquist.Services;

/// <summary>How a message may make itself known.</summary>
[Flags]
public enum NotificationOptions { Badge = 1, Sound = 2, Alert = 4 }
