namespace KestroGames.PracticeWorld;

/// <summary>Which monsters live where.</summary>
static class Bestiary
{
    /// <summary>Of the monsters of quests and expeditions, against somebody who keeps up with his level.</summary>
    public const double QuestStrength = 0.77;

    /// <summary>Met on quests; the album has a chapter for them.</summary>
    public static readonly IReadOnlyList<int> Quest =
    [
        1, 4, 5, 8, 10, 11, 13, 14, 18, 19, 20, 22, 24, 25, 26, 29, 32, 34, 35, 40, 41, 44, 45, 50, 54, 58, 63, 65, 67, 70, 71, 72, 74, 76, 79, 80, 83,
        85, 87, 88, 91, 95, 96, 100, 104, 105, 108, 109, 111, 112, 113, 115, 116, 117, 119, 120, 121, 123, 124, 126, 127, 132, 133, 134, 138, 142, 145,
        148, 152, 155, 157, 162, 169,
    ];
}
