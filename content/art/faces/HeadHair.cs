/*
 * Draws a head's hair in two layers, and a demon's horns, with shapes placed by the skull's half
 * width and the crown's height. Sex and hair number choose a pair of drawing methods: BackHair
 * runs the first, if there is one, and FrontHair the second, so the head can be painted between
 * the two calls. Numbers above 8 fall to the last pair of either sex. Many front styles only hand
 * a fringe to Cap, which supplies the rest of the outline. Height runs downwards from the middle
 * of the face, so -crown is the top of the head.
 */
namespace KestroGames.Content;

/// <summary>Hair before and behind the head, and a demon's horns.</summary>
sealed class HeadHair(Figure figure, HeadMeasures measures) : HeadPart(figure, measures)
{
    /// <summary>How far hair stands off the skull.</summary>
    const double thickness = 13;

    /// <summary>Portraits show no more than this on either side.</summary>
    const double PortraitEdge = 188;

    /// <summary>What hangs behind the head, and what lies on it.</summary>
    (Action? Behind, Action Before) Hairdo => (woman, face.Hair) switch
    {
        (true, 0) => (LongHair, SideParting),
        (true, 1) => (null, Bun),
        (true, 2) => (Braids, MiddleParting),
        (true, 3) => (Bob, StraightFringe),
        (true, 4) => (Ponytail, SlantedFringe),
        (true, 5) => (LongCurls, ThickCurls),
        (true, 6) => (null, Spikes),
        (true, 7) => (LongHair, SweptFringe),
        (true, 8) => (Bunches, FringeWithClasps),
        (true, _) => (null, BraidedWreath),
        (false, 0) => (null, Tousled),
        (false, 1) => (null, Crest),
        (false, 2) => (ShoulderLength, Curtains),
        (false, 3) => (null, Whiskers),
        (false, 4) => (Topknot, CombedBack),
        (false, 5) => (null, ShortCurls),
        (false, 6) => (null, BowlCut),
        (false, 7) => (null, WidowsPeak),
        (false, 8) => (ShoulderLength, SweptAside),
        (false, _) => (null, Tufted),
    };

    /// <summary>
    /// A hood hides only this layer; styles with nothing behind the head pass null and are skipped.
    /// </summary>
    public void BackHair()
    {
        if (!face.IsHooded) Hairdo.Behind?.Invoke();
    }

    /// <summary>
    /// Runs with or without a hood, and needs no null check because every style has a front.
    /// </summary>
    public void FrontHair() => Hairdo.Before();

    // ---- women's styles

    void LongHair()
    {
        // Sharp knots are the pointed tips, the others are rounded. The widest reach is skull +
        // 74: a woman's widest skull, 108 * .98 = 105.84, gives 179.84, still inside PortraitEdge.
        Part(Smooth((0, -crown - 18), (skull + 26, -60), (skull + 34, 30), (skull + 52, 110), Sharp(skull + 74, 176), (skull - 10, 150),
            Sharp(skull - 30, 190), (0, 140), Sharp(-skull + 20, 196), (-skull - 12, 146), Sharp(-skull - 66, 172), (-skull - 44, 90),
            (-skull - 36, 20), (-skull - 26, -60)), hair, () =>
        {
            Strands(-skull - 14, 20, -skull - 30, 150, 3, -10, 16);
            Strands(skull + 14, 20, skull + 34, 150, 3, 10, 16);
        });
    }

    /// <summary>
    /// The sharp knot high on the right is the parting; from there the fringe falls lower and lower
    /// to the left.
    /// </summary>
    void SideParting() => Cap((skull * .6, -crown * .62), Sharp(skull * .2, -crown * .78), (-skull * .3, -crown * .46), (-skull * .7, -crown * .3));

    void Bun()
    {
        // Drawn before the cap, which then covers its foot: the bun reaches down to -crown - 8,
        // while the cap's top knots lie at -crown - 18.
        Part(Oval(8, -crown - 44, 42, 36), hair, () =>
        {
            Line(hairColour.Darker(.42), 4, (-20, -crown - 40), (8, -crown - 60), (34, -crown - 44));
            Line(hairColour.Darker(.42), 4, (-10, -crown - 26), (12, -crown - 40), (30, -crown - 26));
        });
        Cap((skull * .5, -crown * .66), (0, -crown * .72), (-skull * .5, -crown * .6));
    }

    void Braids()
    {
        // Links go from the lowest (i = 4, height 164) to the highest (i = 0, height 44), so each
        // overlaps the one below it; they narrow from 21 to 14.6 on the way down. The callback
        // reads i, which the whole loop shares, so it counts on Part running it before returning.
        foreach (int side in NearAndFar)
            for (int i = 4; i >= 0; i--)
                Part(Oval(side * (skull + 16 + i * 5), 44 + i * 30, 21 - i * 1.6, 20, side * 20), hair,
                    () => Line(hairColour.Darker(.4).Fade(.7), 4, (side * (skull + 6 + i * 5), 36 + i * 30),
                    (side * (skull + 20 + i * 5), 54 + i * 30)));
        foreach (int side in NearAndFar)
            Part(Oval(side * (skull + 40), 196, 13, 9), Hex(0xC8402E));
    }

    void MiddleParting() => Cap((skull * .66, -crown * .5), Sharp(0, -crown * .86), (-skull * .66, -crown * .5));

    /// <summary>
    /// Both sides mirror each other. The tips end at a fixed 104, not measured from the chin, so
    /// the bob covers more or less of the neck from race to race.
    /// </summary>
    void Bob() =>
        Part(Smooth((0, -crown - 16), (skull + 24, -50), (skull + 30, 20), (skull + 22, 74), Sharp(skull + 34, 104), (skull - 20, 96),
            (-skull + 20, 96), Sharp(-skull - 34, 104), (-skull - 22, 74), (-skull - 30, 20), (-skull - 24, -50)), hair);

    /// <summary>
    /// Nearly level, and lower than the hairline at .42 of the crown: with a crown of 126 the knots
    /// lie 40 to 45 above the middle, the hairline 53.
    /// </summary>
    void StraightFringe() =>
        Cap((skull * .7, -crown * .34), (skull * .3, -crown * .36), (0, -crown * .32), (-skull * .36, -crown * .36),
            (-skull * .7, -crown * .32));

    void Ponytail()
    {
        // The third number of each knot is the tube's breadth: the tail swells from 24 to 35, then
        // runs out to a tip of 3. It hangs on the right side only.
        Part(Tube((skull * .5, -crown * .8, 24), (skull + 42, -crown * .75, 32), (skull + 58, -10, 35), (skull + 44, 90, 25),
            (skull + 64, 150, 3)), hair, () => Strands(skull + 48, -70, skull + 48, 110, 3, 14, 13));
    }

    void SlantedFringe() => Cap((skull * .3, -crown * .8), (-skull * .2, -crown * .54), Sharp(-skull * .9, -crown * .1), (-skull * .86, -crown * .3));

    void LongCurls()
    {
        Part(Scallops(Oval(0, 6, skull + 44, crown + 18), 54, 20), hair, () =>
        {
            for (int i = 0; i < 16; i++)
            {
                // Sixteen steps of 22.5 degrees close the circle. Each curl spans 16 degrees,
                // which leaves 6.5 between neighbours.
                double angle = i * 22.5;
                Line(hairColour.Darker(.42).Fade(.7), 5, ((skull + 20) * Cos(angle), (crown) * Sin(angle)),
                    ((skull + 34) * Cos(angle + 8), (crown + 8) * Sin(angle + 8)), ((skull + 22) * Cos(angle + 16), (crown) * Sin(angle + 16)));
            }
        });
    }

    void ThickCurls()
    {
        // The outline goes over the top from left to right and comes back along the forehead, so
        // the face stays free.
        Part(Scallops(Smooth((-skull - 18, -20), (-skull - 12, -crown * .7), (-skull * .4, -crown - 20), (skull * .4, -crown - 20),
            (skull + 12, -crown * .7), (skull + 18, -20), (skull * .72, -crown * .4), (0, -crown * .62), (-skull * .72, -crown * .4)), 40,
            14), hair, () =>
        {
            for (int i = 0; i < 9; i++)
            {
                double x = -skull * .8 + i * skull * .2;
                // Math.Sin takes radians, unlike the Cos and Sin used for angles in LongCurls.
                // Over nine curls i * .39 runs from 0 to 3.12, about half a wave, so the row
                // arches from .72 of the crown at the sides to .98 in the middle.
                double y = -crown * (.72 + .26 * Math.Sin(i * .39));
                Line(hairColour.Darker(.42).Fade(.7), 5, (x - 9, y), (x, y + 10), (x + 11, y - 3));
            }
        }, thickness: 60);
    }

    void Spikes()
    {
        // Up to the knot at (skull, 2) these are the outer spikes, from left to right; the rest is
        // the ragged fringe, running back to the left. Keep that order, or the outline crosses
        // itself.
        Part(Smooth(Sharp(-skull - 4, 0), Sharp(-skull - 32, -50), (-skull - 6, -60), Sharp(-skull - 20, -crown * .95),
            (-skull * .6, -crown * .95), Sharp(-skull * .4, -crown - 46), (0, -crown - 12), Sharp(skull * .36, -crown - 50),
            (skull * .6, -crown * .98), Sharp(skull + 26, -crown * .9), (skull + 6, -54), Sharp(skull + 24, -30), Sharp(skull, 2),
            (skull * .8, -crown * .42), Sharp(skull * .4, -crown * .3), (skull * .1, -crown * .6), Sharp(-skull * .3, -crown * .26),
            (-skull * .5, -crown * .5)), hair, thickness: 70);
    }

    void SweptFringe() =>
        Cap((skull * .82, -crown * .5), (skull * .6, -crown * .86), (0, -crown * .6), Sharp(-skull * .72, -crown * .1),
            (-skull * .84, -crown * .3));

    void Bunches()
    {
        // The outer tip is held at PortraitEdge: a skull of 105.84 would put it at 201.84, so it
        // stops at 188, while a skull of 90.16 keeps its 186.16. Multiplying by side after the
        // limit makes it hold on both sides.
        foreach (int side in NearAndFar)
            Part(Smooth((side * (skull - 6), -70), (side * (skull + 50), -92), (side * (skull + 86), -40), (side * (skull + 72), 30),
                Sharp(side * Math.Min(skull + 96, PortraitEdge), 92), (side * (skull + 34), 56), (side * (skull + 12), -10)), hair,
                () => Strands(side * (skull + 30), -60, side * (skull + 66), 50, 3, side * 14, 12));
    }

    void FringeWithClasps()
    {
        // The cap comes first, so that the clasps lie on top of it, close to where Bunches starts
        // its tails.
        Cap((skull * .5, -crown * .44), (0, -crown * .4), (-skull * .5, -crown * .44));
        foreach (int side in NearAndFar)
            Part(Oval(side * (skull + 6), -66, 14, 12), Gold, ink: 3, cast: .4);
    }

    void BraidedWreath()
    {
        Part(Tube((-skull * .9, -18, 8), (-skull * 1.02, -crown * .7, 19), (-skull * .3, -crown - 10, 25), (skull * .3, -crown - 10, 25),
            (skull * 1.02, -crown * .7, 19), (skull * .9, -18, 8)), hair, () =>
        {
            for (int i = 0; i < 9; i++)
            {
                // Angles from 200 to 340 degrees cover the upper half of the head, since a
                // negative sine points up. Each stroke ends 7 degrees further on than it starts,
                // which gives the slant of a plait.
                double angle = 200 + i * 17.5;
                Line(hairColour.Darker(.42), 4, (Cos(angle) * (skull - 4), Sin(angle) * (crown - 14)),
                    (Cos(angle + 7) * (skull + 28), Sin(angle + 7) * (crown + 26)));
            }
        });
        // Drawn last, so that it covers the wreath's inner edge.
        Cap((skull * .5, -crown * .7), (0, -crown * .78), (-skull * .5, -crown * .7));
    }

    // ---- men's styles

    void Tousled()
    {
        // The constant thickness (13) sets how far these knots stand off the skull; the argument
        // of the same name at the end belongs to Part and is a separate value.
        Part(Smooth(Sharp(-skull - 3, -4), (-skull - thickness, -54), Sharp(-skull * 1.1 - thickness, -crown * .9),
            (-skull * .5, -crown - 18), Sharp(-skull * .3, -crown - 40), (skull * .3, -crown - 20),
            (skull * .8 + thickness, -crown * .84), (skull + thickness, -44), Sharp(skull + 3, 0), (skull * .84, -44),
            (skull * .56, -crown * .68), Sharp(skull * .1, -crown * .52), (-skull * .1, -crown * .72), Sharp(-skull * .5, -crown * .46),
            (-skull * .72, -crown * .6), (-skull * .84, -40)), hair, () =>
        {
            for (int i = -2; i < 3; i++)
                Line(hairColour.Darker(.42).Fade(.7), 4, (i * 24 + 20, -crown - 10), (i * 30, -crown * .9), (i * 34 - 10, -crown * .68));
            Line(hairColour.Lighter(.5).Fade(.6), 10, (-skull * .6, -crown * .84), (0, -crown * 1.04), (skull * .4, -crown * 1.0));
        }, thickness: 70);
    }

    void Crest()
    {
        // Breadth is in fixed units and only height follows the crown, so the crest is equally
        // broad on every race.
        Part(Smooth(Sharp(-30, -crown * .62), Sharp(-66, -crown - 24), (-34, -crown - 20), Sharp(-30, -crown - 72), (2, -crown - 40),
            Sharp(26, -crown - 84), (34, -crown - 34), Sharp(72, -crown - 48), (50, -crown - 4), Sharp(26, -crown * .72),
            (0, -crown * .8)), hair, () =>
        {
            for (int i = -1; i < 3; i++)
                Line(hairColour.Darker(.42).Fade(.7), 4, (i * 14, -crown * .78), (i * 22, -crown - 40));
        }, thickness: 70);
    }

    void ShoulderLength()
    {
        // Serves two hairdos, with Curtains or SweptAside in front, so a change here shows in
        // both.
        Part(Smooth((0, -crown - 14), (skull + 20, -60), (skull + 28, 30), Sharp(skull + 44, 128), (skull - 6, 110), (-skull + 6, 110),
            Sharp(-skull - 44, 128), (-skull - 28, 30), (-skull - 20, -60)), hair, () =>
        {
            Strands(-skull - 10, 10, -skull - 20, 110, 2, -6, 14);
            Strands(skull + 10, 10, skull + 20, 110, 2, 6, 14);
        });
    }

    /// <summary>
    /// The sharp knot near the middle is the parting, from which both halves fall to the same
    /// height.
    /// </summary>
    void Curtains() => Cap((skull * .6, -crown * .5), Sharp(4, -crown * .88), (-skull * .6, -crown * .5));

    void Whiskers()
    {
        // Nothing is drawn behind the head for this style either, so orcs and goblins with it are
        // bald. Others get hair at the sides only, from the cheek up to .76 of the crown.
        if (race != Race.Orc && race != Race.Goblin)
            foreach (int side in NearAndFar)
                Part(Tufts(Smooth(Sharp(side * (cheek - 3), 20), (side * (cheek + 9), -8), (side * (skull + 17), -40), (side * (skull + 4), -crown * .62),
                    Sharp(side * skull * .74, -crown * .76), (side * skull * .84, -crown * .5), (side * (skull - 9), -26)), 22, 10, .8), hair, thickness: 40);
    }

    void Topknot()
    {
        // The root starts 8 below the crown, so that what is painted over it later hides where the
        // knot begins.
        Part(Tube((10, -crown + 8, 16), (16, -crown - 34, 26), (54, -crown - 48, 20), (84, -crown - 10, 3)), hair,
            () => Strands(10, -crown - 4, 60, -crown - 40, 2, 0, 9));
    }

    void CombedBack() => Cap((skull * .6, -crown * .68), (0, -crown * .78), (-skull * .6, -crown * .68));

    void ShortCurls()
    {
        Part(Scallops(Smooth((-skull - 10, -24), (-skull - 6, -crown * .75), (-skull * .4, -crown - 16), (skull * .4, -crown - 16),
            (skull + 6, -crown * .75), (skull + 10, -24), (skull * .7, -crown * .52), (0, -crown * .64), (-skull * .7, -crown * .52)), 34,
            13), hair, () =>
        {
            for (int i = 0; i < 8; i++)
            {
                double x = -skull * .7 + i * skull * .2;
                // The same arch as in ThickCurls with eight curls: from .76 of the crown to about
                // .96 and back, as i * .44 ends at 3.08.
                double y = -crown * (.76 + .2 * Math.Sin(i * .44));
                Line(hairColour.Darker(.42).Fade(.7), 5, (x - 9, y), (x, y + 9), (x + 10, y - 3));
            }
        }, thickness: 60);
    }

    void BowlCut() => Cap((skull * .86, -crown * .36), (skull * .3, -crown * .4), (-skull * .3, -crown * .4), (-skull * .86, -crown * .36));

    /// <summary>
    /// Here the sharp knot lies lower than its neighbours, .6 against .86 of the crown, so it
    /// points down into the forehead instead of opening a parting.
    /// </summary>
    void WidowsPeak() =>
        Cap((skull * .8, -crown * .66), (skull * .4, -crown * .86), Sharp(0, -crown * .6), (-skull * .4, -crown * .86),
            (-skull * .8, -crown * .66));

    void SweptAside() => Cap((skull * .4, -crown * .72), (-skull * .2, -crown * .56), Sharp(-skull * .9, -crown * .16), (-skull * .86, -crown * .34));

    /// <summary>
    /// A thin band over the top without a cap, broken into tufts; the sides of the head stay bare.
    /// </summary>
    void Tufted() =>
        Part(Tufts(Smooth((-skull * .9, -crown * .62), (-skull * .4, -crown - 8), (skull * .4, -crown - 8), (skull * .9, -crown * .62),
            (skull * .4, -crown * .84), (-skull * .4, -crown * .84)), 34, 30, .25), hair, thickness: 60);

    // ---- horns, and what many styles are made of

    /// <param name="underHair">The hair is another layer on top: the roots end where any fringe covers them.</param>
    public void Horns(bool underHair = false)
    {
        if (race == Race.Demon)
        {
            // The number wraps, so 5 gives the same horns as 1. The same Extra also chooses an
            // ornament in HeadMarks.
            int kind = face.Extra % 4;
            foreach (int side in FarAndNear)
            {
                // The right horn is drawn at .94 of the size. Multiplying the width by side
                // mirrors the left one, so the shapes below are written for the right side only.
                double distance = (side > 0 ? .94 : 1) * (underHair ? .9 : 1);
                // Under hair the roots sit higher as well: with a crown of 100, at 86 instead of
                // 74 above the middle.
                At(side * skull * .56 + turned * .5, -crown * (underHair ? .86 : .74), 0, side * distance, distance, () =>
                {
                    // A colour set on the face wins; otherwise even skin numbers get dark horns
                    // and odd ones pale.
                    Material material = face.HornColour ?? Hex(face.Skin % 2 == 0 ? 0x4A3A3Eu : 0xD8C49Au);
                    var horn = kind switch
                    {
                        0 => Tube((-6, 12, 21), (16, -40, 18), (60, -66, 11), (96, -112, 1)),
                        1 => Tube((-4, 12, 22), (44, -18, 20), (84, -4, 16), (90, 40, 9), (66, 52, 1)),
                        2 => Tube((-8, 14, 18), (-4, -40, 14), (8, -84, 8), (2, -124, 1)),
                        _ => Tube((-8, 14, 20), (24, -30, 17), (20, -78, 11), (-10, -108, 1)),
                    };
                    // Keeps only what lies above 2 in the horn's own measure. All four kinds start
                    // at 12 or 14, so the round root is cut off flat.
                    if (underHair) horn &= Polygon((-200, -200), (200, -200), (200, 2), (-200, 2));
                    Part(horn, material, () =>
                    {
                        // One set of rings serves all four kinds. The strokes are about 100 wide,
                        // broader than the horns, and rely on Part to keep them within the shape.
                        for (int i = 0; i < 6; i++)
                            Line(Hex(0x1E1418).Fade(.5), 4, (-40 + i * 4, -i * 20 + 6), (0 + i * 8, -i * 18 + 16), (60 + i * 8, -i * 20 + 6));
                    });
                });
            }
        }
    }

    void Strands(double x0, double y0, double x1, double y1, int count, double bend, double spread)
    {
        for (int i = 0; i < count; i++)
        {
            // Centres the strands on the given line: three with a spread of 16 lie at -16, 0 and
            // 16, two with 14 at -7 and 7. Roots get half the offset, so the strands fan out
            // towards their ends.
            double offset = (i - (count - 1) / 2.0) * spread;
            Line(hairColour.Darker(.42).Fade(.7), 4, (x0 + offset * .5, y0), (x0 + (x1 - x0) * .5 + offset + bend, (y0 + y1) / 2), (x1 + offset, y1));
        }
    }

    /// <summary>
    /// Fringe knots must run from right to left: the fixed part climbs from the left ear over the
    /// top and comes down on the right, and the fringe leads back across the forehead.
    /// </summary>
    void Cap(params Knot[] fringe)
    {
        var outline = new List<Knot> { Sharp(-skull - 2, 2), (-skull - thickness, -38), (-skull * .82 - thickness, -crown * .8),
            (-skull * .3, -crown - thickness - 5), (skull * .3, -crown - thickness - 5), (skull * .82 + thickness, -crown * .8),
            (skull + thickness, -38), Sharp(skull + 2, 2), (skull * .86, -34) };
        outline.AddRange(fringe);
        // Mirrors the last fixed knot on the right and closes the hair at the left temple, so it
        // has to follow the fringe.
        outline.Add((-skull * .86, -34));
        Part(Smooth(outline.ToArray()), hair, () =>
        {
            Line(hairColour.Lighter(.5).Fade(.6), 13, (-skull * .7, -crown * .62), (-skull * .3, -crown * .95), (skull * .25, -crown * 1.0));
            // Six strands spread from the top and stop 8 above the hairline, whatever the fringe;
            // a fringe that opens higher leaves them less room.
            for (int i = -2; i < 4; i++)
                Line(hairColour.Darker(.42).Fade(.6), 4, (i * 14 - 10, -crown - 6), (i * 26 - 8, -crown * .82), (i * 36 - 4, hairline - 8));
        }, thickness: 80);
    }
}
