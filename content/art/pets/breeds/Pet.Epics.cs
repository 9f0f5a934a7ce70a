/*
 * Draws the grandest bodies, which the breed table uses once each. Like the simpler ones they are
 * painted from back to front: wings, tails and manes come early so that the torso or head hides
 * their roots, and faces come late. Several of them put the pet's element into the body through
 * ElementShape, so the same call looks after the flames, leaves or whatever belongs to that
 * element. Bodies with several heads store a new face for each one, and the last head drawn is the
 * one that remains stored.
 */
namespace KestroGames.Content;

// The ten bodies that come only once.
partial class Pet
{
    void Dragon()
    {
        // Scaling by side mirrors the wing, so one drawing serves both, and the turn changes its
        // sign along with it.
        foreach (int side in FarAndNear) At(side * 76, -240, -side * 30, side, 1, () => BatWing(230, accent));
        Part(Tube((70, -60, 48), (190, -40, 32), (262, -96, 12)), Fur);
        ElementShape(element, 258, -90, 120, 22);
        Part(Smooth((-64, -270), (64, -270), (132, -120), (104, -14), (-104, -14), (-132, -120)), Fur, () =>
        {
            // The stripes widen downwards with the belly: the first runs from x = -56 to 36 at y =
            // -220, the sixth from -71 to 51 at y = -40.
            for (int i = 0; i < 6; i++) Fill(Tube((-56 - i * 3, -220 + i * 36, 15), (36 + i * 3, -220 + i * 36, 15)), Pale);
        });
        // Feet, arms, horns and side shapes all come before the head, whose top at y = -472 then
        // covers the lower ends of the horns.
        foreach (int side in FarAndNear)
        {
            Foot(side * 84, 4, 42, Fur);
            Part(Tube((side * 92, -196, 24), (side * 66, -136, 21)), Fur);
            Part(Smooth(Sharp(side * 34, -456), (side * 70, -530), Sharp(side * 128, -572), (side * 108, -500), Sharp(side * 96, -424)), Ivory);
            ElementShape(element, side * 104, -360, 104, side * 72, side);
        }
        Part(Oval(0, -364, 124, 108), Fur);
        Face(0, -384, 118, Smile);
        // The muzzle has to follow Face. It lies over the Smile drawn there, which starts near y =
        // -342 while the muzzle begins at -350, and brings its own nostrils and mouth line. Fangs
        // come last, to hang over that line.
        Part(Oval(-14, -304, 88, 46), Pale, () =>
        {
            foreach (int side in FarAndNear) Fill(Oval(-16 + side * 28, -322, 8, 10), Tone.Ink);
            Line(InkWidth, (-72, -300), (-14, -284), (46, -300));
        });
        foreach (int side in FarAndNear) Fang(-14 + side * 38, -292, 18, 28);
    }

    void Kraken()
    {
        // Reach is how far an arm goes sideways and lift how high its tip curls. For 270 and 300
        // on the right, the arm passes (148.5, -90) and (270, -170) and ends at (243, -320). The
        // longest pair comes first, so the shorter ones lie in front.
        foreach (var (reach, lift) in new[] { (270, 300), (240, 120), (120, 70) })
            foreach (int side in FarAndNear)
                Part(Tube((side * reach * .25, -170, 42), (side * reach * .55, -30 - lift * .2, 34), (side * reach, -20 - lift * .5, 22), (side * reach * .9, -20 - lift, 8)), Fur, () =>
                {
                    // The suckers follow the outer arm by the same two measures, and shrink from
                    // 11 to 9 towards the tip.
                    for (int i = 0; i < 3; i++) Fill(Oval(side * reach * (.56 + i * .18), -22 - lift * (.18 + i * .09), 11 - i), Pale);
                });
        // Fans five shapes over the crown of the head: the middle one is upright, 120 large at y =
        // -440, the outermost are 88 large at y = -412 and turned by 44. The mantle painted next
        // covers their roots.
        for (int i = -2; i < 3; i++) ElementShape(element, i * 44, -440 + Math.Abs(i) * 14, 120 - Math.Abs(i) * 16, i * 22);
        Part(Smooth((0, -470), (140, -410), (164, -280), (110, -140), (0, -116), (-110, -140), (-164, -280), (-140, -410)), Fur, () =>
        {
            foreach (var (x, y, size) in new[] { (70, -400, 26), (116, -344, 15), (-90, -386, 18) }) Fill(Oval(x, y, size), Pale);
        });
        Face(0, -256, 146, Fangs);
    }

    void Unicorn()
    {
        for (int i = 0; i < 3; i++) ElementShape(element, 170, -200, 170, 40 + i * 32);
        // The order matters: -16 and 156 are the far legs, painted first and darker, then the near
        // ones at -70 and 104 in the plain coat.
        foreach (int x in (ReadOnlySpan<int>)[-16, 156, -70, 104])
        {
            Part(Tube((x, -160, 32), (x + 4, -30, 23)), x is -16 or 156 ? Fur.Darker(.16) : Fur);
            Part(Oval(x + 2, -16, 31, 20), Gilt);
        }
        Part(Oval(44, -180, 150, 86), Fur, () => Fill(Oval(30, -104, 110, 40), Pale));
        // The mane runs down the back of the neck, from (-30, -430) to (34, -262), each shape
        // smaller and turned further than the one above. Neck and head come afterwards and hide
        // where it grows from.
        for (int i = 0; i < 5; i++) ElementShape(element, -30 + i * 16, -430 + i * 42, 150 - i * 8, 30 + i * 16);
        Part(Tube((-30, -200, 62), (-76, -320, 56)), Fur);
        foreach (int side in FarAndNear) Part(Smooth(Sharp(-90 + side * 44, -450), Sharp(-90 + side * 104, -528), Sharp(-90 + side * 100, -412)), Fur);
        Part(Oval(-90, -370, 116, 104), Fur);
        Part(Smooth(Sharp(-130, -450), Sharp(-128, -620), Sharp(-76, -456)), Gilt, () =>
        {
            for (int i = 0; i < 4; i++) Line(Hex(0xA87420), 5, (-140, -470 - i * 30), (-76, -490 - i * 30));
        });
        Face(-88, -384, 112, Smile);
        // As on the dragon, this muzzle covers the Smile that Face has just drawn and puts its own
        // mouth in place of it, so it cannot come earlier.
        Part(Oval(-112, -306, 74, 46), Pale, () =>
        {
            foreach (int side in FarAndNear) Fill(Oval(-116 + side * 26, -318, 7, 9), Tone.Ink);
            Line(InkWidth, (-146, -292), (-114, -282), (-80, -292));
        });
    }

    void Lion()
    {
        foreach (int side in FarAndNear) At(side * 90, -170, 0, side, 1, () => FeatherWing(210, Pale));
        Part(Smooth((-70, -230), (70, -230), (128, -100), (104, -10), (-104, -10), (-128, -100)), Fur, () => Fill(Oval(-8, -100, 60, 80), Pale));
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 52, -150, 32), (side * 56, -30, 30)), Fur);
            Foot(side * 60, 4, 42, Fur);
        }
        // Thirteen shapes stand around the head, each pointing outwards: turn 0 is at (0, -440),
        // turn 150 at about (52, -253). The ring stays open for 60 degrees at the bottom, over the
        // chest. The tufted mane then covers the inner ends.
        for (int turn = -150; turn <= 150; turn += 25) ElementShape(element, 104 * Sin(turn), -340 - 100 * Cos(turn), 140, turn);
        Part(Tufts(Oval(0, -336, 156, 146), 44, 24, .8, null, true), colour.Darker(.3));
        foreach (int side in FarAndNear) Part(Oval(side * 88, -426, 34), Fur);
        Part(Oval(0, -336, 116, 106), Fur, () => Fill(Oval(-12, -280, 64, 46), Pale));
        Face(0, -338, 116, Muzzle);
    }

    void ThreeHeadedHound()
    {
        Crest(170, -90, 170);
        Belly(Smooth((-130, -290), (130, -290), (160, -110), (120, -10), (-120, -10), (-160, -110)), -6, -120, 70, 100);
        Both(0, 0, () =>
        {
            Part(Tube((76, -160, 40), (84, -36, 34)), Fur);
            Foot(88, 4, 46, Fur);
        });
        // The outer heads come first so that the middle one stands in front. Each has its own
        // mouth and look, and all three are drawn around the origin that At sets.
        foreach (var (x, y, turn, mouth, look) in new (int, int, int, Action, Action)[] { (170, -290, 20, Pout, Sleepy), (-170, -290, -20, Grin, Bow), (0, -410, 0, Fangs, Cross) })
            At(x, y, turn, 1, 1, () =>
            {
                Part(Tufts(Oval(0, 84, 84, 32), 30, 22, 0), Gilt);
                Ears(0, 0, 100, PointedEar);
                Head(0, 0, 100, mouth);
                // The look is drawn here and not left to Wear, because Head stores the face in the
                // measures of this At. For every head that is (-10, 4) with radius 100, which
                // finds the right head only while the At is in force.
                OnFace(look);
            });
    }

    /// <summary>An orchard grows on its antlers.</summary>
    void Stag()
    {
        Plume(170, -200, 90, 50);
        Legs(-40, 110, 160, 21, Gilt);
        Part(Oval(56, -176, 136, 76), Fur, () => Spots(Ivory, (70, -210, 13), (116, -196, 11), (150, -176, 9), (90, -170, 9)));
        Part(Tufts(Oval(-44, -236, 74, 84), 34, 18), Ivory);
        Both(-50, -410, () =>
        {
            Part(Tube((40, 0, 17), (100, -80, 15), (200, -110, 10)) + Tube((90, -70, 13), (80, -170, 9)), Bark);
            // Each crown of leaves sits at the end of a branch: (84, -190) by the side branch's
            // tip at (80, -170), and (196, -136) by the main one's at (200, -110).
            foreach (var (x, y) in new[] { (84, -190), (196, -136) })
            {
                Part(Scallops(Oval(x, y, 64, 42), 40, 16), accent);
                Part(Oval(x + 22, y + 34, 21), Shiny(Hex(0xE04040), .9));
            }
        });
        Ears(-50, -350, 100, SideEar);
        Head(-50, -350, 100, Muzzle);
    }

    /// <summary>Somebody has built on it while it slept.</summary>
    void Mammoth()
    {
        // The house is painted before the body, so the back of the mammoth hides the foot of its
        // walls and the house seems to stand behind the ridge.
        Part(Slab(6, (80, -490), (190, -490), (200, -280), (70, -280)), Tone.Stone.Lighter(.3), () => Fill(Tube((136, -440, 15), (136, -410, 15)), Soot));
        Part(Polygon((56, -484), (136, -600), (214, -484)), Tone.Brick);
        Legs(-50, 130, 120, 44, Ivory);
        Part(Tufts(Oval(70, -210, 190, 136), 40, 26), Fur);
        Part(Scallops(Oval(120, -334, 124, 34), 44, 16), accent);
        Both(-90, -290, () => Part(Tufts(Oval(120, 0, 48, 72), 30, 14), Dark));
        Part(Tufts(Oval(-90, -400, 60, 40), 26, 26), Dark);
        // Tusks and trunk are passed as the mouth, so they are drawn in the face's measures and
        // follow the head when it is moved or resized. The trunk comes second and hangs over the
        // tusks.
        Head(-90, -290, 122, () =>
        {
            Both(0, 0, () => Part(Tube((40, 56, 17), (90, 120, 19), (150, 100, 14), (164, 36, 3)), Ivory));
            Part(Tube((0, 40, 30), (-4, 130, 25), (-30, 196, 19), (-76, 190, 15)), Fur);
        });
    }

    void Phoenix()
    {
        Float();
        foreach (int turn in (ReadOnlySpan<int>)[146, 214, 180]) Plume(0, -190, 210, turn);
        Both(0, 0, () =>
        {
            // The feathers sweep from the wing's tip to the body: the first is 190 long at (180,
            // -390) with turn 14, the fifth 142 long at (76, -246) with turn 118. The arm painted
            // next covers their roots.
            for (int i = 0; i < 5; i++) Plume(180 - i * 26, -390 + i * 36, 190 - i * 12, 14 + i * 26);
            Part(Tube((50, -250, 40), (140, -300, 36), (180, -390, 22)), Fur);
        });
        Part(Oval(0, -230, 84, 104), Fur, () => Fill(Tufts(Oval(-6, -220, 48, 66), 26, 14), Tone.Gold));
        Crest(0, -460, 160);
        Head(0, -380, 98, Beak);
    }

    void Hydra()
    {
        Plume(250, -110, 120, 20);
        Part(Tube((100, -70, 50), (210, -50, 30), (254, -116, 12)), Fur);
        // Used twice: all necks go behind the body, all heads in front of everything. The head at
        // x = 0 must stay last, since it is the largest, overlaps the others and leaves its face
        // as the stored one.
        var heads = new (int X, int Y, Action Mouth)[] { (130, -470, Smile), (-130, -480, Pout), (216, -290, Grin), (-220, -290, Fangs), (0, -330, Fangs) };
        foreach (var (x, y, _) in heads) Part(Tube((x * .2, -120, 38), (x * .7, y * .5, 28), (x, y, 28)), Fur.Darker(.12));
        Part(Oval(0, -110, 140, 100), Fur, () => Fill(Oval(-8, -80, 84, 80), Tone.Gold));
        foreach (int side in FarAndNear) Foot(side * 96, 4, 44, Fur);
        foreach (var (x, y, mouth) in heads)
        {
            Crest(x, y - 58, 84);
            Head(x, y, x == 0 ? 90 : 72, mouth);
        }
    }

    /// <summary>A sea serpent with the ship that it was given to play with.</summary>
    void Leviathan()
    {
        Part(Tube((130, -250, 6), (130, -470, 5)), Bark);
        Part(Smooth(Sharp(70, -440), Sharp(190, -440), (176, -390), Sharp(196, -336), Sharp(74, -336), (56, -390)), Ivory, () => Bands(Tone.Brick, 22, -390, 96, 144));
        // The hull rests on the middle hump, which is painted later: the hump's -214 less its
        // thickness of 42 gives the hull's lower edge, -256.
        Part(Smooth(Sharp(30, -324), Sharp(230, -324), (180, -256), (80, -256)), Bark);
        Crest(300, -150, 110);
        Part(Tube((270, -30, 30), (300, -150, 14)), Fur);
        Part(Tube((40, -30, 42), (60, -170, 42), (130, -214, 42), (196, -166, 40), (204, -30, 38)), Fur, () => Spots(Pale, (64, -170, 14), (130, -220, 16), (194, -160, 13)));
        Belly(Tube((-100, -40, 58), (-150, -200, 54), (-120, -370, 50)), -186, -190, 44, 170);
        Both(-120, -420, () =>
        {
            Plume(90, 10, 120, 76);
            Part(Tube((44, -70, 18), (76, -140, 13), (60, -196, 3)), Gilt);
        });
        Head(-120, -420, 112, Fangs);
        // Foam comes last, to hide where the coils and the neck go under water.
        Part(Scallops(Oval(60, -24, 270, 24), 56, 20), Foam);
    }
}
