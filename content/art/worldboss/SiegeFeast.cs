/*
 * Paints the feast as one wide picture, from back to front: sky, fireworks, ridge and meadow, then
 * the tent, its lanterns and the guests. Tent, lanterns and guests are measured from TentX and
 * Hem, so they move together when those change. The margins and the meadow are shared with
 * SiegeGrounds, whose IsBeyond tells from the pen's clip whether the sky has to go on past the
 * picture's edges.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The night after the siege, across both halves of the screen. The last giant has gone home without his overcoat, and it makes a fine tent.</summary>
[Draws("siegefeast")]
sealed class SiegeFeast : ListedPainter
{
    const double Horizon = 820, TentX = 1707, Hem = 950;

    static readonly SKColor[] Lights = [Hex(0xFFD25A), Hex(0xFF7A8A), Hex(0x7AE0D0)];

    public SiegeFeast() => Add("green", Wide, pen =>
    {
        DrawNight(pen);
        pen.GroundShadow(TentX, Hem, 470, 44, .8);
        pen.Stand(TentX, Hem, 1, figure => new CoatTent(figure).Draw());
        pen.Glow(TentX, Hem + 50, 520, Hex(0xFFA040).Fade(.5), .34);
        foreach (int side in Sides) DrawLanterns(pen, side);
        DrawGuests(pen);
    });

    public override SKRect Further(ArtName name) => SiegeGrounds.Around;

    static void DrawNight(Pen pen)
    {
        // The additional sky must come first. Its stars are scattered over the middle too, and the
        // gradient below covers those, so the middle looks the same with or without the margins.
        if (SiegeGrounds.IsBeyond(pen)) DrawMoreSky(pen);
        pen.GradientDown(RoundBox(0, 0, Wide.Width, Horizon + 60, 0), Hex(0x141A44), Hex(0x3A2E72), Hex(0xB8628A));
        for (int star = 0; star < 110; star++) pen.Dot(Dice.At(star, 1) * Wide.Width, Dice.At(star, 2) * 620, 1.5 + star % 3, 1.5 + star % 3, Warm.Fade(.7));
        // Colours go round by index, so the fourth firework has the first one's colour again.
        foreach (var (index, (x, y, radius)) in new[] { (1370, 270, 130), (2060, 250, 150), (1190, 470, 70), (2220, 560, 64), (60, 200, 120) }.Index())
            DrawFirework(pen, x, y, radius, Lights[index % Lights.Length]);
        pen.Fill(Ridge(Wide.Width + SiegeGrounds.Beside, Horizon - 50, 60, 3, 260, Wide.Height, -260), Hex(0x4A3A74));
        SiegeGrounds.DrawMeadow(pen, Horizon + 30, 160, Hex(0x3E5A5A), Hex(0x3A6244), Hex(0x1E3630));
    }

    static void DrawMoreSky(Pen pen)
    {
        const int Beside = SiegeGrounds.Beside, Above = SiegeGrounds.Beyond;
        // The flat colour equals the first stop of the gradients beneath it, so no seam shows at y
        // = 0.
        pen.Box(-Beside, -Above, Wide.Width + 2 * Beside, Above, Hex(0x141A44));
        // Stops and height repeat those of the middle sky in DrawNight; change both together, or
        // edges appear at the sides.
        foreach (int x in (int[])[-Beside, Wide.Width]) pen.GradientDown(RoundBox(x, 0, Beside, Horizon + 60, 0), Hex(0x141A44), Hex(0x3A2E72), Hex(0xB8628A));
        for (int star = 0; star < 130; star++)
        {
            double x = Dice.At(star, 3) * (Wide.Width + 2 * Beside) - Beside;
            double y = Dice.At(star, 4) * (Above + 620) - Above;
            pen.Dot(x, y, 1.5 + star % 3, 1.5 + star % 3, Warm.Fade(.7));
        }
    }

    static void DrawFirework(Pen pen, double x, double y, double radius, SKColor colour)
    {
        const int Rays = 16;
        pen.Glow(x, y, radius * 1.4, colour.Fade(.3));
        for (int ray = 0; ray < Rays; ray++)
        {
            // Odd rays have .7 of the length: with a radius of 130 they reach 91.
            var way = new Knot(Math.Cos(ray * Math.Tau / Rays), Math.Sin(ray * Math.Tau / Rays)) * (radius * (ray % 2 == 0 ? 1 : .7));
            // The tip hangs 8 lower than a straight ray and its spark 14 lower, as if falling.
            pen.Fill(Strip(1, 7, (x + way.X * .25, y + way.Y * .25), (x + way.X * .6, y + way.Y * .6), (x + way.X * .88, y + way.Y * .88 + 8)), colour);
            pen.Dot(x + way.X, y + way.Y + 14, 5, 5, Warm);
        }
    }

    static void DrawLanterns(Pen pen, int side)
    {
        pen.Bunting(TentX + side * 10, Hem - 690, TentX + side * 410, Hem - 530, 30, 7, 1.2);
        for (int lantern = 0; lantern < Lights.Length; lantern++)
        {
            // Lanterns hang 268, 322 and 376 from the tent's middle; side turns the same numbers
            // to the left or right.
            double x = TentX + side * (268 + lantern * 54);
            // The middle one hangs 36 lower: y is 600, 636, 600. Its cord starts at 538.
            double y = Hem - 350 + lantern % 2 * 36;
            pen.Line(3, (x, Hem - 412), (x, y));
            pen.Glow(x, y, 80, Lights[lantern].Fade(.5));
            pen.Cel(Oval(x, y, 22, 26), Lights[lantern], 4, 4);
            pen.Dot(x, y, 9, 20, Warm);
        }
    }

    static void DrawGuests(Pen pen)
    {
        foreach (var (seed, x) in new[] { (3, -70), (4, 0), (5, 66) }) pen.Townsman(TentX + x, Hem - 4, 1.6, seed, mirrored: x < 0);
        pen.Barrel(TentX - 470, Hem + 70, 1.7);
        pen.Keg(TentX + 480, Hem + 30, 52, 2);
        // The outer pair stands at 70 and is painted before the inner pair at 130, which is nearer
        // to the viewer. The numbers still count from left to right.
        foreach (var (number, x, y) in new[] { (1, -370, 70), (4, 370, 70), (2, -210, 130), (3, 210, 130) })
        {
            pen.GroundShadow(TentX + x, Hem + y, 80, 14, .7);
            pen.Stand(TentX + x, Hem + y, .38, figure => new CoatTent(figure).Reveller(number), mirrored: x < 0);
        }
        pen.Goose(TentX + 10, Hem + 116, .6, 1, true);
    }
}
