/*
 * Paints a library whose roof is an open book. Draw builds the walls from a House, then calls
 * DrawBook where other houses would lay shingles, so house.Roof is not painted here. Pillars go up
 * before windows and door, and the book comes after the walls so that it covers their upper edge.
 * A stack of books beside the house is drawn in its own local coordinates.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The roof is an open book; in heavy rain somebody turns the page.</summary>
sealed class LibraryHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (600, 632, .7);

    public override SKRect Box => new(-67, -283, 393, 47);

    public override void Draw(Pen pen)
    {
        var house = new House(121) { Width = 250, Depth = 120, WallHeight = 146, RoofHeight = 60, Flare = .05, Overhang = 10 };
        var wall = Hex(0xD8C0A4);
        pen.Footing(house);
        pen.Wall(house.Side, wall);
        pen.Stones(house.Side, Stone, 6, 4, .3);
        pen.Window(house.Side, .5, .3, 36, 62);
        pen.Wall(house.Front, wall);
        pen.Stones(house.Front, Stone, 7, 10, .3);
        DrawPillars(pen, house);
        pen.Window(house.Front, .19, .30, 44, 74);
        pen.Window(house.Front, .81, .30, 44, 74);
        pen.Door(house.Front, .5, 70, 106, Hex(0x7B3F8C));
        pen.UnderEaves(house.Front, .82);
        DrawBook(pen, 148, -172);
        pen.Lantern(78, -124);
        pen.Lantern(172, -124);
        pen.At(-30, 12, () =>
        {
            pen.GroundShadow(6, 0, 40, 9);
            // Books are 12 high and start 13 apart, leaving a gap of 1: the first spans 0 to -12
            // and the second begins at -13. Half the width doubles as the polygon's seed, so two
            // books of equal width would share an outline.
            foreach (var (y, half, colour) in new[] { (0, 30, Hex(0x3F6C9A)), (-13, 26, Tone.Brick), (-26, 28, Hex(0x5E8A3A)), (-39, 22, Hex(0xD9A83A)) })
            {
                pen.Cel(Polygon(half, .6, (-half, y, 0, 3), (-half, y - 12, 0, 3), (half, y - 12, 0, 3), (half, y, 0, 3)), colour, 4, 3);
                pen.Box(half - 7, y - 9, 6, 6, Hex(0xF4E9CF));
            }
        });
        pen.FootGrass(house, 6);
    }

    static void DrawPillars(Pen pen, House house)
    {
        // The inner pair stands .165 to either side of the door at u = .5, so moving the door
        // means moving these too.
        foreach (double u in (ReadOnlySpan<double>)[.03, .335, .665, .97]) pen.Beam(house.Front, u, 0, u, 1, 15, Hex(0xB9A88C));
    }

    /// <summary>Two pages curving down from the spine, on a purple cover.</summary>
    static void DrawBook(Pen pen, double x, double y) => pen.At(x, y, () =>
    {
        // The cover goes down first and reaches 196 to each side against 186 for the pages, which
        // leaves a purple rim showing.
        pen.Cel(Smooth(Sharp(-196, 18), (-100, -28), (0, 8), (100, -28), Sharp(196, 18), Sharp(190, 40), (100, -2), (0, 34), (-100, -2), Sharp(-190, 40)), Hex(0x7B3F8C), 6, 8);
        foreach (int side in Sides)
        {
            // Multiplying x by side mirrors a single set of points into both pages, meeting at the
            // spine where x = 0. The page with positive side is shaded by .25 to tell the two
            // apart.
            var page = Smooth(Sharp(0, -58), (side * 60, -100), (side * 124, -98), Sharp(side * 178, -70), Sharp(side * 186, 14), (side * 120, -18), (side * 56, -16), Sharp(0, 14));
            pen.Cel(page, Hex(0xF6EBCF).Shade(side > 0 ? .25 : 0), 5.5, 10);
            // Text and snow stay within the page through the clip, and the snow follows the lines
            // so that it hides the upper ones.
            pen.Clip(page, () =>
            {
                for (int line = 0; line < 5; line++)
                    pen.Stroke(Curve(false, (side * 18, -46 + line * 13), (side * 70, -78 + line * 14), (side * 128, -74 + line * 14), (side * 166, -56 + line * 13)), 4, Hex(0x9A7B4B).Fade(.8));
                if (pen.Light.HasSnow) pen.Fill(Puff(side * 96, -104, 100, 26, 3, 11, .7), Hex(0xF7FAFF));
            });
        }
        // The ribbon comes last because it covers the seam between the pages.
        pen.Cel(Strip(12, 10, (0, -60), (-4, 0), (6, 44), (-2, 74)), Brick, 4.4, 4);
    });
}
