/*
 * Draws the emblem of one class, picked by a number from 1 to 11, into the figure it is given.
 * Draw looks the number up in a table of methods and runs the one it finds. Some of these hold a
 * ready-made weapon through Hero.Hold with fixed looks, while others build their object from
 * shapes around the origin. Within a sign, later parts lie over earlier ones, so the order of the
 * calls is part of the picture.
 */
namespace KestroGames.Content;

/// <summary>The sign of a class: one weapon or object, readable at 48 pixels.</summary>
sealed class ClassSign : Hero
{
    readonly int number;
    /// <summary>
    /// Shared by the warrior's sword and the blades of the assassin and battle mage; signs that
    /// need other colours make their own style on the spot.
    /// </summary>
    readonly ItemStyle gear;

    public ClassSign(Figure figure, int number) : base(figure)
    {
        this.number = number;
        gear = new ItemStyle(0xD4DEE8, 0xF0C042, 0xC8382E, 0x6E4526, 0xE84A38);
    }

    public override void Draw()
    {
        Action[] plans = [Warrior, Mage, Scout, Assassin, BattleMage, Berserker, DemonHunter, Druid, Bard, Necromancer, Paladin];
        // The table must keep the order of ClassFigures.Create, so that a number means the same
        // class in both. Numbers count from 1, hence the minus one: 9 reads index 8, the bard.
        // There is no fallback here, and a number outside 1 to 11 throws.
        plans[number - 1]();
    }

    void Warrior()
    {
        // A look is a name, the choice and the count of choices, which pins the weapon to one
        // design. The shield follows the sword so that it lies in front.
        Hold(34, 66, 32, .72, gear, w => w.Sword(), ("shape", 0, Weapons.Swords), ("guard", 1, 5), ("pommel", 0, 3));
        Hold(-18, 22, -6, .66, new ItemStyle(0xD4DEE8, 0xF0C042, 0xB8382C, 0x6E4526, 0xD8402E), w => w.Shield(), ("kind", 1, 6), ("field", 0, 4),
            ("emblem", 0, Emblems.Count));
    }

    void Mage()
    {
        var cloth = Hex(0xB090F0);
        Part(Smooth(Sharp(-72, 30), (-52, -60), (-16, -130), (40, -170), Sharp(110, -150), (66, -112), (62, -40), Sharp(76, 30)), cloth, () =>
        {
            foreach (var (x, y, r) in new[] { (-14, -40, 22), (26, -94, 18), (36, -10, 15) })
                Fill(Star(x, y, r), Hex(0xFFE070));
        });
        // The brim comes after the crown to cover its lower corners at y 30, and the band then
        // hides the seam between them.
        Part(Smooth((-146, 44), (-70, 14), (0, 26), (74, 12), (148, 42), (80, 74), (0, 82), (-80, 74)), cloth.Darker(.12));
        Part(Tube((-74, 14, 11), (0, 32, 12), (76, 12, 11)), Gold);
    }

    void Scout()
    {
        At(0, 0, 38, 1, 1, () =>
        {
            // The string goes first, so the bow's tips at y -154 and 154 cover its ends at -150
            // and 150.
            Thread(Hex(0xF8F0DC), (44, -150), (44, 150));
            Part(Tube((46, -154, 7), (0, -110, 15), (-46, 0, 18), (0, 110, 15), (46, 154, 7)), Hex(0xC07A3A), cast: .5, thickness: 34);
            Part(Tube((-120, 0, 9), (92, 0, 9)), Hex(0xE8C070));
            Part(Smooth(Sharp(-112, -28), Sharp(-172, 0), Sharp(-112, 28), (-120, 0)), Metal(0xD4DEE8));
            // Side only changes the sign of y, which mirrors the two feathers about the shaft.
            foreach (int side in NearAndFar)
                Part(Smooth(Sharp(50, side * 6), Sharp(76, side * 36), Sharp(122, side * 36), Sharp(98, side * 6)), Hex(0xE84A38));
        });
    }

    void Assassin()
    {
        // Both blades share the same looks, and x and turn swap sign between them, so they cross
        // as a matching pair.
        Hold(-40, 58, 34, .62, gear, w => w.Sword(), ("shape", 2, Weapons.Swords), ("guard", 3, 5), ("pommel", 1, 3));
        Hold(40, 58, -34, .62, gear, w => w.Sword(), ("shape", 2, Weapons.Swords), ("guard", 3, 5), ("pommel", 1, 3));
    }

    void BattleMage()
    {
        At(0, -10, 0, 1, 1, () =>
        {
            var shape = Smooth(Sharp(10, -190), (58, -96), Sharp(104, -120), (112, 0), (70, 96), (-70, 96), (-112, 6), Sharp(-108, -96), (-54, -70));
            Part(shape, Hex(0xF0642A), () => Fill(Smooth(Sharp(6, -110), (44, -26), (64, 26), (36, 84), (-36, 84), (-62, 30), Sharp(-44, -40),
                (-16, -26)), Hex(0xFFC040)));
        });
        // Held after the fire so that the blade crosses in front of it.
        Hold(-44, 96, 36, .66, gear, w => w.Sword(), ("shape", 0, Weapons.Swords), ("guard", 0, 5), ("pommel", 0, 3));
    }

    void Berserker()
    {
        Hold(-30, 60, 30, .78, new ItemStyle(0xD4DEE8, 0xF0C042, 0xB5432F, 0x6E4526, 0xE84A38), w => w.Axe(), ("shape", 1, Weapons.Axes));
    }

    void DemonHunter()
    {
        Hold(-10, 36, 40, .80, new ItemStyle(0xC8D2DC, 0xF0C042, 0x8A2A2A, 0x3A2A22, 0xF0B030), w => w.Crossbow(), ("gem", 1, 2));
    }

    void Druid()
    {
        Material fur = Hex(0xC8905A);
        Part(Smooth((-60, 60), (-44, 8), (0, -14), (44, 8), (60, 60), (34, 92), (0, 84), (-34, 92)), fur);
        // Toes fan out from -24 to 24 degrees. In each, the claw is drawn before the toe: its root
        // at y -24 disappears under the toe, which reaches up to -33, and the tip at -72 stays in
        // view.
        foreach (var (x, y, r) in new[] { (-82, -16, -24), (-32, -66, -8), (32, -66, 8), (82, -16, 24) })
            At(x, y, r, 1, 1, () =>
            {
                Part(Smooth(Sharp(-15, -24), Sharp(0, -72), Sharp(15, -24)), Hex(0xFFF3D6));
                Part(Oval(0, 0, 27, 33), fur);
            });
    }

    void Bard()
    {
        At(-24, 34, 42, .62, .62, () =>
        {
            Part(Slab(5, (-20, -250), (20, -250), (22, -60), (-22, -60)), Hex(0x7A4A2A));
            Part(Slab(8, (-34, -310), (34, -310), (26, -236), (-26, -236)), Hex(0x9A6236));
            // The body follows the neck and covers its lower end, from y -112 down to -60.
            Part(Smooth((0, -112), (70, -66), (124, 24), (108, 116), (0, 158), (-108, 116), (-124, 24), (-70, -66)), Hex(0xE8A050), () =>
            {
                Fill(Oval(0, 10, 44), Hex(0x3A1E14));
                Fill(Slab(5, (-54, 92), (54, 92), (54, 114), (-54, 114)), Hex(0x5A3018));
            });
            // Strings spread from 9 apart at the head to 18 apart on the body; side 0 gives the
            // straight middle one.
            foreach (int side in new[] { -1, 0, 1 })
                Line(Hex(0xFFF8E4), 7, (side * 9, -240), (side * 13, 0), (side * 18, 100));
        });
    }

    void Necromancer()
    {
        Part(Smooth((0, -110), (78, -84), (104, -10), (72, 44), (56, 60), Sharp(54, 112), Sharp(-54, 112), (-56, 60), (-72, 44), (-104, -10),
            (-78, -84)), Hex(0xF6ECD4), () =>
        {
            foreach (double x in new[] { -18.0, 18 })
                Line(10, (x, 76), (x, 116));
        });
        foreach (int side in NearAndFar)
        {
            // Dark socket, glow and bright pupil must keep this order, or the socket would paint
            // over the light.
            Fill(Oval(side * 40, -4, 28, 32), Tone.Ink);
            Glow(side * 40, 0, 26, Hex(0x50F0A8));
            Fill(Oval(side * 40, 0, 10), Hex(0xD8FFE8));
        }
        Fill(Polygon((-13, 54), (0, 26), (13, 54)), Tone.Ink);
    }

    void Paladin()
    {
        Hold(-34, 62, 32, .82, new ItemStyle(0xFFE9A0, 0xFFFFFF, 0xF4ECD8, 0x7A5A2C, 0x48B0E8), w => w.Mace(), ("shape", 2, Weapons.Maces));
    }
}
