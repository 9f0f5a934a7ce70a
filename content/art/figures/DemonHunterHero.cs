/*
 * Draws the demon hunter in a long coat and wide hat, with a lantern and a crossbow. Draw works
 * from back to front on the figure shared through the base class: coat tails, legs, body, lantern,
 * head, hat and last the weapon with the arm that holds it. Moving a call changes what hides what.
 * Feet stand near y 0 and heights are negative, while the arm and weapon at negative x are the
 * ones in front.
 */
namespace KestroGames.Content;

sealed class DemonHunterHero : Hero
{
    readonly ItemStyle gear;
    readonly SKColor coat, lining, skin, hat;

    public DemonHunterHero(Figure figure) : base(figure)
    {
        gear = new ItemStyle(0xA8B0B8, 0xD0A040, 0x8A2A2A, 0x3A2A22, 0xF0B030);
        coat = Hex(0x7A5636);
        // Used for the tails' stripe, the collar's edge and the hat band, so one change here
        // recolours them together.
        lining = Hex(0x9A2E2E);
        skin = Hex(0xEDB284);
        hat = Hex(0x4E3A30);
    }

    public override void Draw()
    {
        Tails();
        Legs();
        Coat();
        Lantern();
        Head();
        Hat();
        Crossbow();
    }

    void Tails()
    {
        // Drawn before the legs and in a darker coat colour, so that this cloth reads as the far
        // side of the coat.
        Part(Smooth((-70, -470), (84, -476), (156, -400), (190, -250), Sharp(296, -70), (226, -74), Sharp(180, -24), (90, -50), Sharp(20, -16),
            (-60, -40), Sharp(-130, -20), (-120, -200)), coat.Darker(.2), () =>
        {
            Folds(coat, 8, (120, -420, 180, -260, 246, -90), (70, -390, 120, -230, 150, -50));
            Line(lining, 22, (60, -250), (104, -130), (112, -40));
        });
    }

    void Legs()
    {
        Limb(Hex(0x4A4650), 40, 36, 31, 42, -236, 66, -140, 70, -56);
        Limb(Hex(0x4A4650), 42, 38, 33, -42, -236, -88, -140, -94, -52);
        // Side 1 mirrors this boot, and .86 also narrows it, which makes it look further away than
        // the other at full width.
        Boots(74, -6, 38, 1, Hex(0x3A2A22), gear.Trim, .86);
        Boots(-98, 4, 39, -1, Hex(0x3A2A22), gear.Trim);
        foreach (int x in new[] { -94, 70 })
            Part(Slab(7, (x - 32, -110), (x + 32, -110), (x + 30, -76), (x - 30, -76)), Hex(0x3A2A22),
                () => Fill(Slab(3, (x - 9, -104), (x + 9, -104), (x + 9, -82), (x - 9, -82)), Hex(gear.Trim)));
    }

    void Coat()
    {
        // The far arm precedes the body so that the chest covers its shoulder.
        Limb(coat, 40, 38, 32, 112, -424, 170, -340, 104, -300);
        Part(Smooth((-54, -476), (58, -476), (118, -436), (104, -320), (90, -236), (0, -214), (-90, -236), (-106, -320), (-118, -436)), Hex(0xB8C2CA),
            () =>
        {
            Line(Hex(0x6A747C), 7, (0, -470), (-2, -330), (0, -220));
            // The rows of the armour start at y -340, -306 and -272 and dip 18 in the middle to
            // round the chest.
            foreach (int i in new[] { 0, 1, 2 })
                Line(Hex(0x6A747C), 6, (-110, -340 + i * 34), (0, -322 + i * 34), (110, -340 + i * 34));
        }, thickness: 170);
        // The two coat fronts mirror each other. Their inner edges stand 68 apart at the collar
        // and 128 at the hem, which leaves the armour and legs visible between them.
        foreach (int side in FarAndNear)
            Part(Smooth(Sharp(side * 34, -478), (side * 96, -470), (side * 124, -430), (side * 112, -320), (side * 100, -220), Sharp(side * 150, -70),
                (side * 108, -92), Sharp(side * 64, -70), (side * 62, -190), (side * 52, -320)), coat, () =>
            {
                Line(Hex(gear.Trim), 5, (side * 42, -470), (side * 58, -320), (side * 66, -80));
                Folds(coat, 6, (side * 84, -250, side * 96, -170, side * 106, -100));
            });
        Belt(104, -244, 16, 16, 0x3A2A22, gear.Trim, 28);
        // Four stakes hang from the belt at x -78, -62, -46 and -30. They are 14 wide and stand 16
        // apart, so moving them closer makes them overlap.
        for (int i = 0; i < 4; i++)
            At(-78 + i * 16, -224 + i * 2, 4, 1, 1, () => Part(Smooth(Sharp(-7, -26), Sharp(7, -26), Sharp(6, 20), Sharp(0, 38), Sharp(-6, 20)),
                Hex(0xD8B07A), ink: 3.4, cast: .3));
    }

    void Lantern()
    {
        Under(() => Glow(140, -170, 150, Hex(0xFFC040).Fade(.8)));
        Line(6, (110, -232), (140, -214));
        Part(Slab(6, (116, -206), (164, -206), (170, -140), (110, -140)), new Material(Hex(0xFFE08A)), () => Glow(140, -170, 36, SKColors.White));
        // Roof and base come after the glass and cover its upper and lower edges at y -206 and
        // -140.
        Part(Smooth(Sharp(108, -202), (140, -234), Sharp(172, -202)), Metal(0x6A5A4A), cast: .4);
        Part(Slab(4, (106, -146), (174, -146), (174, -130), (106, -130)), Metal(0x6A5A4A), cast: .4);
    }

    void Head()
    {
        Part(Tube((-2, -474, 32), (-6, -516, 31)), skin);
        Face(new FaceFeatures
        {
            Race = Race.Human, Hair = 2, HairColour = 1, Mouth = 1, Brows = 2, Eyes = 1, Beard = 3, Nose = 1, Mark = 9, Skin = 1,
            Iris = 2, Ears = 1
        }, -10, -570, .86, -4, new(.38, 14, .24, .46, -.5, .04));
        // The collar follows the face so that it stands in front of the neck and jaw.
        Part(Smooth(Sharp(-128, -548), (-112, -470), (-50, -430), (0, -420), (54, -430), (112, -470), Sharp(130, -560), (84, -486), (0, -458),
            (-80, -486)), coat.Darker(.1), () => Line(lining, 12, (-122, -540), (-90, -482), (0, -446), (92, -482), (126, -548)));
        for (int i = 0; i < 7; i++)
        {
            // Runs from 0 to 1 along the string of bulbs; 6.0 avoids integer division, which would
            // give 0 for the first six. The sine makes the string sag: the ends hang at y -424,
            // while i = 3 gives .5, so x -2, y -362 and no tilt.
            double pink = i / 6.0;
            double x = -72 + pink * 140;
            double y = -424 + Math.Sin(pink * Math.PI) * 62;
            At(x, y, (pink - .5) * -70, 1, 1, () =>
            {
                Part(Smooth(Sharp(0, -24), (9, -10), (20, 4), (12, 20), (-12, 20), (-20, 4), (-9, -10)), Hex(0xF8F0E4), () =>
                {
                    Line(Hex(0xB090B0), 3, (-7, 14), (-5, -4), (0, -20));
                    Line(Hex(0xB090B0), 3, (7, 14), (5, -4), (0, -20));
                }, ink: 4, cast: .3);
            });
        }
    }

    void Hat()
    {
        At(-14, -648, -5, 1, 1, () =>
        {
            Part(Smooth(Sharp(-88, 20), (-86, -90), (-50, -112), (0, -96), (50, -114), (88, -90), Sharp(92, 20)), hat,
                () => Folds(hat, 7, (-40, -96, -10, -70, 0, -50)));
            Part(Tube((-90, 2, 13), (0, 14, 15), (92, 2, 13)), lining);
            Part(Slab(4, (34, -8), (60, -10), (62, 20), (36, 22)), Metal(gear.Trim), ink: 4, cast: .3);
            // The brim covers the crown's lower edge at y 20 but leaves the band in view: at the
            // centre the band ends at 14 + 15 = 29 and the brim begins at 30.
            Part(Smooth(Sharp(-216, 6), (-110, 14), (0, 30), (110, 14), Sharp(226, -20), (130, 52), (0, 66), (-120, 56)), hat.Darker(.05),
                () => Line(hat.Lighter(.3), 5, (-190, 18), (-90, 44), (0, 52), (100, 42), (196, 2)));
        });
    }

    void Crossbow()
    {
        // At sets the place and the turn, so Hold stays at the origin and adds only the size.
        At(-104, -304, -74, 1, 1, () => Hold(0, 0, 0, 1.12, gear, w => w.Crossbow(), ("gem", 1, 2)));
        Fist(74, -292, 34, 80, Hex(0x3A2A22), -1);
        Limb(coat, 42, 40, 34, -114, -424, -190, -356, -160, -296);
        // The cuff hides the end of the sleeve, and the fist comes last to close over both cuff
        // and weapon.
        Cuff(-168, -316, 32, -18, Hex(0x3A2A22), gear.Trim);
        Fist(-152, -290, 36, 10, Hex(0x3A2A22));
    }
}
