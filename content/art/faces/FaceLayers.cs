/*
 * Paints one layer of a player portrait, or a stranger's whole head, from the words and numbers of
 * its art name. Paint reads race and gender from the second word, Features turns the layer's
 * numbers into a FaceFeatures, and Draw lets the head parts add their shapes to one Figure, which
 * goes to the canvas last. Whole makes the corresponding choices from a list of numbers, so its
 * formulas have to keep step with those in Features. The tables translate offered styles into the
 * codes that the head parts switch on.
 */
namespace KestroGames.Content;

/// <summary>
/// The layers of player portraits: "face/orcfemale/nose/3", "face/orcfemale/hair/2/7" (colour, style), "face/orcfemale/bardsprite" (body).
/// All fit one canvas; each makes room for the layers that belong before it. "face/elfmale/whole/5" is a stranger's complete head.
/// </summary>
[Draws("face")]
sealed class FaceLayers : RuledPainter
{
    /// <summary>
    /// HairStyles and BeardStyles have to match the ten digits of each string in Fashions: Whole
    /// wraps by these counts and then indexes the strings, so a larger count would run past their
    /// end.
    /// </summary>
    public const int MouthStyles = 10, NoseStyles = 8, EarStyles = 4, EyeStyles = 12, BrowStyles = 6, HairStyles = 10, HornStyles = 12, BeardStyles = 10, JewelStyles = 5;

    const int Canvas = 512, DwarfHairCanvas = 300;
    const float Scale = 1.26f, MiddleX = 258, MiddleY = 279, Reach = 70;

    /// <summary>
    /// Each of these needs a case in HeadBust.Dress, save warrior, which is its default. Draw cuts
    /// the six letters of "sprite" off again before it asks for the outfit.
    /// </summary>
    static readonly string[] Outfits = ["warrior", "mage", "scout", "assassin", "battlemage", "berserker", "demonhunter", "druid", "bard"];

    protected override IEnumerable<string> MoreWords => ["mouth", "nose", "eyes", "brows", "beard", "special", "hair", "ears", .. Outfits.Select(outfit => outfit + "sprite")];

    public override IEnumerable<string> Examples =>
        from race in Enum.GetNames<Race>()
        from gender in (string[])["male", "female"]
        from number in Enumerable.Range(1, 4)
        select $"face/{race}{gender}/whole/{number}".ToLowerInvariant();

    /// <summary>The hair colours to choose from; the first also serves brows and beards of races with a single one.</summary>
    static readonly Dictionary<Race, int[]> HairColours = new()
    {
        [Race.DarkElf] = [6, 5, 7, 9, 0],
        [Race.Goblin] = [0, 4, 6, 8, 9],
        [Race.Demon] = [0, 4, 6, 9, 7],
    };

    /// <summary>
    /// Has as many colours as each row above, because HairColourCount returns this length for the
    /// races with a row of their own too.
    /// </summary>
    static readonly int[] UsualHairColours = [2, 0, 3, 4, 6];

    /// <summary>Goblin men never dye their hair.</summary>
    public static int HairColourCount(Race race, bool woman) => race == Race.Goblin && !woman ? 1 : UsualHairColours.Length;

    /// <summary>
    /// In which order a race offers its styles of hair, for men and for women, and of beards: a digit for each. What comes first shows most, as faces by
    /// lot have one of the first five.
    /// </summary>
    static readonly Dictionary<Race, (string Men, string Women, string Beards)> Fashions = new()
    {
        [Race.Human] = ("0572964138", "0354278169", "0352164789"),
        [Race.Elf] = ("8740925613", "7490213586", "0392456781"),
        [Race.Dwarf] = ("1354927608", "2851963407", "6879401235"),
        [Race.Gnome] = ("9536071482", "1685302947", "0294136785"),
        [Race.Orc] = ("1349260587", "6142358907", "0142358679"),
        [Race.DarkElf] = ("8174026935", "7364915028", "0192645783"),
        [Race.Goblin] = ("9136047258", "6851430297", "0312456789"),
        [Race.Demon] = ("0123456789", "7541283609", "1095236487"),
    };

    static readonly uint[] HornColours = [0x4A3A3E, 0xD8C49A, 0x8A4A30, 0xF0E6D0, 0x5A6478];
    static readonly uint[] JewelColours = [0xF0C042, 0xC8D2DC, 0xD8402E, 0x3FA0E0, 0x58B848];

    /// <summary>Marks and extras that a portrait can choose; the last needs to lie over the eyes.</summary>
    static readonly (int Mark, int Extra)[] Specials = [(0, 0), (1, 0), (2, 0), (3, 0), (4, 0), (5, 0), (8, 0), (9, 0), (10, 0), (11, 0), (0, 1), (7, 0), (6, 0)];

    /// <summary>
    /// Leaves out the last entry by shortening the count, so (6, 0) has to stay at the end of
    /// Specials: 13 choices for the races named here, 12 for the others.
    /// </summary>
    public static int SpecialStyles(Race race, bool woman) => Specials.Length - (race == Race.Dwarf || race == Race.DarkElf || race == Race.Demon || (race == Race.Goblin && !woman) ? 0 : 1);

    public override SKSizeI Size(ArtName name) => name[1] == "dwarffemale" && name[2] == "hair" ? new(DwarfHairCanvas, DwarfHairCanvas) : new(Canvas, Canvas);

    /// <summary>Long ears and horns reach beyond the canvas.</summary>
    public override SKRect Overflow(ArtName name)
    {
        // Overflow is counted in pixels of the actual canvas: 70 at a width of 512, but about 41
        // for the dwarf women's hair at 300.
        float reach = Reach * Size(name).Width / Canvas;
        return name[2] is "ears" or "hair" or "special2" or "whole" ? new(reach, reach, reach, 0) : SKRect.Empty;
    }

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        // Only "female" can be tested for, as it ends in "male" itself.
        bool woman = name[1].EndsWith("female", StringComparison.Ordinal);
        // What remains after cutting off the gender is the race: "orcfemale" less six letters is
        // "orc". A word that is no race makes Enum.Parse throw.
        var race = Enum.Parse<Race>(name[1][..^(woman ? 6 : 4)], ignoreCase: true);
        // The dice come from race and gender alone, not from the full name, so that the layers of
        // one portrait start alike. The frame is in head units with the origin at the middle of
        // the face, hence the division by Scale.
        var figure = new Figure(new Dice(name[1])) { Frame = new SKRect(-MiddleX / Scale - Reach, -MiddleY / Scale - Reach, MiddleX / Scale + Reach, (Canvas - MiddleY) / Scale) };
        // A stranger's features are rolled from the full name, so another number gives another
        // face.
        if (name[2] == "whole") new PlayerHead(figure, FaceFeatures.Of(new Dice(name.Full), race, woman)) { HasShoulders = true }.Draw();
        else Draw(figure, new HeadMeasures(figure, Features(race, woman, name), null, PlayerHead.UsualTurn), name);
        // This scale has to come before the move, as MiddleX and MiddleY are measured on the 512
        // canvas: at a width of 300 the middle lands at 258 * 300 / 512, about 151.
        canvas.Scale(Size(name).Width / (float)Canvas);
        canvas.Translate(MiddleX, MiddleY);
        figure.Draw(canvas, Scale);
    }

    static FaceFeatures Features(Race race, bool woman, ArtName name)
    {
        // Names count from 1 and tables from 0: "nose/3" gives Nose 2.
        int style = name.Number(3, 1) - 1;
        var plain = new FaceFeatures { Race = race, IsWoman = woman, Ears = 1 };
        // Each arm changes just what its own layer shows. The eyes derive iris and brows from
        // their single number, and the brows only decide the eye shadow there. A male demon's
        // first number colours the horns as well as the hair, and his second picks the horns, from
        // which the hairdo follows.
        return name[2] switch
        {
            "mouth" => plain with { Mouth = style },
            "nose" => plain with { Nose = style },
            "ears" => plain with { Ears = style },
            "eyes" => plain with { Eyes = style % FaceFeatures.EyesCount, Iris = style * 5 % FaceFeatures.IrisCount, Brows = style % 6 },
            "special" => plain with { Mark = Specials[style].Mark, Extra = Specials[style].Extra },
            "special2" => plain with { Extra = style, HornColour = Hex(HornColours[style % HornColours.Length]) },
            "hair" when race == Race.Demon && !woman => Coloured() with { Extra = Second(), Hair = HairOfHorns(Second()), HornColour = Hex(HornColours[style]) },
            "hair" => Coloured() with { Hair = Hairdo(race, woman, Second()) },
            "brows" => Coloured() with { Brows = Second() },
            "beard" => Coloured() with { Beard = Beard(race, Second()) },
            _ => plain,
        };

        // Nothing wraps here, unlike in Whole: the first number has to be from 1 to 5 or the index
        // throws.
        FaceFeatures Coloured() => plain with { HairColour = (HairColours.GetValueOrDefault(race) ?? UsualHairColours)[style] };
        int Second() => name.Number(4, 1) - 1;
    }

    /// <summary>
    /// Subtracting '0' turns the digit's character into its value. For "face/orcfemale/hair/2/7"
    /// the style is 6, and "6142358907"[6] gives hairdo 8.
    /// </summary>
    static int Hairdo(Race race, bool woman, int style) => (woman ? Fashions[race].Women : Fashions[race].Men)[style] - '0';

    /// <summary>A male demon's hair comes with the horns.</summary>
    static int HairOfHorns(int horns) => horns * 3 % HairStyles;

    static int Beard(Race race, int style) => Fashions[race].Beards[style] - '0';

    /// <summary>The head that a portrait's layers make together. Styles count from 1 and wrap, in the order of a portrait's numbers:
    /// mouth, hair, hair colour, brows, eyes, beard, nose, ears, and two specials.</summary>
    public static FaceFeatures Whole(Race race, bool woman, IReadOnlyList<int> look)
    {
        int[] colours = HairColours.GetValueOrDefault(race) ?? UsualHairColours;
        int eyes = Wrap(4, EyeStyles);
        int horns = Wrap(9, HornStyles);
        // Wrapping by SpecialStyles keeps the withheld last entry out of reach for races that may
        // not have it.
        var (mark, extra) = Specials[Wrap(8, SpecialStyles(race, woman))];
        var face = new FaceFeatures
        {
            Race = race, IsWoman = woman, Mouth = Wrap(0, MouthStyles), Hair = Hairdo(race, woman, Wrap(1, HairStyles)), HairColour = colours[Wrap(2, HairColourCount(race, woman))],
            Brows = Wrap(3, BrowStyles), Eyes = eyes % FaceFeatures.EyesCount, Iris = eyes * 5 % FaceFeatures.IrisCount, Beard = woman ? 0 : Beard(race, Wrap(5, BeardStyles)),
            Nose = Wrap(6, NoseStyles), Ears = Wrap(7, EarStyles), Mark = mark, Extra = extra,
        };
        // For demons the horns take the place of the extra from Specials. Women keep their hairdo
        // and get the horn colour from the horn style, as in "special2"; men get hair from the
        // horns and horn colour from the hair colour's number, as in "hair".
        return race != Race.Demon ? face
            : face with { Extra = horns, Hair = woman ? face.Hair : HairOfHorns(horns), HornColour = Hex(HornColours[woman ? horns % HornColours.Length : Wrap(2, HornColours.Length)]) };

        // A missing number counts as 1. Adding ten rounds keeps the remainder from going negative
        // for small numbers: with 12 styles, 13 gives 0 and 0 gives 11.
        int Wrap(int index, int count) => ((index < look.Count ? look[index] : 1) - 1 + count * 10) % count;
    }

    static void Draw(Figure figure, HeadMeasures measures, ArtName name)
    {
        var hair = new HeadHair(figure, measures);
        var features = new HeadFeatures(figure, measures);
        var marks = new HeadMarks(figure, measures);
        var bust = new HeadBust(figure, measures);
        bool woman = measures.Face.IsWoman;
        if (name[2].EndsWith("sprite", StringComparison.Ordinal))
        {
            // The body goes first so that the skull covers the upper end of the neck.
            bust.Dress(name[2][..^6]);
            features.Skull();
            return;
        }
        // The hair layer can't know which ears the portrait has, so it spares only what the ears
        // of all styles have in common.
        Shape[] ears = name[2] == "hair" ? [features.CommonEar(-1), features.CommonEar(1)] : [];
        if (name[2] == "hair") hair.BackHair();
        if (name[2] == "ears") features.Ears();
        // What lies behind the head, back hair or ears, has to be drawn before this cut, and what
        // lies on the face after it, or the cut would take the wrong parts.
        figure.Cut(() =>
        {
            // Back hair has to leave room for neck and shoulders as well.
            if (name[2] == "hair") bust.Plain();
            foreach (var ear in ears) figure.Fill(ear, Tone.Ink);
            features.Skull();
        });
        // The rest of longer ears vanishes behind this line.
        foreach (var ear in ears) figure.Stroke(ear.Path, figure.ContourWidth * 2, Tone.Ink, SKBlendMode.SrcATop);
        switch (name[2])
        {
            case "mouth": features.Mouth(); break;
            case "nose": features.Nose(); break;
            case "eyes": features.Eyes(); break;
            case "brows": features.Brows(); break;
            // Women have jewels in place of a beard: the first number is the colour, the second
            // the kind.
            case "beard" when woman: marks.Jewels(name.Number(4, 1) - 1, Hex(JewelColours[name.Number(3, 1) - 1])); break;
            case "beard": new HeadBeard(figure, measures).Beard(); break;
            // A woman's horns are a layer of their own beneath the hair, while a man's are drawn
            // with his hair below.
            case "special2": hair.Horns(underHair: true); break;
            case "special":
                // The order stacks the specials: flat marks on the skin, then patch and glasses,
                // then what stands out from the face.
                marks.FlatMarks();
                if (measures.HasPatch) features.Patch();
                features.Glasses();
                marks.RaisedMarks();
                marks.Extras();
                break;
            case "hair":
                hair.FrontHair();
                if (!woman) hair.Horns();
                break;
        }
    }
}
