using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The guards' yard, where the town pays by the hour for standing upright.</summary>
sealed class GuardYard : Place
{
    public override IEnumerable<string> Names => ["work"];

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name)
    {
        double middle = Size.Width / 2.0;
        var stone = Hex(0xD0BE9C);
        var view = new Panorama(pen, Size, 61, 470).Sky(4).Mountains(4, 170).Hills(Hex(0x8FB56C), .5).Earth(Hex(0xDCC79A), Hex(0xC2A576), Hex(0x8E7450));
        view.Put(840, () =>
        {
            var face = new Surface((u, v) => new Knot(-40 + u * (Size.Width + 80), 880 - v * 360), 8);
            pen.Wall(face, stone);
            pen.Stones(face, stone.Shade(.35), 8, 28, .42);
            for (var i = 0; i < 19; i++) pen.Cel(RoundBox(-30 + i * 140, 460, 88, 74, 6), stone.Light(.35), 6, 9);
            pen.Cel(RoundBox(-30, 520, Size.Width + 60, 24, 4), stone.Light(.5), 5, 6);
            foreach (int side in Sides)
            {
                double x = middle + side * 700;
                pen.Tower(x, 920, 150, 140, 560, stone.Light(.2), side + 5, rows: 10);
                pen.Hat(x, 366, 160, 210, side < 0 ? Brick : Sea, side + 4, rows: 5, flag: Gold);
                pen.Torch(x, 720, 2);
            }
            pen.Cel(Polygon(5, 1, (middle - 230, 890), (middle - 230, 640, -20), (middle, 500, -20, 50), (middle + 230, 640), (middle + 230, 890)), stone.Light(.6), 7, 16);
            var gate = Polygon(6, 1, (middle - 180, 890), (middle - 180, 660, -16), (middle, 556, -16, 40), (middle + 180, 660), (middle + 180, 890));
            pen.GradientDown(gate, Hex(0x8FC8E4), Hex(0xE8EEC8), Hex(0xA8C060));
            pen.Clip(gate, () =>
            {
                pen.Fill(Smooth((middle - 200, 800), (middle, 780), (middle + 200, 810), (middle + 200, 900), (middle - 200, 900)), Hex(0x8CB04B));
                for (int i = -3; i <= 3; i++) pen.Cord(22, 12, Hex(0x8A5730), (middle + i * 56, 500), (middle + i * 56, 660));
                pen.Cord(22, 12, Hex(0x8A5730), (middle - 190, 620), (middle + 190, 620));
            });
            pen.Stroke(gate, 6, Ink);
            pen.Thing(Things.Shield, middle, 470, 150);
        });
        view.Road(.6, (middle, 1500, 900), (middle, 1200, 640), (middle, 1000, 460), (middle, 880, 360));
        view.Put(1060, () => pen.StreetLamp(middle - 520, 1060, 2));
        view.Put(1061, () => pen.StreetLamp(middle + 520, 1060, 2));
        view.Put(1120, () => DrawRack(pen, 330, 1130));
        view.Put(1150, () => pen.Thing(Things.Target, 2230, 1060, 290));
        view.Put(1290, () => pen.Barrel(180, 1300, 1.9, 3));
        view.Put(1300, () => pen.Crate(2360, 1310, 1.9, 3));
        view.Finish(Hex(0x8AA04A), 70, flowers: false, foreground: false);
    }

    /// <summary>Halberds for everybody, helmets for those who come early.</summary>
    static void DrawRack(Pen pen, double x, double y)
    {
        pen.GroundShadow(x + 14, y + 6, 230, 30);
        for (int i = -1; i <= 1; i++) pen.Thing(Things.Halberd, x + i * 110, y - 190, 360, 8 + i * 4);
        pen.Cel(Polygon(3, 1, (x - 200, y - 110), (x + 200, y - 112), (x + 200, y - 84), (x - 200, y - 82)), Wood, 6, 6);
        foreach (int side in Sides)
            pen.Cel(Polygon(side + 3, 1, (x + side * 186 - 14, y + 6), (x + side * 186 - 12, y - 180), (x + side * 186 + 12, y - 180), (x + side * 186 + 14, y + 6)), Wood, 6, 6);
        pen.Thing(Things.Helmet, x + 186, y - 222, 110);
    }
}

/// <summary>The circus's backgrounds.</summary>
sealed class CircusPlaces : Place
{
    public override IEnumerable<string> Names => ["circus", "circus/boss", "wheel", "travelingdungeon"];

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name)
    {
        double middle = Size.Width / 2.0;
        if (name == "travelingdungeon")
        {
            pen.Light = LightTable.Dusk;
            var view = new Panorama(pen, Size, 55, 560).Sky(6).Mountains(5, 220).Hills(Hex(0x8A8AA8), .6).Earth(Hex(0xA8B468), Hex(0x7E9450), Hex(0x4E6A44)).Clearing(1200, 880, Hex(0xB89A70));
            foreach (int side in Sides)
            {
                view.Put(900, () => pen.Tent(middle + side * 980, 900, 1.9, side < 0 ? Hex(0x7A4E9A) : Brick, side + 4));
                view.Put(860, () => pen.Tent(middle + side * 560, 860, 1.2, side < 0 ? Brick : Sea, side + 6));
                view.Put(1000, () => pen.StreetLamp(middle + side * 740, 1000, 1.8));
            }
            view.Put(880, () => pen.Thing(Things.Wagon, middle, 770, 330));
            view.Finish();
            pen.Bunting(-20, 560, middle, 640, 130, 18, 2);
            pen.Bunting(middle, 640, Size.Width + 20, 560, 130, 18, 2);
            return;
        }
        var (dark, stripe) = name switch { "circus" => (Brick, Hex(0xF6E6C4)), "wheel" => (Hex(0x3F5F9A), Hex(0xF0D890)), _ => (Hex(0x4A2A5A), Hex(0xA83A4A)) };
        DrawCanvas(pen, dark, stripe);
        DrawRing(pen, name == "circus/boss" ? Hex(0x9A7A6A) : Hex(0xD8B880), dark);
        foreach (int side in Sides)
        {
            pen.Cel(Strip(60, 54, (middle + side * 880, 1010), (middle + side * 870, 500), (middle + side * 860, -40)), Hex(0xB98550), 7, 12);
            for (var i = 0; i < 7; i++) pen.Fill(Brush(20, (middle + side * 880 - 30, 940 - i * 150), (middle + side * 880, 910 - i * 150), (middle + side * 880 + 30, 900 - i * 150)), dark.Fade(.85));
            pen.Shaft(middle + side * 700, -40, 1.57 + side * .42 - .12, 1.57 + side * .42 + .12, 1500, Hex(0xFFF0B8), .3, 60);
            pen.Thing(name == "wheel" ? Things.Star : name == "circus" ? Things.Mask : Things.HornedSkull, middle + side * 1080, 1230, 190, side * 8);
        }
        pen.Bunting(-20, 240, middle, 330, 150, 17, 2.2);
        pen.Bunting(middle, 330, Size.Width + 20, 240, 150, 17, 2.2);
        TownMap.Wash(pen, Size.Width, Size.Height);
    }

    void DrawCanvas(Pen pen, SKColor dark, SKColor stripe)
    {
        const int Stripes = 24;
        double middle = Size.Width / 2.0;
        pen.Box(0, 0, Size.Width, 900, dark.Shade(.6));
        for (var i = 0; i < Stripes; i++)
        {
            double left = -500 + i * 150, top = middle + (left - middle) * .22, tone = Math.Abs(i - Stripes / 2) * .05;
            pen.Fill(Polygon(i, 2, (top, -60), (top + 33, -60), (left + 150, 900), (left, 900)), (i % 2 == 0 ? dark : stripe).Shade(.2 + tone));
            pen.Stroke(Curve(false, (top, -60), (left, 900)), 4, Ink.Fade(.35));
        }
        pen.Glow(middle, 760, 1000, Hex(0xFFE0A0).Fade(.35), .8);
        for (var row = 0; row < 2; row++)
        {
            double y = 800 + row * 50;
            pen.Cel(RoundBox(-20, y, Size.Width + 40, 60, 4), Hex(0x8A5730).Shade(.5 - row * .3), 5, 6);
        }
    }

    void DrawRing(Pen pen, SKColor sand, SKColor edge)
    {
        double middle = Size.Width / 2.0;
        pen.GradientDown(RoundBox(-10, 900, Size.Width + 20, 560, 0), Hex(0x7A5A44), Hex(0x5A3E34));
        var rim = Blob(middle, 1170, 1120, 230, 2, .004, 20);
        pen.GroundShadow(middle + 14, 1200, 1160, 240, .5);
        pen.Cel(rim, edge, 7, 16);
        pen.Clip(rim, () =>
        {
            for (var i = 0; i < 28; i += 2)
            {
                double from = i * Math.Tau / 28, to = (i + 1) * Math.Tau / 28;
                pen.Fill(Polygon(i, 0, (middle, 1170), (middle + Math.Cos(from) * 1300, 1170 + Math.Sin(from) * 280), (middle + Math.Cos(to) * 1300, 1170 + Math.Sin(to) * 280)),
                    Hex(0xF6E6C4).Fade(.9));
            }
        });
        pen.Stroke(rim, 6, Ink);
        var ring = Blob(middle, 1166, 1020, 192, 2, .004, 20);
        pen.Ink(ring, 5);
        pen.GradientDown(ring, sand.Light(.8), sand, sand.Shade(.5));
        pen.Clip(ring, () =>
        {
            for (var i = 0; i < 60; i++)
                pen.Fill(Blob(middle + Dice.SwingAt(4, i) * 1000, 1166 + Dice.SwingAt(5, i) * 180, 30 + i % 7 * 14, 5 + i % 4 * 2, i, .2), (i % 2 == 0 ? sand.Light(1.5) : sand.Shade(.9)).Fade(.4));
        });
    }
}

/// <summary>The gambler's back room, and the background of the choice of frames.</summary>
sealed class BackRooms : PlaceTable
{
    protected override IReadOnlyDictionary<string, Setting> Settings { get; } = new Dictionary<string, Setting>
    {
        ["gambler"] = new(DrawDen),
        ["goldenframe"] = new(DrawFrame),
    };

    static void DrawDen(Pen pen, int seed)
    {
        const double Middle = 1280;
        pen.Hall(new(Hex(0x7A4A3A), Hex(0x6E4A34), Hex(0xFFC46A)) { Stripe = Hex(0x9A6A4A), HasColumns = false, IsWooden = true, View = DrawShelves }, seed);
        foreach (int side in Sides)
        {
            pen.Thing(side < 0 ? Things.Ticket : Things.Clover, Middle + side * 560, 360, 220, side * 6);
            pen.Keg(Middle + side * 980, 1010, 130, side + 4);
            pen.Candle(Middle + side * 460, 1070, 2.4, 460);
        }
        pen.GroundShadow(Middle + 20, 1400, 900, 80, .6);
        var table = Blob(Middle, 1210, 860, 170, 4, .006, 18);
        pen.Cel(table.Moved(0, 50), Hex(0x5A3420), 7, 14);
        pen.Cel(table, Hex(0x8A5730), 7, 14);
        var cloth = Blob(Middle, 1206, 770, 140, 4, .006, 18);
        pen.Ink(cloth, 4);
        pen.GradientDown(cloth, Hex(0x3F8A5A), Hex(0x2A6A48));
        pen.Stroke(Blob(Middle, 1206, 720, 124, 4, .006, 18), 6, Gold);
        foreach (var (thing, x, y, size) in new (Action<Pen>, double, double, double)[] { (Things.CoinPile, 840, 1170, 150), (Things.Dice, 1690, 1180, 140), (Things.Mug, 1840, 1150, 130),
            (Things.Coin, 1010, 1250, 60) }) pen.Thing(thing, x, y, size);

        static void DrawShelves(Pen pen)
        {
            for (var row = 0; row < 3; row++)
            {
                pen.Cel(RoundBox(-220, -80 - row * 130, 440, 18, 3), Hex(0x8A5730), 4, 4);
                for (var i = 0; i < 6; i++) pen.Bottle(-150 + i * 60, -80 - row * 130, 1.7, i * 3 + row);
            }
        }
    }

    static void DrawFrame(Pen pen, int seed)
    {
        pen.Hall(new(Hex(0x6A3A4A), Hex(0x6E4A34), Hex(0xFFE0A0)) { Stripe = Hex(0x8A4E5A), HasColumns = false, IsWooden = true }, seed);
        var frame = RoundBox(780, 130, 1000, 820, 20);
        var picture = RoundBox(900, 250, 760, 580, 10);
        pen.Fill(frame.Moved(16, 26), Hex(0x140A18).Fade(.5));
        pen.Cel(frame - picture, Gold, 8, 24);
        pen.Ink(picture, 5);
        pen.GradientDown(picture, Hex(0x5A4A8A), Hex(0x8A6AA8), Hex(0xE0A880));
        pen.Clip(picture, () =>
        {
            pen.Glow(1280, 500, 420, Hex(0xFFE0A0).Fade(.5), .9);
            pen.Thing(Things.Person, 1280, 600, 520);
        });
        pen.Stroke(picture, 7, Ink);
        foreach (int side in Sides)
            foreach (int end in Sides) pen.Thing(Things.Star, 1280 + side * 440, 540 + end * 350, 110, side * end * 12);
        pen.Thing(Things.Crown, 1280, 150, 200);
    }
}
