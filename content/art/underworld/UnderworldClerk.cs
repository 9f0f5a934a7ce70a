/*
 * Draws a clerk with a roll of paper in two moods. The flag isDoubtful is the only state: it swaps
 * the quill for a raised finger and changes the tilt of the head, the ears, the eyes and the
 * mouth. Draw works from back to front, and each helper paints on top of what is there, so moving
 * a call changes what hides what. Roll and Head have their own fists and features; Arm is shared
 * by both sides.
 */
namespace KestroGames.Content;

/// <summary>The imp who writes the underworld's estimates, on a roll without an end. When something is in the way, he raises a finger.</summary>
sealed class UnderworldClerk(Figure figure, bool isDoubtful) : Caricature(figure)
{
    static readonly SKColor Skin = Hex(0xE85A44), Vest = Hex(0x4A4468), Visor = Hex(0x4EB878), Horn = Hex(0xF2E2BC), Amber = Hex(0xFFC22E);

    public void Draw()
    {
        Part(Tube((40, -130, 12), (140, -90, 10), (184, -130, 8), (178, -180, 6)), Skin);
        Part(Polygon((154, -170), (176, -226), (204, -174)), Skin.Darker(.2));
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 34, -130, 28), (side * 44, -36, 18)), Vest.Darker(.2));
            // The horizontal scale of -side mirrors one boot drawing for the two feet.
            At(side * 48, 0, 0, -side, 1, () => Boot(0, 0, 26, Shiny(Hollow.Lighter(.15)), 0xF8EED6));
        }
        Part(Smooth((-76, -110), (-90, -200), (-64, -304), (64, -304), (90, -200), (76, -110)), Vest, () =>
        {
            Fill(Polygon((-44, -320), (44, -320), (0, -196)), Linen);
            for (int y = -184; y < -110; y += 28) Fill(Oval(0, y, 7), Amber);
        });
        foreach (int side in FarAndNear) Part(Polygon((0, -272), (side * 42, -292), (side * 42, -250)), Amber, ink: 4);
        Part(Oval(0, -272, 11), Amber, ink: 4);
        // This arm comes before the roll, whose fist at (72, -208) then covers the wrist at (78,
        // -200).
        Arm(1, (122, -214), (78, -200));
        Roll();
        At(-4, -394, isDoubtful ? 7 : -4, 1, 1, Head);
        Arm(-1, (-134, -226), (-170, -276));
        // Finger or quill must be painted before the fist that follows, so that the fingers close
        // over it.
        if (isDoubtful) Part(Tube((-180, -300, 11), (-188, -366, 9)), Skin, ink: 4);
        else Quill();
        Fist(-176, -290, 25, 0, Skin, -1);
    }

    /// <summary>A shirt sleeve under a black sleeve guard.</summary>
    void Arm(int side, Knot elbow, Knot wrist)
    {
        // Elbow and wrist are full coordinates and only the shoulder is mirrored, so the caller
        // must choose points on the matching side. The guard is slightly wider than the sleeve, 22
        // against 20, and so covers its end at the elbow.
        Part(Tube((side * 70, -280, 24), (elbow.X, elbow.Y, 20)), Linen);
        Part(Tube((elbow.X, elbow.Y, 22), (wrist.X, wrist.Y, 19)), Vest.Darker(.35));
    }

    void Roll()
    {
        Part(Smooth(Sharp(-20, -226), Sharp(70, -226), (60, -130), (92, -50), Sharp(150, -8), Sharp(50, -4), (0, -56), (-26, -130)), Linen, () =>
        {
            for (int y = -196; y < -70; y += 20) Line(Vest.Lighter(.3), 4, (-4, y), (20, y + 2), (44, y));
            Line(Scarlet, 6, (20, -50), (70, -48));
        });
        // The rolled-up edge hides the sheet's straight top, and the fist then grips it.
        Part(Tube((-24, -228, 15), (72, -228, 15)), Linen.Darker(.08));
        Fist(72, -208, 23, 0, Skin);
    }

    void Quill()
    {
        Part(Smooth(Sharp(-180, -312), (-220, -370), Sharp(-214, -470), (-172, -390)), Linen, () => Line(Vest.Lighter(.4), 3, (-180, -312), (-198, -390), (-212, -460)));
        Part(Tube((-180, -314, 5), (-168, -236, 3)), Hollow, ink: 3);
    }

    void Head()
    {
        foreach (int side in FarAndNear)
        {
            // Sets the height of the ear tips: 26 lets them hang below the ear's root at -26, and
            // -40 lifts them above it.
            double droop = isDoubtful ? 26 : -40;
            Part(Smooth((side * 74, -26), Sharp(side * 158, droop), (side * 116, 30), (side * 74, 36)), Skin, () => Fill(Oval(side * 104, 6, 20, 13), Skin.Darker(.3)));
            Part(Tube((side * 46, -78, 20), (side * 68, -120, 14), (side * 58, -158, 2)), Horn);
        }
        Part(Smooth((-76, -66), (0, -100), (76, -66), (92, 20), (50, 84), (-6, 104), (-56, 84), (-92, 20)), Skin, () => Cheeks(0, 40, 26, 58));
        Part(Smooth(Sharp(-24, 94), Sharp(14, 94), Sharp(-14, 132)), Hollow, ink: 4);
        foreach (int side in FarAndNear)
        {
            Eye(side * 36 - 6, -4, 27, isDoubtful ? Mood.Sleepy : Mood.Happy, side, Amber, Skin);
            // Subtracting the inner oval leaves a rim 6 wide, so the eye painted before it stays
            // visible.
            Part(Oval(side * 38 - 6, 2, 37) - Oval(side * 38 - 6, 2, 31), Brass, ink: 2.4, cast: .3);
        }
        Mouth(-6, 62, isDoubtful ? 60 : 92, isDoubtful ? 12 : 26, isDoubtful ? -9 : 13, "fang", false);
        Nose(-12, 34, 16, Skin);
        // Comes after ears, horns and face because it lies over the brow; the band after it covers
        // its upper edge.
        Part(Smooth(Sharp(-84, -66), (0, -82), Sharp(84, -66), Sharp(98, -40), (-14, -42), Sharp(-122, -32)), Shiny(Visor, .8));
        Part(Tube((-82, -68, 7), (0, -82, 7), (82, -68, 7)), Vest, ink: 4);
    }
}
