namespace KestroGames.Varnquist.Services;

/// <summary>The part of the device that lets programs show messages. It calls back on the main thread.</summary>
public interface INotificationService
{
    event Action<NotificationPermission>? SettingsChanged;

    void RequestPermission(NotificationOptions options, Action answered);
    void GetSettings(Action<NotificationPermission> answer);
    void CancelAllScheduled();

    /// <summary>The game's page in the settings of the device.</summary>
    void OpenSettingsPage();
}
