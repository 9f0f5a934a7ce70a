/*
 * Lets a member fight the guild's hydra if Beasts allows it, sends him the battle and reports the
 * task.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupPetBattle : GuildCommand
{
    protected override void Run(Call call, Club guild, Seat own)
    {
        var beasts = call.Me.Membership.Beasts!;
        call.Refuse(!beasts.CanFightHydra);

        call.ReplyBattle(beasts.FightHydra());
        call.Me.Report(TaskType.GroupPetFightNormal);
    }
}
