namespace KestroGames.PracticeWorld;

/// <summary>Sacrifices the run for runes. The client also sends it for a completed game that lacks its achievement; that changes nothing.</summary>
sealed class IdlePrestige : Command
{
    public override void Run(Call call)
    {
        var manager = call.Me.Manager;
        if (manager.IsCompleted) return;
        call.Refuse(!manager.IsOpen || manager.RunesForSacrifice < 1);
        manager.Sacrifice();
        call.Me.Report(TaskType.ArenaManagerReset);
    }
}
