/*
 * Describes how a figure stands by the places of its joints and a few angles, and holds a set of
 * ready-made poses. A pose cannot change after it is made; "with" and Toward produce new ones. Of
 * turns a text into a pose by looking up Named and, for three-part texts, mixing two entries with
 * Toward. Static fields are filled from top to bottom, so the poses have to come before the table
 * that lists them.
 */
namespace KestroGames.Content;

/// <summary>
/// The joints of a figure that faces left, feet on y = 0. Angles are degrees: what a hand holds points up at 0, left at -90, right at 90.
/// </summary>
sealed record Pose
{
    /// <summary>The middle of the belt.</summary>
    public Knot Hip { get; init; }

    /// <summary>Below 0 the body bends toward the opponent.</summary>
    public double Lean { get; init; }

    /// <summary>How far the head lies from its place on the neck, and its tilt.</summary>
    public Knot Head { get; init; }
    /// <summary>
    /// Degrees, 0 being upright. Hurt throws body and head back by 19 each.
    /// </summary>
    public double Nod { get; init; }

    /// <summary>The ankles: of the foot toward the opponent, and of the other.</summary>
    public Knot Front { get; init; }
    /// <summary>
    /// An ankle at -20 is that of a foot on the ground; Walk lifts this one to -40.
    /// </summary>
    public Knot Back { get; init; }
    /// <summary>
    /// Degrees, 0 for a flat foot. Walk sets 14 for the leading foot.
    /// </summary>
    public double FrontToe { get; init; }
    /// <summary>
    /// Degrees, 0 for a flat foot. Where it is positive in the poses below, the ankle is raised
    /// too, as in Strike with 26 and -34; change both together or the foot leaves the ground or
    /// sinks into it.
    /// </summary>
    public double BackHeel { get; init; }

    /// <summary>The weapon hand and what it holds; then the other hand.</summary>
    public Knot Hand { get; init; }
    /// <summary>
    /// Degrees by the rule above: Ready's -22 tips the weapon a little toward the opponent,
    /// Strike's -104 brings it just below level. A pose that leaves it out, such as Down, has 0.
    /// </summary>
    public double Blade { get; init; }
    /// <summary>
    /// In most poses this lies at positive x, away from the opponent. Where IsTurned is set it is
    /// negative, because this arm leads.
    /// </summary>
    public Knot Other { get; init; }
    /// <summary>
    /// The angle of what the other hand holds, such as a shield.
    /// </summary>
    public double Guard { get; init; }

    /// <summary>The shoulders have swung round: the other arm leads, the weapon arm lies behind the body.</summary>
    public bool IsTurned { get; init; }

    /// <summary>To which side the elbows bend.</summary>
    public double Bend { get; init; } = 1;
    /// <summary>
    /// Like Bend, a choice of side rather than an amount. Toward therefore does not mix it but
    /// takes it from the nearer pose, together with IsTurned.
    /// </summary>
    public double OtherBend { get; init; } = 1;

    /// <summary>
    /// Values left out are 0, or 1 for the two bends. Step is made from Walk and has to stay behind
    /// it, or Walk would still be null. It swaps the feet and negates their angles, since a lifted
    /// toe and a lifted heel turn a foot in opposite directions; hip, lean and head stay as in
    /// Walk.
    /// </summary>
    public static readonly Pose
        Ready = new() { Hip = (0, -166), Lean = -3, Head = (-6, 0), Nod = -2, Front = (-58, -20), Back = (62, -20), Hand = (-196, -236), Blade = -22, Other = (150, -206), Guard = 6 },
        Coil = new()
        {
            Hip = (34, -150),
            Lean = 15,
            Head = (2, 6),
            Nod = 7,
            Front = (-74, -22),
            Back = (92, -20),
            Hand = (262, -420),
            Blade = 30,
            Other = (-168, -258),
            Guard = -12,
            IsTurned = true,
            FrontToe = 12,
            Bend = -1
        },
        Over = new()
        {
            Hip = (-34, -158),
            Lean = -8,
            Head = (-12, 2),
            Nod = -4,
            Front = (-130, -22),
            Back = (118, -28),
            Hand = (-176, -520),
            Blade = -34,
            Other = (126, -238),
            Guard = 22,
            BackHeel = 18
        },
        Strike = new()
        {
            Hip = (-92, -132),
            Lean = -25,
            Head = (-26, 10),
            Nod = -6,
            Front = (-204, -20),
            Back = (148, -34),
            Hand = (-330, -224),
            Blade = -104,
            Other = (112, -226),
            Guard = 34,
            BackHeel = 26
        },
        Through = new()
        {
            Hip = (-84, -118),
            Lean = -29,
            Head = (-22, 18),
            Nod = -2,
            Front = (-204, -20),
            Back = (142, -34),
            Hand = (-300, -116),
            Blade = -118,
            Other = (124, -236),
            Guard = 40,
            BackHeel = 28
        },
        Parry = new()
        {
            Hip = (36, -140),
            Lean = 9,
            Head = (-4, 10),
            Nod = 6,
            Front = (-76, -20),
            Back = (106, -20),
            Hand = (196, -190),
            Blade = 64,
            Other = (-150, -238),
            Guard = -8,
            IsTurned = true,
            OtherBend = -1
        },
        Hurt = new()
        {
            Hip = (52, -156),
            Lean = 19,
            Head = (22, -4),
            Nod = 19,
            Front = (-62, -24),
            Back = (112, -20),
            Hand = (-118, -146),
            Blade = -132,
            Other = (236, -262),
            Guard = 48,
            FrontToe = 16
        },
        Cheer = new() { Hip = (0, -168), Lean = -2, Head = (-4, -4), Nod = -6, Front = (-62, -20), Back = (62, -20), Hand = (-176, -470), Blade = -8, Other = (150, -150), Guard = 20, Bend = -1 },
        Down = new()
        {
            Hip = (20, -60),
            Lean = 6,
            Head = (-6, 10),
            Nod = 13,
            Front = (-190, -26),
            Back = (-84, -22),
            Hand = (-118, -64),
            Other = (150, -36),
            Guard = 40,
            FrontToe = 40,
            BackHeel = -30
        },
        Walk = new()
        {
            Hip = (0, -164),
            Lean = -6,
            Head = (-8, 0),
            Nod = -3,
            Front = (-104, -20),
            Back = (92, -40),
            Hand = (-168, -206),
            Blade = -40,
            Other = (128, -250),
            Guard = 22,
            FrontToe = 14,
            BackHeel = 30
        },
        Step = Walk with { Front = Walk.Back, FrontToe = -Walk.BackHeel, Back = Walk.Front, BackHeel = -Walk.FrontToe, Hand = (-190, -216), Other = (106, -230), Guard = 12 },
        Cast = new()
        {
            Hip = (-26, -156),
            Lean = -9,
            Head = (-12, 2),
            Nod = -4,
            Front = (-112, -20),
            Back = (96, -24),
            Hand = (176, -330),
            Blade = 24,
            Other = (-250, -300),
            IsTurned = true,
            BackHeel = 12
        },
        Aim = new() { Hip = (14, -158), Lean = 3, Head = (-2, 2), Front = (-96, -20), Back = (96, -20), Hand = (96, -330), Other = (-228, -330), IsTurned = true },
        Stand = new() { Hip = (0, -168), Front = (-50, -20), Back = (54, -20), Hand = (-150, -196), Blade = -10, Other = (148, -190) };

    /// <summary>On the way to another pose, from 0 to 1; arms and body overlap as in the nearer one.</summary>
    public Pose Toward(Pose other, double part) => (part < .5 ? this : other) with
    {
        Hip = Mix(Hip, other.Hip, part),
        Lean = Mix(Lean, other.Lean, part),
        Head = Mix(Head, other.Head, part),
        Nod = Mix(Nod, other.Nod, part),
        Front = Mix(Front, other.Front, part),
        FrontToe = Mix(FrontToe, other.FrontToe, part),
        Back = Mix(Back, other.Back, part),
        BackHeel = Mix(BackHeel, other.BackHeel, part),
        Hand = Mix(Hand, other.Hand, part),
        Blade = Mix(Blade, other.Blade, part),
        Other = Mix(Other, other.Other, part),
        Guard = Mix(Guard, other.Guard, part),
    };

    /// <summary>A pose by its name, or "ready-coil-35" for 35 % of the way from one to another.</summary>
    public static Pose Of(string name)
    {
        // "ready-coil-35" gives three parts. A minus sign before the number would make a fourth,
        // and then no mixing takes place.
        string[] parts = name.Split('-');
        // An unknown first name becomes Ready. The keys are lower case and the lookup minds case,
        // so "Coil" is unknown too.
        var pose = Named.GetValueOrDefault(parts[0]) ?? Ready;
        // Mixes only if there are exactly three parts, the second is a known pose and the third a
        // whole number; otherwise the first pose is returned as it is. Dividing by 100.0 keeps the
        // fraction that whole numbers would lose.
        return parts.Length == 3 && Named.TryGetValue(parts[1], out var next) && int.TryParse(parts[2], out int percent) ? pose.Toward(next, percent / 100.0) : pose;
    }

    /// <summary>
    /// Part 0 gives from and 1 gives to. For "ready-coil-35" the hip's x is 0 + 34 * .35 = 11.9,
    /// and the flags stay Ready's because .35 is below .5. Nothing limits part: 150 % carries the
    /// hip past Coil to 51.
    /// </summary>
    static double Mix(double from, double to, double part) => from + (to - from) * part;
    static Knot Mix(Knot from, Knot to, double part) => new(Mix(from.X, to.X, part), Mix(from.Y, to.Y, part));

    /// <summary>
    /// Has to stay below the poses: further up it would be filled while they are still null.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Pose> Named = new Dictionary<string, Pose>
    {
        ["ready"] = Ready, ["coil"] = Coil, ["over"] = Over, ["strike"] = Strike, ["through"] = Through, ["parry"] = Parry, ["hurt"] = Hurt, ["cheer"] = Cheer,
        ["down"] = Down, ["walk"] = Walk, ["step"] = Step, ["cast"] = Cast, ["aim"] = Aim, ["stand"] = Stand,
    };
}
