using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Four stalls under a hayloft, and the open gate between them. The good have theirs of timber, the evil of black stone.</summary>
sealed class Barn(Pen pen, bool evil, bool night)
{
    const double Width = Interiors.Width, Height = Interiors.Height, Loft = 196, Floor = 720, Gate = 1070, GateReach = 196;

    /// <summary>Where the straw of each mount lies, and how far it reaches. The templates of the animals put them there.</summary>
    static readonly (double X, double Y, double Reach)[] Beds = [(250, 890, 240), (690, 850, 270), (1440, 890, 270), (1930, 885, 320)];
    static readonly double[] Posts = [16, 470, Gate - GateReach - 22, Gate + GateReach + 22, 1720, Width - 16];
    static readonly double[] Lamps = [470, Gate - GateReach - 22, Gate + GateReach + 22, 1720];

    static readonly SKColor Iron = Hex(0x7C8496), Bone = Hex(0xE8DCC0), Moonlight = Hex(0x8A8CCC), Moon = Hex(0xFFF2C8), Lava = Hex(0xFF7A2A);

    readonly SKColor wood = Hex(evil ? 0x5A3C48u : 0x96602Fu), straw = Hex(evil ? 0xB08E52u : 0xEBC75Cu), flame = Hex(evil ? 0xFF7A3Au : 0xFFB84Au);

    public void Draw()
    {
        DrawWall();
        DrawFloor();
        DrawLoft();
        DrawTack();
        foreach (double x in Posts) DrawPost(x);
        DrawLoftEdge();
        foreach (var (seed, (x, y, reach)) in Beds.Index()) DrawBed(x, y, reach, seed);
        if (night) pen.Fill(RoundBox(0, 0, Width, Height, 0), Moonlight, SKBlendMode.Multiply);
        DrawGate();
        foreach (double x in Lamps) DrawLamp(x);
        pen.Motes(SKRect.Create(100, 240, 2076, 420), 36, flame);
        pen.Corners(Joinery.Gloom);
    }

    void DrawWall()
    {
        var wall = new Surface((u, v) => new Knot(u * Width, Floor - v * Floor), 9);
        pen.Box(0, 0, Width, Floor, Hex(0x2E2436));
        if (evil) pen.Stones(wall, Hex(0x625670), 10, 18, all: true);
        else pen.Planks(wall, Hex(0xB5603A), 30, 0);
        for (int row = 0; row < 3; row++) pen.Board(-20, Floor - 186 + row * 62, Width + 40, 60, wood.Light(.4 - row * .3));
        pen.Dusk(RoundBox(0, Loft, Width, 230, 0), (0, Loft), (0, Loft + 230), .7);
    }

    void DrawFloor()
    {
        var earth = Hex(evil ? 0x54465Au : 0xA47C48u);
        pen.GradientDown(RoundBox(0, Floor, Width, Height - Floor, 0), earth.Shade(.6), earth, earth.Shade(1.2), earth.Shade(2));
        for (int i = 0; i < 130; i++)
        {
            double depth = pen.Dice.Between(0, 1);
            pen.Fill(Blob(pen.Dice.Between(0, Width), Floor + 20 + depth * 560, 30 + depth * 40, 8 + depth * 16, i, .1), (i % 2 == 0 ? earth.Light(.8) : earth.Shade(1.6)).Fade(.4));
        }
        pen.Dusk(RoundBox(0, Floor, Width, 60, 0), (0, Floor), (0, Floor + 60), .55);
    }

    void DrawLoft()
    {
        pen.GradientDown(RoundBox(0, 0, Width, Loft, 0), Joinery.Gloom, wood.Shade(2));
        for (double x = -60; x < Width; x += 230) pen.Baulk((x, Loft), (x + (Gate - x) * .16, -30), 30, wood.Shade(1.2));
        foreach (double x in (double[])[560, 700, 1500, 2010]) pen.HayBale(x, Loft - 10, 1.6, (int)x);
        if (evil) pen.Pumpkin(1840, Loft - 16, 2);
        else pen.Barrel(1840, Loft - 12, 1.3, 3);
        pen.Crate(1360, Loft - 12, 1.5, 2);
    }

    void DrawLoftEdge()
    {
        pen.Baulk((-20, Loft), (Width + 20, Loft + 4), 54, wood);
        foreach (double x in Posts) pen.Stud(x, Loft + 2, 11, Iron);
        foreach (double x in (double[])[210, 630, 1560, 2060]) DrawWisp(x, Loft - 26, 100);
        if (evil)
        {
            pen.Cobweb(40, Loft + 28, 190, 0);
            pen.Cobweb(1696, Loft + 30, 150, 90);
            foreach (double x in (double[])[Gate - 110, Gate + 96, 2130]) pen.Sized(x, Loft + 26, 1.2, DrawBat);
        }
        else pen.Goose(Gate - 190, Loft - 26, .72, 1);
    }

    void DrawPost(double x)
    {
        foreach (int side in Sides)
            if (Math.Abs(x + side * 100 - Gate) > GateReach) pen.Baulk((x, Loft + 130), (x + side * 116, Loft + 6), 28, wood.Shade(.4));
        pen.Baulk((x, Floor + 26), (x, Loft), 50, wood);
    }

    /// <summary>What hangs on the wall of each stall.</summary>
    void DrawTack()
    {
        pen.At(240, 330, DrawRack);
        pen.At(1500, 290, DrawRack);
        foreach (int i in (int[])[0, 1, 2]) pen.At(600 + i * 72, 300 + i % 2 * 18, i * 14 - 14, 1, 1, evil ? DrawBone : DrawHorseshoe);
        pen.Stud(1880, 268, 8, Iron);
        if (evil) pen.HangingChain(1880, 280, 420, Iron);
        else for (int coil = 0; coil < 3; coil++) pen.TwistedRope(9, (1880, 268), (1846 - coil * 6, 330), (1880, 376 + coil * 12), (1914 + coil * 6, 330), (1880, 268));
    }

    void DrawRack()
    {
        pen.Cel(Puff(0, 14, 104, 42, 3, 11), straw.Shade(.3), 4, 9);
        pen.Cel(Polygon(2, 2, (-104, 24), (104, 24), (70, 118), (-70, 118)), straw.Shade(.8), 4, 9);
        DrawWisp(0, -20, 80);
        for (int bar = -3; bar <= 3; bar++) pen.Cord(13, 6, Iron, (bar * 37, 26), (bar * 33, 84), (bar * 23, 122));
        pen.Cord(17, 9, Iron, (-120, 26), (0, 32), (120, 26));
        pen.Cord(15, 7, Iron, (-76, 122), (76, 122));
    }

    void DrawHorseshoe()
    {
        pen.Cord(21, 12, Joinery.Steel, (-16, -26), (-24, 4), (0, 28), (24, 4), (16, -26));
        foreach (int side in Sides) pen.Dot(side * 23, 2, 2.6, 2.6, Ink);
    }

    void DrawBone()
    {
        pen.Line(3, (0, -80), (0, -20));
        pen.Cel(RoundBox(-8, -30, 16, 84, 4) + Oval(-9, -32, 12, 12) + Oval(9, -32, 12, 12) + Oval(-9, 56, 12, 12) + Oval(9, 56, 12, 12), Bone, 4, 4);
    }

    /// <summary>Asleep, head down.</summary>
    void DrawBat()
    {
        var fur = Hex(0x4A3A6A);
        foreach (int side in Sides) pen.Cel(Polygon(1, 0, (side * 4, 66), (side * 20, 60), (side * 19, 94)), fur, 3, 2);
        pen.Cel(Blob(0, 60, 19, 17), fur.Light(.6), 3, 3);
        pen.Cel(Smooth(Sharp(0, 0), (22, 22), Sharp(24, 54), (0, 44), Sharp(-24, 54), (-22, 22)), fur, 3, 5);
        foreach (int side in Sides) pen.Dot(side * 8, 62, 4, 3, Gold);
    }

    void DrawGate()
    {
        const double Top = Loft + 96;
        var opening = Polygon(3, 1, (Gate - GateReach, Floor), (Gate - GateReach, Top, 0, 130), (Gate + GateReach, Top, 0, 130), (Gate + GateReach, Floor));
        var sky = (evil, night) switch
        {
            (true, _) => (Top: Hex(night ? 0x2A0E30u : 0x7A2440u), Low: Lava),
            (_, true) => (Top: Hex(0x141C4A), Low: Hex(0x4A62A8)),
            _ => (Top: Hex(0x62B0E8), Low: Hex(0xE4F4F0)),
        };
        var land = evil ? Hex(0x2E1830) : night ? Hex(0x24485A) : Leaf;
        pen.Clip(opening, () =>
        {
            pen.GradientDown(opening, sky.Top, sky.Low);
            if (night || evil) pen.Dot(Gate + 96, Top + 76, 38, 38, Moon);
            else pen.Cloud(Gate + 70, Top + 84, 170, 4);
            pen.Fill(Blob(Gate + 150, Floor - 40, 260, 130, 2), land.Mix(sky.Low, .4));
            pen.Fill(Blob(Gate - 130, Floor, 300, 120, 5), land);
            if (evil) pen.DeadTree(Gate - 140, Floor - 100, 1, 3);
            else pen.Pine(Gate - 150, Floor - 100, .8, 3, land.Shade(.6));
        });
        pen.Cord(opening.Path, 30, 19, night ? wood.Shade(1) : wood.Light(.5));
        pen.Glow(Gate, Floor + 90, 380, sky.Low.Fade(.3), .34);
    }

    void DrawLamp(double x)
    {
        const double Y = Loft + 150;
        if (evil) pen.Torch(x, Y + 30, 1.9);
        else pen.Sized(x, Y, 2.8, () => pen.Lantern(0, 0));
        pen.Glow(x, Y + 20, night ? 330 : 170, flame.Fade(night ? .42 : .26));
    }

    /// <summary>Straw that hangs over an edge.</summary>
    void DrawWisp(double x, double y, double reach)
    {
        for (int i = 0; i < 34; i++)
        {
            double from = x + pen.Dice.Swing(reach);
            double lean = pen.Dice.Swing(22);
            double length = pen.Dice.Between(24, 70);
            pen.Fill(Brush(7, (from, y - 6), (from + lean * .7, y + length * .4), (from + lean, y + length)), Stalk(i));
        }
    }

    void DrawBed(double x, double y, double reach, int seed)
    {
        pen.Fill(Blob(x, y - 10, reach, reach * .18, seed, .06, 16), straw.Shade(.6));
        for (int i = 0; i < 110; i++)
        {
            double at = x + pen.Dice.Swing(reach);
            double height = y - 10 + pen.Dice.Swing(reach * .16);
            pen.Fill(Brush(7, (at - 26, height + pen.Dice.Swing(9)), (at, height - 5), (at + 28, height + 4)), Stalk(i));
        }
    }

    SKColor Stalk(int number) => (number % 3) switch { 0 => straw.Light(1), 1 => straw, _ => straw.Shade(.7) };
}
