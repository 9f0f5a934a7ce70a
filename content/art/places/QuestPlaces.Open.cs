/*
 * Paints storybook landscapes, one Place subclass per scene, each answering to the number listed
 * in its Names. Draw builds a Panorama from the pen, the place's Size and 100 plus that number,
 * then chains backdrop layers from sky to earth. Direct pen calls come in source order, so later
 * shapes cover earlier ones. Items standing on the ground go to view.Put as a y and a callback,
 * usually sized by view.Scale(y) so they suit their distance. Finish closes the composition, and
 * whatever follows it lands on top. Coordinates are absolute scene pixels, with small local ones
 * inside Sized and At callbacks.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

sealed class LanternHeath : Place
{
    public override IEnumerable<string> Names => ["1"];

    public override void Draw(Pen pen, string name)
    {
        // The light is set before the Panorama is built, so the backdrop as well as the props is
        // painted after the change.
        pen.Light = LightTable.Dusk;
        var view = new Panorama(pen, Size, 101).Sky(5).Mountains(4).Hills(Hex(0x9A7FB0), .3).Earth(Hex(0xB58AB0), Hex(0x8F6A9A), Hex(0x5A4A7A));
        view.Road(.35, (1040, 1460, 260), (1080, 1300, 180), (960, 1130, 110), (1040, 960, 60)).Trail(Hex(0xD9BF8C));
        view.Scatter(7, 980, view.StageEdge, 420, pen.DeadTree);
        // The same y serves as the Put key, the lamp's foot and the input to Scale, so change all
        // three together. A foreach variable is fresh on each pass, so every callback keeps its
        // own x and y even when it runs later.
        foreach (var (x, y) in new[] { (620, 1120), (1330, 1180), (840, 1300), (1560, 1320), (230, 1320), (1180, 1000) })
            view.Put(y, () => pen.StreetLamp(x, y, view.Scale(y) * 1.1));
        foreach (var (x, y) in new[] { (300, 1250), (1650, 1320), (480, 1310), (1240, 1300) }) view.Put(y, () => pen.Bush(x, y, 110 * view.Scale(y), x, Hex(0xA86AA8), true));
        view.Finish(Hex(0x8A6A9A));
    }
}

sealed class LostSockBay : Place
{
    public override IEnumerable<string> Names => ["2"];

    public override void Draw(Pen pen, string name)
    {
        var view = new Panorama(pen, Size, 102).Sky(5);
        // Painted before Earth and Water, which then cover its foot: the base is at 790, while the
        // water's straight top edge is at 770.
        pen.Mountain(330, 790, 700, 210, 4, .4);
        var sea = RoundBox(-20, 770, 2040, 560, 0);
        view.Earth(Hex(0xF2DDA6), Hex(0xE2C07E), Hex(0xB9925A));
        // The two Sharp corners keep the horizon straight at 770, while the smooth points below
        // make a wavy shore between 1120 and 1230. The ends at -40, 2040, 2060 and -60 push the
        // side edges out of the picture.
        view.Water(Smooth(Sharp(-40, 770), Sharp(2040, 770), (2060, 1130), (1640, 1180), (1200, 1120), (800, 1210), (400, 1150), (-60, 1230)), Hex(0x9ED6DA), Hex(0x2F86A8));
        // x is passed a second time as the fourth argument, where the larger rocks below pass a
        // small constant such as 7, so each rock gets a different value there.
        foreach (var (x, y, width) in new[] { (1500, 880, 130), (1610, 900, 90), (420, 960, 110) }) pen.Rock(x, y, width, x, Hex(0x8F8A94));
        // DrawLine places the oar feet at 1440; the shift of -130 brings them to 1310, which is
        // the key given to Put. Move one and the other has to follow.
        view.Put(1310, () => pen.At(0, -130, () => DrawLine(pen)));
        view.Put(1280, () => pen.Rock(1800, 1280, 210, 7));
        view.Put(1320, () => pen.Rock(240, 1320, 190, 8));
        view.Put(1320, () => pen.Thing(Things.Chest, 1600, 1262, 150, -12));
        foreach (var (x, y) in new[] { (200, 1620), (1060, 1690), (1820, 1560), (1400, 1900) }) view.Put(y, () => DrawShell(pen, x, y));
        view.Finish(Hex(0xB9A860), 60, flowers: false, foreground: false);
    }

    /// <summary>
    /// The tilt comes from the position, x % 40: the shells at 200 and 1400 get 0, those at 1060
    /// and 1820 get 20. The three ribs fan out from the hinge at the origin to x -13, 0 and 13,
    /// ending at -32, just inside the rim at -38.
    /// </summary>
    static void DrawShell(Pen pen, double x, double y) => pen.At(x, y, x % 40, 1.4, 1.4, () =>
    {
        pen.GroundShadow(4, 2, 34, 8);
        pen.Cel(Smooth(Sharp(0, 4), (-28, -14), (-18, -34), (0, -38), (18, -34), (28, -14)), Hex(0xF0B8A0), 4, 5);
        for (int i = -1; i <= 1; i++) pen.Stroke(Curve(false, (0, 0), (i * 13, -32)), 2.6, Hex(0xB5705A));
    });

    /// <summary>Washing line between two oars; no two socks belong together.</summary>
    static void DrawLine(Pen pen)
    {
        foreach (int side in Sides) pen.Cel(Strip(20, 15, (1000 + side * 420, 1440), (1000 + side * 400, 1300), (1000 + side * 390, 1150)), Hex(0xB98550), 5.5, 6);
        pen.Cord(8, 3.6, Hex(0xE9D8B0), (612, 1166), (820, 1206), (1000, 1216), (1180, 1206), (1388, 1166));
        SKColor[] colours = [Hex(0xC8402F), Hex(0x3F8FB0), Hex(0xE2A02E), Hex(0x6A9A3A), Hex(0x8A5AA8), Hex(0xF0E2C0)];
        for (int i = 0; i < colours.Length; i++)
        {
            double x = 690 + i * 122;
            // Follows the sag of the cord: 2.5 is the midpoint of the indices 0 to 5, so the end
            // socks hang at 1186.5 and the middle two at 1208.5. A different number of colours
            // needs a new midpoint.
            double y = 1214 - Math.Abs(i - 2.5) * 11;
            // The multiply and remainder scatter the tilt without dice: socks 0 to 5 get -5, -1,
            // 3, -4, 0 and 4. The callback reads the loop variable i, so it depends on At running
            // it before the loop moves on.
            pen.At(x, y, (i * 37 % 11) - 5, 1.3, 1.3, () =>
            {
                var sock = Smooth(Sharp(-16, 0), Sharp(16, 0), (15, 44), (26, 62), (58, 72), (56, 94), (20, 94), (-12, 78), (-17, 44));
                pen.Cel(sock, colours[i], 4.6, 6);
                pen.Clip(sock, () =>
                {
                    // The stripe takes the colour two places further on, wrapping round, so sock 4
                    // gets colour 0 and sock 5 colour 1. With six colours it cannot match the
                    // sock's own. The clip trims the bars to the sock's outline.
                    pen.Box(-20, 6, 40, 8, colours[(i + 2) % colours.Length]);
                    pen.Box(-20, 22, 40, 6, colours[(i + 2) % colours.Length]);
                });
                pen.Cel(RoundBox(-4, -12, 8, 20, 3), Hex(0xD9B07A), 3, 1);
            });
        }
    }
}

sealed class TurnipFlats : Place
{
    public override IEnumerable<string> Names => ["3"];

    public override void Draw(Pen pen, string name)
    {
        var view = new Panorama(pen, Size, 103).Sky().Mountains(5, 150).Hills(Hex(0x9CBA5A)).Earth(Hex(0xC9B86A), Hex(0xA8904A), Hex(0x7A5E34));
        // The furrows are 60 apart at the far edge and 240 apart at the bottom, so they fan out
        // towards the viewer. The outermost ones start at 280 and 1720 and end far outside the
        // sides.
        for (int furrow = -12; furrow <= 12; furrow++)
            pen.Stroke(Curve(false, (1000 + furrow * 60, view.Ground + 10), (1000 + furrow * 240, 2020)), 16, Hex(0x6A4E2C).Fade(.35));
        view.Trail(Hex(0xCDAE74));
        foreach (var (row, y) in ((int[])[950, 1005, 1080, 1180, 1310]).Index())
        {
            for (int column = -4; column <= 4; column++)
            {
                // Spacing widens with nearness, from about 145 at y 950 to about 275 at y 1310.
                // Odd rows shift by 50 so that the turnips do not line up in columns.
                double x = 1000 + column * (120 + (y - 880) * .36) + row % 2 * 50;
                // Leaves the middle of the two nearest rows (y 1180 and 1310) empty, where the
                // scarecrow stands at 1020, 1240.
                if (column == 0 && row > 2) continue;
                // Nine columns per row make the seeds run on without repeats, from 36 at the far
                // left to 80 at the near right. Widening the column range means raising the 9 as
                // well. The seed sets both the size and the turnip's details.
                int seed = row * 9 + column + 40;
                view.Put(y, () => DrawTurnip(pen, x, y, view.Scale(y) * (.8 + .5 * Dice.At(seed)), seed));
            }
        }
        view.Put(1240, () => pen.Scarecrow(1020, 1240, 1.8));
        view.Finish(Hex(0x8AA04A), 90);
    }

    static void DrawTurnip(Pen pen, double x, double y, double size, int seed) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(8, 2, 52, 13);
        // The leaves go first so that the root, reaching up to -54, hides where they meet at -38.
        foreach (var (tipX, tipY) in new[] { (-34, -86), (-10, -104), (16, -100), (38, -80) })
            pen.Cel(Smooth((0, -38), (tipX * .5 - 8, tipY * .7), (tipX, tipY), (tipX * .5 + 8, tipY * .68)), Hex(0x6AA03A), 4, 4);
        var root = Smooth((-42, -20), (-26, -48), (0, -54), (26, -48), (42, -20), (34, 2), (-34, 2));
        pen.Cel(root, Hex(0xF2E6D0), 4.6, 8);
        // The purple blob reaches above the root's top, so it is clipped to the root's outline and
        // tints only the shoulders.
        pen.Clip(root, () => pen.Fill(Blob(0, -50, 46, 24, seed, .06), Hex(0xA85A8A).Fade(.85)));
        // Every fifth seed gets a pair of eyes, for example seed 40, the middle turnip of the
        // farthest row.
        if (seed % 5 == 0) foreach (int side in Sides) pen.Dot(side * 10, -22, 3.6, 5, Ink);
    });
}

sealed class OwlCommon : Place
{
    public override IEnumerable<string> Names => ["7"];

    public override void Draw(Pen pen, string name)
    {
        pen.Light = LightTable.Dusk;
        var view = new Panorama(pen, Size, 107).Sky(3).Mountains(4).Hills(Hex(0x7FA86C), .7).Earth(Hex(0xA4C05E), Hex(0x7AA34B), Hex(0x4C7E40));
        view.Road(.3, (1060, 1480, 260), (1180, 1300, 170), (1060, 1100, 100), (1240, 930, 56)).Trail(Hex(0xD9BF8C));
        view.Trees(8, 950, view.StageEdge, 500);
        // Tree and owls share one callback because the owls sit at y 812 to 930, far above the
        // tree's foot at 1240. Keyed by their own y they would be separated from the branches they
        // perch on.
        view.Put(1240, () =>
        {
            pen.DeadTree(760, 1240, 2.5, 5);
            foreach (var (x, y, size) in new[] { (596, 876, 1.0), (704, 930, 1.2), (896, 812, 1.1), (824, 860, .9) }) DrawOwl(pen, x, y, size);
        });
        view.Put(1322, () => pen.Fence(1330, 1322, 560, 1.3, 4));
        view.Finish();
    }

    static void DrawOwl(Pen pen, double x, double y, double size) => pen.Sized(x, y, size, () =>
    {
        pen.Cel(Smooth((-24, 26), (-28, -12), Sharp(-24, -38), (0, -30), Sharp(24, -38), (28, -12), (24, 26), (0, 34)), Hex(0x9A7A5A), 5, 7);
        pen.Fill(Smooth((-13, 24), (-14, 2), (0, -4), (14, 2), (13, 24)), Hex(0xE4D2AE));
        foreach (int side in Sides)
        {
            pen.FillUnlit(Blob(side * 11, -14, 10, 10), Hex(0xFFE27A));
            pen.Dot(side * 10, -13, 4.6, 5.6, Ink);
            pen.Glow(side * 11, -14, 26, Hex(0xFFD45A).Fade(.5));
        }
        pen.Fill(Polygon(1, 0, (-4, -5), (4, -5), (0, 4)), Hex(0xE8922E));
    });
}

sealed class Goosefield : Place
{
    public override IEnumerable<string> Names => ["13"];

    /// <summary>
    /// This scene has its own canvas size, and its positions are written for that width: the road
    /// starts at x 2560, beyond the right edge at 2484.
    /// </summary>
    public override SKSizeI Size => new(2484, 1740);

    public override void Draw(Pen pen, string name)
    {
        var view = new Panorama(pen, Size, 113, 640).Sky(5).Mountains(5).Hills(Hex(0x9CBA5A)).Earth(Hex(0xC2D26A), Hex(0x8FB64E), Hex(0x5A9140));
        view.Road(.5, (2560, 860, 60), (2060, 880, 90), (1900, 980, 140), (1640, 1090, 200), (1380, 1220, 260)).Trail(Hex(0xD9BF8C));
        view.Put(930, () => pen.Windmill(1960, 930, 1.05));
        view.Put(900, () => pen.Fence(260, 900, 620, .9, 3));
        view.Put(1050, () => pen.Fence(1960, 1050, 560, 1.2, 5));
        // The third number is the goose's seed, and its parity sets the last argument of Goose:
        // true for 2, 4, 6 and 8.
        foreach (var (x, y, seed) in new[] { (560, 980, 1), (760, 950, 3), (1080, 1040, 2), (1260, 1060, 4), (1440, 1010, 6), (1180, 900, 5), (1560, 880, 7), (900, 1060, 8), (330, 1050, 9) })
            view.Put(y, () => pen.Goose(x, y, view.Scale(y) * 1.15, seed, seed % 2 == 0));
        view.Trees(6, 820, 890, 900);
        view.Finish();
    }
}

sealed class OldTollRoad : Place
{
    public override IEnumerable<string> Names => ["14"];

    public override void Draw(Pen pen, string name)
    {
        var view = new Panorama(pen, Size, 114).Sky().Mountains().Hills(Hex(0x8FB56C)).Earth(Hex(0xBCCB62), Hex(0x8CB04B), Hex(0x5C8E40));
        view.Road(.66, (1040, 2060, 620), (1010, 1640, 430), (960, 1300, 270), (1040, 1080, 160), (980, 940, 80), (1020, 890, 50));
        view.Put(1250, () => DrawToll(pen));
        view.Trees(9, 940, 1240, 560);
        view.Put(1310, () => pen.Fence(1360, 1310, 660, 1.3, 7));
        view.Finish();
    }

    static void DrawToll(Pen pen)
    {
        // Only the booth lives in this scaled local space, with its foot at the origin. The post
        // and bar below are placed in scene pixels, so moving the booth does not move them.
        pen.At(560, 1250, 0, 1.15, 1.15, () =>
        {
            var booth = new House(9) { Width = 130, Depth = 80, WallHeight = 130, RoofHeight = 84, IsGabled = true, Overhang = 18, Hollow = 8 };
            pen.Footing(booth);
            pen.Planks(booth.Side, Hex(0xA86F3C), 4);
            pen.Shingles(booth.Roof, Brick, 5, 4);
            pen.Planks(booth.Front, Hex(0xC08A50), 6);
            pen.GableWall(booth, Hex(0xC08A50));
            pen.Window(booth.Front, .5, .42, 74, 52, arched: false);
            pen.VergeBoards(booth, Wood, 13);
            pen.Thing(Things.Coin, 66, -172, 44);
        });
        pen.Cel(Polygon(5, 1, (744, 1262), (748, 1110), (776, 1110), (782, 1262)), Tone.Wood, 5.5, 6);
        // The origin is at the top of the post, so the bar tilts about that point, with 50 units
        // on one side and 590 on the other.
        pen.At(762, 1130, -9, 1, 1, () =>
        {
            var bar = RoundBox(-50, -14, 640, 28, 10);
            pen.Cel(bar, Hex(0xF3E6C8), 5.5, 6);
            pen.Clip(bar, () =>
            {
                // Slanted stripes, 40 wide and 96 apart, each leaning 26 to the right. The last
                // one reaches x 602 at the top, past the bar's end at 590, so the clip is needed
                // to cut it off.
                for (int i = 0; i < 7; i++) pen.Fill(Polygon(1, 0, (-40 + i * 96, 16, 0, 0), (0 + i * 96, 16, 0, 0), (26 + i * 96, -16, 0, 0), (-14 + i * 96, -16, 0, 0)), Hex(0xC8402F));
            });
        });
    }
}

sealed class HermitsOrchard : Place
{
    public override IEnumerable<string> Names => ["15"];

    public override void Draw(Pen pen, string name)
    {
        var view = new Panorama(pen, Size, 115).Sky().Mountains(5, 170).Hills(Hex(0x8FB56C), .7).Earth(Hex(0xC6D468), Hex(0x92B84C), Hex(0x5C923E));
        view.Road(.3, (1000, 1460, 220), (1080, 1220, 110), (1010, 1090, 70)).Trail(Hex(0xD9BF8C));
        view.Put(1080, () => pen.Sized(900, 1080, 1.0, () =>
        {
            var hut = new House(17) { Width = 180, Depth = 100, WallHeight = 96, RoofHeight = 120, Flare = .14, Lean = 10, Sag = 20 };
            pen.Footing(hut);
            // The chimney is painted before the thatch, which then overlaps its base; the thatch
            // also comes after the walls and covers their upper edge.
            pen.Chimney(40, -170, 30, 70, Stone);
            pen.Wall(hut.Side, Plaster);
            pen.GableWall(hut, Plaster);
            pen.Wall(hut.Front, Plaster);
            pen.Stones(hut.Front, Stone, 4, 7, .4);
            pen.Door(hut.Front, .3, 54, 76);
            pen.Window(hut.Front, .72, .34, 44, 40, flowers: true);
            pen.Thatch(hut.Roof, Hex(0xC9A04A), 4);
            pen.VergeBoards(hut, Wood);
        }));
        foreach (var (x, y, seed) in new[] { (300, 1120, 1), (560, 1150, 2), (1420, 1130, 3), (1700, 1180, 4), (130, 1300, 5), (720, 1310, 6), (1310, 1300, 7), (1880, 1320, 8) })
        {
            view.Put(y, () =>
            {
                double size = view.Scale(y) * 1.25;
                pen.Tree(x, y, size, seed, Hex(0x7DAA3E));
                // A new Dice per tree, made inside the callback, keeps the fruit positions
                // independent of the order in which the trees are drawn. Offsets are multiplied by
                // size so the fruit stays within the crown; even seeds bear apples, odd ones
                // plums.
                var dice = new Dice(seed);
                for (int i = 0; i < 9; i++) pen.Thing(seed % 2 == 0 ? Things.Apple : Things.Plum, x + dice.Swing(46) * size, y - dice.Between(90, 170) * size, 24 * size);
            });
        }
        view.Put(1320, () => pen.Thing(Things.FruitBasket, 860, 1280, 110));
        view.Finish();
    }
}

sealed class BeehiveMeadows : Place
{
    public override IEnumerable<string> Names => ["19"];

    public override void Draw(Pen pen, string name)
    {
        var view = new Panorama(pen, Size, 119).Sky().Mountains(5, 160).Hills(Hex(0x9CBA5A)).Earth(Hex(0xD2D86A), Hex(0x9CBE4E), Hex(0x5E9640));
        foreach (var (x, y, seed) in new[] { (420, 1080, 1), (700, 1060, 2), (1300, 1070, 3), (1580, 1110, 4), (200, 1300, 5), (900, 1290, 6), (1150, 1320, 7), (1820, 1310, 8) })
            view.Put(y, () => DrawHive(pen, x, y, view.Scale(y) * 1.3, seed));
        view.Finish(Hex(0x78A83C), 460);
        // The bees come after Finish so that they fly in front of everything. They share one Dice,
        // drawn in the order x, y, tilt, so an extra roll in the loop would move all the bees
        // after it.
        var dice = new Dice(4);
        for (int i = 0; i < 34; i++)
        {
            double x = dice.Between(150, 1850);
            double y = dice.Between(860, 1300);
            pen.At(x, y, dice.Swing(30), .9, .9, () =>
            {
                pen.Fill(Blob(2, -7, 9, 6, 1), SKColors.White.Fade(.7));
                pen.Cel(Blob(0, 0, 10, 7, 1), Gold, 3, 2);
                pen.Box(-2, -6, 4, 12, Ink);
            });
        }
    }

    static void DrawHive(Pen pen, double x, double y, double size, int seed) => pen.Sized(x, y, size, () =>
    {
        pen.GroundShadow(10, 2, 80, 18);
        pen.Cel(Polygon(2, .8, (-56, -16), (56, -16), (60, -4), (-60, -4)), Wood, 4.6, 4);
        for (int ring = 0; ring < 5; ring++)
        {
            // Half-widths shrink with the square of the ring, 48, 45.8, 39.2, 28.2 and 12.8, which
            // gives a dome. Rings rise by 22 but are 27 high, so each overlaps the one beneath by
            // 5. A sixth ring would have a negative width.
            double half = 48 - ring * ring * 2.2, top = -16 - ring * 22;
            pen.Cel(RoundBox(-half, top - 25, half * 2, 27, 13), (seed % 2 == 0 ? Hex(0xE0B04A) : Hex(0xD9A040)).Times(1 + ring * .02), 4.6, 6);
        }
        // Painted last, because the entrance lies on the lowest ring, which spans -41 to -14.
        pen.Fill(Blob(0, -30, 12, 11, 1), Ink);
    });
}

sealed class ScarecrowHill : Place
{
    public override IEnumerable<string> Names => ["20"];

    public override void Draw(Pen pen, string name)
    {
        var view = new Panorama(pen, Size, 120).Sky(5).Mountains().Hills(Hex(0xB8B25A)).Earth(Hex(0xE2C45E), Hex(0xC9A040), Hex(0x94702E));
        view.Trail(Hex(0xD9BF8C));
        var dice = new Dice(3);
        for (int i = 0; i < 1800; i++)
        {
            // Walks from the far edge to the near one, so nearer stalks cover farther ones. The
            // divisor must stay a double: integer division would give 0 for every i.
            double y = double.Lerp(view.Ground + 30, 1960, i / 1800.0);
            double x = dice.Between(0, 2000);
            // Skips the band between 1340 and 1900 and a path round x 1000 whose half-width grows
            // from 60 at y 880 to 152 at y 1340. A skipped stalk has already used its roll for x
            // but not the one for its bend.
            if (y is > 1340 and < 1900 || Math.Abs(x - 1000) < 60 + (y - 880) * .2) continue;
            double size = view.Scale(y);
            pen.Fill(Brush(7 * size, (x, y), (x + 3, y - 30 * size), (x + dice.Swing(12), y - 62 * size)), i % 3 == 0 ? Hex(0xF2D878) : i % 3 == 1 ? Hex(0xD2A83E) : Hex(0xA8802E));
        }
        // Index supplies 0 to 4 as the sibling number, so reordering the positions changes which
        // scarecrow stands where.
        foreach (var (sibling, (x, y)) in new[] { (560, 1160), (1000, 1090), (1460, 1190), (1240, 1010), (800, 1000) }.Index())
            view.Put(y, () => pen.Scarecrow(x, y, view.Scale(y) * 1.6, sibling));
        view.Finish(Hex(0xB8923A), 80, flowers: false);
    }
}
