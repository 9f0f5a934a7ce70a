/*
 * Builds a hulking figure from separate rocks. The constructor rolls a kind, which sets the rock
 * and glow colours and later decides on moss, flames, crystals or a sprout. Draw goes from legs to
 * trunk to head to arms; the far arm's upper rocks belong to the trunk step because the torso must
 * cover them, while the near arm comes last and lies in front. Cracks are painted inside a rock's
 * callback, in coordinates around that rock's centre.
 */
namespace KestroGames.Content;

/// <summary>Stacked boulders of stone, lava, ice, clay or moss.</summary>
sealed class Golem : Monster
{
    readonly int kind;
    readonly Material rock;
    readonly SKColor glow;
    readonly double shoulder, head;

    public Golem(Figure figure) : base(figure)
    {
        kind = Dice.Below("kind", 5);
        // Stone and light travel as one pair, so a kind cannot get the colours of two. The last
        // arm serves kind 4, and would also catch a new kind until it gets an arm of its own.
        var (stone, light) = kind switch
        {
            0 => (0x9A938Au, 0x50E0F0u),
            1 => (0x5A4844u, 0xFF8A20u),
            2 => (0xA8D4E8u, 0x3060D0u),
            3 => (0xB98A56u, 0x80E040u),
            _ => (0x7E8C7Au, 0xF0D040u),
        };
        rock = Hex(stone);
        glow = Hex(light);
        // Stretches the torso and the arms' horizontal positions together, but no heights: at 1.16
        // the torso's half-width is about 239 and the near shoulder rock sits at x = -274.
        shoulder = Dice.Between("sh", .86, 1.16);
        head = Dice.Between("hd", .82, 1.2);
    }

    public override void Draw()
    {
        Legs();
        Trunk();
        Head();
        Arms();
    }

    void Legs()
    {
        foreach (int side in FarAndNear)
        {
            Rock(side * 96, -112, 54, 48, rock.Darker(.1));
            Rock(side * 106, -40, 84, 44, rock);
        }
    }

    void Trunk()
    {
        Rock(246 * shoulder, -420, 66, 62, rock.Darker(.08));
        Rock(276 * shoulder, -310, 54, 60, rock.Darker(.05));
        Rock(0, -310, 206 * shoulder, 176, rock, 0, () =>
        {
            Crack((-120, -60), (-70, -10), (-90, 50), (-40, 110));
            Crack((60, -90), (90, -30), (60, 10), (110, 70));
            if (kind is 0 or 4)
            {
                // Sixteen moss blobs run from x = -150 to 180 in steps of 22, with small swings in
                // height and size that keep the edge uneven.
                for (int i = 0; i < 16; i++)
                    Fill(Oval(-150 + i * 22, -168 + Dice.Swing(9), 24, 17 + Dice.Swing(8)), Hex(0x6E9A3A));
            }
        });
        if (kind == 0 || kind == 4)
            Part(Tufts(Smooth((-130, -484), (-30, -500), (60, -494), (40, -462), (-50, -456), (-120, -452)), 30, 13, .2), Hex(0x7DAA44));
        if (kind == 2)
            foreach (var (x, h, r) in new[] { (-150, 130, -24), (150, 150, 26), (90, 100, 12) })
                At(x, -440, r, 1, 1, () => Part(Polygon((-30, 20), (-24, -h * .6), (4, -h), (28, -h * .55), (32, 20)), Crystal(0x8AD8F8),
                    () => Fill(Polygon((4, -h), (6, 20), (60, 20), (60, -h)), Hex(0x3A8AC8).Fade(.5))));
    }

    void Head()
    {
        // Everything in this callback shares the head's tilt and scale, including flames, hat and
        // sprout.
        At(-40, -500, Dice.Between("tilt", -8, 8), head, head, () =>
        {
            Rock(0, 0, 112, 92, rock, 0, () =>
            {
            });
            Part(Slab(16, (-116, -52), (96, -58), (104, -18), (-112, -8)), rock.Lighter(.1));
            if (Dice.Chance("eyes", .55))
            {
                Bead(-60, 6, 21, glow, true);
                Bead(34, 4, 18, glow, true);
            }
            else
            {
                Eye(40, 8, 30, Mood, 1, glow, rock.Colour);
                Eye(-56, 10, 36, Mood, -1, glow, rock.Colour);
            }
            // The moustache takes the mouth's place, so no mouth is drawn beneath it. Kind 1 gets
            // an orange one and the others green.
            if (Dice.Chance("moustache", .4))
                Part(Tufts(Smooth((-80, 44), (-12, 30), (60, 42), (40, 66), (-12, 52), (-60, 70)), 24, 15, .2),
                    Hex(kind == 1 ? 0xE06020u : 0x6E9A3Au));
            else
                Mouth(-12, 50, 120, 22, Dice.Between("smile", -14, 14), Dice.Pick("teeth", "flat", "gap", "grid", "saw"), false, 0,
                    rock.Colour.Lighter(.6));
            if (kind == 1)
            {
                Under(() => Glow(0, -120, 170, Hex(0xFF8020).Fade(.7)));
                // Listed from the outside inwards, so the tallest flame, in the middle, is painted
                // last and overlaps its neighbours.
                foreach (var (x, l, r) in new[] { (-66, 84, -26), (64, 84, 24), (-34, 124, -12), (36, 116, 12), (0, 152, 0) })
                    ElementShape(Element.Fire, x, -78, l, r);
            }
            // A hat rules out the sprout, which grows only on kind 3.
            if (Dice.Chance("hat", .35))
                Hat(0, -84, 190, Dice.Below("hat", 5));
            else if (kind == 3)
            {
                Part(Tube((20, -80, 7), (30, -130, 6), (10, -160, 5)), Wood);
                Part(Smooth(Sharp(10, -156), (-30, -190), Sharp(-76, -176), (-40, -150)), Hex(0x7DB440));
                Part(Smooth(Sharp(12, -156), (50, -196), Sharp(92, -180), (50, -150)), Hex(0x7DB440));
            }
        });
    }

    void Arms()
    {
        Rock(-236 * shoulder, -408, 74, 66, rock);
        Rock(-272 * shoulder, -296, 58, 62, rock.Darker(.04));
        Rock(-286 * shoulder, -178, 98, 84, rock, 0, () =>
        {
            Crack((-40, -50), (0, -10), (-20, 40));
            for (int i = 0; i < 3; i++)
                Line(rock.Colour.Darker(.6), 8, (-60 + i * 44, 60), (-58 + i * 44, 110));
        });
        Rock(292 * shoulder, -190, 88, 78, rock, 0, () =>
        {
            for (int i = 0; i < 3; i++)
                Line(rock.Colour.Darker(.6), 8, (-50 + i * 40, 50), (-48 + i * 40, 100));
        });
    }

    /// <summary>
    /// Paints a glowing fissure in two passes: a darker tube, then a lighter one of half the width
    /// as its core. The ends are thin and the inner points wide, so four points get widths 1, 7, 7,
    /// 1 and then .5, 3.5, 3.5, .5.
    /// </summary>
    void Crack(params Knot[] p)
    {
        Fill(Tube(p.Select((v, i) => (Bead)(v.X, v.Y, i == 0 || i == p.Length - 1 ? 1 : 7)).ToArray()), glow.Darker(.2));
        Fill(Tube(p.Select((v, i) => (Bead)(v.X, v.Y, i == 0 || i == p.Length - 1 ? .5 : 3.5)).ToArray()), glow.Lighter(.6));
    }
}
