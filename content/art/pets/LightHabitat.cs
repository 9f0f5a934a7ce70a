/*
 * Paints the backdrop for light pets from back to front, so later calls cover what lies under
 * them. Draw lays down the air, rainbow, clouds and sun, then sets the lighthouse and the sheep
 * between banks of cloud, which DrawBank builds from rows of puffs. When isWide is set, extra
 * clouds and a lower bank are added and the banks run past both edges.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Islands of cloud under a rainbow, and a lighthouse that nobody up here has ever needed.</summary>
sealed class LightHabitat() : Habitat("light")
{
    static readonly SKColor Azure = Hex(0x2C6CC4), Pale = Hex(0xA8DCF4), Underside = Hex(0xB4C0EC);
    static readonly uint[] Rainbow = [0xF0645A, 0xF8A23E, 0xFCE06A, 0x7CCC6A, 0x5AB4F0, 0x9A7CE8];

    protected override void Draw(Pen pen, bool isWide)
    {
        Air(pen, Azure.Shade(.4), Azure.Light(.3), Pale, Warm);
        // The arcs shrink by 32 a step but are stroked 34 wide, so neighbours overlap by 2 and no
        // sky shows between the colours. The first radii are 720 and 730, the last 560 and 570.
        for (int i = 0; i < Rainbow.Length; i++) pen.Stroke(Oval(Middle, 930, 720 - i * 32, 730 - i * 32), 34, Hex(Rainbow[i]));
        foreach (var (x, y, width) in new[] { (260, 330, 520), (2300, 700, 480), (1420, 560, 260), (160, 800, 400) }) pen.Cloud(x, y, width, x);
        if (isWide)
            foreach (var (x, y, width) in new[] { (-260, 560, 380), (2850, 420, 400), (620, -200, 460), (1860, -260, 380) }) pen.Cloud(x, y, width, Math.Abs(x));
        DrawSun(pen, 2130, 250);
        DrawBank(pen, 1010, 110, Pale.Mix(Cream, .5), 0, isWide);
        DrawLighthouse(pen, 640, 1010);
        DrawBank(pen, 1150, 130, Cream, 3.4, isWide);
        foreach (var (x, y, size) in new[] { (1860, 1096, 3.2), (2160, 1086, 2.4), (300, 1090, 2.6) }) pen.Sheep(x, y, size, x < Middle);
        DrawBank(pen, 1400, 170, Cream.Light(), 5, isWide);
        if (isWide) DrawBank(pen, 1720, 190, Cream.Light(), 5, isWide);
        for (int i = 0; i < 22; i++) pen.Spark(Dice.At(7, i) * Width, Dice.At(8, i) * 900, 10 + i % 3 * 8, Cream);
    }

    static void DrawBank(Pen pen, double y, double size, SKColor colour, double ink, bool isWide)
    {
        double reach = isWide ? Beyond : 0;
        pen.Box(-reach, y + size * .3, Width + reach * 2, Height, colour.Mix(Underside, .7));
        // Puffs stand two sizes apart. Without reach the row starts at 0; with it, i starts below
        // zero so that the row begins left of the scene.
        for (int i = -(int)(reach / size / 2); i * size * 2 < Width + reach + size; i++)
        {
            double x = i * size * 2;
            // Zero at Middle and .6 of size at x 0, so a bank of size 110 stands 66 higher at the
            // edge and dips in the centre.
            double rise = Math.Abs(x - Middle) / Middle * size * .6;
            var puff = Puff(x, y + size * .3 - rise + Dice.SwingAt((int)y, i) * 20, size * 1.4, size * .8, i, 8, .55);
            // Inked before the fill, which then covers the inner part of the line, and clipped at
            // the puff's middle so that no outline runs along its underside. An ink of 0 skips
            // this, as for the rearmost bank.
            if (ink > 0) pen.Clip(RoundBox(-reach, 0, Width + reach * 2, puff.MiddleY, 0), () => pen.Ink(puff, ink, Underside.Shade()));
            pen.GradientDown(puff, colour, colour.Mix(Underside, .25), colour.Mix(Underside, .7));
            pen.Band(puff, 8, 12, SKColors.White);
        }
    }

    static void DrawSun(Pen pen, double x, double y) => pen.At(x, y, () =>
    {
        pen.Glow(0, 0, 420, Gold.Fade(.5));
        foreach (int turn in (ReadOnlySpan<int>)[0, 24, 48]) pen.At(0, 0, turn, 1, 1, () => pen.Star(200, Gold, 4));
        pen.Cel(Oval(0, 0, 124, 124), Gold.Light(1.4), 5);
        pen.Line(9, (-120, -36), (0, -28), (120, -36));
        foreach (int side in Sides) pen.Cel(Blob(side * 50 - 6, -14, 44, 32), Night, 4, 6);
        pen.Line(8, (-52, 50), (0, 72), (56, 42));
    });

    static void DrawLighthouse(Pen pen, double x, double foot) => pen.At(x, foot, -4, 1, 1, () =>
    {
        var face = Towers.Cylinder(116, 70, 440, 2);
        // The beam goes first so that the tower and lamp room cover its root; the glow goes last,
        // over the finished lamp.
        pen.Shaft(0, -500, -.34, .02, 1100, Warm, .7, 60);
        pen.Cel(face.Region(0, -.2, 1, 1), Cream, 6, 0);
        foreach (double v in (ReadOnlySpan<double>)[.12, .56]) pen.Fill(face.Region(0, v, 1, v + .22), Brick);
        pen.Rounding(face.Region(0, -.2, 1, 1), .7);
        pen.Window(face, .5, .36, 36, 52);
        pen.Cel(RoundBox(-54, -550, 108, 110, 8), Gold.Light(1.5), 5);
        pen.Cel(RoundBox(-96, -452, 192, 30, 10), DarkGold, 5);
        pen.Hat(0, -556, 90, 110, Brick, 3);
        pen.Glow(0, -500, 170, Warm.Fade(.6));
    });
}
