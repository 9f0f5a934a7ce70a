namespace KestroGames.PracticeWorld;

/// <summary>A page of a ranking: around a rank or a name, with so many lines above and below.</summary>
readonly record struct Page(int First, int Last)
{
    const int Longest = 100;

    /// <param name="rankOf">0 for a name that nobody has.</param>
    public static Page Read(Call call, Func<string, int> rankOf)
    {
        var rank = call.Text(1) == "" ? Math.Max(1, call.Int(0)) : rankOf(call.Text(1));
        if (rank == 0) return new Page(0, -1);
        return new Page(Math.Max(1, rank - Math.Clamp(call.Int(2), 0, Longest)), rank + Math.Clamp(call.Int(3), 0, Longest));
    }
}

sealed class PlayerGetHallOfFame : Command
{
    /// <summary>Asks for somebody to lure into the underworld.</summary>
    const int LureRequest = -4;

    public override void Run(Call call)
    {
        var population = call.Realm.Population(call.World);
        if (call.Int(0) == LureRequest)
        {
            var prey = population.Find(population.Near(call.Me.Character.Level, 1, call.Random)[0])!;
            call.Reply("arenarank", Wire.Number(population.RankOf(prey.Honor)));
            return;
        }
        var page = Page.Read(call, name => RankOf(call, population, name));
        call.Reply("ranklistplayer", ".s:" + string.Join(';', population.Ranks(page.First, page.Last)));
        call.Reply("maxrank", Wire.Number(population.Size));
    }

    static int RankOf(Call call, Population population, string name)
    {
        var honor = population.Find(name)?.Honor ?? call.Realm.Find(call.World, name)?.Character.Honor;
        if (honor == null) return 0;
        // Several may have the same honour.
        return population.Ranks(population.RankOf(honor.Value), int.MaxValue).First(line => line.Name.Equals(name, StringComparison.OrdinalIgnoreCase)).Rank;
    }
}
