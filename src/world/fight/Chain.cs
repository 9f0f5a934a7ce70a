namespace KestroGames.PracticeWorld;

/// <summary>A fight of two teams, as one duel after the other: whoever wins meets the next with the life that is left.</summary>
sealed class Chain
{
    readonly List<Duel> duels = [];

    /// <param name="left">In the order in which they step forward; at least one, as on the right.</param>
    /// <param name="catapultLoads">Of the left team, which saves them for the last duels.</param>
    public Chain(IReadOnlyList<Fighter> left, IReadOnlyList<Fighter> right, Random random, int catapultLoads = 0)
    {
        LoadsLeft = catapultLoads;
        var ours = left[0];
        var theirs = right[0];
        while (true)
        {
            bool fires = Math.Min(left.Count - LeftLosses, right.Count - RightLosses) <= LoadsLeft;
            if (fires) LoadsLeft--;
            var duel = new Duel(ours, theirs, random, fires);
            duels.Add(duel);
            if (duel.LeftWon) RightLosses++;
            else LeftLosses++;
            if (LeftLosses == left.Count || RightLosses == right.Count) break;
            ours = duel.LeftWon ? ours with { Wounds = ours.Life - duel.LeftLife } : left[LeftLosses];
            theirs = duel.LeftWon ? right[RightLosses] : theirs with { Wounds = theirs.Life - duel.RightLife };
        }
        Waiting = [.. LeftWon ? left.Skip(LeftLosses + 1) : right.Skip(RightLosses + 1)];
    }

    public IReadOnlyList<Duel> Duels => duels;
    public bool LeftWon => duels[^1].LeftWon;

    /// <summary>How many of a team have fallen.</summary>
    public int LeftLosses { get; }

    public int RightLosses { get; }

    /// <summary>In the catapult, afterwards.</summary>
    public int LoadsLeft { get; }

    /// <summary>Those of the winning team whose turn never came.</summary>
    public IReadOnlyList<Fighter> Waiting { get; }
}
