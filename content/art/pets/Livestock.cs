/*
 * Draws small animals as extension methods on Pen, around a local origin that Sized places, scales
 * and mirrors. The sheep's origin is the ground between its feet, the fish's the centre of its
 * body.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Animals that stand about in several places. They face left.</summary>
static class Livestock
{
    static readonly SKColor Wool = Hex(0xFFF8E8), Muzzle = Hex(0x54465A), Scales = Hex(0xF8B43A);

    public static void Sheep(this Pen pen, double x, double foot, double size, bool mirrored = false) => pen.Sized(x, foot, size, () =>
    {
        pen.GroundShadow(4, 0, 40, 8);
        foreach (int leg in (ReadOnlySpan<int>)[-14, 14]) pen.Cord(8, 4, Muzzle, (leg, -14), (leg, 0));
        // The wool goes over the legs, which start at -14, so their upper ends are hidden.
        pen.Cel(Puff(0, -28, 30, 20, 3, 10, .45), Wool, 2.6, 4);
        pen.Cel(Oval(-18, -36, 8, 4), Muzzle, 2, 0);
        pen.Cel(Blob(-31, -28, 10, 13), Muzzle, 2.4, 3);
        foreach (int eye in (ReadOnlySpan<int>)[-36, -28])
        {
            pen.Dot(eye, -32, 3.4, 3.8, Wool);
            pen.Dot(eye - .6, -31.4, 1.5, 1.7, Ink);
        }
    }, mirrored);

    public static void Fish(this Pen pen, double x, double y, bool mirrored = false) => pen.Sized(x, y, 1, () =>
    {
        // The tail starts at x 20, inside the body's radius of 34, so the body painted next hides
        // the joint.
        pen.Cel(Polygon(1, 0, (20, 0), (54, -20), (54, 20)), Scales.Shade(.4), 3);
        pen.Cel(Oval(0, 0, 34, 21), Scales, 3.4);
        pen.Dot(-17, -4, 4.4, 4.4, Ink);
    }, mirrored);
}
