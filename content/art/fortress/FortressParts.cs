/*
 * Registers, under names, the pictures that the fortress and underworld screens show besides
 * buildings, and paints them. The constructor ties each name to a size and a callback, and the
 * callbacks lead to the static methods below. Those draw in plain coordinates of the registered
 * size, so a size and the numbers in its method have to change together. Layers go down back to
 * front, which makes the order of calls in a method part of the picture. DrawLand serves both the
 * window view and the far land, and DrawWindow frames both the view and the cave.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What the screens of fortress and underworld show besides buildings: "fortress/hatch", "fortress/unit/archer/1", "fortress/sergeant/2".</summary>
[Draws("fortress")]
sealed class FortressParts : ListedPainter
{
    /// <summary>
    /// DrawUnit has room for two stars, at x 20 and 108 of a badge 128 wide. A fourth rank would
    /// put its star at 196, beyond even the margin.
    /// </summary>
    const int Ranks = 3;

    static readonly SKColor Board = Hex(0xA9733F), Plank = Hex(0xE6BE7E), Steel = Hex(0xAEBBD0), Brass = Hex(0xE0A83C), Blueprint = Hex(0x3F72B4);
    static readonly SKColor Linen = Hex(0xF8EED6), Cellar = Hex(0x24142C), Glare = Hex(0xFF5A3A), Coir = Hex(0xC89A4A);
    static readonly SKSizeI Badge = new(128, 128), Speaker = new(720, 900), Window = new(760, 760), Lens = new(900, 900);
    /// <summary>
    /// Room for what reaches past the nominal size. The clipboard's shadow, for one, runs to x 826
    /// and y 770 on a picture of 820 by 760, and is blurred on top of that.
    /// </summary>
    static readonly SKRect Margin = AllRound(24);

    public FortressParts()
    {
        Add("hatch", new(300, 180), DrawHatch, overflow: Margin);
        Add("carrier", new(220, 110), DrawCarrier, overflow: Margin);
        Add("shield", Badge, pen => pen.Icon(Things.Shield, 64, 64, 120), overflow: Margin);
        // Frames count from 1, as in "archer/1", and the frame number goes to DrawUnit as the
        // rank.
        foreach (var (unit, who) in new[] { ("soldier", Manikin.Soldier), ("archer", Manikin.Archer), ("mage", Manikin.Mage) })
            AddFrames($"unit/{unit}", Ranks, Badge, (pen, rank) => DrawUnit(pen, who, rank), Margin);
        // Rank 1 means no star, as the goblin comes in one version.
        Add("unit/goblin", Badge, pen => DrawUnit(pen, Manikin.Goblin, 1), overflow: Margin);
        Add("unit/troll", Badge, pen => LairFolk.Draw(pen, 64, 72, .74, folk => folk.TrollHead()), overflow: Margin);
        Add("unit/keeper", Badge, pen => pen.Stand(64, 66, .66, figure => new UnderworldKeeper(figure, 5).Head()), overflow: Margin);
        Add("foreman", Speaker, pen => DrawForeman(pen, isDoubtful: false), overflow: Margin);
        Add("foreman/doubtful", Speaker, pen => DrawForeman(pen, isDoubtful: true), overflow: Margin);
        // The opinion is both the end of the name, counted from 0, and the index into the five
        // colours in DrawSergeant. Should DrillSergeant.Opinions grow past five, that list must
        // grow too, or drawing the sixth throws. Each pass of the loop has its own variable, so
        // every callback keeps its own opinion.
        foreach (int opinion in Enumerable.Range(0, DrillSergeant.Opinions)) Add($"sergeant/{opinion}", new(300, 300), pen => DrawSergeant(pen, opinion), overflow: Margin);
        foreach (var (name, colour) in new[] { ("red", Brick), ("gold", Brass), ("green", Leaf), ("blue", Blueprint), ("purple", Hex(0x8A58C0)) })
            Add($"fill/{name}", new(220, 40), pen => DrawFill(pen, colour));
        Add("clipboard", new(820, 760), DrawClipboard, overflow: Margin);
        Add("odds", new(780, 56), DrawOdds, overflow: Margin);
        Add("view", Window, pen => DrawWindow(pen, () => DrawLand(pen, 760, 470)), overflow: Margin);
        Add("cave", Window, pen => DrawWindow(pen, () => DrawCave(pen)), overflow: Margin);
        Add("clerk", Speaker, pen => DrawClerk(pen, isDoubtful: false), overflow: Margin);
        Add("clerk/doubtful", Speaker, pen => DrawClerk(pen, isDoubtful: true), overflow: Margin);
        Add("spyglass", Lens, DrawSpyglass, overflow: Margin);
        Add("farland", Lens, DrawFarLand);
    }

    static void DrawForeman(Pen pen, bool isDoubtful)
    {
        // Foreman composes into the figure and is not given the pen. The picture reaches the
        // canvas in DrawIn, which therefore comes last; its rectangle repeats the Speaker size.
        var figure = new Figure(new Dice("foreman"), mirrored: true);
        new Foreman(figure, isDoubtful).Draw();
        figure.DrawIn(pen.Canvas, new SKRect(0, 0, 720, 900), ground: false);
    }

    /// <summary>On a disc in the colour of the odds, which his helmet overlaps.</summary>
    static void DrawSergeant(Pen pen, int opinion)
    {
        // Indexed by opinion, from green at 0 through gold to brick red at 4.
        SKColor[] odds = [Leaf, Leaf.Mix(Gold, .5), Gold, Glare, Brick];
        var disc = Oval(150, 170, 118, 118);
        var figure = new Figure(new Dice("sergeant"), mirrored: true);
        new DrillSergeant(figure).Draw(opinion);
        // The wider brass disc goes first, so that 11 units of it stay visible as a rim round the
        // coloured one.
        pen.Cel(Oval(150, 170, 129, 129), Brass, 5, 6);
        pen.Cel(disc, odds[opinion].Light(), 3, 10);
        // The clip joins the disc to a box from y -24 to 206. Above 206 the helmet may rise out of
        // the disc, as far as the margin of 24 allows; below it the shoulders are cut to the round
        // edge.
        pen.Clip(disc + RoundBox(0, -24, 300, 230, 0), () => pen.Figure(figure, 150, 164, .74));
    }

    /// <summary>The way down: a cellar hatch, ajar, with somebody behind it and a doormat before it.</summary>
    static void DrawHatch(Pen pen)
    {
        pen.GroundShadow(160, 128, 170, 36, .6);
        pen.Cel(Polygon(1, 2, (62, 62), (238, 62), (266, 134), (34, 134)), Stone, 4.6, 8);
        var hole = Polygon(2, 1, (76, 56), (224, 56), (242, 120), (58, 120));
        pen.Ink(hole, 3);
        pen.GradientDown(hole, Cellar, Cellar, Glare);
        pen.Glow(150, 116, 120, Glare.Fade(.5), .5);
        // Clipped to the hole, so that the imp stays down in it. The lid is painted afterwards and
        // may cover him.
        pen.Clip(hole, () => pen.Sized(150, 102, 1.4, () => Manikin.Imp.DrawHead(pen), true));
        // The lid, narrowing as v rises: at v 0 it spans x 47 to 253, at v 1 x 69 to 231. The last
        // term lifts the right end of the near edge from y 70 to 60 and fades to nothing at v 1,
        // which makes the lid look ajar.
        pen.Planks(new Surface((u, v) => new Knot(150 + (u - .5) * (206 - v * 44), 70 - v * 50 - u * 10 * (1 - v)), 3), Board, 6);
        pen.Thing(Things.HornedSkull, 150, 38, 50);
        // His hands come after the clip has ended, so they can lie over the front edge of the hole
        // at y 120.
        foreach (int side in Sides) pen.Cel(Oval(150 + side * 38, 121, 11, 8), Manikin.Imp.Skin, 3, 2);
        pen.Cel(Polygon(4, 1, (92, 142), (208, 142), (220, 174), (80, 174)), Coir, 3.6, 4);
        // Squeezed to .6 in height, so that the heart lies flat on the mat.
        pen.At(150, 159, 0, 1, .6, () => pen.Thing(Things.Heart, 0, 0, 38));
    }

    /// <summary>The labourer who carries one plank back and forth.</summary>
    static void DrawCarrier(Pen pen)
    {
        pen.GroundShadow(116, 104, 46, 10, .6);
        // The plank goes before the labourer, who then overlaps it.
        pen.Cel(Strip(13, 13, (6, 70), (110, 58), (214, 66)), Plank, 3.4, 4);
        (Manikin.Labourer with { Front = (-28, -44), Back = (26, -44), Stride = 15 }).Draw(pen, 110, 106, .95);
    }

    /// <summary>A head, with a star for each rank above the first.</summary>
    static void DrawUnit(Pen pen, Manikin who, int rank)
    {
        // A head with a hat sits 12 units lower than a bare one, which leaves room for the hat
        // inside the badge.
        pen.Sized(64, who.Hat == Headgear.None ? 66 : 78, who.Hat == Headgear.Kettle ? 2.2 : 1.9, () => who.DrawHead(pen), true);
        // Rank 2 gets a star at x 20, rank 3 a second one at x 108. For rank 1 the loop does not
        // run.
        for (int star = 1; star < rank; star++) pen.Thing(Things.Star, star * 88 - 68, 110, 42);
    }

    /// <summary>What fills a bar. It is cut off where the amount ends, not squeezed.</summary>
    static void DrawFill(Pen pen, SKColor colour)
    {
        pen.GradientDown(RoundBox(0, 0, 220, 40, 17), colour.Light(.6), colour, colour.Shade());
        pen.Fill(RoundBox(12, 4, 196, 9, 4), SKColors.White.Fade(.3));
    }

    static void DrawClipboard(Pen pen)
    {
        pen.Blur(RoundBox(14, 34, 812, 736, 30), Cellar.Fade(.4), 8);
        pen.Cel(Polygon(1, 2, (0, 20, 0, 30), (820, 20, 0, 30), (820, 760, 0, 30), (0, 760, 0, 30)), Board, 5, 9);
        pen.Cel(Polygon(2, 2, (30, 52), (794, 44), (800, 730), (24, 738)), DarkParchment, 3, 0);
        // The lower right corner is cut off between (792, 684) and (746, 732). The small parchment
        // triangle below uses the same two points to look like the corner folded over, so move
        // them in both places.
        var sheet = Polygon(3, 2, (26, 46), (790, 50), (792, 684), (746, 732), (30, 728));
        pen.Ink(sheet, 3);
        pen.GradientDown(sheet, Linen.Light(.3), Linen);
        pen.Cel(Polygon(4, 1, (792, 684), (746, 732), (744, 686)), Parchment, 2.6, 3);
        pen.Stroke(Blob(706, 140, 52, 50, 3), 8, Wood.Fade(.12));
        // The ring and its hole come before the clip, whose plate starts at y 14 and hides their
        // lower part.
        pen.Cel(Oval(410, 8, 32, 28), Steel, 4.4, 6);
        pen.Dot(410, 2, 11, 10, Cellar);
        pen.Cel(Polygon(5, 1, (320, 14, 0, 14), (500, 14, 0, 14), (530, 72, 0, 10), (290, 72, 0, 10)), Steel, 4.6, 9);
    }

    /// <summary>The track of the soldiers' slider. It is pale, for the odds to colour it.</summary>
    static void DrawOdds(Pen pen)
    {
        var track = RoundBox(4, 4, 772, 48, 24);
        pen.Ink(track, 5);
        pen.GradientDown(track, Hex(0xD8D8D8), Hex(0x8C8C8C));
        pen.Fill(RoundBox(22, 10, 736, 12, 6), SKColors.White.Fade(.6));
    }

    /// <summary>A piece of the grounds for one building to be shown on.</summary>
    static void DrawWindow(Pen pen, Action view)
    {
        var window = RoundBox(0, 0, 760, 760, 26);
        pen.Clip(window, view);
        // The frame is stroked after the view, to cover its clipped edge. Brass 9 wide on ink 16
        // wide leaves 3.5 units of dark line on either side, and half of the ink falls outside the
        // window, into the margin.
        pen.Stroke(window, 16, Ink);
        pen.Stroke(window, 9, Brass);
    }

    /// <summary>An empty office of the underworld: a lamp, the pipes, and a view of the lava.</summary>
    static void DrawCave(Pen pen)
    {
        var rock = Hex(0x6A3A58);
        var wall = Hex(0x3E7078);
        var pipe = Hex(0xA82A44);
        var all = RoundBox(0, 0, 760, 760, 0);
        var masonry = new Surface((u, v) => new Knot(u * 760, 600 - v * 600), 5);
        pen.GradientDown(all, wall.Shade(1.6), wall, wall.Light());
        pen.Stones(masonry, wall.Shade(.5), 11, 7, .42);
        var porthole = Oval(570, 250, 70, 70);
        pen.Cel(Oval(570, 250, 86, 86), Brass, 5, 8);
        pen.GradientDown(porthole, Brick, Glare, Gold);
        // The skeleton is cut to the porthole, and the ink line that follows covers the cut edge.
        pen.Clip(porthole, () => pen.Sized(584, 286, 2, () => Manikin.Skeleton.DrawHead(pen)));
        pen.Stroke(porthole, 4, Ink);
        pen.Cord(34, 24, pipe, (130, 600), (130, 260), (170, 170), (300, 60));
        foreach (int y in (ReadOnlySpan<int>)[300, 480]) pen.Cel(RoundBox(104, y, 50, 20, 6), Brass, 4, 4);
        // The floor is 1100 wide at y 770 and 760 wide at y 580. Its far edge thus lies 20 units
        // above the foot of the wall at 600 and hides the seam.
        pen.Planks(new Surface((u, v) => new Knot(380 + (u - .5) * (1100 - v * 340), 770 - v * 190), 3), Board, 9);
        // The cone of light goes over wall and floor to tint both. The lamp follows, bulb before
        // shade, so that the shade covers the top of the bulb.
        pen.Fill(Polygon(1, 0, (350, 170), (410, 170), (700, 720), (60, 720)), Gold.Fade(.13));
        pen.Glow(380, 560, 380, Gold.Fade(.3));
        pen.Cord(9, 4, Steel, (380, 0), (380, 130));
        pen.Cel(Oval(380, 172, 22, 22), Linen, 3, 0);
        pen.Cel(Smooth(Sharp(316, 172), (346, 130), (380, 120), (414, 130), Sharp(444, 172)), Leaf.Shade(), 5, 8);
        pen.Glow(380, 186, 130, Gold.Fade(.6));
        // A square with a blob cut out of it: the rock hides the edges of the room and leaves its
        // middle open.
        pen.Cel(RoundBox(-20, -20, 800, 800, 0) - Blob(380, 440, 390, 390, 4, .05, 18), rock, 6, 18);
        // These hang longer towards the sides: the tip is at y 194 for x 70, but at y 126 for x
        // 520.
        foreach (int x in (ReadOnlySpan<int>)[70, 150, 250, 520, 640, 710])
            pen.Cel(Polygon(x, 3, (x - 36, -10), (x + 36, -10), (x, 70 + Math.Abs(x - 380) * .4)), rock.Light(.5), 4, 8);
        foreach (int x in (ReadOnlySpan<int>)[24, 90, 680, 740]) pen.Rock(x, 756, 50, x, rock.Light(.6));
    }

    static void DrawClerk(Pen pen, bool isDoubtful)
    {
        var figure = new Figure(new Dice("clerk"), mirrored: true);
        new UnderworldClerk(figure, isDoubtful).Draw();
        figure.DrawIn(pen.Canvas, new SKRect(0, 0, 720, 900), ground: false);
    }

    /// <summary>
    /// Shares its centre with the spyglass. The radius of 410 lies between the lens at 396 and the
    /// outer ring at 446, so with the spyglass laid over it the edge of the land is under brass.
    /// </summary>
    static void DrawFarLand(Pen pen) => pen.Clip(Oval(450, 450, 410, 410), () => DrawLand(pen, 900, 480));

    /// <summary>
    /// Side is the width and height of the square, horizon the height at which the sky ends. Each
    /// layer covers the foot of the one behind: the mountains stand at horizon + 20, the hill
    /// starts at about + 10, and the meadow at + 64 takes in the foot of the woods.
    /// </summary>
    static void DrawLand(Pen pen, double side, double horizon)
    {
        pen.Heaven(side, side, horizon);
        pen.Cloud(side * .78, horizon * .4, 300, 4);
        pen.Mountain(side * .14, horizon + 20, 520, 190, 3);
        pen.Mountain(side * .86, horizon + 20, 560, 230, 8);
        pen.Hill(Ridge(side, horizon + 10, 24, 4, 300, side), Leaf.Light(), .4);
        pen.Woods(-20, side, x => horizon + 66 + 10 * Roll(4, x, 200), 44, 3, .22, .1);
        pen.Meadow(Ridge(side, horizon + 64, 10, 6, 400, side + 20), 3, strokes: 50);
        pen.Fill(Blob(side / 2, side - 104, side * .46, 56, 3, .06, 14), DarkParchment);
        for (int i = 0; i < 12; i++) pen.Flower(Dice.At(3, i) * side, side - 14 - Dice.At(4, i) * 26, 10, i);
    }

    /// <summary>The brass ring of a spyglass, with a glint, a crack and a fly on the lens.</summary>
    static void DrawSpyglass(Pen pen)
    {
        var lens = Oval(450, 450, 396, 396);
        pen.Clip(lens, () =>
        {
            // The strokes straddle the edge and the clip keeps their inner halves, 15 to 60 units
            // wide. They add up where they overlap, so the lens darkens towards its rim.
            for (int ring = 1; ring < 5; ring++) pen.Stroke(lens, ring * 30, Cellar.Fade(.1));
        });
        // Marks at every 15 degrees, 40 units long at multiples of 45 and 18 elsewhere.
        for (int turn = 0; turn < 360; turn += 15)
            pen.At(450, 450, turn, 1, 1, () => pen.Line(Cellar.Fade(.6), 4, (0, -396), (0, turn % 45 == 0 ? -356 : -378)));
        pen.Fill(Brush(26, (130, 330), (206, 196), (340, 118)), Linen.Fade(.55));
        pen.Stroke(Curve(false, Sharp(800, 270), Sharp(750, 290), Sharp(730, 264), Sharp(686, 286)), 3, Linen);
        // Subtracting the lens leaves the middle of the ring open, so that whatever lies beneath
        // shows through.
        pen.Cel(Oval(450, 450, 446, 446) - lens, Brass, 6, 12);
        pen.Stroke(Oval(450, 450, 410, 410), 4, DarkGold.Shade());
        // Twelve rivets, from 15 to 345 degrees, in the middle of the brass between the groove at
        // 410 and the edge at 446.
        for (int turn = 15; turn < 360; turn += 30) pen.Cel(Oval(450 + Figure.Cos(turn) * 428, 450 + Figure.Sin(turn) * 428, 8, 8), Gold.Light(), 2.6, 3);
        foreach (int side in Sides) pen.Cel(Oval(640 + side * 13, 176, 12, 8), Linen, 2, 0);
        pen.Cel(Oval(640, 184, 8, 13), Cellar, 2, 0);
    }
}
