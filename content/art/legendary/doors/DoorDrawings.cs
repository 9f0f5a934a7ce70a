/*
 * Draws the doors that All lists by name, each entry calling one method on a fresh DoorDrawings. A
 * door starts either from Leaf, a wooden door with bands and a ring, or from Opening, a dark arch
 * with light inside; the shop alone builds its own wall on the bare Arch. Locks, emblems, faces
 * and mist are then laid on top, so the base has to be drawn first. The left and right names of a
 * pair share one drawing.
 */
namespace KestroGames.Content;

/// <summary>Doors stand on y = 0 and are 460 wide and 740 high.</summary>
sealed class DoorDrawings(Figure figure) : Sketch(figure)
{
    static readonly SKColor Oak = Hex(0x9A6238), Dark = Hex(0x1C1424), Iron = Hex(0x8A94A4);

    /// <summary>By the names of the game's sprite fields.</summary>
    public static readonly (string Name, Action<DoorDrawings> Draw)[] All =
    [
        ("doorlocked", door => door.Locked()), ("doorlockeddouble", door => door.LockedTwice()), ("doorlockedepic", door => door.Epic()),
        ("doorclosedhalf", door => door.Ajar()), ("blocked", door => door.Blocked()), ("monster", door => door.Monster()), ("bossdoor", door => door.Boss()),
        ("doorcurseleft", door => door.Cursed()), ("doorcurseright", door => door.Cursed()), ("doorblessleft", door => door.Blessed()), ("doorblessright", door => door.Blessed()),
        ("unknownleft", door => door.Unknown()), ("unknownright", door => door.Unknown()), ("doorhp", door => door.Life()), ("shopsign", door => door.Shop()),
        ("doorarena", door => door.Challenge()), ("doorarenaexit", door => door.ChallengeExit()), ("doorfortune", door => door.Fortune()),
        ("doorhungry", door => door.Hungry()), ("doorspecial", door => door.Special()),
    ];

    void Locked()
    {
        Leaf(Oak, Metal(Iron));
        Padlock(110, -330, 1, Metal(Gold));
    }

    void LockedTwice()
    {
        Leaf(Oak.Darker(.1), Metal(Iron));
        // The gold lock hangs 180 above the silver one. At size .9 a lock reaches about 88 up and
        // 81 down from its origin, so the two do not touch.
        Padlock(110, -420, .9, Metal(Gold));
        Padlock(110, -240, .9, Metal(0xC8D2DE));
    }

    void Epic()
    {
        Leaf(Hex(0x6A3A98), Metal(Gold));
        new Emblems(Figure) { Style = ItemStyle.Epic }.Draw(1, 0, -520, 84);
        Padlock(110, -300, 1.05, Metal(0xC870F0));
    }

    void Ajar()
    {
        Opening(Hex(0xF0C878));
        // Narrowing the leaf to .62 around x = -100 makes it span about -243 to 43, and the light
        // of the opening shows to its right as far as 230.
        At(-100, 0, 0, .62, 1, () => Leaf(Oak, Metal(Iron)));
    }

    void Life()
    {
        Leaf(Hex(0x8A3038), Metal(0xE0C8B0));
        new Emblems(Figure) { Style = ItemStyle.Common[0] }.Draw(4, 0, -420, 110);
    }

    void Cursed()
    {
        Leaf(Hex(0x4A3A5A), Metal(0x7A6A90));
        new Emblems(Figure).Draw(2, 0, -430, 110);
        Mist(Hex(0xA060E0));
    }

    void Blessed()
    {
        Leaf(Hex(0x4A8A8A), Metal(Gold));
        new Emblems(Figure).Draw(10, 0, -430, 105);
        Mist(Hex(0x80F0E8));
    }

    void Special()
    {
        Leaf(Hex(0x3F6FB8), Metal(Gold));
        Mist(Hex(0xFFF0A0));
        new Emblems(Figure).Draw(0, 0, -430, 120);
    }

    void ChallengeExit()
    {
        Opening(Hex(0x9AE0A0));
        Figure.Thing(Things.Chest, 0, -140, 280);
        Part(Polygon((-50, -340), (-50, -470), (-126, -470), (0, -620), (126, -470), (50, -470), (50, -340)), Shiny(Hex(0x5AC060), .6));
    }

    /// <summary>
    /// The margin pushes the outline outwards at the sides and the top but leaves the foot on y =
    /// 0: a margin of 10 would give an arch 480 wide and 750 high.
    /// </summary>
    Shape Arch(double margin) =>
        Smooth(Sharp(-230 - margin, 0), Sharp(-230 - margin, -520), (-160 - margin, -680 - margin * .6), (0, -740 - margin), (160 + margin, -680 - margin * .6),
            Sharp(230 + margin, -520), Sharp(230 + margin, 0));

    /// <summary>
    /// The glow belongs to the inside of the arch. Callers draw whatever stands in the doorway
    /// after this call.
    /// </summary>
    void Opening(SKColor light) => Part(Arch(0), Dark, () => Glow(0, -260, 420, light));

    void Leaf(SKColor wood, Material fittings)
    {
        Part(Arch(0), wood, () =>
        {
            // Every line rolls the dice once for its foot, so a leaf uses seven rolls. The lines
            // begin at -760, above the arch's top at -740, so that no gap is left at the upper
            // edge.
            for (int plank = -3; plank <= 3; plank++) Line(wood.Darker(.42), 7, (plank * 66, -760), (plank * 66 + Dice.Swing(6), 0));
        });
        foreach (int y in (int[])[-560, -130])
        {
            Part(Smooth(Sharp(-232, y - 30), (0, y - 24), (120, y - 34), Sharp(206, y), (120, y + 34), (0, y + 24), Sharp(-232, y + 30)), fittings);
            // The nails sit at x = -190, -102, -14 and 74, before the band narrows to its point at
            // 206.
            for (int nail = 0; nail < 4; nail++) Part(Oval(-190 + nail * 88, y, 12), fittings.Lighter(.2), ink: 4, cast: .3);
        }
        Part(Oval(150, -340, 34) - Oval(150, -340, 18), fittings);
    }

    void Padlock(double x, double y, double size, Material metal) => At(x, y, 0, size, size, () =>
    {
        // The inner curve reaches down to y = 10, past the outer one at 0, so the cut leaves a bow
        // with two open legs. The body starts at -10 and is drawn next, which hides their ends.
        // The bow is iron whatever metal is passed.
        Part(Smooth((-44, 0), (-46, -60), (0, -98), (46, -60), (44, 0)) - Smooth((-24, 10), (-26, -50), (0, -74), (26, -50), (24, 10)), Metal(Iron));
        Part(Slab(14, (-66, -10), (66, -10), (60, 90), (-60, 90)), metal, () =>
        {
            Fill(Oval(0, 30, 15), Tone.Ink);
            Fill(Polygon((-8, 32), (8, 32), (13, 70), (-13, 70)), Tone.Ink);
        });
    });

    void Blocked()
    {
        Opening(Hex(0x3A3448));
        // The boards are 560 long and so overlap the 460 wide doorway on both sides; their
        // differing tilts make them cross it unevenly.
        foreach (var (y, turn) in new[] { (-560, 12), (-390, -9), (-220, 14) })
            At(0, y, turn, 1, 1, () => Part(Slab(8, (-280, -44), (280, -44), (280, 44), (-280, 44)), Oak.Lighter(.1), () =>
            {
                Line(Oak.Darker(.3), 6, (-270, 8), (270, 0));
                foreach (int side in NearAndFar) Fill(Oval(side * 246, 0, 12), Tone.Ink);
            }));
        // The small middle stone comes last and covers the inner edges of the other two: it spans
        // -78 to 78, while they end at -70 and begin at 46.
        foreach (var (x, size) in new[] { (-160, 90), (150, 104), (0, 78) }) Part(Smooth((x - size, 0), (x - size * .8, -size * .8), (x, -size * 1.1),
            (x + size * .9, -size * .7), (x + size, 0)), Hex(0x8E8A96));
    }

    void Monster()
    {
        Leaf(Oak.Darker(.2), Metal(Iron));
        // This dark slot has to be in place before the eyes, which glow inside it.
        Part(Smooth((-120, -470), (-60, -540), (60, -540), (120, -470), (60, -410), (-60, -410)), Dark);
        foreach (int side in FarAndNear)
        {
            Glow(side * 46, -474, 54, Hex(0xFF6A2A));
            Fill(Oval(side * 46, -474, 26, 30), Hex(0xFFD84A));
            Fill(Oval(side * 46 - 5, -472, 8, 22), Tone.Ink);
        }
        // Three claw marks, 74 apart, run from upper left to lower right, starting at x = -110,
        // -36 and 38.
        for (int claw = 0; claw < 3; claw++) Part(Smooth(Sharp(-110 + claw * 74, -340), (-70 + claw * 74, -240), Sharp(-60 + claw * 74, -70), (-96 + claw * 74, -220)),
            Dark, ink: 5, cast: 0);
    }

    void Mist(SKColor colour)
    {
        // The puffs stand 74 apart with a radius of 130, so they melt into one bank; their height
        // alternates between -30 and -70.
        for (int puff = 0; puff < 7; puff++) Glow(-220 + puff * 74, -30 - puff % 2 * 40, 130, colour.Fade(.55));
    }

    void Unknown()
    {
        Opening(Hex(0x4A4468));
        // Each entry is a pair of eyes. They sit 1.5 times their size from the middle, so a size
        // of 17 leaves a gap of 17 between them. The pupil is narrow, .3 of the size, which makes
        // it a slit.
        foreach (var (x, y, size) in new[] { (-130, -130, 17), (140, -210, 12), (120, -600, 9) })
            foreach (int side in FarAndNear) Part(Oval(x + side * size * 1.5, y, size, size * .7, -side * 18), Hex(0xFFE060),
                    () => Fill(Oval(x + side * size * 1.5, y, size * .3, size), Dark), ink: 3);
        Part(Smooth((-96, -430), (-80, -520), (0, -560), (84, -520), (84, -440), (30, -380), Sharp(24, -320), Sharp(-26, -320), (-24, -394), (36, -452), (0, -500),
            (-44, -470), Sharp(-52, -420)), Shiny(Hex(0xD8D0F0), .6));
        // The dot of the question mark is a part of its own; its top at -294 leaves 26 units free
        // below the hook.
        Part(Oval(0, -262, 32), Shiny(Hex(0xD8D0F0), .6));
    }

    void Boss()
    {
        Leaf(Hex(0x4A2A34), Metal(0xC8503A));
        // The horns come before the skull, which then covers their roots at x = -130 and 130.
        // Their tips at -760 rise 20 above the arch.
        foreach (int side in FarAndNear) Part(Tube((side * 130, -500, 54), (side * 230, -570, 40), (side * 260, -690, 20), (side * 220, -760, 3)), Hex(0xF0E2C0));
        Part(Smooth((0, -640), (140, -590), (176, -460), (110, -380), (96, -290), (-96, -290), (-110, -380), (-176, -460), (-140, -590)), Hex(0xF0E2C0), () =>
        {
            foreach (int side in NearAndFar)
            {
                Fill(Smooth(Sharp(side * 20, -450), (side * 70, -520), Sharp(side * 124, -500), (side * 90, -420)), Tone.Ink);
                Glow(side * 68, -466, 46, Hex(0xFF5A2A));
            }
            Fill(Polygon((-20, -370), (0, -410), (20, -370)), Tone.Ink);
            for (int tooth = -2; tooth <= 2; tooth++) Line(Hex(0x6A5A4A), 7, (tooth * 32, -344), (tooth * 32, -290));
        });
    }

    /// <summary>A shop window under an awning.</summary>
    void Shop()
    {
        var cloth = Hex(0x35A8A0);
        Part(Arch(0), cloth.Darker(.35));
        Part(Slab(16, (-170, -560), (170, -560), (170, -240), (-170, -240)), Hex(0xFFD880), () => Glow(0, -380, 200, SKColors.White));
        Figure.Thing(Things.Potion, -80, -330, 160, -6);
        Figure.Thing(Things.Gift, 76, -324, 150, 5);
        Part(Slab(8, (-200, -256), (200, -256), (200, -216), (-200, -216)), Oak.Lighter(.2));
        for (int stripe = -3; stripe <= 3; stripe++)
        {
            // The awning widens downwards: stripes are 50 wide at the top and 74 at the bottom, so
            // together they grow from 350 to 518. The test for even numbers also works for the
            // negative stripes, because -3 % 2 is -1 and not 0.
            Part(Smooth(Sharp(stripe * 50 - 25, -680), Sharp(stripe * 50 + 25, -680), (stripe * 74 + 37, -550), (stripe * 74, -500), (stripe * 74 - 37, -550)),
                stripe % 2 == 0 ? cloth : Hex(0xF6E6C0), ink: 6);
        }
        // The inner group lays the key on its side; the outer one shrinks it and moves it below
        // the window.
        At(-10, -112, 0, .6, .6, () => At(0, 0, 90, 1, 1, () => new Goods(Figure).Key(0xF0C042)));
    }

    void Challenge()
    {
        Opening(Hex(0xD8A060));
        // The bars get shorter towards the sides to follow the arch: their tops are at -700 in the
        // middle, then -660 and -620.
        for (int bar = -2; bar <= 2; bar++) Part(Tube((bar * 88, -700 + Math.Abs(bar) * 40, 13), (bar * 88, -20, 13)), Metal(Iron), thickness: 24);
        foreach (int y in (int[])[-480, -240]) Part(Slab(6, (-230, y - 16), (230, y - 16), (230, y + 16), (-230, y + 16)), Metal(Iron));
        Figure.Thing(Things.Swords, 0, -340, 300);
    }

    void Fortune()
    {
        Leaf(Hex(0x3A7A4A), Metal(Gold));
        uint[] colours = [0xE8455A, 0xF0C042, 0x4A90E0, 0x5AC060];
        Part(Oval(0, -440, 150), Metal(Gold));
        // Eight slices of 45 degrees take four colours in turn, so opposite slices match. The
        // point halfway along the edge is pushed out to 136 against 128 at the corners, which
        // rounds the slice while staying inside the golden disc of 150.
        for (int slice = 0; slice < 8; slice++)
            Fill(Polygon((0, -440), (128 * Cos(slice * 45), -440 + 128 * Sin(slice * 45)), (136 * Cos(slice * 45 + 22), -440 + 136 * Sin(slice * 45 + 22)),
                (128 * Cos(slice * 45 + 45), -440 + 128 * Sin(slice * 45 + 45))), Hex(colours[slice % 4]));
        Part(Oval(0, -440, 30), Metal(Gold));
        // The pointer goes on last; its tip at -564 reaches 26 into the wheel, whose top is at
        // -590.
        Part(Polygon((-26, -624), (26, -624), (0, -564)), Hex(0xD83A4A));
    }

    void Hungry()
    {
        Leaf(Oak.Lighter(.08), Metal(0xB08050));
        // The face is moved down by 110, which brings the eyes from -520 to -410.
        At(0, 110, HungryFace);
    }

    /// <summary>Low on the leaf, because the price is written above it.</summary>
    void HungryFace()
    {
        foreach (int side in FarAndNear)
        {
            Part(Oval(side * 80, -520, 56, 62), SKColors.White, ink: 7);
            Fill(Oval(side * 80 - 12, -506, 20, 24), Tone.Ink);
        }
        Part(Smooth(Sharp(-180, -390), (0, -350), Sharp(180, -390), (130, -210), (0, -160), (-130, -210)), Hex(0x6A1622), () => Fill(Oval(0, -180, 90, 60), Hex(0xD9575A)));
        // The offset makes the teeth follow the curved lip: the middle tooth hangs 18 lower, its
        // neighbours 16 and 10, and the outermost 0.
        for (int tooth = -3; tooth <= 3; tooth++) Part(Polygon((tooth * 46 - 22, -372 + (9 - tooth * tooth) * 2), (tooth * 46 + 22, -372 + (9 - tooth * tooth) * 2),
            (tooth * 46, -310 + (9 - tooth * tooth) * 2)), Hex(0xFFF3D6), ink: 5, cast: .3);
    }
}
