/*
 * Paints one fighter from a name that describes person, class, looks, equipment and pose. FrameOf
 * finds the space that the pose needs, and Size, Pivot and Paint all rely on it, so picture,
 * anchor and drawing agree. Paint lets Create choose a companion or a dressed player, has that
 * figure filled, and then draws it scaled with its origin at the ground point. Frames are written
 * for a figure facing left and mirrored for the right.
 */
namespace KestroGames.Content;

/// <summary>
/// People who fight, in a pose: "fighter/right/humanmale/1/3-4-2-1-5-2-3-1-1-1/0/1-14-3/4-2/coil". The parts are the side they face, who they are
/// (race and gender, or a companion's trade), class, the ten numbers of the face, the colour of the clothes, weapon and shield (line, picture and colour;
/// 0 for the outfit's own, "-" for none), and the pose. The origin is the ground between the feet.
/// </summary>
[Draws("fighter")]
sealed class Fighters : Painter
{
    /// <summary>
    /// The remainders keep the values in range while the numbers run through all eleven classes and
    /// all eight values of Race. Number 3, for instance, is a female with the face
    /// 3-3-4-2-3-3-3-2-1-1.
    /// </summary>
    public override IEnumerable<string> Examples =>
        from number in Enumerable.Range(1, 11)
        from pose in (string[])["ready", "coil", "strike"]
        select $"fighter/right/{(Race)(number % 8)}{(number % 3 == 0 ? "female" : "male")}/{number}/{number}-{number}-{number % 5 + 1}-2-{number}-{number % 5}-{number}-2-1-1/0/0/0/{pose}";

    const int Warrior = 1, Assassin = 4, Berserker = 6, DemonHunter = 7, Paladin = 11;

    /// <summary>What each pose needs, for a figure that faces left.</summary>
    static readonly Dictionary<string, SKRectI> Frames = new()
    {
        ["ready"] = new(-530, -960, 430, 60),
        ["coil"] = new(-440, -870, 570, 60),
        ["over"] = new(-510, -960, 420, 60),
        ["strike"] = new(-700, -880, 440, 80),
        ["through"] = new(-650, -850, 460, 240),
        ["parry"] = new(-410, -880, 550, 60),
        ["hurt"] = new(-450, -850, 580, 240),
        ["cheer"] = new(-520, -960, 440, 130),
        ["down"] = new(-460, -780, 560, 240),
        ["walk"] = new(-560, -930, 420, 60),
        ["step"] = new(-560, -930, 420, 60),
        ["cast"] = new(-500, -930, 470, 60),
        ["aim"] = new(-480, -930, 350, 60),
        ["stand"] = new(-480, -960, 390, 60),
    };

    /// <summary>As large as a fight shows them, so that no frame has to scale them.</summary>
    const float Scale = 1.12f;

    /// <summary>
    /// Only the first pose is checked here, and FrameOf depends on it: it looks that pose up
    /// without a fallback.
    /// </summary>
    protected override bool Understands(ArtName name) => name[1] is "left" or "right" && Frames.ContainsKey(name[8].Split('-')[0]);

    public override SKSizeI Size(ArtName name)
    {
        var frame = FrameOf(name);
        // Even scales and rounds down to an even number. The ready frame is 960 wide: 960 * 1.12 =
        // 1075.2, which becomes 1074.
        return new(Even(frame.Width), Even(frame.Height));
    }

    /// <summary>Whole pixels also at half the size.</summary>
    static int Even(int length) => (int)(length * Scale / 2) * 2;

    public override SKPoint Pivot(ArtName name)
    {
        var frame = FrameOf(name);
        // The ground point as a share of the picture, measured from the left and from the bottom.
        // Ready facing left gives 530 / 960 = .55 and 60 / 1020 = .06.
        return new(-frame.Left / (float)frame.Width, frame.Bottom / (float)frame.Height);
    }

    static SKRectI FrameOf(ArtName name)
    {
        string[] poses = name[8].Split('-');
        var frame = Frames[poses[0]];
        // Three parts name a move between two poses, so the frame has to hold both: ready and coil
        // together reach from -530 to 570. The rectangle is a struct, so the union changes this
        // copy and not the table.
        if (poses.Length == 3 && Frames.TryGetValue(poses[1], out var next)) frame.Union(next);
        // Mirroring swaps the sides as well as their signs; otherwise left would end up greater
        // than right.
        return name[1] == "right" ? new(-frame.Right, frame.Top, -frame.Left, frame.Bottom) : frame;
    }

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var frame = FrameOf(name);
        // The seed covers person, class and face but not pose or equipment, so the same fighter
        // starts from the same dice in every pose.
        var figure = new Figure(new Dice(string.Join('/', name[2], name[3], name[4])), name[1] == "right") { Frame = new SKRect(frame.Left, frame.Top, frame.Right, frame.Bottom) };
        Create(figure, name).Draw();
        // The canvas is moved in final pixels while the frame is unscaled, hence the factor here.
        canvas.Translate(-frame.Left * Scale, -frame.Top * Scale);
        figure.Draw(canvas, Scale);
    }

    static Somebody Create(Figure figure, ArtName name)
    {
        var pose = Pose.Of(name[8]);
        // Names ending in female also end in male, so this one test catches both; any other name
        // is a companion's trade.
        if (!name[2].EndsWith("male", StringComparison.Ordinal)) return Companions.Create(figure, name[2], pose);
        int trade = name.Number(3, 1);
        var weapon = Held(figure, trade == DemonHunter ? "crossbow" : "weapon", name[6]);
        // The shield that parries is drawn apart, and larger.
        var other = name[8] == "parry" && trade is Warrior or Paladin ? () => { } : Held(figure, trade is Assassin or Berserker ? "weapon" : "shield", name[7]);
        return Dress(figure, FaceOf(name), trade, name.Number(5), pose, weapon, other);
    }

    static FaceFeatures FaceOf(ArtName name)
    {
        bool woman = name[2].EndsWith("female", StringComparison.Ordinal);
        // Cuts off the gender, so humanfemale leaves human. If the rest is no race, TryParse sets
        // the enum's zero value and the painting goes on.
        Enum.TryParse<Race>(name[2][..^(woman ? 6 : 4)], ignoreCase: true, out var race);
        // A part that cannot be read counts as 1, so 3-x-2 becomes 3, 1, 2.
        int[] look = [.. name[4].Split('-').Select(number => int.TryParse(number, out int read) ? read : 1)];
        return FaceLayers.Whole(race, woman, look);
    }

    /// <summary>The colours of a class's clothes; the first are the player's own.</summary>
    static uint Cloth(int colour, params ReadOnlySpan<uint> own) => own[Math.Max(0, colour) % own.Length];

    /// <summary>
    /// Numbers without an arm of their own, 1 included, are dressed as a warrior. Cloth wraps the
    /// colour round its list and treats negative ones as 0, so colour 5 of four picks the second.
    /// Only assassin, berserker, paladin and warrior take something in the other hand.
    /// </summary>
    static Somebody Dress(Figure figure, FaceFeatures face, int number, int colour, Pose pose, Action? weapon, Action? other) => number switch
    {
        2 => new MageOutfit(figure, face, Cloth(colour, 0x5A4AA0, 0x7A3E8E, 0x2F7F79, 0x9C3B50)) { Pose = pose, InHand = weapon },
        3 => new ScoutOutfit(figure, face, Cloth(colour, 0x5F8F3A, 0xA8543A, 0x3F7FA8, 0x8A6AA0)) { Pose = pose },
        Assassin => new AssassinOutfit(figure, face, Cloth(colour, 0x4A4258, 0x3A5258, 0x5A3A42, 0x48503A),
            Cloth(colour, 0xC8402E, 0xE0A030, 0x3FA0A8, 0x9A5AC0))
        { Pose = pose, InHand = weapon, InOtherHand = other },
        5 => new BattleMageOutfit(figure, face, Cloth(colour, 0x2F62A0, 0x8A3A5A, 0x3A7A5A, 0x6A4AA0)) { Pose = pose, InHand = weapon },
        Berserker => new BerserkerOutfit(figure, face, Cloth(colour, 0x2A5AA0, 0xB8402E, 0x2E8A5A, 0x8A4AA0)) { Pose = pose, InHand = weapon, InOtherHand = other },
        DemonHunter => new DemonHunterOutfit(figure, face, Cloth(colour, 0x6A3A30, 0x3A4A6A, 0x4A5A3A, 0x5A3A5A)) { Pose = pose, InHand = weapon },
        8 => new DruidOutfit(figure, face, Cloth(colour, 0x7A8A3A, 0x8A7A4A, 0x5A8A6A, 0xA07A3A)) { Pose = pose },
        9 => new BardOutfit(figure, face, Cloth(colour, 0x9A3B6A, 0x3F7FA8, 0x5F8F3A, 0xC8702E)) { Pose = pose, InHand = weapon },
        10 => new NecromancerOutfit(figure, face, Cloth(colour, 0x3E5A50, 0x4A4268, 0x5A4038, 0x3A4A62)) { Pose = pose, InHand = weapon },
        Paladin => new PaladinOutfit(figure, face, Cloth(colour, 0x3F6FA8, 0xA8324A, 0x3F8A5A, 0x7A4AA0)) { Pose = pose, InHand = weapon, InOtherHand = other },
        _ => new WarriorOutfit(figure, face, Cloth(colour, 0x2F7F79, 0xB5432F, 0x3F6FA8, 0x8A6A2E)) { Pose = pose, InHand = weapon, InOtherHand = other },
    };

    static Action? Held(Figure figure, string type, string item)
    {
        if (item == "-") return () => { };
        string[] parts = item.Split('-');
        return parts.Length == 3 && int.TryParse(parts[0], out int line) && int.TryParse(parts[1], out int number) && int.TryParse(parts[2], out int colour)
            ? Items.Held(figure, type, (ItemLine)Math.Clamp(line, 1, 3), number, colour)
            : null;
    }
}
