/*
 * Replaces the drake's wings, collar and headgear with salad. Wings and collar are both fans of
 * Leaf, which grows one leaf from the origin and turns it; the headgear is a tomato slice with an
 * olive on a stick.
 */
namespace KestroGames.Content;

/// <summary>A drake with lettuce for wings and ruff, and a slice of tomato on its head.</summary>
sealed class SaladDragon(Figure figure) : Drake(figure, Hex(0x4F9A46))
{
    static readonly SKColor Lettuce = Hex(0xA8D858);

    protected override void Wing(double size, Material skin)
    {
        // Leaves lengthen as they turn less: for a size of 100 they are 100.7, 111.3 and 122 long.
        // Dividing by a plain 300 would give zero for all three.
        foreach (int turn in (ReadOnlySpan<int>)[88, 56, 24]) Leaf(turn, size * (1.3 - turn / 300.0));
    }

    protected override void Collar() => At(50, 10, () =>
    {
        foreach (int turn in (ReadOnlySpan<int>)[20, 170, 70, 120]) Leaf(turn, 170);
    });

    protected override void Headgear() => At(14, -138, -10, 1, 1, () =>
    {
        Part(Oval(0, 0, 84, 38), Shiny(Hex(0xD8402E), .8), () =>
        {
            Fill(Oval(0, -5, 68, 24), Hex(0xF0785A));
            // Seven steps of 51 degrees make 357, close enough to a full ring.
            for (int seed = 0; seed < 7; seed++) Fill(Oval(44 * Cos(seed * 51), -5 + 14 * Sin(seed * 51), 8, 4), Hex(0xFFE9A0));
        });
        Part(Tube((0, -6, 5), (8, -104, 4)), 0xE0C090, ink: 4);
        Part(Oval(6, -76, 23, 28), Shiny(Hex(0x6A7A2E), .8));
    });

    void Leaf(double turn, double length) => At(0, 0, turn, 1, 1, () =>
    {
        double half = length * .3;
        var leaf = Smooth((0, 0), (-half * .7, -length * .35), (-half, -length * .74), (0, -length), (half, -length * .74), (half * .7, -length * .35));
        Part(Scallops(leaf, 44, 11), Lettuce, () =>
        {
            Line(Lettuce.Lighter(.7), 16, (0, 0), (4, -length * .5), (0, -length * .9));
            // Vein 3 leaves the rib at .57 of the length and ends at .77, so the veins slant
            // toward the tip.
            foreach (int side in NearAndFar)
                for (int vein = 1; vein <= 3; vein++) Line(Lettuce.Lighter(.6), 7, (0, -length * vein * .19), (side * half * .7, -length * (vein * .19 + .2)));
        });
    });
}
