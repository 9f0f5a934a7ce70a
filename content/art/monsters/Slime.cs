/*
 * Draws a blob of jelly with a face, an object and bubbles inside. The constructor rolls the size
 * and one of four crowns and joins them into a single closed outline, kept in body. Draw then
 * paints the arms, the body with its contents, and the face. Nearly all positions are fractions of
 * width and height, so the contents scale with the blob.
 */
namespace KestroGames.Content;

/// <summary>A heap of jelly with things floating inside.</summary>
sealed class Slime : Monster
{
    readonly SKColor colour;
    readonly double width, height;
    /// <summary>
    /// Picks the crown: 0 a leaning peak, 1 two humps with a dip, 2 broad and flat, 3 a dome. Face
    /// reads it again, because only the dome wears a hat.
    /// </summary>
    readonly int top;
    readonly Shape body;
    readonly Material jelly;

    public Slime(Figure figure) : base(figure)
    {
        colour = Dice.Pick("colour", Hex(0x7CC242), Hex(0x3FA7B8), Hex(0xE0589A), Hex(0xF0A030), Hex(0x8C62C8), Hex(0xC94B3A));
        width = Dice.Between("width", 270, 350);
        height = Dice.Between("height", 430, 600);
        top = Dice.Below("top", 4);
        double lean = Dice.Between("lean", -40, 40);
        // Each crown lists its points from left to right, between the two flanks added below.
        // Another order would make the outline cross itself. The peak reaches 1.16 times the
        // height, so a height of 500 gives y = -580.
        Knot[] crown = top switch
        {
            0 => [(-width * .62, -height * .55), (-width * .3, -height * .88), Sharp(lean - 20, -height * 1.16), (width * .16, -height * .9),
                (width * .6, -height * .55)],
            1 => [(-width * .7, -height * .55), (-width * .62, -height * .92), (-width * .3, -height * .95), (0, -height * .8),
                (width * .25, -height * 1.02), (width * .58, -height * .95), (width * .66, -height * .55)],
            2 => [(-width * .72, -height * .5), (-width * .7, -height * .85), (-width * .55, -height * .95), (0, -height * .98),
                (width * .55, -height * .95), (width * .72, -height * .85), (width * .72, -height * .5)],
            _ => [(-width * .64, -height * .5), (-width * .4, -height * .85), (0, -height * .98), (width * .4, -height * .85),
                (width * .64, -height * .5)]
        };
        var outline = new List<Knot> { (-width * 1.02, -22), (-width * .98, -80), (-width * .78, -height * .26) };
        outline.AddRange(crown);
        // Goes down the right flank and back along the ground to the left. The small changes of y
        // between -8 and 14 give the underside a wavy, melting edge.
        outline.AddRange([(width * .8, -height * .26), (width * 1.0, -85), (width * 1.06, -20), (width * .82, 6), (width * .55, -8), (width * .3, 12),
            (0, 2), (-width * .32, 14), (-width * .6, -6), (-width * .84, 8)]);
        body = Smooth(outline.ToArray());
        jelly = new Material(colour) { Shading = .8 };
    }

    public override void Draw()
    {
        Arms();
        Body();
        Face();
    }

    void Arms()
    {
        if (Dice.Chance("arms", .5))
        {
            // Reaches from inside the body at .66 of the width out to 1.24, so at a width of 300
            // the hand is at x = 372. Body is drawn afterwards and hides the shoulder.
            void Arm(int side, double y0, double y1, double y2)
            {
                double x = side * width * 1.24;
                // Three fingers: the outer tips end 13 lower than the middle one, because half of
                // their offset of 26 is added to y.
                foreach (double peak in new[] { -26.0, 0, 26 })
                    Part(Tube((x + peak * .3, y2 + 10, 13), (x + peak, y2 - 44 + Math.Abs(peak) * .5, 13)), jelly);
                Part(Tube((side * width * .66, y0, 38), (side * width * 1.05, y1, 28), (x, y2, 31)), jelly);
            }
            Arm(-1, -height * .36, -height * .42, -height * .7);
            Arm(1, -height * .34, -height * .3, -height * .52);
        }
    }

    void Body()
    {
        Part(body, jelly, () =>
        {
            Glow(0, -height * .2, width * 1.1, colour.Lighter(.6).Fade(.75));
            Fill(Oval(width * .1, -height * .5, width * .5, height * .32), colour.Darker(.35).Fade(.25));
            // The object in the jelly: 0 a bone, 1 a fish, 2 a coin, 3 a boot. All are partly
            // transparent, so the jelly shows through.
            int treasure = Dice.Below("in", 4);
            // The key iris rolls the object's tilt here, while Face uses the same key for the eye
            // colour.
            At(width * .36, -height * .2, Dice.Between("iris", -50, 50), 1, 1, () =>
            {
                var shade = colour.Darker(.45).Fade(.55);
                if (treasure == 0)
                {
                    Fill(Tube((-60, 0, 10), (60, 0, 10)), Hex(0xFFF3D6).Fade(.7));
                    foreach (int side in NearAndFar)
                    {
                        Fill(Oval(side * 66, -11, 15), Hex(0xFFF3D6).Fade(.7));
                        Fill(Oval(side * 66, 11, 15), Hex(0xFFF3D6).Fade(.7));
                    }
                }
                else if (treasure == 1)
                {
                    Fill(Oval(0, 0, 44, 26), shade);
                    Fill(Polygon((36, 0), (76, -26), (76, 26)), shade);
                    Fill(Oval(-22, -6, 5), Hex(0xFFF3D6).Fade(.8));
                }
                else if (treasure == 2)
                {
                    Fill(Oval(0, 0, 36), Gold.Fade(.75));
                    Fill(Oval(0, 0, 24), DarkGold.Fade(.6));
                }
                else
                {
                    Fill(Slab(8, (-16, -50), (16, -50), (16, 0), (60, 6), (60, 34), (-16, 34)), shade);
                }
            });
            for (int i = 0; i < 9; i++)
            {
                double x = Dice.Swing(width * .8);
                double y = -Dice.Between(30, height * .85);
                double size = Dice.Between(6, 19);
                Fill(Oval(x, y, size), colour.Lighter(.7).Fade(.45));
                // A small highlight up and to the left of the bubble's centre, scaled with it so
                // that small bubbles keep the same look.
                Fill(Oval(x - size * .3, y - size * .3, size * .3), SKColors.White.Fade(.8));
            }
        });
        // Gloss goes on after the body and its contents so that it lies over both. The clip
        // matters on the peaked crown, where the streak runs along the edge and would spill out.
        Clip(body, () =>
        {
            Fill(Tube((-width * .55, -height * .5, 7), (-width * .46, -height * .7, 17), (-width * .28, -height * .84, 9)), SKColors.White.Fade(.85));
            Fill(Oval(-width * .62, -height * .38, 9, 13), SKColors.White.Fade(.8));
            Line(colour.Lighter(.75).Fade(.8), 9, (-width * .8, -14), (-width * .3, -8), (width * .2, -14), (width * .75, -16));
        });
    }

    void Face()
    {
        // Listing 2 three times makes two eyes the commonest result. The same key is used again
        // below for their size.
        int eyes = Dice.Pick("eyes", 1, 2, 2, 2, 3);
        double x = -width * .1;
        double y = -height * .56;
        double size = Dice.Between("eyes", 52, 74);
        var iris = Dice.Pick("iris", Hex(0xC8452E), Hex(0x3E7FB8), Hex(0x7A9A2E), Hex(0xD99A22));
        if (eyes == 1)
            Eye(x, y, size * 1.45, Mood, -1, iris, colour);
        else if (eyes == 2)
        {
            Eye(x + size * 1.05, y - 4, size * .88, Mood, 1, iris, colour);
            Eye(x - size * 1.1, y, size * 1.08, Mood, -1, iris, colour);
        }
        else
        {
            // Three eyes form a triangle, the third 1.25 sizes above the others. Each is smaller
            // than in the layout with two, so that they fit.
            Eye(x + size * 1.35, y, size * .72, Mood, 1, iris, colour);
            Eye(x - size * 1.25, y + 4, size * .8, Mood, -1, iris, colour);
            Eye(x, y - size * 1.25, size * .95, Mood, -1, iris, colour);
        }
        double mouth = width * Dice.Between("mouth width", .7, 1.05);
        Mouth(x, -height * .33, mouth, Dice.Between("mouth", 40, 100), Dice.Between("smile", -16, 46),
            Dice.Pick("teeth", "fang", "one", "gap", "two", "saw"));
        if (top == 3)
        {
            // Just under the dome's highest point at .98 of the height, so the hat rests on the
            // jelly.
            Hat(0, -height * .96, width * .62, Dice.Below("hat", 5));
        }
    }
}
