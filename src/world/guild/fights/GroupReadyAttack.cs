/*
 * Signs the caller up for the guild's declared attack or raid, as both lie in guild.Attack.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupReadyAttack : GuildCommand
{
    protected override void Run(Call call, Club guild, Seat own)
    {
        CheckMayFight(call);
        // 0 means not signed up.
        call.Refuse(guild.Attack == null || own.AttacksFrom != 0);

        own.AttacksFrom = call.Now;
        call.Me.Report(TaskType.GroupFightGroupAttackGroupDefenseGroupRaid);
    }
}
