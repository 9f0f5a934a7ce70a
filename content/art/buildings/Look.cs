namespace KestroGames.Content;

/// <summary>What a building is made of at its level.</summary>
/// <param name="Stage">0 to 3: timber, plaster, stone and at last something with gold on it.</param>
sealed record Look(int Level, int Stage, double Growth, SKColor Wall, SKColor Stone, SKColor Roof, SKColor Trim, bool IsLair)
{
    static readonly (uint Wall, uint Stone, uint Roof, uint Trim)[] Above =
        [(0xB88A58, 0xA89A88, 0xC8A860, 0x7A5230), (0xE8D6B0, 0xA89A88, 0xB5532F, 0x7A5230), (0xC9BBA2, 0x9A94A0, 0x8A4A3A, 0x8A5A34), (0xD8D0C4, 0xA8A4B0, 0x3F6FA3, 0xF0C042)];

    static readonly (uint Wall, uint Stone, uint Roof, uint Trim)[] Below =
        [(0x7A5A62, 0x5E5468, 0x6A3A4A, 0x4A3040), (0x8A6A70, 0x6A5E74, 0x8A2A3A, 0xC85A3A), (0x6E6482, 0x7A6E8A, 0x5A2A6A, 0xE08A3A), (0x5A4E72, 0x8A7EA0, 0x2A2A4A, 0xF0C042)];

    public static Look Of(int level, bool isLair)
    {
        int levels = isLair ? Buildings.LairLevels : Buildings.FortressLevels, stage = Math.Min(3, level * 4 / (levels + 1));
        var (wall, stone, roof, trim) = (isLair ? Below : Above)[stage];
        return new Look(level, stage, .62 + .38 * level / levels, Tone.Hex(wall), Tone.Hex(stone), Tone.Hex(roof), Tone.Hex(trim), isLair);
    }
}
