/*
 * Draws one of five household objects with a face. The constructor rolls the kind and the shared
 * colours, and Draw uses the kind to choose one plan method. The plans do not call each other;
 * they share only the fields and the ground line at y 0, with up negative. Within a plan the order
 * of calls is the depth, so whatever should look nearer, such as a fist on a grip, has to come
 * later.
 */
namespace KestroGames.Content;

/// <summary>A chest, book, cauldron, boot or barrel that woke up.</summary>
sealed class CursedThing : Monster
{
    readonly int kind;
    readonly SKColor iris;
    readonly Material wood, bands;

    public CursedThing(Figure figure) : base(figure)
    {
        kind = Dice.Below("kind", 5);
        iris = Dice.Pick("iris", Hex(0xE0A020), Hex(0xC8402E), Hex(0x6AB040), Hex(0xB060D0));
        uint colour = Dice.Pick("colour", 0x9A5E30u, 0x7A4A5Au, 0x5A6A4Au, 0x4A5A8Au, 0xA84A34u);
        wood = Hex(colour);
        bands = Metal(Dice.Pick("bands", 0xE0A83Au, 0x9AA4ACu, 0xB87A4Au));
    }

    public override void Draw()
    {
        // The position in this table gives kind its meaning, from 0 for Chest to 4 for Barrel. The
        // constructor's roll has to match the length: a sixth plan would not be picked until that
        // roll covers 6 values, and a shorter table would be indexed past its end.
        Action[] plans = [Chest, Book, Cauldron, Shoe, Barrel];
        plans[kind]();
    }

    void Chest()
    {
        double width = 230;
        // Height of the gap between box and lid. It sets both the dark inside and lidY, so the
        // mouth opens as one piece.
        double jaw = Dice.Between("mo", 120, 190);
        foreach (int side in FarAndNear)
            Foot(side * 130 + 26, 0, 66, wood.Darker(.1));
        Part(Slab(10, (-width, -230), (width, -230), (width * .94, -46), (-width * .94, -46)), wood, () =>
        {
            for (int i = 1; i < 4; i++)
                Line(wood.Colour.Darker(.5), 6, (-width, -230 + i * 52), (width, -228 + i * 52));
        });
        var inside = Smooth(Sharp(-width * .96, -226), (-width * .8, -226 - jaw), (width * .8, -226 - jaw), Sharp(width * .96, -226), (0, -206));
        Part(inside, Hex(0x4A1420), () =>
        {
            // Coins are heaped just above the rim at -232 to -256. Every third one is paler, which
            // breaks up the heap.
            for (int i = 0; i < 16; i++)
                Fill(Oval(Dice.Swing(width * .8), -232 - Dice.Between(0, 24), 18, 11), Hex(i % 3 == 0 ? 0xFFF0A0u : 0xF0C042u));
        });
        Part(Tube((20, -250, 50), (-50, -200, 46), (-110, -120, 42), (-100, -60, 32)), Hex(0xD9575A),
            () => Line(Hex(0x90303A), 7, (20, -250), (-50, -190), (-110, -90)));
        for (int i = 0; i < 8; i++)
        {
            // Eight teeth stand 57.5 apart from x -198 to 205, each 40 wide. Odd ones are 14
            // taller.
            double x = -width * .86 + i * width * .25;
            Part(Smooth(Sharp(x - 20, -222), Sharp(x + 20, -222), Sharp(x + 2, -274 - i % 2 * 14)), Hex(0xFFF3D6), cast: .3);
        }
        // Everything on the lid, eyes included, is measured from here and rises with the jaw. A
        // jaw of 150 gives -376.
        double lidY = -226 - jaw;
        Part(Smooth(Sharp(-width * 1.02, lidY + 50), (-width * .94, lidY - 60), (-width * .5, lidY - 120), (width * .5, lidY - 120),
            (width * .94, lidY - 60), Sharp(width * 1.02, lidY + 50), (0, lidY + 26)), wood, () =>
        {
            for (int i = 1; i < 4; i++)
                Line(wood.Colour.Darker(.5), 6, (-width, lidY - 110 + i * 40), (0, lidY - 130 + i * 40), (width, lidY - 110 + i * 40));
        });
        // The upper teeth use the same x positions as the lower ones. At jaw 120 an even upper tip
        // reaches -260, past the lower tip at -274, so the rows overlap; at jaw 190 it stops at
        // -330 and leaves a gap of 56.
        for (int i = 0; i < 8; i++)
        {
            double x = -width * .86 + i * width * .25;
            Part(Smooth(Sharp(x - 20, lidY + 34), Sharp(x + 20, lidY + 34), Sharp(x, lidY + 86 + i % 2 * 16)), Hex(0xFFF3D6), cast: .3);
        }
        foreach (int side in FarAndNear)
        {
            // The bands are split into a lid piece and a box piece, because the open mouth lies
            // between them.
            Part(Tube((side * width * .78, lidY + 44, 19), (side * width * .76, lidY - 60, 19), (side * width * .6, lidY - 104, 17)), bands);
            Part(Slab(5, (side * width * .7, -232), (side * width * .9, -232), (side * width * .86, -46), (side * width * .66, -46)), bands);
        }
        Part(Tube((-width, lidY + 40, 15), (0, lidY + 22, 17), (width, lidY + 40, 15)), bands);
        Eye(60, lidY - 36, 40, Mood, 1, iris, wood.Colour);
        Eye(-84, lidY - 34, 49, Mood, -1, iris, wood.Colour);
    }

    void Book()
    {
        double width = 190;
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 80, -90, 14), (side * 90, -20, 13)), wood.Darker(.2));
            // Wood with a capital is not this class's rolled field wood.
            Boot(side * 92, 0, 32, Wood, 0xE0B85A);
        }
        // Back cover, pages and front cover are stacked in that order. The front cover stops near
        // x 140 while the pages run to about 196, which leaves a strip of paper in view on the
        // right.
        Part(Slab(10, (-width, -530), (width + 26, -540), (width + 30, -70), (-width + 6, -60)), wood.Darker(.25));
        Part(Slab(6, (-width + 10, -516), (width + 6, -526), (width + 8, -90), (-width + 14, -80)), Hex(0xF4E8C8), () =>
        {
            // Seven page edges from x 130 to 184, placed to fall mostly on the strip that the
            // front cover leaves free.
            for (int i = 0; i < 7; i++)
                Line(Hex(0xB8A47E), 4, (width - 60 + i * 9, -560), (width - 58 + i * 9, -60));
        });
        Part(Slab(14, (-width - 14, -512), (width - 50, -520), (width - 46, -80), (-width - 10, -66)), wood,
            () => Stroke(Slab(10, (-width + 16, -484), (width - 78, -490), (width - 74, -108), (-width + 20, -96)), 9, bands.Colour));
        foreach (var (x, y) in new[] { (-width, -500), (width - 66, -506), (-width + 2, -84), (width - 62, -94) })
            Part(Oval(x, y, 27), bands, cast: .4);
        Eye(24, -380, 44, Mood, 1, iris, wood.Colour);
        Eye(-100, -378, 54, Mood, -1, iris, wood.Colour);
        Mouth(-40, -270, 210, Dice.Between("mouth", 70, 110), Dice.Between("smile", 0, 30), Dice.Pick("teeth", "both", "fang", "saw"));
        Part(Tube((width - 60, -510, 13), (width - 30, -570, 13), (width + 10, -560, 12), (width + 40, -470, 11), (width + 36, -420, 10)),
            Hex(0xC8402E));
        Part(Tube((width, -300, 17), (width + 80, -270, 15), (width + 100, -350, 13)), wood.Darker(.1));
        Fist(width + 100, -366, 27, 0, wood.Darker(.1), -1);
        Part(Tube((-width, -300, 17), (-width - 70, -260, 15), (-width - 100, -340, 13)), wood.Darker(.1));
        // Goes between the arm and the fist, so that the hand closes over the wand.
        At(-width - 102, -356, -16, .8, .8, () => Weapons.Wand());
        Fist(-width - 102, -356, 29, 0, wood.Darker(.1));
    }

    void Cauldron()
    {
        var iron = Metal(0x5A5660);
        foreach (int side in FarAndNear)
            Foot(side * 110 + 10, 0, 42, iron, 3, false);
        Under(() =>
        {
            for (int i = 0; i < 5; i++)
                Glow(-120 + i * 60, -470 - i % 2 * 50, 90, iris.Fade(.5));
        });
        // The opening, the brew, the bubbles and the stick are painted before the front wall. That
        // wall's upper edge dips to -344 in the middle, while the brew spans -428 to -348, so the
        // brew shows behind the rim and the wall covers the foot of the stick.
        Part(Oval(0, -390, 200, 54), iron.Darker(.2));
        Fill(Oval(0, -388, 170, 40), iris.Darker(.3));
        // Lighter and slightly smaller than the oval beneath, so a darker edge of brew remains
        // around it.
        Fill(Oval(-6, -384, 156, 32), iris);
        for (int i = 0; i < 7; i++)
            Part(Oval(Dice.Swing(120), -392 - Dice.Between(0, 22), Dice.Between(14, 32)), Shiny(iris.Lighter(.3), 1), cast: .3);
        Part(Tube((70, -370, 13), (120, -500, 12), (140, -560, 10)), Hex(0x9A6A3E));
        Part(Smooth(Sharp(-196, -380), (-100, -350), (0, -344), (100, -350), Sharp(196, -380), (236, -240), (190, -90), (70, -24), (-70, -24),
            (-190, -90), (-236, -240)), iron);
        Part(Tube((-206, -384, 17), (-100, -348, 20), (0, -340, 21), (100, -348, 20), (206, -384, 17)), iron.Lighter(.15));
        // Subtracting the inner oval cuts a real hole, leaving a ring about 20 thick.
        foreach (int side in FarAndNear)
            Part(Oval(side * 236, -290, 40, 48) - Oval(side * 236, -290, 20, 27), bands);
        Eye(56, -240, 42, Mood, 1, iris, iron.Colour);
        Eye(-80, -238, 52, Mood, -1, iris, iron.Colour);
        Mouth(-14, -160, 230, Dice.Between("mouth", 50, 90), Dice.Between("smile", 4, 34), Dice.Pick("teeth", "gap", "fang", "saw"));
    }

    void Shoe()
    {
        foreach (int part in new[] { 1, 0 })
        {
        }
        // The boot has no material of its own, so it takes the colour rolled for wood.
        var leather = wood;
        Part(Smooth(Sharp(-90, -520), (30, -544), Sharp(150, -520), (140, -300), (170, -150), Sharp(180, -60), (-40, -56), (-280, -58),
            Sharp(-310, -110), (-290, -190), (-170, -240), (-90, -280), (-100, -400)), leather, () =>
        {
            // Five laces, 40 apart, from y -480 down to -320.
            for (int i = 0; i < 5; i++)
                Line(Hex(0xF0E2C0), 11, (-110, -480 + i * 40), (-40, -466 + i * 40));
        });
        Part(Smooth(Sharp(-316, -100), (-100, -80), Sharp(184, -86), Sharp(190, -20), (80, -12), Sharp(70, 0), (-300, 0)), Hex(0x3A2A2A));
        Part(Tube((-100, -520, 22), (30, -500, 27), (158, -520, 22)), leather.Lighter(.25));
        // The third number is the turn: the outer blades lean away from the middle one. Adding 40
        // to y puts their roots at about -520, on the cuff.
        foreach (var (x, y, r) in new[] { (-40, -560, -30), (30, -570, 6), (90, -560, 34) })
            At(x, y + 40, r, 1, 1, () => Part(Smooth(Sharp(-26, 0), (-24, -60), Sharp(0, -110), (24, -60), Sharp(26, 0)), Hex(0x7AA848)));
        Eye(84, -360, 44, Mood, 1, iris, leather.Colour);
        Eye(-26, -358, 54, Mood, -1, iris, leather.Colour);
        Mouth(-130, -176, 280, Dice.Between("mouth", 50, 90), Dice.Between("smile", -10, 16), Dice.Pick("teeth", "fang", "saw", "both"), true, -14);
    }

    void Barrel()
    {
        foreach (int side in FarAndNear)
        {
            Boot(side * 76, 0, 36, Hex(0x4A3428), 0xE0B85A);
            Part(Tube((side * 150, -300, 18), (side * 240, -260, 16), (side * 250, -350, 14)), wood.Darker(.15));
        }
        At(-252, -370, -16, .9, .9, () =>
        {
            if (Dice.Chance("width"))
                Weapons.Mace();
            else
                Weapons.Axe();
        });
        // Comes after the weapon, so the left fist covers its grip. The last argument, -side,
        // gives the right fist -1, the value Book passes for its right hand.
        foreach (int side in FarAndNear)
            Fist(side * 250, -368, 30, 0, wood.Darker(.1), -side);
        Part(Oval(0, -480, 150, 40), wood.Darker(.35));
        Part(Smooth((-140, -480), (0, -450), (140, -480), (196, -280), (140, -64), (0, -40), (-140, -64), (-196, -280)), wood, () =>
        {
            // The staves bow outwards: the line for i 3 runs from x 126 at the top to 174 at the
            // middle and back to 126.
            for (int i = -3; i < 4; i++)
                Line(wood.Colour.Darker(.5), 6, (i * 42, -480), (i * 58, -270), (i * 42, -40));
        });
        // One width serves both hoops because they sit at similar distances above and below the
        // widest point at y -280.
        foreach (double y in new[] { -430.0, -110 })
            Part(Smooth((-168, y - 20), (0, y + 8), (168, y - 20), (174, y + 14), (0, y + 44), (-174, y + 14)), bands);
        Eye(50, -330, 42, Mood, 1, iris, wood.Colour);
        Eye(-78, -328, 52, Mood, -1, iris, wood.Colour);
        Mouth(-14, -244, 220, Dice.Between("mouth", 50, 96), Dice.Between("smile", 0, 30), Dice.Pick("teeth", "gap", "fang", "saw", "one"));
        // Foam comes last, to spill over the rim. Its longest drip ends at -390, above the eyes
        // centred near -330.
        Part(Smooth((-150, -470), (-120, -520), (-60, -540), (0, -528), (60, -548), (124, -516), (150, -470), (110, -440), Sharp(80, -400),
            (50, -446), (-20, -440), Sharp(-60, -390), (-90, -446)), Hex(0xFFF8E8));
    }
}
