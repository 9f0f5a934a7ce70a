/*
 * Draws a sleeping gnome from the back forward, with the staff and its nest between the robe and
 * the arm that holds them. Head receives the beard and the hat as a callback, so those two are
 * placed in the head's coordinates.
 */
namespace KestroGames.Content;

/// <summary>He has queued so long that he sleeps on his feet, and a bird has built on his staff.</summary>
sealed class DozingWizard(Figure figure) : HotelGuest(figure, Features)
{
    const int PointedHat = 2;

    static readonly FaceFeatures Features = new() { Race = Race.Gnome, Skin = 0, Hair = 7, Brows = 3, Nose = 6, Ears = 2, Mouth = 3 };
    static readonly SKColor Robe = Hex(0x4A4FA0), Beard = Hex(0xE8ECF0), Straw = Hex(0xC89A4A), Bird = Hex(0x6AC0E8);

    public override void Draw()
    {
        Legs(Robe, Red);
        Part(Smooth((-50, -330), (60, -330), (96, -220), Sharp(116, -40), (0, -26), Sharp(-116, -40), (-96, -220)), Robe, () =>
        {
            Line(Gold, 12, (-120, -58), (0, -44), (120, -58));
            for (int i = 0; i < 5; i++) Fill(Star(-76 + i * 38, -100 - i % 2 * 50, 13, 6), Gold);
        });
        Part(Tube((150, 0, 9), (158, -260, 10), (150, -480, 12)), Haft);
        Nest();
        Part(Tube((66, -290, 28), (110, -230, 30), (140, -256, 32)), Robe);
        // Staff, sleeve and fist come in this order so that the hand closes round the staff, which
        // passes x = 158 at about this height.
        Fist(156, -266, 25, 0, Skin);
        Part(Tube((-66, -290, 28), (-112, -230, 28), (-124, -180, 32)), Robe);
        Suitcase(-124, -142, 0, Teal);
        Fist(-124, -146, 24, 90, Skin);
        Head(14, -372, 12, .84, Mood.Sleepy with { Lid = .78 }, () =>
        {
            Part(Smooth(Sharp(-84, 40), (0, 84), Sharp(84, 40), (76, 150), Sharp(30, 270), (-50, 160)), Beard);
            Hat(0, -78, 220, PointedHat);
        });
    }

    /// <summary>
    /// Its origin lies 10 above the staff's end at -480, and the straw reaches 20 down, so nest and
    /// staff overlap.
    /// </summary>
    void Nest() => At(150, -490, 0, 1, 1, () =>
    {
        // The bird goes before the straw, whose upper edge at -14 hides its lowest part.
        Part(Oval(0, -30, 28, 26) + Polygon((-20, -30), (-52, -54), (-24, -10)), Bird);
        Part(Polygon((24, -42), (48, -34), (24, -26)), Gold, ink: 3);
        Bead(12, -40, 5, Ink);
        Part(Smooth(Sharp(-50, -14), Sharp(50, -14), (30, 20), (-30, 20)), Straw, () =>
        {
            for (int i = -2; i <= 2; i++) Line(Straw.Darker(.4), 3, (i * 18 - 14, -10), (i * 18 + 12, 16));
        });
    });
}
