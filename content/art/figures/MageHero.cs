/*
 * Draws the mage in a starry robe and tall hat, with rabbit slippers, an open book and a staff.
 * Draw works from back to front: robe with belt and slippers, the book and its arm, the staff and
 * its arm, then the face with its long beard, and the hat last. The beard thus falls over robe and
 * belt, and the hat covers the top of the head. Cloth, dark and gold tie robe, sleeves and hat
 * together.
 */
namespace KestroGames.Content;

sealed class MageHero : Hero
{
    readonly ItemStyle gear;
    readonly SKColor cloth, dark, gold;

    public MageHero(Figure figure) : base(figure)
    {
        gear = new ItemStyle(0xC8D0E8, 0xF0C042, 0x6A48B8, 0x4A2C6A, 0x60C8F8);
        cloth = Hex(0x6A4CB8);
        // Derived from cloth, so the sleeve ends and the brim follow when the robe changes colour.
        dark = cloth.Darker(.25);
        gold = Hex(gear.Trim);
    }

    public override void Draw()
    {
        Robe();
        Book();
        Staff();
        Face();
        Hat();
    }

    void Robe()
    {
        Part(Smooth((-70, -396), (70, -396), (132, -330), (150, -190), Sharp(214, -46), (150, -30), (80, -44), (0, -26), (-80, -44), (-150, -28),
            Sharp(-214, -48), (-152, -190), (-134, -330)), cloth, () =>
        {
            // A lighter front panel that widens from 68 at the neck to 128 at the ground; folds
            // and stars are painted after it.
            Fill(Smooth(Sharp(-34, -400), Sharp(34, -400), Sharp(64, 0), Sharp(-64, 0)), cloth.Lighter(.3));
            Folds(cloth, 8, (-90, -300, -120, -160, -140, -40), (92, -300, 124, -160, 146, -40), (60, -220, 84, -120, 92, -40));
            foreach (var (x, y, r) in new[] { (-110, -120, 15), (-84, -230, 12), (104, -140, 16), (80, -250, 12), (150, -70, 13), (-160, -66, 12) })
                Fill(Star(x, y, r), gold);
            // The gold border repeats the wavy hem 10 to 12 above its edge and runs past the
            // corners at x -214 and 214. New hem points need the same change here.
            Line(gold, 16, (-220, -56), (-150, -40), (-80, -54), (0, -38), (80, -54), (150, -42), (220, -56));
        }, thickness: 230);
        // The last argument is the buckle size; 0 leaves it out.
        Belt(132, -222, 20, 13, 0x4A2C6A, gear.Trim, 0);
        foreach (int side in FarAndNear)
        {
            double x = side * 70;
            // The slipper is modelled with its nose towards negative x and mirrored for the other
            // foot, so the two point away from each other.
            At(x, 2, 0, side < 0 ? 1 : -1, 1, () =>
            {
                // Ear 1, the further one, precedes ear 0, and the shoe follows both: its top at y
                // -72 covers their roots at -56.
                foreach (int ear in new[] { 1, 0 })
                    Part(Tube((-34 + ear * 30, -56, 13), (-30 + ear * 36, -94, 15), (-44 + ear * 50, -128, 8)), Hex(0xF8C4CE),
                        () => Fill(Tube((-34 + ear * 30, -50, 5), (-30 + ear * 36, -94, 7), (-42 + ear * 48, -118, 3)), Hex(0xE88A9E)), cast: .4);
                Part(Smooth((52, -44), (46, 0), (-60, 4), (-96, -18), (-78, -58), (-14, -72)), Hex(0xF4A8B8));
                Bead(-62, -42, 6.5, Hex(0x3A2A2E));
                Bead(-26, -50, 6.5, Hex(0x3A2A2E));
                Part(Oval(-88, -22, 10), Hex(0xFFF6F0), ink: 4, cast: .3);
            });
        }
    }

    void Book()
    {
        // Cover, pages and stars share this origin, turn and scale, so the book moves as one; the
        // arm and hand below use figure coordinates and must be moved separately.
        At(240, -372, 12, 1.12, 1.12, () =>
        {
            Under(() => Glow(0, -10, 150, Hex(0xFFD870).Fade(.75)));
            Part(Smooth(Sharp(-104, -16), (-50, -34), (0, -14), (50, -34), Sharp(104, -16), Sharp(98, 52), (50, 36), (0, 56), (-50, 36),
                Sharp(-98, 52)), Hex(0x8E2A3A));
            foreach (int side in FarAndNear)
                Part(Smooth(Sharp(0, -22), (side * 48, -46), Sharp(side * 94, -30), Sharp(side * 90, 32), (side * 48, 18), Sharp(0, 40)),
                    Hex(0xFBF0D4), () =>
                {
                    // Four lines of writing on each page, 13 apart, bend with the paper; side
                    // mirrors them across the spine.
                    for (int i = 0; i < 4; i++)
                        Line(Hex(0xA08050), 4, (side * 16, -18 + i * 13), (side * 46, -30 + i * 13), (side * 78, -20 + i * 13));
                }, cast: .4);
            foreach (var (x, y, r) in new[] { (-50, -78, 15), (10, -106, 20), (64, -84, 13), (-16, -150, 10) })
                Part(Star(x, y, r), gold, ink: 3, cast: .2);
        });
        // The arm comes after the book so that the hand lies in front of it.
        Limb(cloth, 40, 46, 52, 112, -336, 160, -286, 176, -250);
        Part(Oval(188, -246, 34, 30, 20), dark);
        Paw(196, -262, 26, 8, Hex(0xF6BE9C), 4, 0xF6BE9C, 0);
    }

    void Staff()
    {
        // The staff comes first, then the widening sleeve, its dark opening and the fist. Fist and
        // staff share x -236 and almost the same height, which keeps the grip closed when both
        // move together.
        Hold(-236, -250, -7, 1.18, gear, w => w.Staff(), ("kind", 0, 5));
        Limb(cloth, 42, 48, 56, -112, -336, -176, -310, -206, -262);
        Part(Oval(-216, -254, 38, 34, -12), dark);
        Fist(-236, -252, 32, -12, Hex(0xF6BE9C));
    }

    /// <summary>
    /// Takes no arguments, so it does not hide the inherited Face; the call below passes features
    /// and therefore reaches Hero.Face.
    /// </summary>
    void Face()
    {
        Face(new FaceFeatures { Race = Race.Gnome, Hair = 3, HairColour = 6, Brows = 2, Eyes = 2, Beard = 7, Nose = 5, Ears = 2 }, -6, -430, 1.02, -3,
            new(.26, -6, .2, .56, -.2, .05));
        // The beard follows the head and reaches from the chin down to y -96, past the belt.
        Part(Smooth((-74, -356), (0, -330), (70, -356), (84, -270), (58, -180), Sharp(10, -96), (-10, -130), Sharp(-34, -112), (-66, -190),
            (-86, -270)), Hex(0xEFE9DC), () => Folds(Hex(0xEFE9DC), 5, (-44, -330, -50, -240, -24, -140), (-10, -320, -8, -220, 2, -120),
            (30, -330, 36, -240, 14, -140)));
        foreach (int side in FarAndNear)
            Part(Smooth(Sharp(side * 4, -158), (side * 26, -182), Sharp(side * 46, -176), (side * 40, -156), Sharp(side * 46, -136),
                (side * 26, -138)), Hex(0xD8452E), ink: 4, cast: .4);
        // The knot comes after the two loops of the bow and covers the gap of 8 between them.
        Part(Oval(0, -158, 11, 12), Hex(0xD8452E), ink: 4, cast: .3);
        // The moustache is mirrored about x -14 and not 0, so its tips lie at -126 and 98. It
        // comes last to cover the upper edge of the beard.
        foreach (int side in FarAndNear)
            Part(Smooth((-14, -380), (-14 + side * 40, -388), (-14 + side * 84, -360), Sharp(-14 + side * 112, -322), (-14 + side * 60, -338),
                (-14 + side * 8, -356)), Hex(0xF8F2E6), () => Folds(Hex(0xEFE9DC), 4,
                (-14 + side * 14, -368, -14 + side * 50, -362, -14 + side * 94, -334)));
    }

    void Hat()
    {
        Part(Smooth(Sharp(-112, -500), (-84, -620), (-40, -740), (40, -830), Sharp(160, -826), (108, -770), (96, -680), (104, -580),
            Sharp(112, -500)), cloth, () =>
        {
            foreach (var (x, y, r) in new[] { (-50, -590, 20), (30, -640, 24), (8, -730, 17), (66, -560, 14), (76, -780, 12) })
                Fill(Star(x, y, r), gold);
            Folds(cloth, 8, (40, -830, 20, -760, 40, -700), (-60, -650, -30, -630, 0, -640));
        });
        // The brim hides the crown's lower corners at y -500, and the gold band then covers the
        // line where the two meet.
        Part(Smooth((-216, -486), (-110, -524), (0, -514), (110, -526), (220, -490), (120, -452), (0, -444), (-120, -452)), dark,
            () => Line(gold, 8, (-206, -482), (-100, -464), (0, -458), (100, -464), (210, -486)));
        Part(Tube((-106, -524, 12), (0, -504, 14), (108, -526, 12)), gold);
        // Placed over the bent tip of the hat at (160, -826), so it must follow if the tip moves.
        Part(Star(150, -824, 26), Shiny(gold, .8));
    }
}
