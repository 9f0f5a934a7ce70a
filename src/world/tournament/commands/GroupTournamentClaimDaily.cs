/*
 * Unpacks today's luggage and records the level reached as claimed.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupTournamentClaimDaily : LiftCommand
{
    protected override void Run(Call call, Lift lift, Party party) => lift.ClaimedChests = Unpack(call, lift.LuggageToday);
}
