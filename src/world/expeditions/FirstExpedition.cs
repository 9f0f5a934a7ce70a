using static KestroGames.Varnquist.Models.EncounterID;

namespace KestroGames.PracticeWorld;

/// <summary>The guided expedition: its first half is what the tutorial talks about, and nothing in it can go wrong.</summary>
static class FirstExpedition
{
    public const int RollsOfPaper = 3, FirstWait = 45, LastWait = 15;
    public const double MonsterStrength = 0.4;

    /// <summary>With so much at each crossroad of the second half, any choices earn a star.</summary>
    const int LeastPoints = 2;

    static readonly EncounterID[][] ways =
    [
        [Dummy1, ToiletPaper, Dummy2], [EncounterID.Key, Cupcake, Dummy3], [Prince, ExcaliburInStone, ToiletPaper], [Dummy2, Chest, Cupcake],
        [ToiletPaper, Dummy1, StrawberryCake],
    ];

    /// <summary>Bright places, for a first impression.</summary>
    static readonly int[][] places = [[13, 15], [14, 2]];

    public static ExpeditionOffer Offer(ExpeditionOffer usual, int index) =>
        usual with { Mission = Story.Paper, Companions = [Story.Of(Prince), Story.Of(ExcaliburInStone), Story.Of(Dragon)], Places = places[index] };

    /// <summary>Null in the second half.</summary>
    public static int[]? WaysAt(int crossroad) => ways.ElementAtOrDefault(crossroad - 1)?.Select(encounter => (int)encounter).ToArray();

    public static bool Allows(int encounter) => encounter != (int)ToiletPaper && Story.PointsOf(encounter) >= LeastPoints;

    /// <summary>What is still missing to the second level.</summary>
    public static long LeastExperience(Hero me) => me.Character.Level == 1 ? Balance.ExperienceFor(1) - me.Character.Experience : 0;
}
