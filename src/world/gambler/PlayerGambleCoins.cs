/*
 * Wagers mushrooms on the shell game: the stake is paid before the cup is lifted and a win credits
 * twice as much, so 5 staked leaves the player 5 up.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerGambleCoins : Command
{
    public override void Run(Call call)
    {
        long stake = call.Long(0);
        call.Refuse(stake < 1);
        call.Refuse(call.Me.Purse.MushroomsBought == 0, "you cannot gamble for coins until your first payment");
        call.Pay(mushrooms: stake);
        bool won = Cups.Lift(call);
        if (won) call.Me.Purse.Mushrooms += 2 * stake;
        call.Reply("gamblecoinvalue", Wire.Number(won ? stake : 0));
    }
}
