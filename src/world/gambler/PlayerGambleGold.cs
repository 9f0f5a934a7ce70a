/*
 * Wagers coins on the shell game: a win credits twice the stake already paid, while the reply
 * names only the net gain, or 0.
 */
namespace KestroGames.PracticeWorld;

sealed class PlayerGambleGold : Command
{
    public override void Run(Call call)
    {
        long stake = call.Long(0);
        call.Refuse(stake < 1);
        call.Pay(stake);
        bool won = Cups.Lift(call);
        if (won) call.Me.Purse.Coins += 2 * stake;
        call.Reply("gamblegoldvalue", Wire.Number(won ? stake : 0));
    }
}
