/*
 * Draws one of five birds from a shared set of legs, wings and body, with the kind number deciding
 * mainly the head. The constructor fixes kind, colours and sizes, and the drawing methods place
 * their shapes from legs, bodyY, width and height. Draw works from back to front, so the body
 * covers the tops of the legs and the roots of the wings, and the head covers the top of the body.
 * The bird faces left, towards negative x, with the ground at y 0.
 */
namespace KestroGames.Content;

/// <summary>Rooster, owl, vulture, crow and parrot.</summary>
sealed class Bird : Monster
{
    /// <summary>
    /// What each number means is settled in Head: 1 has ear tufts and a short beak, 2 a bare neck
    /// with a ruff, 3 a comb and wattle, while 0 and 4 share a crest in different colours.
    /// </summary>
    readonly int kind;
    readonly SKColor colour, pale, beak, iris;
    readonly Material feathers;
    readonly double width, height, legs, bodyY;

    public Bird(Figure figure) : base(figure)
    {
        kind = Dice.Below("kind", 5);
        colour = Dice.Pick("colour", Hex(0x4F6FA8), Hex(0xB5542F), Hex(0x6E5A4A), Hex(0x3E3A4E), Hex(0x5F9A5A), Hex(0xD8A040), Hex(0xD8D4CC));
        feathers = colour;
        pale = colour.Lighter(.5);
        beak = Dice.Pick("bk", Hex(0xF0A030), Hex(0xE0C050), Hex(0xD86A3A), Hex(0x5A5458));
        iris = Dice.Pick("iris", Hex(0xE0A020), Hex(0xC8402E), Hex(0x3E7FB8));
        width = Dice.Between("width", 140, 200);
        height = Dice.Between("height", 330, 430);
        // Kind 2 stands on fixed long legs and skips the roll.
        legs = kind == 2 ? 150 : Dice.Between("lg", 50, 100);
        // Negative because up is negative: legs of 80 put the underside of the body near y -80.
        bodyY = -legs;
    }

    public override void Draw()
    {
        Legs();
        Wings();
        Body();
        Head();
    }

    void Legs()
    {
        foreach (int side in FarAndNear)
        {
            double x = side * width * .4;
            // Starts 40 above the underside of the body, so that the body painted later hides the
            // top of the leg.
            Part(Tube((x, -legs - 40, 13), (x + 6, -legs * .5, 11), (x, -16, 11)), beak);
            // Two toes reach left and one right, in keeping with the way the bird faces. The
            // factor 1.25 puts the tips at -77.5, -30 and 20 from the leg.
            foreach (double toe in new[] { -62.0, -24, 16 })
                Part(Tube((x, -14, 11), (x + toe * 1.0, -7, 9), (x + toe * 1.25, 0, 2)), beak);
        }
    }

    void Wings()
    {
        // Fans out four tail feathers at turns of -34, -16, 2 and 20, in alternating shades so
        // that neighbours stay distinct.
        for (int i = 0; i < 4; i++)
            At(width * .7, -legs - 60, -34 + i * 18, 1, 1, () => Part(Smooth(Sharp(0, -20), (90, -34), (190, -20), Sharp(220, 10), (100, 26),
                Sharp(0, 20)), i % 2 == 0 ? feathers.Darker(.25) : feathers.Darker(.1)));
        double turn = Dice.Between("wr", -60, 10);
        At(width * .74, -legs - height * .66, turn, 1, 1, () =>
        {
            // Counts down so that the long upper feather is painted last, over the shorter ones
            // below it. The tip lies at x 220 for i 0 and at 154 for i 3, and the shade darkens
            // from .1 to .25.
            for (int i = 3; i >= 0; i--)
                Part(Smooth(Sharp(-10, -30 + i * 8), (90, -50 + i * 34), (190 - i * 14, -44 + i * 40), Sharp(220 - i * 22, -14 + i * 44),
                    (90, 10 + i * 28), Sharp(-10, 34)), feathers.Darker(.1 + i * .05));
        });
        if (Dice.Chance("armed", .4))
        {
            // Painted before the left wing, whose feathers therefore lie over the weapon where
            // they meet.
            At(-width * 1.3, -legs - height * .5, -16, .9, .9, () =>
            {
                if (Dice.Chance("w2"))
                    Weapons.Sword();
                else
                    Weapons.Axe();
            });
        }
        // The x scale of -1 mirrors the wing, so its feathers can still be plotted to the right.
        // The rolled turn sits in an inner At so that it is mirrored as well.
        At(-width * .74, -legs - height * .62, 0, -1, 1, () =>
        {
            At(0, 0, Dice.Between("wl", -20, 40), 1, 1, () =>
            {
                for (int i = 3; i >= 0; i--)
                    Part(Smooth(Sharp(-10, -30 + i * 8), (80, -50 + i * 30), (160 - i * 14, -44 + i * 36), Sharp(180 - i * 20, -14 + i * 40),
                        (80, 10 + i * 26), Sharp(-10, 34)), feathers.Darker(.04 + i * .05));
            });
        });
    }

    void Body()
    {
        // The function passed last returns 1 in the lower half of the body and .2 above it. With
        // legs 80 and height 400 the change falls at y -280.
        Part(Tufts(Smooth((-width * .5, bodyY - height), (width * .5, bodyY - height), (width * .94, bodyY - height * .6),
            (width * 1.02, bodyY - height * .3), (width * .6, bodyY - 10), (-width * .6, bodyY - 8), (-width * 1.04, bodyY - height * .3),
            (-width * .96, bodyY - height * .6)), 46, 10, .6, (x, y) => y > bodyY - height * .5 ? 1 : .2), feathers, () =>
        {
            Fill(Tufts(Oval(-16, bodyY - height * .3, width * .7, height * .32), 34, 12, .5), pale);
            // Three rows of five small V marks, 40 apart. The remainder binds before the product,
            // so the odd row shifts by 20 and the marks interlock like feathers.
            for (int row = 0; row < 3; row++)
                for (int i = -2; i < 3; i++)
                    Line(colour.Darker(.3).Fade(.7), 5, (-30 + i * 40 + row % 2 * 20, bodyY - height * .42 + row * 44),
                        (-16 + i * 40 + row % 2 * 20, bodyY - height * .42 + 16 + row * 44), (i * 40 + row % 2 * 20, bodyY - height * .42 + row * 44));
        });
    }

    void Head()
    {
        // Lies 6 percent of the height below the top of the body, so that head and body overlap
        // without a gap.
        double headY = bodyY - height * .94;
        At(-10, headY - 30, Dice.Between("tilt", -10, 10), 1, 1, () =>
        {
            if (kind == 2)
            {
                Part(Tube((10, 70, 44), (30, 0, 36), (0, -70, 34)), Hex(0xE0A090), () =>
                {
                    for (int i = 0; i < 4; i++)
                        Line(Hex(0x9A5A50), 5, (-40, 40 - i * 26), (50, 46 - i * 26));
                });
                Part(Tufts(Smooth((-90, 70), (0, 40), (96, 66), (80, 110), (0, 120), (-80, 112)), 34, 18, .5), Hex(0xF0E8D8));
            }
            // Centre of the head inside the tilted frame, from which all later features are
            // measured. Kind 2 needs -110 to sit on top of its neck, which ends at -70.
            double y = kind == 2 ? -110 : 0;
            // The colour converts to Material here, which gives both cases one type and lets the
            // eyes and brows read head.Colour.
            var head = kind == 2 ? Hex(0xE0A090) : feathers;
            // Tufts, crest and comb come before the head oval, so that it covers their lower ends.
            if (kind == 1)
                foreach (int side in FarAndNear)
                    Part(Smooth(Sharp(side * 40, y - 70), Sharp(side * 120, y - 170), Sharp(side * 106, y - 40)), feathers.Darker(.15));
            if (kind == 0 || kind == 4)
                for (int i = 0; i < 3; i++)
                    Part(Smooth((10 + i * 16, y - 80), (10 + i * 34, y - 140), Sharp(50 + i * 50, y - 190 + i * 34), (60 + i * 34, y - 110),
                        (50 + i * 12, y - 70)), kind == 0 ? Hex(0xD0402E) : (Material)feathers.Darker(.25));
            if (kind == 3)
            {
                Part(Smooth((-60, y - 70), Sharp(-66, y - 150), (-30, y - 110), Sharp(-10, y - 180), (16, y - 112), Sharp(46, y - 166), (56, y - 90),
                    (50, y - 60)), Hex(0xD0402E));
            }
            Part(Oval(0, y, 110, 100), head, () =>
            {
                if (kind == 1)
                    foreach (int side in FarAndNear)
                        Fill(Oval(-14 + side * 50, y - 4, 62, 66), pale);
            });
            double eye = kind == 1 ? 46 : 36;
            Eye(40, y - 22, eye * .92, Mood, 1, iris, head.Colour);
            Eye(-66, y - 20, eye * 1.08, Mood, -1, iris, head.Colour);
            double length = Dice.Between("bl", 50, 150);
            if (kind == 1)
                Part(Smooth(Sharp(-44, y + 10), (-14, y + 2), Sharp(18, y + 10), (0, y + 50), Sharp(-16, y + 74), (-32, y + 50)), beak);
            else
            {
                // The red inside of the mouth goes first, then the lower beak, then the upper beak
                // over both.
                Part(Smooth(Sharp(20, y + 34), (-30, y + 66), (-40 - length * .6, y + 56), Sharp(-50 - length * .8, y + 50), (-40, y + 34)),
                    Hex(0xA03040));
                Part(Smooth(Sharp(24, y + 30), (-20, y + 76), Sharp(-40 - length * .7, y + 84), (-50, y + 50)), beak.Darker(.2));
                // The tip reaches 64 + length to the left, so a length of 100 ends at x -164.
                // Kinds 0 and 2 drop the tip to y + 64 instead of y + 34, which gives a hook.
                Part(Smooth((24, y + 34), (10, y - 6), (-50, y - 4), (-50 - length * .7, y + 14),
                    Sharp(-64 - length, y + (kind == 2 || kind == 0 ? 64 : 34)), (-44 - length * .5, y + 40), (-30, y + 44)), beak,
                    () => Fill(Oval(-40, y + 10, 8, 5), Hex(0x3A2020)));
            }
            if (kind == 3)
                Part(Smooth((-30, y + 70), (-6, y + 66), (-6, y + 120), (-26, y + 130), (-44, y + 110)), Hex(0xD0402E));
            if (Mood.Slant > 0)
                foreach (int side in FarAndNear)
                    Brow(-14 + side * 54, y - 66, 76, Mood.Slant, side, head.Colour.Darker(.3), .3);
            // The chance is tested before the kind, so the roll is made for every bird although
            // only kinds 1 and 2 can wear a hat.
            if (Dice.Chance("hat", .4) && kind is 1 or 2)
                Hat(0, y - 88, 190, Dice.Below("hat", 5));
        });
    }
}
