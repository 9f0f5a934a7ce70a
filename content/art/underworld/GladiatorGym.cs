/*
 * Draws a boxing ring from back to front: far ropes, floor, corner posts, then the dummy, the
 * goblin laid out beside it and the shouting imp. One local, half, carries the ring's half width,
 * and what is fixed to the ring's edges is placed by it, while the dummy and the goblin keep their
 * places.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A ring in which the dummy is leading on points.</summary>
sealed class GladiatorGym(Pen pen, int level) : Lair(pen, level)
{
    const int RopesFrom = 4, WeightsFrom = 7, CupFrom = 12;

    public override void Draw()
    {
        double half = Grown(120, 176);
        Shadow(0, half + 70);
        foreach (int y in Level >= RopesFrom ? new[] { -76, -112 } : []) Pen.Cord(10, 5.5, Linen, (-half + 10, y), (0, y + 8), (half - 10, y));
        Block(-half, -36, half, 4, Royal);
        Block(-half - 6, -46, half + 6, -30, Straw.Light(.6));
        // Five stars are spread by share of the ring, not by fixed steps: at half = 120 the
        // outermost sit at about 91 on either side.
        for (int i = -2; i <= 2; i++) Pen.At(i * half * .38, -12, () => Pen.Star(11, Linen, 2));
        foreach (int side in Sides) Block(side * (half - 12) - 10, -134, side * (half - 12) + 10, -42, Scarlet, 9);
        Dummy(44);
        // The goblin is drawn at the origin of a turned frame, so the turn of -32 tips the whole
        // figure and not just its place.
        Pen.At(-62, -56, -32, 1, 1, () => (Manikin.Goblin with { IsAsleep = true, IsShouting = true, Front = (-30, -56), Back = (30, -20) }).Draw(Pen,
            0, 0, 1.15, true));
        for (int i = 0; i < 3; i++) Pen.At(-140 + i * 30, -158 - i % 2 * 16, () => Pen.Star(10, Gold, 2.4));
        (Manikin.Imp with { Hat = Headgear.Crest, Coat = Copper, Tie = null, IsShouting = true, Front = (-32, -58) }).Draw(Pen, half + 58, 12, 1.4);
        if (Level >= WeightsFrom) Barbell(-half - 50);
        if (Level >= CupFrom) Pen.Thing(Things.Trophy, half - 12, -160, 62);
    }

    void Dummy(double x)
    {
        Pole(13, Timber, (x, -42), (x, -170));
        Pole(11, Timber, (x - 76, -122), (x, -136), (x + 50, -190));
        Cel(Blob(x, -112, 32, 42), Straw);
        Cel(Blob(x, -176, 27, 25), Hemp);
        foreach (int side in Sides) Pen.Dot(x + side * 10 - 4, -181, 4, 4, Ink);
        Pen.Line(3.4, (x - 17, -169), (x - 3, -162), (x + 12, -171));
        // The gloves come after the arms because they cover the arm ends at x - 76 and x + 50.
        Ball(x - 84, -120, 21, Scarlet);
        Ball(x + 56, -198, 21, Scarlet);
    }

    void Barbell(double x)
    {
        Pole(7, Steel, (x - 18, -16), (x + 28, -124));
        Pen.Thing(Things.Skull, x - 20, -16, 56, 20);
        Pen.Thing(Things.Skull, x + 30, -128, 56, 20);
    }
}
