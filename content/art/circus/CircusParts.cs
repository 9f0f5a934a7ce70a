/*
 * Registers the circus pictures by name, each with its size and the method that paints it. The
 * constructor only fills this list; the drawing methods run when a picture is asked for. Some work
 * is passed on: the tent to BigTop, wagons and arrival to Caravan, the two rope cards to
 * Tightropes, and the chests to another painter by name. The methods below work in the pixels of
 * their own picture, and several paint beyond its edge on purpose, where an overflow or Further
 * makes room.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The tent, and its curtains, boards, lamps and chests: "circus/curtain01", "circus/rewardlampon".</summary>
[Draws("circus")]
sealed class CircusParts : ListedPainter
{
    const int Width = 1138, CurtainWidth = 570, CurtainHeight = 1060;

    static readonly SKColor Velvet = Hex(0xB82A34), Royal = Hex(0x56307E), Cream = Hex(0xF8EBCB), Bulb = Hex(0xFFEE9A), Limelight = Hex(0xFFBE48), Wall = Hex(0x1A2448);

    /// <summary>
    /// Only the two halves of the tent match this prefix; the monster and boss backgrounds begin
    /// differently and get no further room.
    /// </summary>
    public override SKRect Further(ArtName name) => name[1].StartsWith("circusbackground", StringComparison.Ordinal) ? BigTop.Further : SKRect.Empty;

    public CircusParts()
    {
        SKSizeI curtain = new(CurtainWidth, CurtainHeight);
        SKSizeI header = new(Width, 250);
        SKSizeI chest = new(260, 240);
        SKSizeI lamp = new(100, 60);
        // Both halves are painted from this one tent, so that they join without a seam. Its ring
        // is centred at 1707, the middle of the right half, which spans 1138 to 2276.
        var tent = new BigTop(ringX: Width * 1.5);
        Add("circusbackgroundleft", Half, tent.Draw);
        Add("circusbackgroundright", Half, pen =>
        {
            // Moves the tent left by one picture, so that its second half falls into view.
            pen.At(-Width, 0, () => tent.Draw(pen));
            pen.Around(Width, Half.Height, () => DrawFurtherStage(pen));
        });
        Add("circusmonsterbackground", Half, pen => DrawSpotlights(pen, Limelight));
        Add("circusbossbackground", Half, pen => DrawSpotlights(pen, Hex(0xFF9AC8)));
        Add("curtain01", curtain, DrawCurtain);
        // Mirroring about the picture's width puts the beaded right edge of the first curtain on
        // the left, where the two meet.
        Add("curtain02", curtain, pen => pen.Sized(CurtainWidth, 0, 1, () => DrawCurtain(pen), mirrored: true));
        Add("wings", Half, DrawWings);
        Add("headeroverlay01", header, pen => DrawTitledHeader(pen, Velvet));
        Add("headeroverlay02", header, pen => DrawTitledHeader(pen, Royal));
        Add("rewardheader", header, pen => DrawHeader(pen, Sea));
        // The rope begins at -420, so it needs these 400 above the picture.
        Add("rope", new(120, 760), DrawRope, overflow: new(0, 400, 0, 0));
        Add("progressboard", new(900, 130), DrawPlaybill);
        Add("ringedge", new(Width, 300), DrawRingEdge);
        Add("poster", new(1100, Half.Height), DrawPoster);
        Add("poster/tall", Tall, DrawPoster);
        Add("tester", new(520, 1280), DrawTester);
        AddFrames("wagon", Caravan.Wagons, Caravan.WagonSize, Caravan.DrawWagon);
        // The burst reaches 200 from the centre, but the chest's edges are only 130 and 120 away.
        // With 90 more on each side it fits.
        Add("rewardchestopen", chest, DrawWonChest, overflow: AllRound(90));
        Add("rewardchestclosed", chest, pen => PaintOther(pen.Canvas, "occasion/chest/event/3", SKRect.Create(chest)));
        Add("rewardlampon", lamp, pen => DrawLamp(pen, isOn: true));
        Add("rewardlampoff", lamp, pen => DrawLamp(pen, isOn: false));
        Add("reviveoptioneasy", Tightropes.Size, Tightropes.Easy);
        Add("reviveoptionhard", Tightropes.Size, Tightropes.Hard);
        Add("background", Wide, Caravan.Draw);
    }

    /// <summary>The left curtain. It hangs straight, so that it can close; its right edge meets the other's.</summary>
    static void DrawCurtain(Pen pen)
    {
        const int Folds = 9;
        // About 62.7 wide, which leaves 6 free at the right edge.
        const double Fold = (CurtainWidth - 6.0) / Folds;
        for (int i = 0; i < Folds; i++)
        {
            // Starting 4 early makes each fold lap over the one before, so that no gap opens
            // between them.
            double left = i * Fold - 4;
            double right = left + Fold + 4;
            // The last fold must not sway, as its right edge has to meet the other curtain in a
            // straight line.
            double sway = i == Folds - 1 ? 0 : Dice.SwingAt(i, 2) * 12;
            // Hems lie at 1034 and 1042 in turn. The lowest point of a fold is 12 deeper, at 1054,
            // and so stays inside the height of 1060.
            double hem = CurtainHeight - 26 + i % 2 * 8;
            var fold = Smooth(Sharp(left, -10), Sharp(right, -10), (right - sway * .5, 520), Sharp(right + sway, hem), (left + Fold / 2, hem + 12),
                Sharp(left - 10, hem),
                (left - 10 + sway, 520));
            pen.Ink(fold, 3);
            pen.Gradient(fold, new SKPoint((float)left - 10, 0), new SKPoint((float)right, 0), Velvet.Shade(1.5), Velvet.Light(.4), Velvet, Velvet.Shade(1.5));
            // Fringe and shade are drawn wider than the fold, so that they run on without ends;
            // the clip cuts them to its shape.
            pen.Clip(fold, () =>
            {
                pen.Cord(34, 26, Gold.Shade(.3), (left - 14, hem - 50), (left + Fold / 2, hem - 38), (right + 14, hem - 50));
                pen.GradientDown(RoundBox(left - 30, 0, Fold + 60, 420, 0), Cool.Times(.4).Fade(.7), Cool.Fade(0));
            });
        }
        // The beads are 28 high but only 26 apart, so they form a closed row. Their right side,
        // 553 + 11, ends at 564, exactly where the last fold does.
        for (int y = 0; y < CurtainHeight - 30; y += 26) pen.Cel(Blob(CurtainWidth - 17, y, 11, 14, y), Gold, 3, 3);
    }

    /// <summary>The tied-back drapes and the poles that stay when the curtains move.</summary>
    static void DrawWings(Pen pen)
    {
        pen.Curtain(0, 250, 60, 1100, -1, Velvet);
        pen.Curtain(Width - 250, Width, 60, 1100, 1, Velvet);
        var pole = RoundBox(3, -10, 26, 1120, 0);
        pen.Cel(pole, Gold, 4.5, 7);
        pen.Clip(pole, () =>
        {
            // The slanting bands start and end outside the pole, which spans 3 to 29, so that the
            // clip gives them clean ends.
            for (int y = 0; y < 1120; y += 54) pen.Fill(Strip(20, 20, (-10, y + 30), (44, y)), Sea);
        });
    }

    static void DrawHeader(Pen pen, SKColor colour)
    {
        pen.Valance(-10, Width + 10, 96, 116, 5, colour);
        // This board hides the upper part of the valance, and the cord then covers the join. The
        // order matters for both.
        pen.Cel(Polygon(2, 1, (-10, -10), (Width + 10, -10), (Width + 10, 104), (-10, 104)), colour.Shade(1.3), 6, 8);
        pen.Cord(24, 15, Gold, (-10, 106), (Width / 2.0, 106), (Width + 10, 106));
        // Bulbs run from 29 to 1109, the same distance from either edge, with one exactly in the
        // middle at 569.
        for (int x = 29; x < Width; x += 60) DrawBulb(pen, x, 106);
    }

    /// <summary>A dark sign hangs before the valance, for the title.</summary>
    static void DrawTitledHeader(Pen pen, SKColor colour)
    {
        const double Middle = Width / 2.0;
        DrawHeader(pen, colour);
        // Begins at 118, just under the bulbs, whose lower edge is at 117.
        var sign = RoundBox(Middle - 380, 118, 760, 76, 30);
        pen.Cel(sign, BigTop.Gloom, 7, 0, false);
        pen.Stroke(sign, 5, Gold);
        foreach (int side in Sides) pen.At(Middle + side * 380, 154, side * 14, 1, 1, () => pen.Star(28, Gold, 4));
    }

    static void DrawBulb(Pen pen, double x, double y, bool isOn = true)
    {
        pen.Cel(Oval(x, y, 11, 11), isOn ? Bulb : Hex(0x6A6070), 3, 2);
        if (isOn) pen.Glow(x, y, 38, Hex(0xFFC050).Fade(.6));
    }

    static void DrawRope(Pen pen)
    {
        // Its upper part is seen where the window is higher than the stage.
        pen.Cord(26, 17, Gold, (60, -420), (60, -10));
        pen.Cord(26, 17, Gold, (60, -10), (62, 280), (60, 560));
        // Covers the joint at -10 between the two cords, so that the rope looks like one piece.
        pen.Line(Gold, 17, (60, -40), (60, 20));
        for (int y = -414; y < 550; y += 20) pen.Line(DarkGold.Shade(), 4, (53, y + 9), (69, y));
        var tassel = Smooth(Sharp(38, 640), Sharp(82, 640), (98, 700), Sharp(106, 744), (60, 752), Sharp(14, 744), (22, 700));
        pen.Cel(tassel, Gold, 5, 9);
        for (int i = -2; i <= 2; i++) pen.Line(DarkGold.Shade(), 3.5, (60 + i * 8, 660), (60 + i * 16, 742));
        // The knob spans 548 to 652 and comes last, to hide both the rope's end at 560 and the top
        // of the tassel at 640.
        pen.Cel(Blob(60, 600, 52, 52, 1, .01), Gold, 5, 7);
        pen.Cel(Blob(60, 600, 41, 41, 1, .01), Royal, 3, 5);
    }

    static void DrawPlaybill(Pen pen)
    {
        // The ribbon ends go first: the bill covers their inner part and leaves 30 showing on each
        // side.
        foreach (int side in Sides)
            pen.Cel(Polygon(side, 1, (450 + side * 400, 34), (450 + side * 444, 34), (450 + side * 426, 74), (450 + side * 444, 116),
                (450 + side * 400, 116)), Sea);
        var bill = Polygon(4, 1.5, (36, 12, 0, 14), (864, 12, 0, 14), (864, 112, 0, 14), (36, 112, 0, 14));
        pen.Cel(bill, Cream, 5.5, 7);
        pen.Stroke(RoundBox(46, 21, 808, 82, 10), 3.5, Velvet);
    }

    /// <summary>The upper edge of the board over the stage, and the wall under its rim.</summary>
    static void DrawFurtherStage(Pen pen)
    {
        pen.Cord(24, 15, Gold, (-10, -14), (Width / 2.0, -14), (Width + 10, -14));
        // The wall begins where the picture ends and fills the further room below it.
        pen.Box(0, Half.Height, Width, BigTop.Further.Bottom, Wall);
    }

    /// <summary>The padded rim nearest to the viewer, on which prizes and button lie.</summary>
    static void DrawRingEdge(Pen pen)
    {
        const int Cushions = 9;
        // The cast keeps the fraction. Whole division would give 126 and leave the last cushion 4
        // short of the right edge.
        const double Cushion = Width / (double)Cushions;
        var wall = Smooth(Sharp(-10, Rim(0)), (Width / 2.0, Rim(Width / 2.0)), Sharp(Width + 10, Rim(0)), Sharp(Width + 10, 310), Sharp(-10, 310));
        pen.GradientDown(wall, Hex(0x24506A), Wall);
        foreach (int x in (int[])[60, 140, 220, 918, 998, 1078]) pen.At(x, 274, () => pen.Star(15, DarkGold, 0));
        for (int i = 0; i < Cushions; i++)
        {
            double left = i * Cushion;
            double right = left + Cushion;
            // Both sides take their height from Rim, so neighbours meet at the same point. The odd
            // number of cushions gives both ends the same colour.
            pen.Cel(Polygon(i, 1, (left, Rim(left) - 20, -5, 14), (right, Rim(right) - 20, 0, 14), (right, Rim(right) + 30, 0, 12),
                (left, Rim(left) + 30, 0, 12)),
                i % 2 == 0 ? Velvet : Cream, 5, 11);
        }

        // A parabola, lowest on screen in the middle: 28 at either edge, 62 at the centre, and
        // 53.5 a quarter of the way across.
        static double Rim(double x) => 62 - 34 * Math.Pow(x / Width * 2 - 1, 2);
    }

    /// <summary>One of its bulbs has blown.</summary>
    static void DrawPoster(Pen pen, SKSizeI size)
    {
        double middle = size.Width / 2.0;
        double right = size.Width - 56;
        double foot = size.Height - 28;
        // All points follow from the size, so one method serves the wide and the tall poster. The
        // arch needs a width of at least 832, or its shoulders at middle ± 360 would pass the
        // sides.
        var frame = Smooth(Sharp(56, foot), Sharp(56, 150), Sharp(middle - 360, 150), (middle - 220, 56), (middle, 22), (middle + 220, 56), Sharp(middle + 360, 150), Sharp(right, 150),
            Sharp(right, foot));
        pen.Fill(frame.Moved(14, 16), Hex(0x140818).Fade(.5));
        pen.Ink(frame, 12);
        pen.GradientDown(frame, Velvet, Velvet.Shade(1.1));
        pen.Clip(frame, () =>
        {
            // The rays stand 14 degrees apart and each is about 7 wide, so light and dark are
            // equal. They reach past the frame and rely on the clip.
            for (int i = 0; i < 13; i++) pen.At(middle, 330, i * 14 - 84, 1, 1, () => pen.Fill(Polygon(1, 0, (0, 0), (-42, -700), (42, -700)), Hex(0x3A1A5A).Fade(.75)));
        });
        pen.Stroke(frame, 13, Gold);
        var board = Polygon(5, 2, (102, 282), (right - 46, 280), (right - 46, foot - 170), (102, foot - 170));
        pen.Cel(board, Hex(0x2A1A40), 4.5, 8, false);
        pen.Stroke(board, 4, DarkGold);
        int bulbs = (size.Width + size.Height) / 37;
        for (int i = 0; i < bulbs; i++)
        {
            // The fraction stays below 1, so no bulb lands on the first one where the outline
            // closes. The count grows with the poster's size and keeps their spacing alike.
            var (x, y, _) = frame.At(i / (double)bulbs);
            DrawBulb(pen, x, y, isOn: i != 9);
        }
        foreach (int side in Sides) pen.At(middle + side * (middle - 114), 226, side * 12, 1, 1, () => pen.Star(34, Gold, 4));
    }

    /// <summary>A strength tester: a board with a rail up its middle, the bell above, and the mallet at its foot.</summary>
    static void DrawTester(Pen pen)
    {
        var board = Smooth(Sharp(50, 1170), Sharp(36, 200), (120, 110), (260, 84), (400, 110), Sharp(484, 200), Sharp(470, 1170));
        pen.Ink(board, 10);
        pen.GradientDown(board, Velvet, Royal, Hex(0x1E2A56));
        pen.Stroke(board, 11, Gold);
        // Nine marks, evenly spaced from 1131 at the bottom up to about 209.
        for (int rung = 0; rung < 9; rung++) pen.Box(60, 1131 - rung * 115.2, 400, 3, Cream.Fade(.25));
        pen.Cel(RoundBox(250, 170, 20, 1000, 8), Hex(0x9AA8BC), 4, 5);
        pen.At(260, 0, () => DrawBell(pen));
        foreach (int side in Sides) pen.At(260 + side * 150, 172, side * 14, 1, 1, () => pen.Star(26, Gold, 4));
        // Painted after board and rail, as it hides the lower ends of both at 1170.
        pen.Cel(Polygon(2, 1, (24, 1160, 0, 12), (496, 1160, 0, 12), (510, 1266, 0, 10), (10, 1266, 0, 10)), Hex(0x8A5630), 6, 10);
        pen.Cel(RoundBox(196, 1136, 128, 40, 16), Velvet, 5, 8);
        pen.At(410, 1216, -5, 1, 1, () => DrawMallet(pen));
    }

    static void DrawBell(Pen pen)
    {
        pen.Glow(0, 110, 110, Limelight.Fade(.6));
        pen.Cord(20, 10, DarkGold, (-16, 44), (0, 16), (16, 44));
        // The clapper precedes the bell, so that only its lowest part hangs out below the rim.
        pen.Cel(Oval(0, 176, 19, 19), DarkGold, 5, 6);
        pen.Cel(Smooth(Sharp(-92, 158), (-62, 116), (-48, 56), (0, 36), (48, 56), (62, 116), Sharp(92, 158)), Gold, 6, 16);
        pen.Cel(RoundBox(-98, 148, 196, 24, 12), Gold.Light(.5), 5, 6);
        pen.Fill(Brush(11, (-20, 56), (-36, 84), (-44, 126)), SKColors.White.Fade(.7));
    }

    /// <summary>It lies on its side, with its head at the origin.</summary>
    static void DrawMallet(Pen pen)
    {
        pen.Cord(28, 18, Hex(0xD8A868), (-340, 0), (0, 0));
        pen.Cord(34, 24, Sea, (-340, 0), (-260, 0));
        pen.Cel(RoundBox(-44, -56, 88, 108, 22), Velvet, 5, 12);
        foreach (int y in (int[])[-44, 26]) pen.Cel(RoundBox(-47, y, 94, 14, 5), Gold, 3, 3);
        pen.Star(18, Cream, 0);
    }

    /// <summary>Two beams that meet on the artist.</summary>
    static void DrawSpotlights(Pen pen, SKColor light)
    {
        foreach (int side in Sides)
            for (int i = 0; i < 3; i++)
            {
                // Three beams of 330, 284 and 238 lie inside each other, so the light is strongest
                // along the core. The number 569 is half of Width and must change with it.
                double spread = 330 - i * 46;
                var beam = Polygon(1, 0, (569 + side * 470, 60), (569 + side * 420, 40), (569 - side * spread, 985), (569 + side * spread, 985));
                pen.GradientDown(beam, light.Fade(.2), light.Fade(.04), light.Fade(.02));
            }
        pen.Glow(569, 640, 470, light.Darker(.12).Fade(.5), 1, SKBlendMode.SrcOver);
        // This pool is 350 wide to each side, enough to cover the straight lower edges of the
        // beams.
        pen.Dot(569, 990, 350, 84, light.Fade(.45));
        pen.Dot(569, 990, 310, 70, light.Lighter(.66).Fade(.7));
    }

    /// <summary>On the ladder a raised lid is too small to notice, so the chest stands in a burst of light.</summary>
    static void DrawWonChest(Pen pen, SKSizeI size)
    {
        // The turned, darker star goes first, so that the bright one lies over it.
        foreach (int turn in (int[])[36, 0]) pen.At(size.Width / 2.0, size.Height / 2.0, turn, 1, 1, () => pen.Star(200, turn == 0 ? Bulb : Limelight, 0));
        PaintOther(pen.Canvas, "occasion/chest/eventopen/3", SKRect.Create(size));
    }

    static void DrawLamp(Pen pen, bool isOn)
    {
        pen.Cel(RoundBox(5, 17, 90, 26, 8), Hex(0x9AA8BC), 4, 4);
        pen.Cel(Blob(50, 29, 31, 24, 1, .01), isOn ? Bulb : Hex(0x7A7068), 4, 6);
        pen.Dot(42, 20, 7, 5, SKColors.White.Fade(isOn ? .95 : .35));
    }
}
