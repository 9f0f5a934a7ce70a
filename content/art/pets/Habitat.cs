using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Where the wild pets live. Each landmark frames the middle, where a pet sits, in a colour that its element's pets stand out against;
/// the middle square works alone as the view from the boarding house. Whoever fights here stands at 1110, a quarter of the width from each edge:
/// what rises from the ground below that would stand before him.
/// </summary>
abstract class Habitat(string element) : Place
{
    protected const double Width = 2560, Height = 1440, Middle = Width / 2, Beyond = 480;

    protected static readonly SKColor Cream = Hex(0xFFF6DE);

    public override IEnumerable<string> Names => [$"pets/{element}"];

    public override SKSizeI Size => new((int)Width, (int)Height);

    public override SKRect Further => new((float)Beyond, (float)Beyond, (float)Beyond, (float)Beyond);

    public sealed override void Draw(Pen pen, string name)
    {
        var view = pen.Canvas.LocalClipBounds;
        var inside = SKRect.Inflate(new(0, 0, (float)Width, (float)Height), (float)Beyond / 2, (float)Beyond / 2);
        Draw(pen, isWide: !inside.Contains(view));
    }

    /// <param name="pen">Draws it.</param>
    /// <param name="isWide">With what lies beyond the edges, where nothing draws the eye.</param>
    protected abstract void Draw(Pen pen, bool isWide);

    /// <summary>From the upper edge to the lower one, and beyond them in their colours.</summary>
    protected static void Air(Pen pen, params SKColor[] colours) =>
        pen.Gradient(RoundBox(-Beyond, -Beyond, Width + Beyond * 2, Height + Beyond * 2, 0), SKPoint.Empty, new Knot(0, Height), colours);

    /// <summary>Where a ridge across the picture goes on beyond its edges.</summary>
    protected static void LandBeyond(Pen pen, double y, double height, int seed, double length, params SKColor[] colours)
    {
        const double Foot = Height + 20;
        double step = length * .25;
        var knots = new List<Knot> { Sharp(-Beyond - step * 2, Height + Beyond) };
        for (double x = -60 - Math.Ceiling(Beyond / step) * step; x < Width + Beyond + step; x += step)
            knots.Add((x + step / 2, y - (Roll(seed, x, length) + Roll(seed, x + step, length)) / 2 * height));
        knots.Add(Sharp(Width + Beyond + step * 2, Height + Beyond));
        var land = Smooth([.. knots]);
        pen.Gradient(land, new Knot(0, Ridge(Width, y, height, seed, length, Foot).Bounds.Top), new Knot(0, Foot), colours);
        if (colours.Length < 3) return;
        pen.Clip(land, () =>
        {
            for (int i = 0; i < 150; i++)
            {
                double depth = Dice.At(seed, i);
                pen.Fill(Blob((Width + Beyond * 2) * Dice.At(seed + 1, i) - Beyond, y + 20 + depth * (Height + Beyond - y), 70 + depth * 160, 10 + depth * 24, i, .18),
                    colours[i % 2].Fade(.16));
            }
        });
    }

    protected static void Motes(Pen pen, int count, double size, SKColor colour, bool isWide)
    {
        if (isWide)
            foreach (var (x, y) in ((double, double)[])[(-Width, 0), (Width, 0), (0, -Height * .8)]) pen.At(x, y, () => Motes(pen, count, size, colour, isWide: false));
        for (int i = 0; i < count; i++)
        {
            double radius = size * (.4 + Dice.At(3, i));
            pen.Dot(Dice.At(1, i) * Width, Dice.At(2, i) * Height * .8, radius, radius, colour.Fade(.35 + .6 * Dice.At(4, i)));
        }
    }

    /// <summary>Draws the same to the left and, mirrored, to the right of the middle.</summary>
    protected static void BothSides(Pen pen, Action<int> draw)
    {
        foreach (int side in Sides) pen.At(Middle, 0, 0, side, 1, () => draw(side));
    }

    protected static void Toadstool(Pen pen, double x, double foot, double size, SKColor cap) => pen.Sized(x, foot, size, () =>
    {
        pen.GroundShadow(10, 0, 70, 14, .6);
        pen.Cel(Smooth(Sharp(-24, 0), (-14, -50), Sharp(-16, -104), Sharp(18, -104), (16, -50), Sharp(28, 0), (0, 6)), Cream, 3.4);
        pen.Cel(Smooth((-84, -96), (-52, -150), (4, -168), (58, -146), (86, -92), (0, -88)), cap, 3.4);
        foreach (var (spotX, y, radius) in new[] { (-44, -122, 13), (2, -144, 15), (46, -116, 11) }) pen.Dot(spotX, y, radius, radius * .7, Cream);
    });
}
