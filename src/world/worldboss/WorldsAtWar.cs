namespace KestroGames.PracticeWorld;

/// <summary>All worlds by the giants that have fallen in them. The others fell theirs at a pace of their own.</summary>
sealed class WorldsAtWar
{
    const int QuickestKill = 38 * Balance.Minute, SlowestKill = 56 * Balance.Minute, PaceTopic = 30;

    readonly List<(int World, string BestPlayer, long Kills)> standings;
    readonly int own;

    public WorldsAtWar(Siege siege)
    {
        own = GameConfig.NumberOf(siege.Me.World);
        standings = [(own, siege.Ranking().Best.Name, siege.Fallen.Count), .. Others(siege.Me).Select(Standing)];
        standings = [.. standings.OrderByDescending(one => one.Kills)];

        (int, string, long) Standing(int world)
        {
            double luck = siege.Rivals!.Chance(world, period: 0, PaceTopic);
            var random = new Random((int)(luck * int.MaxValue));
            long kills = (long)((siege.Moment - siege.Run!.Start) / double.Lerp(QuickestKill, SlowestKill, luck));
            return (world, Names.Invent(random, 1 + random.Next(Population.Strangers)), kills);
        }
    }

    /// <summary>Counted from 1.</summary>
    public int OwnRank => 1 + standings.FindIndex(one => one.World == own);

    /// <summary>The whole list, as the value of its reply.</summary>
    public string Lines =>
        Wire.Raw(string.Join(';', standings.Select((one, index) => FormattableString.Invariant($"{index + 1},{one.World},{one.BestPlayer},{one.Kills}"))));

    public static int Count(Hero me) => 1 + Others(me).Count();

    static IEnumerable<int> Others(Hero me) => GameConfig.LiveWorlds.Where(world => world != me.World).Select(GameConfig.NumberOf);
}
