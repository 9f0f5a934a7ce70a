/*
 * Draws a belt as a ring seen from the front: first the far half, then the near strap, then
 * whatever hangs on it. Draw is the way in. It stores the strap's colour in a field that the other
 * methods read, so they depend on Draw having run first. The item line selects one of three straps
 * and the number one of ten loads. Sag gives the height of the near strap, and the loads use it to
 * fasten things at the right place.
 */
namespace KestroGames.Content;

/// <summary>
/// A closed belt seen slightly from above. The class decides the strap: plated, a knotted sash, or stitched with a loose end. The picture's number
/// decides what it carries, which gives each of the ten its own outline.
/// </summary>
sealed class Belts(Figure figure) : ItemSketch(figure)
{
    const uint Bone = 0xF0E2C0, Rope = 0xD8B878, Linen = 0xF4EEE0;

    /// <summary>
    /// Set anew by each Draw and read by straps and loads alike, so one object can only work on one
    /// belt at a time.
    /// </summary>
    SKColor strap;

    Material Trim => Metal(Style.Trim);

    public void Draw(ItemLine line, int number)
    {
        // The order is part of the result: moving an entry gives existing numbers a different
        // load.
        Action[] loads = [Flasks, Shield, Pendants, Crescent, Fangs, Horns, RescueKit, Tassels, Apron, Braces];
        strap = Hex(line == ItemLine.Scout ? Dice.Pick("material", 0x8A5230u, 0x6A4A34u, 0xA87444u) : Style.Accent);
        Aura(0, 40, 220);
        // The far half of the ring, arched upwards. Its lower edge is at -18 in the middle and the
        // near strap starts at 24 or lower, which leaves the opening between them.
        Part(Smooth(Sharp(-170, -36), (-110, -76), (0, -90), (110, -76), Sharp(170, -36), Sharp(166, 20), (104, -6), (0, -18), (-104, -6), Sharp(-166, 20)), strap.Darker(.3),
            () => Stitch(x => x * x / 620 - 76));
        if (line == ItemLine.Mage) Sash();
        else if (line == ItemLine.Scout) Thong();
        else Plates();
        // Numbers count from 1 and wrap: 1 gives Flasks, 10 gives Braces, 11 gives Flasks again.
        // Adding the length first lets 0 wrap to Braces, but anything below -9 would give a
        // negative index and throw.
        loads[(number + loads.Length - 1) % loads.Length]();
    }

    // ---- straps

    /// <summary>The height of the strap's middle.</summary>
    static double Sag(double x) => 66 - x * x / 400;

    /// <summary>A seam along the strap, at the given heights.</summary>
    void Stitch(Func<double, double> height)
    {
        // Dashes of 13 with gaps of 13. The height is asked for at both ends, so each dash slopes
        // with the curve.
        for (int x = -160; x < 160; x += 26) Line(strap.Lighter(.5), 5, (x, height(x)), (x + 13, height(x + 13)));
    }

    /// <summary>
    /// The near strap's outline, half above and half below a middle line that agrees with Sag at
    /// the centre (66) and at the ends (about -8 at 172).
    /// </summary>
    Shape Front(double half) => Smooth(Sharp(-172, -8 - half), (-118, 42 - half), (0, 66 - half), (118, 42 - half), Sharp(172, -8 - half),
        Sharp(170, -8 + half), (114, 44 + half), (0, 66 + half), (-114, 44 + half), Sharp(-170, -8 + half));

    void Plates()
    {
        Part(Front(42), strap, () => Stitch(x => Sag(x) + 28));
        // The plates keep to the sides, because a buckle or shield will cover the middle. Dividing
        // by 9.0 rather than 9 keeps the fraction: at 152 the tilt is -16.9 and not -16.
        foreach (int x in (ReadOnlySpan<int>)[-152, -98, 98, 152])
            At(x, Sag(x), -x / 9.0, 1, 1, () => Part(Slab(8, (-19, -46), (19, -46), (19, 46), (-19, 46)), Metal(Style.Metal), () => Fill(Oval(0, 0, 7), Hex(Style.Trim)), cast: .4));
    }

    void Sash()
    {
        // Both loose ends start at x 150 and go in before the strap. The knot comes last and
        // covers the place where they meet.
        Part(Smooth(Sharp(150, 10), (206, 40), (216, 100), Sharp(244, 150), Sharp(186, 156), (166, 90)), strap.Darker(.12), () => Line(Hex(Style.Trim), 9, (176, 140), (240, 132)));
        Part(Smooth(Sharp(150, -6), (178, -76), (226, -74), (222, -24)), strap.Darker(.08));
        Part(Front(38), strap, () =>
        {
            // The folds change places on the way: at x 0 the first is lowest, at 80, while at x
            // 100 it is highest, at 34. That makes the cloth look twisted.
            for (int i = -1; i <= 1; i++) Line(strap.Darker(.4), 6, (-164, -8 + i * 16), (-90, 52 + i * 8), (0, 66 - i * 14), (100, 48 + i * 14), (160, -2 + i * 6));
        });
        Part(Oval(162, 0, 27, 31), strap.Lighter(.12));
    }

    void Thong()
    {
        Part(Front(32), strap, () =>
        {
            // Two rows, at 16 above and 24 below the middle, both inside the strap's half width of
            // 32.
            foreach (int edge in FarAndNear) Stitch(x => Sag(x) + 4 + edge * 20);
        });
        Part(Smooth(Sharp(-60, 38), (-140, 20), (-204, 44), Sharp(-232, 122), (-186, 92), (-140, 58), Sharp(-60, 76)), strap.Lighter(.14), () =>
        {
            foreach (var (x, y) in new[] { (-140, 39), (-172, 48), (-198, 72) }) Fill(Oval(x, y, 6), Tone.Ink);
        }, thickness: 38);
    }

    // ---- what they carry

    void Buckle(Shape plate)
    {
        Part(plate, Trim);
        // The sign is always centred at y 66, the height of Sag(0), so a plate passed in has to be
        // centred there too and leave room for a radius of 36.
        Sign(0, 66, 36);
    }

    void Square() => Buckle(Slab(14, (-54, 16), (54, 16), (54, 118), (-54, 118)));

    void Round() => Buckle(Oval(0, 66, 56, 54));

    /// <summary>
    /// The length counts from the strap's middle, not from the start of the cord 14 units lower, so
    /// it has to be more than 14.
    /// </summary>
    void Hang(double x, double length) => Part(Tube((x, Sag(x) + 14, 6), (x, Sag(x) + length, 6)), Hex(Style.Wrap), ink: 4, cast: .3);

    void Flasks()
    {
        foreach (var (x, colour) in new[] { (-112, Style.Gem), (108, 0xF0B030u) })
        {
            Hang(x, 60);
            // The liquid is wider than the glass, 54 against 48, so it touches both walls. Its top
            // at 158 leaves the upper part of the flask empty.
            Part(Tube((x, 96, 15), (x, 140, 15)) + Oval(x, 172, 48, 46), Crystal(0xCFE8EC), () => Fill(Oval(x, 196, 54, 38), Hex(colour)));
            Part(Slab(5, (x - 20, 78), (x + 20, 78), (x + 16, 102), (x - 16, 102)), 0xB98550, ink: 4);
        }
        Square();
    }

    void Shield()
    {
        Part(Smooth(Sharp(-112, -34), Sharp(-56, -4), Sharp(0, -58), Sharp(56, -4), Sharp(112, -34), (104, 90), (60, 156), Sharp(0, 190), (-60, 156), (-104, 90)), Trim);
        Part(Oval(0, 74, 72, 74), strap.Darker(.2), cast: .3);
        Sign(0, 72, 56);
    }

    void Pendants()
    {
        // Lengths grow towards the middle, which adds to the sag: the outer gems hang at about 90
        // and the central one at 182. Round then hides the central cord down to 120.
        foreach (var (x, length) in new[] { (-124, 62), (124, 62), (-68, 84), (68, 84), (0, 116) })
        {
            double y = Sag(x) + length;
            Hang(x, length);
            Part(Polygon((x, y - 12), (x + 24, y + 20), (x, y + 62), (x - 24, y + 20)), Crystal(Style.Gem), ink: 5, cast: .3);
        }
        Round();
    }

    void Crescent()
    {
        Hang(0, 110);
        // The hole sits higher than the disc and breaks through its top, leaving two horns and 48
        // units at the bottom (250 - 202).
        Part(Oval(0, 176, 92, 74) - Oval(0, 140, 76, 62), Metal(Style.Metal), thickness: 50);
        Square();
    }

    void Fangs()
    {
        // Outer fangs come first, so inner ones may overlap them. They swing out to 1.16 x and
        // back to 1.04 x, and lose length outwards: 150 at the centre would be 122 at 138.
        foreach (int x in (ReadOnlySpan<int>)[-138, 138, -88, 88, -32, 32])
            Part(Tube((x, Sag(x) + 26, 19), (x * 1.16, Sag(x) + 84, 15), (x * 1.04, Sag(x) + 150 - Math.Abs(x) * .2, 1)), Bone, ink: 5, cast: .4);
        Buckle(Polygon((0, -2), (70, 66), (0, 134), (-70, 66)));
    }

    void Horns()
    {
        Part(Tufts(Smooth((-96, 84), (0, 100), (96, 84), (66, 166), (0, 196), (-66, 166)), 28, 18), Dyed(0x9A7A5A));
        foreach (int side in FarAndNear) Part(Tube((side * 40, 56, 27), (side * 104, 22, 24), (side * 126, -60, 16), (side * 92, -156, 1)), Bone);
        Round();
    }

    void RescueKit()
    {
        // Taking 15 off both radii leaves a ring 15 wide. The three rings move 9 to the right and
        // tilt by 12, 0 and -12, like a loose coil.
        for (int loop = 0; loop < 3; loop++) Part(Oval(-104 + loop * 9, 136, 46, 74, 12 - loop * 12) - Oval(-104 + loop * 9, 136, 31, 59, 12 - loop * 12), Rope, ink: 4, cast: .3, thickness: 16);
        Part(Slab(20, (62, 56), (168, 36), (180, 172), (70, 190)), Linen);
        Part(Smooth(Sharp(58, 50), Sharp(172, 30), (170, 92), (120, 118), (66, 110)), strap.Darker(.1));
        Part(Oval(119, 106, 11), Trim, ink: 4);
        Square();
    }

    void Tassels()
    {
        foreach (int side in FarAndNear)
        {
            // Deliberately uneven: one tassel hangs at x 50, y 208, the other at x -38, y 164.
            double x = side * 44 + 6, y = 186 + side * 22;
            Part(Tube((side * 10, 100, 8), (side * 40, 140, 8), (x, y, 8)), Rope, ink: 4);
            Part(Smooth(Sharp(x - 12, y), Sharp(x + 12, y), Sharp(x + 32, y + 64), (x, y + 72), Sharp(x - 32, y + 64)), Style.Trim, () =>
            {
                for (int i = -1; i <= 1; i++) Line(Hex(Style.Trim).Darker(.4), 4, (x + i * 5, y + 12), (x + i * 16, y + 66));
            });
            Part(Oval(x, y, 17), Rope, ink: 4);
            Part(Oval(side * 82, 44, 52, 34, -side * 28) - Oval(side * 82, 44, 34, 17, -side * 28), Rope, ink: 4, thickness: 18);
        }
        Buckle(Polygon((0, 4), (62, 66), (0, 128), (-62, 66)));
    }

    void Apron()
    {
        // The middle flap comes last and lies on top. It is also the longest, ending at 234, while
        // those at 128 end near 167.
        foreach (int x in (ReadOnlySpan<int>)[-128, 128, -66, 66, 0])
        {
            double top = Sag(x) + 22;
            double foot = top + 146 - Math.Abs(x) * .2;
            Part(Smooth(Sharp(x - 30, top), Sharp(x + 30, top), Sharp(x * 1.1 + 32, foot - 26), Sharp(x * 1.1, foot), Sharp(x * 1.1 - 32, foot - 26)), strap.Darker(.16),
                () => Fill(Oval(x * 1.1, foot - 36, 10), Hex(Style.Trim)), cast: .5);
        }
        Square();
    }

    void Braces()
    {
        // Each brace rises to -186, then turns inwards and comes down again a little narrower, as
        // if passing over a shoulder.
        foreach (int side in FarAndNear)
            Part(Tube((side * 84, 44, 17), (side * 96, -80, 17), (side * 76, -186, 17), (side * 44, -176, 15), (side * 40, -92, 14)), strap.Lighter(.08), thickness: 34);
        foreach (int side in FarAndNear) Part(Oval(side * 84, 46, 21), Trim, ink: 5);
        Round();
    }
}
