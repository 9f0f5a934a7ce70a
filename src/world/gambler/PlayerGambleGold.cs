namespace KestroGames.PracticeWorld;

/// <summary>The ball lies under one of three cups.</summary>
sealed class PlayerGambleGold : Command
{
    public override void Run(Call call)
    {
        var stake = call.Long(0);
        call.Refuse(stake < 1);
        call.Pay(stake);
        var won = call.Random.Next(3) == 0;
        if (won) call.Me.Purse.Coins += 2 * stake;
        if (won) call.Me.Report(TaskType.GamblerWin);
        call.Me.Achievements.CountRunning(AchievementType.GamblerRipOfRipOff, won);
        call.Reply("gamblegoldvalue", Wire.Number(won ? stake : 0));
    }
}
