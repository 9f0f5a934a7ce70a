/*
 * Paints a drake and hangs a mailbag on it. Draw lets the base paint first, then adds straps,
 * letters, bag, flap and clasp, each over the last. Wing and Headgear replace the base's pieces
 * with feathers and a cap, and Letter paints one envelope about its own middle.
 */
namespace KestroGames.Content;

/// <summary>A blue drake in a postman's cap, with a bag of letters that are already smoking.</summary>
sealed class MessengerDrake(Figure figure) : Drake(figure, Hex(0x3F7FC0))
{
    const uint Leather = 0xA8703E, Uniform = 0xE8B030;

    public override void Draw()
    {
        base.Draw();
        Part(Tube((-50, -340, 12), (-40, -230, 12)), Leather);
        Part(Tube((110, -334, 12), (100, -230, 12)), Leather);
        // Two letters reach below the bag's top at -250, so the bag painted next tucks them in;
        // the other two fly free.
        foreach (var (x, y, turn) in new[] { (-14, -262, -20), (70, -270, 14), (390, -480, 24), (490, -570, -14) }) Letter(x, y, turn);
        Part(Slab(26, (-74, -250), (134, -250), (142, -84), (-82, -84)), Leather);
        Part(Smooth(Sharp(-80, -256), Sharp(140, -256), (130, -190), (30, -160), (-70, -190)), Uniform);
        Part(Oval(30, -166, 17), Metal(0xB4BEC6), ink: 4);
    }

    protected override void Wing(double size, Material skin)
    {
        // The longest feather comes last, on top: for a size of 100, feather 5 is 66 long at 101
        // degrees and feather 0 is 116 long at 26.
        for (int feather = 5; feather >= 0; feather--)
        {
            double length = size * (1.16 - feather * .1);
            At(0, 0, 26 + feather * 15, 1, 1, () => Part(Smooth(Sharp(0, 0), (-34, -length * .6), Sharp(0, -length), (36, -length * .6)), skin.Lighter(.8), cast: .5));
        }
    }

    protected override void Headgear() => At(6, -122, -6, 1, 1, () =>
    {
        Part(Smooth(Sharp(-72, 0), (-94, -56), (-20, -84), (80, -66), Sharp(78, 10)), Uniform, () => Line(Hex(0x2E2A40), 22, (-90, -8), (0, -12), (90, 0)));
        Part(Smooth(Sharp(-20, -4), (-90, -14), Sharp(-142, 8), (-80, 16)), Shiny(Hex(0x2E2A40), .8));
        Part(Star(-36, -48, 20, 5, .5), Metal(0xF8F0D8), ink: 3, cast: .3);
    });

    void Letter(double x, double y, double turn) => At(x, y, turn, 1, 1, () =>
    {
        Part(Slab(5, (-50, -36), (50, -36), (50, 34), (-50, 34)), 0xFFF6E0, () =>
        {
            Glow(50, -36, 56, Hex(0x4A2410).Fade(.95));
            Line(Hex(0xA8885A), 5, (-48, -32), (0, 4), (48, -32));
        });
        Fill(Oval(0, 4, 10), Hex(0xC8402E));
    });
}
