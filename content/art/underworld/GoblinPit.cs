/*
 * Draws a round pit in layers, so that the goblins seem to sit among the balls: dark opening, back
 * heap, goblins, front heap, and last the planked wall that hides the lower edge. Most widths
 * derive from one half width, so pit, heaps and goblins spread together.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>The company's ball pit, with one goblin in it for each that fights.</summary>
sealed class GoblinPit(Pen pen, int level) : Lair(pen, level)
{
    const int MostGoblins = 5, SlideFrom = 6, SkullsFrom = 10;

    static readonly SKColor[] Balls = [Scarlet, Gold, Royal.Light(.5), Leaf.Light(.5), Hex(0xF08AB8)];

    public override void Draw()
    {
        double half = Grown(110, 180);
        Shadow(0, half + 20);
        if (Level >= SlideFrom) Slide(half);
        Cel(Oval(0, -52, half, 30), Obsidian.Shade());
        Heap(half, -68, 1);
        int goblins = Math.Min(Level, MostGoblins);
        // Centres the row for odd and even numbers alike: three goblins get -1, 0, 1 and two get
        // -.5, .5. Dividing by 2 instead of 2.0 would push even rows off centre.
        for (int i = 0; i < goblins; i++) Bather((i - (goblins - 1) / 2.0) * half * .39, i);
        Heap(half, -50, 2);
        Pen.Planks(Towers.Cylinder(half - 6, half, 44, 4, flatness: .1), Timber, 11);
        Pen.Cord(15, 9, Scarlet, (-half, -44), (-half * .6, -30), (0, -26), (half * .6, -30), (half, -44));
        if (Level >= SkullsFrom) for (int i = -1; i <= 1; i++) Pen.Thing(Things.Skull, i * half * .6, -6 - i * i * 3, 36);
        Ball(-half - 22, 4, 11, Gold);
        Ball(half * .5, 26, 11, Scarlet);
    }

    void Bather(double x, int number)
    {
        var goblin = Manikin.Goblin with
        {
            Front = (-26, number % 2 == 0 ? -74 : -30),
            Back = (26, -70),
            IsShouting = number % 2 == 0,
            IsAsleep = number == 1
        };
        bool isDiving = number == 3;
        // The fourth goblin is higher up and turned by 172, so he goes in head first. The others
        // tilt from -12 for number 0 to 16 for number 4.
        Pen.At(x, isDiving ? -128 : -40 - number % 2 * 8, isDiving ? 172 : number * 7 - 12, 1, 1, () => goblin.Draw(Pen, 0, 0, 1.15, number == 0));
    }

    void Heap(double half, double y, int seed)
    {
        int number = 0;
        // Seed 1 makes the sag term zero, so only the swing moves the row; seed 2 lowers its
        // middle by 12. Stepping two colours at a time through five keeps any five neighbours
        // different.
        for (double x = 14 - half; x < half - 8; x += 17, number++)
            Ball(x, y + 12 * (1 - Math.Pow(x / half, 2)) * (seed - 1) + Dice.SwingAt(seed, number) * 7, 12, Balls[(number * 2 + seed) % Balls.Length]);
    }

    void Slide(double half)
    {
        Ladder(half + 36, 2, 178, -14);
        Cel(Strip(20, 26, (half + 34, -172), (half - 14, -160), (half - 60, -96), (half - 110, -66)), Gold);
    }
}
