/*
 * Paints a griffin from fixed colours, facing left, with the lion's parts on the right and the
 * eagle's on the left. Draw works from the far wing and legs through tail, trunk and near legs to
 * the feathered chest, near wing and head, each covering the joins of what came before. Leg and
 * Head serve that sequence, the head in coordinates around its own centre.
 */
namespace KestroGames.Content;

/// <summary>The family of griffins: a lion behind, an eagle before.</summary>
sealed class Griffin(Figure figure) : Monster(figure)
{
    readonly Material fur = Hex(0xD89A4A), feathers = Hex(0xF4E8D0), wings = Hex(0xB8703A), beak = Hex(0xF0A830);

    public override void Draw()
    {
        At(70, -350, 4, 1, 1, () => FeatherWing(330, wings.Darker(.2)));
        foreach (double x in (double[])[206, -90]) Leg(x, fur.Darker(.14), 34);
        Part(Tube((230, -300, 15), (330, -290, 14), (380, -190, 13), (430, -220, 11)), fur);
        Part(Tufts(Oval(440, -236, 34, 28), 22, 20, .5), wings);
        Part(Tufts(Smooth((-190, -270), (-110, -392), (20, -380), (150, -380), (244, -310), (230, -190), (150, -140), (-80, -130), (-190, -180)), 54, 12, .8), fur,
            () => Fill(Oval(40, -110, 230, 50), fur.Colour.Lighter(.4).Fade(.7)));
        foreach (double x in (double[])[160, -170]) Leg(x, fur, 40);
        // Without ink or cast shadow, this patch of fur hides the outline where the near hind leg
        // enters the trunk.
        Part(Oval(176, -226, 64, 70), fur, ink: 0, cast: 0);
        Part(Tufts(Smooth((-150, -520), (-70, -480), (-60, -330), (-100, -200), (-190, -170), (-250, -250), (-262, -400), (-230, -510)), 46, 26, .8), feathers, () =>
        {
            // Odd rows shift by 20, so the feather marks interlock: row 1 starts at x = -216 and y
            // = -382, row 0 at -236 and -430.
            for (int row = 0; row < 5; row++)
                for (int i = 0; i < 4; i++) Line(feathers.Colour.Darker(.25), 5, (-236 + i * 44 + row % 2 * 20, -430 + row * 48),
                    (-222 + i * 44 + row % 2 * 20, -416 + row * 48), (-208 + i * 44 + row % 2 * 20, -430 + row * 48));
        });
        At(10, -360, -20, 1, 1, () => FeatherWing(330, wings));
        At(-176, -560, -4, 1.12, 1.12, Head);
    }

    void Leg(double x, Material skin, double radius)
    {
        Part(Tube((x + 10, -210, radius * 1.5), (x + 18, -110, radius), (x + 2, -40, radius * .88)), skin);
        // The sign of x tells front from back: legs at -90 and -170 get feet in the beak's colour,
        // those at 206 and 160 keep their fur.
        Foot(x + 8, 0, radius * 1.15, x < 0 ? beak : skin);
    }

    void Head()
    {
        // These nape feathers precede the head so that it covers their roots.
        for (int i = 0; i < 4; i++) Part(Smooth(Sharp(30 + i * 10, -60 + i * 26), (80 + i * 8, -104 + i * 34), Sharp(146 + i * 4, -112 + i * 46), (92, -50 + i * 34),
            Sharp(50, -20 + i * 26)), i % 2 == 0 ? feathers.Darker(.12) : wings, cast: .5);
        // The callback returns 1 behind x = 10 and .1 towards the face, treating the two sides of
        // the head differently.
        Part(Tufts(Oval(0, 0, 106, 98), 44, 16, .7, (x, y) => x > 10 ? 1 : .1), feathers);
        Part(Smooth((-54, 20), (-110, 34), (-142, 70), (-96, 78), (-44, 64)), beak.Darker(.25));
        // Painted after the darker lower half, so the upper beak and its hooked tip overlap it.
        Part(Smooth((-44, -30), (-110, -40), (-172, -6), Sharp(-186, 66), (-140, 30), (-92, 32), (-40, 40)), Shiny(beak.Colour, .5));
        Fill(Oval(-112, -16, 9, 5, -20), Hex(0x7A4A10));
        Eye(38, -26, 30, Mood, 1, Hex(0xE0A020), feathers.Colour);
        Eye(-34, -28, 35, Mood, -1, Hex(0xE0A020), feathers.Colour);
        foreach (int side in FarAndNear) Brow(4 + side * 36, -68, side > 0 ? 62 : 76, 14, side, wings.Colour, .3);
    }
}
