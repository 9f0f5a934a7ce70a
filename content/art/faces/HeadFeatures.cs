/*
 * Draws the parts of the face that sit on or beside the skull, each by a public method of its own
 * so that a caller can paint them as separate layers. Each reads its style from face and its place
 * from the measures it shares with the other head parts. The head is turned a little: side -1 is
 * the near side and side 1 the far one, which is drawn smaller. Many styles are adapted to race
 * and gender within the methods, so a style number need not look the same on two heads.
 */
namespace KestroGames.Content;

/// <summary>Ears, skin, eyes, brows, mouth and nose.</summary>
sealed class HeadFeatures(Figure figure, HeadMeasures measures) : HeadPart(figure, measures)
{
    /// <summary>
    /// Values of face.Mark, which have to agree with the marks listed in FaceLayers.Specials.
    /// </summary>
    const int Monocle = 7, Spectacles = 8;

    public void Ears()
    {
        foreach (int side in FarAndNear)
        {
            var (x, y, turn, scaleX, scaleY) = EarPlace(side, face.Ears);
            // The ear is drawn around its own origin, so the inner ear and the earring follow it
            // when it is turned, mirrored or shrunk.
            At(x, y, turn, scaleX, scaleY, () =>
            {
                var ear = Ear(face.Ears);
                // The inner ear is a smaller, darker copy of the same outline, so it fits the ears
                // of any race without points of its own.
                Part(ear, material, () => Fill(ear.Moved(8, 2, 0, .62, .6), skin.Darker(.32).Fade(.75)));
                // Only goblins with the ear styles 2 and up wear the earring.
                if (race == Race.Goblin && face.Ears > 1) Part(Oval(84, 2, 9, 11), Metal(Gold), ink: 3, cast: .4);
            });
        }
    }

    /// <summary>What the ears of every style cover: hair that leaves this free fits all of them.</summary>
    public Shape CommonEar(int side) => Enumerable.Range(0, FaceFeatures.EarsCount).Select(style =>
    {
        // Each style has to be put in its place before the shapes are intersected, since the turn
        // depends on the style. Aggregate has no start value and needs at least one style.
        var (x, y, turn, scaleX, scaleY) = EarPlace(side, style);
        return Ear(style).Moved(x, y, turn, scaleX, scaleY);
    }).Aggregate((all, ear) => all & ear);

    (double X, double Y, double Turn, double ScaleX, double ScaleY) EarPlace(int side, int style)
    {
        // The far ear is smaller: a woman's has .86 * .92, about .79 of full size.
        double size = woman ? .86 : 1, distance = side > 0 ? .92 : 1;
        // Multiplying the horizontal scale by side mirrors the ear, so Ear needs to describe only
        // one side. The turn goes from -4 for style 0 to 5 for style 3, with its sign following
        // the side.
        return (side * (cheek - 7), race is Race.Elf or Race.DarkElf or Race.Goblin ? -2 : 4, side * (style * 3 - 4), side * distance * size, distance * size);
    }

    /// <summary>
    /// The style only moves the tip, while the base stays put and so keeps its join with the head.
    /// An elf's tip goes from (94, -88) for style 0 to (106, -106) for style 3.
    /// </summary>
    Shape Ear(double tip) => race switch
    {
        Race.Elf or Race.DarkElf => Smooth((-8, 22), (-12, -22), (22, -34), (58, -62), Sharp(94 + tip * 4, -88 - tip * 6), (66, -22), (30, 20), (8, 32)),
        Race.Goblin => Smooth((-10, 26), (-12, -30), (34, -44), (80, -42), Sharp(104 + tip * 4, -50 + tip * 12), (80, -4), (52, 24), (18, 38)),
        Race.Orc or Race.Demon => Smooth((-10, 22), (-10, -24), (20, -34), Sharp(56 + tip * 5, -46), (42, -4), (16, 28)),
        Race.Gnome => Smooth((-10, 28), (-12, -26), (22, -44), Sharp(78 + tip * 5, -46 + tip * 5), (54, 2), (22, 36)),
        _ => Smooth((-10, 26), (-8, -24), (16, -32), (32 + tip * 2, -16), (26, 8), (14, 30)),
    };

    public void Skull()
    {
        Part(head, material, () =>
        {
            // Raises both the size and the strength of the blush: a woman's near cheek gets .4 *
            // 1.25 = .5.
            double blush = woman ? 1.25 : 1;
            // The comparison relies on the order of the Race enum: Orc and the races after it
            // blush less. Moving a race within the enum changes its cheeks.
            Glow(-cheek * .55 + turned, 38, 36 * blush, Hex(0xE8505A).Fade((race >= Race.Orc ? .24 : .4) * blush));
            Glow(cheek * .6 + turned, 38, 32 * blush, Hex(0xE8505A).Fade((race >= Race.Orc ? .18 : .32) * blush));
            if (race is Race.DarkElf)
                Fill(Oval(turned, -46, 120, 20), skin.Lighter(.3).Fade(.2));
        }, thickness: 150);
    }

    public void Eyes()
    {
        foreach (int side in FarAndNear)
        {
            double distance = side > 0 ? .93 : 1.04;
            double ex = side * eyeDistance + turned * 1.3;
            // The patch covers the far eye, so Patch and Brows have to use the same side.
            if (patch && side > 0) continue;
            At(ex, eyeY, side * -slant, 1, 1, () =>
            {
                double across = eye * distance;
                // The height follows from the width, so both eyes keep their shape although the
                // far one is smaller.
                double up = across * roundness;
                // Eye shadow goes below the eye and appears for brow styles 0, 2 and 4, whose
                // halves index the three colours.
                if (woman && face.Brows % 2 == 0)
                    Fill(Oval(side * across * .08, -up * .22, across * 1.16, up * 1.2), Hex(new uint[] { 0x7A5AC0, 0x3E8FA8, 0xC0507A }[face.Brows / 2]).Fade(.55));
                // Demons have slit pupils, as have goblins whose iris number is even.
                Eye(0, 0, across, mood, side, iris, skin, roundness, race is Race.Demon || (race == Race.Goblin && face.Iris % 2 == 0) ? "slit" : "round",
                    rim: skin.Darker(.42));
                if (!woman) return;
                // The near eye sits at the edge of the face: its lashes rise instead of reaching out.
                for (int i = 0; i < 3; i++)
                {
                    // Negative angles lie above the eye. The near lashes stand at -38, -62 and
                    // -86, the far ones at -20, -44 and -68, and each reaches out 2 less than the
                    // one before.
                    double angle = (side < 0 ? -38 : -20) - i * 24, reach = side < 0 ? 7 : 12;
                    Line(5.2, (side * across * .98 * Cos(angle), up * Sin(angle) * 1.02), (side * (across * .98 * Cos(angle) + reach - i * 2), up * Sin(angle) - 9 - i * 1.5));
                }
            });
        }
    }

    public void Patch()
    {
        double x = eyeDistance + turned * 1.3;
        Line(6, (-skull + 4, -66), (turned, -48), (x, eyeY - 8));
        Line(6, (x, eyeY - 8), (cheek - 2, -2));
        // Comes after both straps because it has to cover the point where they meet.
        Part(Smooth((x - 30, eyeY - 22), (x, eyeY - 27), (x + 30, eyeY - 20), (x + 22, eyeY + 20), (x - 2, eyeY + 30), (x - 24, eyeY + 16)), Hex(0x3A2A2E));
    }

    /// <summary>
    /// Does nothing for other marks, so callers need not test for glasses first.
    /// </summary>
    public void Glasses()
    {
        if (face.Mark == Monocle)
        {
            double x = -eyeDistance + turned * 1.3;
            // A wide dark ring with a narrower gold one on top leaves 3 of ink on both edges. The
            // spectacles below do the same with 11 and 5.
            Stroke(Oval(x, eyeY, eye + 9), 12, Tone.Ink);
            Stroke(Oval(x, eyeY, eye + 9), 6, Gold);
            Fill(Oval(x, eyeY, eye + 6), Hex(0xBFE4F4).Fade(.22));
            Line(4, (x - eye - 8, eyeY + 6), (x - eye - 16, eyeY + 60), (x - eye + 2, eyeY + 110));
        }
        if (face.Mark == Spectacles)
        {
            foreach (int side in FarAndNear)
            {
                double x = side * eyeDistance + turned * 1.3;
                Stroke(Oval(x, eyeY + 3, eye + 7, eye + 5), 11, Tone.Ink);
                Stroke(Oval(x, eyeY + 3, eye + 7, eye + 5), 5, Hex(0xB0643A));
                Fill(Oval(x, eyeY + 3, eye + 4, eye + 2), Hex(0xD8F0F8).Fade(.2));
            }
            // The bridge ends at eye + 6 from each eye's centre, just inside the rims at eye + 7,
            // so that it joins them without a gap.
            Line(8, (-eyeDistance + turned * 1.3 + eye + 6, eyeY), (turned * 1.3, eyeY - 7), (eyeDistance + turned * 1.3 - eye - 6, eyeY));
        }
    }

    public void Brows()
    {
        // The switch binds tighter than the plus, so only the last term depends on the style; the
        // mood's slant is added for all of them.
        double angle = mood.Slant * .7 + face.Brows switch
        {
            1 => 10,
            3 => -8,
            5 => 16,
            _ => 2
        };
        // A base by gender and race times a factor by style: an orc man with style 2 gets .44 *
        // 1.45, about .64.
        double breadth = (woman ? .135 : race is Race.Dwarf or Race.Orc ? .44 : .3) * (face.Brows switch
        {
            2 => 1.45,
            4 => .7,
            _ => 1
        });
        var colour = race == Race.Orc && face.Hair % 10 == 3 ? skin.Darker(.35) : hairColour.Darker(.12);
        foreach (int side in FarAndNear)
        {
            if (patch && side > 0)
                continue;
            // Brows sit above the eye's actual height, so rounder eyes push them up. Style 3 lifts
            // only the near one, by another 10, for a raised eyebrow.
            Brow(side * eyeDistance + turned * 1.3, eyeY - eye * roundness - (woman ? 17 : 13) - (face.Brows == 3 && side < 0 ? 10 : 0), eye * 2.15,
                angle + (slant * .6), side, colour, breadth);
        }
    }

    public void Mouth()
    {
        // Closed mouths are drawn by Lips or by lines. Open ones go to the longer overload of
        // Mouth, which takes place, size and kind of teeth.
        switch (face.Mouth)
        {
            case 0:
                Lips(mouthWidth, 6);
                break;
            case 1:
                Line(6, (mouthX - mouthWidth * .5, mouthY + 3), (mouthX, mouthY + 3), (mouthX + mouthWidth * .55, mouthY - 10));
                Line(4, (mouthX + mouthWidth * .55, mouthY - 18), (mouthX + mouthWidth * .62, mouthY - 4));
                break;
            case 2:
                Mouth(mouthX, mouthY - 8, mouthWidth * 1.05, 26, 9, "flat", false);
                break;
            case 3:
                Mouth(mouthX, mouthY - 8, mouthWidth * 1.1, 34, 12, woman ? "flat" : "gap");
                break;
            case 4:
                Lips(mouthWidth * .8, -6);
                break;
            case 5:
                Mouth(mouthX, mouthY - 4, mouthWidth * .6, 28, 3, "none");
                break;
            case 6:
                Mouth(mouthX, mouthY - 6, mouthWidth, 20, 8, "one", false);
                break;
            case 7:
                Lips(mouthWidth * .9, 9);
                if (!woman)
                    Fill(Oval(mouthX, mouthY + 24, 6, 3), skin.Darker(.3).Fade(.5));
                break;
            case 8:
                Mouth(mouthX, mouthY - 8, mouthWidth * 1.15, 24, 6, "grid", false);
                break;
            default:
                Lips(mouthWidth * .9, 3);
                // The tongue comes after the lips because it hangs out over them, from just at the
                // line of the mouth.
                Part(Smooth(Sharp(mouthX + 4, mouthY + 1), Sharp(mouthX + 26, mouthY - 1), (mouthX + 27, mouthY + 18), (mouthX + 15, mouthY + 26),
                    (mouthX + 5, mouthY + 18)), Hex(0xE0606A), () => Line(Hex(0x90303A), 3, (mouthX + 15, mouthY + 2), (mouthX + 15, mouthY + 16)),
                    ink: 3, cast: .3);
                break;
        }
        // These are the styles drawn as open mouths. Lips already colours a woman's closed ones,
        // so only these need a painted upper lip.
        if (woman && face.Mouth is 2 or 3 or 5 or 6 or 8)
            Line(lips, 7, (mouthX - mouthWidth * .5, mouthY - 12), (mouthX - mouthWidth * .16, mouthY - 11), (mouthX, mouthY - 7),
                (mouthX + mouthWidth * .16, mouthY - 11), (mouthX + mouthWidth * .5, mouthY - 12));
        // Tusks start below the line of the mouth and have a negative length, opposite to the
        // fangs of demons and goblins.
        if (race == Race.Orc)
            foreach (int side in NearAndFar)
                Fang(mouthX + side * mouthWidth * .46, mouthY + 9, woman ? 13 : 19, woman ? -24 : -38, side * 5);
        // Demons show fangs with even mouth styles, goblins a single one with styles 0, 3, 6 and
        // 9.
        if (race == Race.Demon && face.Mouth % 2 == 0)
            foreach (int side in NearAndFar)
                Fang(mouthX + side * mouthWidth * .3, mouthY + (woman ? 0 : -1), 9, 15, 0);
        if (race == Race.Goblin && face.Mouth % 3 == 0)
            Fang(mouthX - mouthWidth * .3, mouthY - 1, 10, 16, -2);
    }

    /// <summary>
    /// A positive smile lifts the corners and a negative one, as in mouth style 4, lowers them. Men
    /// get only lines, with the right corner a little less raised, and return before the painted
    /// lips.
    /// </summary>
    void Lips(double width, double smile)
    {
        if (!woman)
        {
            Line(6, (mouthX - width / 2 - 2, mouthY - smile), (mouthX, mouthY + smile * .25), (mouthX + width / 2, mouthY - smile * .8));
            Line(skin.Darker(.3).Fade(.6), 5, (mouthX - width * .2, mouthY + 14), (mouthX + width * .2, mouthY + 14));
            return;
        }
        var mouth = Smooth(Sharp(mouthX - width / 2, mouthY - smile * .6), (mouthX - width * .2, mouthY - 9), (mouthX, mouthY - 5), (mouthX + width * .2, mouthY - 9),
            Sharp(mouthX + width / 2, mouthY - smile * .6), (mouthX + width * .22, mouthY + 11), (mouthX - width * .22, mouthY + 11));
        Part(mouth, Shiny(lips, .5), ink: 3, cast: 0);
        // The line between the lips joins the same corners as the shape, so both have to change
        // together.
        Line(4, (mouthX - width / 2, mouthY - smile * .6), (mouthX, mouthY + smile * .2), (mouthX + width / 2, mouthY - smile * .6));
    }

    public void Nose()
    {
        At(noseX, noseY, 0, noseSize, noseSize, () =>
        {
            void Ridge(params Knot[] p)
            {
                // The fill has no ink, and the line runs through the points without returning to
                // the first. As these go from the upper right around the tip to the upper left,
                // the bridge stays open and blends into the face.
                Part(Smooth(p), noseColour, ink: 0, cast: 0, thickness: 40);
                // Dividing by the root tempers the growth that the scale of At brings: at a
                // noseSize of 1.44 the width given is about 5.3.
                Line(6.4 / Math.Sqrt(noseSize), p);
            }
            int kind = face.Nose;
            // Folds the eight styles into the few that suit the race: goblins get only shapes 1, 5
            // and 2, orcs only 4 and 7.
            if (race == Race.Goblin)
                kind = kind % 3 == 0 ? 1 : kind % 3 == 1 ? 5 : 2;
            if (race == Race.Orc)
                kind = kind % 2 == 0 ? 4 : 7;
            // Women of other races choose through a table, which needs an entry for each nose
            // style. A dwarf woman's style 1 becomes shape 3; men of these races use the number as
            // it is.
            if (woman && race is not Race.Orc and not Race.Goblin)
                kind = (race switch { Race.Dwarf => new[] { 0, 3, 4, 3, 0, 5, 3, 7 }, Race.Gnome => [2, 6, 1, 3, 2, 5, 6, 7], _ => [0, 2, 3, 6, 3, 6, 0, 7] })[kind];
            switch (kind)
            {
                case 0:
                    Ridge((12, -26), (25, 0), (22, 18), (2, 26), (-22, 20), (-25, 0), (-12, -8));
                    break;
                case 1:
                    Ridge((10, -34), (18, 0), (14, 14), (-2, 18), (-18, 28), Sharp(-30, 38), (-38, 14), (-26, -14), (-8, -30));
                    break;
                case 2:
                    Ridge((8, -22), (18, 6), (10, 14), (-14, 12), Sharp(-46, 2), (-24, -14), (-8, -26));
                    break;
                case 3:
                    Ridge((14, -4), (15, 9), (0, 15), (-14, 9), (-13, -4));
                    break;
                case 4:
                    Ridge((14, -20), (36, 4), (32, 18), (14, 16), (0, 22), (-16, 16), (-34, 18), (-38, 4), (-16, -18));
                    Fill(Oval(-16, 12, 6, 4), skin.Darker(.5));
                    Fill(Oval(14, 12, 6, 4), skin.Darker(.5));
                    break;
                case 5:
                    Ridge((10, -40), (20, 10), (22, 34), (0, 50), (-24, 40), (-26, 12), (-12, -20));
                    break;
                case 6:
                    Ridge((12, -10), (18, 10), (2, 13), (-12, 10), Sharp(-30, -12), (-16, -14));
                    break;
                default:
                    Ridge((10, -30), (8, -10), (24, 8), (18, 20), (0, 22), (-20, 20), (-24, 6), (-16, -10), (-8, -28));
                    // The same shape carries a pale strip across the bridge, or for orcs a gold
                    // ring below the nose.
                    if (race != Race.Orc)
                        Fill(Slab(3, (-14, -12), (12, -16), (13, -5), (-12, -1)), Hex(0xF0E4C8).Fade(.95));
                    else
                    {
                        Stroke(Oval(-6, 26, 9, 10), 9, Tone.Ink);
                        Stroke(Oval(-6, 26, 9, 10), 4.5, Gold);
                    }
                    break;
            }
        });
    }
}
