using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The layers of a floor's card on the map: a hanging cage for its boss. All lie in one box, around its middle.</summary>
sealed class Cage(Pen pen) : Stagecraft(pen)
{
    public const int Width = 560, Height = 1000;

    const int Half = 244, Crown = -430, Shoulder = -250, Floor = 240, Base = 450;

    static readonly Material Bronze = Material.Metal(0xB8843C);

    static Shape Outline => Smooth(Sharp(-Half, Floor), Sharp(-Half, Shoulder), (-150, Crown + 46), (0, Crown), (150, Crown + 46), Sharp(Half, Shoulder),
        Sharp(Half, Floor));

    /// <summary>White, to be tinted: marks the floor on which the hero is.</summary>
    public void Halo() => Pen.Blur((Outline + RoundBox(-Half - 10, Shoulder - 70, Half * 2 + 20, Base - Shoulder + 60, 60)).Moved(0, 0, 0, 1.14, 1.07),
        SKColors.White.Fade(.7), 24);

    public void Back() => Fill(Outline, Pitch);

    /// <summary>The far bars and the straw, in a light of that colour.</summary>
    public void Inside(SKColor light) => Pen.Clip(Outline, () =>
    {
        Pen.Glow(0, 0, 640, light.Fade(.95), 1, SKBlendMode.SrcOver);
        for (int bar = -3; bar <= 3; bar++) Pen.Stroke(Bar(Figure.Sin(bar * 20) * Half * .96), 11, Pitch.Fade(.5));
        Plane(Disc(0, Floor - 14, Half + 10, 62), Rope.Shade(.6));
        for (int i = 0; i < 60; i++)
            At(Dice.Swing(Half), Floor - Dice.Between(0, 70), Dice.Swing(26), 1, () => Line(Dice.Pick(Yellow, Rope, Timber), 5, (-24, 0), (24, 0)));
    });

    /// <summary>The front of a cage whose floor has not been reached.</summary>
    public void Bars()
    {
        foreach (int bar in (int[])[-3, -2, -1, 1, 2, 3])
            Part(Tube((bar * 66 - Math.Sign(bar) * 20, Shoulder, 9), (bar * 66 - Math.Sign(bar) * 20, Floor + 10, 9)), Steel);
        Chain((-Half, 60), (0, 130));
        Chain((Half, 60), (0, 130));
        Pen.Thing(Things.Lock, 0, 150, 150);
    }

    /// <summary>All that is left of the bars once the floor is open.</summary>
    public void BrokenChain()
    {
        foreach (int side in Sides) Chain((side * Half, 60), (side * (Half - 30), 200));
    }

    /// <summary>The dome with the name board, and the base that carries the bar and the icons.</summary>
    public void Frame()
    {
        for (int rib = -2; rib <= 2; rib++) Cord(Bronze.Colour, 12, (rib * 10, Crown), (rib * 78, Crown + 50), (rib * Half / 2.0, Shoulder));
        Pen.Cord(Oval(0, Crown - 36, 26, 26).Path, 24, 14, Bronze.Colour);
        Part(Smooth(Sharp(-84, Crown + 24), (0, Crown - 18), Sharp(84, Crown + 24), (0, Crown + 34)), Bronze);
        foreach (int side in Sides) Part(Tube((side * Half, Shoulder, 15), (side * Half, Floor + 10, 15)), Bronze);
        Part(Poly((-70, Base - 10, 8), (70, Base - 10, 8), (0, Base + 44, 8)), Bronze);
        Pen.Cel(Poly((-Half - 12, Floor, 10), (Half + 12, Floor), (Half - 16, Base - 14, -16, 30), (16 - Half, Base - 14, 0, 30)), Wood, 6, 12);
        Part(Poly((-Half - 24, Floor - 10, 12), (Half + 24, Floor - 10), (Half + 24, Floor + 18, -12), (-Half - 24, Floor + 18)), Bronze);
        Pen.Cel(Box(-Half - 24, Shoulder - 84, Half + 24, Shoulder + 26, 20), Timber.Darker(.12), 6, 10);
        foreach (int side in Sides) Bit(Disc(side * (Half + 2), Shoulder - 28, 10), Brass);
    }

    /// <summary>From one cage to the next.</summary>
    public void Link() => Chain((-70, 0), (70, 0), 35);

    public void Hanger() => Chain((0, -100), (0, 100), 40);

    static SKPath Bar(double x) => Curve(false, (x * .1, Crown), (x * .7, Crown + 70), (x, Shoulder), (x, Floor));
}
