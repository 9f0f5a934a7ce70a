/*
 * Unpacks yesterday's luggage, and is still served when the lift is no longer open.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupTournamentClaimDailyYesterday : LiftCommand
{
    protected override bool OutlastsTheEnd => true;

    protected override void Run(Call call, Lift lift, Party party) => lift.ClaimedChestsYesterday = Unpack(call, lift.LuggageYesterday);
}
