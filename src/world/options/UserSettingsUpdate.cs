namespace KestroGames.PracticeWorld;

sealed class UserSettingsUpdate : Command
{
    public override void Run(Call call)
    {
        var (own, value) = (call.Me.Settings, call.Text(1));
        switch ((UserSettingsUpdateRequest.UserSettingsID)call.Int(0))
        {
            case UserSettingsUpdateRequest.UserSettingsID.Language:
                call.Refuse(!LocaProvider.SupportedLanguages.Contains(value), "language not supported");
                own.Language = value;
                break;
            case UserSettingsUpdateRequest.UserSettingsID.Flag: own.Flag = value.EscapeString(); break;
            case UserSettingsUpdateRequest.UserSettingsID.PushSettings: own.Notifications = call.Long(1); break;
            case UserSettingsUpdateRequest.UserSettingsID.NoGroupInvite: own.RefusesInvitations = value == "1"; break;
            case UserSettingsUpdateRequest.UserSettingsID.UseOldQuests: call.Refuse(value == UserSettings.AbTestA); break;
            case UserSettingsUpdateRequest.UserSettingsID.GuildFightReports: own.WantsReports = value == "1"; break;
            default: call.Refuse(true); break;
        }
    }
}
