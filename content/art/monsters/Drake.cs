/*
 * Paints a four-legged dragon in side view, facing left, with its feet at y = 0 and heights
 * negative. The constructor fixes the palette and wing length; Draw then layers from back to
 * front: far wing, far legs and tail, the trunk, then neck, near legs, near wing and head. Later
 * parts cover earlier ones, so the order of calls decides what shows. A subclass can change the
 * wings, or add to the head, without touching that order.
 */
namespace KestroGames.Content;

/// <summary>A dragon on four legs.</summary>
class Drake : DragonKin
{
    readonly SKColor colour, iris;
    readonly Material scales, belly, horns, spikes;
    readonly double wing;

    /// <param name="hide">The colour of its scales, if they are not left to chance.</param>
    public Drake(Figure figure, SKColor? hide = null) : base(figure)
    {
        // A given hide skips this roll altogether, because the right side of ?? runs only on null.
        colour = hide ?? Dice.Pick("colour", Hex(0x5F9A46), Hex(0xB8402F), Hex(0x3F6FB8), Hex(0x8A4EA0), Hex(0xE0A040));
        scales = colour;
        belly = Dice.Pick("belly", Hex(0xF0D898), Hex(0xE8C0A0));
        horns = Dice.Pick("horns", Hex(0xF0E2C0), Hex(0x4A3A42));
        spikes = Dice.Pick("spikes", Hex(0xE07A30), Gold, Hex(0x3E3048));
        iris = Dice.Pick("iris", Hex(0xF0C030), Hex(0xE05030));
        // Rolled once and kept, so the far and near wings agree in length.
        wing = Dice.Between("wg", 250, 340);
    }

    public override void Draw()
    {
        Behind();
        Body();
        Neck();
    }

    protected virtual void Wing(double size, Material skin) => BatWing(size, skin);

    /// <summary>Behind the head, around its origin.</summary>
    protected virtual void Collar() { }

    /// <summary>On the head, around its origin.</summary>
    protected virtual void Headgear() { }

    void Behind()
    {
        At(60, -330, -16, 1, 1, () => Wing(wing, scales.Darker(.26)));
        Leg(210, scales.Darker(.24), 34);
        Leg(-90, scales.Darker(.24), 34);
        var tail = Tube((200, -230, 70), (320, -190, 44), (420, -220, 24), (450, -320, 10));
        Spikes(tail, -130, 0, 6, 15, 40, spikes);
        Part(tail, scales);
    }

    void Body()
    {
        var body = Smooth((-190, -300), (-80, -350), (80, -340), (230, -310), (270, -210), (180, -130), (0, -110), (-150, -140), (-210, -220));
        Spikes(body, -110, -50, 4, 18, 46, spikes);
        Part(body, scales, () =>
        {
            Fill(Smooth((-220, -180), (0, -150), (250, -170), (200, -60), (-200, -60)), belly.Colour);
            for (int i = 0; i < 12; i++)
            {
                // Integer arithmetic lays twelve scale marks in two rows of six: i = 7 gives x =
                // -110 + 54 = -56 and y = -290 + 46 = -244.
                double x = -110 + i % 6 * 54, y = -290 + i / 6 * 46;
                Line(colour.Darker(.36).Fade(.7), 5, (x - 14, y), (x, y + 14), (x + 14, y));
            }
        });
    }

    void Neck()
    {
        // The neck's end and the head's place both derive from this pair, which keeps them joined
        // for each roll.
        double neckX = -Dice.Between("nx", 190, 240);
        double neckY = -Dice.Between("ny", 430, 560);
        var neck = Tube((-110, -250, 80), (-190, -340, 62), (neckX + 40, neckY + 20, 46));
        Spikes(neck, -70, 40, 5, 15, 42, spikes);
        Part(neck, scales, () =>
        {
            for (int i = 0; i < 7; i++)
                Fill(Tube((-300, -190 - i * 40, 13), (-200, -200 - i * 40, 13)), belly.Colour);
        });
        Weld(-80, -240, 80, colour);
        Leg(190, scales, 42);
        Weld(204, -210, 56, colour);
        Leg(-140, scales, 42);
        At(20, -330, -30, 1.05, 1.05, () => Wing(wing, scales.Darker(.12)));
        At(neckX + 10, neckY, Dice.Between("tilt", -8, 10), 1.06, 1.06, () =>
        {
            Collar();
            DragonHead(scales, belly, Mood, iris, Dice.Below("horn", 4), horns);
            Headgear();
        });
    }

    /// <summary>
    /// Widths follow from radius: 42 gives 63 at the hip, 42 at the knee, 37.8 at the ankle and
    /// 50.4 for the foot.
    /// </summary>
    void Leg(double x, Material skin, double radius)
    {
        Part(Tube((x + 10, -190, radius * 1.5), (x + 22, -100, radius), (x, -34, radius * .9)), skin);
        Foot(x + 8, 0, radius * 1.2, skin);
    }
}
