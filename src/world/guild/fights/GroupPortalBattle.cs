/*
 * Lets a member who may fight take on the guild's demon if Beasts allows it, then reports the
 * task.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupPortalBattle : GuildCommand
{
    protected override void Run(Call call, Club guild, Seat own)
    {
        var beasts = call.Me.Membership.Beasts!;
        CheckMayFight(call);
        call.Refuse(!beasts.CanFightDemon);

        call.ReplyBattle(beasts.FightDemon());
        call.Me.Report(TaskType.GroupPortalNormal);
    }
}
