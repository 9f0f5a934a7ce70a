/*
 * Registers the still pictures around a duel by name and size in the constructor; nothing is
 * painted until a registered callback runs. Three routes lead to a picture: AddSign lets DuelSigns
 * fill a new Figure and then draws that figure, AddRound fills the canvas with a gradient, and
 * Rush draws its lines straight onto the canvas. All of them move the origin to the middle of the
 * picture first, so coordinates run to both sides of zero.
 */
namespace KestroGames.Content;

/// <summary>What stands around a fight: banners of the result, signs, the shadow under the feet, rush and burst of heavy blows, the red edges of rage.</summary>
[Draws("duel")]
sealed class Duels : ListedPainter
{
    public Duels()
    {
        SKSizeI banner = new(680, 560), stage = new(1140, 664), large = new(720, 720);
        AddSign("won", banner, signs => signs.Won());
        AddSign("lost", banner, signs => signs.Lost());
        AddSign("crest", new(208, 224), signs => signs.Crest());
        AddSign("marker", new(106, 106), signs => signs.Marker());
        // Each pass has its own tier variable, so every stored callback keeps its own value.
        foreach (int tier in (int[])[1, 2, 3]) AddSign($"speed/{tier}", new(104, 104), signs => signs.Speed(tier));
        AddSign("star", new(72, 72), signs => signs.Dizzy());
        AddSign("burst", large, signs => signs.Crash());
        // The last stop keeps the same colour at opacity 0, so the edge fades without a change of
        // hue, and the clamp leaves everything beyond it clear.
        AddRound("shadow", new(520, 110), 1, (Hex(0x1A1030).Fade(.62), 0), (Hex(0x1A1030).Fade(.42), .6f), (Hex(0x1A1030).Fade(0), 1));
        AddRound("glow", large, 1, (SKColors.White.Fade(.9), 0), (SKColors.White.Fade(.4), .45f), (SKColors.White.Fade(0), 1));
        // With a reach of 1.5 the middle of each edge lies at 1 / 1.5 = .67 of the gradient, just
        // before the stop at half opacity. The corners lie at about .94, which is why they are the
        // darkest.
        AddRound("rage", stage, 1.5f, (Hex(0xC8281E).Fade(0), 0), (Hex(0xC8281E).Fade(.04), .38f), (Hex(0xA81414).Fade(.5), .68f), (Hex(0x6A0A14).Fade(.9), 1));
        Add("rush", stage, (pen, size) => pen.At(size.Width / 2f, size.Height / 2f, () => Rush(pen.Canvas, size.Width / 2f)));
    }

    /// <summary>An inked sign around the picture's middle.</summary>
    void AddSign(string name, SKSizeI size, Action<DuelSigns> draw) => Add(name, size, pen =>
    {
        float x = size.Width / 2f, y = size.Height / 2f;
        var figure = new Figure(pen.Dice) { InkWidth = 6, ContourWidth = 7, Frame = new SKRect(-x, -y, x, y) };
        // The sign must be added to the figure before the figure is drawn to the canvas below.
        draw(new DuelSigns(figure));
        pen.At(x, y, () => figure.Draw(pen.Canvas));
    });

    /// <summary>A round gradient, as flat as the picture.</summary>
    /// <param name="reach">1 ends at the picture's edges.</param>
    void AddRound(string name, SKSizeI size, float reach, params (SKColor Colour, float At)[] stops) => Add(name, size, pen =>
    {
        using var shader = SKShader.CreateRadialGradient(SKPoint.Empty, size.Width / 2f * reach, [.. stops.Select(stop => stop.Colour)], [.. stops.Select(stop => stop.At)],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        // The gradient is a circle as wide as the picture; the vertical scale flattens it to fit.
        // The shadow of 520 by 110 is scaled by .21, so its radius of 260 becomes 55 in height.
        // DrawPaint has no outline of its own, so the gradient alone gives the form.
        pen.At(size.Width / 2f, size.Height / 2f, 0, 1, size.Height / (float)size.Width, () => pen.Canvas.DrawPaint(paint));
    });

    /// <summary>Lines that rush in from all sides and leave the middle free.</summary>
    static void Rush(SKCanvas canvas, float half)
    {
        const int Lines = 64;
        using var paint = new SKPaint { IsAntialias = true, Color = Hex(0xFFE9B0).Fade(.5) };
        for (int i = 0; i < Lines; i++)
        {
            // Lines are spread evenly over the circle and then shifted by a part of one step. The
            // fixed seeds 5, 6 and 7 keep direction, length and width independent of one another
            // and of the picture's dice.
            double angle = (i + Dice.SwingAt(5, i) * .4) * Math.Tau / Lines;
            double inner = half * (.42 + .34 * Dice.At(6, i));
            double width = .006 + .02 * Dice.At(7, i);
            var path = new SKPathBuilder();
            // Each line is a wedge with its point towards the middle. The point is flattened to
            // .72 in height, which leaves an oval free. The wide end lies at 1.5 times the half
            // width, 855 for the stage, beyond its corners at about 660, so no end shows.
            path.MoveTo(At(angle, inner, .72));
            path.LineTo(At(angle - width, half * 1.5, 1));
            path.LineTo(At(angle + width, half * 1.5, 1));
            path.Close();
            using var line = path.Detach();
            canvas.DrawPath(line, paint);
        }

        static SKPoint At(double angle, double distance, double flat) => new((float)(Math.Cos(angle) * distance), (float)(Math.Sin(angle) * distance * flat));
    }

    sealed class DuelSigns(Figure figure) : Effect(figure)
    {
        static readonly SKColor Gold = Hex(0xD8A02E), Sea = Hex(0x2F8A84);

        /// <summary>
        /// A shield outline whose size scales it around its own middle, while y moves that middle
        /// unscaled. Boards of different size at nearly the same y therefore make a rim: 1.06 over
        /// .86 leaves 137.8 - 111.8 = 26 at the upper corners.
        /// </summary>
        Shape Board(double size, double y = 0) => Smooth(Sharp(-130 * size, y - 118 * size), (0, y - 150 * size), Sharp(130 * size, y - 118 * size), (118 * size, y + 40 * size),
            (66 * size, y + 110 * size), Sharp(0, y + 150 * size), (-66 * size, y + 110 * size), (-118 * size, y + 40 * size));

        public void Won()
        {
            Under(() => Glow(0, 20, 320, Hex(0xFFD25A).Fade(.8)));
            foreach (int side in FarAndNear)
                for (int pair = 0; pair < 6; pair++) Leaves(side, 112 - pair * 15, 1.1 - pair * .05);
            Part(Board(1.06, 30), Metal(Gold));
            Part(Board(.86, 28), Sea);
            foreach (int side in FarAndNear) At(side * 10, 46, side * 42, .46, .5, () => new Weapons(Figure) { Own = new Dice("won", ("kind", 0, 8), ("guard", 1, 5), ("pommel", 1, 3)) }.Sword());
            // The middle star is the largest and comes last, so it overlaps its neighbours.
            foreach (var (x, y, radius, turn) in new[] { (-158.0, -120.0, 56.0, -16.0), (158, -120, 56, 16), (0, -172, 76, 0) })
            {
                Under(() => Glow(x, y, radius * 1.8, Hex(0xFFF0A0).Fade(.8)));
                Part(Star(x, y, radius, 5, .5, turn - 90), Metal(0xFFD23A));
            }
            Ribbon(Brick);
        }

        /// <summary>Two leaves of the laurel, at an angle from the top.</summary>
        void Leaves(int side, double angle, double size)
        {
            // The leaves sit on an oval around (0, 60) and spread 34 degrees to either side of its
            // direction there. Angle 0 is the top; 90 on the positive side lands at (208, 60).
            foreach (int edge in FarAndNear)
                At(side * Sin(angle) * 208, 60 - Cos(angle) * 196, side * (angle - 90 + edge * 34), size, size,
                    () => Part(Smooth(Sharp(0, -78), (16, -44), Sharp(0, 0), (-16, -44)), edge > 0 ? 0x8FBF4Au : 0x6FA03Au, ink: 4.4, cast: .4));
        }

        public void Lost()
        {
            Under(() => Glow(0, 20, 320, Hex(0x1A0A2E).Fade(.6)));
            Part(Board(1.0, 20), Hex(0x8A8494));
            Part(Board(.82, 18), Hex(0x5A5470));
            At(0, 96, 0, .3, .3, () =>
            {
                var ghost = new Ghost(Figure) { Mood = Mood.Sly };
                ghost.Draw();
            });
            // The crack is drawn after the ghost and before the ribbon, so it runs over the one
            // and under the other.
            Line(Tone.Ink, 9, (14, -130), (-18, -66), (24, -20));
            Ribbon(Hex(0x6A6480));
        }

        void Ribbon(SKColor cloth)
        {
            // The darker tails start at 170, inside the band's edge at 216, and are drawn first so
            // that the band hides where they begin.
            foreach (int side in FarAndNear)
                Part(Smooth(Sharp(side * 170, 150), Sharp(side * 300, 146), Sharp(side * 262, 200), Sharp(side * 304, 252), Sharp(side * 170, 246)), cloth.Darker(.25));
            Part(Slab(8, (-216, 122), (216, 122), (216, 236), (-216, 236)), cloth, () =>
            {
                foreach (double y in new[] { 134.0, 222 }) Line(Tone.Gold, 4, (-208, y), (0, y + 3), (208, y));
            });
        }

        public void Crest()
        {
            Part(Board(.70), Metal(Gold));
            Part(Board(.61), Brick, () => Stroke(Board(.53), 4, Tone.Gold));
        }

        public void Marker()
        {
            Part(Oval(0, 0, 45), Metal(Gold), ink: 4, cast: .3);
            Part(Oval(0, 0, 38), Hex(0x4E367A), ink: 2, cast: .3);
        }

        /// <param name="tier">How many arrows are lit.</param>
        public void Speed(int tier)
        {
            for (int i = 0; i < 3; i++)
            {
                // The arrows stand at x -22, 3 and 28. Tier 2 lights the first two and leaves the
                // third dark.
                double x = (i - 1) * 25 + 3;
                // The u suffixes make the choice a uint. Without them it would be an int, which
                // does not convert to uint by itself as a single literal does.
                Part(Polygon((x - 13, -24), (x + 16, 0), (x - 13, 24)), i < tier ? 0xFFF3CEu : 0x1D5652u, ink: 3, cast: .2);
            }
        }

        /// <summary>Circles around the head of whoever lost.</summary>
        public void Dizzy() => Part(Star(0, 0, 27, 5, .5), Metal(0xFFE27A), ink: 4, cast: .3);

        /// <summary>
        /// An inner radius of .58 instead of the usual .52 makes the notches between the rays
        /// shallower.
        /// </summary>
        public void Crash() => Burst(0, 0, 330, 12, Hex(0xF79A2A), .58);
    }
}
