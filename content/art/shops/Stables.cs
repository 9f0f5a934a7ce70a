/*
 * Paints two stables, a night layer for each, and a groom with his fork in four poses. The
 * constructor of Stables lists them all; the same code serves both stables, with a flag that
 * changes colours, ornaments and mounts. Groom sets up one pose from a table, and DrawGroom puts
 * the finished figure on the canvas. The fork and the hat are parts that Groom adds to Somebody.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Wenzel of the stables and his fork, which never keeps still.</summary>
sealed class Groom : Somebody
{
    static readonly FaceFeatures Wenzel = new() { Race = Race.Human, Skin = 1, Hair = 4, HairColour = 1, Brows = 1, Eyes = 3, Nose = 1, Ears = 3, Mouth = 8, Iris = 2, Mark = 1 };

    /// <summary>
    /// One entry for each frame, read with moment - 1: a moment outside 1 to 4 throws.
    /// Stables.Moments has to equal the number of entries.
    /// </summary>
    static readonly (Knot Hand, double Turn)[] Moments = [((-172, -230), -6), ((-180, -290), 9), ((-150, -180), -18), ((-186, -250), 20)];

    /// <param name="moment">What the fork is up to, 1 to 4.</param>
    public Groom(Figure figure, int moment) : base(figure, Wenzel)
    {
        (Coat, Sleeve, Cuff, Trousers, Shoes) = (0xC98A3A, 0xF0E2C0, Skin, 0x5A6A8A, 0x6A4A34);
        (Shoulder, Belly, Hip, Arm) = (94, 78, 72, 27);
        var (hand, turn) = Moments[moment - 1];
        // The head follows the fork by a fifth of its turn: 20 gives a nod of 4, and -18 one of
        // -3.6.
        Pose = Pose.Stand with { Hand = hand, Blade = turn, Other = (136, -170), Nod = turn * .2 };
    }

    protected override void Weapon()
    {
        Part(Tube((0, 200, 10), (0, -200, 10)), 0x9A6A3C);
        Part(Tube((-46, -218, 9), (0, -194, 11), (46, -218, 9)), Metal(0x9AA8BC));
        // The prongs stand at -44, 0 and 44 and start inside the crosspiece, which reaches 46 to
        // each side.
        for (int prong = -1; prong <= 1; prong++) Part(Tube((prong * 44, -214, 8), (prong * 44, -286, 4)), Metal(0xB4C0CC));
    }

    protected override void Over()
    {
        foreach (int side in FarAndNear) Part(Tube((side * 46, 0, 10), (side * 56, -208, 10)), 0x5A6A8A);
        Belt(76);
    }

    protected override void Hat() => At(0, -92, 6, 1, 1, () =>
    {
        Part(Smooth((-84, 4), (-66, -76), (0, -92), (70, -74), (86, 4)), 0xE0B84E, () =>
        {
            for (var row = 0; row < 5; row++) Line(Hex(0xA8802E), 4, (-90, -12 - row * 18), (0, -18 - row * 18), (90, -12 - row * 18));
        });
        // The brim comes after the crown and hides its lower edge.
        Part(Smooth(Sharp(-170, 12), (-90, -8), (0, 2), (92, -8), Sharp(170, 10), (80, 34), (-80, 34)), 0xE0B84E);
    });
}

/// <summary>The stables of the good and of the evil, "stable/good/background"; Wenzel before them, "stable/groom/1"; and what the night adds.</summary>
[Draws("stable")]
sealed class Stables : ListedPainter
{
    public const int Moments = 4;

    const double Width = Interiors.Width, Floor = Interiors.Floor;

    /// <summary>Where each mount stands, and its height.</summary>
    static readonly (double X, double Y, double Height)[] Stalls = [(250, 1160, 480), (540, 1010, 560), (1200, 1140, 600), (1800, 1060, 760)];

    public Stables()
    {
        foreach (var (attitude, evil) in new[] { ("good", false), ("evil", true) })
        {
            Add($"{attitude}/background", Interiors.Size, pen => DrawBarn(pen, evil));
            Add($"{attitude}/night", Interiors.Size, pen => DrawNight(pen, evil));
        }
        AddFrames("groom", Moments, new(620, 860), DrawGroom, pivot: OnGround);
    }

    static void DrawBarn(Pen pen, bool evil)
    {
        var wood = evil ? Hex(0x5E4252) : Hex(0xA8743E);
        pen.Room(wood.Light(.3), wood, evil ? Hex(0x5A4A54) : Hex(0xB08A54), 12);
        // v climbs from y = 700 to 60, so the boards cover the wall over the full width of the
        // room.
        pen.Planks(new Surface((u, v) => new Knot(u * Width, 700 - v * 640), 9), wood.Light(.15), 30, 0);
        pen.RoundWindow(1040, 330, evil ? Hex(0x6A1E34) : Hex(0x9AD0E8));
        for (var i = 0; i < 4; i++) pen.Thing(i == 1 ? Things.Boots : evil ? Things.HornedSkull : Things.Paw, 330 + i * 480, 190, 130, i * 9 % 13 - 6);
        var straw = evil ? Hex(0x9A7A4A) : Hex(0xE8C45A);
        // The order follows Y, 1010, 1060, 1140 and 1160, so that nearer mounts cover farther
        // ones. Whoever moves a stall has to sort this list again.
        foreach (int i in (ReadOnlySpan<int>)[1, 3, 2, 0]) // the farther stalls first
        {
            var (x, y, height) = Stalls[i];
            DrawStraw(pen, x, y, height * .62, straw, i);
            // Only the two farther stalls have a fence; drawn before the mount, it stands behind
            // it.
            if (i is 1 or 3) pen.Fence(x - height * .55, y - 60, height * 1.15, 2.1, i);
            pen.Canvas.Save();
            // Mounts are numbered from 1. The box ends at the ground line y and is 1.24 times as
            // wide as it is high: the mount of 760 gets about 942.
            Mounts.Create(evil, i + 1).DrawIn(pen.Canvas, new SKRect((float)(x - height * .62), (float)(y - height), (float)(x + height * .62), (float)y));
            pen.Canvas.Restore();
        }
        // The bales and the barrel come after the mounts because they stand nearest to the viewer.
        pen.HayBale(1090, 1290, 2.4, 3);
        pen.HayBale(2150, 1300, 2.6, 5);
        pen.Barrel(60, 1290, 2.2, 3);
        if (evil) foreach (int side in Sides) pen.Torch(1138 + side * 980, 560, 2.2);
        pen.Glow(Width / 2, 640, 1000, (evil ? Hex(0xFF6A4A) : Hex(0xFFE2A0)).Fade(.22));
        pen.Corners(evil ? Hex(0x140612) : Hex(0x1E1014));
    }

    static void DrawStraw(Pen pen, double x, double y, double reach, SKColor straw, int seed)
    {
        pen.Fill(Blob(x, y, reach, reach * .16, seed, .06, 16), straw.Shade(.6));
        for (var i = 0; i < 90; i++)
        {
            // Place, height and slant each take other numbers from the dice: seed, seed + 5, and i
            // + 90. With seeds 0 to 3, no stall repeats another's pattern. The spread of .14 is
            // kept smaller than the patch's .16, so the stalks start on the straw.
            double at = x + Dice.SwingAt(seed, i) * reach, height = y + Dice.SwingAt(seed + 5, i) * reach * .14;
            pen.Fill(Brush(7, (at - 26, height + Dice.SwingAt(seed, i + 90) * 9), (at, height - 5), (at + 28, height + 4)),
                (i % 3 == 0 ? straw.Light(1) : i % 3 == 1 ? straw : straw.Shade(.7)).Fade(.9));
        }
    }

    static void DrawNight(Pen pen, bool evil)
    {
        // Both steps are see-through, so this picture only darkens and warms the background it is
        // laid over.
        pen.Box(0, 0, Width, Interiors.Height, Hex(0x0E1440).Fade(.46));
        pen.Glow(860, 760, 560, (evil ? Hex(0xFF5A4A) : Hex(0xFFC45A)).Fade(.5));
    }

    static void DrawGroom(Pen pen, int moment)
    {
        pen.GroundShadow(330, 842, 190, 22, .6);
        // The seed is the same for all moments, so the frames differ by the pose and not by
        // chance.
        var figure = new Figure(new Dice("groom"));
        new Groom(figure, moment).Draw();
        pen.Figure(figure, 330, 840, 1.1);
    }
}
