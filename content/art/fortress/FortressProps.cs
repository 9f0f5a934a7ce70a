/*
 * Paints the single objects for the small dialogs and the decorations for feast days, each
 * registered by name in the constructor. Full figures such as the knights, the mole and the
 * foreman are first composed into a Figure and then placed on the canvas with DrawIn; the other
 * things are drawn straight with the pen. Later calls cover earlier ones, so the order within a
 * method matters. The Festive colours are shared by garland, balloons, fireworks and confetti.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The things that the small dialogs of the fortress are about, and what adorns it and the underworld on their feast days.</summary>
[Draws("fortressprop")]
sealed class FortressProps : ListedPainter
{
    static readonly SKSizeI Prop = new(800, 872), Spark = new(360, 360);
    static readonly SKColor Board = Hex(0xA9733F), Plank = Hex(0xD9A866), Dark = Hex(0x24142C), Fur = Hex(0x5C5068), Snout = Hex(0xF4A0A8);
    /// <summary>
    /// Its length sets the number of fireworks and of skulls on the garland. The balloons pick
    /// entries 0, 2 and 3 directly, so it needs at least four.
    /// </summary>
    static readonly SKColor[] Festive = [Hex(0xFF6A5A), Hex(0xFFE060), Hex(0x7AD8FF), Hex(0x9CF078)];

    public FortressProps()
    {
        Add("table", Prop, DrawTable);
        Add("mole", Prop, DrawMole);
        Add("floorboard", Prop, DrawFloorboard);
        Add("garland", new(520, 140), DrawGarland, overflow: AllRound(24));
        Add("balloons", new(180, 260), DrawBalloons);
        // Frame numbers start at 1 and the array at 0, hence the subtraction.
        AddFrames("firework", Festive.Length, Spark, (pen, number) => DrawFirework(pen, Festive[number - 1]));
        Add("confetti", Spark, DrawConfetti);
    }

    /// <summary>The round table, which has one corner. Two knights settle who may sit at it.</summary>
    static void DrawTable(Pen pen)
    {
        // The rank also seeds the knight's dice, so the two differ in looks as well. The one whose
        // box starts at x 0 is mirrored, which sets them against each other. They come before the
        // table, which then covers their lower parts.
        foreach (var (rank, box) in new[] { (2, new SKRect(0, 110, 430, 660)), (8, new SKRect(360, 60, 800, 660)) })
        {
            var knight = new Figure(new Dice(rank), mirrored: box.Left == 0);
            Garrison.Create(knight, "soldier", rank).Draw();
            knight.DrawIn(pen.Canvas, box, ground: false);
        }
        pen.GroundShadow(410, 790, 330, 46, .6);
        pen.Cel(Polygon(1, 2, (350, 620), (450, 620), (470, 750), (560, 796), (240, 796), (330, 750)), Board.Shade(.5), 6, 12);
        // An oval joined with a polygon that juts out to (780, 664) gives the one corner. The same
        // outline, painted first and 34 units lower, serves as the thickness of the top.
        var top = Oval(390, 580, 340, 100) + Polygon(2, 0, (560, 500), (780, 664), (420, 678));
        pen.Cel(top.Moved(0, 34), Board, 6, 8);
        pen.Cel(top, Plank, 6, 12);
        pen.Stroke(Oval(390, 580, 270, 70), 6, Board);
        pen.Thing(Things.Mug, 210, 550, 110);
        pen.Thing(Things.Swords, 390, 580, 130);
        pen.Thing(Things.Crown, 660, 600, 110);
    }

    static void DrawMole(Pen pen)
    {
        var figure = new Figure(new Dice("mole"));
        new MineMole(figure).Draw();
        figure.DrawIn(pen.Canvas, new SKRect(0, 20, 780, 850));
    }

    /// <summary>The secret depot: the floor no longer shuts over what is under it, and the foreman knows of nothing.</summary>
    static void DrawFloorboard(Pen pen)
    {
        pen.Cel(Polygon(1, 1, (20, 816), (780, 816), (772, 856), (28, 856)), Board.Shade(), 6, 8);
        pen.Planks(new Surface((u, v) => new Knot(400 + (u - .5) * (760 - v * 150), 820 - v * 230), 3), Plank.Shade(.3), 8);
        var foreman = new Figure(new Dice("foreman"), mirrored: true);
        new Foreman(foreman, isDoubtful: true).Draw();
        foreman.DrawIn(pen.Canvas, new SKRect(10, 20, 560, 680));
        // The hole and the hoard come after the foreman, so they stand in front of him.
        pen.Cel(Polygon(1, 1, (310, 690), (690, 690), (730, 800), (290, 800)), Dark, 6, 0);
        pen.Glow(510, 720, 240, Gold.Fade(.6), .6);
        foreach (var (x, y, turn) in new[] { (640, 664, 10), (556, 700, -8), (654, 752, -3), (556, 766, 4) }) pen.At(x, y, turn, 1, 1, () => DrawAshlar(pen));
        foreach (var (x, y) in new[] { (452, 708), (384, 720), (476, 768), (408, 772), (340, 770) }) DrawLogEnd(pen, x, y);
        // The prop goes in before the boards it holds up, so that they cover its upper end.
        pen.Cord(18, 9, Plank, (730, 790), (722, 566));
        // Dividing by 40.0 keeps the fraction: the boards get 0 and .75 of light, where whole
        // numbers would give 0 for both.
        foreach (int lift in (ReadOnlySpan<int>)[0, 30]) pen.Cel(Strip(34, 38, (270, 700 + lift), (520, 612 + lift), (760, 530 + lift)), Board.Light(lift / 40.0), 6, 8);
        // The marks follow the slope of the raised boards: x / 3 puts the one at 690 at y 576 and
        // the one at 660 at y 586.
        foreach (int x in (ReadOnlySpan<int>)[690, 660]) pen.Cord(9, 4, Fur.Light(2), (x, 806 - x / 3), (x - 8, 756 - x / 3), (x + 6, 744 - x / 3));
        pen.Candle(110, 780, 2, 50);
        pen.Cel(Oval(210, 786, 36, 22), Fur.Light(1.5), 4, 6);
        pen.Cord(8, 3, Snout, (176, 790), (156, 802), (132, 796));
        pen.Cel(Smooth((222, 760), Sharp(274, 772), (230, 792)), Fur.Light(1.5), 4, 4);
        pen.Cel(Oval(226, 754, 14, 15), Snout, 4, 3);
        pen.Dot(248, 770, 4, 4, Dark);
    }

    static void DrawAshlar(Pen pen)
    {
        pen.Cel(RoundBox(-48, -34, 96, 68, 10), Stone, 5, 12);
        pen.Line(Stone.Shade(), 3, (-20, -30), (-12, -10), (-22, 4));
    }

    static void DrawLogEnd(Pen pen, double x, double y)
    {
        pen.Cel(Oval(x, y, 35, 33), Board.Shade(.6), 5, 5);
        pen.Dot(x, y, 27, 25, Plank.Light(.5));
        foreach (int ring in (ReadOnlySpan<int>)[7, 17]) pen.Stroke(Oval(x, y, ring, ring), 3, Board);
    }

    /// <summary>The underworld's idea of fairy lights: skulls, with bunting between them.</summary>
    static void DrawGarland(Pen pen)
    {
        pen.Bunting(0, 8, 520, 8, 30, 11, 1.3);
        for (int i = 0; i < Festive.Length; i++)
        {
            // The skulls sit in the middle of equal shares of the width, and the parabola makes
            // the string sag. With four, they hang at x 65, 195, 325 and 455, the outer two at y
            // 55 and the inner two at y 70.
            double along = (i + .5) / Festive.Length;
            double x = along * 520;
            double y = 42 + 120 * along * (1 - along);
            var skull = Manikin.Skeleton with { Skin = Festive[i].Light() };
            pen.Glow(x, y, 64, Festive[i].Fade(.7));
            pen.Sized(x, y, 1.35, () => skull.DrawHead(pen), i % 2 == 0);
        }
    }

    /// <summary>Three souls who work the fair as balloons.</summary>
    static void DrawBalloons(Pen pen)
    {
        foreach (var (x, y, colour) in new[] { (42, 96, Festive[2]), (138, 84, Festive[0]), (90, 48, Festive[3]) })
        {
            // All strings meet at (90, 256). Each starts at y + 40, inside its balloon, whose body
            // is painted next and hides the end.
            pen.Line(Parchment, 2.6, (x, y + 40), ((x + 90) / 2.0 + 6, 190), (90, 256));
            pen.Cel(Smooth((x - 34, y - 8), (x, y - 42), (x + 34, y - 8), (x + 20, y + 30), Sharp(x - 4, y + 54), (x - 22, y + 26)), colour.Light(), 4, 8);
            foreach (int side in Sides) pen.Dot(x + side * 12, y - 10, 5, 8, Dark);
            pen.Dot(x, y + 12, 7, 9, Dark);
        }
    }

    static void DrawFirework(Pen pen, SKColor colour)
    {
        pen.Glow(180, 180, 170, colour.Fade(.35));
        for (int turn = 0; turn < 360; turn += 20)
        {
            // Eighteen rays, long and short in turn. A long one runs from 72 to 144 with its dot
            // at 160, a short one from about 52 to 100 with its dot at 116.
            double reach = turn % 40 == 0 ? 160 : 116;
            pen.At(180, 180, turn, 1, 1, () =>
            {
                pen.Line(colour, 5, (0, reach * .45), (0, reach - 16));
                pen.Dot(0, reach, 7, 7, colour.Light(2));
            });
        }
    }

    static void DrawConfetti(Pen pen)
    {
        // Place, turn and colour all follow from the index, which gives each of the four colours
        // ten pieces.
        for (int i = 0; i < 40; i++)
            pen.At(180 + Dice.SwingAt(1, i) * 165, 180 + Dice.SwingAt(2, i) * 165, i * 47, 1, 1, () => pen.Fill(RoundBox(-8, -5, 16, 10, 2), Festive[i % Festive.Length]));
    }
}
