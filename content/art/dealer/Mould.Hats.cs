/*
 * Draws the hat that goes with the costume of his dress. Headwear picks a drawing method, and Head
 * runs it in a tilted, slightly flattened frame. Each hat is painted from the back to the front:
 * toadstools and other growths first, so that the crown hides their feet, then the crown, then a
 * brim, roll or trimming over its lower edge. Banded, Brim, Roll and Candle are shared pieces, and
 * Cloth and Trim take their colours from the dress.
 */
namespace KestroGames.Content;

// A hat for every occasion, and something grows on each. The origin is the middle of the brim, which stays above his brows: blinks are laid over them.
sealed partial class Mould
{
    const int CrownHat = 0, BucketHat = 1;

    static readonly SKColor Snow = Hex(0xF4F8FF), Straw = Hex(0xE8C468), Fir = Hex(0x2E7040);

    SKColor Cloth => Hex(dress.Main).Lighter(.12);
    SKColor Trim => Hex(dress.Accent);

    /// <summary>
    /// Gives back a method without running it, so that the caller can set the frame first. A
    /// costume with no line of its own, such as Himself, gets the top hat.
    /// </summary>
    Action Headwear => dress.Costume switch
    {
        Costume.Jester => FoolsCap,
        Costume.Cake => Cake,
        Costume.Wreath => Wreath,
        Costume.Sleeper => Nightcap,
        Costume.Reveller => PaperCone,
        Costume.Witch => WitchesHat,
        Costume.Hiker => FeatheredHat,
        Costume.Banker => Bowler,
        Costume.Bucket => () => Borrowed(BucketHat, topY: -190),
        Costume.Gardener => StrawHat,
        Costume.Hare => HaresEars,
        Costume.Seer => Turban,
        Costume.King => () => Borrowed(CrownHat, topY: -110),
        Costume.Nobody => SlouchHat,
        _ => TopHat,
    };

    void TopHat()
    {
        Toadstool(-24, -150, 82, -10);
        Toadstool(72, -150, 48, 24, Ochre);
        Banded(Smooth(Sharp(-122, 0), (-116, -90), Sharp(-142, -168), (0, -156), Sharp(134, -176), (116, -90), Sharp(124, 0)), Felt);
        Part(Scallops(Oval(-50, -160, 84, 17), 26, 8), dress.IsWinter ? Snow : Moss, ink: 4);
        Patch(64, -112, 24, 10, Coat.Lighter(.2));
        Brim(226, Felt);
    }

    void FoolsCap()
    {
        Toadstool(70, -110, 44, 26);
        Part(Tube((0, -30, 62), (-4, -150, 44), (-26, -236, 22), (-70, -256, 8)), Trim);
        Part(Oval(-84, -248, 22), Brass);
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 60, -26, 56), (side * 130, -120, 42), (side * 200, -130, 24), (side * 226, -76, 8)), side < 0 ? Cloth : Scarlet);
            Part(Oval(side * 228, -56, 22), Brass);
        }
        // The roll reaches up to about y = -34 and so hides the open ends of the three horns,
        // which start at -30 and -26.
        Roll(22, Trim);
    }

    void Cake()
    {
        Toadstool(0, -170, 56, 0);
        foreach (int side in FarAndNear) Candle(side * 70, -170);
        // The narrow tier comes first and reaches down to -84, 12 below the top of the wide one,
        // which then covers the overlap.
        foreach (var (half, top) in new[] { (96, -180), (140, -96) })
        {
            Part(Block(-half, top, half, top + 96, 16), Hex(0xF08CA8));
            Part(Scallops(Block(-half - 4, top - 4, half + 4, top + 26, 14), 40, 12), Linen, ink: 4);
        }
        Part(Oval(0, 2, 196, 18), Steel);
    }

    void Wreath()
    {
        Toadstool(0, -40, 74, 4);
        foreach (int x in (int[])[-140, -88, 90, 142]) Candle(x, -50);
        Part(Tufts(Oval(0, -26, 178, 36), 30, 20), Fir);
        // Odd berries below 0 leave a remainder of -1, not 1, so the test is for 0. Even ones are
        // scarlet and sit higher.
        for (int berry = -3; berry <= 3; berry++) Part(Oval(berry * 48, berry % 2 == 0 ? -34 : -14, 13), Shiny(berry % 2 == 0 ? Scarlet : Trim.Lighter(.3)), ink: 3);
    }

    void Nightcap()
    {
        Toadstool(-84, -110, 50, -30, Ochre);
        Part(Smooth(Sharp(-130, -10), (-96, -140), (10, -226), (140, -196), Sharp(222, -70), (136, -110), Sharp(130, -10)), Cloth);
        // The bobble hides the sharp tip of the cap at (222, -70).
        Part(Scallops(Oval(220, -52, 36), 24, 8), Snow);
        Part(Scallops(Block(-152, -50, 152, 10, 28), 36, 9), Snow);
    }

    void PaperCone()
    {
        var cone = Smooth(Sharp(-112, 0), Sharp(-14, -230), Sharp(14, -230), Sharp(112, 0), (0, 12));
        foreach (int side in FarAndNear) Line(side < 0 ? Scarlet : Trim, 10, (0, -226), (side * 80, -240), (side * 96, -180), (side * 156, -170), (side * 150, -100));
        Toadstool(0, -216, 46, 0);
        Part(cone, Cloth.Lighter(.2), () => Hoops(cone, 56, Trim, 18));
        Part(Tufts(Oval(0, -6, 130, 16), 18, 14), Trim);
    }

    void WitchesHat()
    {
        Banded(Smooth(Sharp(-116, 0), (-76, -130), (-20, -240), (60, -286), Sharp(164, -226), (78, -206), (82, -110), Sharp(120, 0)), Cloth);
        Patch(-6, -140, 24, 14, Coat.Lighter(.2));
        // The buckle is two wider than the band at its top, -66 against -64, and has to move with
        // the band in Banded.
        Stroke(Block(-28, -66, 28, -14), 10, Straw);
        Brim(250, Cloth);
    }

    void FeatheredHat()
    {
        Part(Tufts(Tube((90, -40, 8), (150, -150, 32), (166, -240, 24), (130, -286, 6)), 26, 14), Linen, () => Line(Timber, 4, (90, -40), (152, -150), (160, -244)));
        Banded(Smooth(Sharp(-126, 0), (-96, -110), (-56, -176), (0, -156), (52, -178), (94, -110), Sharp(126, 0)), Cloth);
        Brim(184, Cloth);
    }

    void Bowler()
    {
        Line(Fir, 9, (20, -150), (30, -200), (50, -226));
        // Four leaves at 20, 110, 200 and 290 degrees, 30 from the end of the stem. With a radius
        // of 27 they overlap and cover that end.
        for (int leaf = 0; leaf < 4; leaf++) Part(Oval(52 + Cos(leaf * 90 + 20) * 30, -236 + Sin(leaf * 90 + 20) * 30, 27), Moss, ink: 4);
        Banded(Smooth(Sharp(-126, 0), (-120, -100), (-60, -168), (60, -168), (120, -100), Sharp(126, 0)), Cloth);
        Brim(190, Cloth);
    }

    void StrawHat()
    {
        Toadstool(10, -104, 66, 8);
        // The ribbon is wider than the crown, 130 against 118, so that it runs right up to both
        // edges.
        Part(Block(-118, -120, 118, 0, 22), Straw, () => Fill(Block(-130, -66, 130, -14), Cloth));
        if (dress.IsWinter) Part(Scallops(Oval(0, -120, 122, 20), 30, 9), Snow, ink: 4);
        Part(Tufts(Oval(0, -4, 250, 18), 22, 10), Straw);
        Toadstool(-180, -10, 32, -18, Ochre);
    }

    void HaresEars()
    {
        Part(Tube((-56, -40, 26), (-84, -160, 46), (-92, -260, 24)), Snow, () => Fill(Tube((-60, -60, 8), (-84, -160, 24), (-90, -244, 8)), Trim));
        // This ear has a fourth point, lower than the third, which folds its tip over.
        Part(Tube((56, -40, 26), (84, -170, 44), (140, -214, 36), (206, -150, 16)), Snow, () => Fill(Tube((58, -60, 8), (84, -160, 22), (112, -196, 10)), Trim));
        Toadstool(0, -50, 44, 0);
        Part(Tufts(Oval(0, -24, 146, 32), 26, 20), Moss);
        // Five eggs, 56 apart, lean outward from -24 to 24 degrees along the curve of the nest.
        for (int egg = -2; egg <= 2; egg++) Part(Oval(egg * 56, -30, 20, 26, egg * 12), Shiny(egg % 2 == 0 ? Trim : Straw), ink: 3.5);
    }

    void Turban()
    {
        Toadstool(0, -150, 72, 0, Trim.Darker(.2));
        Part(Oval(0, -116, 124, 66), Cloth);
        foreach (int side in FarAndNear) Part(Oval(side * 56, -58, 118, 58, side * 18), Cloth.Lighter(side < 0 ? .2 : .1));
        Part(Oval(0, -66, 36, 44), Brass);
        Part(Oval(0, -66, 23, 30), Shiny(Trim), ink: 3.5);
    }

    void SlouchHat()
    {
        Toadstool(30, -130, 54, 14);
        Banded(Smooth(Sharp(-130, 0), (-116, -110), (-70, -160), (0, -132), (70, -160), (116, -110), Sharp(130, 0)), Cloth);
        // His own brim in place of Brim: it hangs down to y = 50 on the left and rises to -30 on
        // the right.
        Part(Smooth((-256, 50), (-150, -14), (0, -18), (150, -24), (256, -30), (160, 30), (0, 44), (-150, 50)), Cloth);
    }

    /// <summary>One of the hats that monsters wear.</summary>
    void Borrowed(int kind, double topY)
    {
        // The foot is sunk 20 below the top of the hat, which is drawn next and hides it. For the
        // bucket that is y = -170.
        Toadstool(0, topY + 20, 66, -6);
        Hat(0, -30, 290, kind);
    }

    /// <summary>
    /// The ribbon spans 140 to either side, more than the foot of any crown given here, the widest
    /// being 130. A wider crown would show a gap at its edges.
    /// </summary>
    void Banded(Shape crown, SKColor colour) => Part(crown, colour, () => Fill(Block(-140, -64, 140, -10), Trim));

    void Roll(double radius, SKColor colour) => Part(Tube((-126, -8, radius), (0, -12, radius), (126, -8, radius)), colour);

    /// <summary>
    /// The inner points are fixed at up to 140 from the middle, so half has to be larger or the
    /// outline folds back on itself; the hats here pass 184 to 250.
    /// </summary>
    void Brim(double half, SKColor colour)
    {
        Part(Smooth((-half, 14), (-130, -18), (0, -14), (130, -20), (half, -8), (140, 22), (0, 16), (-140, 30)), colour.Darker(.1));
        Toadstool(50 - half, -2, 30, -18);
        Toadstool(86 - half, -12, 20, 6, Ochre);
    }

    /// <summary>
    /// The wax goes 10 below y, to be hidden by whatever is drawn over its foot, and the flame
    /// stands from 78 to 130 above y.
    /// </summary>
    void Candle(double x, double y)
    {
        Part(Block(x - 14, y - 76, x + 14, y + 10, 5), Linen, ink: 4);
        Part(Smooth(Sharp(x + 3, y - 130), (x + 15, y - 94), (x, y - 78), (x - 15, y - 94)), Hex(0xFFC83A), ink: 3, cast: 0);
    }
}
