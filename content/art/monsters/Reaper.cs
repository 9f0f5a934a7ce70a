/*
 * Paints a hovering hooded figure that holds a tool. The constructor rolls colours, width and
 * tool, and the drawing methods share them. Draw paints the rear arm, then the cloak, which also
 * brings the front arm, the tool and the front fist, and lastly the hood over the shoulders. Most
 * positions are multiples of width, so arms, hem and tool move together when it changes.
 */
namespace KestroGames.Content;

/// <summary>The family of reapers: a hood with a light in it, and a scythe or another tool for harvests.</summary>
sealed class Reaper : Monster
{
    readonly SKColor colour, glow, bone;
    readonly Material cloak;
    readonly double width;
    readonly int tool;

    public Reaper(Figure figure) : base(figure)
    {
        Hover = 40;
        ShadowStrength = .6;
        colour = Dice.Pick("colour", Hex(0x3E3A5E), Hex(0x5A2A3E), Hex(0x2E5A5A), Hex(0x6A5A3A));
        cloak = colour;
        glow = Dice.Pick("gl", Hex(0x70F0E0), Hex(0xF0C040), Hex(0xF06060), Hex(0xB080FF));
        bone = Hex(0xF0E4C8);
        // glow is set before this call, so the callback finds its colour whether it runs now or
        // later.
        Under(() => Glow(0, -330, 400, glow.Fade(.3)));
        width = Dice.Between("width", 150, 200);
        tool = Dice.Below("item", 3);
    }

    public override void Draw()
    {
        RearArm();
        Cloak();
        Hood();
    }

    void RearArm()
    {
        // The sleeve starts at .6 of width, inside the cloak's outline, so the cloak painted next
        // hides the shoulder.
        Part(Tube((width * .6, -430, 46), (width * 1.1, -380, 50), (width * 1.35, -300, 52)), cloak.Darker(.1));
        Fist(width * 1.44, -280, 31, 100, bone, -1);
    }

    void Cloak()
    {
        Part(Smooth((0, -560), (width * .8, -500), (width * 1.0, -340), (width * 1.15, -160), Sharp(width * 1.4, -20), (width * .9, -70),
            Sharp(width * .56, 10), (width * .2, -60), Sharp(-width * .16, 0), (-width * .5, -70), Sharp(-width * 1.0, 6), (-width * 1.1, -160),
            (-width * 1.0, -340), (-width * .8, -500)), cloak, () =>
        {
            // Folds spread towards the hem: the five run from -.5 to .62 of width at the top and
            // from -.8 to .88 at the bottom.
            for (int i = 0; i < 5; i++)
                Line(colour.Darker(.5).Fade(.8), 8, (-width * .5 + i * width * .28, -440), (-width * .7 + i * width * .38, -240),
                    (-width * .8 + i * width * .42, -40));
            Glow(0, -20, 220, glow.Fade(.5));
        });
        Part(Tube((-width * .86, -380, 14), (0, -350, 16), (width * .86, -380, 14)), Hex(0x8A6A3A));
        Part(Oval(-10, -352, 24), Metal(0xD9A43A));
        Part(Tube((-width * .66, -430, 46), (-width * 1.1, -360, 50), (-width * 1.36, -390, 50)), cloak);
        Weld(-width * .6, -440, 54, colour);
        // The tool goes between sleeve and fist. Both use nearly the same point, 1.45 and 1.46 of
        // width to the left at y = -400, so the hand must come second to close over the shaft.
        Tool();
        Fist(-width * 1.46, -400, 32, -8, bone);
    }

    void Hood()
    {
        At(-10, -590, Dice.Between("tilt", -10, 8), 1.1, 1.1, () =>
        {
            Part(Smooth((20, -180), (112, -120), (132, 10), Sharp(150, 110), (70, 110), (-60, 116), Sharp(-140, 120), (-136, 0), (-96, -120)), cloak);
            Part(Smooth((-6, -120), (76, -76), (84, 20), (44, 96), (-54, 100), (-98, 24), (-84, -76)), Hex(0x1C1226), cast: 0);
            // One roll decides between a skull, shrunk to .66 to fit the dark opening, and two
            // glowing eyes with a zigzag mouth.
            if (Dice.Chance("skull", .5))
                Resized(-8, 0, 0, .66, () => Skull(100, Mood, bone, Dice.Below("sk", 3)));
            else
            {
                Bead(26, -16, 17, glow, true);
                Bead(-50, -14, 21, glow, true);
                Line(glow, 9, (-62, 36), (-40, 50), (-16, 36), (10, 50), (34, 36));
            }
        });
    }

    void Tool()
    {
        At(-width * 1.45, -400, -8, 1.1, 1.1, () =>
        {
            if (tool == 0)
            {
                Part(Tube((6, 300, 11), (-4, 60, 11), (4, -230, 11)), Hex(0x7A5234));
                Part(Smooth(Sharp(-6, -236), (-110, -270), Sharp(-290, -180), (-130, -220), Sharp(-6, -180)), Metal(Hex(0xC4CED6)));
                // The collar comes last because it hides where blade meets shaft: the blade's root
                // spans -236 to -180 and the collar -244 to -172.
                Part(Slab(5, (-20, -244), (22, -244), (22, -172), (-20, -172)), Metal(0xD9A43A));
            }
            else if (tool == 1)
            {
                Weapons.Staff();
            }
            else
            {
                Weapons.Sword();
            }
        });
    }
}
