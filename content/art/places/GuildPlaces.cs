/*
 * Paints four backdrops at the size given by Halls.Size: two open battle scenes, a tower room and
 * a pond. The outdoor places paint sky and ground at once through Panorama, while Put stores a
 * drawing with the height that sorts it, and Finish runs the stored drawings from small y to
 * large. Values caught by such a drawing must therefore still be right when Finish runs.
 * TowerFloor uses the pen directly, so there the order of statements is the order of layers, and
 * it calls TownMap.Wash itself.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The background of guild fights: two camps on one meadow.</summary>
sealed class GuildBattlefield : Place
{
    static readonly double Middle = Halls.Size.Width / 2.0;

    public override IEnumerable<string> Names => ["guildbattle"];

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name)
    {
        // Each call in this chain paints at once, so its order is the layering. The horizon of 580
        // puts the ground's upper edge at 700, and Clearing marks its area as bare, which keeps
        // the tufts of Finish out of it.
        var view = new Panorama(pen, Size, 71, 580).Sky().Mountains(5, 200).Hills(Hex(0x8FB56C)).Earth(Hex(0xB7CC62), Hex(0x84AE48), Hex(0x4C7E3C)).Clearing(1190, 900, Hex(0xC6A26A));
        foreach (int side in Sides)
        {
            var colour = side < 0 ? Sea : Brick;
            for (int i = 0; i < 3; i++)
            {
                // Each camp grows outwards and towards the viewer: with side -1 the tents stand at
                // x 860, 530 and 200, at heights 830, 860 and 890.
                double x = Middle + side * (420 + i * 330);
                double y = 830 + i * 30;
                double size = .8 + i * .24;
                // The drawing runs in Finish, after this loop has ended, and a for loop shares one
                // i, which would then be 3 for each tent. The copy keeps the tent's own number.
                int number = i;
                view.Put(y, () => pen.Tent(x, y, size, colour, number + side + 3));
                // The extra 70 makes the first standard sort at 900, after the last tent at 890,
                // so the standards are drawn over the tents.
                view.Put(y + 70, () => Standard(pen, x - side * 150, y + 70, size, colour, side < 0 ? Things.Mug : Things.Shield));
            }
        }
        foreach (var (x, y, width) in new[] { (250, 1390, 120), (2320, 1394, 130), (520, 1010, 80), (2060, 1000, 90) }) view.Put(y, () => pen.Rock(x, y, width, x));
        view.Finish();
    }

    static void Standard(Pen pen, double x, double y, double size, SKColor colour, Action<Pen> emblem) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(6, 4, 40, 9);
        pen.Cord(13, 7, Hex(0xA87444), (0, 2), (0, -198));
        pen.Cel(Smooth((6, -196), (56, -206), (104, -190), Sharp(150, -200), (128, -160), Sharp(150, -122), (100, -116), (54, -128), (6, -118)), colour, 5, 7);
        pen.Thing(emblem, 62, -160, 52);
    });
}

/// <summary>In front of the raid: a gate in the mountain that has been knocked at before.</summary>
sealed class RaidGate : Place
{
    public override IEnumerable<string> Names => ["guildraid"];

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name)
    {
        double middle = Size.Width / 2.0;
        // Panorama reads the light from the pen as late as Finish, where snow overrides the grass
        // colour passed in, so it is set before the first layer.
        pen.Light = LightTable.Dusk;
        var view = new Panorama(pen, Size, 83, 560).Sky(6).Mountains(5, 300).Hills(Hex(0x8A8A9A), .3).Earth(Hex(0xB0A890), Hex(0x8A7E74), Hex(0x5A4E5A));
        // The mountain face and the whole gate are one thing with one sorting height, so they keep
        // the order written here and end up behind the rocks, the farthest of which sorts at 950.
        view.Put(820, () =>
        {
            var rock = Hex(0x9A90A0);
            pen.Cel(Polygon(4, 12, (middle - 1000, 900), (middle - 760, 560, 40, 40), (middle - 520, 300, 30, 40), (middle - 180, 120, 30, 40), (middle + 120, 90, 20, 40),
                (middle + 420, 260, 30, 40), (middle + 720, 500, 40, 40), (middle + 1020, 900)), rock, 7, 40);
            for (int i = 0; i < 12; i++)
                pen.Fill(Brush(16, (middle + Dice.SwingAt(5, i) * 620, 330 + i * 34), (middle + Dice.SwingAt(5, i) * 640 + 40, 420 + i * 34), (middle + Dice.SwingAt(5, i) * 640 + 20, 500 + i * 30)),
                    rock.Shade(1).Fade(.6));
            var frame = Polygon(5, 3, (middle - 300, 880), (middle - 300, 520, -20), (middle, 280, -20, 60), (middle + 300, 520), (middle + 300, 880));
            pen.Cel(frame, Hex(0xC8B8A8), 7, 18);
            var gate = Polygon(6, 1, (middle - 230, 880), (middle - 230, 540, -14), (middle, 360, -14, 50), (middle + 230, 540), (middle + 230, 880));
            pen.Ink(gate, 5);
            pen.Unlit(() => pen.GradientDown(gate, Hex(0x2A1020), Hex(0x8A2A1E), Hex(0xF08A3A)));
            pen.Clip(gate, () =>
            {
                // The bars end at 640 in the middle and at 560 on the outside, since 4 * 4 * 5 is
                // 80. The cross bars below reach 30 past the opening and rely on the clip to cut
                // them.
                for (int i = -4; i <= 4; i++) pen.Cord(26, 14, Hex(0x6A6A78), (middle + i * 54, 320), (middle + i * 54, 640 - i * i * 5));
                foreach (int y in (ReadOnlySpan<int>)[450, 560]) pen.Cord(22, 12, Hex(0x6A6A78), (middle - 260, y), (middle + 260, y));
            });
            pen.Stroke(gate, 6, Ink);
            pen.Skull(middle, 450, .92, hasHorns: true);
            foreach (int side in Sides) pen.Torch(middle + side * 400, 640, 2.4);
            pen.Glow(middle, 860, 620, Hex(0xFF8A3A).Fade(.5), .5);
        });
        // Road paints at once although it is called after Put, so the mountain face, drawn in
        // Finish, covers its far end at 880.
        view.Road(.5, (middle - 100, 1500, 900), (middle + 20, 1180, 600), (middle, 1000, 460), (middle, 880, 400));
        foreach (var (x, y, width) in new[] { (260, 1100, 260), (2300, 1080, 280), (560, 960, 150), (2020, 950, 160) }) view.Put(y, () => pen.Rock(x, y, width, x, Hex(0x9A90A0)));
        view.Put(1290, () => pen.BatteringRam(470, 1290, 1.7));
        // The 1291 only sets the order, after the ram; the arrows still stand at 1290.
        view.Put(1291, () => pen.Arrows(2130, 1290, 1.6, 4));
        view.Finish(Hex(0x7A7A68), 90, flowers: false, foreground: false);
    }
}

/// <summary>A floor high up in the tower, with the town's weather outside.</summary>
sealed class TowerFloor : Place
{
    /// <summary>
    /// Halls.Size gives the picture its size while these constants place the drawing, so both must
    /// stay 2560 by 1440.
    /// </summary>
    const double Width = 2560, Height = 1440, Floor = 1000, Middle = Width / 2;

    public override IEnumerable<string> Names => ["tower"];

    public override SKSizeI Size => Halls.Size;

    public override void Draw(Pen pen, string name)
    {
        var stone = Hex(0x7C7494);
        pen.GradientDown(RoundBox(0, 0, Width, Floor, 0), Hex(0x8A86A8), Hex(0x6E6688), Hex(0x4A4060));
        pen.Stones(new Surface((u, v) => new Knot(u * Width, Floor - v * Floor), 12), Hex(0x8E88A0), 13, 22, .40);
        pen.Gradient(RoundBox(0, 0, Width, Floor, 0), SKPoint.Empty, new SKPoint((float)Width, 0),
            [Hex(0x2A1E44).Fade(.62), Hex(0x2A1E44).Fade(0), Hex(0x2A1E44).Fade(0), Hex(0x2A1E44).Fade(.62)], [0, .26f, .74f, 1]);
        for (int i = -1; i <= 1; i++) DrawWindow(pen, Middle + i * 680, i + 5);
        foreach (int side in Sides)
        {
            pen.Torch(Middle + side * 1060, 600, 2.1);
            DrawBanner(pen, Middle + side * 340, 430, side < 0 ? Hex(0x8A3A4A) : Hex(0x3F5F9A), side < 0 ? Things.Crown : Things.Star);
        }
        for (int i = 0; i < 6; i++)
        {
            // Six steps climb to the right, each 44 higher and reaching 6 down over the one
            // before. The first goes down to 1006, and the floor painted next covers the excess.
            double top = Floor - i * 44, x = 2180 + i * 62;
            pen.Cel(Polygon(i, 1, (x, top - 44), (Width + 40, top - 46), (Width + 40, top + 6), (x, top + 6)), Hex(0x9A94B0), 5, 6);
        }
        var floor = RoundBox(-10, Floor, Width + 20, Height - Floor + 10, 0);
        pen.GradientDown(floor, Hex(0xA89EB4), Hex(0x7E7494), Hex(0x544A6C));
        pen.Clip(floor, () =>
        {
            for (int i = -14; i <= 14; i++) pen.Stroke(Curve(false, (Middle + i * 120, Floor), (Middle + i * 260, Height + 10)), 4, Ink.Fade(.42));
            double y = Floor;
            for (int row = 0; row < 7; row++)
            {
                // Growing gaps give depth: the joints fall at 1026, 1069, 1129, 1206, 1300 and
                // 1411, and the next is already below the picture.
                y += 26 + row * 17;
                pen.Stroke(Curve(false, (0, y), (Width, y)), 4, Ink.Fade(.42));
                pen.Stroke(Curve(false, (0, y + 5), (Width, y + 5)), 4, Hex(0xD8CEE4).Fade(.3));
            }
            pen.Box(0, Floor, Width, 18, Hex(0x1E1230).Fade(.45));
        });
        var carpet = Blob(Middle, 1225, 900, 150, 3, .01, 16);
        pen.Ink(carpet, 5);
        pen.Fill(carpet, Hex(0x7A2E42));
        pen.Stroke(Blob(Middle, 1223, 850, 134, 3, .01, 16), 9, Gold);
        pen.Stroke(Blob(Middle, 1222, 720, 104, 3, .01, 16), 6, Hex(0xB5566A));
        pen.Glow(Middle, 1100, 1000, Hex(0xFFD08A).Fade(.22), .5);
        TownMap.Wash(pen, Width, Height);

        void DrawWindow(Pen pen, double x, int seed)
        {
            pen.Cel(Polygon(seed, 1, (x - 130, 760), (x - 130, 420, -16), (x, 300, -16, 40), (x + 130, 420), (x + 130, 760)), Hex(0xA8A2BC), 6, 10);
            var opening = Polygon(seed, .5, (x - 98, 740), (x - 98, 430, -14), (x, 334, -14, 34), (x + 98, 430), (x + 98, 740));
            pen.GradientDown(opening, Hex(0x7FC0E0), Hex(0xD3E9DF), Hex(0xFFE7B5));
            pen.Clip(opening, () =>
            {
                pen.Cloud(x - 20, 560, 120, seed);
                pen.Cloud(x + 60, 640, 90, seed + 1);
                // The foot at 760 lies below the opening's edge at 740, so the clip hides it.
                pen.Mountain(x + 20, 760, 260, 110, seed);
            });
            pen.Stroke(opening, 5, Ink);
            pen.Cord(11, 5, stone, (x, 336), (x, 738));
            pen.Cel(Polygon(seed, 1, (x - 150, 744), (x + 150, 744), (x + 156, 780), (x - 156, 780)), Hex(0xB8B2CC), 5, 6);
            for (int i = 0; i < 2; i++) pen.Shaft(x - 60, 520, .95 + i * .16, 1.05 + i * .16, 900, Hex(0xFFF0C0), .22, 60);
        }
    }

    static void DrawBanner(Pen pen, double x, double y, SKColor colour, Action<Pen> emblem) => pen.At(x, y, () =>
    {
        pen.Cord(12, 6, DarkGold, (-76, 0), (76, 0));
        pen.Cel(Polygon(3, 1, (-62, 2), (62, 2), (62, 250), (0, 300), (-62, 250)), colour, 5.5, 8);
        foreach (int side in Sides) pen.Fill(Polygon(3, 0, (side * 48, 8), (side * 38, 8), (side * 38, 242), (side * 48, 234)), Gold);
        pen.Thing(emblem, 0, 130, 96);
    });
}

/// <summary>The background of the hydra's fights: a pond.</summary>
sealed class HydraLair() : Marsh(131)
{
    public override IEnumerable<string> Names => ["hydra"];

    public override SKSizeI Size => Halls.Size;

    /// <summary>
    /// Adds things to the view, which appear once Finish is called on it. They sort as rocks at
    /// 860, lily pads from 960 to 1090, the signpost at 1180 and skulls at 1300.
    /// </summary>
    protected override void Furnish(Pen pen, Panorama view)
    {
        double middle = Size.Width / 2.0;
        foreach (int side in Sides)
        {
            view.Put(860, () => pen.Rock(middle + side * 760, 900, 420, 4 + side, Hex(0x7A8A80)));
            view.Put(1300, () => pen.Skull(middle + side * 900, 1310, .6, hasHorns: side > 0));
        }
        foreach (var (x, y, seed) in new[] { (700, 960, 3), (980, 1040, 4), (1500, 980, 6), (1800, 1060, 7), (1250, 1090, 9) }) view.Put(y, () => LilyPad(pen, x, y, 1.5, seed));
        view.Put(1180, () => pen.Signpost(460, 1180, 1.5, 1));
    }
}
