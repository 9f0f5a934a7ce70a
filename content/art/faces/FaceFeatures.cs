namespace KestroGames.Content;

enum Race { Human, Elf, Dwarf, Gnome, Orc, DarkElf, Goblin, Demon }

/// <summary>Which style of each feature a face has. Every number fits every race.</summary>
sealed record FaceFeatures
{
    public const int MouthCount = 10, HairCount = 10, HairColourCount = 10, BrowsCount = 6, EyesCount = 8, BeardCount = 10, NoseCount = 8,
        EarsCount = 4, MarkCount = 12, ExtraCount = 5, SkinCount = 4, IrisCount = 6, ClothesCount = 6;

    public Race Race { get; init; }
    public bool IsWoman { get; init; }

    /// <summary>The hair behind the head lies under a hood.</summary>
    public bool IsHooded { get; init; }
    public int Mouth { get; set; }
    public int Hair { get; set; }
    public int HairColour { get; set; }
    public int Brows { get; set; }
    public int Eyes { get; set; }
    public int Beard { get; set; }
    public int Nose { get; set; }
    public int Ears { get; set; }

    /// <summary>Freckles, paint, glasses, scars.</summary>
    public int Mark { get; set; }

    /// <summary>Ear rings, headbands, pipes, circlets; on a demon's head the kind of horns.</summary>
    public int Extra { get; set; }
    public int Skin { get; set; }
    public int Iris { get; set; }
    public int Clothes { get; set; }

    /// <summary>Replaces the usual colours of horns.</summary>
    public SKColor? HornColour { get; init; }

    /// <summary>Replaces the colour of the race's skins.</summary>
    public SKColor? SkinColour { get; set; }

    public static FaceFeatures Of(Dice dice, Race race, bool isWoman) => new()
    {
        Race = race,
        IsWoman = isWoman,
        Mouth = dice.Below("mouth", MouthCount),
        Hair = dice.Below("hair", HairCount),
        HairColour = dice.Below("hair colour", HairColourCount),
        Brows = dice.Below("brows", BrowsCount),
        Eyes = dice.Below("eyes", EyesCount),
        Beard = Trim(race, dice.Below("beard", BeardCount)),
        Nose = dice.Below("nose", NoseCount),
        Ears = dice.Below("ears", EarsCount),
        Mark = dice.Below("mark", MarkCount),
        Extra = dice.Below("extra", ExtraCount * 2),
        Skin = dice.Below("skin", SkinCount),
        Iris = dice.Below("iris", IrisCount),
        Clothes = dice.Below("clothes", ClothesCount),
    };

    /// <summary>Elves shave, dwarves never do, and a goblin's chin carries little.</summary>
    static int Trim(Race race, int beard) => race switch
    {
        Race.Elf => 0,
        Race.DarkElf => beard is 1 or 2 ? beard : 0,
        Race.Dwarf => beard < 3 ? beard + 5 : beard,
        Race.Goblin => beard > 4 ? 0 : beard,
        Race.Orc => beard > 5 ? 1 : beard,
        _ => beard,
    };
}
