namespace KestroGames.PracticeWorld;

/// <summary>The best hero of each world, with its domain in place of his guild.</summary>
sealed class PlayerGetHallOfFameGlobal : Command
{
    public override void Run(Call call)
    {
        var champions = GameConfig.LiveWorlds.Select(world => call.Realm.Population(world).Ranks(1, 1).First() with { Guild = world + World.HostEnding })
            .OrderByDescending(champion => champion.Honor).ToList();
        Page.Reply(call, "ranklistplayerglobal", champions, champion => champion.Name, champion => champion.Columns);
        call.Reply("maxrankglobal", Wire.Number(champions.Count));
    }
}
