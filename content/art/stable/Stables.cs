using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The stables of the good and of the evil, "stable/good/background"; their animals, "stable/good/mount/1"; Wenzel, "stable/groom/1"; and what the night adds.</summary>
[Draws("stable")]
sealed class Stables : ListedPainter
{
    public const int Moments = 4;

    /// <summary>The floor is raised, so that the animals stand above the board of prices.</summary>
    const double Width = Interiors.Width, Raised = 260;

    /// <summary>Where the straw of each mount lies, and the mount's height. The templates of the animals put them there.</summary>
    static readonly (double X, double Y, double Height)[] Stalls = [(270, 900, 400), (700, 850, 460), (1460, 900, 460), (1950, 890, 540)];

    static readonly SKSizeI MountSize = new(744, 600);

    public Stables()
    {
        foreach (var (attitude, evil) in new[] { ("good", false), ("evil", true) })
        {
            Add($"{attitude}/background", Interiors.Size, pen => DrawBarn(pen, evil));
            Add($"{attitude}/night", Interiors.Size, pen => DrawNight(pen, evil));
            AddFrames($"{attitude}/mount", Stalls.Length, MountSize, (pen, tier) => Mounts.Create(evil, tier).DrawIn(pen.Canvas, SKRect.Create(MountSize)));
        }
        AddFrames("groom", Moments, new(620, 860), DrawGroom, pivot: OnGround);
    }

    static void DrawBarn(Pen pen, bool evil)
    {
        var wood = evil ? Hex(0x5E4252) : Hex(0xA8743E);
        pen.At(0, -Raised, () => pen.Room(wood.Light(.3), wood, evil ? Hex(0x5A4A54) : Hex(0xB08A54), 12));
        pen.GradientDown(RoundBox(0, Interiors.Height - Raised - 40, Width, Raised + 40, 0), wood.Shade(.8), wood.Shade(1.6));
        pen.Planks(new Surface((u, v) => new Knot(u * Width, 700 - Raised - v * 640), 9), wood.Light(.15), 30, 0);
        pen.RoundWindow(1090, 230, evil ? Hex(0x6A1E34) : Hex(0x9AD0E8));
        for (var i = 0; i < 4; i++) pen.Thing(i == 1 ? Things.Boots : evil ? Things.HornedSkull : Things.Paw, 330 + i * 480, 190, 130, i * 9 % 13 - 6);
        var straw = evil ? Hex(0x9A7A4A) : Hex(0xE8C45A);
        foreach (var (i, (x, y, height)) in Stalls.Index())
        {
            pen.Fence(x - height * .55, y - 120, height * 1.1, 2.1, i);
            DrawStraw(pen, x, y - 10, height * .62, straw, i);
        }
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
            double at = x + Dice.SwingAt(seed, i) * reach, height = y + Dice.SwingAt(seed + 5, i) * reach * .14;
            pen.Fill(Brush(7, (at - 26, height + Dice.SwingAt(seed, i + 90) * 9), (at, height - 5), (at + 28, height + 4)),
                (i % 3 == 0 ? straw.Light(1) : i % 3 == 1 ? straw : straw.Shade(.7)).Fade(.9));
        }
    }

    static void DrawNight(Pen pen, bool evil)
    {
        pen.Box(0, 0, Width, Interiors.Height, Hex(0x0E1440).Fade(.46));
        pen.Glow(1090, 620, 560, (evil ? Hex(0xFF5A4A) : Hex(0xFFC45A)).Fade(.5));
    }

    static void DrawGroom(Pen pen, int moment)
    {
        pen.GroundShadow(330, 842, 190, 22, .6);
        var figure = new Figure(new Dice("groom"));
        new Groom(figure, moment).Draw();
        pen.Figure(figure, 330, 840, 1.1);
    }
}
