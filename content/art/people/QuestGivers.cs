/*
 * Registers four pictures for each quest giver: whole body, body with halo, head and large
 * portrait. Each one sketches a fresh Figure from the name and then fits or places it on its
 * canvas. The name alone decides the looks: FaceOf picks the face, the QuestGiver constructor the
 * clothes and build, and the overrides the details, hat and thing in hand. Names without a case of
 * their own fall to the defaults, which is how "wizard" gets its face and clothes.
 */
namespace KestroGames.Content;

/// <summary>
/// Those who hand out quests in the tavern: "questgiver/orc/bodysprite", "…/hoversprite" with a halo, "…/headsprite" for the talk,
/// "…/portraitsprite" large, from the hips up.
/// </summary>
[Draws("questgiver")]
sealed class QuestGivers : ListedPainter
{
    /// <summary>
    /// Each name gets its pictures from here; the switches below have to use the same spelling, or
    /// the person falls to the defaults.
    /// </summary>
    public static readonly string[] Names = ["orc", "farmer", "magician", "questgiver", "tourist", "conan", "elf", "quebbet", "paladin", "wizard"];

    public QuestGivers()
    {
        // Leaves 20 on every side of the 560 by 760 canvas. Body and hover picture share both
        // sizes.
        var body = new SKRect(20, 20, 540, 740);
        foreach (string name in Names)
        {
            Add($"{name}/bodysprite", new(560, 760), pen => Sketch(name).DrawIn(pen.Canvas, body), pivot: OnGround);
            Add($"{name}/hoversprite", new(560, 760), pen => Sketch(name, Hex(0xFFE27A)).DrawIn(pen.Canvas, body), pivot: OnGround);
            // Drawn at a fixed scale with the feet at y = 700, far below the canvas of 420. The
            // lower edge cuts the figure about 286 above the ground, well over the hips, so only
            // the upper part shows.
            Add($"{name}/headsprite", new(420, 420), pen => pen.At(220, 700, () => Sketch(name).Draw(pen.Canvas, .98f)));
            // The frame reaches down to 1480 but the canvas ends at 1180, which cuts off the
            // lowest 300.
            Add($"{name}/portraitsprite", new(1120, 1180), pen => Sketch(name).DrawIn(pen.Canvas, new SKRect(40, 40, 1080, 1480)), pivot: OnGround);
        }
    }

    static Figure Sketch(string name, SKColor? halo = null)
    {
        // The text leaves out the kind of picture, so all four start from the same dice and agree
        // in lean, stars and spots.
        var figure = new Figure(new Dice($"questgiver/{name}")) { Halo = halo };
        Create(figure, name).Draw();
        // The figure is only sketched so far; the caller puts it on a canvas.
        return figure;
    }

    /// <param name="mood">An expression other than the usual one.</param>
    public static QuestGiver Create(Figure figure, string name, Mood? mood = null) => new(figure, FaceOf(name), name) { Face = mood };

    /// <summary>
    /// Features that are not named keep their defaults. The last case is the wizard's face and also
    /// that of any unknown name.
    /// </summary>
    static FaceFeatures FaceOf(string name) => name switch
    {
        "orc" => new() { Race = Race.Orc, IsWoman = true, Hair = 1, HairColour = 6, Eyes = 6, Ears = 1, Mouth = 7, Iris = 2, Mark = 8 },
        "farmer" => new() { Race = Race.Human, Skin = 1, Hair = 6, HairColour = 3, Beard = 3, Nose = 5, Ears = 3, Mouth = 6, Iris = 1, Eyes = 3 },
        "magician" => new() { Race = Race.Gnome, Hair = 0, HairColour = 4, Beard = 9, Nose = 1, Ears = 2, Mouth = 2, Eyes = 7, Iris = 4, Brows = 5 },
        "questgiver" => new() { Race = Race.Goblin, Skin = 2, Hair = 2, HairColour = 0, Nose = 1, Ears = 2, Mouth = 8, Eyes = 2, Iris = 3, Brows = 1, Extra = 1 },
        "tourist" => new() { Race = Race.Human, Hair = 6, HairColour = 5, Beard = 2, Nose = 0, Ears = 1, Mouth = 3, Eyes = 3, Iris = 0, Mark = 8 },
        "conan" => new() { Race = Race.Human, Skin = 1, Hair = 2, HairColour = 0, Nose = 4, Ears = 0, Mouth = 4, Eyes = 5, Iris = 0, Brows = 2, Mark = 9 },
        "elf" => new() { Race = Race.Elf, IsWoman = true, Hair = 0, HairColour = 3, Nose = 6, Ears = 3, Mouth = 7, Eyes = 2, Iris = 1, Extra = 4 },
        "quebbet" => new() { Race = Race.Gnome, Skin = 1, Hair = 3, HairColour = 6, Beard = 1, Nose = 2, Ears = 3, Mouth = 5, Eyes = 3, Iris = 2, Mark = 7, Brows = 3 },
        "paladin" => new() { Race = Race.Human, Hair = 0, HairColour = 3, Nose = 0, Ears = 1, Mouth = 8, Eyes = 0, Iris = 0, Brows = 0 },
        _ => new() { Race = Race.Human, Skin = 0, Hair = 2, HairColour = 6, Beard = 6, Nose = 5, Ears = 1, Mouth = 0, Eyes = 4, Iris = 0, Brows = 2 },
    };
}

/// <summary>One of them, with what makes the others look up from their beer.</summary>
sealed class QuestGiver : Somebody
{
    /// <summary>
    /// Kept because the overrides run after the constructor and choose by it.
    /// </summary>
    readonly string name;

    public QuestGiver(Figure figure, FaceFeatures face, string name) : base(figure, face)
    {
        this.name = name;
        // The lean is rolled between -3 and 2, so that they do not all stand equally straight. A
        // caller's initialiser runs after this and can still replace the pose.
        Pose = Pose.Stand with { Lean = Dice.Between("lean", -3, 2), Hand = (-146, -230), Other = (136, -176) };
        // Sets only what differs from Somebody's own values; the paladin, for one, keeps the usual
        // build.
        switch (name)
        {
            case "orc":
                Coat = 0x7A4E8E;
                Sleeve = 0x7A4E8E;
                Cuff = Skin;
                HasRobe = true;
                Shoulder = 116;
                Belly = 116;
                Hip = 92;
                Arm = 34;
                break;
            case "farmer":
                Coat = 0xC8503A;
                Sleeve = 0xD05A42;
                Cuff = Skin;
                // The bib and straps in Over repeat this colour so that they look like one garment
                // with the trousers; change them together.
                Trousers = 0x3F6A9A;
                Shoes = 0x6A4A34;
                Belly = 96;
                break;
            case "magician":
                Coat = 0x2E2A40;
                Sleeve = 0x2E2A40;
                Glove = Hex(0xF8F4EC);
                Trousers = 0x2E2A40;
                Shoes = 0x1E1A26;
                Cape = Hex(0xB8304A);
                Shoulder = 88;
                Belly = 70;
                Hip = 60;
                break;
            case "questgiver":
                Coat = 0x8A4A2E;
                Sleeve = 0x945238;
                HasRobe = true;
                Shoulder = 92;
                Belly = 84;
                Hip = 70;
                Cuff = 0x6A3420;
                break;
            case "tourist":
                Coat = 0xF0D060;
                Sleeve = 0xF6D970;
                Cuff = Skin;
                Trousers = 0xD8C8A0;
                Shoes = 0x8A5A34;
                Belly = 112;
                Shoulder = 106;
                break;
            case "conan":
                // Coat, sleeves, cuffs and trousers all take the skin's colour, so the body looks
                // bare. Chest then draws muscles on it, and Over a cord and a cloth.
                Coat = Skin;
                Sleeve = Skin;
                Cuff = Skin;
                Trousers = Skin;
                Shoes = 0x6A4A34;
                Shoulder = 132;
                Belly = 88;
                Hip = 76;
                Arm = 38;
                FistSize = 42;
                break;
            case "elf":
                Coat = 0x3F9A8A;
                Sleeve = 0xE8F0E4;
                Cuff = 0xE8F0E4;
                HasRobe = true;
                Shoulder = 86;
                Belly = 66;
                Hip = 62;
                Arm = 25;
                break;
            case "quebbet":
                Coat = 0x3E5AA8;
                Sleeve = 0x4864B4;
                HasRobe = true;
                Shoulder = 86;
                Belly = 84;
                Hip = 68;
                Arm = 26;
                break;
            case "paladin":
                Coat = Metal(0xE8E0D0);
                Sleeve = Metal(0xE0D8C8);
                Cuff = Metal(0xF0C860);
                Glove = Metal(0xF0C860);
                Plate = Metal(0xF4DC90);
                Trousers = Metal(0xD0CCC4);
                Shoes = Metal(0xE0D8C8);
                Cape = Hex(0x3F6FA8);
                break;
            // Reached by "wizard" and by unknown names.
            default:
                Coat = 0x5A6AA8;
                HasRobe = true;
                Shoulder = 98;
                Belly = 98;
                break;
        }
    }

    /// <summary>
    /// Patterns on the garment itself. Orc and elf have no case and keep the plain coat.
    /// </summary>
    protected override void Chest()
    {
        switch (name)
        {
            case "farmer":
                // Nine stripes, 34 apart at the shoulders and 36 at the waist, so they spread with
                // the body. The paler lines that follow cross them and make a check.
                for (int i = -4; i <= 4; i++) Line(Hex(0x8A2E22), 7, (i * 34, -230), (i * 36, 40));
                for (int i = 0; i < 7; i++) Line(Hex(0xF0C0A0).Fade(.6), 5, (-140, -200 + i * 36), (140, -196 + i * 36));
                break;
            case "magician":
                Fill(Smooth(Sharp(-34, -230), Sharp(34, -230), Sharp(0, -60)), Hex(0xF8F4EC));
                Buttons(0xF0C042, 3, -50);
                break;
            case "questgiver":
                Fill(Smooth(Sharp(-30, -230), Sharp(30, -230), Sharp(46, 170), Sharp(-46, 170)), Hex(0xE8D8B0));
                Buttons(0xD8402E, 5, -160, 40);
                break;
            case "tourist":
                // Nine flowers in three rows of three: i % 3 is the column and i / 3, in whole
                // numbers, the row. Flower 5 lies at (66, -110), turned by 200 degrees. The lambda
                // uses the loop's own i, so it has to run before the next round.
                for (int i = 0; i < 9; i++)
                    At(-90 + i % 3 * 78, -180 + i / 3 * 70, i * 40, .8, .8, () =>
                    {
                        // Five petals 72 degrees apart, 16 from the middle; even and odd flowers
                        // differ in colour. The centre comes afterwards and covers where they
                        // meet.
                        for (int petal = 0; petal < 5; petal++) Fill(Oval(16 * Cos(petal * 72), 16 * Sin(petal * 72), 12, 9, petal * 72), Hex(i % 2 == 0 ? 0xD8402Eu : 0x3F8FA8u));
                        Fill(Oval(0, 0, 8), Hex(0xFFF6DC));
                    });
                break;
            case "conan":
                // One line for each side of the chest, mirrored and then shifted by 8 toward the
                // side the body faces.
                foreach (int side in NearAndFar) Line(Skin.Colour.Darker(.45), 8, (side * 12 - 8, -128), (side * 60 - 8, -112), (side * 104 - 8, -136));
                for (int i = 0; i < 3; i++) Line(Skin.Colour.Darker(.42).Fade(.8), 6, (-44, -86 + i * 28), (-8, -78 + i * 28), (28, -86 + i * 28));
                break;
            case "quebbet" or "wizard":
                Fill(Smooth(Sharp(-34, -230), Sharp(34, -230), Sharp(60, 170), Sharp(-60, 170)), Coat.Colour.Lighter(.22));
                // Three rolls a star, in the order x, y, size, so changing the count also shifts
                // the rolls that come later.
                for (int i = 0; i < 10; i++) Fill(Star(Dice.Swing(100), Dice.Between(-150, 130), Dice.Between(9, 16)), Gold);
                break;
            case "paladin":
                Fill(Polygon((-36, -230), (24, -230), (30, 60), (-42, 60)), Hex(0x3F6FA8));
                Fill(Star(-6, -90, 54, 8, .5), Gold);
                break;
        }
    }

    /// <summary>
    /// What lies on top of the garment. Those without a case, which are questgiver, quebbet,
    /// paladin and wizard, get a belt.
    /// </summary>
    protected override void Over()
    {
        switch (name)
        {
            case "orc":
                Part(Tufts(Smooth(Sharp(-128, -196), (-60, -224), (0, -206), (60, -224), Sharp(128, -196), (96, -110), Sharp(0, -30), (-96, -110)), 26, 12, .5), 0xD8704A, () =>
                {
                    for (int row = 0; row < 6; row++)
                        for (int i = -5; i <= 5; i++) Line(Hex(0xF0B070).Fade(.8), 5, (i * 24 - 8, -214 + row * 30), (i * 24, -202 + row * 30), (i * 24 + 8, -214 + row * 30));
                });
                break;
            case "farmer":
                Part(Smooth(Sharp(-58, -110), Sharp(58, -110), (76, -20), Sharp(80, 30), Sharp(-80, 30), (-76, -20)), 0x3F6A9A,
                    () => Fill(Slab(5, (-30, -80), (26, -80), (24, -40), (-28, -40)), Hex(0x2F5278)));
                // The straps start at -104, a little below the bib's upper edge at -110, so no gap
                // shows between them.
                foreach (int side in NearAndFar) Part(Tube((side * 50, -104, 10), (side * 66, -196, 10)), 0x3F6A9A);
                break;
            case "magician":
                // Both halves of the bow meet at (0, -198), where the knot, drawn next, covers
                // their points.
                foreach (int side in FarAndNear) Part(Smooth(Sharp(0, -198), Sharp(side * 44, -222), Sharp(side * 44, -174)), 0xD8402E, ink: 4);
                Part(Oval(0, -198, 12), Tone.Gold, ink: 4);
                break;
            case "tourist":
                // The strap hangs down to -90, behind the camera's upper edge at -110, so it has
                // to be drawn before the case. The lens goes on last.
                Part(Tube((-70, -206, 7), (0, -90, 7), (70, -206, 7)), 0x2E2A33, ink: 4);
                Part(Slab(9, (-46, -110), (40, -110), (40, -48), (-46, -48)), 0x4A4650);
                Part(Oval(-4, -78, 23), Metal(0x9AA4AA));
                Fill(Oval(-4, -78, 14), Hex(0x24375A));
                break;
            case "conan":
                // The cord comes before the pendant, whose top at -116 hides its lowest point.
                Part(Tube((-70, -190, 8), (0, -110, 9), (70, -190, 8)), 0x6A4A34, ink: 4);
                Part(Smooth(Sharp(-12, -116), Sharp(12, -116), Sharp(2, -60)), 0xF4E8CC, ink: 4);
                Part(Smooth((-84, -10), (0, 8), (84, -10), Sharp(90, 50), (10, 66), Sharp(-88, 52)), 0xD8502E, () =>
                {
                    // Spots fall anywhere within 76 of the middle and from 0 to 56 down, so they
                    // may overlap.
                    for (int i = 0; i < 9; i++) Fill(Oval(Dice.Swing(76), Dice.Between(0, 56), 7), Hex(0xFFF0C0));
                });
                break;
            case "elf":
                Belt(68, 0x8A6A3A, 0xE8E0CC, -50);
                break;
            default:
                // Passing Belly makes the belt follow the build set in the constructor.
                Belt(Belly, 0x4A2C17, 0xF0C042, name == "questgiver" ? -20 : -30);
                break;
        }
    }

    /// <summary>
    /// Orc, conan, elf and paladin have no case and go bareheaded.
    /// </summary>
    protected override void Hat()
    {
        switch (name)
        {
            case "farmer":
                At(0, -84, -3, 1.15, 1.1, () =>
                {
                    // The crown comes first, so that the brim covers its lower edge; the other
                    // brimmed hats here keep the same order.
                    Part(Smooth((-80, 8), (-70, -60), (0, -80), (70, -60), (80, 8)), 0xE0B85A);
                    Part(Smooth((-164, 10), (-70, -8), (0, -4), (80, -10), (168, 4), (80, 32), (-70, 34)), 0xE8C46A, () =>
                    {
                        // Thirteen straws fan out from 14 apart at the top to 25 at the rim: the
                        // outermost runs from 84 to 150.
                        for (int i = -6; i <= 6; i++) Line(Hex(0x9A7020).Fade(.6), 4, (i * 14, -8), (i * 25, 30));
                    });
                });
                break;
            case "magician":
                At(4, -104, 5, 1, 1, () =>
                {
                    Part(Slab(10, (-64, -130), (66, -126), (76, 4), (-76, 4)), 0x2E2A40, () => Fill(Polygon((-200, -30), (200, -26), (200, -4), (-200, -8)), Hex(0xD8402E)));
                    Part(Smooth((-128, 0), (-60, -12), (60, -12), (128, 0), (60, 24), (-60, 24)), 0x241F33);
                });
                break;
            case "questgiver":
                At(0, -86, -4, 1.12, 1.05, () => Part(Smooth(Sharp(-118, 24), (-112, -50), (-50, -108), (50, -108), (112, -50), Sharp(118, 24), (0, 40)),
                    Shiny(Hex(0xC8402E), .8), () =>
                {
                    // Each spot is given as x, y and radius, and is flattened to .86 of its
                    // height.
                    foreach (var (x, y, radius) in new[] { (-52, -50, 22), (24, -66, 18), (70, -14, 18), (-8, -12, 14) }) Fill(Oval(x, y, radius, radius * .86), Hex(0xFFF6E0));
                }));
                break;
            case "tourist":
                At(0, -94, 0, 1.05, 1, () =>
                {
                    Part(Smooth((-84, 10), (-70, -50), (0, -70), (70, -50), (84, 10)), 0xF0E6D0);
                    Part(Smooth((-136, 12), (0, -6), (136, 12), (80, 34), (-80, 34)), 0xE0D4B8);
                });
                break;
            case "quebbet" or "wizard":
                // Takes the coat's colour, so hat and robe match without a second value.
                WizardHat(Coat.Colour, 0xF0C042);
                break;
        }
    }

    /// <summary>
    /// Drawn around the hand at (0, 0), with negative y above the fist.
    /// </summary>
    protected override void Weapon()
    {
        switch (name)
        {
            case "farmer":
                // The shaft runs from 190 below the hand to 180 above. The crossbar is drawn after
                // the prongs and hides where they begin, at -176.
                Part(Tube((0, 190, 9), (0, -180, 9)), 0x9A6A3E);
                foreach (int prong in new[] { -1, 0, 1 }) Part(Tube((prong * 30, -176, 7), (prong * 34, -270, 6)), Metal(0x9AA4AA));
                Part(Tube((-36, -176, 8), (36, -176, 8)), Metal(0x9AA4AA));
                break;
            case "magician" or "quebbet":
                Weapons.Wand();
                break;
            case "conan":
                At(0, 0, 0, 1.1, 1.1, Weapons.Axe);
                break;
            case "paladin":
                // Makes its own Weapons because the mace needs another style than the inherited
                // one used for wand, axe and staff.
                new Weapons(Figure) { Style = ItemStyle.Legendary }.Mace();
                break;
            case "wizard":
                Weapons.Staff();
                break;
            case "tourist":
                // A case that hangs below the hand, from 20 to 130; its handle rises to -6 and so
                // passes through the fist.
                Part(Slab(10, (-70, 20), (70, 20), (76, 130), (-76, 130)), 0xA8603A, () => Line(Hex(0x6A3A20), 6, (-80, 60), (80, 60)));
                Part(Tube((-26, 20, 7), (-20, -6, 7), (20, -6, 7), (26, 20, 7)), 0x6A3A20);
                break;
            // Orc, questgiver and elf hold a mug. The foam is drawn second, over its rim at -70.
            default:
                Part(Slab(6, (-34, -70), (30, -70), (34, 20), (-38, 20)), 0xC8843A, () => Line(Hex(0xE8C060), 8, (-40, -40), (36, -40)));
                Part(Scallops(Oval(-2, -74, 40, 16), 22, 5), 0xFFF8E8);
                break;
        }
    }
}
