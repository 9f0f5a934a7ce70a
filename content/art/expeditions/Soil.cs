/*
 * Lists the kinds of ground with their colours, their light and the numbers of the places they
 * suit, and finds the one for a place.
 */
namespace KestroGames.Content;

/// <summary>The ground of a crossroad, and the places that it suits.</summary>
sealed record Soil(string Name, SKColor Grass, SKColor Path, SKColor Leaves, LightTable Light, bool Blooms, int[] Places)
{
    public static readonly Soil[] All =
    [
        new("meadow", Hex(0x78AE42), Hex(0xE2C288), Hex(0x4E8F3A), LightTable.Day, true, [4, 5, 9, 12, 13, 14, 15, 17, 18, 19]),
        new("dry", Hex(0xC9A23E), Hex(0xEBD2A0), Hex(0xB9702C), LightTable.Day, false, [2, 3, 6, 8, 20]),
        new("snow", Hex(0xDCE8F6), Hex(0xAEB4CC), Hex(0x4F8478), LightTable.Winter, false, [10, 11, 21]),
        new("night", Hex(0x6F9A6A), Hex(0xE8D2A8), Hex(0x4A7A62), LightTable.Dusk, false, [1, 7]),
        new("cave", Hex(0x56688A), Hex(0xA9B2C4), Hex(0x44527A), LightTable.Day, false, [16]),
    ];

    /// <summary>
    /// The first soil that lists the place wins, and a place in no list gets the first entry, so
    /// the meadow has to stay at the top of All.
    /// </summary>
    public static Soil Of(int place) => All.FirstOrDefault(soil => soil.Places.Contains(place)) ?? All[0];
}
