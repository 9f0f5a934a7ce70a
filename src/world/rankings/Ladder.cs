namespace KestroGames.PracticeWorld;

/// <summary>One of the rankings beside that of heroes. Who has no score takes no part.</summary>
/// <param name="word">What its messages are named after.</param>
sealed class Ladder(string word, Func<Hero, Score?> ofHero, Func<Stranger, Score?> ofStranger)
{
    public static Ladder Pets { get; } = new("pets",
        hero => hero.Pets.IsOpen ? new Score(hero.Pets.Count, hero.Pets.Honor) : null,
        stranger => stranger.Pets.Count > 0 ? new Score(stranger.Pets.Count, stranger.Pets.Honor) : null);

    public static Ladder Fortress { get; } = new("fortress",
        hero => hero.Fortress.Level > 0 ? new Score(hero.Fortress.Level, hero.Fortress.Honor) : null,
        stranger => stranger.Fortress.Keep > 0 ? new Score(stranger.Fortress.Level, stranger.Fortress.Honor) : null);

    public static Ladder Underworld { get; } = new("underworld",
        hero => hero.Underworld.IsOpen ? new Score(hero.Underworld.Level, hero.Underworld.Honor) : null,
        UnderworldOf);

    /// <summary>A stranger builds about one level for each of his own, by how much he cares.</summary>
    static Score? UnderworldOf(Stranger stranger)
    {
        const int FirstLevel = 125, MostLevels = 150, HonorPerLevel = 12;
        if (stranger.Level < FirstLevel) return null;
        var dice = stranger.Dice(nameof(Underworld));
        int levels = Math.Min(MostLevels, 1 + (int)((stranger.Level - FirstLevel) * (0.6 + 0.8 * dice.NextDouble())));
        return new Score(levels, (long)(levels * HonorPerLevel * (0.8 + 0.4 * dice.NextDouble())));
    }

    public void Answer(Call call)
    {
        var population = call.Realm.Population(call.World);
        var lines = Lines(population);
        Page.Reply(call, "ranklist" + word, lines, line => line.Name, line => $"{line.Name},{GuildOf(line.Name)},{line.Score.Amount},{line.Score.Honor}");
        call.Reply("maxrank" + word, Wire.Number(lines.Count));

        // A stranger's guild has to be searched for, so only the lines of the page ask for theirs.
        string GuildOf(string name) => population.Find(name)?.GuildName ?? Contender.GuildOf(call.Realm.Find(call.World, name)!);
    }

    /// <summary>Everybody who takes part, the best first.</summary>
    List<(string Name, Score Score)> Lines(Population population)
    {
        var heroes = population.Heroes.Select(hero => (hero.Character.Name, Score: ofHero(hero)));
        var strangers = population.All.Select(stranger => (stranger.Name, Score: ofStranger(stranger)));
        return [.. from line in heroes.Concat(strangers) where line.Score != null orderby line.Score!.Value.Honor descending
                   select (line.Name, line.Score!.Value)];
    }
}
