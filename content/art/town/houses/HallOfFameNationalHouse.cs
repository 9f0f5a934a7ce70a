/*
 * Paints a columned temple crowned by a trophy, back to front, so the order of calls in Draw
 * decides what covers what. The ground lies near y = 0, height is negative, and the building
 * mirrors about x = 0. Draw keeps the main measures as constants and hands them to DrawColumn,
 * while DrawDoor repeats the floor height of -44 in its own points. Snow and night are read from
 * pen.Light.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A temple for everybody who is better than the neighbours.</summary>
sealed class HallOfFameNationalHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (1600, 640, .7);

    public override SKRect Box => new(-336, -389, 336, 76);

    static readonly SKColor Marble = Hex(0xE6DCCB);

    public override void Draw(Pen pen)
    {
        const double Half = 168, StepHeight = 15, ColumnTop = -176;
        pen.GroundShadow(26, 10, 230, 44, .5);
        // Steps narrow by 14 a side and rise by 15, so half runs 196, 182, 168 and the tops lie at
        // -15, -30, -45. A step reaches 8 below its own y to overlap the one beneath, and the last
        // top meets the column feet at -44.
        for (int i = 0; i < 3; i++)
        {
            double half = Half + 28 - i * 14, y = -i * StepHeight;
            pen.Cel(Polygon(i + 2, 1, (-half, y + 8), (-half + 3, y - StepHeight), (half - 3, y - StepHeight), (half, y + 8)), Marble.Shade(.25 - i * .1), 5, 5);
        }
        var hall = Polygon(7, 1, (-Half + 14, -44), (-Half + 14, ColumnTop), (Half - 14, ColumnTop), (Half - 14, -44));
        pen.Ink(hall, 5);
        pen.GradientDown(hall, Hex(0x5A4A5E), Hex(0x8A7466));
        DrawDoor(pen);
        // Six even slots stand 58.4 apart from -146 to 146. Slots 2 and 3 would land at -29.2 and
        // 29.2, in front of the door, so they are left out and the pair at -48 and 48 takes their
        // place.
        for (int i = 0; i < 6; i++)
            if (i is not (2 or 3)) DrawColumn(pen, -Half + 22 + i * (2 * Half - 44) / 5, -44, ColumnTop);
        DrawColumn(pen, -48, -44, ColumnTop);
        DrawColumn(pen, 48, -44, ColumnTop);
        pen.Cel(Polygon(8, 1, (-Half - 8, ColumnTop + 4), (-Half - 6, ColumnTop - 24), (Half + 6, ColumnTop - 24), (Half + 8, ColumnTop + 4)), Marble, 5.5, 7);
        var gable = Polygon(9, 1, (-Half - 16, ColumnTop - 22), (0, ColumnTop - 98, -3), (Half + 16, ColumnTop - 22));
        pen.Cel(gable, Brick, 6, 12);
        pen.Cel(Polygon(10, 1, (-Half + 32, ColumnTop - 30), (0, ColumnTop - 80), (Half - 32, ColumnTop - 30)), Marble.Light(.3), 4, 7);
        pen.Thing(Things.Laurel, 0, ColumnTop - 45, 42);
        // Clipping to the gable stops the puff from spilling into the sky, and painting it here
        // leaves the cap and trophy on top of the snow.
        if (pen.Light.HasSnow) pen.Clip(gable, () => pen.Fill(Puff(0, ColumnTop - 96, 130, 26, 4, 11, .7), Hex(0xF7FAFF)));
        pen.Cel(Polygon(11, .6, (-26, ColumnTop - 88), (-22, ColumnTop - 106), (22, ColumnTop - 106), (26, ColumnTop - 88)), Marble, 4.6, 4);
        pen.Thing(Things.Trophy, 0, ColumnTop - 158, 118);
        foreach (int side in Sides) pen.Torch(side * 192, -52, 1);
        pen.GrassTuft(-190, 12, 15, 3, pen.Light.HasSnow ? Hex(0xEAF1FA) : Hex(0x7CA63F));
        pen.GrassTuft(176, 13, 17, 5, pen.Light.HasSnow ? Hex(0xEAF1FA) : Hex(0x7CA63F));
    }

    static void DrawDoor(Pen pen)
    {
        var door = Polygon(12, .8, (-34, -44), (-34, -128, -4), (0, -150, -4, 14), (34, -128), (34, -44));
        pen.Cel(door, Hex(0x8A5730), 5, 5);
        pen.Stroke(Curve(false, (0, -148), (0, -44)), 4, Ink);
        foreach (int side in Sides) pen.Dot(side * 8, -90, 4, 4, Gold);
        if (pen.Light.IsNight) pen.Glow(0, -80, 130, Hex(0xFFB347).Fade(.5));
    }

    static void DrawColumn(Pen pen, double x, double foot, double top)
    {
        // The seed comes from the column's place, so the columns differ: -146 gives 54 and 146
        // gives 346.
        var shaft = Polygon((int)x + 200, .8, (x - 13, foot), (x - 11, top + 14, 1), (x + 11, top + 14), (x + 13, foot, 1));
        pen.Cel(shaft, Marble, 4.6, 6);
        foreach (int side in Sides) pen.Stroke(Curve(false, (x + side * 4, foot - 8), (x + side * 3.4, top + 22)), 2.2, Ink.Fade(.28));
        pen.Cel(Polygon(3, .5, (x - 18, top + 16), (x - 18, top + 2), (x + 18, top + 2), (x + 18, top + 16)), Marble.Light(.4), 4, 3);
        pen.Cel(Polygon(3, .5, (x - 18, foot + 2), (x - 18, foot - 9), (x + 18, foot - 9), (x + 18, foot + 2)), Marble.Light(.4), 4, 3);
    }
}
