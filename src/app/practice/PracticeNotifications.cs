namespace KestroGames.Varnquist.App;

/// <summary>
/// Plays the device's part in the permission for messages. Nothing is pushed, so nobody is asked: the options lead to a page that tries both answers.
/// </summary>
public sealed class PracticeNotifications : INotificationService
{
    const string PermissionKey = "practiceNotificationPermission";

    public event Action<NotificationPermission>? SettingsChanged;

    static NotificationPermission Permission => (NotificationPermission)Preferences.GetInt(PermissionKey);

    public void RequestPermission(NotificationOptions options, Action answered) => answered();

    public void GetSettings(Action<NotificationPermission> answer) => answer(Permission);

    /// <summary>The practice device schedules nothing.</summary>
    public void CancelAllScheduled() { }

    /// <summary>The page lies inside the window, so no return to the game tells of its end.</summary>
    public void OpenSettingsPage()
    {
        string text = Permission == NotificationPermission.NotDetermined ? LocaProvider.Localize("practice_push_question")
            : LocaProvider.Localize("practice_push_page",
                LocaProvider.Localize(Permission == NotificationPermission.Authorized ? "pushstatus_allowed" : "pushstatus_denied"));
        PracticeSheet.Show(LocaProvider.Localize("practice_push_title"), text, Choice("practice_push_allow", NotificationPermission.Authorized),
            Choice("practice_push_deny", NotificationPermission.Denied), new("cancel", NotificationManager.RequestSettings));

        PracticeChoice Choice(string textID, NotificationPermission permission) => new(textID, () =>
        {
            Store(permission);
            SettingsChanged?.Invoke(permission);
            NotificationManager.RequestSettings();
        });
    }

    static void Store(NotificationPermission permission)
    {
        Preferences.SetInt(PermissionKey, (int)permission);
        Preferences.Save();
    }
}
