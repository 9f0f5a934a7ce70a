/*
 * Paints a demon woman in a split robe who holds a flame over one palm and a burning sword in the
 * other hand. Draw runs from back to front: cape, legs, the arm with the flame, robe, head, and
 * finally the sword with its arm. The flame arm comes before the robe so the robe covers its
 * shoulder, and the sword arm comes last so its fist closes over the grip. The steps share the
 * gear and colours set in the constructor.
 */
namespace KestroGames.Content;

sealed class BattleMageHero : Hero
{
    readonly ItemStyle gear;
    readonly Material steel;
    readonly SKColor cloth, lining, skin, gold;

    public BattleMageHero(Figure figure) : base(figure)
    {
        gear = new ItemStyle(0xC4CCD8, 0xF0B840, 0xC0402A, 0x5A2A20, 0xFF8A2A);
        steel = Metal(gear.Metal);
        cloth = Hex(0xC24A2A);
        lining = Hex(0x5A2438);
        skin = Hex(0xD0503A);
        gold = Hex(gear.Trim);
    }

    public override void Draw()
    {
        Cape();
        Legs();
        Flame();
        Robe();
        Head();
        Sword();
    }

    void Cape()
    {
        Part(Smooth((-60, -470), (70, -476), (150, -390), (196, -230), Sharp(270, -70), (200, -92), Sharp(150, -30), (60, -70), (-30, -60),
            Sharp(-90, -30), (-110, -200)), lining, () => Folds(lining, 8, (110, -420, 170, -270, 226, -100), (60, -380, 110, -230, 130, -70)));
    }

    void Legs()
    {
        Limb(Hex(0x4A3340), 40, 36, 30, 42, -240, 66, -140, 72, -56);
        Limb(Hex(0x4A3340), 42, 38, 32, -40, -240, -86, -146, -92, -52);
        Boots(76, -6, 38, 1, steel, gear.Trim, .86);
        Boots(-96, 4, 39, -1, steel, gear.Trim);
        // Just the near leg has a knee guard; the star uses the same centre as the plate, so move
        // them together.
        Part(Oval(-92, -128, 30, 27), steel, () => Fill(Star(-92, -128, 14, 4, .4), gold));
    }

    /// <summary>
    /// Shares its name with the inherited drawing helper. The calls with arguments, here and in
    /// Sword, do not fit this method and so reach the helper rather than recursing.
    /// </summary>
    void Flame()
    {
        Limb(cloth, 36, 36, 42, 104, -424, 176, -366, 214, -406, () =>
        {
        });
        Part(Oval(222, -414, 34, 27, -50), lining);
        At(242, -440, 18, 1, 1, () => Paw(0, 0, 30, 20, skin, 4, 0x3A2030, .2));
        Under(() => Glow(248, -452, 110, Hex(0xFF9A30).Fade(.8)));
        Flame(258, -508, .42);
    }

    void Robe()
    {
        Part(Smooth((-52, -478), (56, -478), (114, -440), (102, -330), (86, -256), (112, -150), Sharp(150, -60), (90, -84), Sharp(44, -56),
            (26, -150), (-4, -214), (-44, -130), Sharp(-74, -64), (-120, -88), Sharp(-168, -58), (-128, -160), (-88, -256), (-104, -330),
            (-112, -440)), cloth, () =>
        {
            // The two hem lines follow the lower outline and meet at (-2, -216), the top of the
            // split that shows the legs. Reshaping the hem means changing these points too.
            Line(gold, 13, (-168, -70), (-118, -98), (-72, -74), (-36, -140), (-2, -216));
            Line(gold, 13, (150, -70), (92, -96), (44, -66), (18, -150), (-2, -216));
            Folds(cloth, 7, (-60, -240, -86, -170, -110, -100), (60, -240, 80, -170, 94, -100));
            Fill(Smooth(Sharp(-30, -480), Sharp(34, -480), Sharp(16, -256), Sharp(-16, -256)), lining);
            foreach (int i in new[] { 0, 1, 2 })
                Fill(Star(0, -430 + i * 56, 13, 4, .42), gold);
        }, thickness: 190);
        Belt(92, -262, 14, 15, gear.Wrap, gear.Trim, 28);
    }

    void Head()
    {
        Part(Tube((0, -476, 30), (-4, -516, 29)), skin);
        Part(Smooth(Sharp(-86, -500), (-60, -452), (0, -438), (60, -452), Sharp(90, -504), (60, -470), (0, -458), (-56, -470)), lining,
            () => Line(gold, 7, (-84, -492), (-56, -456), (0, -444), (58, -456), (88, -496)));
        Face(new FaceFeatures { Race = Race.Demon, IsWoman = true, Eyes = 5, Nose = 6, Mark = 4, Extra = 3, Iris = 1, Ears = 1 }, -8, -576, .84, -4,
            new(.3, 10, .22, .52, -.5, -.12));
    }

    void Sword()
    {
        // The grip is the origin, so sword, fire and the slabs on the blade tilt together. The
        // large flame is painted before the sword to stay behind it.
        At(-232, -396, -10, 1, 1, () =>
        {
            Under(() => Glow(6, -330, 150, Hex(0xFF9A30).Fade(.85)));
            At(0, -286, 0, 1, 1, () => Flame(-4, 24, 1.06));
            Hold(0, 0, 0, 1.06, gear, w => w.Sword(), ("shape", 0, Weapons.Swords), ("guard", 4, 5), ("pommel", 0, 3), ("length", 2, 5));
            // Repeats the 1.06 scale given to Hold, which keeps the pieces below aligned with the
            // blade.
            At(0, 0, 0, 1.06, 1.06, () =>
            {
                // Sets where the slabs and tip sit. At 275 the slabs are centred at y -189 and
                // -269 and reach 32 each way, so the upper one ends at -301, and the tip runs from
                // -305 to -345.
                double length = 275;
                foreach (int side in NearAndFar)
                    Flame(side * 30, -96 - side * 34, .34);
                foreach (var (y, w, col) in new[] { (-length + 86, -4.0, 0xF8B8C4u), (-length + 6, 7.0, 0xFFF6E8u) })
                    At(0, y, w, 1, 1, () => Part(Slab(20, (-40, -32), (40, -32), (41, 32), (-41, 32)), Hex(col), () =>
                    {
                        Glow(28, 32, 50, Hex(0xA05A20).Fade(.9));
                        Glow(-32, 34, 40, Hex(0xB8742E).Fade(.85));
                        Line(Hex(0xC8A078), 4, (-34, -17), (0, -11), (34, -17));
                    }));
                // Repaints the blade's point after the slabs, so that the sword seems to run
                // through them and come out at the top.
                Part(Smooth(Sharp(-17, -30 - length), Sharp(0, -70 - length), Sharp(17, -30 - length)), steel, cast: .3);
            });
        });
        Limb(cloth, 38, 38, 44, -108, -424, -176, -342, -214, -380);
        Pauldron(-112, -448, 76, -1, steel, gear.Trim);
        Part(Oval(-220, -388, 37, 30, -30), lining);
        Fist(-234, -400, 33, -14, skin);
    }
}
