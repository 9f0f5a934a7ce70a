namespace KestroGames.PracticeWorld;

/// <summary>The fight that a world's champion shows: the one that he has kept, or else the day's duel with his runner-up.</summary>
sealed class GetLastPlayerFightGlobal : Command
{
    public override void Run(Call call)
    {
        string? world = GameConfig.LiveWorldAt(call.Text(1));
        call.Refuse(world == null);
        var population = call.Realm.Population(world);
        string[] best = [.. population.Ranks(1, 2).Select(contender => contender.Name)];
        if (call.Realm.Find(world, best[0])?.Memories.Shown is { Count: > 0 } shown)
        {
            call.Reply(shown.Select(message => (message[0], message[1])));
            return;
        }
        var duel = new Duel(FighterOf(best[0]), FighterOf(best[1]), new Random((int)population.Day));
        call.Reply(new Battle(FightType.PVP, duel, new Spoils(duel.LeftWon)).Messages);

        Fighter FighterOf(string name) => population.Find(name)?.Fighter ?? call.Realm.Find(world, name)!.Fighter;
    }
}
