/*
 * Registers the parts of a shop scene: booth, shutters, boiler, wheels, steam and the engineer. He
 * exists both as a body with loose beard halves and nose and as whole portraits, which
 * DrawWholeKeeper assembles from the same drawings. NoseAt ties these together, being the point at
 * which he is stood and the beard and nose are hung. Wheels and steam are numbered frames that
 * count from 1.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The engineer's booth with its roller shutter, the engineer in the pieces that move, and the machine on his roof.</summary>
[Draws("catapultshop")]
sealed class CatapultShop : ListedPainter
{
    /// <summary>
    /// Steams also divides the age in DrawSteam, so another number of frames still covers one full
    /// rise.
    /// </summary>
    public const int Wheels = 2, Steams = 6;

    static readonly SKColor Beard = Engineer.Hair, Brass = Hex(0xD8A040), Iron = Hex(0x8A96A8), Timber = Hex(0x9A6538), Copper = Hex(0xC8703C);
    static readonly SKSizeI HalfBeard = new(190, 300), Keeper = new(760, 980);
    /// <summary>Where the engineer's nose is in his picture.</summary>
    static readonly Knot NoseAt = new(370, 280);

    public CatapultShop()
    {
        SKSizeI shutter = new(780, 340), works = new(260, 260);
        Add("shopclosed", shutter, pen => DrawShutter(pen, Iron));
        Add("shopempty", shutter, pen => DrawShutter(pen, Brass));
        Add("booth", new(940, 560), DrawBooth);
        Add("boiler", new(260, 340), DrawBoiler);
        // The halves of the beard swing below the nose.
        Add("leftbeard", HalfBeard, DrawBeard, pivot: new(1, 1));
        // Mirrored by moving to the right edge and scaling x by -1. The pivot changes sides too,
        // to stay at the edge where the halves meet.
        Add("rightbeard", HalfBeard, pen => pen.At(HalfBeard.Width, 0, 0, -1, 1, () => DrawBeard(pen)), pivot: new(0, 1));
        Add("nose", new(150, 120), DrawNose);
        // Beard and nose are not added here, since they are pictures of their own that move over
        // this one.
        AddFigure("keeper", Keeper, NoseAt, figure => new Engineer(figure).Sit());
        Add("shopkeeperportrait", Keeper, pen => DrawWholeKeeper(pen, engineer => engineer.Stand()));
        Add("shopkeeperlookingaway", Keeper, pen =>
        {
            DrawWholeKeeper(pen, engineer => engineer.Mourn());
            // Comes after the whole keeper, so that the hands lie over nose and beard.
            pen.Stand(NoseAt.X, NoseAt.Y, 1, figure => new Engineer(figure).CoverEyes());
        });
        AddFrames("coggwheels", Wheels, works, DrawWheel);
        AddFrames("steams", Steams, works, DrawSteam);
    }

    /// <summary>With a notice, for the screen to write on.</summary>
    static void DrawShutter(Pen pen, SKColor metal)
    {
        // Slats are 47 high but only 45 apart, so each covers a strip of the one above and no gap
        // shows.
        for (int slat = 0; slat < 7; slat++) pen.Cel(RoundBox(0, slat * 45, 780, 47, 6), metal, 5);
        pen.Cel(RoundBox(0, 312, 780, 24, 8), Brass.Darker(.2), 5);
        pen.Cel(RoundBox(70, 44, 640, 240, 14), Parchment, 6);
        foreach (int x in (ReadOnlySpan<int>)[94, 686]) pen.Cel(Blob(x, 66, 9, 9), Brass, 4);
    }

    /// <summary>Its window is open: 780 by 340, in the middle.</summary>
    static void DrawBooth(Pen pen)
    {
        // Here v runs upwards, from 552 to 462; the counter drawn below hides the planks' upper
        // edge.
        pen.Planks(new Surface((u, v) => new Knot(44 + u * 852, 552 - v * 90), 3), Timber.Darker(.15), 10);
        foreach (int x in (ReadOnlySpan<int>)[36, 856]) pen.Cel(RoundBox(x, 60, 48, 494, 6), Timber, 6, 10);
        pen.Cel(RoundBox(10, 446, 920, 40, 10), Timber.Lighter(.25), 6, 8);
        pen.Awning(14, 30, 912, 86, 12, Brick);
        // Last, because it covers the top of the awning.
        pen.Cel(RoundBox(6, 8, 928, 34, 10), Timber.Lighter(.15), 6, 8);
    }

    static void DrawBoiler(Pen pen)
    {
        pen.Cel(RoundBox(104, 20, 52, 110, 6), Iron, 6, 10);
        pen.Cel(RoundBox(88, 8, 84, 28, 8), Brass, 6, 6);
        // Reaches down to 364 on a canvas 340 high, so the lower edge cuts the boiler off.
        pen.Cel(RoundBox(20, 104, 220, 260, 70), Copper, 7, 22);
        pen.Cel(Blob(130, 168, 34, 34, 1, .002), Parchment, 6, 4);
        pen.Line(Brick, 6, (130, 168), (152, 152));
        pen.Cel(RoundBox(62, 222, 136, 104, 22), Hex(0x2A1418), 7, 0);
    }

    static void DrawNose(Pen pen) => pen.Cel(Smooth((75, 12), (128, 44), (132, 86), (75, 108), (18, 86), (22, 44)), Engineer.Skin.Mix(Brick, .2), 7);

    static void DrawBeard(Pen pen)
    {
        pen.Cel(Smooth(Sharp(189, 20), (110, 10), Sharp(46, 4), (34, 70), Sharp(22, 130), Sharp(52, 126), Sharp(54, 196), Sharp(84, 180), Sharp(104, 250), Sharp(130, 226),
            Sharp(176, 294), (189, 200)), Beard.Darker(.12), 6, 12);
        // Strands nearer the cheek end higher, following the outline: 166 gives y = 242.8, 84
        // gives 177.2.
        foreach (var (from, to) in new[] { (166, 168), (126, 116), (84, 72) }) pen.Fill(Brush(7, (from, 100), (from - 10, 140), (to, 110 + from * .8)), Beard.Darker(.45));
        pen.Cel(Tube((166, 44, 22), (116, 66, 32), (54, 62, 22), (18, 26, 10), (26, 8, 4)), Beard.Lighter(.15), 6, 10);
    }

    static void DrawWholeKeeper(Pen pen, Action<Engineer> pose)
    {
        pen.Stand(NoseAt.X, NoseAt.Y, 1, figure => pose(new Engineer(figure)));
        // The 6 pulls the halves together: their inner edges come to x = 375 and 365, overlapping
        // round the nose at 370. The nose, drawn last, covers the top of the seam.
        foreach (int side in Sides) pen.At(NoseAt.X + side * (HalfBeard.Width - 6), NoseAt.Y, 0, -side, 1, () => DrawBeard(pen));
        pen.At(NoseAt.X - 75, NoseAt.Y - 60, () => DrawNose(pen));
    }

    static void DrawWheel(Pen pen, int number)
    {
        var metal = number == 1 ? Brass : Iron;
        var wheel = Blob(130, 130, 92, 92, 1, .002, 16);
        for (int tooth = 0; tooth < 10; tooth++)
        {
            double angle = tooth * Math.PI / 5;
            // Moved takes degrees, so the radians are converted: tooth 3 stands at 108. Each tooth
            // starts at radius 72, inside the disc of 92, and so grows together with it.
            wheel += RoundBox(-17, -122, 34, 50, 5).Moved(130, 130, angle * 180 / Math.PI);
        }
        // The hub is cut out only after all teeth have joined, in one outline.
        pen.Cel(wheel - Blob(130, 130, 34, 34, 2, .002, 12), metal, 7);
        for (int hole = 0; hole < 5; hole++)
        {
            double angle = hole * Math.PI * .4;
            pen.Cel(Blob(130 + Math.Cos(angle) * 62, 130 + Math.Sin(angle) * 62, 13, 13), metal.Darker(.5), 4);
        }
    }

    static void DrawSteam(Pen pen, int frame)
    {
        double age = (frame - 1) / (double)Steams;
        for (int puff = 0; puff < 4; puff++)
        {
            // Puffs follow each other .16 apart. In the first frame they stand at 0, .16, .32 and
            // .48.
            double rise = age + puff * .16;
            double size = 18 + rise * 52;
            // Opacity falls to nothing at a rise of 1.1, and the test skips puffs beyond it, whose
            // opacity would be negative. A rise of .5 gives size 44, y = 145 and opacity .45.
            if (rise < 1.1) pen.Fill(Puff(130 + Math.Sin(puff * 2 + frame) * 20 * rise, 240 - rise * 190, size, size * .8, puff + 3), SKColors.White.Fade(.75 * (1.1 - rise)));
        }
    }
}
