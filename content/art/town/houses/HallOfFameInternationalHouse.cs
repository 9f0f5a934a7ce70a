/*
 * Paints a round hall with a dome and a globe, from the ground up. The tower comes first, then its
 * windows, door and pillars, which DrawPillar sets on the same curved surface. DrawDome covers the
 * top, and the globe and the flags follow over it.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A rotunda with the whole world on its roof, slightly heavier than planned.</summary>
sealed class HallOfFameInternationalHouse : TownHouse
{
    public override (double X, double Y, double Size) Place => (2376, 636, .72);

    public override SKRect Box => new(-184, -385, 185, 53);

    static readonly SKColor Wall = Hex(0xD7DCE2);

    public override void Draw(Pen pen)
    {
        pen.GroundShadow(24, 12, 190, 44, .5);
        pen.Cel(Blob(0, 0, 152, 42, 2, .01, 14), Wall.Shade(.4), 5, 6);
        pen.Tower(0, -8, 128, 122, 126, Wall, 21, rows: 6);
        // Repeats the tower's measures without its place, so what is drawn on it needs the shift
        // to -8 below.
        var face = Towers.Cylinder(128, 122, 126, 21);
        pen.At(0, -8, () =>
        {
            pen.Window(face, .17, .30, 34, 62);
            pen.Window(face, .83, .30, 34, 62);
            pen.Door(face, .5, 66, 96, Hex(0x3F6C9A));
            foreach (double u in (ReadOnlySpan<double>)[.31, .69]) DrawPillar(pen, face, u);
        });
        DrawDome(pen);
        pen.At(0, -286, () =>
        {
            pen.Cel(Polygon(4, .6, (-20, 26), (-14, 4), (14, 4), (20, 26)), Gold, 4.6, 4);
            pen.Thing(Things.Globe, 0, -46, 110);
        });
        ReadOnlySpan<SKColor> flags = [Brick, Gold, Hex(0x3F6FA3), Sea, Hex(0x8A5AA8)];
        for (int i = 0; i < flags.Length; i++)
        {
            // Five flags reach from u = .08 to .92. A sixth would land at 1.13, beyond the wall,
            // so a longer list needs a smaller step.
            var rim = face[.08 + i * .21, 1];
            pen.Flag(rim.X, rim.Y - 4, flags[i], .86);
        }
    }

    static void DrawPillar(Pen pen, Surface face, double u)
    {
        // Both ends are read from the surface, so the pillar leans with the wall as it narrows
        // from 128 to 122.
        SKPoint foot = face[u, 0], top = face[u, .96];
        pen.Cel(Polygon((int)(u * 90), .6, (foot.X - 10, foot.Y), (top.X - 9, top.Y), (top.X + 9, top.Y), (foot.X + 10, foot.Y)), Wall.Light(.6), 4, 4);
    }

    static void DrawDome(Pen pen)
    {
        pen.Cel(Blob(0, -134, 140, 34, 3, .01, 14), Wall.Light(.3), 5.5, 5);
        var dome = Smooth(Sharp(-122, -138), (-110, -196), (-66, -248), (0, -268), (66, -248), (110, -196), Sharp(122, -138), (0, -108));
        pen.Cel(dome, Hex(0x3F8F8A), 6, 18);
        pen.Clip(dome, () =>
        {
            // The ribs spread to 104 on either side at the foot and draw together to 12 at -270.
            // That is just above the dome's top at -268, so the clip ends them at its edge.
            foreach (int rib in (ReadOnlySpan<int>)[-2, -1, 0, 1, 2]) pen.Stroke(Curve(false, (rib * 52, -116 - Math.Abs(rib) * 6), (rib * 46, -196), (rib * 6, -270)), 5, Gold.Fade(.9));
            if (pen.Light.HasSnow) pen.Fill(Puff(-6, -262, 100, 46, 5, 11, .6), Hex(0xF7FAFF));
        });
    }
}
