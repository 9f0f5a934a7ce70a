/*
 * Paints a two-legged lizard facing left. Draw works from back to front: the far leg and arm in a
 * darker skin, the body, the neck plates, the near limbs, and finally the head over the end of the
 * neck. Leg and Arm serve both sides, so only position and shade set far from near.
 */
namespace KestroGames.Content;

/// <summary>The family of raptors: lizards on two legs.</summary>
sealed class Raptor : DragonKin
{
    readonly Material skin, belly;
    readonly SKColor stripes;

    public Raptor(Figure figure) : base(figure)
    {
        skin = Hex(Dice.Pick("colour", 0x5FA05Au, 0xC8743Au, 0x4A8A9Au));
        belly = Hex(0xF0DCA8);
        stripes = skin.Colour.Darker(.45);
    }

    public override void Draw()
    {
        Leg(70, skin.Darker(.18));
        Arm(-120, -300, skin.Darker(.18));
        var body = Tube((480, -420, 8), (340, -390, 32), (190, -340, 74), (30, -320, 116), (-110, -360, 96), (-176, -470, 62), (-190, -560, 48));
        Part(body, skin, () =>
        {
            Fill(Smooth((-300, -440), (-170, -380), (-60, -250), (120, -220), (260, -260), (200, -120), (-300, -120)), belly.Colour);
            // Stripes follow the belly fill so that they lie over it. The fourth reaches lowest,
            // to -340, and the last stops at -380.
            for (int i = 0; i < 9; i++) Fill(Smooth(Sharp(-120 + i * 62, -520), Sharp(-84 + i * 62, -520), Sharp(-92 + i * 62, -340 - Math.Abs(i - 3) * 8)), stripes);
        }, thickness: 200);
        // The callback reads i, which all turns of the loop share, so the alternating colours
        // depend on At running it at once.
        for (int i = 0; i < 5; i++) At(-116 - i * 12, -430 - i * 46, 62 + i * 5, 1, 1, () =>
            Part(Smooth(Sharp(-14, 6), (-18, -40), Sharp(4, -92), (18, -36), Sharp(14, 6)), i % 2 == 0 ? Hex(0xD8442E) : Hex(0xF0B030), cast: .4));
        Leg(-10, skin);
        Arm(-160, -330, skin);
        At(-206, -600, -4, 1, 1, () => DragonHead(skin, belly, Mood, Hex(0xF0C030), 3, skin));
    }

    void Leg(double x, Material colour)
    {
        Part(Tube((x + 30, -290, 84), (x - 20, -190, 56), (x + 60, -120, 30), (x + 20, -34, 25)), colour);
        Foot(x + 18, 0, 46, colour);
    }

    void Arm(double x, double y, Material colour)
    {
        Part(Tube((x + 20, y, 30), (x - 20, y + 60, 23), (x - 76, y + 46, 19)), colour);
        Paw(x - 84, y + 46, 24, -80, colour);
    }
}
