namespace KestroGames.PracticeWorld;

/// <summary>An expedition that the tavern offers.</summary>
/// <param name="Companions">The stories that are met beside the mission's.</param>
/// <param name="Places">Before and after half-time.</param>
/// <param name="QuestLengths">As long as so many of the hero's longest quests.</param>
sealed record ExpeditionOffer(Story Mission, Story[] Companions, int[] Places, int QuestLengths)
{
    const int CompanionCount = 3;

    /// <summary>Seconds. A smaller rest of thirst is never left over.</summary>
    const int LeastThirst = 2 * Balance.Minute;

    static readonly int[] lengths = [2, 3];

    /// <summary>A short and a long one, with different missions and places.</summary>
    /// <param name="isWanted">The places that come first.</param>
    public static ExpeditionOffer[] Make(Random random, Func<int, bool> isWanted)
    {
        Story[] missions = [.. Story.Missions.Shuffled(random)];
        int[][] places = [.. AdventurePlaces.All.Shuffled(random).OrderByDescending(isWanted).Chunk(2)];
        return [.. lengths.Select((length, i) => new ExpeditionOffer(missions[i], CompanionsOf(missions[i]), places[i], length))];

        Story[] CompanionsOf(Story mission) => [.. Story.Tales.Where(tale => tale != mission).Shuffled(random).Take(CompanionCount)];
    }

    /// <summary>Its price in seconds, with the hero's mount; when less is left, what is left.</summary>
    public int Thirst(Hero me)
    {
        double minutes = Math.Round(QuestLengths * Balance.QuestLength(me.Character.Level));
        int full = (int)Math.Round(minutes * Balance.Minute * me.Character.TravelShare);
        int left = me.Tavern.Thirst;
        return left - full >= LeastThirst || left == 0 ? full : Math.Max(left, Math.Min(full, LeastThirst));
    }
}
