/*
 * Draws a knight from the back forward: legs, trunk, the duck ring, the arm with its suitcase,
 * shoulders and head. Plume is handed to Head and so uses the head's coordinates, not the body's.
 */
namespace KestroGames.Content;

/// <summary>He has heard that there is a lake, and wears a rubber duck round his armour.</summary>
sealed class BathingKnight(Figure figure) : HotelGuest(figure, Features)
{
    static readonly FaceFeatures Features = new() { Race = Race.Human, Skin = 1, Hair = 2, HairColour = 3, Brows = 2, Beard = 2, Nose = 5, Ears = 1, Mouth = 1, Iris = 1 };
    static readonly SKColor Duck = Hex(0xFFD23A), Bill = Hex(0xF07A2A);

    public override void Draw()
    {
        Legs(Metal(Steel), Shiny(Teal, .8));
        Trunk(Metal(Steel), 92, () => Line(Steel.Darker(.4), 5, (6, -330), (12, -260), (6, -190)));
        // Ring draws only the front of the duck, so it has to follow the trunk, which would
        // otherwise cover it.
        Ring();
        Part(Tube((-90, -296, 32), (-146, -240, 27), (-156, -176, 24)), Metal(Steel));
        Suitcase(-156, -156, 4, Red);
        // Comes after the suitcase, so that the fist closes over the handle.
        Fist(-156, -158, 27, 90, Metal(Steel));
        foreach (int side in FarAndNear) Part(Oval(side * 88, -308, 46, 36), Metal(Steel));
        Head(4, -410, 4, .86, Mood.Happy with { LookX = .6 }, Plume);
    }

    void Ring()
    {
        Part(Tube((-104, -180, 34), (-50, -156, 38), (50, -156, 38), (112, -180, 34)), Shiny(Duck, 1));
        Part(Tube((120, -180, 30), (146, -220, 24), (146, -256, 36)), Shiny(Duck, 1));
        Part(Smooth(Sharp(168, -268), (214, -262), (206, -240), Sharp(168, -238)), Bill);
        Bead(154, -268, 7, Ink);
    }

    void Plume()
    {
        // The feather goes first, because the helmet has to cover its root at (0, -150).
        Part(Tube((0, -150, 14), (-30, -196, 28), (-96, -186, 24), (-126, -140, 5)), Red);
        Part(Smooth(Sharp(-108, -56), (-82, -126), (0, -158), (82, -126), Sharp(108, -56), (0, -76)), Metal(Steel));
        Part(Tube((-110, -58, 11), (0, -78, 12), (110, -58, 11)), Metal(Gold));
    }
}
