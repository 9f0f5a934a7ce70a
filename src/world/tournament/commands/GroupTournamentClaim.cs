/*
 * Pays out the prize for the final rank once, and only in town with a rank set. An empty prize
 * list is refused before the claim is marked, so such a refusal doesn't use it up.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Hands over the prize of the guild's final rank.</summary>
sealed class GroupTournamentClaim : Command
{
    public override void Run(Call call)
    {
        var lift = call.Me.Lift;
        call.Refuse(!lift.IsInTown || lift.FinalRank == 0 || lift.HasClaimedPrize);
        var prizes = TournamentBrackets.For(call.Me).PrizesOf(lift.FinalRank);
        call.Refuse(prizes.Count == 0);

        lift.HasClaimedPrize = true;
        call.Me.Give(prizes);
        call.Reply("gtreward", Wire.Numbers([.. TournamentSheets.Triples(prizes)]));
    }
}
