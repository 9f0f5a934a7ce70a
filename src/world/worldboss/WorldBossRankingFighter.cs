namespace KestroGames.PracticeWorld;

/// <summary>The fallen giants around one. The client counts them from the other end, so both sides get the longer reach.</summary>
sealed class WorldBossRankingFighter : Command
{
    public override void Run(Call call)
    {
        int number = call.Int(0);
        int reach = Math.Max(call.Int(1), call.Int(2));
        call.Refuse(!call.Me.Siege.IsEntered);
        // After the sheet with their count, by which the client places them.
        call.ReplyLast("wbrankingfighter", new TowerReport(call.Me.Siege).Fallen(number, reach));
    }
}
