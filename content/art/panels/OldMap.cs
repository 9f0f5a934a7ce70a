using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>"oldmap": a faded chart that fills whatever a sheet of parchment leaves free. Here be serpents.</summary>
[Draws("oldmap")]
sealed class OldMap : RuledPainter
{
    const int Width = 1840, Height = 1090, PlacesWanted = 46;
    const double Thin = 2.6, Line = 3.2;

    static readonly SKColor faded = Hex(0xA8793E).Fade(.34), wash = Hex(0xA8793E).Fade(.12), trail = Hex(0xB5432F).Fade(.36);

    public override IEnumerable<string> Examples => ["oldmap"];

    public override SKSizeI Size(ArtName name) => new(Width, Height);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var pen = new Pen(canvas);
        var dice = new Dice("old map");
        var river = Strip(16, 52, (Width * .62, -20), (Width * .55, Height * .25), (Width * .64, Height * .5), (Width * .52, Height * .78), (Width * .56, Height + 30));
        pen.Fill(river, wash);
        pen.Stroke(river, Line, faded);
        for (var i = 0; i < PlacesWanted; i++)
        {
            double x = dice.Between(20, Width - 20), y = dice.Between(60, Height - 10), size = dice.Between(34, 62);
            if (river.Contains(x, y)) continue;
            if (i % 2 == 0) Mountain(pen, x, y, size);
            else Wood(pen, x, y, size);
        }
        pen.At(Width * .44, Height * .88, 0, 1.5, 1.5, () => Castle(pen));
        pen.At(Width * .28, Height * .42, 0, 1.2, 1.2, () => Serpent(pen));
        Trail(pen);
        Compass(pen, Width * .91, Height * .78, Height * .11);
    }

    static void Mountain(Pen pen, double x, double y, double size)
    {
        pen.Line(faded, Line, (x - size * .6, y), (x - size * .1, y - size * .9), (x + size * .1, y - size * .86), (x + size * .64, y));
        pen.Line(faded, Thin, (x + size * .04, y - size * .8), (x + size * .16, y - size * .46), (x + size * .04, y - size * .2));
    }

    static void Wood(Pen pen, double x, double y, double size)
    {
        for (var tree = 0; tree < 3; tree++)
        {
            var (left, ground) = (x + tree * size * .44, y - (tree & 1) * 9);
            pen.Stroke(Blob(left, ground - size * .42, size * .2, size * .26, tree, .08), Thin, faded);
            pen.Line(faded, Thin, (left, ground - size * .18), (left, ground));
        }
    }

    static void Castle(Pen pen)
    {
        foreach (var (x, height, width) in new[] { (-40d, 60d, 26d), (0, 92, 30), (40, 60, 26) })
        {
            pen.Stroke(Polygon(1, .6, (x - width / 2, 0), (x - width / 2, -height), (x + width / 2, -height), (x + width / 2, 0)), Thin, faded);
            pen.Stroke(Polygon(1, .6, (x - width * .7, -height), (x, -height - 30), (x + width * .7, -height)), Thin, faded);
        }
        pen.Line(faded, Thin, (0, -122), (0, -146), (20, -140), (0, -132));
    }

    static void Serpent(Pen pen)
    {
        for (var hump = 0; hump < 3; hump++)
            pen.Line(faded, Line, (hump * 46 - 20, 0), (hump * 46 - 6, -30 + hump * 6), (hump * 46 + 12, -30 + hump * 6), (hump * 46 + 24, 0));
        pen.Line(faded, Line, (-34, 0), (-44, -46), (-70, -52), (-82, -38), (-60, -36));
    }

    static void Trail(Pen pen)
    {
        using var path = Curve(false, (Width * .08, Height * .9), (Width * .22, Height * .62), (Width * .4, Height * .7), (Width * .56, Height * .42),
            (Width * .78, Height * .46), (Width * .9, Height * .16));
        using var dashes = SKPathEffect.CreateDash([18, 14], 0);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 6, StrokeCap = SKStrokeCap.Round, Color = trail, PathEffect = dashes };
        pen.Canvas.DrawPath(path, paint);
    }

    static void Compass(Pen pen, double x, double y, double radius)
    {
        for (var i = 0; i < 8; i++)
        {
            var (angle, length) = (i * Math.PI / 4, i % 2 == 0 ? radius : radius * .6);
            pen.Stroke(Polygon(1, 0, (x, y), Point(angle - .22, length * .3), Point(angle, length), Point(angle + .22, length * .3)), Thin, faded);
        }
        pen.Stroke(Blob(x, y, radius * .72, radius * .72, 1, .004, 14), Thin, faded);

        Corner Point(double angle, double distance) => (x + Math.Cos(angle) * distance, y + Math.Sin(angle) * distance);
    }
}
