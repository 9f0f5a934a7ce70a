/*
 * Stores one setting, picked by the first parameter, in the hero's Settings; an ID without a case
 * is refused.
 */
using static KestroGames.Varnquist.Network.Requests.UserSettingsUpdateRequest;

namespace KestroGames.PracticeWorld;

sealed class UserSettingsUpdate : Command
{
    public override void Run(Call call)
    {
        var setting = call.Enum<UserSettingsID>(0);
        string value = call.Text(1);
        // The same parameter as value, read as a number too; each case uses the form it needs.
        long number = call.Long(1);
        var own = call.Me.Settings;
        switch (setting)
        {
            case UserSettingsID.Language:
                call.Refuse(!LocaProvider.SupportedLanguages.Contains(value), "language not supported");
                own.Language = value;
                break;
            case UserSettingsID.Flag: own.Flag = value.EscapeString(); break;
            case UserSettingsID.PushSettings: own.Notifications = number; break;
            case UserSettingsID.NoGroupInvite: own.RefusesInvitations = value == "1"; break;
            case UserSettingsID.UseOldQuests:
                // Quests and expeditions can be swapped only above level 1, with the tavern
                // untouched and no expedition under way.
                call.Refuse(call.Me.Character.Level <= 1 || !call.Me.Tavern.IsUntouched || call.Me.Expeditions.Current != null);
                // Any value but AbTestA goes back to quests.
                own.PrefersExpeditions = value == UserSettings.AbTestA;
                break;
            case UserSettingsID.GuildFightReports: own.WantsReports = value == "1"; break;
            default: call.Refuse(true); break;
        }
    }
}
