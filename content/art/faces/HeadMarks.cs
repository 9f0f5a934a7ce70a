/*
 * Draws the paint, scars, jewellery and headwear that a face's numbers call for. Mark chooses one
 * thing from FlatMarks, which are mere fills on the skin, or from RaisedMarks, which are lines and
 * parts; a number that neither knows draws nothing here. Extra chooses separately in Extras, with
 * exceptions by race and sex, and Jewels goes by the kind and colour its caller passes. Positions
 * come from the head's measures, mostly shifted by turned so that they follow the face.
 */
namespace KestroGames.Content;

/// <summary>What makes a face its owner's: paint, scars, glasses, rings and hats.</summary>
sealed class HeadMarks(Figure figure, HeadMeasures measures) : HeadPart(figure, measures)
{
    public void FlatMarks()
    {
        // The mark itself picks the colour: 2 takes the third, 3 the fourth and 4 the first.
        var war = Hex(new uint[] { 0x2E5A8A, 0xB5322A, 0xF0E4C8, 0x3A2A2A }[face.Mark % 4]);
        switch (face.Mark)
        {
            case 1:
                foreach (int side in NearAndFar)
                    for (int i = 0; i < 4; i++)
                        Fill(Oval(side * 48 + turned + Dice.Swing(16), 34 + Dice.Swing(10), 3.4), skin.Darker(.4).Fade(.8));
                break;
            case 2:
                // The bands run the full width from cheek to cheek, so the clip is needed to end
                // them at the edge of the face.
                Clip(head, () =>
                {
                    Fill(Tube((-cheek, 22, 9), (turned, 28, 8), (cheek, 20, 9)), war.Fade(.85));
                    Fill(Tube((-cheek, 42, 5), (turned, 48, 4), (cheek, 40, 5)), war.Fade(.85));
                });
                break;
            case 3:
                // Three stripes on either cheek, 13 apart, starting at heights 10, 23 and 36.
                foreach (int side in NearAndFar)
                    for (int i = 0; i < 3; i++)
                        Fill(Smooth(Sharp(side * 60 + turned, 10 + i * 13), (side * 72 + turned, 14 + i * 13), Sharp(side * 92 + turned, 10 + i * 13),
                            (side * 74 + turned, 20 + i * 13)), war.Fade(.85));
                break;
            case 4:
                Fill(Smooth(Sharp(turned, -100), (turned + 12, -78), Sharp(turned, -54), (turned - 12, -78)), war.Fade(.85));
                Fill(Oval(turned - 22, -74, 5), war.Fade(.85));
                Fill(Oval(turned + 22, -74, 5), war.Fade(.85));
                break;
            case 5:
                // Around the eye, since it may lie over it.
                var ball = Oval(eyeDistance + turned * 1.3, eyeY, eye * .95, eye * roundness * .95);
                // The eye is cut out of the bruise at .95 of its size, so the colour reaches just
                // under its rim and leaves no ring of plain skin.
                Clip(head, () => Fill(Oval(46 + turned, -4, 40, 44) - ball, skin.Darker(.34).Mix(Hex(0x6A3A8A), .3).Fade(.5)));
                break;
        }
    }

    public void RaisedMarks()
    {
        if (face.Mark == 9)
        {
            // Runs down through the left eye, so it uses the same shift as the eyes, turned * 1.3,
            // and not turned alone.
            Line(skin.Darker(.45), 6, (-eyeDistance + turned * 1.3 - 8, -52), (-eyeDistance + turned * 1.3 + 2, -4),
                (-eyeDistance + turned * 1.3 - 6, 44));
            // Short strokes across the scar at heights -42, -4 and 34, each rising by 4 to the
            // right.
            for (int i = 0; i < 3; i++)
                Line(skin.Darker(.45), 4, (-eyeDistance + turned * 1.3 - 14, -42 + i * 38), (-eyeDistance + turned * 1.3 + 10, -46 + i * 38));
        }
        if (face.Mark == 10)
            Part(Oval(44 + turned, mouthY - 20, 8, 7), noseColour.Darker(.15), ink: 3, cast: .3);
        if (face.Mark == 11)
        {
            // Half the eye's height is eye * roundness, so this lies 12 below its lower edge: -6 +
            // 29.12 * .9 + 12 is about 32 for a man with the default measures.
            double underEye = eyeY + eye * roundness + 12;
            At(40 + turned, underEye, -25, .9, .9, () =>
            {
                Part(Slab(4, (-26, -8), (26, -8), (26, 8), (-26, 8)), Hex(0xF0DCB0),
                    () => Fill(Slab(2, (-8, -6), (8, -6), (8, 6), (-8, 6)), Hex(0xD0A878)), ink: 3, cast: .3);
            });
        }
    }

    public void Extras()
    {
        switch (face.Extra)
        {
            case 1:
                // Elves, dark elves and goblins wear a ring on the left only, the others on both
                // sides.
                foreach (int side in race is Race.Elf or Race.DarkElf or Race.Goblin ? new[] { -1 }
                : new[] { -1, 1 })
                {
                    var ring = Oval(side * (cheek + 10), race == Race.Goblin ? 38 : 46, 10, 12);
                    // The broad ink stroke must come first: the gold one on top is half as wide
                    // and leaves an outline of 2.25 on either side.
                    Stroke(ring, 9, Tone.Ink);
                    Stroke(ring, 4.5, Gold);
                }
                break;
            case 2:
                // A demon's horns are rooted at .74 of the crown, in the midst of where this band
                // runs.
                if (race != Race.Demon)
                {
                    var bc2 = Hex(new uint[] { 0xB5432F, 0x2F7F79, 0x6B4A9A }[face.Skin % 3]);
                    Part(Smooth(Sharp(-skull - 6, -crown * .36), (-skull * .5, -crown * .6), (0, -crown * .68), (skull * .5, -crown * .6),
                        Sharp(skull + 6, -crown * .36), (skull + 8, -crown * .66), (skull * .5, -crown * .9), (0, -crown * .98),
                        (-skull * .5, -crown * .9), (-skull - 8, -crown * .66)), bc2, () =>
                    {
                        // Seven stars from -102 to 102; each step outwards lowers them by 7, to
                        // follow the curve of the band.
                        for (int i = -3; i < 4; i++)
                            Fill(Star(i * 34, -crown * .82 + Math.Abs(i) * 7, 7, 4, .5), Hex(0xF0E4C8));
                    });
                    Part(Smooth(Sharp(skull + 2, -crown * .5), (skull + 32, -crown * .62), Sharp(skull + 54, -crown * .4),
                        (skull + 24, -crown * .42)), bc2);
                    Part(Smooth(Sharp(skull + 2, -crown * .48), (skull + 26, -crown * .36), Sharp(skull + 38, -crown * .06),
                        (skull + 10, -crown * .3)), bc2);
                }
                break;
            case 3:
                // Women of any race but demons get the flower. The men's branch compares places in
                // the Race enum, so reordering Race changes who gets a pipe.
                if (woman && race != Race.Demon)
                    At(skull * .72, -crown * .74, 0, 1, 1, () =>
                    {
                        // Five petals, 72 degrees apart, each turned by its own angle so that it
                        // points outwards. Their inner ends lie 4 from the middle, under the
                        // golden heart of radius 9, which is therefore drawn last.
                        for (int i = 0; i < 5; i++)
                            Part(Oval(17 * Cos(i * 72), 17 * Sin(i * 72), 13, 10, i * 72),
                                Hex(new uint[] { 0xE05A7A, 0xF0F0E0, 0xF0A030 }[face.Skin % 3]), ink: 3, cast: .2);
                        Part(Oval(0, 0, 9), Gold, ink: 3, cast: .2);
                    });
                else if (!woman && race < Race.Demon)
                {
                    At(mouthX + mouthWidth * .3, mouthY + 4, 10, 1, 1, () =>
                    {
                        Part(Tube((0, 0, 5), (40, 10, 6), (66, 14, 6)), Wood, ink: 4);
                        Part(Smooth((54, -18), (86, -18), (82, 20), (70, 28), (58, 20)), Hex(0x8A4E2A),
                            () => Fill(Oval(70, -14, 14, 5), Hex(0xF08030)), ink: 4);
                        // Each puff is higher, larger and fainter than the last: opacity goes .38,
                        // .30, .22.
                        for (int i = 0; i < 3; i++)
                            Fill(Oval(72 + i * 10, -46 - i * 28, 10 + i * 5, 8 + i * 4), Hex(0xFFFFFF).Fade(.38 - i * .08));
                    });
                }
                break;
            case 4:
                if (race != Race.Demon)
                {
                    Part(Smooth((-skull * .9, -crown * .62), (0, -crown * .82), (skull * .9, -crown * .62), (skull * .94, -crown * .74),
                        (0, -crown * .96), (-skull * .94, -crown * .74)), Metal(Gold), ink: 4);
                    // Sits between the band's middle edges at .82 and .96 of the crown. It moves
                    // with turned, while the band stays fixed to the skull.
                    Part(Oval(turned, -crown * .87, 11, 13), Shiny(Hex(woman ? 0x3E9FC8u : 0xC8352Eu), 1), ink: 4, cast: .3);
                }
                break;
        }
    }

    /// <summary>What women of the one race with room for it wear instead of a beard.</summary>
    public void Jewels(int kind, SKColor colour)
    {
        // Kind 4 combines the stud of 1 with the nose ring of 2; 3 stands alone, and other numbers
        // draw nothing.
        if (kind is 1 or 4) Part(Oval(mouthX, mouthY + 30, 7, 7), Shiny(colour, 1), ink: 3.4, cast: .3);
        if (kind is 2 or 4)
        {
            Stroke(Oval(noseX - 10, noseY + 20, 9, 10), 9, Tone.Ink);
            Stroke(Oval(noseX - 10, noseY + 20, 9, 10), 4.5, colour);
        }
        if (kind != 3) return;
        // A drop under either eye, pointed at the top and round below, from 34 to 60 under the
        // eye's middle.
        foreach (int side in FarAndNear) Part(Smooth(Sharp(side * eyeDistance + turned, eyeY + 34), (side * eyeDistance + turned + 7, eyeY + 50),
            (side * eyeDistance + turned, eyeY + 60),
            (side * eyeDistance + turned - 7, eyeY + 50)), Shiny(colour, 1), ink: 3.4, cast: .3);
    }
}
