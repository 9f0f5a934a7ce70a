/*
 * Paints one dragon head, facing left around a local origin that the caller has already placed,
 * tilted and scaled. The horns go first, then the open mouth, then the upper skull over the roots
 * of both, and the eyes and brows last. A single rolled opening drives the lower jaw, throat,
 * tongue and lower teeth, so these shapes have to be changed together. Colours and mood arrive as
 * parameters, which lets several heads share a look but differ in expression.
 */
namespace KestroGames.Content;

/// <summary>What all dragons share: the head.</summary>
abstract class DragonKin(Figure figure) : Monster(figure)
{
    protected void DragonHead(Material scales, Material belly, Mood mood, SKColor iris, int hornKind, Material horns)
    {
        // Both horns point right and are not mirrored; only their place and width differ.
        foreach (int side in FarAndNear)
            At(side > 0 ? 66 : -4, -66, 0, side > 0 ? .95 : 1.05, 1, () =>
            {
                switch (hornKind)
                {
                    case 0:
                        Part(Tube((0, 20, 22), (40, -40, 19), (100, -70, 12), (150, -130, 1)), horns);
                        break;
                    case 1:
                        Part(Tube((0, 20, 20), (10, -50, 17), (-10, -120, 9), (-40, -160, 1)), horns);
                        break;
                    case 2:
                        // Counts down so that the upper spikes overlap the lower ones.
                        for (int i = 2; i >= 0; i--)
                            Part(Smooth(Sharp(i * 18, 10 + i * 20), Sharp(60 + i * 30, -70 + i * 40), Sharp(i * 18 + 22, 34 + i * 22)), horns);
                        break;
                    // Takes 3, the last number Dragon rolls, and any other value. It draws a fin
                    // in the scale material, so horns goes unused.
                    default:
                        Part(Smooth((0, 20), (50, -50), Sharp(130, -90), (96, -20), Sharp(130, 10), (50, 34)), scales.Darker(.1), () =>
                        {
                            Line(scales.Colour.Darker(.5), 5, (10, 16), (60, -24), (120, -80));
                            Line(scales.Colour.Darker(.5), 5, (10, 22), (70, 6), (120, 8));
                        });
                        break;
                }
            });
        double opening = Dice.Between("mo", 30, 80);
        Part(Smooth((60, 10), (40, 70 + opening * .5), (-70, 66 + opening), (-170, 50 + opening), (-204, 30 + opening), (-170, 10 + opening * .5),
            (-60, 10)), belly);
        var throat = Smooth((40, 10), (20, 40 + opening * .4), (-70, 40 + opening * .8), Sharp(-176, 26 + opening * .9), (-190, 10), (-60, 0));
        Fill(throat, Hex(0x6A1622));
        // Keeps the tongue from spilling over the jaw.
        Clip(throat, () =>
        {
            Fill(Smooth((20, 40 + opening * .4), (-60, 20 + opening * .6), (-150, 16 + opening * .8), (-100, 50 + opening), (0, 60 + opening)),
                Hex(0xD9575A));
        });
        // The share of opening shrinks by .1 per tooth towards the hinge, where the jaw drops
        // less. With opening 50 the first tooth's root is at y 73 and the fourth's at 58.
        for (int i = 0; i < 4; i++)
            Part(Smooth(Sharp(-170 + i * 38, 30 + opening * (.86 - i * .1)), Sharp(-158 + i * 38, 2 + opening * (.8 - i * .1)),
                Sharp(-144 + i * 38, 32 + opening * (.84 - i * .1))), Hex(0xFFF3D6), ink: InkWidth * .7, cast: .1);
        // These ignore opening because the upper jaw stays still. The skull painted next covers
        // their roots.
        for (int i = 0; i < 5; i++)
            Part(Smooth(Sharp(-196 + i * 40, 8), Sharp(-170 + i * 40, 12), Sharp(-186 + i * 40, 44 - i * 3)), Hex(0xFFF3D6), ink: InkWidth * .7,
                cast: .2);
        Part(Smooth((20, -108), (96, -70), (108, 10), (60, 54), (-20, 30), (-120, 26), (-206, 20), (-232, -18), (-206, -56), (-140, -56), (-80, -62),
            (-46, -94)), scales, () =>
        {
            for (int i = 0; i < 8; i++)
                Fill(Oval(Dice.Between(20, 90), Dice.Between(-60, 30), Dice.Between(5, 10)), scales.Colour.Darker(.3).Fade(.6));
            Fill(Oval(-150, -50, 70, 16), scales.Colour.Lighter(.3).Fade(.7));
        });
        Part(Oval(-196, -50, 28, 21, -20), scales, cast: .2);
        Fill(Oval(-204, -50, 10, 7, -20), Hex(0x2A1218));
        Eye(8, -62, 33, mood, 1, iris, scales.Colour, 1, "slit");
        Eye(-58, -64, 40, mood, -1, iris, scales.Colour, 1, "slit");
        // The brows land at x 9 and -59, over the two eyes. Adding 6 keeps a slight frown even
        // when the mood's slant is 0.
        foreach (int side in FarAndNear)
            Brow(-25 + side * 34, -106, side > 0 ? 66 : 78, mood.Slant * .8 + 6, side, scales.Colour.Darker(.12), .34);
    }
}
