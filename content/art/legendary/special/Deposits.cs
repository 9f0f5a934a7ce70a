/*
 * Draws four obstacles, each in two states chosen by isFull: whole, or what remains. The public
 * methods paint what both states share and add or swap the rest, some of them returning early
 * where the remains need nothing more. Boulder, Soul and Crystal draw single pieces around an
 * origin set with At, while Crown works in the coordinates of the tree. Dice varies details, but
 * the main pieces keep fixed places.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>What lies in the way in a hall and can be gathered, and what is left of it afterwards. Each stands on the origin.</summary>
sealed class Deposits(Pen pen) : Stagecraft(pen)
{
    static readonly SKColor Granite = Hex(0xA0A0B0), Bark = Hex(0x84542E), Heartwood = Hex(0xE8C48A), Spirit = Hex(0xB8F8E8), Arcane = Hex(0xB858F0);

    /// <summary>Somebody's feet stick out.</summary>
    public void Rockfall(bool isFull)
    {
        Shadow(0, -20, 420);
        (int X, int Y, int Size)[] rocks = isFull
            ? [(10, -520, 150), (-170, -340, 170), (180, -330, 180), (-370, -130, 150), (380, -120, 140), (-110, -130, 190), (170, -100, 150)]
            : [(-330, -50, 60), (300, -60, 70), (-90, -80, 44), (130, -20, 36)];
        // The full pile is listed from the top down, so the lower rocks lap over the upper ones.
        foreach (var (x, y, size) in rocks) Boulder(x, y, size);
        foreach (int x in (int[])[-520, -440, -250, 40, 420, 520]) Boulder(x, Dice.Between(-10, 40), Dice.Between(22, 40));
        if (!isFull) return;
        foreach (int x in (int[])[-140, -60])
        {
            Striped(Tube((x, -10, 20), (x - 14, 50, 19)), White, Red, 14, 90);
            Part(Disc(x - 22, 44, 30, 50), Timber);
        }
        At(90, -640, 140, 1, () =>
        {
            Part(Box(-12, -260, 12, 0), Timber.Lighter(.2));
            Part(Smooth(Sharp(-150, -30), (0, 26), Sharp(150, -30), (0, -20)), Steel);
        });
    }

    /// <summary>It has seen the axe.</summary>
    public void Tree(bool isFull)
    {
        Shadow(0, 0, 280);
        // The roots stay the same in both states and only the top moves, from -700 to -170. Crown
        // needs the tall trunk, as it puts eyes at -440 and a mouth below them.
        int top = isFull ? -700 : -170;
        Part(Smooth(Sharp(-130, top), Sharp(130, top), (140, -110), Sharp(280, 10), Sharp(110, -10), Sharp(40, 40), Sharp(-70, -4), Sharp(-270, 20), (-146, -110)), Bark, () =>
        {
            foreach (int x in (int[])[-100, -40, 60, 104]) Line(Bark.Darker(.35), 6, (x, top + Dice.Between(0, 90)), (x + 8, -200), (x * 1.3, -30));
        });
        if (isFull) Crown();
        else Part(Disc(0, top, 134, 40), Heartwood, () => Pen.Stroke(Oval(0, top, 76, 20), 5, Bark));
        Pen.Thing(Things.Axe, isFull ? 340 : 70, isFull ? -120 : -280, 290, isFull ? -24 : 200);
        for (int i = 0; i < (isFull ? 4 : 16); i++) At(Dice.Swing(440), Dice.Between(0, 70), Dice.Swing(90), 1, () => Bit(Box(-20, -7, 20, 7, 4), isFull ? Leaf : Heartwood));
    }

    /// <summary>A party that has lost its guide, and the luggage that it leaves behind.</summary>
    public void Souls(bool isFull)
    {
        Shadow(0, 0, 260);
        foreach (var (x, half, colour) in new[] { (-150, 120, Timber), (110, 90, Brick) })
        {
            // The handle ends at -half, lower than the top of the case at -half * 1.1, so the case
            // painted next hides its ends.
            Cord(Pitch, 8, (x - 34, -half), (x, -half - 44), (x + 34, -half));
            Part(Box(x - half, -half * 1.1, x + half, 0, 16), colour, () => Dot(x + half * .4, -half * .5, 24, Cream));
        }
        if (!isFull) return;
        Pen.Glow(0, -480, 520, Teal.Fade(.5));
        // The middle one is the largest and comes last, in front of the others. Dividing x by 40.0
        // gives each its tilt, -5.75 degrees at -230; the .0 keeps the fraction.
        foreach (var (x, y, size, thing) in new (int, int, double, Action<Pen>)[] { (-230, -760, .7, Things.Ticket), (250, -740, .75, Things.Compass), (-420, -420, .9, Things.Camera),
            (420, -380, .9, Things.Mug), (0, -440, 1.25, Things.Map) })
            At(x, y, x / 40.0, size, () => Soul(thing));
    }

    public void Splinters(bool isFull)
    {
        Pen.Glow(0, isFull ? -360 : -80, isFull ? 620 : 260, Arcane.Fade(.55), isFull ? .8 : .5);
        Shadow(0, 0, 360);
        // What remains is 70 + height / 14 high, in whole numbers, but as broad as before: the
        // crystal of 820 becomes a stump of 128 with a half width of about 101.
        foreach (var (x, height, turn) in new[] { (-280, 330, -38), (290, 370, 34), (-160, 560, -17), (170, 620, 14), (0, 820, -2), (-90, 260, -24), (110, 300, 22) })
            At(x, -50, turn, 1, () => Crystal(isFull ? height : 70 + height / 14, 44 + height * .07));
        // These cover the feet of the crystals, so they have to come after them.
        foreach (int x in (int[])[-330, 330, -170, 190, 10]) Boulder(x, -20, Dice.Between(66, 90));
        if (!isFull) return;
        foreach (var (x, y) in new[] { (-330, -640), (360, -700), (-470, -420) }) Pen.Thing(Things.Note, x, y, 90, x / 20.0);
        foreach (var (x, y) in new[] { (-30, -760), (290, -520), (-250, -460) }) Pen.Spark(x, y, 50, White);
    }

    /// <summary>
    /// size is half the width, and y lies near the middle, not at the foot: the outline reaches .9
    /// of size up and .7 down. Tilt and shade of grey are drawn anew for each call.
    /// </summary>
    void Boulder(double x, double y, double size) => At(x, y, Dice.Swing(16), 1, () =>
    {
        var colour = Granite.Mix(Stone, Dice.Next());
        Part(Poly((-size, -size * .2, 0, 20), (-size * .5, -size * .86, 0, 20), (size * .5, -size * .9, 0, 20), (size * 1.06, -size * .1, 0, 20), (size * .7, size * .7, 0, 20),
            (-size * .74, size * .7, 0, 20)), colour, () =>
        {
            Fill(Poly((-size, -size * .2), (-size * .5, -size), (size * .5, -size), (size * .2, -size * .3)), colour.Light().Fade(.6));
            Line(colour.Shade(1.5), 5, Sharp(size * .2, -size * .3), Sharp(size * .4, size * .1), Sharp(size * .26, size * .4));
        });
    });

    void Crown()
    {
        foreach (int side in Sides) Part(Tube((side * 110, -500, 46), (side * 260, -580, 32), (side * 320, -720, 20)), Bark);
        foreach (var (x, y, size) in new[] { (0, -960, 250), (-300, -820, 210), (310, -830, 210), (0, -760, 210) })
            Part(Puff(x, y, size * 1.15, size * .74, x + 9, 11, .3), Leaf.Lighter(x == 0 ? .1 : 0));
        foreach (var (x, y) in new[] { (-340, -800), (-110, -980), (120, -780), (340, -880) }) Part(Disc(x, y, 28), Glossy(Red));
        Eyes(0, -440, 42, (.9, .7), .1, Bark, -20);
        Mouth(Box(-56, -340, 56, -290, 22), 5);
        Bit(Smooth(Sharp(-112, -520), (-94, -474), (-112, -458), (-128, -474)), Glossy(Glass));
    }

    /// <summary>
    /// What is held goes over the body, and the hands go over its edges last, so that it looks
    /// gripped.
    /// </summary>
    void Soul(Action<Pen> held)
    {
        Part(Smooth((0, -170), (110, -100), (112, 60), Sharp(150, 190), Sharp(70, 150), Sharp(30, 200), Sharp(-24, 150), Sharp(-80, 190), (-112, 60), (-110, -100)), Spirit);
        Eyes(0, -80, 27, (Dice.Swing(1), Dice.Swing(.6)), .25, Spirit, -16);
        Mouth(Disc(0, -20, 18, 16));
        Pen.Thing(held, 0, 64, 130, Dice.Swing(14));
        foreach (int side in Sides) Bit(Disc(side * 68, 64, 22), Spirit);
    }

    /// <summary>
    /// The tip is at -height and the base at 20. height has to stay above half * 1.4 - 20, or the
    /// inner corner of the right facet sinks below the base; the stump of the 820 crystal comes
    /// closest, with that corner at about 14.
    /// </summary>
    void Crystal(double height, double half) => Part(Poly((-half * .7, 20), (-half, half - height), (0, -height), (half, half * 1.2 - height), (half * .7, 20)), Glossy(Arcane), () =>
    {
        Fill(Poly((-half * .7, 20), (-half, half - height), (0, -height), (-half * .2, half * 1.3 - height), (-half * .2, 20)), White.Fade(.35));
        Fill(Poly((half * .7, 20), (half, half * 1.2 - height), (half * .4, half * 1.4 - height), (half * .3, 20)), Cool.Fade(.35));
    });
}
