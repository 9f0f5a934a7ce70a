namespace KestroGames.PracticeWorld;

sealed class PlayerGambleCoins : Command
{
    public override void Run(Call call)
    {
        var stake = call.Long(0);
        call.Refuse(stake < 1);
        call.Refuse(call.Me.Purse.MushroomsBought == 0, "you cannot gamble for coins until your first payment");
        call.Pay(mushrooms: stake);
        var won = call.Random.Next(3) == 0;
        if (won) call.Me.Purse.Mushrooms += 2 * stake;
        if (won) call.Me.Report(TaskType.GamblerWin);
        call.Me.Achievements.CountRunning(AchievementType.GamblerRipOfRipOff, won);
        call.Reply("gamblecoinvalue", Wire.Number(won ? stake : 0));
    }
}
