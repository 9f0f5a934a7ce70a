/*
 * Paints two hanging pennants on a canvas of 150 by 250, each a cloth on a rod with an emblem.
 * Both go through DrawCloth first, which sets the cut and the colour, and then add their emblem
 * and studs over it. The emblems are drawn around their own origin and moved to the middle of the
 * cloth.
 */
using static KestroGames.Content.Forms;
using static KestroGames.Content.HalfRoom;

namespace KestroGames.Content;

/// <summary>What the shopkeepers hang from the beam during an event. The two differ in cut as well as in colour.</summary>
static class ShopPennants
{
    public static readonly SKSizeI Size = new(150, 250);

    const double Middle = 75, RodY = 44, EmblemY = 122;

    static readonly SKColor Violet = Hex(0x8A34C8), Amethyst = Hex(0xF0A8FF), Lagoon = Hex(0x14708A), Sand = Hex(0xFFD45A), Glass = Hex(0xD8F6FF);

    public static void DrawEpic(Pen pen)
    {
        // The edges hang lower than the middle, 232 against 196, which cuts a notch with two
        // points; the studs below sit on these points.
        DrawCloth(pen, Violet, edgeY: 232, middleY: 196);
        pen.At(Middle, EmblemY, () => DrawCrownedJewel(pen));
        foreach (int side in Sides) pen.Stud(Middle + side * 57, 234, 8, Gold);
    }

    public static void DrawHourglass(Pen pen)
    {
        // Here the middle hangs lower, 230 against 186, so the cloth ends in one point with a
        // single stud.
        DrawCloth(pen, Lagoon, edgeY: 186, middleY: 230);
        pen.At(Middle, EmblemY + 2, -8, 1, 1, () => DrawRunningSand(pen));
        pen.Stud(Middle, 234, 9, Gold);
    }

    static void DrawCloth(Pen pen, SKColor colour, double edgeY, double middleY)
    {
        var cloth = Polygon(3, 1, (Middle - 58, RodY), (Middle + 58, RodY), (Middle + 58, edgeY), (Middle, middleY), (Middle - 58, edgeY));
        foreach (int side in Sides) pen.Cord(9, 4, Hemp, (Middle, 4), (Middle + side * 54, RodY));
        pen.WallShadow(cloth, 6);
        pen.Cel(cloth, colour, 4.5, 10);
        pen.Clip(cloth, () =>
        {
            // The clip hides the outer half of the stroke, so a gold hem of about 6.5 remains
            // inside the edge.
            pen.Stroke(cloth, 13, Gold);
            pen.Glow(Middle, EmblemY, 84, colour.Light(1.6).Fade(.7));
        });
        pen.Cord(15, 8, Brass, (Middle - 64, RodY), (Middle + 64, RodY));
        foreach (int side in Sides) pen.Stud(Middle + side * 64, RodY, 7, Brass);
    }

    static void DrawCrownedJewel(Pen pen)
    {
        pen.Cel(Polygon(1, 0, (-26, -22), (-34, -56), (-14, -42), (0, -62), (14, -42), (34, -56), (26, -22)), Gold, 3.4, 4);
        pen.Cel(Polygon(1, 0, (-25, -18), (25, -18), (41, 6), (0, 54), (-41, 6)), Amethyst, 3.6, 0);
        pen.Fill(Polygon(1, 0, (14, 6), (40, 6), (0, 52)), Violet.Fade(.55));
        pen.Fill(Polygon(1, 0, (0, -17), (14, 6), (0, 50), (-14, 6)), Glint.Fade(.6));
        pen.Line(Violet, 2.4, (-39, 6), (39, 6));
        pen.Spark(-28, -10, 15, Glint);
        pen.Spark(32, 38, 10, Glint);
    }

    static void DrawRunningSand(Pen pen)
    {
        var bulbs = Smooth(Sharp(-28, -44), Sharp(28, -44), (24, -20), Sharp(5, 0), (24, 20), Sharp(28, 44), Sharp(-28, 44), (-24, 20), Sharp(-5, 0), (-24, -20));
        pen.Cel(bulbs, Glass, 3.6, 0);
        // The sand is drawn as plain boxes and a triangle, wider than the glass in places; the
        // clip gives it the shape of the bulbs.
        pen.Clip(bulbs, () =>
        {
            pen.Box(-30, -24, 60, 24, Sand);
            pen.Box(-2, 0, 4, 30, Sand);
            pen.Fill(Polygon(1, 0, (-32, 44), (0, 20), (32, 44)), Sand);
        });
        // The caps come last and cover the flat ends of the glass at 44 above and below.
        foreach (int side in Sides) pen.Cel(RoundBox(-36, side * 47 - 6, 72, 12, 5), Brass, 3.4, 3);
    }
}
