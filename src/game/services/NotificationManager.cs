namespace KestroGames.Varnquist.Services;

/// <summary>Asks whether messages may reach a sleeping device.</summary>
public static class NotificationManager
{
    public static void RequestSettings() { } // shell
}
