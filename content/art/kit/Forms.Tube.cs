/*
 * Turns a few beads into one closed outline by running a Catmull-Rom curve through their centres
 * and stepping off the radius to both sides. The left edge is gathered forwards and the right one
 * is reversed at the end, so the points go once around: start cap, left, end cap, right. At least
 * two beads are needed, since the loop works on pairs.
 */
namespace KestroGames.Content;

partial class Forms
{
    /// <summary>A round-ended tube through all points with a radius at each: limbs, horns, tails, branches.</summary>
    public static Shape Tube(params ReadOnlySpan<Bead> beads)
    {
        const int CapSteps = 8;
        int count = beads.Length;
        double thickest = 0;
        foreach (var bead in beads) thickest = Math.Max(thickest, bead.Radius);
        // Thicker tubes get finer steps. Four beads with a largest radius of 13 give 6, raised to
        // 12; with more than four beads 8 is enough.
        int steps = Math.Clamp((int)(thickest * .5), count > 4 ? 8 : 12, 28);
        int points = (count - 1) * steps + 1;
        var left = new List<SKPoint>(points + 2 * CapSteps);
        var right = new List<SKPoint>(points);
        Knot way = new(1, 0);
        for (int i = 0; i < count - 1; i++)
        {
            var from = Place(beads, i);
            var to = Place(beads, i + 1);
            // The curve needs a neighbour beyond each end, so one is made by mirroring the next
            // bead.
            var before = i == 0 ? from * 2 - to : Place(beads, i - 1);
            var after = i == count - 2 ? to * 2 - from : Place(beads, i + 2);
            var second = before * 2 - from * 5 + to * 4 - after;
            var third = from * 3 - before - to * 3 + after;
            // A segment's last point is the next one's first, so only the final segment includes
            // it.
            int last = i == count - 2 ? steps : steps - 1;
            for (int step = 0; step <= last; step++)
            {
                double t = step / (double)steps;
                var point = (from * 2 + (to - before) * t + second * (t * t) + third * (t * t * t)) * .5;
                var speed = ((to - before) + second * (2 * t) + third * (3 * t * t)) * .5;
                // Where the curve almost stands still it has no direction, so the previous one is
                // kept.
                if (speed.Length > .001) way = speed * (1 / speed.Length);
                // The radius eases in and out between beads, which avoids a kink in the edge at
                // each.
                double radius = beads[i].Radius + (beads[i + 1].Radius - beads[i].Radius) * (t * t * (3 - 2 * t));
                Knot across = new(-way.Y, way.X);
                // The start cap must go in before the first left point and the end cap after the
                // last. Ends with a radius of 1 or less get none and look pointed.
                if (i == 0 && step == 0 && radius > 1) Cap(point, across * -radius, way * -radius);
                left.Add(point + across * radius);
                right.Add(point - across * radius);
                if (i == count - 2 && step == steps && radius > 1) Cap(point, across * radius, way * radius);
            }
        }
        right.Reverse();
        left.AddRange(right);
        var path = new SKPathBuilder();
        path.AddPoly(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(left), true);
        return new Shape(path.Detach(), thickest * 2);

        void Cap(Knot middle, Knot side, Knot ahead)
        {
            // Leaves out both ends of the half circle, as the edges supply those points.
            for (int i = 1; i < CapSteps; i++)
            {
                double angle = i * Math.PI / CapSteps;
                left.Add(middle + side * Math.Cos(angle) + ahead * Math.Sin(angle));
            }
        }
    }

    static Knot Place(ReadOnlySpan<Bead> beads, int index) => new(beads[index].X, beads[index].Y);
}
