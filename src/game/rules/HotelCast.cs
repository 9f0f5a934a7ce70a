namespace KestroGames.Varnquist.Models;

/// <summary>Who lives on the floors of the guild tournament, by monster id.</summary>
public static class HotelCast
{
    const int RaidMonsters = 3;

    /// <summary>The guests of each band of floors, from the top.</summary>
    static readonly int[][] guests =
    [
        [6, 27, 56, 75, 91, 98, 106, 136, 143, 57],
        [17, 25, 30, 70, 84, 87, 119, 132, 150, 141],
        [26, 49, 54, 63, 89, 95, 127, 129, 41, 159],
        [29, 35, 40, 99, 115, 118, 131, 108, 14, 9],
        [8, 18, 50, 71, 78, 163, 146, 162, 69, 15],
        [13, 47, 96, 67, 45, 51, 103, 112, 152, 158],
        [2, 21, 28, 104, 111, 123, 133, 139, 168, 170],
        [120, 62, 59, 10, 90, 116, 153, 165, 169, 7],
        [86, 138, 80, 85, 94, 134, 137, 172, 124, 140],
        [400, 405, 409, 425, 429, 435, 445, 449, 455, 415],
    ];

    public static int Areas => guests.Length;

    public static int GuestOn(int floor)
    {
        int[] band = guests[GuildTournamentTools.GetAreaIndex(floor)];
        return band[(floor - 1) % band.Length];
    }

    /// <summary>A raid meets the guests of its area's last floors. Areas count from 1.</summary>
    public static IEnumerable<int> RaidedIn(int area) =>
        Enumerable.Range(area * GuildTournamentTools.LevelsPerArea - RaidMonsters + 1, RaidMonsters).Select(GuestOn);
}
