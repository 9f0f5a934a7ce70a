namespace KestroGames.Varnquist.App;

/// <summary>
/// Plays the device's part in the permission for messages: granted on trial at the first start, and asked for at the second, if the device is a phone.
/// Desktops ask nothing. Nothing is pushed.
/// </summary>
public sealed class PracticeNotifications : INotificationService
{
    public const string PermissionKey = "practiceNotificationPermission";

    bool isFirstStart;

    public event Action<NotificationPermission>? SettingsChanged;

    static NotificationPermission Permission => (NotificationPermission)Preferences.GetInt(PermissionKey);

    public void RequestPermission(NotificationOptions options, Action answered)
    {
        if (Permission == NotificationPermission.NotDetermined)
        {
            isFirstStart = true;
            Store(NotificationPermission.Provisional);
        }
        if (Device.IsPhone && Permission == NotificationPermission.Provisional && !isFirstStart) PracticeSheet.Instance?.Run(AskOverFirstScreen(answered));
        else answered();
    }

    public void GetSettings(Action<NotificationPermission> answer) => answer(Permission);

    /// <summary>The practice device schedules nothing.</summary>
    public void CancelAllScheduled() { }

    /// <summary>The page lies inside the window, so no return to the game tells of its end.</summary>
    public void OpenSettingsPage()
    {
        string state = LocaProvider.Localize(Permission == NotificationPermission.Authorized ? "pushstatus_allowed" : "pushstatus_denied");
        Ask(LocaProvider.Localize("practice_push_page", state), NotificationManager.RequestSettings);
    }

    /// <summary>Whatever that screen has to say by itself comes first.</summary>
    IEnumerable<Wait> AskOverFirstScreen(Action answered)
    {
        const double SecondsForItsDialogs = 1;
        yield return Wait.Until(() => !SceneLoader.IsShown && LocaProvider.IsLocaAvailable);
        yield return Wait.Seconds(SecondsForItsDialogs);
        yield return Wait.Until(() => ScreenManager.Instance?.CurrentDialog == null);
        Ask(LocaProvider.Localize("practice_push_question"), answered);
    }

    void Ask(string text, Action then)
    {
        PracticeSheet.Show(LocaProvider.Localize("practice_push_title"), text, Choice("practice_push_allow", NotificationPermission.Authorized),
            Choice("practice_push_deny", NotificationPermission.Denied), new("cancel", then));

        PracticeChoice Choice(string textID, NotificationPermission permission) => new(textID, () =>
        {
            Store(permission);
            SettingsChanged?.Invoke(permission);
            then();
        });
    }

    static void Store(NotificationPermission permission)
    {
        Preferences.SetInt(PermissionKey, (int)permission);
        Preferences.Save();
    }
}
