/*
 * Paints one character in three poses, Sit, Stand and Mourn, built from the same trunk, head and
 * limbs around an origin at the nose. Each pose paints its arms before the trunk, so that the
 * smock covers the shoulders, and the head after it. Mourn draws a single arm; CoverEyes draws the
 * other and has to be called after the beard and nose are painted. Skin and Hair are public, so
 * that other code can match them.
 */
namespace KestroGames.Content;

/// <summary>Lends catapults, and has never had one back whole. His nose and his beard are pictures of their own; they lie at 0 0.</summary>
sealed class Engineer(Figure figure) : Caricature(figure)
{
    public static readonly SKColor Skin = Hex(0xE8A880), Hair = Hex(0xD8702E);

    static readonly SKColor Smock = Hex(0x6A4A8A), Leather = Hex(0x8A5A34), Lens = Hex(0x8AD8E8), Trousers = Hex(0x3E5A6A);
    static readonly Mood Doubtful = Mood.Sly with { Lid = .22, Slant = -6, LookX = -.5, LookY = .3 };

    /// <summary>On the roof of his booth, 440 below the nose, with dangling legs.</summary>
    public void Sit()
    {
        Spanner();
        Arm(-1, (-250, 250), (-270, 380));
        Trunk();
        Fingers(-276, 420, 15, 90, Skin);
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 96, 420, 70), (side * 120, 450, 66), (side * 112, 530, 46)), Trousers);
            At(side * 112, 600 + side * 10, side * 16, side, 1, Boot);
        }
        Head(Doubtful);
    }

    public void Stand()
    {
        Legs();
        Spanner();
        Arm(-1, (-296, 230), (-236, 320));
        Trunk();
        Fist(-206, 340, 50, -20, Skin, -1);
        // Keeps the lid and slant of Doubtful and changes just the gaze; the shared mood itself
        // stays as it is.
        Head(Doubtful with { LookX = .4, LookY = 0 });
    }

    /// <summary>With what is left of the last catapult. The other arm is in <see cref="CoverEyes"/>.</summary>
    public void Mourn()
    {
        Legs();
        Arm(1, (250, 240), (270, 330));
        Trunk();
        // The function limits the splinters to the broken end: at y = 520 it gives 1, and down to
        // 510 it gives 0.
        Part(Tufts(Block(250, 300, 296, 520), 20, 20, 0, (_, y) => y > 510 ? 1 : 0), Timber.Lighter(.2));
        Fist(272, 364, 50, 0, Skin);
        Head(Mood.Scared with { Slant = -24, LookX = .6 });
        foreach (var (x, y, turn) in new[] { (190, -50, 110), (236, -10, 130), (186, 10, 150) }) Sweat(x, y, 15, turn);
    }

    /// <summary>In front of beard and nose. He peeps all the same.</summary>
    public void CoverEyes()
    {
        Part(Tube((-170, 130, 62), (-290, 110, 56), (-176, -30, 44)), Smock);
        OpenHand(-104, -72, 66, 82, Skin, -1);
    }

    /// <summary>
    /// Side mirrors just the shoulder; elbow and wrist are taken as given, so an arm on the
    /// negative side needs negative x in both.
    /// </summary>
    void Arm(int side, Knot elbow, Knot wrist) => Part(Tube((side * 150, 120, 66), (elbow.X, elbow.Y, 56), (wrist.X, wrist.Y, 46)), Smock);

    /// <summary>
    /// Brings its own arm on the positive side, so a pose that calls it does not draw that arm
    /// again, and calls it before Trunk.
    /// </summary>
    void Spanner()
    {
        Arm(1, (252, 250), (270, 170));
        Part(Tube((256, 250, 17), (296, -40, 17)), Steel);
        Part(Oval(304, -84, 60) - Polygon((304, -84), (286, -170), (368, -150)), Steel);
        Fist(272, 130, 54, 8, Skin);
    }

    void Legs()
    {
        Under(() => Figure.GroundShadow(0, 660, 280, 30, .7));
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 90, 420, 70), (side * 112, 580, 50)), Trousers);
            At(side * 112, 660, 0, side, 1, Boot);
        }
    }

    /// <summary>
    /// Drawn with the sole near y = 0 and the toe towards positive x; callers pass side as the
    /// horizontal scale to point it outwards.
    /// </summary>
    void Boot()
    {
        Part(Smooth(Sharp(-52, -90), Sharp(48, -90), (62, -62), (118, -52), Sharp(128, 0), Sharp(-58, 0)), Leather.Darker(.25), () => Fill(Oval(122, -14, 46, 50), Steel.Colour));
        Part(Block(-62, -108, 58, -76, 14), Leather.Lighter(.2));
        Part(Block(-64, -8, 134, 12), Hollow.Lighter(.15));
    }

    void Trunk()
    {
        Part(Smooth((-130, 50), (130, 50), (206, 190), (216, 380), (120, 444), (-120, 444), (-216, 380), (-206, 190)), Smock);
        Part(Block(-156, 150, 156, 446, 40), Leather);
        // The handles of both tools end at y = 340 and are painted before the belt, which hides
        // their lower ends.
        Part(Tube((-104, 340, 9), (-122, 268, 9)), Scarlet, ink: 4);
        Part(Tube((110, 340, 9), (124, 280, 9)), Timber.Lighter(.3), ink: 4);
        Part(Block(92, 254, 164, 286), Iron, ink: 4);
        Part(Forms.Strip(44, 44, (-214, 330), (0, 356), (214, 330)), Leather.Darker(.4), thickness: 44);
        Part(Star(0, 356, 46, 8, .76) - Oval(0, 356, 15), Brass, ink: 4);
    }

    void Head(Mood mood)
    {
        foreach (int side in FarAndNear) Part(Tufts(Oval(side * 140, -116, 34, 30), 24, 26), Hair);
        Ears(0, -50, 36, 146, Skin);
        Part(Oval(0, -54, 142, 150), Skin, () => Glow(-96, -40, 60, Hollow.Fade(.35)));
        Cheeks(0, -14, 40, 88);
        Part(Smooth(Sharp(-148, -140), (-112, -222), (0, -250), (112, -222), Sharp(148, -140), (0, -156)), Leather);
        foreach (int side in FarAndNear)
        {
            Part(Oval(side * 56, -200, 50), Brass);
            // Only the lens on the positive side gets the crack; the other passes null and stays
            // plain.
            Part(Oval(side * 56, -200, 33), Shiny(Lens), side > 0 ? () => Line(Hollow, 4, (44, -226), (60, -200), (48, -178)) : null, ink: 4, cast: 0);
        }
        Eyes(0, -76, 33, 54, mood, Skin, Hair, browThickness: .4);
    }
}
