/*
 * Paints the loose pieces of a stage: curtains at the sides, a closed cloth, a valance, a podium
 * with its ring of light, a halo, a footlight and a rack of gear. The constructor registers them
 * with their sizes, and a layout puts them together. The ring has the size of the podium and
 * shares its centre and radius, so both belong at the same position.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What stands and hangs on the stage of the class choice, in pieces that each layout places itself. Ring and halo are white, to be tinted.</summary>
[Draws("stage")]
sealed class StageThings : ListedPainter
{
    const int CurtainWidth = 300, CurtainHeight = 1100, ClothWidth = 1180, Swag = 284, ValanceHeight = 150, PodiumWidth = 700, PodiumHeight = 230;
    const double PodiumRadius = 330, PodiumTop = 86;

    static readonly SKColor Velvet = Hex(0xA8323A);

    public StageThings()
    {
        SKSizeI curtain = new(CurtainWidth, CurtainHeight);
        SKSizeI podium = new(PodiumWidth, PodiumHeight);
        var folds = new SKRect(60, 0, 60, 50);
        // Each side curtain runs 6 past its outer edge, the left one from -6 and the right one to
        // 306, and the margin keeps that strip visible. The two calls mirror each other and should
        // change together.
        Add("curtain/left", curtain, pen => pen.Curtain(-6, CurtainWidth, 0, CurtainHeight, -1, Velvet), overflow: folds);
        Add("curtain/right", curtain, pen => pen.Curtain(0, CurtainWidth + 6, 0, CurtainHeight, 1, Velvet), overflow: folds);
        Add("cloth", new(ClothWidth, CurtainHeight), Cloth);
        AddFamily("valance/#", [8], name => Valance(name.Number(2)));
        Add("podium", podium, pen => pen.Podium(PodiumWidth / 2.0, PodiumTop, PodiumRadius));
        Add("ring", podium, Ring);
        Add("halo", new(256, 256), Halo);
        Add("footlight", new(100, 90), pen => pen.Footlight(50, 72, 1.1), overflow: new(80, 80, 80, 60));
        Add("pegs", new(240, 320), Pegs);
    }

    /// <summary>
    /// The number in the name is the count of swags, and the width follows from it: 8 swags of 284
    /// make 2272.
    /// </summary>
    static Painting Valance(int swags) =>
        new(new(swags * Swag, ValanceHeight), pen => pen.Valance(0, swags * Swag, 8, ValanceHeight - 26, swags, Velvet.Light(.1)), Overflow: new(0, 0, 0, 40));

    /// <summary>A closed curtain, drawn aside when the screen opens.</summary>
    static void Cloth(Pen pen)
    {
        const int Folds = 17;
        double width = ClothWidth / (double)Folds;
        for (int i = 0; i < Folds; i++)
        {
            // The arguments of Dice.At are fixed numbers and the fold, so the tone depends on
            // nothing but the fold's place.
            var tone = Velvet.Times(.84 + .26 * Dice.At(3, i));
            double left = i * width;
            // A fold is about 69.4 wide and is painted 1 wider, so that no slit shows between
            // neighbours; the next fold covers the excess.
            pen.Gradient(RoundBox(left, 0, width + 1, CurtainHeight, 0), new SKPoint((float)left, 0), new SKPoint((float)(left + width), 0), tone.Shade(1.5), tone.Light(.5), tone, tone.Shade(1.25));
            // The first fold has no line, since its left side is the edge of the cloth.
            if (i > 0) pen.Line(Ink.Fade(.55), 4, (left, 0), (left + Dice.SwingAt(5, i) * 4, CurtainHeight / 2.0), (left, CurtainHeight));
        }
        pen.GradientDown(RoundBox(0, 0, ClothWidth, CurtainHeight, 0), Hex(0x20060E).Fade(.5), Hex(0x20060E).Fade(0), Hex(0x20060E).Fade(.35));
        // The hem is built up from the back: the gold leaves 4 of the dark gold free above and 10
        // below, the thin strips cross both, and the ink then covers the lowest 5.
        pen.Box(0, CurtainHeight - 34, ClothWidth, 34, DarkGold);
        pen.Box(0, CurtainHeight - 30, ClothWidth, 20, Gold);
        for (double x = 6.0; x < ClothWidth; x += 13) pen.Box(x, CurtainHeight - 34, 3, 34, Hex(0x8A5510));
        pen.Box(0, CurtainHeight - 5, ClothWidth, 5, Ink);
    }

    /// <summary>Light in the colour of the class, lying on the platform.</summary>
    static void Ring(Pen pen)
    {
        const double Flat = .235;
        double x = PodiumWidth / 2.0;
        // Flat presses the round glow into an ellipse, to lie on the podium as seen from the side.
        // The line after it is flattened by its own radii, about 284 by 63.
        pen.Glow(x, PodiumTop, PodiumRadius * .98, SKColors.White.Fade(.55), Flat, SKBlendMode.SrcOver);
        pen.Stroke(Blob(x, PodiumTop, PodiumRadius * .86, PodiumRadius * .19, 1, .003, 16), 13, SKColors.White);
    }

    /// <summary>Around the sign of the chosen class.</summary>
    static void Halo(Pen pen)
    {
        // The glow ends exactly at the edges of the picture of 256, so a larger radius would be
        // cut off.
        pen.Glow(128, 128, 128, SKColors.White.Fade(.9), blend: SKBlendMode.SrcOver);
        pen.Stroke(Blob(128, 128, 86, 86, 1, .004, 14), 11, SKColors.White);
    }

    /// <summary>Somebody's gear, waiting for its owner to finish choosing.</summary>
    static void Pegs(Pen pen)
    {
        pen.Cel(Polygon(3, 1, (6, 84, 0, 6), (234, 82, 0, 6), (234, 118, 0, 6), (6, 120, 0, 6)), Hex(0x9A6536), 4.6, 6);
        // The strap is drawn dark and wide, then lighter and narrower on the same points. The bag
        // comes later and hides its lower end.
        pen.Line(8, (52, 102), (54, 180));
        pen.Line(Hex(0xC98B4B), 3.6, (52, 102), (54, 180));
        foreach (double x in (double[])[52, 184]) pen.Cel(Blob(x, 102, 12, 12, 1, .02), Hex(0xC9955A), 4, 4);
        pen.Thing(Things.Bag, 62, 232, 124, 4);
        pen.Thing(Things.Sword, 180, 232, 170, 138);
        pen.Thing(Things.Helmet, 110, 44, 106, -4);
    }
}
