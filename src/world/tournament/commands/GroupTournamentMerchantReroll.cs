/*
 * Takes one mushroom, then restocks the offers without naming a tray.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupTournamentMerchantReroll : LiftCommand
{
    protected override void Run(Call call, Lift lift, Party party)
    {
        call.Pay(mushrooms: 1);
        lift.Restock();
    }
}
