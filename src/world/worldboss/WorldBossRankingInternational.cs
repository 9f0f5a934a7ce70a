namespace KestroGames.PracticeWorld;

/// <summary>Answers with all worlds, whichever are asked for: they are few, and at first the client does not know where its own stands.</summary>
sealed class WorldBossRankingInternational : Command
{
    public override void Run(Call call)
    {
        call.Refuse(!call.Me.Siege.IsEntered);
        call.Reply("wbrankinginternational", new WorldsAtWar(call.Me.Siege).Lines);
    }
}
