/*
 * Works out a head's measures and colours once, in the constructor, from race, sex and the face's
 * numbers; afterwards they are only read, by HeadHair and HeadMarks among others. The order of
 * steps matters: the race's row is read first, then narrowed for women, and only then do the
 * outline, mouth and hairline build on it. Widths are counted from the middle of the face and
 * heights downwards, so what lies above the middle is negative, though Crown itself is positive.
 */
namespace KestroGames.Content;

/// <summary>Where everything sits on a head. Features are placed by these measures alone, so every style fits every race.</summary>
sealed class HeadMeasures
{
    /// <summary>
    /// The marks in HeadMarks have no case for this number; it only sets HasPatch.
    /// </summary>
    const int EyePatch = 6;

    /// <summary>
    /// All three palettes hold six colours, so face.Iris must lie between 0 and 5 whichever is
    /// used.
    /// </summary>
    static readonly uint[] IrisColours = [0x4A8CC8, 0x6E9A3A, 0x8A5A2A, 0xC8902A, 0x8A5AB0, 0xC8402E];
    static readonly uint[] GlowingIrisColours = [0xF0C042, 0xE8502E, 0xD070D0, 0xF0A030, 0x70D0D0, 0xF0E0A0];
    static readonly uint[] GoblinIrisColours = [0xD8902A, 0xC8402E, 0xB0A020, 0xD8902A, 0x8A5AB0, 0xC86020];

    /// <summary>Half widths at skull, cheek, jaw and chin; then height down to the chin and up to the crown.</summary>
    static readonly double[][] Table =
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

    public HeadMeasures(Figure figure, FaceFeatures face, Mood? mood, double turn)
    {
        Face = face;
        Turn = turn;
        // Rows follow the order of the Race enum. A new race needs its row at the same place, or
        // it takes another's head or runs past the end.
        double[] table = Table[(int)face.Race];
        Skull = table[0];
        Cheek = table[1];
        Jaw = table[2];
        double chin = table[3];
        ChinY = table[4];
        Crown = table[5];
        // Has to come before anything derived from these widths. The first row's jaw goes from 70
        // to 60.2 and its chin from 116 to 112.52; dwarves lose less, and the crown stays as it
        // is.
        if (face.IsWoman)
        {
            Jaw *= face.Race == Race.Dwarf ? .95 : .86;
            chin *= face.Race == Race.Dwarf ? .95 : .78;
            Cheek *= .95;
            Skull *= .98;
            ChinY *= .97;
        }
        // A colour set on the face wins; otherwise race and skin number must both exist in the
        // table.
        Skin = face.SkinColour ?? Hex(PlayerHead.SkinColours[(int)face.Race][face.Skin]);
        HairColour = Hex(PlayerHead.HairColours[face.HairColour]);
        // Both halves mirror each other except the middle of the chin, which moves by .6 of the
        // turn.
        Outline = figure.Smooth((0, -Crown), (Skull * .62, -Crown * .86), (Skull * .97, -Crown * .42), (Cheek, 14), (Jaw * 1.02, ChinY * .62),
            (chin + 8, ChinY * .97), (0 + turn * .6, ChinY + 2), (-chin - 8, ChinY * .97), (-Jaw * 1.02, ChinY * .62), (-Cheek, 14),
            (-Skull * .97, -Crown * .42), (-Skull * .62, -Crown * .86));
        EyeDistance = face.Race switch
        {
            Race.Goblin => 50,
            Race.Orc => 40,
            Race.Gnome => 44,
            Race.Dwarf => 43,
            _ => 41
        };
        EyeY = face.Race switch
        {
            Race.Dwarf => -8,
            Race.Gnome => -4,
            Race.Goblin => -2,
            Race.Orc => -14,
            _ => -6
        };
        Eye = face.Race switch
        {
            Race.Goblin => 30,
            Race.Gnome => 29,
            Race.Orc => 22,
            Race.Elf or Race.DarkElf => 26,
            Race.Demon => 25,
            Race.Dwarf => 24,
            _ => 26
        };
        // Applies to every race: the default 26 becomes 32.24 for a woman and 29.12 for a man.
        Eye *= face.IsWoman ? 1.24 : 1.12;
        // Race decides first; sex counts only for races without a slant of their own.
        Slant = face.Race switch
        {
            Race.Elf or Race.DarkElf => 9,
            Race.Demon => 10,
            Race.Goblin => 5,
            _ => face.IsWoman ? 4 : 0
        };
        Roundness = face.Race is Race.Elf or Race.DarkElf or Race.Demon ? .78 : face.IsWoman ? .92 : .9;
        Iris = Hex((face.Race is Race.DarkElf or Race.Demon ? GlowingIrisColours : face.Race == Race.Goblin ? GoblinIrisColours : IrisColours)[face.Iris]);
        // A mood passed in replaces the face's own. Otherwise Eyes chooses one, and 7 or more
        // takes the last.
        Mood = mood ?? (face.Eyes switch
        {
            0 => new Mood(.16, 0, .08, .5, -.12, 0),
            1 => new Mood(.3, 9, .14, .46, -.2, 0),
            2 => new Mood(.42, -4, .12, .48, -.25, .05),
            3 => new Mood(.06, -6, 0, .4, -.1, -.05),
            4 => new Mood(.26, -9, .2, .54, -.1, .1),
            5 => new Mood(.24, 15, .24, .4, -.15, 0),
            6 => new Mood(.1, 0, .26, .6, -.05, -.1),
            _ => new Mood(.48, 4, .3, .44, -.45, .05)
        });
        HasPatch = face.Mark == EyePatch;
        MouthY = ChinY * .66;
        // Features move further the more they stand out: a turn of 10 shifts the chin by 6, the
        // mouth by 14 and the nose by 17.
        MouthX = turn * 1.4;
        // Dwarves are tested first, so their women keep .7 and not .69.
        if (face.Race == Race.Dwarf)
            MouthY = ChinY * .7;
        else if (face.IsWoman)
            MouthY = ChinY * .69;
        Lips = face.IsWoman ? Skin.Darker(.15).Mix(Hex(new uint[] { 0xC03848, 0xB04878, 0xC86048 }[face.Skin % 3]), .75) : Skin.Darker(.3);
        MouthWidth = face.Race is Race.Orc or Race.Goblin ? 74 : 58;
        if (face.IsWoman)
            MouthWidth *= .82;
        NoseX = turn * 1.7;
        NoseY = face.Race is Race.Orc ? 12 : face.Race is Race.Goblin ? 14 : 18;
        // Compares places in the Race enum: orcs and all races after them get half the red.
        NoseColour = Skin.Mix(Hex(0xE0604A), face.Race >= Race.Orc ? .1 : .2);
        // Sex and race multiply: a gnome woman has .66 * 1.25 = .825.
        NoseSize = (face.IsWoman ? .66 : 1) * (face.Race switch
        {
            Race.Dwarf => 1.2,
            Race.Gnome => 1.25,
            Race.Goblin => 1.15,
            Race.Elf or Race.DarkElf => .84,
            _ => 1
        });
        // Negative, unlike Crown, so it can be used directly as a height: a crown of 126 gives
        // -52.92.
        Hairline = -Crown * .42;
    }

    public FaceFeatures Face { get; }
    public Shape Outline { get; }
    public Mood Mood { get; }

    /// <summary>How far the features lie beside the middle.</summary>
    public double Turn { get; }
    public double Skull { get; }
    public double Cheek { get; }
    public double Jaw { get; }
    public double ChinY { get; }
    public double Crown { get; }
    public double EyeDistance { get; }
    public double EyeY { get; }
    /// <summary>
    /// Half the eye's width; half its height is this times Roundness.
    /// </summary>
    public double Eye { get; }
    public double Slant { get; }
    public double Roundness { get; }
    public double MouthY { get; }
    public double MouthX { get; }
    public double MouthWidth { get; }
    public double NoseX { get; }
    public double NoseY { get; }
    public double NoseSize { get; }
    public double Hairline { get; }
    public SKColor Skin { get; }
    public SKColor HairColour { get; }
    public SKColor Iris { get; }
    public SKColor Lips { get; }
    public SKColor NoseColour { get; }
    public bool HasPatch { get; }
}
