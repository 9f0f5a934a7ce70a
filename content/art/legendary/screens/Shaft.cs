/*
 * Paints the shaft as a masonry back wall with rows of niches stacked on it from top to bottom.
 * Paint lays the wall, then calls Gallery once per storey; Gallery places eleven niches and a
 * ledge, and Niche calls Spectator where a bay is taken. The lighting comes last, over the
 * finished picture. Positions in Paint are measured from the middle of the scene.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The round shaft behind the floor map: gallery under gallery, and spectators in the dark.</summary>
sealed class Shaft(Pen pen) : Stagecraft(pen)
{
    public const int Width = 2280, Height = 1836;

    const int Radius = 1240, Storey = 400;

    static readonly SKColor Masonry = Hex(0x6C7898), Depth = Hex(0x50E0D0);

    public void Paint()
    {
        var scene = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        Pen.Box(scene.Left, scene.Top, Width, Height, Masonry.Shade(.5));
        Courses(scene, 120, 58, Masonry, .6);
        // Runs at -620, -220, 180, 580 and 980; the limit lies a storey past the bottom edge at
        // 918 because niches stand up from their y.
        for (int y = -620; y < Height / 2 + Storey; y += Storey) Gallery(y);
        Pen.GradientDown(RoundBox(scene.Left, 100, Width, Height / 2, 0), Depth.Fade(0), Depth.Fade(.6));
        Illuminate(scene, Hex(0x585088), light =>
        {
            light.Glow(0, 700, 1500, Hex(0x70C0A0), .7);
            light.Glow(0, -300, 1000, Hex(0x806040));
        });
    }

    /// <summary>The galleries below the eye bend down toward the sides, those above it up.</summary>
    static double Bend(double x, double y) => y + x * x / Radius / Radius * (y + 500) * .3;

    void Gallery(int y)
    {
        for (int bay = -5; bay <= 5; bay++)
        {
            // Equal turns of 14 degrees on a round wall: bay 5 lands at about 1165 and is narrowed
            // to .67, while bay 0 keeps its full width.
            double x = Figure.Sin(bay * 14) * Radius;
            bool isTaken = y < 400 && Math.Abs(bay) != 1;
            bool isLit = isTaken && bay % 2 == 0 && bay != 0;
            Pen.At(x, Bend(x, y), 0, .5 + Figure.Cos(bay * 14) / 2, 1, () => Niche(isLit, isTaken));
        }
        Knot[] edge = [.. Enumerable.Range(-4, 9).Select(i => new Knot(i * 300, Bend(i * 300, y) + 14))];
        // Painted after the niches, so that shadow and ledge cover their feet.
        Fill(Strip(70, 70, edge).Moved(0, 40), Pitch.Fade(.35));
        Pen.Cel(Strip(46, 46, edge), Masonry.Lighter(.15), 5, 9);
    }

    void Spectator()
    {
        double top = Dice.Between(-190, -150);
        var fur = Dice.Pick(Violet, Teal, Green, Brick).Darker(.2);
        foreach (int side in Sides) Bit(Tube((side * 40, top + 30, 15), (side * 66, top - 2, 10), (side * 58, top - 34, 2)), Bone);
        Part(Disc(0, 0, 66, -top - 90), fur.Darker(.15));
        Part(Disc(0, top + 72, 76, 64), fur);
        Eyes(0, top + 58, 20, (Dice.Swing(1), 0), Dice.Between(0, .45), fur, Dice.Swing(22));
        Mouth(Disc(0, top + 106, Dice.Between(14, 34), 13), 3);
    }

    void Niche(bool isLit, bool isTaken)
    {
        var arch = new Arch(84, 270);
        Pen.Cel(arch.Outline(24), Masonry.Lighter(.12), 4, 8);
        Plane(arch.Outline(), isLit ? Orange : Pitch, () =>
        {
            if (isLit) Pen.Glow(0, -60, 200, Yellow);
            if (isTaken) Spectator();
        });
        if (isLit) Lamp(0, -130, 190, Lamplight);
    }
}
