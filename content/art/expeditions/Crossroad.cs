/*
 * Registers the crossroad's pictures by name in the constructor, each with its size and the code
 * that paints it. Add takes a painter that works in sheet coordinates from the top left. AddFigure
 * takes a builder that draws around its own origin, and the point of the sheet where that origin
 * goes. The painters here are static and keep no state, so none depends on another having run.
 * Where one serves two sizes, as for belt and guide, it works from the size passed in.
 */
using static KestroGames.Content.Forms;
using static KestroGames.Content.Joinery;

namespace KestroGames.Content;

/// <summary>
/// What the crossroad lays over its place: "crossroad/knoll/meadow" and "…/tall" with the three paths, the signpost, the milestones above
/// and the belt below.
/// </summary>
[Draws("crossroad")]
sealed class Crossroad : ListedPainter
{
    static readonly SKColor Turf = Hex(0x76A83E), Granite = Hex(0xF2EAD6), Pouch = Hex(0xB9793E);

    public Crossroad()
    {
        // Each turn of the loop has its own soil variable, so the stored painters keep the soil
        // they were registered with.
        foreach (var soil in Soil.All)
        {
            Add($"knoll/{soil.Name}", Wide, (pen, size) => new Knoll(pen, size, soil, Knoll.Wide).Draw());
            Add($"knoll/{soil.Name}/tall", Tall, (pen, size) => new Knoll(pen, size, soil, Knoll.Tall).Draw());
        }
        // The second pair is where the figure's (0, 0) falls: here 20 above the lower edge, which
        // leaves room below the ground line.
        AddFigure("signpost", new(480, 760), (220, 740), figure => new Wayside(figure).Signpost());
        AddFigure("vulture", new(480, 440), (200, 380), figure => new Wayside(figure).Vulture(), mirrored: true);
        Add("trail", new(1240, 260), PaintTrail);
        // The three states of a milestone share one size, so one can replace another without
        // moving anything.
        Add("milestone/ahead", new(96, 124), pen => PaintMilestone(pen, Granite, Wax));
        Add("milestone/here", new(96, 124), pen => PaintMilestone(pen, Hex(0xFFE58F), Gold.Darker(.14)));
        Add("milestone/passed", new(96, 124), PaintPassedMilestone);
        AddFigure("milestone/monster", new(120, 150), (60, 140), figure => new Wayside(figure).MonsterMark());
        Add("belt", new(Wide.Width, 190), PaintBelt);
        Add("belt/tall", new(Tall.Width, 190), PaintBelt);
        Add("buckle", new(260, 260), PaintBuckle);
        Add("tag", new(480, 140), PaintTag, new(60, 24, 70, 24));
        Add("pouch/full", new(190, 220), pen => PaintPouch(pen, isOpen: true));
        Add("pouch/empty", new(190, 220), pen => PaintPouch(pen, isOpen: false));
        Add("spot", new(520, 170), PaintSpot);
        Add("guide", new(1700, 1270), PaintGuidePage);
        Add("guide/tall", new(1230, 1790), PaintGuidePage);
        Add("lens", new(330, 330), PaintLens);
        Add("arrow", new(90, 50), PaintArrow);
        Add("pointer", new(170, 220), ExpeditionProps.Pointer);
        Add("banner", new(920, 150), ExpeditionProps.Banner);
        Add("blanket", new(1400, 420), ExpeditionProps.Blanket);
        Add("note/tip", new(110, 80), ExpeditionProps.NoteTip);
        AddFigure("sack", new(460, 530), (240, 500), figure => new Baggage(figure).Sack());
        // The outermost coin can reach about 442 from the middle, just inside the 450 on either
        // side. A wider Spill needs a wider sheet.
        AddFigure("spill", new(900, 170), (450, 156), figure => new Baggage(figure).Spill());
        AddFigure("basket", new(360, 370), (180, 345), figure => new Baggage(figure).Basket());
        Add("goose", new(380, 400), pen => pen.Goose(190, 370, 1.9, 1), overflow: AllRound(40));
        Add("sign", new(1000, 460), ExpeditionProps.Sign);
    }

    /// <summary>A strip of turf on a beam, hanging from two ropes. The milestones stand on it.</summary>
    static void PaintTrail(Pen pen, SKSizeI size)
    {
        // The beam's upper edge, from which ropes, grass, turf and studs are measured.
        const double Top = 192;
        // The ropes start above the sheet, so they seem to come from outside it, and end behind
        // the board that is painted next.
        foreach (double x in (double[])[26, size.Width - 26]) pen.Cord(15, 8, Twine, (x, -10), (x, Top + 20));
        pen.Board(8, Top, size.Width - 16, 50, Oak, 5);
        // Grass goes in before the turf, which then covers its roots.
        for (double x = 30; x < size.Width - 20; x += 26) pen.GrassTuft(x, Top, pen.Dice.Between(16, 28), (int)x, Turf.Shade(.6));
        List<Knot> edge = [Sharp(10, Top - 8), Sharp(size.Width - 10, Top - 8)];
        // The lower edge runs from right to left, because it continues the outline from the top
        // right corner. The count of knots alternates the depth: it starts at 2, giving 10, then
        // 20, each changed a little by the dice.
        for (double x = size.Width - 8; x > 0; x -= 34) edge.Add((x, Top + (edge.Count % 2 == 0 ? 10 : 20) + pen.Dice.Swing(4)));
        pen.Cel(Smooth([.. edge]), Turf, 3.6, 6, rim: false);
        foreach (double x in (double[])[28, size.Width - 28]) pen.Stud(x, Top + 34, 7, Brass);
    }

    static void PaintMilestone(Pen pen, SKColor stone, SKColor cap)
    {
        var shape = Polygon(2, 1, (7, 116), (15, 30, 0, 14), (48, 6, 0, 20), (81, 30, 0, 14), (89, 116));
        pen.Cel(shape, stone, 4.5, 9);
        // The cap is the part of the stone's outline within the top 42, so it follows the slanted
        // sides whenever the shape changes.
        pen.Cel(shape & RoundBox(0, 0, 96, 42, 0), cap, 2, 6);
        pen.GrassTuft(16, 120, 16, 1, Turf);
        pen.GrassTuft(78, 120, 13, 2, Turf);
    }

    /// <summary>
    /// Paints an ordinary milestone in duller colours and lays a tick of cord over it.
    /// </summary>
    static void PaintPassedMilestone(Pen pen)
    {
        PaintMilestone(pen, Granite.Darker(.16), Turf.Darker(.1));
        pen.Cord(17, 10, Turf, (30, 78), Sharp(43, 94), (66, 60));
    }

    static void PaintBelt(Pen pen, SKSizeI size)
    {
        // Strap and stitches take their curve from the same local Line, so they stay parallel. At
        // its lowest the shadow reaches 74 + 28 + 62 + 16 = 180, inside the sheet's 190.
        var strap = Strip(124, 124, Line(74));
        pen.Fill(strap.Moved(0, 16), Gloom.Fade(.4));
        pen.Cel(strap, Hide.Darker(.18), 6, 14, rim: false);
        pen.WoodGrain(strap, Hide.Darker(.18));
        pen.Dashes(Curve(false, Line(30)), Twine);
        pen.Dashes(Curve(false, Line(116)), Twine.Darker(.15));
        using var middle = new SKPathMeasure(Curve(false, Line(74)), false);
        // Distance is measured along the curve, which begins 40 left of the sheet, so the first
        // hole comes at about x = 70.
        for (float at = 110; at < middle.Length; at += 96)
        {
            var hole = middle.GetPosition(at);
            pen.Stud(hole.X, hole.Y, 13, Brass);
            pen.Dot(hole.X, hole.Y, 6.5, 6.5, Ink);
        }

        // Knots depend on the width, so both belts sag alike, 34 from ends to middle. The ends lie
        // 40 outside the sheet and are not seen.
        Knot[] Line(double y) => [(-40, y - 6), (size.Width * .25, y + 20), (size.Width * .5, y + 28), (size.Width * .75, y + 20), (size.Width + 40, y - 6)];
    }

    /// <summary>The mission's picture lies in its hollow, 170 across.</summary>
    static void PaintBuckle(Pen pen) => pen.At(128, 126, () =>
    {
        pen.DropShadow(Oval(0, 0, 112, 112), 8);
        pen.Stand(0, 0, 1, figure =>
        {
            figure.Part(figure.Scallops(figure.Oval(0, 0, 106), 56, 8), Material.Metal(Brass), thickness: 70);
            figure.Part(figure.Oval(0, 0, 84), Walnut, cast: 0);
        });
        // Twelve studs stand 30 degrees apart at radius 99, between the hollow's 84 and the rim.
        // Every third, at 0, 90, 180 and 270 degrees, is wax-coloured.
        for (int i = 0; i < 12; i++) pen.Stud(Figure.Cos(i * 30) * 99, Figure.Sin(i * 30) * 99, 4.5, i % 3 == 0 ? Wax : Brass.Lighter(.4));
    });

    static void PaintTag(Pen pen)
    {
        var tag = Polygon(4, 1.2, (8, 10), (436, 10), (470, 68), (436, 126), (8, 126));
        pen.Sheet(tag, Paper, 4.5, 16);
        pen.Stud(438, 68, 8, Brass);
    }

    /// <summary>An open one holds a round picture, 124 across, around (95, 128).</summary>
    static void PaintPouch(Pen pen, bool isOpen)
    {
        var leather = isOpen ? Pouch : Pouch.Darker(.14);
        var bag = Smooth(Sharp(18, 46), (95, 56), Sharp(172, 46), (178, 130), (158, 192), (95, 206), (32, 192), (12, 130));
        pen.DropShadow(bag, 7);
        // The raised flap and the dark mouth have to come before the bag, whose front covers their
        // lower halves.
        if (isOpen)
        {
            pen.Cel(Smooth(Sharp(22, 54), (40, 26), Sharp(95, 4), (150, 26), Sharp(168, 54)), Twine.Darker(.1), 4.5, 6);
            pen.Dot(95, 22, 5, 7, Ink);
            pen.Cel(Oval(95, 48, 76, 13), Walnut.Darker(.4), 4, 0);
        }
        pen.Cel(bag, leather, 5, 14);
        // Shrinking works from the origin, and the shift of .12 brings the centre back: 95 * .88 +
        // 95 * .12 = 95. So the seam keeps an even look around (95, 125).
        pen.Dashes(bag.Moved(95 * .12, 125 * .12, 0, .88).Path, Twine, 3, 9, 8);
        if (isOpen)
        {
            // The disc is 132 across, which leaves a brass edge of 4 around a picture of 124.
            pen.Cel(Oval(95, 128, 66, 66), Brass, 4, 5);
            return;
        }
        var flap = Smooth(Sharp(18, 36), Sharp(172, 36), (166, 96), Sharp(95, 142), (24, 96));
        // Cutting the flap's shadow with the bag keeps it from falling on the empty sheet beside
        // it.
        pen.Fill(flap.Moved(3, 10) & bag, Gloom.Fade(.3));
        pen.Cel(flap, leather.Darker(.16), 4.5, 9);
        pen.Dashes(flap.Moved(95 * .16, 84 * .16, 0, .84).Path, Twine.Darker(.15), 3, 9, 8);
        pen.Stud(95, 110, 12, Brass);
    }

    /// <summary>A page of the field guide, laced to its cover, with a pressed fern.</summary>
    static void PaintGuidePage(Pen pen, SKSizeI size)
    {
        // One outline serves both the page and the darker sheet below it, so they match in shape.
        var page = Cut(44, 44, size.Width - 96, size.Height - 96, 12, 3);
        pen.Cel(Cut(10, 20, size.Width - 26, size.Height - 36, 34), Hex(0x3F6A44), 6, 10, rim: false);
        pen.Cel(page.Moved(8, 10), Paper.Darker(.14), 3, 0);
        pen.Sheet(page, Paper, 3.5, 46);
        // Holes follow every 130 while they stay clear of the lower edge: nine on the wide page of
        // height 1270, thirteen on the tall one of 1790.
        for (double y = 130; y < size.Height - 90; y += 130)
        {
            pen.Dot(72, y, 9, 9, Walnut);
            pen.Cord(15, 8, Twine, (72, y), (40, y - 12), (10, y + 2));
        }
        pen.At(190, size.Height - 76, 66, 1, 1, () => PaintFern(pen));
    }

    static void PaintFern(Pen pen)
    {
        var green = Turf.Mix(Sepia, .35);
        pen.Line(green.Darker(.3), 5, (0, 20), (-4, -70), (6, -170));
        // Leaves shorten towards the tip: the first pair reaches 46 to either side, the seventh 46
        // - 6 * 5.4, about 14.
        for (int pair = 0; pair < 7; pair++)
            foreach (int side in Sides)
                pen.Fill(Brush(15, (-2, -24 - pair * 21), (side * (24 - pair * 2.6), -38 - pair * 21), (side * (46 - pair * 5.4), -42 - pair * 22)), green);
        pen.Fill(Cut(-34, -14, 68, 24, 2), Twine.Fade(.8));
    }

    /// <summary>Lies over the encounter that is on offer; the glass is 210 across, around (124, 124).</summary>
    static void PaintLens(Pen pen)
    {
        // The handle starts about 103 from the glass's centre, so the ring of radius 106 painted
        // next hides its end. The glass is not filled, and what lies below shows through.
        pen.Cel(Tube((206, 62, 12), (300, 20, 17)), Hide, 4.5, 6);
        pen.Cord(Oval(124, 124, 106, 106).Path, 26, 16, Brass);
        pen.Stroke(Oval(122, 122, 108, 108), 4, Brass.Lighter(.7));
        pen.Line(SKColors.White.Fade(.75), 12, (44, 112), (62, 66), (106, 42));
    }

    static void PaintArrow(Pen pen)
    {
        pen.Line(Sepia, 8, (10, 32), (42, 20), (76, 28));
        pen.Stroke(Curve(false, (62, 10), Sharp(80, 29), (56, 42)), 7, Sepia);
    }

    /// <summary>Light on the ground under the encounter that is pointed at.</summary>
    static void PaintSpot(Pen pen)
    {
        pen.Glow(260, 85, 260, Hex(0xFFF3B8), .32, SKBlendMode.SrcOver);
        // Two strokes on one oval, wide and faint below narrow and bright, give the ring a soft
        // edge.
        pen.Stroke(Oval(260, 85, 226, 60), 16, Hex(0xFFE27A).Fade(.55));
        pen.Stroke(Oval(260, 85, 226, 60), 7, Hex(0xFFFBE0));
    }
}
