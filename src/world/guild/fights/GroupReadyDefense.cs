/*
 * Signs the caller up to defend his guild against a declared attack.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupReadyDefense : GuildCommand
{
    protected override void Run(Call call, Club guild, Seat own)
    {
        CheckMayFight(call);
        // 0 means not signed up; a second call is refused.
        call.Refuse(guild.Defence == null || own.DefendsFrom != 0);

        own.DefendsFrom = call.Now;
        call.Me.Report(TaskType.GroupFightGroupAttackGroupDefenseGroupRaid);
    }
}
