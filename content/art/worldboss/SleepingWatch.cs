/*
 * Builds the sleeping watchman from figure parts, in the order in which they overlap: shadow,
 * bell, stool, halberd, far leg, body, near leg, arm and at last the head. Draw is the way in;
 * Bell, Leg and Head are its steps and rely on being called in that order.
 */
namespace KestroGames.Content;

/// <summary>The man who should have rung the alarm, on a stool at y = 0. He has put a sock on the clapper, for some peace.</summary>
sealed class SleepingWatch(Figure figure) : Caricature(figure)
{
    static readonly SKColor Skin = Hex(0xEFB084), Whiskers = Hex(0xD8D2CC), Hose = Hex(0x3E4A7A);

    public void Draw()
    {
        Under(() => Figure.GroundShadow(0, -6, 300, 30, .8));
        Bell();
        foreach (int side in FarAndNear) Part(Tube((60 + side * 60, -130, 15), (60 + side * 86, -10, 13)), Timber);
        Part(Tube((190, -10, 9), (110, -640, 9)), Timber.Lighter(.15));
        Part(Smooth(Sharp(116, -590), Sharp(50, -540), (26, -600), Sharp(40, -660), Sharp(108, -630), Sharp(100, -720), Sharp(124, -636)), Steel);
        // This leg comes before the body and the other one after it, so he sits between them.
        Leg(-30, -250);
        Part(Oval(40, -236, 140, 132, 20), Brick, () =>
        {
            Fill(Block(-10, -380, 40, -90), Gold);
            Fill(Forms.Strip(32, 32, (-100, -210), (30, -170), (180, -190)), DarkWood);
        });
        Leg(20, -170);
        Part(Tube((130, -310, 40), (150, -226, 36), (60, -232, 30)), Steel);
        Fist(30, -238, 34, 0, Skin);
        // The head is drawn around its own origin; the place and the tilt of 16 are given here.
        At(56, -410, 16, 1, 1, Head);
    }

    void Leg(double hip, double heel)
    {
        // The knee lies 20 left of halfway between hip and heel: for -30 and -250 it is at -160.
        Part(Tube((hip, -140, 48), ((hip + heel) / 2 - 20, -116, 38), (heel, -42, 28)), Hose);
        Part(Oval(heel - 22, -62, 34, 64, -18), DarkWood.Lighter(.15));
    }

    void Head()
    {
        Ears(0, 0, 22, 92, Skin);
        Part(Oval(0, 0, 92, 88), Skin, () => Cheeks(-6, 20, 36, 56));
        // Each eye is a line that dips in the middle, a closed lid.
        foreach (int side in FarAndNear) Line(6, (side * 38 - 28, -16), (side * 38 - 8, -4), (side * 38 + 12, -16));
        Part(Oval(-10, 62, 20, 19), Hollow.Mix(Scarlet, .3), ink: 4, cast: 0);
        Moustache(-10, 30, 84, -24, Whiskers);
        Nose(-12, 12, 23, Skin);
        Part(Smooth(Sharp(-94, -44), (-66, -112), (0, -134), (66, -112), Sharp(94, -44)), Steel);
        // The brim follows the crown to cover its lower edge.
        Part(Smooth(Sharp(-140, -16), (-80, -58), (0, -66), (80, -58), Sharp(140, -16), (0, -34)), Steel.Lighter(.15));
    }

    void Bell()
    {
        Part(Tube((260, -10, 18), (262, -800, 16)), Timber.Darker(.1));
        Part(Tube((280, -780, 14), (-130, -790, 13)), Timber);
        // The sock starts at -650, above the bell's rim at -640, and is painted first, so it seems
        // to come out of the bell.
        var sock = Tube((-70, -650, 15), (-70, -580, 17), (-104, -560, 16));
        Part(sock, Linen, () => Hoops(sock, 24, Scarlet, 3));
        Part(Smooth(Sharp(-150, -640), (-118, -680), (-104, -750), (-70, -776), (-36, -750), (-22, -680), Sharp(10, -640)), Brass);
        Part(Tube((-150, -640, 9), (10, -640, 9)), Brass.Lighter(.2));
    }
}
