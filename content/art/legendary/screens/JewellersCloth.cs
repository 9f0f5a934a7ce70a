/*
 * Paints the cloth from back to front: shadow, fringe, velvet with its folds and gold borders,
 * then the two tools over its ends.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A velvet cloth for three gems of fate, with the jeweller's tools at its ends. The origin is its middle.</summary>
sealed class JewellersCloth(Pen pen) : Stagecraft(pen)
{
    static readonly SKColor Velvet = Hex(0x3C2C7C);

    public void Paint()
    {
        var cloth = Poly((-610, -220, 8), (610, -220, 10), (690, 196, 8), (-690, 196, 10));
        Pen.Blur(cloth.Moved(8, 24), Pitch.Fade(.6), 10);
        // Starts at 170, above the hem at 196, so that the cloth painted next hides the upper
        // ends; the 1.02 spreads the fringe outwards.
        for (int x = -680; x <= 680; x += 20) Cord(Gold, 6, (x, 170), (x * 1.02 + Dice.Swing(5), 238));
        Plane(cloth, Velvet, () =>
        {
            Pen.Glow(0, -10, 700, Violet.Fade(.6), .4);
            foreach (int side in Sides)
                foreach (int end in Sides) Pen.Blur(Brush(30, (side * 660, end * 190), (side * 500, end * 130), (side * 300, end * 120)), Pitch.Fade(.4), 9);
            // Squeezed more in height than in width, so that the margin comes out alike, about 28
            // at the lower corners and 26 at the top.
            Pen.Stroke(cloth.Moved(0, 0, 0, .96, .88), 8, Gold);
            Pen.Stroke(cloth.Moved(0, 0, 0, .935, .8), 3, Gold.Fade(.7));
        });
        At(-640, -110, 8, .72, Loupe);
        At(650, 10, -16, .9, Tweezers);
    }

    void Loupe()
    {
        Part(Tube((0, 100, 17), (0, 270, 24)), Glossy(Pitch.Lighter(.2)));
        Part(Disc(0, 0, 116), Brass);
        Vessel(Disc(0, 0, 92), Glass.Darker(.2), () => Pen.Thing(Things.Gem, 10, 10, 130));
    }

    void Tweezers()
    {
        foreach (int side in Sides) Part(Tube((0, 170, 12), (side * 26, 0, 13), (side * 16, -150, 4)), Steel);
        Bit(Spiked(0, -150, 24, 3, .8), Glossy(Red));
    }
}
