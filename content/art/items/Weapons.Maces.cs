/*
 * Paints a mace by drawing the shared haft, then one head picked from a table of methods, then
 * ornament and jewel on top. The head methods take no arguments and return nothing; they read
 * Style and use fixed places near the top of the haft, around y -160. Since the haft is already
 * there, solid heads cover it and rings leave it showing. Spikes and teeth go down before the ball
 * or disc that hides their roots.
 */
namespace KestroGames.Content;

partial class Weapons
{
    public void Mace()
    {
        Aura(0, -150, 220);
        Haft();
        // A head's place here is its shape number, so reordering changes which mace a given roll
        // produces. A roll of 11 or more would throw, so Maces must not exceed the length of this
        // table.
        Action[] heads = [Morningstar, Flanged, Hammer, Club, Bone, Spiked, Pan, Boulder, Anchor, Wheel, Flail];
        heads[Dice.Below("shape", Maces)]();
        Ornament(0, -84, .8);
        // The place is the same for all heads. It falls within the Morningstar's ball, but for the
        // Flail it lies on the haft, as that ball hangs off to the right.
        if (IsSpecial) Jewel(0, -162, 20, Style.Gem);
    }

    void Morningstar()
    {
        for (int i = 0; i < 9; i++)
        {
            // Nine spikes, 40 degrees apart, from 12 to 332.
            double angle = i * 40 + 12;
            // The spike is modelled pointing up, while angle 0 means right, hence the extra 90.
            // Its tip ends 108 from the ball's centre and its root at 58, inside the radius of 74
            // painted next.
            At(70 * Cos(angle), -160 + 70 * Sin(angle), angle + 90, 1, 1, () => Part(Smooth(Sharp(-16, 12), Sharp(0, -38), Sharp(16, 12)), Metal(Style.Trim)));
        }
        Part(Oval(0, -160, 74), Metal(Style.Metal));
        foreach (var (x, y) in new[] { (-22, -180), (24, -150), (-14, -130) }) Part(Polygon((x - 12, y), (x - 2, y - 14), (x + 12, y), (x + 2, y + 12)),
            Metal(Style.Trim), ink: 4, cast: .5);
    }

    void Flanged()
    {
        Part(Smooth((-26, -96), (-62, -150), (-48, -210), Sharp(0, -250), (48, -210), (62, -150), (26, -96)), Metal(Style.Metal), () =>
        {
            foreach (int side in NearAndFar) Line(Hex(Style.Metal).Darker(.5), 7, (side * 10, -238), (side * 30, -165), (side * 14, -100));
        });
        Part(Oval(0, -98, 34, 13), Metal(Style.Trim));
    }

    void Hammer()
    {
        Part(Slab(12, (-104, -214), (104, -214), (104, -110), (-104, -110)), Metal(Style.Metal), () =>
        {
            foreach (int side in NearAndFar) Fill(Slab(4, (side * 70, -214), (side * 56, -214), (side * 56, -110), (side * 70, -110)), Hex(Style.Trim));
        });
        // Taller than the hammer's block at both ends, so it also hides the top of the haft.
        Part(Slab(6, (-30, -228), (30, -228), (30, -96), (-30, -96)), Metal(Style.Trim));
    }

    void Club()
    {
        var grain = Hex(0x5A3418).Fade(.7);
        Part(Smooth((-16, -20), (-40, -110), (-52, -200), (-20, -246), (26, -242), (54, -196), (38, -110), (16, -20)), Hex(0xA06A3A), () =>
        {
            Line(grain, 5, (-14, -220), (-20, -120), (-6, -40));
            Line(grain, 5, (16, -200), (14, -110));
        });
        // The third number is the way the stud points: (50, -170, 1) has its tip at x 84, while -1
        // turns it to the left.
        foreach (var (x, y, side) in new[] { (-48, -190, -1), (50, -170, 1), (-40, -130, -1), (36, -118, 1) })
            Part(Smooth(Sharp(x - side * 6, y - 11), Sharp(x + side * 34, y - 6), Sharp(x - side * 6, y + 11)), Metal(Style.Metal), ink: 4, cast: .3);
        Part(Smooth(Sharp(-10, -236), Sharp(4, -276), Sharp(16, -238)), Metal(Style.Metal), ink: 4, cast: .3);
    }

    void Bone() =>
        Part(Smooth((-14, -90), (-22, -150), (-62, -176), (-58, -228), (-16, -232), (0, -214), (18, -236), (60, -226), (58, -174), (22, -150), (14, -90)), Hex(0xF0E2C0));

    void Spiked()
    {
        Part(Smooth((-40, -104), (-76, -150), (-66, -206), (0, -226), (66, -206), (76, -150), (40, -104)), Metal(Style.Metal), () =>
        {
            // Five diamonds, 34 apart, from x -68 to 68.
            for (int i = -2; i <= 2; i++) Fill(Polygon((i * 34 - 12, -170), (i * 34, -192), (i * 34 + 12, -170), (i * 34, -148)), Hex(Style.Trim));
        });
        Part(Smooth(Sharp(-20, -218), Sharp(0, -272), Sharp(20, -218)), Metal(Style.Trim));
    }

    /// <summary>Somebody's kitchen misses it.</summary>
    void Pan()
    {
        Part(Oval(0, -186, 94), Metal(Hex(Style.Metal).Darker(.3)), () => Stroke(Oval(0, -186, 78), 5, Hex(Style.Metal).Darker(.6)));
        // From here on each layer lies on the last: the dark inside, the white of an egg, then the
        // yolk. A cast of 0 keeps the inside from looking like a separate raised piece.
        Part(Oval(0, -186, 70), Hex(Style.Metal).Darker(.5), cast: 0);
        Part(Smooth((-34, -200), (-4, -226), (34, -206), (40, -170), (4, -150), (-36, -162)), Hex(0xFFF8EC), ink: 4, cast: .2);
        Part(Oval(2, -188, 17), Shiny(Hex(0xF8B830), .9), ink: 4, cast: .2);
    }

    void Boulder()
    {
        var stone = Hex(0x948E98);
        Part(Smooth((-60, -108), (-92, -160), (-66, -222), (6, -244), (78, -214), (92, -150), (52, -104)), stone, () =>
        {
            Line(stone.Darker(.4), 5, (-40, -214), (-22, -180), (-40, -150));
            Line(stone.Darker(.4), 5, (40, -140), (24, -164), (42, -190));
        });
        // Each strap starts on one side at the top and ends on the other at the bottom, so the two
        // cross over the stone.
        foreach (int side in NearAndFar) Part(Tube((side * -30, -238, 7), (side * 6, -170, 7), (side * 34, -100, 7)), Hex(Style.Wrap), ink: 4, cast: .4, thickness: 14);
    }

    void Anchor()
    {
        Part(Smooth(Sharp(-118, -176), Sharp(-92, -222), Sharp(-62, -190), (-54, -160), (0, -136), (54, -160), Sharp(62, -190), Sharp(92, -222), Sharp(118, -176),
            (76, -116), (0, -92), (-76, -116)), Metal(Style.Metal));
        Part(Tube((0, -240, 12), (0, -110, 13)), Metal(Style.Metal));
        Part(Oval(0, -254, 26) - Oval(0, -254, 12), Metal(Style.Trim));
    }

    void Wheel()
    {
        // Teeth are modelled above the hub and turned about it in steps of 45 degrees. They run
        // from 66 to 102 out, so the disc of radius 78 covers their roots. The haft shows through
        // the hole.
        for (int i = 0; i < 8; i++) At(0, -172, i * 45, 1, 1, () => Part(Polygon((-20, -66), (-12, -102), (16, -102), (20, -66)), Metal(Style.Trim), ink: 5, cast: .4));
        Part(Oval(0, -172, 78) - Oval(0, -172, 26), Metal(Style.Metal), () => Stroke(Oval(0, -172, 52), 5, Hex(Style.Metal).Darker(.4)));
    }

    void Flail()
    {
        Part(Oval(0, -222, 17) - Oval(0, -222, 7), Metal(Style.Trim));
        // Three links lead from the ring on the haft towards the ball; moving the ball means
        // moving these as well.
        foreach (var (x, y) in new[] { (24, -238), (52, -238), (76, -218) }) Part(Oval(x, y, 17, 12, 20) - Oval(x, y, 7, 4, 20), Metal(Style.Metal), ink: 4, cast: .3);
        for (int i = 0; i < 7; i++)
        {
            // Seven steps of 51 make 357 degrees, so the gap between the last spike and the first
            // is 54. Roots reach in to 34, under the ball of radius 48.
            double angle = i * 51 + 20;
            At(88 + 44 * Cos(angle), -154 + 44 * Sin(angle), angle + 90, 1, 1, () => Part(Smooth(Sharp(-13, 10), Sharp(0, -30), Sharp(13, 10)), Metal(Style.Trim), ink: 4));
        }
        Part(Oval(88, -154, 48), Metal(Style.Metal));
    }
}
