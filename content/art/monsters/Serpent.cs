/*
 * Builds a legless dragon from overlapping tubes, from the ground up. The constructor rolls the
 * colours; Draw then lays the coils and adds neck and head on top. The tubes are separate shapes
 * whose ends meet at nearly the same points, so moving one end means moving its neighbour. Spikes
 * are drawn before the tube they grow from, which covers their roots.
 */
namespace KestroGames.Content;

/// <summary>A coiled dragon without legs.</summary>
sealed class Serpent : DragonKin
{
    readonly Material scales, belly, horns, spikes;
    readonly SKColor iris;

    public Serpent(Figure figure) : base(figure)
    {
        var colour = Dice.Pick("colour", Hex(0x4F9A56), Hex(0xC8452F), Hex(0x2F8F9F), Hex(0x7A56A8), Hex(0xD89A30));
        scales = colour;
        belly = Dice.Pick("belly", Hex(0xF0D898), Hex(0xE8C0A0), Hex(0xD8E0B0));
        horns = Dice.Pick("horns", Hex(0xF0E2C0), Hex(0x4A3A42), Hex(0xD89A40));
        spikes = Dice.Pick("spikes", Hex(0xE07A30), Gold, Brick);
        iris = Dice.Pick("iris", Hex(0xF0C030), Hex(0xE05030), Hex(0x80C040));
    }

    public override void Draw()
    {
        Coils();
        Neck();
    }

    void Coils()
    {
        // The lower coil ends at (-190, -100), where the upper one starts, and the upper passes
        // (170, -270), near the root of the neck.
        var coil = Tube((250, -70, 14), (180, -50, 44), (40, -48, 62), (-120, -58, 62), (-190, -100, 56));
        var tail = Tube((200, -60, 42), (280, -70, 30), (330, -150, 17), (300, -220, 6));
        Spikes(tail, -120, 10, 5, 13, 34, spikes);
        Part(tail, scales);
        Spikes(coil, -130, -50, 5, 15, 40, spikes);
        Part(coil, scales, () =>
        {
            for (int i = 0; i < 12; i++)
                Line(belly.Colour, 15, (-190 + i * 40, -14), (-180 + i * 40, -30));
        });
        var upperCoil = Tube((-190, -110, 56), (-110, -170, 62), (40, -160, 62), (150, -190, 58), (170, -270, 56), (90, -330, 54));
        Spikes(upperCoil, -60, 40, 6, 15, 40, spikes);
        Part(upperCoil, scales);
    }

    void Neck()
    {
        // Only the neck's upper end moves with this roll; the head follows it, 20 higher.
        double neckY = -Dice.Between("ny", 460, 540);
        var neck = Tube((150, -270, 56), (60, -340, 60), (-10, -400, 56), (10, neckY, 48));
        Spikes(neck, -40, 50, 4, 15, 42, spikes);
        Part(neck, scales, () =>
        {
            for (int i = 0; i < 8; i++)
                Fill(Tube((-110, -270 - i * 30, 12), (-16, -262 - i * 30, 12)), belly.Colour);
        });
        // The negative horizontal scale mirrors the left fin. Both come before the head, so it
        // stays in front.
        if (Dice.Chance("fins", .6))
            foreach (int side in FarAndNear)
                At(side > 0 ? 60 : -40, -400, 0, side * .7, .7, () => BatWing(190, scales.Darker(.2)));
        At(-20, neckY - 20, Dice.Between("tilt", -8, 8), 1.2, 1.2, () => DragonHead(scales, belly, Mood, iris, Dice.Below("horn", 4), horns));
    }
}
