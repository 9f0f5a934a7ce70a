using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Windows and doors. Their place is given on the face, their size in pixels.</summary>
public static class Openings
{
    static readonly SKColor LampLight = Hex(0xFFC95A), Frame = Hex(0x8A5A31), Sill = Hex(0x9A6A3C), DoorStone = Hex(0xB9A88C), Iron = Hex(0x2E2A33);

    /// <param name="lit">The colour of light behind the panes; by night every window has some.</param>
    public static void Window(this Pen pen, Surface face, double u, double v, double width, double height, bool arched = true, bool flowers = false, SKColor? lit = null)
    {
        var hole = new Hole(face, u, v, width, height);
        pen.Cel(hole.Outline(8, .75, arched, true), face.Tint(Frame), 4, 3, false);
        var panes = hole.Outline(0, .75, arched, true);
        bool isLit = pen.Light.IsNight || lit != null;
        if (isLit) pen.LitPanes(panes, lit ?? LampLight);
        else
        {
            pen.GradientDown(panes, Hex(0x24375A), Hex(0x3F6F8F), Hex(0x8FC3C9));
            var b = panes.Bounds;
            pen.Clip(panes, () => pen.Fill(Polygon(3, 0, (b.Left + b.Width * .1, b.Bottom), (b.Left + b.Width * .55, b.Top), (b.Left + b.Width * .85, b.Top), (b.Left + b.Width * .4, b.Bottom)),
                SKColors.White.Fade(.28)));
        }
        pen.Stroke(panes, 2.6, Ink.Fade(.8));
        var bars = pen.Light.IsNight ? Hex(0x4A2A18) : Hex(0x6B4425);
        pen.StrokeUnlit(Curve(false, face[u, v], face[u, v + hole.High * .98]), 4.2, bars);
        pen.StrokeUnlit(Curve(false, face[u - hole.Half, v + hole.High * .52], face[u + hole.Half, v + hole.High * .52]), 4.2, bars);
        pen.Cel(face.Region(u - hole.Half - hole.Across(12), v - hole.Up(13), u + hole.Half + hole.Across(12), v - hole.Up(3), 1, 4), face.Tint(Sill), 3.4, 3, false);
        if (flowers) pen.FlowerBox(face[u, v - hole.Up(8)], width * 1.15, face.Seed + (int)(u * 100));
        if (isLit) pen.Glow(panes.MiddleX, panes.MiddleY, Math.Max(panes.Bounds.Width, panes.Bounds.Height) * 1.5, (lit ?? LampLight).Fade(.42));
    }

    static void LitPanes(this Pen pen, Shape panes, SKColor light)
    {
        var bounds = panes.Bounds;
        using var shader = SKShader.CreateRadialGradient(new SKPoint(bounds.MidX, bounds.Bottom), Math.Max(bounds.Width, bounds.Height) * 1.1f,
            [Hex(0xFFF3B8), light, light.Mix(Hex(0xC2571E), .55)], null, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        pen.Canvas.DrawPath(panes.Path, paint);
    }

    public static void FlowerBox(this Pen pen, SKPoint place, double width, int seed)
    {
        double x = place.X, y = place.Y;
        pen.Cel(Polygon(seed, 1, (x - width / 2, y - 4), (x + width / 2, y - 4), (x + width * .44, y + 18), (x - width * .44, y + 18)), Hex(0xA4552C), 3.4, 4, false);
        pen.Cel(Puff(x, y - 7, width * .52, 12, seed, 9, .8), pen.Light.HasSnow ? Hex(0xF4F8FF) : Hex(0x5E9636), 3, 4, false);
        if (pen.Light.HasSnow) return;
        var dice = new Dice(seed);
        for (int i = 0; i < 7; i++)
        {
            double flowerX = x + (i - 3) * width * .145;
            double flowerY = y - 9 + dice.Swing(6);
            pen.Dot(flowerX, flowerY, 5.2, 5.2, dice.Pick(Hex(0xE9573F), Hex(0xF7D24A), Hex(0xF3E9F5), Hex(0xD65C9A)));
            pen.Dot(flowerX - 1, flowerY - 1, 1.8, 1.8, Hex(0xFFF3C0));
        }
    }

    public static void Door(this Pen pen, Surface face, double u, double width, double height, SKColor? colour = null, bool arched = true)
    {
        var hole = new Hole(face, u, 0, width, height);
        var tone = face.Tint(colour ?? Hex(0x7C4A26));
        pen.Cel(hole.Outline(13, .8, arched, false), face.Tint(DoorStone), 4.5, 5, false);
        var door = hole.Outline(0, .8, arched, false);
        pen.Ink(door, 3);
        pen.Gradient(door, face[u, hole.High], face[u, 0], tone.Shade(.9), tone, tone.Light(.5));
        pen.Clip(door, () =>
        {
            for (int i = -1; i <= 1; i++) pen.Stroke(Curve(false, face[u + i * hole.Half * .5, 0], face[u + i * hole.Half * .5, hole.High]), 3, Ink.Fade(.7));
            pen.Band(door, 6, 9, Hex(0x1E1024).Fade(.5));
        });
        foreach (double rise in (ReadOnlySpan<double>)[.25, .68])
        {
            var hinge = face[u - hole.Half * .98, hole.High * rise];
            var tip = face[u + hole.Half * .3, hole.High * rise];
            pen.Fill(Strip(9, 3, hinge, hinge.Toward(tip, .5), tip), Iron);
        }
        var knob = face[u + hole.Half * .62, hole.High * .45];
        pen.Dot(knob.X + 1, knob.Y + 1.5, 7, 7, Ink);
        pen.Dot(knob.X, knob.Y, 5, 5, Gold);
        pen.Dot(knob.X - 1.5, knob.Y - 1.5, 1.8, 1.8, Hex(0xFFF5C8));
        if (pen.Light.OpensDoors) pen.OpenDoor(door);
        var left = face[u - hole.Half - hole.Across(20), 0];
        var right = face[u + hole.Half + hole.Across(20), 0];
        pen.Cel(Polygon(face.Seed + 8, 1, (left.X, left.Y - 4), (right.X, right.Y - 4), (right.X + 4, right.Y + 13), (left.X - 4, left.Y + 13)), face.Tint(DoorStone), 4, 5, false);
    }

    static void OpenDoor(this Pen pen, Shape door)
    {
        pen.LitPanes(door, LampLight);
        pen.Glow(door.MiddleX, door.MiddleY, door.Bounds.Height * 1.1, LampLight.Fade(.45));
    }

    /// <summary>Translates pixels into the face's own measures around one place.</summary>
    readonly struct Hole(Surface face, double u, double v, double width, double height)
    {
        const double Probe = .02;

        readonly double _perU = face.Distance(u, v, u + Probe, v) / Probe, _perV = face.Distance(u, v, u, v + Probe) / Probe;

        public double Half => width / _perU / 2;
        public double High => height / _perV;
        public double Across(double pixels) => pixels / _perU;
        public double Up(double pixels) => pixels / _perV;

        /// <param name="margin">Pixels around the opening.</param>
        /// <param name="round">How high the arch is for its width.</param>
        /// <param name="all">The margin goes below the opening too.</param>
        public Shape Outline(double margin, double round, bool arched, bool all)
        {
            const int ArchSteps = 6;
            double half = Half + Across(margin);
            double foot = all ? v - Up(margin) : v;
            double top = v + High + Up(margin);
            var corners = new List<Corner> { face[u - half, foot], face[u + half, foot] };
            if (!arched) corners.AddRange([face[u + half, top], face[u - half, top]]);
            for (int i = 0; arched && i <= ArchSteps; i++)
            {
                double angle = Math.PI * i / ArchSteps;
                var point = face[u + Math.Cos(angle) * half, top - half * _perU / _perV * round * (1 - Math.Sin(angle))];
                corners.Add((point.X, point.Y, 0, 30));
            }
            return Polygon(face.Seed + (int)(u * 91 + v * 57), 1.2, [.. corners]);
        }
    }
}
