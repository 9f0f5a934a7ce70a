/*
 * Lets an officer or higher rank pay coins to attack another guild; War then records the attack on
 * both sides.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupAttackDeclare : GuildCommand
{
    protected override GuildRankType LeastRank => GuildRankType.Officier;

    protected override void Run(Call call, Club guild, Seat own)
    {
        var foe = guild.Clubs.Find(call.Long(0));
        var war = new War(guild);
        CheckMayFight(call);
        // Comes before CanAttack, which reads the foe's fields and would fail on null.
        call.Refuse(foe == null, NotFound);
        call.Refuse(!guild.CanDeclare, "guild is busy");
        call.Refuse(!war.CanAttack(foe), "guild cannot be attacked");
        call.Pay(coins: PriceCalculations.GuildAttackPrice);

        war.DeclareAttack(foe, own.ID);
    }
}
