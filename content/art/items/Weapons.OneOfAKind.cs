/*
 * Looks up a picture number and returns the method that paints that particular weapon, without
 * calling it, or null when the number has no drawing of its own. The six drawings use fixed
 * shapes, coloured mostly from Style, and none of them tests IsSpecial. Two stand on the shared
 * haft, two borrow the sword's Base line and grip, and the spoon and the anchor bring their own
 * handles. Parts are painted from back to front.
 */
namespace KestroGames.Content;

partial class Weapons
{
    /// <summary>The warrior's weapons that are drawn after their names, by their picture's number.</summary>
    public Action? OneOfAKind(int number) => number switch
    {
        17 => CrescentChopper,
        22 => Spoon,
        25 => ToothedBlade,
        28 => BroadLeaf,
        29 => ButterflyAxe,
        30 => AnchorOnChain,
        _ => null,
    };

    void CrescentChopper()
    {
        Haft();
        // The cut sits 50 higher than the outer oval and passes its top, so the horns point up. At
        // x 0 the metal is left from y -194 to -124, which is 70 deep, and the haft's end shows
        // above it.
        var moon = Oval(0, -236, 124, 112) - Oval(0, -286, 98, 92);
        Part(moon, Metal(Style.Metal), () => Uncovered(moon, 0, 14, Hex(Style.Metal).Lighter(.7).Fade(.9)), thickness: 70);
        Part(Slab(6, (-24, -150), (24, -150), (17, -84), (-17, -84)), Metal(Style.Trim));
        Jewel(0, -158, 16, Style.Gem);
    }

    void Spoon()
    {
        var wood = Dyed(0xD8A468).Lighter(.15);
        // Handle and bowl are joined into one shape first, so no ink line runs between them.
        Part(Tube((0, 96, 19), (0, 20, 14), (0, -150, 13)) + Oval(0, -214, 72, 98), wood, () => Line(wood.Darker(.3), 4, (2, 60), (-2, -30), (2, -110)), thickness: 60);
        // The hollow, then its contents, are laid flat on the bowl with no cast.
        Part(Oval(0, -218, 52, 76), wood.Darker(.24), ink: 3, cast: 0);
        Part(Smooth((-44, -200), (-10, -212), (44, -204), (30, -158), (0, -144), (-30, -160)), Shiny(Hex(Style.Accent).Lighter(.15), .8), ink: 3, cast: 0);
        Fill(Oval(0, 92, 7), Tone.Ink);
    }

    void ToothedBlade()
    {
        for (int i = 0; i < 5; i++)
        {
            // Teeth climb from y -84 to -268 while reach grows from 78 to 98, so the upper ones
            // stick out further. The tips lie 24 below y and point slightly down.
            double y = -84 - i * 46, reach = 78 + i * 5;
            // The fourth tooth from the bottom is gold.
            Part(Smooth(Sharp(-20, y + 20), (-54, y + 16), Sharp(-reach - 8, y + 24), (-60, y - 12), Sharp(-20, y - 20)), i == 3 ? Metal(Gold) : 0xFFF8E8, ink: 5, cast: .3);
        }
        // Painted after the teeth to cover their roots at x -20. The blade follows and covers this
        // strip's right side in turn, so the order of the three matters.
        Part(Scallops(Slab(14, (-40, -54), (-44, -296), (0, -296), (0, -54)), 46, 7), 0xE07A84, ink: 5, cast: .4);
        Part(Smooth(Sharp(-18, Base), (-20, -200), Sharp(-50, -312), (20, -316), (50, -250), (34, -120), Sharp(24, Base)), Metal(Style.Metal));
        Part(Oval(2, Base, 52, 17), Metal(Style.Trim));
        Grip(Base + 18, 62, 12, Style.Wrap);
        Part(Oval(0, 74, 17), Metal(Style.Trim));
    }

    void BroadLeaf()
    {
        var colour = Hex(0xE08A2E).Mix(Hex(Style.Metal), .25);
        // The left edge only, from bottom to top. Change a knot here and both sides of the leaf
        // follow.
        Knot[] half = [(-44, -58), Sharp(-92, -76), (-74, -116), Sharp(-118, -160), (-76, -184), Sharp(-90, -248), (-42, -256)];
        // The right edge is the left one reversed with X negated: Sharp(-118, -160) comes back as
        // Sharp(118, -160). Reversing makes it run down from the tip, so the outline closes as one
        // loop instead of crossing itself.
        Part(Smooth([Sharp(0, Base), .. half, Sharp(0, -340), .. half.Reverse().Select(knot => knot with { X = -knot.X })]), Metal(colour), () =>
        {
            Line(colour.Darker(.5), 9, (0, Base), (0, -170), (0, -316));
            foreach (int side in NearAndFar)
                foreach (var (from, x, y) in new[] { (-56, 72, -84), (-100, 94, -156), (-160, 72, -230) }) Line(colour.Darker(.45), 6, (0, from), (side * x, y));
        });
        Part(Tube((-48, Base + 22, 6), (-30, Base + 2, 10), (0, Base, 13), (30, Base + 2, 10), (48, Base + 22, 6)), Metal(Style.Trim));
        Grip(Base + 18, 62, 12, Style.Wrap);
        Jewel(0, 74, 17, Style.Gem);
    }

    void ButterflyAxe()
    {
        Haft();
        // For each side the lower wing comes first and the upper one overlaps it, then the feeler.
        foreach (int side in FarAndNear)
        {
            Part(Smooth(Sharp(0, -150), (side * 70, -140), (side * 108, -92), (side * 82, -46), (side * 36, -74)), Metal(Style.Metal),
                () => Fill(Oval(side * 68, -94, 18), Hex(Style.Accent)));
            Part(Smooth(Sharp(0, -176), (side * 56, -250), Sharp(side * 142, -278), (side * 146, -196), (side * 100, -142), Sharp(0, -140)), Metal(Style.Metal), () =>
            {
                Fill(Oval(side * 90, -206, 34), Hex(Style.Accent));
                Fill(Oval(side * 90, -206, 15), Hex(Style.Trim));
            });
            Part(Tube((0, -214, 5), (side * 14, -262, 5), (side * 40, -290, 9)), Metal(Style.Trim), ink: 4);
        }
        // Last, because the body hides where wings and feelers start, at x 0.
        Part(Oval(0, -158, 20, 66), Metal(Style.Trim));
    }

    void AnchorOnChain()
    {
        Grip(-70, 70, 15, Style.Wrap);
        foreach (int y in (ReadOnlySpan<int>)[-76, 78]) Part(Oval(0, y, 21, 15), Metal(Style.Trim));
        // Links are given by centre and turn, following a curve from the grip up and over to the
        // right. The last one reaches x 81, far enough to overlap the anchor's ring.
        foreach (var (x, y, turn) in new[] { (-2, -108, 90), (-8, -146, 76), (-4, -184, 112), (20, -212, 150), (56, -220, 6) })
            Part(Oval(x, y, 25, 15, turn) - Oval(x, y, 13, 5, turn), Metal(Style.Metal), ink: 4, cast: .3);
        // Inside this block 0, 0 is the centre of the ring, so the anchor hangs from the chain's
        // end. The turn of -36 swings its foot out to the right.
        At(92, -204, -36, .92, .92, () =>
        {
            Part(Tube((0, 16, 11), (0, 170, 13)), Metal(Style.Metal));
            Part(Smooth(Sharp(-88, 132), Sharp(-80, 78), Sharp(-42, 112), Sharp(-56, 118), (0, 156), Sharp(56, 118), Sharp(42, 112), Sharp(80, 78), Sharp(88, 132),
                Sharp(76, 130), (46, 170), Sharp(0, 196), (-46, 170), Sharp(-76, 130)), Metal(Style.Metal), thickness: 40);
            Part(Tube((-42, 48, 10), (42, 48, 10)), Metal(Style.Trim));
            Part(Oval(0, 0, 24) - Oval(0, 0, 11), Metal(Style.Trim));
        });
    }
}
