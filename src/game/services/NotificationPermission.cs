namespace KestroGames.Varnquist.Services;

/// <summary>What the device says about messages of the game. Only <see cref="Authorized"/> counts as allowed.</summary>
public enum NotificationPermission { NotDetermined = 0, Denied = 1, Authorized = 2, Provisional = 3 }
