/*
 * Builds the pictures for the unicorn's traces, the cakes, the race and the damsel's washing. As
 * with the other encounter objects, each public method fills the shared Figure from back to front,
 * with y = 0 as the ground and negative y upwards. Colours often come from Rainbow by index, and
 * scattered details come from the figure's Dice. Repeated details are laid out by loop counters,
 * so a change to a step usually needs a matching change to the start or the count.
 */
namespace KestroGames.Content;

partial class EncounterThings
{
    // ---- the unicorn

    public void HoofPrint()
    {
        // The prints shrink as they rise, which makes the trail recede. The height is squeezed by
        // a further .8 so that they lie flat: the second is .8 wide and .64 high.
        foreach (var (x, y, size) in new[] { (-110, -70, 1.0), (100, -150, .8), (-60, -250, .62) })
            At(x, y, 12, size, size * .8, () =>
            {
                Under(() => Glow(0, 0, 130, Hex(0xF0A0F0).Fade(.6)));
                Part(Smooth((0, -96), (84, -50), (90, 50), Sharp(60, 90), Sharp(30, 70), (34, 10), (0, -34), (-34, 10), Sharp(-30, 70), Sharp(-60, 90), (-90, 50),
                    (-84, -50)), Hex(0x7A4AA8), () =>
                {
                    // One ring for each Rainbow colour. The radii grow by 13 and the stroke is 11
                    // wide, so a narrow gap stays between neighbours.
                    for (int i = 0; i < 6; i++) Stroke(Oval(0, 30, 40 + i * 13, 60 + i * 13), 11, Hex(Rainbow[i]).Fade(.8));
                });
            });
        Sparkles(190, -20, -340);
    }

    public void HairOnThorns()
    {
        var branch = Hex(0x6A4A3A);
        Part(Tube((210, 0, 22), (90, -90, 18), (0, -180, 14), (-130, -230, 9), (-220, -330, 3)), branch);
        Part(Tube((50, -140, 13), (90, -240, 9), (60, -340, 3)), branch);
        foreach (var (x, y, turn) in new[] { (140, -60, -60), (70, -120, 30), (-40, -200, -20), (-120, -236, 160), (-160, -262, -10), (88, -250, 60), (70, -300, -60) })
            At(x, y, turn, 1, 1, () => Part(Smooth(Sharp(-9, 0), Sharp(0, -46), Sharp(9, 0)), branch.Lighter(.2), ink: 4, cast: .2));
        // Counts down so that strand 0 ends up on top. The strands share both upper ends and fan
        // out below: their tips run from x -130 for strand 0 to x -10 for strand 5.
        for (int strand = 5; strand >= 0; strand--) Part(Smooth(Sharp(-60, -222), (-30 + strand * 7, -160), (-90 + strand * 10, -90 + strand * 9),
            Sharp(-130 + strand * 24, 0), (-56 + strand * 10, -70), (0 + strand * 7, -150), Sharp(-36, -226)), Hex(Rainbow[strand]), cast: .3);
        Sparkles(150, -20, -330);
    }

    /// <summary>Unicorns eat well.</summary>
    public void RainbowPile()
    {
        // Each layer sits 66 higher and is 46 narrower on either side than the one below. The
        // colours step by two, giving 0, 2 and 4; the fourth would come to 6 % 6 = 0 and repeat
        // the bottom layer, so it takes 5 instead.
        for (int i = 0; i < 4; i++) Part(Smooth((-190 + i * 46, -30 - i * 66), (-150 + i * 46, -76 - i * 66), (150 - i * 40, -80 - i * 66), (190 - i * 46, -30 - i * 66),
            (140 - i * 40, 0 - i * 66), (-150 + i * 44, 0 - i * 66)), Hex(Rainbow[i == 3 ? 5 : i * 2 % 6]));
        Part(Smooth((-50, -250), Sharp(30, -360), (36, -290), (50, -250), (0, -236)), Hex(Rainbow[3]));
        Sparkles(200, -20, -340);
    }

    /// <summary>
    /// Takes the bottom before the top, both as negative heights, and swaps them for Dice.Between,
    /// which gets the smaller number first. Callers use it last so that the stars lie over the
    /// finished object.
    /// </summary>
    void Sparkles(double half, double bottom, double top)
    {
        for (int i = 0; i < 8; i++) Fill(Star(Dice.Swing(half), Dice.Between(top, bottom), Dice.Between(14, 30), 4, .25), SKColors.White.Fade(.9));
    }

    // ---- cakes

    public void Cupcake()
    {
        Part(Polygon((-120, -150), (120, -150), (90, 0), (-90, 0)), Hex(0x4A90D8), () =>
        {
            // The pleats follow the cup's taper: 36 apart at the top and 27 at the bottom is the
            // same ratio as its half widths of 120 and 90.
            for (int i = -3; i <= 3; i++) Line(Hex(0x2A5A98), 6, (i * 36, -156), (i * 27, 6));
        });
        foreach (var (y, half, height) in new[] { (-170, 150, 54), (-236, 112, 48), (-294, 70, 42) }) Part(Oval(0, y, half, height), Hex(0xF8A8C8));
        for (int i = 0; i < 14; i++) Fill(Oval(Dice.Swing(110), Dice.Between(-290, -150), 13, 5, Dice.Between(0, 180)), Hex(Rainbow[i % 6]));
        Part(Oval(0, -350, 32), Shiny(Hex(0xD8302E), 1));
        Line(7, (4, -378), (16, -420), (40, -436));
    }

    public void StrawberryCake()
    {
        Part(Oval(0, -16, 230, 34), Metal(0xD8DEE8));
        Part(Smooth(Sharp(-190, -210), Sharp(190, -210), Sharp(190, -40), (0, -8), Sharp(-190, -40)), Hex(0xF4D8A0), () =>
        {
            Fill(Slab(4, (-200, -140), (200, -140), (200, -110), (-200, -110)), Hex(0xE8506A));
            for (int i = 0; i < 7; i++) Fill(Smooth(Sharp(-200 + i * 60, -220), (-190 + i * 60, -150 - i % 2 * 24), (-150 + i * 60, -150 - i % 2 * 24),
                Sharp(-140 + i * 60, -220)), SKColors.White);
        });
        Part(Oval(0, -212, 192, 44), Hex(0xFFF8F0));
        // The middle strawberry is last in the list so that it overlaps its neighbours. Each (x,
        // y) is a reference point inside the berry, with the tip 30 below it and the leaves 38
        // above.
        foreach (var (x, y) in new[] { (-120, -236), (110, -238), (-54, -214), (54, -212), (0, -256) })
        {
            Part(Smooth(Sharp(x, y + 30), (x - 34, y - 10), (x - 26, y - 36), (x + 26, y - 36), (x + 34, y - 10)), Shiny(Hex(0xE0303A), .8), () =>
            {
                for (int i = 0; i < 5; i++) Fill(Oval(x - 18 + i * 9, y - 16 + i % 2 * 18, 3, 5), Hex(0xFFE0A0));
            }, ink: 5);
            Part(Star(x, y - 38, 25, 5, .5), Hex(0x5AA03A), ink: 4, cast: .2);
        }
    }

    // ---- the race

    public void Hurdle()
    {
        foreach (int side in FarAndNear)
        {
            Part(Tube((side * 170, 0, 14), (side * 170, -230, 14)), Hex(0xB07A42));
            Part(Slab(6, (side * 170 - 60, -20), (side * 170 + 60, -20), (side * 170 + 66, 0), (side * 170 - 66, 0)), Hex(0x8A5A34));
        }
        Part(Slab(8, (-220, -236), (220, -236), (220, -176), (-220, -176)), Hex(0xF8F0E4), () =>
        {
            // Stepping by 2 leaves a gap as wide as a stripe, 56, after each one. The four tops
            // start at x -168, -56, 56 and 168, and the stripes run slightly over the plank's
            // upper and lower edges so that no pale line remains there.
            for (int i = -3; i <= 3; i += 2) Fill(Polygon((i * 56, -240), (i * 56 + 56, -240), (i * 56 + 30, -170), (i * 56 - 26, -170)), Hex(0xD8402E));
        });
    }

    public void Wall()
    {
        var brick = Hex(0xB8644A);
        Part(Slab(10, (-220, -440), (220, -440), (226, 0), (-226, 0)), brick, () =>
        {
            for (int row = 0; row < 9; row++)
            {
                Line(brick.Darker(.4), 6, (-230, -440 + row * 50), (230, -440 + row * 50));
                // Odd rows move by 42, half a brick's 84, so that upright joints do not line up
                // from one row to the next.
                for (int i = 0; i < 6; i++) Line(brick.Darker(.4), 6, (-210 + i * 84 + row % 2 * 42, -440 + row * 50), (-210 + i * 84 + row % 2 * 42, -390 + row * 50));
            }
        });
        Part(Slab(8, (-240, -470), (240, -470), (236, -430), (-236, -430)), Hex(0x9A96A0));
        At(-60, 0, 9, 1, 1, () =>
        {
            foreach (int side in FarAndNear) Part(Tube((side * 40, 0, 10), (side * 40, -330, 10)), Hex(0xC89858));
            for (int rung = 0; rung < 5; rung++) Part(Tube((-44, -40 - rung * 62, 8), (44, -40 - rung * 62, 8)), Hex(0xC89858), ink: 5, cast: .4, thickness: 16);
        });
    }

    public void Podium()
    {
        // The winner's block comes last because it overlaps both neighbours by about 10 at the
        // foot. The u suffix makes each colour a uint like those in Rainbow; without it the
        // variable would be an int, which does not convert to uint implicitly.
        foreach (var (x, height, colour, places) in new[] { (-150, 130, 0xC8CED8u, 2), (150, 90, 0xC8844Au, 3), (0, 200, 0xF0C042u, 1) })
        {
            Part(Slab(8, (x - 78, -height), (x + 78, -height), (x + 80, 0), (x - 80, 0)), Metal(colour), () =>
            {
                // Centres the bars on the block. Two places give offsets of -14 and 14, three give
                // -28, 0 and 28. The 2.0 matters: whole-number division would turn the pair's
                // offsets into 0 and 28.
                for (int bar = 0; bar < places; bar++) Line(Hex(colour).Darker(.6), 14, (x + (bar - (places - 1) / 2.0) * 28, -height + 34),
                    (x + (bar - (places - 1) / 2.0) * 28, -height + 80));
            });
        }
        Part(Tube((0, -214, 20), (0, -262, 10)), Metal(Gold));
        Part(Smooth(Sharp(-70, -380), Sharp(70, -380), (58, -290), (0, -250), (-58, -290)), Metal(Gold), () => Fill(Star(0, -326, 28), Hex(0xFFF4C0)));
        // Subtracting the smaller oval cuts a hole, so each handle is a real ring through which
        // the background shows.
        foreach (int side in FarAndNear) Part(Oval(side * 82, -338, 28, 32) - Oval(side * 82, -338, 14, 18), Metal(Gold));
    }

    // ---- the damsel

    public void Socks()
    {
        Part(Tube((-240, -380, 5), (0, -356, 5), (240, -384, 5)), Hex(0xD8C8A0), ink: 4);
        foreach (var (x, turn, colour) in new[] { (84, -5, 0x5AA0D8u), (-84, 6, 0xE8506Au) })
            At(x, -370, turn, 1.1, 1.1, () =>
            {
                Part(Smooth(Sharp(-50, 0), Sharp(50, 0), (52, 150), (60, 220), (24, 268), (-110, 272), (-138, 230), (-110, 192), (-50, 170)), Hex(colour), () =>
                {
                    for (int stripe = 0; stripe < 4; stripe++) Fill(Slab(2, (-160, 40 + stripe * 60), (100, 40 + stripe * 60), (100, 66 + stripe * 60),
                        (-160, 66 + stripe * 60)), SKColors.White.Fade(.85));
                });
                // The peg follows the sock because it straddles the sock's upper edge, reaching 30
                // above and below it, and has to cover both the cloth and the line.
                Part(Slab(6, (-13, -30), (13, -30), (13, 30), (-13, 30)), Hex(0xC89858), ink: 5);
            });
    }

    public void Laundry()
    {
        Part(Smooth((-230, 0), (-210, -70), (-120, -120), (0, -130), (130, -110), (216, -60), (236, 0)), Hex(0xE0709A), () =>
        {
            foreach (var (x, y) in new[] { (-140, -70), (-30, -90), (90, -70) }) Line(Hex(0xA84870), 7, (x, y), (x + 24, y + 30), (x + 6, y + 70));
        });
        Part(Smooth((-130, -90), (-90, -170), (20, -190), (110, -150), (100, -90), (-20, -70)), Hex(0xF8F0E4), () => Stroke(Oval(0, -130, 90, 40), 6, Hex(0xC8B8C0)));
        Part(Smooth(Sharp(-60, -170), (-70, -260), Sharp(30, -330), (46, -240), Sharp(70, -176), (0, -156)), Hex(0x7A56B0),
            () => Line(Gold, 8, (-70, -190), (0, -176), (70, -196)));
        Part(Smooth(Sharp(20, -318), (90, -310), (130, -230), Sharp(120, -150), (84, -220)), Hex(0xF8E0F0).Fade(.95));
        // Position and turn are mirrored but the scale stays 1, so the two pieces lean opposite
        // ways while keeping the same outline.
        foreach (int side in FarAndNear) At(side * 170, -20, side * 20, 1, 1, () => Part(Smooth((-50, 0), (-56, -34), (-10, -44), (40, -70), (56, -50), (50, 0)), Metal(Gold)));
    }
}
