/*
 * Draws an archer in a feathered hat with the bow fully drawn. Draw begins with what hangs on the
 * back and ends with the bow and both arms, so the weapon passes in front of the body. Bow mixes
 * two coordinate spaces: the weapon is laid out around its grip, while the hands and arms use the
 * figure's own coordinates and must be kept in step by hand.
 */
namespace KestroGames.Content;

sealed class ScoutHero : Hero
{
    readonly ItemStyle gear;
    readonly SKColor green, leather, skin, pants;

    public ScoutHero(Figure figure) : base(figure)
    {
        gear = ItemStyle.Common[1];
        green = Hex(0x3E9A5E);
        leather = Hex(0x8A5A34);
        skin = Hex(0xF2CDA6);
        pants = Hex(0x7A6A4A);
    }

    public override void Draw()
    {
        Quiver();
        Legs();
        Tunic();
        Head();
        Bow();
    }

    void Quiver()
    {
        At(96, -430, 24, 1, 1, () =>
        {
            // Four arrows are spread by 18 in x and turned from -8 to 10 degrees, with alternating
            // colours. They come before the case, which hides their lower ends.
            for (int i = 0; i < 4; i++)
                Feather(-26 + i * 18, -96, -8 + i * 6, 76, i % 2 == 0 ? 0xF4F0E0u : 0xC8402Eu);
            Part(Slab(10, (-42, -110), (42, -110), (34, 90), (-34, 90)), leather, () =>
            {
                Line(Hex(0xE0B85A), 10, (-50, -90), (50, -90));
                Line(Hex(0xE0B85A), 10, (-44, 60), (44, 60));
            });
        });
        // The cape covers the lower part of the quiver. The quiver's mouth reaches about y -530,
        // well above the cape's top edge near -468, so the arrows still show over the shoulder.
        Part(Smooth((-60, -462), (64, -468), (132, -400), (168, -260), Sharp(214, -196), (150, -206), Sharp(112, -150), (40, -190), (-40, -200)),
            green.Darker(.25), () => Folds(green.Darker(.25), 8, (90, -420, 130, -320, 160, -220), (50, -400, 80, -300, 90, -190)));
    }

    void Legs()
    {
        Limb(pants, 40, 36, 30, 40, -234, 78, -140, 100, -54);
        Limb(pants, 42, 38, 32, -40, -234, -96, -150, -90, -50);
        foreach (int side in FarAndNear)
        {
            double x = side > 0 ? 104 : -92;
            Boots(x, side > 0 ? -6 : 4, 37, side, leather, 0xC8945A, side > 0 ? .86 : 1);
            // The gaiter is drawn after the boot and covers its upper part. Its three laces lie at
            // y -104, -88 and -72 and run slightly past both edges, so no leather shows at their
            // ends.
            Part(Slab(8, (x - 26, -118), (x + 26, -118), (x + 27, -66), (x - 27, -66)), leather, () =>
            {
                for (int i = 0; i < 3; i++)
                    Line(Hex(0xE8D0A0), 5, (x - 28, -104 + i * 16), (x + 28, -104 + i * 16));
            });
        }
    }

    void Tunic()
    {
        Part(Smooth((-50, -474), (54, -474), (98, -436), (84, -330), (72, -250), Sharp(116, -150), (70, -172), Sharp(40, -130), (0, -164),
            Sharp(-40, -130), (-70, -172), Sharp(-112, -150), (-74, -250), (-88, -330), (-96, -436)), green, () =>
        {
            Fill(Polygon((-26, -480), (26, -480), (0, -400)), Hex(0xEFE2C4));
            // The laces narrow with the neckline, which ends in a point at (0, -400): their widths
            // are 30, 22 and 14 as i goes from 0 to 2.
            for (int i = 0; i < 3; i++)
                Line(Wood, 5, (-16 + i * 4, -462 + i * 18), (14 - i * 4, -454 + i * 18));
            Line(green.Darker(.4), 12, (-90, -450), (0, -350), (84, -268));
            Line(leather.Lighter(.1), 22, (-92, -452), (0, -352), (86, -262));
            Folds(green, 6, (-40, -240, -50, -190, -46, -150), (40, -240, 52, -190, 44, -150));
        }, thickness: 170);
        Belt(78, -258, 14, 14, 0x6E4526, gear.Trim, 24);
        // The pouch starts at y -256, close to the belt's own -258, and follows it so that it
        // appears to hang in front.
        Part(Slab(10, (38, -256), (88, -252), (86, -200), (40, -204)), leather,
            () => Line(leather.Darker(.45), 5, (36, -230), (62, -222), (90, -228)));
    }

    void Head()
    {
        Part(Tube((0, -470, 28), (-4, -506, 27)), skin);
        Face(new FaceFeatures { Race = Race.Elf, Hair = 2, HairColour = 4, Mouth = 1, Brows = 1, Eyes = 1, Nose = 6, Skin = 1, Iris = 1, Ears = 2 }, -12,
            -562, .84, -4, new(.34, 10, .22, .5, -.55, .02));
        // The ragged scarf comes after the neck and face to cover where they meet the tunic.
        Part(Tufts(Tube((-72, -470, 20), (-4, -444, 24), (70, -470, 20)), 26, 8, .3), green.Darker(.1));
        At(-14, -640, -4, 1, 1, () =>
        {
            // Feather, crown and brim go in this order: the crown hides the quill, and the brim
            // hides the crown's lower edge.
            Feather(50, -10, 58, 150, 0xC8402E);
            Part(Smooth((-92, 12), (-78, -50), (0, -84), (84, -54), (110, 10), (30, 24)), green, () => Folds(green, 6, (-60, -30, 0, -56, 70, -36)));
            Part(Smooth(Sharp(-190, 26), (-90, -2), (0, 8), (100, -8), Sharp(128, 10), (60, 46), (-60, 48)), green.Darker(.15));
        });
    }

    void Bow()
    {
        // The grip is local (0, 0), so the bow hand below sits at nearly the same place, (-248,
        // -444).
        At(-250, -444, 0, 1, 1, () =>
        {
            Part(Tube((70, -226, 3), (46, -200, 11), (-16, -104, 15), (0, 0, 17), (-16, 104, 15), (46, 200, 11), (70, 226, 3)), Hex(0x9A5A2E), () =>
            {
                // Side mirrors the three bindings onto the other half of the stave, at distances
                // of 92, 114 and 136 from the grip on their left ends.
                foreach (int side in NearAndFar)
                    for (int i = 0; i < 3; i++)
                        Line(Hex(gear.Metal), 9, (-50, side * (92 + i * 22)), (50, side * (80 + i * 22)));
            }, thickness: 34);
            // The string runs from one tip of the stave to the other through (214, -6), the point
            // where it is pulled back. In the figure's space that is (-36, -450), where the
            // drawing fist is placed; moving the bow alone would part them.
            Thread(Hex(0xF8F0DC), (69, -222), (214, -6), (69, 222));
            Part(Tube((-120, -8, 6), (216, -6, 6)), Hex(0xD8A860), ink: 4);
            foreach (int side in NearAndFar)
                Part(Smooth(Sharp(150, -6 + side * 4), Sharp(176, -6 + side * 22), Sharp(214, -6 + side * 22), Sharp(200, -6 + side * 4)),
                    Hex(0xC8402E), ink: 4, cast: .3);
            Part(Tube((-112, -8, 12), (-140, -8, 14)), Hex(0xC0392B), ink: 4);
            // The arrow's head widens towards the front instead of ending in a point: it is 36
            // high at x -138 and 136 high at x -184.
            Part(Smooth((-138, -26), (-152, -60), Sharp(-184, -76), (-172, -8), Sharp(-184, 60), (-152, 44), (-138, 10)), Shiny(Hex(0xD8452E), .6));
        });
        // The two tubes meet at the elbow, (176, -470), with equal radius 31. Adding them makes
        // one shape, so the folded arm is a single part with the forearm doubling back across the
        // chest.
        Part(Tube((84, -424, 36), (140, -440, 35), (176, -470, 31)) + Tube((176, -470, 31), (90, -458, 28), (-8, -450, 23)), green,
            () => Line(5, (150, -452), (112, -446), (84, -436)), thickness: 60);
        Cuff(-2, -450, 24, -90, leather, 0xE0B85A);
        Fist(-34, -450, 27, 80, skin);
        // The bow arm is drawn last, after the bow, so that its fist wraps the stave instead of
        // lying behind it.
        Limb(green, 38, 34, 29, -80, -432, -150, -452, -212, -446);
        Cuff(-196, -448, 27, 90, leather, 0xE0B85A);
        Fist(-248, -444, 31, 0, skin);
    }
}
