/*
 * Draws the siege's scenery: the field with its sky, meadow and town, the wooden tower, the shots
 * and their impact, and the notice board. DrawField lays the town over DrawLand, which can also be
 * had alone. A picture may be shown with margins around it; IsBeyond finds this out from the
 * canvas's clip in local coordinates, so it must be asked before the pen is moved or scaled. Sky
 * and ridges always reach into the margins, while meadow, woods and town add their further parts
 * only when IsBeyond says so. SiegeFeast borrows the margins, the test and the meadow.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Where the giant is fought: the field across both halves of the screen, the wooden tower and the ranking's notice board.</summary>
[Draws("siegeground")]
sealed class SiegeGrounds : ListedPainter
{
    /// <summary>How far the grounds of the siege go on at the sides, and above and below.</summary>
    public const int Beside = 240, Beyond = 460;

    const double Width = Interiors.Width, Height = Interiors.Height, Horizon = 900, GiantX = 1930;

    /// <summary>The top deck's floor in the tower's picture, and the distance to the next.</summary>
    const double TopDeck = 330, Storey = 290;

    static readonly SKColor Beam = Hex(0x8A5630), Board = Hex(0xB47C46), Masonry = Hex(0xA89A90), Evening = Hex(0xC98A8C), Canvas = Hex(0xF4E6C4);
    /// <summary>
    /// One parapet is listed for each cloth, so another colour here adds a frame.
    /// </summary>
    static readonly SKColor[] DeckCloths = [Brick, Sea, Hex(0x4A78A8)];

    public SiegeGrounds()
    {
        Add("field", Wide, DrawField);
        Add("land", Wide, DrawLand);
        Add("tower", new(500, 1160), DrawTower);
        // Frames count from 1 and the array from 0, hence deck - 1.
        AddFrames("parapet", DeckCloths.Length, new(450, 100), (pen, deck) => DrawParapet(pen, DeckCloths[deck - 1]));
        Add("stone", new(64, 64), pen => pen.Cel(Blob(32, 32, 25, 23, 3, .14), Masonry, 5, 7));
        Add("fireball", new(140, 140), pen => DrawBurningShot(pen, Hex(0xFF7A28)));
        Add("comet", new(140, 140), pen => DrawBurningShot(pen, Hex(0x38B0FF)));
        Add("hit", new(140, 140), DrawHit);
        // Both boards share one method, which takes its measures from the size it is handed.
        Add("board", new(1100, 1328), DrawBoard);
        Add("board/tall", Tall, DrawBoard);
    }

    /// <summary>
    /// The field alone asks for margins; other names, the land among them, get none.
    /// </summary>
    public override SKRect Further(ArtName name) => name[1] == "field" ? Around : SKRect.Empty;

    /// <summary>
    /// Four distances in the order left, top, right, bottom, not a place on the canvas.
    /// </summary>
    public static SKRect Around => new(Beside, Beyond, Beside, Beyond);

    static void DrawLand(Pen pen)
    {
        // Painted from far to near, since each layer hides the foot of the one before.
        DrawSky(pen);
        pen.Fill(Ridge(Width + Beside, Horizon - 70, 70, 3, 260, Height, -260), Hex(0xC98A94));
        pen.Fill(Ridge(Width + Beside, Horizon - 10, 36, 8, 380, Height, -285), Hex(0x9A8A7E));
        pen.Woods(1100, IsBeyond(pen) ? Width + Beside : Width, x => Horizon + 24 + Roll(4, x, 300) * 12, 15, 5, .2);
        DrawMeadow(pen, Horizon + 34, 200, Hex(0xD2BE62), Hex(0x8AA046), Hex(0x3E6238));
    }

    /// <summary>The giants' meadow, which goes on at both sides and toward the viewer.</summary>
    public static void DrawMeadow(Pen pen, double top, int strokes, SKColor far, SKColor middle, SKColor near)
    {
        // The ground's own meadow is made in either case: without margins it is painted, with them
        // its bounds are passed along with the larger shape.
        var meadow = Ridge(Width, top, 14, 4, 420, Height);
        if (!IsBeyond(pen))
        {
            pen.Meadow(meadow, 3, far, middle, near, strokes);
            return;
        }
        pen.Meadow(Ridge(Width + Beside, top, 14, 4, 420, Height + Beyond, -315), 3, far, middle, near, strokes, meadow.Bounds);
        // Patches for the two sides. Adding half to x keeps a patch about clear of the ground's
        // own edge: with half = 70 and a throw of .5, x is 190, and the left patch spans -260 to
        // -120.
        for (int i = 0; i < 40; i++)
        {
            double half = 40 + Dice.At(i, 5) * 60;
            double x = half + Dice.At(i, 6) * Beside;
            double y = double.Lerp(top + 50, Height, Dice.At(i, 7));
            foreach (double side in (double[])[-x, Width + x]) pen.Fill(Blob(side, y, half, half * .14, i, .18), middle.Light(1.25).Fade(.24));
        }
        // Below the lower edge every third step plants a tuft, 30 of the 90; the others alternate
        // between lighter and darker patches.
        for (int i = 0; i < 90; i++)
        {
            double x = Dice.At(i, 8) * Width;
            double y = Height + 50 + Dice.At(i, 9) * Beyond;
            if (i % 3 == 0) pen.GrassTuft(x, y, 26, i, near.Light(.3));
            else pen.Fill(Blob(x, y, 130 + i, 20 + i * .2, i, .18), (i % 3 == 1 ? middle.Light(1.25) : middle.Shade(.9)).Fade(.24));
        }
    }

    /// <summary>Whether more is to be seen than the ground itself, which ends at the whole or at its half.</summary>
    public static bool IsBeyond(Pen pen) =>
        pen.Canvas.LocalClipBounds is { Left: < -Beside / 2 } or { Top: < -Beyond / 2 } or { Right: > (float)Width + Beside / 2 } or { Bottom: > (float)Height + Beyond / 2 };

    static void DrawField(Pen pen)
    {
        DrawLand(pen);
        // These trees and tufts belong to the field only and stand before the town is painted.
        foreach (var (x, y, size) in new[] { (2230, 1010, .42), (2170, 975, .3), (1640, 990, .24) }) pen.Pine(x, y, size, x);
        for (int i = 0; i < 46; i++) pen.GrassTuft(1500 + Dice.At(i, 1) * 780, 1040 + Dice.At(i, 2) * 280, 1.1, i, Hex(0x5E8A3A));
        DrawTown(pen);
    }

    static void DrawSky(Pen pen)
    {
        const int Rays = 22;
        SKColor[] colours = [Hex(0x2E3470), Hex(0x7A5496), Hex(0xF08E6A), Hex(0xFFDC8E)];
        // The box includes the margins, but the gradient runs from 0 to Horizon regardless, so the
        // colours of the ground's own sky do not depend on how far the box reaches.
        pen.Gradient(RoundBox(-Beside, -Beyond, Width + 2 * Beside, Beyond + Horizon + 60, 0), SKPoint.Empty, new SKPoint(0, (float)Horizon), colours, [0, .3f, .66f, 1]);
        // Rays start 2π / 22, about .286, apart and are .13 wide, so the gaps are a little wider
        // than the rays. They spread from x = 1730, near the glow's middle at 1710.
        for (int i = 0; i < Rays; i++)
        {
            double from = i * Math.Tau / Rays;
            double to = from + .13;
            pen.Fill(Polygon(1, 0, (GiantX - 200, 800), (GiantX - 200 + Math.Cos(from) * Width, 800 + Math.Sin(from) * Width),
                (GiantX - 200 + Math.Cos(to) * Width, 800 + Math.Sin(to) * Width)), Warm.Fade(.09));
        }
        pen.Glow(GiantX - 220, 720, 620, Hex(0xFFE2A0).Fade(.8), 1, SKBlendMode.SrcOver);
        // The three clouds with a negative y lie above the picture and show only in the upper
        // margin.
        foreach (var (x, y, half) in new[] { (1440, 330, 200), (2200, 500, 210), (1600, 720, 130), (100, 110, 240), (1020, 90, 220), (560, -150, 230), (1700, -210, 260), (1130, -330, 200) })
            DrawCloud(pen, x, y, half);
        foreach (var (x, y) in new[] { (1830, 60), (1790, 96), (2080, 40) })
            pen.Line(Hex(0x3A2450), 5, (x - 17, y - 7), (x - 6, y - 5), (x, y + 3), (x + 7, y - 6), (x + 18, y - 9));
    }

    /// <summary>Lit from below by the setting sun.</summary>
    static void DrawCloud(Pen pen, double x, double y, double half)
    {
        // Puffs joined with a flat, rounded base that is as wide as the whole cloud, so one
        // gradient and one bright rim cover both.
        var cloud = Puff(x, y - half * .1, half * .6, half * .24, (int)x, 11, .7) + RoundBox(x - half, y - half * .08, half * 2, half * .22, half * .11);
        pen.GradientDown(cloud, Hex(0xB0709E), Hex(0xF8A88A));
        pen.Band(cloud, 0, -9, Hex(0xFFD8A0));
    }

    /// <summary>Flies to the right.</summary>
    static void DrawBurningShot(Pen pen, SKColor fire)
    {
        // The head is at the right and the longest tongue ends at x = 4. The paler flame and the
        // white core must follow, as they lie inside this shape.
        var flame = Smooth((134, 70), (104, 36), Sharp(34, 34), Sharp(56, 54), Sharp(4, 72), Sharp(54, 86), Sharp(30, 108), (104, 104));
        pen.Cel(flame, fire, 4, 0);
        pen.Fill(Smooth((126, 70), (102, 48), Sharp(44, 71), (102, 92)), fire.Lighter(.6));
        pen.Dot(104, 70, 18, 17, SKColors.White);
    }

    static void DrawHit(Pen pen)
    {
        // The large star is inked and comes first, the small one lies on top without ink. Both use
        // the same throws, so their points vary alike.
        foreach (var (radius, colour, ink) in new[] { (62, Hex(0xFF9A3A), 4), (38, Hex(0xFFF3B8), 0) })
        {
            // Even corners are points, shortened by a throw of up to a quarter, odd ones are
            // notches at .48. For radius 62 a notch lies 29.76 from the middle, and a full point
            // at 62 still fits the picture's half of 70.
            Corner[] corners = [.. Enumerable.Range(0, 16).Select(i => Spike(i, radius * (i % 2 == 0 ? 1 - Dice.At(i, 2) * .25 : .48)))];
            pen.Cel(Polygon(1, 0, corners), colour, ink, 0);
        }

        static Corner Spike(int i, double length) => (70 + Math.Cos(i * Math.Tau / 16) * length, 70 + Math.Sin(i * Math.Tau / 16) * length, 0, 1);
    }

    /// <summary>The roofs, the wall, and the camp behind it.</summary>
    static void DrawTown(Pen pen)
    {
        // The towers' feet at y = 1000 vanish behind the wall, whose top is at 850, so the towers
        // have to come first.
        foreach (var (x, height, roof) in new[] { (30, 620, 0x4A78A8u), (1030, 560, 0x5644A6u) })
        {
            pen.Tower(x, 1000, 84, 76, height, Masonry.Mix(Evening, .3), x);
            pen.Hat(x, 1000 - height, 104, 190, Hex(roof), x, 16, flag: Gold);
        }
        if (IsBeyond(pen))
        {
            // This piece ends at -10 and the main wall begins at -20, an overlap that leaves no
            // gap.
            var more = new Surface((u, v) => new SKPoint((float)(u * 400 - 410), (float)(1180 - v * 330)), 6);
            // Merlons at -346, -234 and -122; the next step would be -10, where the main row
            // starts, so the rhythm goes on unbroken.
            for (int x = -346; x < -60; x += 112) pen.Cel(Polygon(x, 1.5, (x, 800), (x + 70, 800), (x + 70, 870), (x, 870)), Masonry);
            pen.Wall(more, Masonry);
            pen.Stones(more, Masonry, 6, 5, .9);
        }
        var wall = new Surface((u, v) => new SKPoint((float)(u * 1400 - 20), (float)(1180 - v * 330)), 5);
        // Each merlon reaches down to 870, 20 below the wall's top, and the wall painted next
        // covers that strip.
        for (int x = -10; x < 1340; x += 112) pen.Cel(Polygon(x, 1.5, (x, 800), (x + 70, 800), (x + 70, 870), (x, 870)), Masonry);
        pen.Wall(wall, Masonry);
        pen.Stones(wall, Masonry, 6, 18, .9);
        if (IsBeyond(pen)) pen.GradientDown(Track(3, 8, (-500, 1290, 700), (100, 1290, 700), (700, 1290, 700)), Hex(0xB89868), Hex(0x7A5A44));
        // Kept in a variable because the end piece takes its gradient from these bounds; with the
        // same top and bottom the colours meet without a step.
        var track = Track(3, 8, (-100, 1290, 700), (700, 1290, 700), (1500, 1300, 500));
        pen.GradientDown(track, Hex(0xB89868), Hex(0x7A5A44));
        // Its end, round the tower's foot, is seen where the screen is higher.
        pen.Gradient(Smooth((1400, 1150), (1530, 1158), (1622, 1216), (1646, 1320), (1560, 1430), (1400, 1450)),
            new SKPoint(0, track.Bounds.Top), new SKPoint(0, track.Bounds.Bottom), Hex(0xB89868), Hex(0x7A5A44));
        if (IsBeyond(pen)) DrawSquare(pen);
        pen.Tent(40, 1290, 1, Sea, 2);
        pen.Barrel(1110, 1290, 1.5);
    }

    /// <summary>The trodden earth before the town, nearer to the viewer than the picture's lower edge.</summary>
    static void DrawSquare(Pen pen)
    {
        var earth = Hex(0x947453);
        // Reaches 480 below the picture and 400 to the left, more than the margins of 460 and 240,
        // so its outer edges stay out of sight.
        var square = Smooth(Sharp(-400, Height), Sharp(1646, Height), (1624, Height + 120), (1440, Height + 290), Sharp(1370, Height + 480), Sharp(-400, Height + 480));
        pen.GradientDown(square, earth, earth.Shade(.7));
        // Sizes cycle with the index: patch 7 is 30 + 2 * 16 = 62 by 8 + 3 = 11, measured from its
        // middle.
        for (int i = 0; i < 40; i++)
            pen.Fill(Blob(Dice.At(i, 5) * 1500 - 200, Height + 40 + Dice.At(i, 6) * 380, 30 + i % 5 * 16, 8 + i % 4, i), earth.Shade(1.4).Fade(.4));
    }

    static void DrawTower(Pen pen)
    {
        // The order gives the tower its depth: rear posts, rooms, lookout, front posts, washing,
        // and at last the footing and the decks, which hide the ends of the posts.
        pen.GroundShadow(250, 1110, 300, 40, .7);
        foreach (int x in (int[])[120, 340]) pen.Cel(Strip(26, 30, (x, 300), (x + 4, 1040)), Beam.Shade(1.2), 4.5, 5);
        // Only decks 1 and 2 have a room, with floors at 620 and 910. Deck 0, at 330, is the open
        // top, which DrawLookout roofs.
        for (int deck = 1; deck < 3; deck++) DrawRoom(pen, TopDeck + deck * Storey);
        DrawLookout(pen);
        pen.Cel(Strip(34, 44, (52, 150), (46, 700), (36, 1100)), Beam, 5.5, 8);
        pen.Cel(Strip(32, 44, (396, 330), (404, 700), (418, 1100)), Beam, 5.5, 8);
        DrawWashing(pen, TopDeck + 92);
        pen.Bunting(56, TopDeck + Storey + 84, 400, TopDeck + Storey + 84, 22, 7, .9);
        var footing = new Surface((u, v) => new SKPoint((float)(4 + u * 446), (float)(1130 - v * 150)), 9);
        pen.Wall(footing, Masonry);
        pen.Stones(footing, Masonry, 3, 6, all: true);
        for (int deck = 0; deck < 3; deck++)
            pen.Cel(Polygon(deck, 1.5, (14, TopDeck + deck * Storey - 14), (440, TopDeck + deck * Storey - 14), (446, TopDeck + deck * Storey + 20),
            (8, TopDeck + deck * Storey + 20)), Board.Light(.6));
    }

    /// <summary>The back wall of a lower deck, open toward the giant.</summary>
    static void DrawRoom(Pen pen, double floor)
    {
        // The floor's height also goes in as the surface's whole-number argument, so the two rooms
        // do not get the same one. The wall rises one storey from the floor.
        pen.Planks(new Surface((u, v) => new SKPoint((float)(50 + u * 200), (float)(floor - v * Storey)), (int)floor), Hex(0xE0B478), 5);
        pen.Cel(Strip(20, 20, (250, floor - 10), (398, floor - Storey + 70)), Beam.Shade(.8), 4, 4);
        pen.Glow(170, floor - 90, 190, Hex(0xFFB050).Fade(.22));
    }

    static void DrawLookout(Pen pen)
    {
        pen.Cel(Strip(18, 20, (226, 130), (230, TopDeck)), Beam.Shade(.6), 4.5, 4);
        // A trapezium: the eaves run from x = 4 to 272 at y = 156, the ridge from 64 to 202 at y =
        // 64. The sine lets both sag by 8 in the middle.
        var roof = new Surface((u, v) => new SKPoint((float)(4 + v * 60 + u * (268 - v * 130)), (float)(156 - v * 92 + Math.Sin(u * Math.PI) * 8)), 4);
        // Set before the shingles, so that the roof covers the foot of the pole.
        pen.Flag(132, 74, Gold, .9);
        pen.Shingles(roof, Brick, 4, 7);
    }

    static void DrawWashing(Pen pen, double y)
    {
        // The line sags 14 in the middle; shirt and stockings are painted after it and hang over
        // it.
        pen.Cord(7, 3, Canvas, (56, y - 8), (230, y + 6), (400, y - 8));
        pen.Cel(Polygon(2, 1, (100, y), (166, y), (174, y + 52), (144, y + 54), (134, y + 24), (126, y + 56), (96, y + 54)), Canvas, 4);
        foreach (var (x, dotY) in new[] { (114, 14), (150, 14), (110, 40), (158, 40) }) pen.Dot(x, y + dotY, 6, 6, Brick);
        foreach (int x in (int[])[206, 360]) pen.Cel(Tube((x, y + 14, 9), (x, y + 44, 9), (x - 14, y + 54, 9)), x == 206 ? Sea : Gold, 4);
    }

    static void DrawParapet(Pen pen, SKColor cloth)
    {
        // The cloth starts at y = 24, and the rail, which reaches down to 28, covers its upper
        // edge.
        pen.Awning(16, 24, 418, 60, 9, cloth);
        pen.Cel(Polygon(2, 1.5, (6, 6), (444, 6), (442, 28), (8, 28)), Board.Light(.5), 4.5, 5);
    }

    /// <summary>It burst from the overcoat and has stuck in the roof.</summary>
    static void DrawLostButton(Pen pen, double x, double y) => pen.Clip(Oval(x, y - 40, 90, 64), () =>
    {
        // The clip ends at y + 24 while the button reaches y + 46, so its lowest part is cut off
        // and it seems to be stuck.
        pen.Cel(Blob(x, y, 44, 46, 1, .01), Gold);
        pen.Stroke(Oval(x, y, 32, 34), 4, DarkGold);
        foreach (int across in Sides) foreach (int down in Sides) pen.Dot(x + across * 11, y + down * 11, 6, 6, Ink);
    });

    /// <summary>Planks under a little roof.</summary>
    static void DrawBoard(Pen pen, SKSizeI size)
    {
        int width = size.Width;
        int height = size.Height;
        double middle = size.Width / 2.0;
        // Posts are placed from the middle outward, so they keep their distance from the edges at
        // either size.
        foreach (int side in Sides)
        {
            pen.GroundShadow(middle + side * (middle - 60), height - 16, 90, 16, .7);
            pen.Cel(Strip(46, 54, (middle + side * (middle - 56), 110), (middle + side * (middle - 60), height - 14)), Beam, 6, 10);
        }
        // The planks run from 44 above the lower edge up to y = 128, which is above the eaves at
        // 150, so the roof hides their upper ends.
        var back = new Surface((u, v) => new SKPoint((float)(50 + u * (width - 100)), (float)(height - 44 - v * (height - 172))), 7);
        pen.Planks(back, Beam, 11);
        pen.UnderEaves(back, .9, .7);
        // The eaves keep 14 from each side and the ridge 74, whatever the width. The sag grows
        // from 6 at the eaves to 20 at the ridge.
        var roof = new Surface((u, v) => new SKPoint((float)(14 + v * 60 + u * (width - 28 - v * 120)), (float)(150 - v * 116 + Math.Sin(u * Math.PI) * (6 + v * 14))), 6);
        pen.Shingles(roof, Sea, 4, 20);
        pen.Goose(width - 130, 122, .5, 1, true);
        // The dark hole has to be there before the button, which sits in it.
        pen.Fill(Blob(146, 106, 56, 19, 3, .3, 14), Hex(0x22101E));
        DrawLostButton(pen, 146, 90);
    }
}
