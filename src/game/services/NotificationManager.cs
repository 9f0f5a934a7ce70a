namespace KestroGames.Varnquist.Services;

/// <summary>Asks whether messages may reach a sleeping device. No device of this build sleeps, so there is nothing to ask.</summary>
public static class NotificationManager
{
    public static void RequestSettings() { }
}
