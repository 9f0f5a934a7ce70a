/*
 * Draws the emblem of an element as a single shape that grows upwards from a given point.
 * ElementShape picks the base colour from ElementColours, moves, turns and mirrors the space once
 * through At, and then draws one outline per element with its inner details. Coordinates are
 * multiples of length, so an emblem keeps its proportions at any size, apart from its lines, which
 * follow InkWidth.
 */
namespace KestroGames.Content;

partial class Creature
{
    public void ElementShape(Element element, double x, double y, double length, double rot, int side = 1, bool back = false)
    {
        // The lookup comes before the switch, so a value beyond the five colours throws here and
        // never reaches the default branch.
        var colour = Hex(ElementColours[(int)element]);
        // From here on (0, 0) is the root and negative y leads to the tip. A side of -1 mirrors
        // the drawing: the tip of Shadow, at .42 of the length to the right, moves as far to the
        // left.
        At(x, y, rot, side, 1, () =>
        {
            switch (element)
            {
                case Element.Shadow:
                    Part(Smooth(Sharp(-length * .24, length * .1), (-length * .3, -length * .34), (-length * .06, -length * .74),
                        Sharp(length * .42, -length * 1.0), (length * .2, -length * .66), (length * .26, -length * .4), (length * .28, -length * .1),
                        Sharp(length * .2, length * .1)), colour.Darker(.18), () => Glow(0, 0, length * .6, colour.Darker(.5).Fade(.7)));
                    break;
                case Element.Light:
                    Part(Smooth(Sharp(-length * .2, length * .1), (-length * .26, -length * .4), Sharp(0, -length * 1.05),
                        (length * .26, -length * .4), Sharp(length * .2, length * .1)), new Material(colour), () =>
                    {
                        Fill(Smooth(Sharp(-length * .06, length * .1), Sharp(0, -length * .9), Sharp(length * .06, length * .1)),
                            Hex(0xFFF8E0).Fade(.9));
                    });
                    break;
                case Element.Earth:
                    Part(Smooth(Sharp(0, length * .12), (-length * .32, -length * .24), (-length * .26, -length * .66),
                        Sharp(length * .04, -length * 1.05), (length * .32, -length * .6), (length * .28, -length * .2)), colour, () =>
                    {
                        // The midrib comes first and the side veins branch from it. They start .24
                        // apart but end only .22 apart, so they flatten towards the tip: the rise
                        // is .16, then .14, then .12 of the length.
                        Line(colour.Darker(.45), InkWidth, (0, length * .1), (0, -length * .5), (length * .03, -length * .96));
                        for (int i = 0; i < 3; i++)
                            foreach (int half in NearAndFar)
                                Line(colour.Darker(.42).Fade(.8), InkWidth * .7, (0, -length * (.14 + i * .24)),
                                    (half * length * .24, -length * (.3 + i * .22)));
                    });
                    break;
                case Element.Fire:
                    // The flame's body takes its orange from here, not from colour. Two paler
                    // flames follow from the outside in, with tips at 1.08, .8 and .46 of the
                    // length; in another order the larger would bury the smaller.
                    Part(Smooth(Sharp(-length * .22, length * .1), (-length * .36, -length * .3), Sharp(-length * .3, -length * .7),
                        (-length * .08, -length * .56), Sharp(length * .1, -length * 1.08), (length * .24, -length * .62),
                        Sharp(length * .38, -length * .74), (length * .34, -length * .24), Sharp(length * .2, length * .1)), Hex(0xF06A20), () =>
                    {
                        Fill(Smooth((-length * .2, length * .2), (-length * .2, -length * .3), Sharp(length * .04, -length * .8),
                            (length * .2, -length * .3), (length * .18, length * .2)), Hex(0xFFC030));
                        Fill(Smooth((-length * .1, length * .2), (-length * .1, -length * .14), Sharp(0, -length * .46), (length * .1, -length * .14),
                            (length * .1, length * .2)), Hex(0xFFF4B0));
                    });
                    break;
                default:
                    Part(Smooth(Sharp(-length * .2, length * .12), (-length * .36, -length * .3), Sharp(-length * .34, -length * .86),
                        (-length * .1, -length * .7), Sharp(length * .06, -length * 1.02), (length * .2, -length * .66),
                        Sharp(length * .42, -length * .66), (length * .36, -length * .2), Sharp(length * .2, length * .12)), colour.Darker(.08), () =>
                    {
                        // Each ripple leaves the root at .3 of its offset and ends at .9, so they
                        // fan out: with length 100, .34 runs from x 10.2 to 30.6.
                        foreach (double ripple in new[] { -.28, .04, .34 })
                            Line(Hex(0x2A7AA8), InkWidth * .8, (ripple * length * .3, length * .06), (ripple * length * .9, -length * .62));
                    });
                    break;
            }
        });
    }
}
