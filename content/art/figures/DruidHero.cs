/*
 * Draws the druid with a cloak of leaves, antlers that carry a nest with a bird, and a living
 * staff. Draw goes from back to front: cloak, legs, rear arm, tunic, antlers, head and last the
 * staff with its arm. The antlers precede the head so that the head can cover their roots. Parts
 * with many pieces come from loops that turn an index into place, tilt and colour, and At gives
 * such pieces a local origin. Heights are negative, with the feet near y 0.
 */
namespace KestroGames.Content;

sealed class DruidHero : Hero
{
    readonly SKColor green, brown, skin;

    public DruidHero(Figure figure) : base(figure)
    {
        green = Hex(0x6E9A34);
        brown = Hex(0x8A6238);
        skin = Hex(0xC98A5C);
    }

    public override void Draw()
    {
        Leaves();
        Legs();
        RearArm();
        Tunic();
        Antlers();
        Head();
        Staff();
    }

    void Leaves()
    {
        // Rows run from the lowest and widest, at y -96 with nine leaves, up to the shoulders at y
        // -440 with five. Counting down lets each higher row overlap the one below it, as roof
        // tiles do.
        for (int row = 4; row >= 0; row--)
            for (int i = 0; i < 5 + row; i++)
            {
                // Half a step is added so that the leaves sit centred in their row. Row 0 gives
                // .1, .3, .5, .7 and .9, which become x -56, -20, 16, 52 and 88.
                double pink = (i + .5) / (5 + row);
                double x = -(90 + row * 34) + pink * (180 + row * 68) + 16;
                double y = -440 + row * 86;
                // The leaf is modelled with its tip up, so 180 turns it to hang down. The rest
                // fans the row: 16 degrees more at .1 and 16 less at .9.
                At(x, y, (pink - .5) * -40 + 180, 1, 1, () =>
                {
                    // Adding row and index steps through three greens, so neighbours in a row
                    // differ and the pattern shifts by one in the next row.
                    var leaf = (row + i) % 3 == 0 ? green.Darker(.2) : (row + i) % 3 == 1 ? green : Hex(0x8AAE3E);
                    Part(Smooth(Sharp(0, -104), (34, -50), (30, 10), (0, 40), (-30, 10), (-34, -50)), leaf.Darker(.12), () =>
                    {
                        Line(leaf.Darker(.5), 5, (0, -94), (0, -30), (0, 30));
                        // Three pairs of veins leave the midrib at y -60, -34 and -8 and rise 14
                        // towards the tip.
                        for (int vein = 0; vein < 3; vein++)
                        {
                            Line(leaf.Darker(.45).Fade(.7), 4, (0, -60 + vein * 26), (18, -74 + vein * 26));
                            Line(leaf.Darker(.45).Fade(.7), 4, (0, -60 + vein * 26), (-18, -74 + vein * 26));
                        }
                    });
                });
            }
    }

    void Legs()
    {
        Limb(skin, 36, 32, 25, 38, -230, 60, -130, 62, -40);
        Limb(skin, 38, 34, 27, -38, -230, -72, -136, -78, -36);
        foreach (int side in FarAndNear)
        {
            // These match the ankles where the two limbs end, so a moved leg needs its foot moved
            // too. The foot at positive x is mirrored and narrowed to .9 to look further away.
            double x = side > 0 ? 62 : -78;
            At(x, side > 0 ? -4 : 4, 0, side < 0 ? 1 : -.9, 1, () => Foot(0, 0, 30, skin, 4, false));
            for (int i = 0; i < 2; i++)
                Part(Tube((x - 28, -62 - i * 18, 8), (x, -56 - i * 18, 9), (x + 28, -62 - i * 18, 8)), i == 0 ? Hex(0xC8402E) : Hex(0xE0C050),
                    ink: 3.6, cast: .3);
        }
    }

    void RearArm()
    {
        Limb(skin, 30, 28, 25, 92, -418, 158, -350, 196, -396);
        At(206, -408, 30, 1, 1, () => Paw(0, -8, 27, 0, skin, 4, 0xC98A5C, 0));
        Under(() => Glow(214, -470, 120, Hex(0xB8F060).Fade(.7)));
        // Three loose leaves float in the glow above the open hand; the third number is their
        // turn.
        foreach (var (x, y, r) in new[] { (196, -470, 20), (240, -506, -40), (176, -528, 60) })
            At(x, y, r, 1, 1, () => Part(Smooth(Sharp(-24, 0), (0, -14), Sharp(26, 0), (0, 13)), Hex(0x9AD048),
                () => Line(Hex(0x4A7A20), 3.4, (-20, 0), (20, 0)), ink: 4, cast: .3));
    }

    void Tunic()
    {
        Part(Smooth((-50, -470), (52, -470), (98, -432), (84, -330), (74, -250), Sharp(112, -120), (70, -142), Sharp(34, -112), (0, -140),
            Sharp(-34, -110), (-70, -142), Sharp(-112, -122), (-76, -250), (-86, -330), (-96, -432)), brown, () =>
        {
            Folds(brown, 7, (-40, -230, -52, -170, -50, -130), (40, -230, 52, -170, 50, -130));
            // Four laces start at y -440, -414, -388 and -362, and their right ends hang 8 lower.
            // The upright cord is drawn over them afterwards.
            foreach (int i in new[] { 0, 1, 2, 3 })
                Line(Hex(0xE8D0A0), 6, (-18, -440 + i * 26), (18, -432 + i * 26));
            Line(Hex(0xE8D0A0), 5, (0, -450), (0, -330));
            // The green border repeats the jagged hem 12 to 16 above its edge, so a change to the
            // tunic's lower points must be made here too.
            Line(green, 16, (-112, -134), (-70, -156), (-34, -126), (0, -154), (34, -126), (70, -156), (112, -134));
        }, thickness: 170);
        Part(Tube((-84, -262, 13), (0, -246, 15), (84, -262, 13)), Hex(0x5A7A30), () =>
        {
            // Nine slanted strokes, 20 apart, span x -86 to 86 and so cover the belt, whose ends
            // lie at -84 and 84.
            for (int i = -4; i < 5; i++)
                Line(Hex(0xB8D070), 6, (i * 20 - 6, -276), (i * 20 + 6, -236));
        });
        // The remainder lowers only the middle pouch, to y -218 against -226. At 24 wide and 22
        // apart, they overlap slightly.
        for (int i = 0; i < 3; i++)
            Part(Oval(-30 + i * 22, -226 + i % 2 * 8, 12, 15), i == 1 ? Hex(0xC8402E) : Hex(0x8A5AB0), ink: 4, cast: .3);
    }

    void Antlers()
    {
        At(-8, -650, 0, 1, 1, () =>
        {
            foreach (int side in FarAndNear)
            {
                // Side branches come before the main beam, which then covers their joints. The
                // middle point is halfway and 8 higher, for a slight bow: the first branch runs
                // from (92, -62) through (125, -81) to (158, -84).
                foreach (var (ax, ay, bx, by) in new[] { (92, -62, 158, -84), (110, -116, 176, -160), (120, -150, 78, -216) })
                    Part(Tube((side * ax, ay, 12), (side * (ax + bx) / 2, (ay + by) / 2 - 8, 10), (side * bx, by, 3)), Hex(0xE0C898));
                Part(Tube((side * 44, 10, 17), (side * 86, -50, 16), (side * 114, -120, 13), (side * 130, -212, 3)), Hex(0xE0C898), () =>
                {
                    for (int i = 0; i < 5; i++)
                        Line(Hex(0x9A7A48), 4, (side * (50 + i * 14), -10 - i * 30), (side * (60 + i * 14), -30 - i * 30));
                });
            }
            // The crest comes first, so the bird's head, which reaches up to y -106, hides its
            // roots at -100.
            foreach (int i in new[] { -1, 0, 1 })
                Line(Hex(0xE0A020), 5, (i * 5, -100), (i * 12, -122));
            Part(Oval(0, -72, 36, 34), Hex(0xF8D048));
            Bead(-15, -78, 7, Ink);
            Bead(12, -80, 7, Ink);
            Part(Smooth(Sharp(-13, -66), (-2, -72), Sharp(9, -66), Sharp(-2, -52)), Hex(0xF0902E), ink: 3.4, cast: .2);
            // The nest comes after the bird and hides its lower part, so that it seems to sit
            // inside.
            Part(Tufts(Smooth((-62, -52), (0, -44), (62, -52), (50, -14), (0, -4), (-50, -14)), 16, 9, .2), Hex(0x9A7040), () =>
            {
                for (int i = 0; i < 12; i++)
                {
                    double x = Dice.Swing(50);
                    // Depth is drawn between 14 and 44 and then negated because up is negative,
                    // which starts the twigs inside the nest's span of -52 to -4.
                    double y = -Dice.Between(14, 44);
                    Line(Hex(0x5A3A1A), 4, (x - 14, y), (x + 14, y + Dice.Swing(8)));
                }
            });
        });
    }

    void Head()
    {
        Part(Tube((-2, -468, 28), (-4, -508, 27)), skin);
        Face(new FaceFeatures { Race = Race.Human, IsWoman = true, Hair = 2, Mouth = 7, Eyes = 6, Nose = 6, Mark = 3, Skin = 2, Iris = 1, Ears = 1 }, -8,
            -566, .84, -3, new(.22, -3, .2, .58, -.3, 0));
        Part(Tube((-92, -612, 10), (-8, -644, 12), (78, -614, 10)), Hex(0x6A4A2C), ink: 4);
        // Seven leaves follow the arch of the headband. The sine lifts the middle one to y -644,
        // the height of the band there, while the outer two stay at -616; the tilt goes from -40
        // to 44 degrees.
        for (int i = 0; i < 7; i++)
        {
            double x = -84 + i * 26;
            double y = -616 - Math.Sin(i / 6.0 * Math.PI) * 28;
            At(x, y, -40 + i * 14, 1, 1, () => Part(Smooth(Sharp(0, 12), (-14, -8), Sharp(0, -34), (14, -8)), i % 2 == 0 ? green : Hex(0x9AC040),
                () => Line(green.Darker(.5), 3, (0, 8), (0, -24)), ink: 4, cast: .2));
        }
    }

    void Staff()
    {
        At(-214, -330, -5, 1, 1, () =>
        {
            Under(() => Glow(0, -300, 150, Hex(0xB8F060).Fade(.7)));
            Part(Tube((6, 330, 11), (-8, 200, 13), (8, 60, 12), (-6, -90, 13), (4, -200, 14)), Hex(0x8A5A34), () =>
            {
                Line(Hex(0x5A3418), 4, (0, 300), (-8, 180), (4, 40));
                Line(Leaf, 9, (-22, 110), (20, 70));
                Line(Leaf, 9, (-20, 0), (18, -40));
            });
            // The two prongs rise from the staff's top and bend around the crystal, which is drawn
            // after them. At their widest they leave about 14 free on either side of it.
            foreach (int side in FarAndNear)
                Part(Tube((2, -190, 12), (side * 46, -230, 12), (side * 52, -290, 10), (side * 18, -334, 3)), Hex(0x8A5A34));
            Part(Oval(0, -268, 28, 32), Crystal(0x9AE040), () => Glow(-4, -262, 24, Hex(0xF4FFC0)));
            // The fourth number is the vertical scale of the leaf: 1 keeps its shape, and -1 would
            // flip it.
            foreach (var (x, y, r, q) in new[] { (46, -236, -30.0, 1), (-50, -262, 210.0, 1), (30, -326, -60.0, 1), (-24, -330, 240.0, 1),
                (12, -150, 10.0, 1), (-10, -110, 170.0, 1) })
                At(x, y, r, 1, q, () => Part(Smooth(Sharp(0, 0), (20, -18), (46, -16), Sharp(66, -2), (44, 12), (18, 12)), Hex(0x8ABE3E),
                    () => Line(Hex(0x4A7A20), 4, (4, 0), (56, -2)), ink: 4, cast: .3));
        });
        // Arm, wristband and fist follow the staff so that the hand closes around it. The fist
        // shares x -214 with the staff's origin, so the two must move together.
        Limb(skin, 32, 30, 26, -92, -418, -160, -352, -206, -346);
        Part(Tube((-184, -340, 29), (-168, -346, 29)), Hex(0x6A4A2C), ink: 4);
        Fist(-214, -342, 29, -8, skin);
    }
}
