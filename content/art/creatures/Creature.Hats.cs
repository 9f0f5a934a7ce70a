/*
 * Draws one of five hats, chosen by number, at a size set by its width. Hat moves the origin to
 * the given point, tilts and scales the space, and each case then draws in fixed units with the
 * hat's base near y 0 and its top at negative y. Later parts cover earlier ones.
 */
namespace KestroGames.Content;

partial class Creature
{
    public void Hat(double x, double y, double width, int kind)
    {
        // The art is drawn for a width of 200, so width 100 halves everything. The tilt is drawn
        // from Dice under the key "hatrot", between -14 and 10.
        At(x, y, Dice.Between("hatrot", -14, 10), width / 200, width / 200, () =>
        {
            switch (kind)
            {
                case 0: /* crown */
                    Part(Smooth(Sharp(-82, 6), Sharp(-96, -84), (-60, -52), Sharp(-34, -104), (-12, -58), Sharp(22, -112), (44, -58), Sharp(84, -98),
                        (92, -40), Sharp(82, 6), (0, 22)), Metal(Gold));
                    // The outer gems sit a little higher, following the crown's curve: y is -18.24
                    // for the middle one and about -21 for the others. Only the gem at 4 is red,
                    // so moving it means changing the comparison too.
                    foreach (int gem in new[] { -44, 4, 50 })
                        Part(Oval(gem, -18 + Math.Abs(gem) * -.06, 11), Shiny(gem == 4 ? Hex(0xC8352E) : Hex(0x3E8FC8), .8), ink: 3, cast: .3);
                    break;
                case 1: /* bucket */
                    Part(Smooth(Sharp(-96, 14), Sharp(-72, -110), (0, -122), Sharp(72, -110), Sharp(96, 14), (0, 30)), Metal(Hex(0x9AA4AA)), () =>
                    {
                        Line(Hex(0x5A646A).Fade(.6), 6, (-90, -8), (0, 8), (90, -8));
                        Line(Hex(0x5A646A).Fade(.6), 6, (-80, -70), (0, -58), (80, -70));
                    });
                    break;
                case 2: /* wizard */
                    Part(Smooth(Sharp(-70, 0), (-46, -90), (-10, -150), (40, -190), Sharp(92, -176), (58, -130), (62, -60), Sharp(74, 0)),
                        Hex(0x4A4FA0), () =>
                    {
                        foreach (var (a, b) in new[] { (-14, -50), (26, -96), (34, -30) })
                            Fill(Star(a, b, 11, 5), Gold);
                    });
                    // The brim must follow the cone, whose open base it hides.
                    Part(Smooth((-130, 0), (-60, -20), (0, -16), (70, -20), (134, -2), (60, 24), (-60, 24)), Hex(0x3A3E86));
                    break;
                case 3: /* flower pot */
                    Part(Slab(6, (-52, -100), (52, -100), (72, -8), (-72, -8)), Hex(0xC26A3A));
                    Part(Slab(6, (-84, -20), (84, -20), (84, 14), (-84, 14)), Hex(0xD07A46));
                    break;
                // Any number without a case of its own, negative ones included, ends up here.
                default: /* sprout */
                    Part(Tube((0, 8, 7), (4, -40, 7), (-4, -74, 5)), Hex(0x5C8C32));
                    Part(Smooth(Sharp(-4, -70), (-50, -112), Sharp(-104, -104), (-70, -66)), Hex(0x7DB440));
                    Part(Smooth(Sharp(-2, -72), (30, -124), Sharp(92, -128), (62, -78)), Hex(0x7DB440));
                    break;
            }
        });
    }
}
