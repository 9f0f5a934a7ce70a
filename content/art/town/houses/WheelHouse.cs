/*
 * Paints a wheel of fortune on a planked stage, between two posts with bunting and lanterns. Draw
 * puts up stage and legs, then DrawDisc covers the top of the legs with the wheel. DrawDisc works
 * about the wheel's centre, from rim and coloured fields to prizes, hub and pointer. Nothing here
 * turns: the angles follow from the field's index alone.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A wheel of fortune on a stage of its own.</summary>
sealed class WheelHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (2620, 980, .82);

    public override SKRect Box => new(-261, -365, 261, 47);

    public override void Draw(Pen pen)
    {
        pen.GroundShadow(20, 10, 190, 40, .5);
        // The stage front maps u and v to points: (0, 0) gives (-150, 8) and (1, 1) gives (150,
        // -36). The lighter top, starting at -34, covers its upper edge.
        var stage = new Surface((u, v) => new Knot(-150 + u * 300, 8 - v * 44), 31);
        pen.Planks(stage, Hex(0xA86F3C), 11);
        pen.Cel(Polygon(2, 1, (-160, -34), (-132, -66), (132, -66), (160, -34)), Hex(0xC98F55), 5.5, 6);
        foreach (int side in Sides) pen.Cel(Strip(24, 17, (side * 92, -44), (side * 52, -140), (side * 12, -226)), Hex(0x8A5730), 5.5, 6);
        DrawDisc(pen, 0, -214);
        pen.Bunting(-168, -150, 168, -150, -70, 14);
        foreach (int side in Sides)
        {
            pen.Cel(Polygon(side + 4, .8, (side * 168 - 6, 4), (side * 168 - 5, -156), (side * 168 + 5, -156), (side * 168 + 7, 4)), Wood, 4.4, 3);
            pen.Lantern(side * 168, -152);
        }
        pen.Thing(Things.Gift, -98, -66, 62);
        pen.Thing(Things.Chest, 102, -66, 66);
    }

    static void DrawDisc(Pen pen, double x, double y) => pen.At(x, y, () =>
    {
        // Twelve fields make 30 degrees each. The number must be a multiple of the four colours,
        // or the last and first fields could match, and must not exceed twice the six prizes, or
        // prizes[i / 2] runs past the end.
        const int Fields = 12;
        const double Radius = 118;
        ReadOnlySpan<SKColor> colours = [Hex(0xC8402F), Hex(0xF2E4BC), Hex(0x2F8A84), Hex(0xE2A02E)];
        pen.Cel(Blob(0, 0, Radius, Radius, 1, .005, 16), Gold, 6, 8);
        for (int i = 0; i < Fields; i++)
        {
            double from = i * Math.Tau / Fields;
            double to = (i + 1) * Math.Tau / Fields;
            double inner = Radius * .86;
            pen.Fill(Polygon(1, 0, (0, 0, 0, 0), (Math.Cos(from) * inner, Math.Sin(from) * inner, -5, 0), (Math.Cos(to) * inner, Math.Sin(to) * inner, 0, 0)), colours[i % colours.Length]);
        }
        Action<Pen>[] prizes = [Things.Coin, Things.Mushroom, Things.Hourglass, Things.Star, Things.Gem, Things.Clover];
        for (int i = 0; i < Fields; i++)
        {
            // The half step aims at the middle of a field: field 0 gives 15 degrees. Adding 90 to
            // the turn points a prize's top outwards, so one at -90 degrees, the top of the wheel,
            // would stand upright.
            double angle = (i + .5) * Math.Tau / Fields;
            if (i % 2 == 0) pen.Thing(prizes[i / 2], Math.Cos(angle) * 72, Math.Sin(angle) * 72, 38, angle * 180 / Math.PI + 90);
            // Bulbs sit at .93 of the radius, in the gold ring between the fields' edge at .86 and
            // the rim.
            pen.Cel(Blob(Math.Cos(angle) * Radius * .93, Math.Sin(angle) * Radius * .93, 5, 5), pen.Light.IsNight ? Hex(0xFFF3B8) : Hex(0xFFE9A0), 2.6, 1);
        }
        pen.Stroke(Blob(0, 0, Radius * .86, Radius * .86, 1, .005, 16), 3.4, Ink);
        pen.Cel(Blob(0, 0, 21, 21), Gold, 5, 5);
        pen.Thing(Things.Star, 0, 0, 26);
        // The pointer's tip is at -106, which is 12 inside the rim at -118. It comes after the
        // bulbs so that none covers it.
        pen.Cel(Polygon(2, .4, (-15, -Radius - 26, 0, 4), (15, -Radius - 26, 0, 4), (0, -Radius + 12, 0, 4)), Brick, 5, 4);
        if (pen.Light.IsNight) pen.Glow(0, 0, Radius * 1.5, Hex(0xFFC04A).Fade(.42));
    });
}
