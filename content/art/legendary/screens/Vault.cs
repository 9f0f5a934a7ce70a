/*
 * Paints the treasure vault from back to front: wall, floor, round door, side wings, hoards and
 * dais, with the light last. Foreground and the four themed garlands are separate calls that
 * belong after Paint, whose first fill covers the whole scene. Garland hangs whatever ornament it
 * is handed. Hoard builds the heaps of gold, in the vault, in the foreground and behind the door.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Behind the last boss: a vault full of gold, with a dais for the last chest; and what a theme hangs into it. The origin is the middle of the screen.</summary>
sealed class Vault(Pen pen) : Stagecraft(pen)
{
    const int Reach = 1140, Half = 666, Foot = 200;

    static readonly SKColor Masonry = Hex(0x7C6C9C), Curtain = Hex(0xB02E44), Marble = Hex(0xE8DCE4);
    static readonly SKRect Scene = new(-Reach, -Half, Reach, Half);

    public void Paint()
    {
        Fill(RoundBox(-Reach, -Half, Reach * 2, Half * 2, 0), Masonry.Shade(1.2));
        Courses(new SKRect(-Reach, -Half, Reach, Foot), 150, 66, Masonry);
        Plane(RoundBox(-Reach, Foot, Reach * 2, Half, 0), Masonry.Shade(.4), () =>
        {
            for (int joint = -8; joint <= 8; joint++) Line(Pitch.Fade(.35), 6, (joint * 150, Foot), (joint * 380, Half));
            foreach (int y in (int[])[260, 350, 480]) Line(Pitch.Fade(.35), 6, (-Reach, y), (Reach, y));
        });
        RoundDoor();
        // Wing is drawn for the right side only; a horizontal scale of -1 mirrors it to the left.
        foreach (int side in Sides) Pen.At(0, 0, 0, side, 1, Wing);
        Hoard(-800, 350, 420, 330, Things.Crown, Things.Sword, Things.Chalice);
        Hoard(820, 360, 440, 380, Things.Trophy, Things.Shield, Things.Helmet);
        Dais();
        Illuminate(Scene, Hex(0x6C5090), light =>
        {
            light.Glow(0, 60, 1300, Hex(0xFFE4B0), .75);
            foreach (int side in Sides) light.Glow(side * 820, 160, 640, Hex(0xA88848));
        });
    }

    /// <summary>Heaps in the lower corners, before everything else.</summary>
    public void Foreground()
    {
        // The feet lie 30 below the bottom edge of the scene, so only the upper part of each heap
        // shows.
        Hoard(-1060, Half + 30, 380, 220, Things.Chalice, Things.Ring);
        Hoard(1080, Half + 30, 340, 190, Things.Amulet, Things.Mug);
    }

    public void Pumpkins() => Garland(number =>
    {
        foreach (int x in (int[])[-26, 26, 0]) Part(Disc(x, 70, 36, 50), Orange.Lighter(number % 2 * .15));
        foreach (int side in Sides) Fill(Poly((side * 8, 66), (side * 24, 44), (side * 38, 66)), Pitch);
        Fill(Poly((-32, 82), (32, 82, -26)), Pitch);
        Line(7, (-30, 84), (0, 98), (30, 84));
    });

    public void Baubles() => Garland(number =>
    {
        Fill(Puff(0, 0, 80, 26, number), Green.Darker(.3));
        Bit(Box(-12, 16, 12, 40), Brass);
        Striped(Disc(0, 80, 46), Glossy(Gaudy[number % Gaudy.Length]), White.Fade(.7), 10, 80);
    });

    public void Eggs() => Garland(number => Striped(Smooth((0, 12), (42, 76), (0, 126), (-42, 76)), Glossy(Gaudy[number % Gaudy.Length].Lighter(.3)), White, 11, 70 + number * 13));

    public void Pennants() => Garland(number => Part(Poly((-62, 0), (62, 0), (0, 140)), Gaudy[number % Gaudy.Length], () => Fill(Spiked(0, 44, 26, 5, .45), White)));

    /// <summary>A swag in each upper corner, which leaves the middle to the banner.</summary>
    void Garland(Action<int> ornament)
    {
        const int Count = 5;
        foreach (int side in Sides)
        {
            // Seven knots, of which the first lies above the top edge and the last, at 1200, past
            // the side edge at 1140; the five between them carry the ornaments.
            Knot[] swag = [.. Enumerable.Range(0, Count + 2).Select(i => new Knot(side * (420 + i * 130), -Half - 10 + 260 * Figure.Sin(i * 17)))];
            Cord(Rope, 6, swag);
            // Numbers run from 1 to 5 on the left and from 5 to 9 on the right, so the two sides
            // do not simply repeat each other.
            foreach (int i in Enumerable.Range(1, Count)) At(swag[i].X, swag[i].Y, Dice.Swing(8), 1, () => ornament(i + (side + 1) * 2));
        }
    }

    /// <summary>The round door stands open, and there is more behind it.</summary>
    void RoundDoor()
    {
        const int Middle = -130;
        Part(Disc(0, Middle, 440), Iron);
        Plane(Disc(0, Middle, 370), Night.Mix(Violet, .3), () =>
        {
            // Fourteen wedges of 13 degrees with equal gaps; the radius of 700 carries them past
            // the opening all round.
            for (int ray = 0; ray < 14; ray++) Fill(Poly((0, 60), (SKPoint)Around(0, 60, 700, ray * 26), (SKPoint)Around(0, 60, 700, ray * 26 + 13)), Violet.Fade(.4));
            Pen.Glow(0, 200, 460, Orange);
            foreach (int side in Sides) At(side * 230, 240, 0, .6, () => Hoard(0, 0, 520, 420));
        });
        foreach (var bolt in Circle(0, Middle, 405, 20)) Bit(Disc(bolt.X, bolt.Y, 17), Brass);
        Lamp(0, Foot, 300, Warm.Times(.6));
    }

    void Wing()
    {
        Plane(new Arch(130, 480).Outline().Moved(830, 0), Night, () => Pen.Glow(830, -60, 300, Violet));
        At(560, Foot + 30, () =>
        {
            Striped(Taper(-900, 50, -50, 60), Marble, Marble.Shade(.4), 12);
            Part(Box(-82, -70, 82, 0), Brass);
        });
        Striped(Poly((760, -Half - 9, 0), (Reach + 9, -Half - 9), (Reach + 9, 240), (1040, 240, 20), (1070, -120, -110)), Curtain, Curtain.Shade(.7), 26, -6);
        Cord(Gold, 14, (1056, -130), (1100, -100), (Reach, -110));
    }

    void Dais()
    {
        Shadow(0, 450, 460);
        // The lower, wider step comes first, so that the upper one stands on it; in each step the
        // darker disc 40 below shows as its side.
        foreach (var (y, half) in new[] { (410, 500), (350, 410) })
        {
            Pen.Cel(Disc(0, y + 40, half, half * .2), Marble.Shade(.9), 6);
            Pen.Cel(Disc(0, y, half, half * .2), Marble, 6, 8);
        }
        Plane(Disc(0, 344, 340, 62), Curtain);
        Pen.Stroke(Disc(0, 344, 312, 52), 8, Gold);
    }

    /// <summary>
    /// Finds go in first and the gold over them, so they stick out of the heap; without finds it is
    /// plain gold.
    /// </summary>
    void Hoard(double x, double foot, double half, double height, params Action<Pen>[] finds) => At(x, foot, () =>
    {
        // i * 2 % 3 runs 0, 2, 1: the first find goes left, the second right, the third to the
        // middle and higher up. A fourth would land on the first again.
        foreach (var (i, find) in finds.Index()) Pen.Thing(find, (i * 2 % 3 - 1) * half * .36, -height * (i * 2 % 3 == 1 ? 1.1 : .86), 190, Dice.Swing(24));
        Pen.Cel(Smooth(Sharp(-half, 0), (-half * .5, -height * .56), (0, -height), (half * .5, -height * .6), Sharp(half, 0), (0, 30)), Gold.Darker(.1), 6, 34);
        for (double y = 30 - height; y < 20; y += 21)
        {
            // Rows widen with the slope: with half 420 and height 330, the top row at -300 reaches
            // 38 to each side and the last, at 15, reaches 439.
            double width = half * (y + height) / height;
            for (double left = -width; left < width; left += Dice.Between(46, 110))
                At(left, y + Dice.Swing(8), Dice.Swing(22), 1, () => Pen.Cel(Oval(0, 0, 25, 13), Dice.Chance(.06) ? Dice.Pick(Red, Teal, Blue) : Gold.Lighter(Dice.Between(0, .4)), 2.5, 4));
        }
        for (int i = 0; i < 4; i++) Pen.Spark(Dice.Swing(half * .5), -Dice.Between(20, height * .7), 30, White);
    });
}
