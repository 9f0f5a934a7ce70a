/*
 * Paints the foreground hill of a crossroad, with a road that comes up from the lower edge and
 * parts into three. A Plan fixes the places in pixels, the Soil gives colours and light, and the
 * pen's dice scatter the details. Draw first builds the shapes of hill and road, then paints from
 * the back to the front. CrestAt is the shared line that hill, hedge, turf and the ends of the
 * paths follow, and Scale makes things larger the lower they stand. Since the painters draw on the
 * same dice, an extra roll in one can alter what comes after it.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A rise in front of any place, where one road parts into three. Everything above its crest stays clear.</summary>
sealed class Knoll(Pen pen, SKSizeI size, Soil soil, Knoll.Plan plan)
{
    /// <param name="Stands">Where the feet of the three encounters are.</param>
    /// <param name="Exits">Where their paths cross the crest.</param>
    /// <param name="Ditherer">Where the one sits who could not decide, and how large he is.</param>
    public sealed record Plan(double Crest, Knot Junction, Knot[] Stands, double[] Exits, Bead Ditherer);

    /// <summary>
    /// Stands and Exits belong together by index, and an exit may lie outside the picture, such as
    /// -110 in Tall. The third number of Ditherer is used as a scale, not as a radius.
    /// </summary>
    public static readonly Plan Wide = new(640, (1200, 1110), [(690, 850), (1200, 750), (1710, 850)], [470, 1470, 1950], (2096, 1000, .72));
    public static readonly Plan Tall = new(800, (621, 1460), [(221, 1230), (621, 930), (1021, 1230)], [-110, 860, 1350], (1110, 850, .5));

    Dice Dice => pen.Dice;

    /// <summary>
    /// The cosine lifts the crest most at 52 % of the width, to 26 above plan.Crest, and lets it
    /// sink to about 50 below at the left edge and 44 at the right. Roll adds its waves to that.
    /// </summary>
    double CrestAt(double x) => plan.Crest - 46 * Math.Cos((x / size.Width - .52) * 4.4) + 12 * Roll(7, x, 300) + 20;

    /// <summary>Size of what stands at a height.</summary>
    double Scale(double y) => .7 + 1.5 * (y - plan.Crest) / (size.Height - plan.Crest);

    public void Draw()
    {
        pen.Light = soil.Light;
        var hill = Hill();
        var road = Road();
        // The branches run on past the crest and the trunk past the lower edge; cutting the road
        // to the hill ends it exactly on the crest.
        road &= hill;
        // Mist and hedge come before the turf, which covers their lower parts. The sunlight
        // follows the grass but precedes the ditherer, whose colours it therefore leaves alone.
        PaintMist();
        PaintHedge();
        PaintTurf(hill);
        PaintRoad(road);
        PaintGrass(road);
        PaintSunlight();
        PaintDitherer();
        pen.Dusk(RoundBox(0, size.Height - 330, size.Width, 330, 0), (0, size.Height), (0, size.Height - 330), .5);
        foreach (int side in Sides) PaintDock(side);
    }

    Shape Hill()
    {
        // The outline goes from the lower right corner to the lower left and then along the crest
        // to the right. It overshoots the picture by at least 40 at the sides and below, which
        // keeps the inked edge out of sight there.
        List<Knot> edge = [Sharp(size.Width + 40, size.Height + 40), Sharp(-40, size.Height + 40)];
        for (double x = -40; x < size.Width + 140; x += 100) edge.Add((x, CrestAt(x)));
        return Smooth([.. edge]);
    }

    (double X, double Y, double Width)[] Branch(int index)
    {
        // Five points lead from the junction over the stand to the exit, narrowing from 300 to 44.
        // Sideways movement runs ahead of the climb at first: for the left path of Wide the second
        // point is (894, 1032), 60 % across but 30 % up.
        var from = plan.Junction;
        var stand = plan.Stands[index];
        double exit = plan.Exits[index];
        double top = CrestAt(exit) - 30;
        return
        [
            (from.X, from.Y + 90, 300), (double.Lerp(from.X, stand.X, .6), double.Lerp(from.Y, stand.Y, .3), 210),
            (stand.X, stand.Y, 170), (double.Lerp(stand.X, exit, .8), double.Lerp(stand.Y, top, .55), 104), (exit, top, 44),
        ];
    }

    Shape Road()
    {
        var road = Track(3, 8, (plan.Junction.X, size.Height + 200, 900), (plan.Junction.X, plan.Junction.Y + 40, 560),
            (plan.Junction.X, plan.Junction.Y, 400));
        // A flat patch under each stand widens the path where the encounter has its feet.
        for (int i = 0; i < plan.Stands.Length; i++) road = road + Track(i, 7, Branch(i)) + Blob(plan.Stands[i].X, plan.Stands[i].Y - 6, 205, 82, i, .03, 12);
        return road;
    }

    /// <summary>Haze behind the crest pushes the place into the distance.</summary>
    void PaintMist()
    {
        var haze = Hex(0xEAF4E6).Mix(soil.Grass, .25);
        pen.Gradient(RoundBox(0, plan.Crest - 120, size.Width, 230, 0), new Knot(0, plan.Crest - 120), new Knot(0, plan.Crest + 20), haze.Fade(0),
            haze.Fade(.55));
    }

    void PaintHedge()
    {
        for (double x = 20; x < size.Width; x += Dice.Between(110, 190))
        {
            // Leaves a gap of 150 to either side of an exit, so that no bush blocks a path.
            if (plan.Exits.Any(exit => Math.Abs(exit - x) < 150)) continue;
            // Bushes grow towards the sides, by the cube of the distance from the middle: nothing
            // extra there, about 16 halfway out and 130 at the edge.
            double width = Dice.Between(70, 100) + 130 * Math.Pow(Math.Abs(x / size.Width - .5) * 2, 3);
            pen.Crown(x, CrestAt(x) - width * .12, width, width * .56, soil.Leaves.Light(Dice.Next() * .7), (int)x, 4.5);
        }
    }

    void PaintTurf(Shape hill)
    {
        // The fill below covers the inner half of this line and the feet of the tufts, so that
        // just the outer rim and the blades show above the crest.
        pen.Stroke(hill, 9, soil.Grass.Darker(.55));
        for (double x = 0; x < size.Width; x += Dice.Between(16, 50))
            pen.GrassTuft(x, CrestAt(x) + 3, Dice.Between(14, 26), (int)x, soil.Grass.Darker(.3));
        pen.GradientDown(hill, soil.Grass.Light(.6), soil.Grass, soil.Grass.Darker(.26));
        pen.Band(hill, 0, 12, soil.Grass.Light(1.8).Fade(.8));
        pen.Clip(hill, () =>
        {
            for (int i = 0; i < 150; i++)
            {
                double x = Dice.Between(0, size.Width);
                double y = Dice.Between(plan.Crest, size.Height);
                // Scale runs from .7 at plan.Crest to 2.2 at the lower edge, so the strokes widen
                // towards the viewer.
                double reach = Dice.Between(40, 110) * Scale(y);
                var tone = i % 2 == 0 ? soil.Grass.Light(1.3) : soil.Grass.Darker(.25);
                pen.Fill(Brush(14 * Scale(y), (x - reach, y), (x, y - 5), (x + reach, y)), tone.Fade(.26));
            }
        });
    }

    void PaintRoad(Shape road)
    {
        pen.Stroke(road, 9, soil.Grass.Darker(.42).Fade(.8));
        pen.GradientDown(road, soil.Path.Light(.9), soil.Path, soil.Path.Darker(.14));
        pen.Band(road, 5, 15, soil.Path.Darker(.3).Fade(.7));
        pen.Clip(road, () =>
        {
            for (int i = 0; i < plan.Stands.Length; i++)
                foreach (int side in Sides) PaintRut(Branch(i), side);
            for (int i = 0; i < 330; i++)
            {
                double x = Dice.Between(0, size.Width);
                double y = Dice.Between(plan.Crest, size.Height);
                // Points are rolled over the whole hill and dropped when they miss the road, so
                // fewer than 330 pebbles appear. Every fifth may reach 20 before scaling, the
                // others 9.
                if (road.Contains(x, y)) PaintPebble(x, y, Dice.Between(4, i % 5 == 0 ? 20 : 9) * Scale(y));
            }
        });
    }

    /// <summary>
    /// A rut keeps a fifth of the path's width from its middle: 34 at a stand, but under 9 at the
    /// exit, so the pair draws together in the distance.
    /// </summary>
    void PaintRut((double X, double Y, double Width)[] branch, int side) =>
        pen.Fill(Brush(15, [.. branch.Select(point => new Knot(point.X + side * point.Width * .2, point.Y))]), soil.Path.Darker(.24).Fade(.45));

    void PaintPebble(double x, double y, double radius)
    {
        pen.Dot(x + 2, y + radius * .22, radius * 1.06, radius * .56, soil.Path.Darker(.4).Fade(.75));
        pen.Dot(x, y, radius, radius * .52, soil.Path.Mix(Stone, Dice.Next() * .6).Light(.7));
    }

    /// <summary>Tufts along the road's edge and the crest, and flowers in drifts between the paths.</summary>
    void PaintGrass(Shape road)
    {
        using var edge = new SKPathMeasure(road.Path, false);
        for (float at = 0; at < edge.Length; at += (float)Dice.Between(24, 90))
        {
            var point = edge.GetPosition(at);
            // Skips the edge near the crest, where the cut road ends.
            if (point.Y > plan.Crest + 30) pen.GrassTuft(point.X, point.Y + 5, Dice.Between(14, 24) * Scale(point.Y), (int)at, soil.Grass.Darker(.1));
        }
        for (int i = 0; i < 420; i++)
        {
            double x = Dice.Between(0, size.Width);
            double y = Dice.Between(CrestAt(x), size.Height);
            // The second test, 20 higher up, also rejects plants just below a road, which would
            // otherwise stand up into it.
            if (road.Contains(x, y) || road.Contains(x, y - 20)) continue;
            // Noise changes slowly from place to place, so flowers gather in drifts, and their
            // kind changes every 300 across. Where none grows, every 47th try may leave a rock and
            // every other one a tuft.
            if (soil.Blooms && Dice.Noise(5, x / 170 + y / 90) > .25) pen.Flower(x, y, 10 * Scale(y), (int)(x / 300));
            else if (i % 47 == 0) pen.Rock(x, y, 40 * Scale(y), i);
            else if (i % 2 == 0) pen.GrassTuft(x, y, 20 * Scale(y), i, soil.Grass.Darker(.14));
        }
    }

    /// <summary>The middle lies in the sun and the sides in shade, so that the eye goes to the encounters.</summary>
    void PaintSunlight()
    {
        double top = plan.Crest + 60;
        // The shade is centred 5 % of the width outside each side. SrcATop tints what is already
        // painted and leaves the empty sky clear.
        foreach (int side in Sides)
            pen.Glow(size.Width / 2.0 * (1 + side * 1.1), size.Height - 160, size.Width * .34, Hex(0x14284A).Fade(.55), 1, SKBlendMode.SrcATop);
        pen.Glow(plan.Junction.X, top + 160, size.Width * .36, Joinery.Sunlight.Fade(.3), .4, SKBlendMode.SrcATop);
    }

    /// <summary>
    /// The numbers inside are in the ditherer's own scale, measured from his place; the plan
    /// shrinks them to .72 or .5.
    /// </summary>
    void PaintDitherer() => pen.Sized(plan.Ditherer.X, plan.Ditherer.Y, plan.Ditherer.Radius, () =>
    {
        var boulder = Polygon(9, 4, (-70, -20), (-60, -250, 0, 50), (50, -380, 0, 60), (220, -330, 0, 60), (300, -130, 0, 30), (290, -10));
        pen.GroundShadow(40, -10, 330, 60, .6);
        pen.Cel(boulder, Hex(0x9A96A0), 6, 40);
        pen.Clip(boulder, () => pen.Cel(Puff(90, -385, 170, 76, 4, 11), soil.Grass, 4, 12));
        pen.Line(Hex(0x5A5468), 5, (210, -270), (180, -210), (206, -170), (190, -120));
        pen.Stand(0, 0, 1, figure => new Wayside(figure).Ditherer());
        pen.Cobweb(62, -150, 130, -80);
        foreach (double x in (double[])[-190, -40, 110, 220]) pen.GrassTuft(x, 10, 44, (int)x, soil.Grass.Darker(.1));
    });

    /// <summary>Large dark leaves in a lower corner, nearest to the viewer.</summary>
    void PaintDock(int side) => pen.At(side < 0 ? 0 : size.Width, size.Height - 70, 0, -side * .8, .8, () =>
    {
        // Turns are measured from upright and lean into the picture, since the right corner is
        // mirrored. The order is that of overlapping, not of angle.
        foreach (var (turn, length) in new[] { (8, 330), (34, 350), (60, 310), (20, 220), (84, 260) })
            pen.At(-10, 0, turn, 1, 1, () =>
            {
                var leaf = soil.Leaves.Darker(.42 - turn * .002);
                pen.Cel(Smooth(Sharp(0, 0), (-44, -length * .5), Sharp(22, -length), (54, -length * .5)), leaf, 5, 16, rim: false);
                pen.Line(leaf.Lighter(.2), 5, (0, -20), (4, -length * .5), (18, -length * .88));
            });
    });
}
