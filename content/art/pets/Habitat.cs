using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// Where the wild pets live. Each landmark frames the middle, where a pet sits, in a colour that its element's pets stand out against;
/// the middle square works alone as the view from the boarding house.
/// </summary>
abstract class Habitat(string element) : Place
{
    protected const double Width = 2560, Height = 1440, Middle = Width / 2;

    protected static readonly SKColor Cream = Hex(0xFFF6DE);
    protected static Shape Whole => RoundBox(0, 0, Width, Height, 0);

    public override IEnumerable<string> Names => [$"pets/{element}"];

    public override SKSizeI Size => new((int)Width, (int)Height);

    protected static void Motes(Pen pen, int count, double size, SKColor colour)
    {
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
