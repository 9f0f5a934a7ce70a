/*
 * Builds the figure of one of three guards for one frame of idling or reacting. Frame is the way
 * in: it turns the frame number into a breath and a gesture, gets a pose and a mood from PoseOf
 * and MoodOf, and calls Draw on a guard made for that one frame. The overrides supply his chest,
 * belt, helmet, weapon and mug. Faces and colours come largely from Guards.Named, while build and
 * movement are chosen here by number, 1 to 3.
 */
namespace KestroGames.Content;

/// <summary>The three who guard the town from the comfort of its main road: Hob takes it seriously, Nob keeps warm, Gob sleeps standing.</summary>
sealed class TownGuard : Somebody
{
    /// <summary>
    /// Glances, Sips and Nods are read by frame, so each needs IdleFrames entries; SpokenTo is read
    /// by number - 1.
    /// </summary>
    public const int IdleFrames = 6, ReactionFrames = 8;

    /// <summary>The mouths of the three while somebody talks to them.</summary>
    static readonly int[] SpokenTo = [2, 1, 3];

    /// <summary>Hob keeps an eye on either end of the road.</summary>
    static readonly int[] Glances = [0, -1, -1, 0, 1, 1];

    /// <summary>Nob takes a sip, and Gob sinks into sleep until something wakes him.</summary>
    static readonly double[] Sips = [0, 0, 0, .55, .6, 0], Nods = [0, -.12, -.24, -.36, -.48, .35];

    readonly int number;

    TownGuard(Figure figure, int number, int mouth) : base(figure, Guards.Named(number).Face with { Mouth = mouth, SkinColour = Hex(Guards.Named(number).Skin) })
    {
        this.number = number;
        uint tabard = Guards.Named(number).Plume;
        Coat = tabard;
        Sleeve = Metal(0xA4B0BE);
        Cuff = Metal(0x96A4B2);
        Glove = 0x8A5230;
        Trousers = Hex(tabard).Darker(.35);
        Shoes = 0x5A3A28;
        HasSkirt = true;
        (Shoulder, Belly, Hip, Trunk) = number switch { 1 => (118, 92, 80, 212), 2 => (120, 132, 96, 200), _ => (92, 70, 66, 170) };
    }

    /// <summary>One frame of standing about, or of having been spoken to.</summary>
    public static Figure Frame(int number, bool isReaction, int frame)
    {
        // The dice are seeded with the guard's number and not with the frame, so chance starts
        // alike in each of his frames.
        var figure = new Figure(new Dice($"guard/{number}")) { ContourWidth = 13 };
        double part = frame / (double)(isReaction ? ReactionFrames : IdleFrames);
        double breath = Math.Sin(part * Math.Tau);
        // A reaction swells from 0 to 1 at frame 4 and falls back. The power .6 quickens its
        // start: frame 1 gives .56 where the plain sine gives .38.
        double gesture = isReaction ? Math.Pow(Math.Sin(part * Math.PI), .6) : number switch { 2 => Sips[frame], 3 => Nods[frame], _ => 0 };
        new TownGuard(figure, number, isReaction ? SpokenTo[number - 1] : Guards.Named(number).Face.Mouth)
        {
            // Glances must not be read in a reaction, whose frames 6 and 7 lie beyond its six
            // entries.
            Pose = PoseOf(number, gesture, breath, isReaction ? 0 : Glances[frame]),
            Face = MoodOf(number, isReaction, frame)
        }.Draw();
        return figure;
    }

    /// <summary>
    /// Arms are tried from the top, so (_, true) is left for guard 2 and the last arm for his
    /// idling. Guard 1 blinks in frame 3, and guard 3 is scared for six of his eight frames before
    /// sleep returns.
    /// </summary>
    static Mood MoodOf(int number, bool isReaction, int frame) => (number, isReaction) switch
    {
        (3, false) => Mood.Sleepy with { Lid = 1 },
        (3, true) => frame < 6 ? Mood.Scared : Mood.Sleepy,
        (1, false) => Guards.Named(1).Mood with { Lid = frame == 3 ? 1 : .06, LookX = Glances[frame] * .7 },
        (1, true) => Mood.Happy,
        (_, true) => Mood.Sly,
        _ => Guards.Named(number).Mood,
    };

    /// <summary>
    /// Each arm changes only what its guard moves; the rest stays as in stand. Gob's idle gestures
    /// are negative: -.48 sinks his hip from -138 to about -117 and takes his nod from -17 to about
    /// -27, breath aside, while .35 in the last frame lifts him above where he began.
    /// </summary>
    static Pose PoseOf(int number, double gesture, double breath, int glance = 0)
    {
        var stand = Pose.Stand with { Hip = (0, -168 + breath * 3), Head = (0, breath * 4), Hand = (-176, -250 + breath * 2), Blade = -3, Other = (140, -176 + breath * 3) };
        return number switch
        {
            // salutes
            1 => stand with
            {
                Nod = glance * 6,
                Head = (glance * 12, breath * 4),
                Lean = -gesture * 3,
                Hand = (-176, -250 - gesture * 46),
                Other = (140 + gesture * 2, -176 - gesture * 250),
                Guard = gesture * -20
            },
            2 => stand with { Lean = gesture * 4, Other = (166 + gesture * 20, -226 - gesture * 160 + breath * 5), Nod = gesture * 6 }, // drinks to the visitor's health
            _ => stand with
            {
                Hip = (0, -138 + breath * 3 - gesture * 44),
                Lean = -7 + gesture * 13,
                Nod = -17 + gesture * 20 + breath * 2,
                Head = (-16 + gesture * 16, 8 + breath * 5),
                Front = (-50, -20 - gesture * 26),
                Back = (54, -20 - gesture * 26)
            },
        };
    }

    protected override void Chest()
    {
        Fill(Polygon((-14, -230), (6, -230), (8, 90), (-16, 90)), Hex(0xF0D890));
        Fill(Star(-4, -104, 44, 5, .5), Gold);
        Fill(Polygon((-200, 44), (200, 44), (200, 58), (-200, 58)), Hex(0xF0D890));
    }

    protected override void Over() => Belt(number == 2 ? 124 : 84);

    protected override void Hat() => new GuardHead(Figure, Guards.Named(number)).Helmet();

    protected override void Weapon()
    {
        Part(Tube((0, 240, 11), (0, 0, 11), (0, -300, 11)), 0x8A5730);
        Part(Smooth(Sharp(-12, -296), Sharp(0, -400), Sharp(12, -296)), Metal(0xC4D2E0));
        Part(Smooth(Sharp(-8, -300), (-60, -316), Sharp(-108, -286), (-92, -230), Sharp(-70, -190), (-40, -216), Sharp(-8, -222)), Metal(0xB4C0CC));
        Part(Smooth(Sharp(8, -280), Sharp(70, -262), Sharp(8, -240)), Metal(0xB4C0CC));
    }

    /// <summary>Nob's mug.</summary>
    protected override void Other()
    {
        if (number != 2) return;
        // Handle first, then the mug over its ends, then the foam over the rim.
        Part(Tube((-50, -26, 9), (-78, -10, 9), (-72, 26, 9), (-46, 30, 9)), 0xC98B4B);
        Part(Slab(10, (-48, -54), (40, -54), (36, 48), (-44, 48)), 0xC98B4B, () => Fill(Polygon((-60, -20), (60, -20), (60, -8), (-60, -8)), Hex(0x7A5230)));
        Part(Tufts(Smooth((-52, -52), (-4, -80), (44, -52), (0, -40)), 12, 10, .8), 0xFFF6E0);
    }
}
