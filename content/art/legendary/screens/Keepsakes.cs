/*
 * Draws the bottle, gravestone, guest book, paper slip and tumbleweed as separate pictures that a
 * caller puts in place. The bottle comes in layers over the same Flask outline: BottleBack for
 * behind, BottledLife for the contents and Bottle for the glass in front, so a change to the
 * outline moves all three together. The guest book gets its sheets from Page, which shapes them
 * with Leaf.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The large single things of the screens between two runs. Everything is drawn around the origin.</summary>
sealed class Keepsakes(Pen pen) : Stagecraft(pen)
{
    static readonly SKColor Life = Hex(0xE8324E), Granite = Hex(0x9C9CB0), Soil = Hex(0x5E4030), Binding = Hex(0x8A2E34), Paper = Hex(0xF6EACB);

    static Shape Flask => Smooth(Sharp(-66, -330), Sharp(66, -330), (74, -230), (190, -110), (224, 110), (190, 310), Sharp(130, 370), Sharp(-130, 370), (-190, 310), (-224, 110),
        (-190, -110), (-74, -230));

    /// <summary>Empty and see-through, with a funnel for the drops and a mark for each fifth.</summary>
    public void Bottle()
    {
        var glass = Flask;
        Fill(glass, Glass.Fade(.16));
        Pen.Clip(glass, () =>
        {
            Pen.Uncovered(glass, -34, -14, Pitch.Fade(.25));
            // Half of the 30 falls outside the clip, so a rim of 15 is left inside the glass.
            Pen.Stroke(glass, 30, Glass.Fade(.6));
            Line(White.Fade(.75), 26, (-164, 150), (-164, 0), (-100, -130));
            Dot(-154, 206, 12, White.Fade(.75));
        });
        // The steps of 122 are a fifth of the 610 that BottledLife is high, so the first mark lies
        // near 246, where a fifth would reach 248. fifth / 4 is an integer division: 0 up to the
        // third mark and 1 at the fourth, which ends 14 further in.
        for (int fifth = 1; fifth < 5; fifth++) Line(White.Fade(.85), 8, (96, 368 - fifth * 122), (130, 366 - fifth * 122), (164 - fifth / 4 * 14, 358 - fifth * 122));
        Pen.Stroke(glass, 8, Ink);
        Part(Taper(-392, 124, -326, 50), Brass);
        Part(Box(-88, -332, 88, -292, 16), Brass);
        Part(Box(-166, 356, 166, 392, 14), Brass);
        Cord(Rope, 5, (70, -290), (124, -264), (140, -230));
        At(156, -196, -16, 1, () => Part(Box(-44, -46, 44, 46), Paper, () => Pen.Thing(Things.Heart, 0, 2, 68)));
    }

    /// <summary>Frosted, so that the scene behind it does not look like contents.</summary>
    public void BottleBack() => Pen.GradientDown(Flask, Glass.Darker(.15).Fade(.9), Slate.Lighter(.15).Fade(.92));

    /// <summary>
    /// Stops at -240, so the neck stays empty; the flask's outline trims the box, and the bubbles
    /// near the narrow shoulders.
    /// </summary>
    public void BottledLife() => Pen.Clip(Flask & RoundBox(-240, -240, 480, 610, 0), () =>
    {
        Pen.GradientDown(RoundBox(-240, -240, 480, 610, 0), Life.Lighter(.25), Life, Life.Darker(.3));
        Pen.Glow(-20, 150, 240, Orange.Fade(.4));
        for (int i = 0; i < 22; i++)
        {
            double x = Dice.Swing(170);
            double y = Dice.Between(-200, 340);
            // Rolled once and used for both radii, or the bubbles would turn into ovals.
            double radius = Dice.Between(5, 17);
            Pen.Stroke(Oval(x, y, radius, radius), 3.5, White.Fade(.5));
        }
    });

    public void Drop() => Bit(Smooth(Sharp(0, -34), (22, 10), (0, 34), (-22, 10)), Glossy(Life));

    /// <summary>Its face is left blank for the inscription.</summary>
    public void Gravestone()
    {
        At(0, 350, -1.5, 1, () =>
        {
            var stone = new Arch(300, 720).Outline();
            // The same stone 26 to the right, painted first so that only a strip of it shows, as
            // the thickness.
            Pen.Cel(stone.Moved(26, 0), Granite.Shade(1.3), 7);
            Pen.Cel(stone, Granite, 7, 22);
            Pen.Stroke(new Arch(262, 650).Outline().Moved(0, -34), 6, Granite.Shade(1.2));
            Pen.Clip(stone, () =>
            {
                Line(5, Sharp(220, -640), Sharp(186, -590), Sharp(214, -560), Sharp(190, -520));
                Fill(Drips(-310, -730, -110, -620, 80, 44), Green.Darker(.15));
            });
            foreach (int side in Sides) Part(Smooth(Sharp(side * 40, -660), (side * 120, -716), Sharp(side * 190, -716), (side * 150, -660), (side * 90, -630)), Granite.Lighter(.3));
            Pen.Thing(Things.Skull, 0, -680, 160);
        });
        // Comes after the stone to bury its foot, which stands at 350 while the mound rises to
        // about 316.
        Pen.Cel(Smooth(Sharp(-368, 416), (-280, 330), (0, 316), (280, 330), Sharp(368, 416)), Soil, 6, 16);
        foreach (var (x, y, half) in new[] { (-320, 400, 50), (-120, 404, 64), (110, 400, 56), (326, 404, 42) }) Part(Puff(x, y, half, 20, x), Green.Darker(.2));
        foreach (var (x, petals) in new[] { (-136, White), (-96, Yellow), (120, Pink) }) Bit(Puff(x, 382, 13, 13, 1, 5, .6), petals);
        Pen.Thing(Things.Helmet, 250, 344, 150, 24);
        Pen.Candle(-262, 392, 2.2, 90);
    }

    /// <summary>Open at two blank pages.</summary>
    public void GuestBook()
    {
        Pen.Cel(Box(-742, -452, 742, 476, 30), Binding, 7, 14);
        foreach (int side in Sides)
        {
            foreach (int end in Sides) Part(Poly((side * 744, 12 + end * 466), (side * 640, 12 + end * 466), (side * 744, 12 + end * 362)), Brass);
            // Counts down so that the top sheet is painted last; the lower ones stick out by 10
            // and 20 and are darker.
            for (int leaf = 2; leaf >= 0; leaf--) Page(side, leaf * 10, Paper.Shade(leaf * .35));
            Pen.Gradient(Leaf(side, 0), new(0, 0), new(side * 110, 0), Wood.Fade(.45), Wood.Fade(0));
        }
        Pen.Stroke(Oval(590, 330, 62, 58), 9, Timber.Fade(.16));
        foreach (var (x, y, size) in new[] { (644, -400, 20), (608, -420, 8), (664, -364, 6) }) Fill(Blob(x, y, size, size * .8, x, .3), Night.Fade(.55));
        Part(Poly((-4, 380), (34, 380), (52, 496), (28, 476), (8, 498)), Violet);
    }

    /// <summary>A sheet that stretches.</summary>
    public void Slip(double half)
    {
        // half is half the side: at 100 the sheet runs from -92 for 184, which leaves 8 free
        // around it. The border below needs a half of more than 22 to have a width.
        Pen.Cel(RoundBox(8 - half, 8 - half, half * 2 - 16, half * 2 - 16, 22), Paper, 5, 5);
        Pen.Stroke(RoundBox(22 - half, 22 - half, half * 2 - 44, half * 2 - 44, 12), 3, DarkGold.Fade(.7));
    }

    public void Tumbleweed()
    {
        for (int i = 0; i < 26; i++)
        {
            double reach = Dice.Between(50, 116);
            double start = Dice.Between(0, 360);
            Pen.Cord(10, 6, Dice.Pick(Rope, Yellow, Rope.Lighter(.4)), Around(0, 0, reach, start), Around(0, 0, reach * .9, start + 55),
                Around(0, 0, reach, start + 110), Around(0, 0, reach * .5, start + 170));
        }
    }

    /// <summary>
    /// drop moves the sheet down and its outer edge outwards, but the inner edge stays on the spine
    /// at 0. The sign of side chooses the left or right page.
    /// </summary>
    static Shape Leaf(int side, double drop) => Smooth(Sharp(0, -430 + drop), (side * 150, -474 + drop), (side * 450, -462 + drop), Sharp(side * (690 + drop), -456 + drop),
        Sharp(side * (694 + drop), 430 + drop), (side * 450, 424 + drop), (side * 150, 416 + drop), Sharp(0, 450 + drop));

    void Page(int side, double drop, SKColor colour)
    {
        Pen.Ink(Leaf(side, drop), 3);
        Fill(Leaf(side, drop), colour);
    }
}
