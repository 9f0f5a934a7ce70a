/*
 * Keeps the colour and proportion tables for a player's head apart from the drawing code.
 * SkinColours and Measures have eight rows each, so one row number fits both, and a row added to
 * one needs its counterpart in the other.
 */
namespace KestroGames.Content;

partial class PlayerHead
{
    /// <summary>Neck, shoulders and clothes below the head.</summary>
    public bool HasShoulders { get; init; }

    public static readonly uint[][] SkinColours =
    [
        [0xFAD0A8, 0xEDB284, 0xC98A5C, 0x9A6442],
        [0xF8DCC0, 0xF2CDA6, 0xEBC9B4, 0xD9B08A],
        [0xF6BC94, 0xE8A67A, 0xF0B096, 0xC08058],
        [0xF6BE9C, 0xEBA984, 0xF2C8A4, 0xC98C68],
        [0x86A84C, 0x6C9048, 0x98A058, 0x5E8A66],
        [0x8878B8, 0x6A6AA4, 0x9C86A8, 0x56648E],
        [0xB4C850, 0x92BC44, 0xCDBE54, 0x7CB060],
        [0xD0503A, 0xB03648, 0xDC7440, 0x97406E],
    ];

    public static readonly uint[] HairColours = [0x33262E, 0x5C3722, 0x93502A, 0xE4B450, 0xD0561F, 0xA9A6A4, 0xEFE9DC, 0x3F74A8, 0x4F9250, 0xD0628E];

    /// <summary>
    /// This table and the two below it hold six colours each, so an index that is in range for one
    /// is in range for the others; keep their lengths equal.
    /// </summary>
    static readonly uint[] IrisColours = [0x4A8CC8, 0x6E9A3A, 0x8A5A2A, 0xC8902A, 0x8A5AB0, 0xC8402E];
    static readonly uint[] GlowingIrisColours = [0xF0C042, 0xE8502E, 0xD070D0, 0xF0A030, 0x70D0D0, 0xF0E0A0];
    static readonly uint[] GoblinIrisColours = [0xD8902A, 0xC8402E, 0xB0A020, 0xD8902A, 0x8A5AB0, 0xC86020];

    /// <summary>Half widths at skull, cheek, jaw and chin; then height down to the chin and up to the crown.</summary>
    static readonly double[][] Measures =
    [
        [92, 91, 70, 32, 116, 126],
        [86, 82, 56, 19, 124, 128],
        [99, 104, 90, 50, 100, 112],
        [104, 103, 74, 34, 94, 122],
        [80, 98, 101, 62, 118, 108],
        [85, 81, 54, 17, 126, 126],
        [108, 92, 54, 15, 106, 108],
        [85, 89, 66, 20, 128, 120],
    ];
}
