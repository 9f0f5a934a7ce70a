namespace KestroGames.PracticeWorld;

/// <summary>One of the rankings beside that of heroes. A stranger's place follows from his level and from how much he cares for the matter.</summary>
/// <param name="word">What its messages are named after.</param>
/// <param name="most">The amount that nobody exceeds.</param>
sealed class Ladder(string word, int fromLevel, double amountPerLevel, int most, int honorPerAmount)
{
    public static Ladder Fortress { get; } = new("fortress", fromLevel: 25, amountPerLevel: 1.1, most: 220, honorPerAmount: 12);
    public static Ladder Pets { get; } = new("pets", fromLevel: 75, amountPerLevel: 0.7, most: 100, honorPerAmount: 40);
    public static Ladder Underworld { get; } = new("underworld", fromLevel: 125, amountPerLevel: 1.2, most: 150, honorPerAmount: 15);

    /// <summary>Null for one who has not come so far.</summary>
    public Score? Of(Stranger stranger)
    {
        if (stranger.Level < fromLevel) return null;
        var dice = stranger.Dice(word);
        var amount = Math.Min(most, 1 + (int)((stranger.Level - fromLevel) * amountPerLevel * (0.5 + 0.7 * dice.NextDouble())));
        return new Score(amount, (long)(amount * honorPerAmount * (0.8 + 0.4 * dice.NextDouble())));
    }

    public Score? Of(Hero hero) => hero.Parts.OfType<IRanked>().FirstOrDefault(part => part.Ladder == this)?.Score;

    /// <summary>Everybody who takes part, the best first.</summary>
    public List<(string Name, string Guild, Score Score)> Lines(Population population)
    {
        var heroes = population.Heroes.Select(hero => (hero.Character.Name, Guild: Contender.GuildOf(hero), Score: Of(hero)));
        var strangers = population.All.Select(stranger => (stranger.Name, Guild: Contender.GuildOf(stranger), Score: Of(stranger)));
        return [.. from line in heroes.Concat(strangers) where line.Score != null orderby line.Score!.Value.Honor descending
                   select (line.Name, line.Guild, line.Score!.Value)];
    }

    /// <summary>From 1; 0 for one who does not take part.</summary>
    public int RankOf(Population population, string name) => Page.RankIn(Lines(population), line => line.Name, name);

    public void Answer(Call call)
    {
        var lines = Lines(call.Realm.Population(call.World));
        Page.Reply(call, "ranklist" + word, lines, line => line.Name, line => $"{line.Name},{line.Guild},{line.Score.Amount},{line.Score.Honor}");
        call.Reply("maxrank" + word, Wire.Number(lines.Count));
    }
}
