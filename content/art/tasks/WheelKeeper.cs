/*
 * Builds a gnome with a strongbox out of figure parts, in a pose chosen by the name of a mood. The
 * mood has to be a key of Moods, which gives the face, the mouth and the place of the head, while
 * Head and Arms choose the hat, the extras and the arms by the same name. Nothing reaches a canvas
 * here: the parts go into the figure, which the caller paints afterwards.
 */
namespace KestroGames.Content;

/// <summary>Tib, who loves his wheel and hates paying out. He stands behind his strongbox; the origin is on the ground below it.</summary>
sealed class WheelKeeper(Figure figure, string mood) : Talker(figure)
{
    static readonly FaceFeatures Tib =
        new() { Race = Race.Gnome, Skin = 0, Hair = 5, HairColour = 8, Brows = 4, Beard = 1, Nose = 2, Ears = 3, Iris = 1, Mark = 1 };
    static readonly SKColor Skin = Hex(0xF6BE9C), Fury = Hex(0xE8604A), Coat = Hex(0xC8402F);
    static readonly SKColor Shirt = Hex(0xF0C860), Cream = Hex(0xF6E6C4), Iron = Hex(0x8C98AC);

    /// <summary>His face and mouth, and where his head is, by the name of the mood.</summary>
    static readonly Dictionary<string, (Mood Face, int Mouth, double Y, double Turn)> Moods = new()
    {
        ["normalmood"] = (Mood.Happy with { LookX = -.4 }, 2, -490, -4),
        ["waitingmood"] = (Mood.Scared with { LookX = -.8, LookY = -.2 }, 5, -440, 5),
        ["angrymood"] = (new(.46, 22, .2, .4, 0, .1), 4, -420, 9),
        ["happymood"] = (new(.3, -14, .5, .6, 0, -.2), 3, -510, -9),
        ["superangrymood"] = (Mood.Mad, 5, -480, 0),
    };

    public static IEnumerable<string> MoodNames => Moods.Keys;

    /// <summary>
    /// The head and the fists take this colour, open hands always take Skin. They match because the
    /// furious mood shows only fists.
    /// </summary>
    SKColor Complexion => mood == "superangrymood" ? Fury : Skin;

    public void Draw()
    {
        // Later parts lie in front: the box hides the lower body, and the arms come last so that
        // the hands can rest on the lid.
        Body();
        At(0, Moods[mood].Y, Moods[mood].Turn, 1.05, 1.05, Head);
        Strongbox();
        Arms();
    }

    void Body()
    {
        Part(Smooth(Sharp(-112, -150), (-128, -270), (-104, -360), (0, -390), (104, -360), (128, -270), Sharp(112, -150)), Coat, () =>
        {
            // The step of 2 gives the stripes -3, -1, 1 and 3. At the top they are 52 apart and 26
            // wide, so cream and coat are equally broad.
            for (int stripe = -3; stripe <= 3; stripe += 2) Line(Cream, 26, (stripe * 26, -410), (stripe * 33, -270), (stripe * 30, -130));
        });
        foreach (int side in FarAndNear) Part(Slab(10, (0, -344), (side * 74, -376), (side * 72, -304)), Sea, ink: 4);
        Part(Oval(0, -342, 16), Gold, ink: 4);
    }

    void Head()
    {
        var (face, mouth, _, _) = Moods[mood];
        // The copy made by with leaves the shared Tib as it is, and only the mouth and the skin
        // follow the mood.
        new PlayerHead(Figure, Tib with { Mouth = mouth, SkinColour = Complexion }, face).Draw();
        if (mood == "waitingmood") Sweat(118, -70, 20, 1.2);
        if (mood == "superangrymood")
            foreach (int side in FarAndNear) Steam(side);
        // Up is negative, so the hat sits at -128 in most moods, is lifted to -160 by joy and
        // thrown to -186 by fury.
        var (lift, turn) = mood switch { "superangrymood" => (-186, -22), "happymood" => (-160, 24), _ => (-128, 9) };
        At(16, lift, turn, 1, 1, Hat);
    }

    void Steam(int side)
    {
        // Each puff is further out, higher and larger than the last: at x 170, 200 and 230 with
        // radii 9, 20 and 31.
        for (int puff = 0; puff < 3; puff++) Part(Scallops(Oval(side * (170 + puff * 30), -60 - puff * 42, 9 + puff * 11), 22, 9), Cream, ink: 4, cast: 0);
    }

    void Hat()
    {
        Part(Slab(10, (-58, -100), (58, -100), (52, 0), (-52, 0)), Sea, () => Fill(Polygon((-80, -30), (80, -30), (80, -8), (-80, -8)), Gold));
        Part(Smooth(Sharp(-98, 6), (0, -8), Sharp(98, 6), (0, 22)), Sea);
    }

    /// <summary>One box, three locks.</summary>
    void Strongbox()
    {
        Part(Slab(12, (-190, -140), (190, -140), (180, 0), (-180, 0)), Hex(0x8A5730), () => Line(Ink.Fade(.5), 4, (-190, -66), (190, -70)));
        Part(Smooth(Sharp(-198, -132), (-180, -200), (-130, -222), (130, -222), (180, -200), Sharp(198, -132)), Hex(0xA8703E));
        foreach (int side in FarAndNear) Part(Slab(6, (side * 126, -224), (side * 158, -218), (side * 164, 2), (side * 132, 2)), Metal(Iron), ink: 4);
        // The lean is a tenth of x, so the outer locks tilt by -7.8 and 8 degrees and the middle
        // one hangs straight. It is the largest and comes last, in front of the others.
        foreach (var (x, y, size) in (ReadOnlySpan<(int, int, double)>)[(-78, -108, .7), (80, -104, .8), (0, -92, 1.15)]) Resized(x, y, x * .1, size, Padlock);
    }

    void Padlock()
    {
        Part(Tube((-20, -6, 7), (-17, -38, 7), (0, -48, 7), (17, -38, 7), (20, -6, 7)), Metal(Iron), ink: 3.5);
        Part(Slab(12, (-34, -14), (34, -14), (32, 44), (-32, 44)), Metal(Gold), () => Fill(Oval(0, 8, 8) + Polygon((0, 4), (7, 30), (-7, 30)), Ink), ink: 4);
    }

    void Arms()
    {
        // The default is the furious pose with both fists raised. A mood added to Moods without a
        // case here would get these arms too.
        switch (mood)
        {
            case "normalmood":
                Open(-1, (-170, -258), (-240, -316), -56);
                Open(1, (196, -262), (128, -226), -112);
                break;
            case "waitingmood":
                foreach (int side in FarAndNear) Clenched(side, (side * 150, -226), (side * 74, -290), side * -28);
                break;
            case "angrymood":
                foreach (int side in FarAndNear) Open(side, (side * 196, -286), (side * 150, -226), side * -140);
                break;
            case "happymood":
                foreach (int side in FarAndNear) Open(side, (side * 200, -360), (side * 256, -456), side * 24);
                break;
            default:
                foreach (int side in FarAndNear) Clenched(side, (side * 214, -300), (side * 232, -400), side * 8);
                break;
        }
    }

    void Open(int side, Knot elbow, Knot wrist, double turn)
    {
        Sleeve((side * 104, -330), elbow, wrist, 33, Shirt, Coat);
        // A turn of 0 points upwards, so the hand's middle moves 10 from the wrist in the
        // direction the hand points.
        Hand(wrist + (Sin(turn) * 10, -Cos(turn) * 10), turn, .86, Skin, side, 16);
    }

    void Clenched(int side, Knot elbow, Knot wrist, double turn)
    {
        Sleeve((side * 104, -330), elbow, wrist, 33, Shirt, Coat);
        // The fist sits 40 beyond the wrist along its turn. For the right side of the waiting
        // mood, the wrist (74, -290) and the turn -28 put it at about (55, -325), below the chin.
        Fist(wrist.X + Sin(turn) * 40, wrist.Y - Cos(turn) * 40, 36, turn, Complexion, side);
    }
}
