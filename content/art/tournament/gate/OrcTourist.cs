/*
 * Paints one tourist in layers from back to front: the axe goes first, so that the body stands
 * before it, and each fist follows its arm, so that the left one closes over the haft. Axe and
 * SunHat are handed on as callbacks and draw around an origin of their own, which At and Head put
 * in place.
 */
namespace KestroGames.Content;

/// <summary>She wears flowers and a sun hat, and her axe has its luggage label.</summary>
sealed class OrcTourist(Figure figure) : HotelGuest(figure, Features)
{
    static readonly FaceFeatures Features = new() { Race = Race.Orc, IsWoman = true, Skin = 1, Hair = 3, HairColour = 0, Brows = 1, Nose = 2, Ears = 1, Mouth = 3, Iris = 2 };
    static readonly SKColor Shirt = Hex(0xF07AA0), Straw = Hex(0xF0CE7A);

    public override void Draw()
    {
        At(-126, -270, -4, 1, 1, Axe);
        Legs(Skin, Leather);
        Trunk(Shirt, 112, () =>
        {
            // Three rows of three flowers, the middle row shifted by 30: i = 4 gives x = -80 + 70
            // + 30 = 20 and y = -224.
            for (int i = 0; i < 9; i++) Flower(-80 + i % 3 * 70 + i / 3 % 2 * 30, -290 + i / 3 * 66);
        });
        Part(Tube((104, -290, 38), (166, -230, 32), (112, -176, 26)), Skin);
        Fist(104, -172, 29, 150, Skin);
        Part(Tube((-104, -290, 38), (-160, -206, 33), (-120, -244, 28)), Skin);
        Fist(-124, -256, 31, -4, Skin);
        Head(6, -404, -4, .9, Mood.Angry with { LookX = .7 }, SunHat);
    }

    void Axe()
    {
        Part(Tube((0, 90, 11), (0, -350, 11)), Haft);
        Part(Smooth(Sharp(10, -330), (-40, -334), Sharp(-76, -366), (-104, -296), Sharp(-76, -226), (-40, -262), Sharp(10, -266)), Metal(Steel));
        Line(Linen, 4, (0, -160), (-26, -140), (-34, -116));
        // The label follows its string so that it covers the lower end.
        Part(Slab(5, (-56, -120), (-16, -116), (-22, -56), (-62, -60)), Linen, () => Line(Red, 7, (-37, -102), (-41, -72)), ink: 3.4);
    }

    void SunHat()
    {
        Part(Smooth((-170, -62), (-80, -112), (80, -112), (170, -70), (90, -62), (0, -72), (-90, -56)), Straw);
        Part(Smooth(Sharp(-84, -96), (-60, -160), (60, -160), Sharp(84, -96), (0, -88)), Straw, () => Line(Teal, 24, (-90, -108), (0, -100), (90, -108)));
        Flower(56, -112);
    }

    void Flower(double x, double y)
    {
        for (int i = 0; i < 5; i++) Fill(Oval(x + Figure.Cos(i * 72) * 13, y + Figure.Sin(i * 72) * 13, 10), Linen);
        Fill(Oval(x, y, 7), Gold);
    }
}
