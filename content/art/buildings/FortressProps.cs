/*
 * Registers props for dialogs and the sky by name, each with a method that paints it on a canvas
 * of fixed size. The three large scenes use absolute coordinates on 800 by 872, the sparks use 360
 * by 360 around a middle at 180. Within a scene things are painted from back to front, and much
 * depends on that: tables, earth and paws hide what was drawn before them.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The things that the small dialogs of the fortress are about, and what lights its sky on the builders' days.</summary>
[Draws("fortressprop")]
sealed class FortressProps : ListedPainter
{
    static readonly SKSizeI Prop = new(800, 872), Spark = new(360, 360);
    static readonly SKColor Board = Hex(0xA9733F), Plank = Hex(0xD9A866), Dark = Hex(0x24142C), Fur = Hex(0x5C5068), Snout = Hex(0xF4A0A8), Earth = Hex(0x8A6240);
    static readonly SKColor[] Festive = [Hex(0xFF6A5A), Hex(0xFFE060), Hex(0x7AD8FF), Hex(0x9CF078)];

    public FortressProps()
    {
        Add("table", Prop, DrawTable);
        Add("mole", Prop, DrawMole);
        Add("floorboard", Prop, DrawFloorboard);
        // Frame numbers start at 1, hence the subtraction. One frame is made per colour in
        // Festive, so adding a colour adds a frame.
        AddFrames("firework", Festive.Length, Spark, (pen, number) => DrawFirework(pen, Festive[number - 1]));
        Add("confetti", Spark, DrawConfetti);
    }

    /// <summary>The round table, which has one corner. The eldest knight sits at it.</summary>
    static void DrawTable(Pen pen)
    {
        Manikin[] knights = [Manikin.Soldier with { IsAsleep = true }, Manikin.Soldier with { Hat = Headgear.Crest, Beard = SKColors.White }, Manikin.Soldier with { IsShouting = true }];
        // The knights sit at x 190, 400 and 610, the middle one higher up and larger. They are
        // drawn before the table, so that its top covers their lower halves.
        for (var seat = 0; seat < knights.Length; seat++) knights[seat].Draw(pen, 190 + seat * 210, seat == 1 ? 540 : 580, seat == 1 ? 4.2 : 3.4, mirrored: seat == 0);
        pen.GroundShadow(410, 790, 330, 46, .6);
        pen.Cel(Polygon(1, 2, (350, 620), (450, 620), (470, 750), (560, 796), (240, 796), (330, 750)), Board.Shade(.5), 6, 12);
        // Oval and polygon are joined into one shape, so the corner belongs to the table top and
        // to its edge alike.
        var top = Oval(390, 580, 340, 100) + Polygon(2, 0, (560, 500), (780, 664), (420, 678));
        // The same outline, 34 lower and darker, shows below the top as its thickness.
        pen.Cel(top.Moved(0, 34), Board, 6, 8);
        pen.Cel(top, Plank, 6, 12);
        pen.Stroke(Oval(390, 580, 270, 70), 6, Board);
        pen.Thing(Things.Mug, 210, 550, 110);
        pen.Thing(Things.Swords, 390, 580, 130);
        pen.Thing(Things.Crown, 660, 600, 110);
    }

    /// <summary>The head of the miners, fresh out of his hill with a find.</summary>
    static void DrawMole(Pen pen)
    {
        pen.GroundShadow(410, 800, 370, 46, .6);
        pen.Cel(Smooth((190, 720), (200, 420), (290, 240), (510, 240), (600, 420), (610, 720)), Fur, 7, 26);
        pen.Cel(Oval(400, 640, 140, 130), Fur.Light(.8), 0, 14);
        pen.Cel(Smooth(Sharp(226, 296), (270, 170), (400, 118), (530, 170), Sharp(574, 296)), Gold, 7, 18);
        pen.Cel(RoundBox(190, 276, 420, 42, 20), Gold, 7, 8);
        pen.Cel(Oval(400, 206, 52, 52), Parchment.Light(), 7, 8);
        pen.Glow(400, 206, 150, Gold.Fade(.6));
        pen.Cel(RoundBox(372, 462, 56, 58, 10), SKColors.White, 5, 4);
        pen.Line(Ink, 4, (400, 470), (400, 518));
        // Eye, cheek and whiskers, mirrored about x 400. The pupils sit at 70 and the eyes at 78,
        // so he squints slightly towards the middle.
        foreach (int side in Sides)
        {
            pen.Cel(Oval(400 + side * 78, 366, 44, 40), Hex(0xD8F0F8), 7, 6);
            pen.Dot(400 + side * 70, 368, 10, 12, Dark);
            pen.Cel(Oval(400 + side * 44, 456, 58, 36), Fur.Light(1.4), 5, 8);
            // Three whiskers a side, 10 apart at the cheek and 34 apart at their tips, which makes
            // them fan out.
            for (var hair = -1; hair < 2; hair++) pen.Line(Ink, 4, (400 + side * 90, 456 + hair * 10), (400 + side * 190, 450 + hair * 34));
        }
        pen.Cel(Oval(400, 424, 46, 34), Snout, 6, 10);
        // The earth is painted over the body, so he seems to come out of it.
        pen.Cel(Smooth(Sharp(40, 810), (150, 690), (400, 716), (650, 690), Sharp(760, 810)), Earth, 7, 22);
        for (var i = 0; i < 7; i++) pen.Rock(110 + i * 96, 790 - i % 3 * 22, 30 + i % 2 * 14, i);
        pen.Thing(Things.Gem, 650, 470, 210, 14);
        // The paws come last: one rests on the earth, the other overlaps the foot of the gem and
        // so seems to hold it.
        foreach (var (x, y) in new[] { (210, 680), (636, 580) }) pen.Cel(Oval(x, y, 66, 46), Snout, 6, 10);
    }

    /// <summary>The secret depot: one floorboard is loose, and a labourer stands beside it as if nothing were.</summary>
    static void DrawFloorboard(Pen pen)
    {
        // The floor narrows with distance: 760 wide at y 820 in front, 580 wide at y 550 at the
        // back.
        pen.Planks(new Surface((u, v) => new Knot(400 + (u - .5) * (760 - v * 180), 820 - v * 270), 3), Plank, 7);
        Manikin.Labourer.Draw(pen, 230, 640, 4.6, mirrored: true);
        pen.Cel(Polygon(1, 1, (400, 610), (620, 610), (670, 780), (400, 780)), Dark, 6, 0);
        pen.Glow(530, 690, 190, Gold.Fade(.5));
        // The raised board shares the edge from (620, 610) to (670, 780) with the hole, so it
        // looks hinged there. Move both together.
        pen.Cel(Polygon(2, 2, (620, 610), (700, 330), (776, 470), (670, 780)), Board, 6, 12);
        pen.Thing(Things.StoneBlocks, 560, 650, 190);
        pen.Thing(Things.Axe, 460, 690, 170);
    }

    static void DrawFirework(Pen pen, SKColor colour)
    {
        pen.Glow(180, 180, 170, colour.Fade(.35));
        for (var turn = 0; turn < 360; turn += 20)
        {
            // Eighteen rays, 20 degrees apart, long and short in turn. A long one runs from 72 to
            // 144 with its dot at 160, which stays inside the 180 units to the canvas edge.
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
        for (var i = 0; i < 40; i++)
            pen.At(180 + Dice.SwingAt(1, i) * 165, 180 + Dice.SwingAt(2, i) * 165, i * 47, 1, 1, () => pen.Fill(RoundBox(-8, -5, 16, 10, 2), Festive[i % Festive.Length]));
    }
}
