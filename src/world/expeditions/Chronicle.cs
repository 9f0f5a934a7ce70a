using Rules = KestroGames.Varnquist.Models.Expeditions;

namespace KestroGames.PracticeWorld;

/// <summary>What an expedition has met so far, and the heroism that it has earned by that.</summary>
sealed class Chronicle
{
    public const int LogLength = 4, MissionPoints = 5, PointsPerCollected = 2;

    /// <summary>The encounters, the newest first.</summary>
    public List<int> Met { get; set; } = [];

    public int Score { get; set; }

    /// <summary>The encounter that the mission asks for.</summary>
    public int Goal { get; set; }

    /// <summary>How often; 0 for as often as possible.</summary>
    public int Wanted { get; set; }

    public bool IsCounted => Wanted == 0;
    public int Collected => Math.Min(Met.Count(met => met == Goal), IsCounted ? int.MaxValue : Wanted);
    public IEnumerable<int> Log => Met.Take(LogLength);
    public int Stars => Rules.MinHeroPointsPerStar.Skip(1).Count(least => Score >= least);

    /// <summary>Single finds are counted; the end of a short story is wanted twice, that of a long one once.</summary>
    public static Chronicle Begin(Story mission) => new() { Goal = mission.End, Wanted = mission.Length switch { 1 => 0, 2 => 2, _ => 1 } };

    public int StepsOf(Story story) => Met.Count(met => Story.Of(met) == story);

    public void Meet(int encounter, bool isLast)
    {
        var story = Story.Of(encounter);
        int before = Collected;
        bool hasBounty = encounter == story.End && story.Bounty is { } notice && Log.Contains(notice);
        Met.Insert(0, encounter);
        Score += Story.PointsOf(encounter) + (hasBounty ? Rules.BountyBonus : 0) + MissionResult(before, isLast);
    }

    int MissionResult(int collectedBefore, bool isLast)
    {
        if (IsCounted) return isLast ? Collected * PointsPerCollected : 0;
        if (Collected < Wanted) return isLast ? -MissionPoints : 0;
        return collectedBefore < Wanted ? MissionPoints : 0;
    }
}
