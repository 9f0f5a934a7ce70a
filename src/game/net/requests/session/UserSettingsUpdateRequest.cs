/*
 * Changes one user setting per request: the setting's ID, then its new value as a required text.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class UserSettingsUpdateRequest(UserSettingsUpdateRequest.UserSettingsID settingsID, string value)
    : ARequest("UserSettingsUpdate", settingsID, Parameter.Required(value))
{
    /// <summary>
    /// The numbers have a gap: no setting here has 6.
    /// </summary>
    public enum UserSettingsID { Language = 1, Flag = 2, PushSettings = 3, NoGroupInvite = 4, UseOldQuests = 5, GuildFightReports = 7 }
}
