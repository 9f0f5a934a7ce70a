/*
 * Lets an officer or higher rank pay coins for a raid, which War enters as the guild's attack.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupRaidDeclare : GuildCommand
{
    protected override GuildRankType LeastRank => GuildRankType.Officier;

    protected override void Run(Call call, Club guild, Seat own)
    {
        CheckMayFight(call);
        call.Refuse(call.Me.Character.Level < Restrictions.GuildRaidMinLevel || guild.Raids >= Guild.RaidMax);
        call.Refuse(!guild.CanDeclare, "guild is busy");
        // Paid after the checks, so that a refused order costs nothing.
        call.Pay(coins: PriceCalculations.GuildRaidPrice);

        new War(guild).DeclareRaid(own.ID);
    }
}
