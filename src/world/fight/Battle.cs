namespace KestroGames.PracticeWorld;

/// <summary>What somebody wins, or has to show for losing.</summary>
sealed record Spoils(bool Won)
{
    public long Coins { get; init; }
    public long Experience { get; init; }
    public long Mushrooms { get; init; }
    public long Honor { get; init; }
    public long OldRank { get; init; }
    public long NewRank { get; init; }
    public Item? Item { get; init; }
}

/// <summary>A decided battle, as the messages that let the client replay it.</summary>
static class Battle
{
    const int RoundVersion = 2;

    /// <param name="place">The number of the background, where the kind of fight has several.</param>
    public static IEnumerable<(string Name, string Value)> Write(FightType type, Duel duel, Spoils spoils, int place = 0, int level = 0) =>
        Write(type, [duel], spoils, place, level);

    /// <summary>Several duels are a chain, in which a winner fights on.</summary>
    public static IEnumerable<(string Name, string Value)> Write(FightType type, IReadOnlyList<Duel> duels, Spoils spoils, int place = 0, int level = 0)
    {
        yield return ("fightversion", Wire.Number(RoundVersion));
        for (var i = 0; i < duels.Count; i++)
        {
            var duel = duels[i];
            var number = duels.Count == 1 ? "" : (i + 1).ToString(CultureInfo.InvariantCulture);
            yield return ("fightheader" + number, Wire.Record(new fightersDataType
            {
                fighttype = (long)type, fightsubtypelevel = level, fightpicindex = place, fightnumber = i + 1,
                header = [duel.Left.Header(duel.LeftStart), duel.Right.Header(duel.RightStart)],
            }));
            yield return ("fight" + number, ".s:" + string.Join('/', duel.Rounds));
            yield return ($"winnerid{i + 1}", $".s:{duel.Winner.ID}");
        }
        yield return ("fightresult", Wire.Record(new battlerewardDataType
        {
            won = spoils.Won ? 1 : 0, gold = spoils.Coins, exp = spoils.Experience, coins = spoils.Mushrooms, honor = spoils.Honor,
            rankold = spoils.OldRank, ranknew = spoils.NewRank,
        }));
        if (spoils.Item != null) yield return ("battlerewarditem", Wire.Items(spoils.Item));
    }
}
