/*
 * Paints a ballroom from the back forward: wall, windows and tiles, then beams and scattered
 * hearts, then curtains and the cracked mirror. HotelFloor.Draw calls Room first, adds its glow,
 * and lets Middle and Wings stand tables, balloons and wraiths in front. Tables and balloons are
 * drawn about a point on the floor, so Put can place and scale them and lay a shadow under them.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>A ball with tables for one, under a mirror heart that has been mended.</summary>
sealed class LonelyBall(Pen pen) : HotelFloor(pen)
{
    static readonly SKColor Plum = Hex(0x5A2468), Rose = Hex(0xF0709E), Drape = Hex(0xC02E62);

    protected override SKColor Light => Hex(0xFFB0D8);

    protected override void Room()
    {
        Pen.GradientDown(RoundBox(-Reach, 0, 2 * Reach, Floor, 0), Plum.Shade(1.4), Plum, Rose.Shade(.6));
        for (int i = -3; i <= 3; i++) NightWindow(i * 370);
        Panelling(Reach, 700, Floor, Plum.Light(.5));
        Tiles(Rose.Light(.9), Plum.Light(.2));
        // Six beams, each 7 degrees wide and 29 apart, run from 14 to 166 and so lie evenly about
        // 90, straight down.
        for (int i = 0; i < 6; i++) Pen.Fill(Wedge(0, 220, 1500, 14 + i * 29, 21 + i * 29), Light.Fade(.13));
        for (int i = 0; i < 40; i++) Pen.Fill(HeartOutline(Dice.SwingAt(5, i) * 1260, 200 + Dice.At(6, i) * 1100, 12 + i % 3 * 5), Light.Fade(.45));
        BothSides(() => Curtain(600));
        // Centred on the top edge, so only the lower halves show, and drawn after the curtains to
        // cover their tops.
        for (int i = -5; i <= 5; i++) Pen.Cel(Oval(i * 250, 0, 150, 74), Drape, 5);
        MirrorHeart();
    }

    protected override void Middle()
    {
        Put(-430, 990, 1, TableForOne);
        Put(430, 990, 1, Balloons, 50);
    }

    protected override void Wings()
    {
        Pair(900, 960, 1.05, () => Wraith(Linen.Mix(Light, .3)));
        Put(760, 1060, 1.05, TableForOne);
        Pair(1200, 1340, 1.5, Balloons, 50);
    }

    void NightWindow(double x)
    {
        var glass = Archway(x, 240, 210, 680);
        Pen.Cord(glass.Path, 26, 16, Brass.Shade(.6));
        Pen.GradientDown(glass, Night, Hex(0x8A5AB8));
        Mark(Brass.Shade(), 6, (x, 240), (x, 680));
        foreach (int y in (int[])[380, 530]) Mark(Brass.Shade(), 6, (x - 105, y), (x + 105, y));
    }

    void Curtain(double x) => At(x, 0, () =>
    {
        Rounded(Drape, Sharp(-210, 0), Sharp(210, 0), (130, 320), Sharp(40, 560), Sharp(84, Floor + 16), Sharp(-84, Floor + 16), Sharp(-40, 560), (-130, 320));
        // The outermost folds stay inside the cloth at each height: 24 of 40 at the tie, 56 of 84
        // at the hem. A change to the outline needs the same change here.
        for (int i = -2; i <= 2; i++) Pen.Fill(Brush(16, (i * 72, 40), (i * 44, 320), (i * 12, 560), (i * 28, Floor)), Drape.Shade(1.2));
        Block(-52, 544, 104, 26, Brass, 12);
    });

    void MirrorHeart()
    {
        var heart = HeartOutline(0, 230, 170);
        Pen.Glow(0, 230, 380, Light.Fade(.6));
        Chain(0, 40, 160, Brass, 30);
        Pen.Cel(heart, Rose, 6);
        Pen.Clip(heart, () =>
        {
            // The panes lose glare toward the lower right, where the term for the place falls from
            // +.2 in the first corner to -.52 in the last. Math.Max keeps the fade from going
            // below zero.
            for (int row = 0; row < 10; row++)
                for (int i = -5; i < 5; i++)
                    Pen.Fill(RoundBox(i * 36 + 2, 80 + row * 34, 32, 30, 4), Glare.Fade(Math.Max(0, Dice.At(row, i) * .8 - (i + row) * .04)));
            Pen.Stroke(Polygon(1, 0, (0, 140), (-24, 210), (20, 250), (-16, 310), (0, 410), (-10, 310), (26, 250), (-18, 210)), 7, Ink);
        });
        // Stands outside the clip and after the crack, so that the plaster lies on top of the
        // glass.
        Plaster(0, 252, 1.2);
        Pen.Spark(-130, 130, 44, Glare);
    }

    void TableForOne()
    {
        Rod(Brass, 12, (0, -10), (0, -150));
        Disc(0, -8, 60, 13, Brass);
        Rounded(Linen, Sharp(-112, -190), Sharp(112, -190), Sharp(126, -80), (64, -94), Sharp(20, -66), (-50, -92), Sharp(-126, -78));
        Disc(0, -190, 112, 26, Linen.Light(1));
        // The stem goes in before the vase, which then hides its lower end.
        Rod(Leaf, 5, (-44, -250), (-46, -330), (-80, -350), (-100, -310));
        Disc(-102, -296, 19, 24, Velvet);
        Rounded(Sea, Sharp(-54, -262), Sharp(-34, -262), (-24, -210), (-44, -190), (-64, -210));
        Pen.Dot(-88, -192, 11, 5, Velvet);
        Pen.Candle(44, -192, 2.2, 90);
    }

    void Balloons()
    {
        foreach (var (x, y, colour) in new[] { (-46, -470, Rose), (56, -400, Velvet) })
        {
            Mark(Linen, 3, (0, -40), (x * .7, y * .5), (x, y + 60));
            Pen.Cel(HeartOutline(x, y, 72), colour, 4.5);
            Pen.Dot(x - 36, y - 30, 13, 9, Glare);
        }
        Mark(Linen, 3, (0, -40), (-50, -90), (-80, -10));
        Pen.Cel(HeartOutline(0, 0, 50).Moved(-84, 10, 8, 1.2, .4), Rose, 4);
        // The ball comes last and covers the point (0, -40) from which the strings start.
        Ball(0, -34, 38, Iron);
    }
}
