namespace KestroGames.Varnquist.View.Screens;

/// <summary>What the mail screen is opened for.</summary>
public enum MailScreenMode { None = 0, Create = 1, Reply = 2, Read = 3, Sent = 4, Empty = 5 }
