/*
 * Turns a smooth outline into a furry, curly or spiky one. Tufts and lobes walk once around the
 * outline, cut it into uneven stretches and replace each by an outward bump, giving back a new
 * shape with the old thickness. Spikes instead leave the shape alone and draw separate parts on
 * the side that faces the wanted way. The random numbers come from the figure's running dice
 * stream, so an additional draw shifts the wobble of whatever is drawn later.
 */
namespace KestroGames.Content;

/// <summary>Edges that grow on an outline: fur, flames, curls, spikes.</summary>
partial class Figure
{
    /// <summary>Uneven pointed tufts: fur and hair hang down (lean above 0), flames and grass rise (below 0).</summary>
    /// <param name="length">Distance between tufts.</param>
    /// <param name="where">Scales the height at a place; nothing grows at 0.</param>
    /// <param name="clumped">Tall and flat stretches take turns.</param>
    public Shape Tufts(Shape shape, double length, double height, double lean = .4, Func<double, double, double>? where = null, bool clumped = false)
    {
        const double Flattest = 5;
        using var walk = new SKPathMeasure(shape.Path, false, 1);
        // The sign that makes the normals below point outward, whichever way the path runs.
        double side = Shape.Winding(walk);
        double phase = Dice.Next() * 6;
        float[] cuts = Cut(walk.Length, length, .22);
        var path = new SKPathBuilder();
        path.MoveTo(walk.GetPosition(0));
        Knot last = walk.GetPosition(0);
        for (int i = 1; i < cuts.Length; i++)
        {
            // The last stretch ends at position 0, so the outline meets its start exactly.
            Knot next = walk.GetPosition(i == cuts.Length - 1 ? 0 : cuts[i]);
            walk.GetPositionAndTangent((cuts[i - 1] + cuts[i]) / 2, out var middle, out var tangent);
            double share = where?.Invoke(middle.X, middle.Y) ?? 1;
            if (clumped) share *= Math.Clamp(.5 + 1.25 * Math.Sin(i * 1.05 + phase), .04, 1.25);
            // The dice are thrown before the height is tested, so bare stretches use up as many
            // numbers as hairy ones, and changing "where" does not disturb later details.
            double tall = height * share * (clumped ? 1 : 1 + .42 * Math.Sin(i * 2.4 + phase)) * Dice.Between(.8, 1.2);
            if (tall < Flattest)
            {
                // Too low for a tuft: follow the old outline in four short lines, which keeps its
                // curve.
                for (int step = 1; step < 5; step++) path.LineTo(walk.GetPosition(cuts[i - 1] + (cuts[i] - cuts[i - 1]) * step / 4));
                if (i == cuts.Length - 1) path.LineTo(next);
            }
            else
            {
                Knot outward = new(tangent.Y * side, -tangent.X * side);
                // Pushes the tip along the outline, with the sign chosen so that a positive lean
                // goes down on both flanks. Where the outline runs level only .15 of it is left. A
                // tuft 20 tall with lean .4 on an upright edge shifts by 10.
                double bend = lean * tall * 1.25 * Math.Min(1, Math.Abs(tangent.Y) * 1.6 + .15) * (tangent.Y >= 0 ? 1 : -1);
                var tip = new Knot(middle.X, middle.Y) + outward * tall + new Knot(tangent.X, tangent.Y) * bend;
                // One side bulges outward and the other stays nearly straight, so the tuft looks
                // curved.
                path.QuadTo(last + (tip - last) * .45 + outward * (tall * .30), tip);
                path.QuadTo(next + (tip - next) * .4 + outward * (tall * .02), next);
            }
            last = next;
        }
        path.Close();
        return new Shape(path.Detach(), shape.Thickness);
    }

    /// <summary>Round lobes: curls, wool, foliage, foam.</summary>
    public Shape Scallops(Shape shape, double length, double height)
    {
        using var walk = new SKPathMeasure(shape.Path, false);
        double side = Shape.Winding(walk);
        float[] cuts = Cut(walk.Length, length, .25);
        double even = walk.Length / (cuts.Length - 1);
        var path = new SKPathBuilder();
        path.MoveTo(walk.GetPosition(0));
        for (int i = 1; i < cuts.Length; i++)
        {
            walk.GetPositionAndTangent(cuts[i - 1], out var from, out var leaving);
            walk.GetPositionAndTangent(Math.Min(cuts[i], walk.Length - .1f), out var to, out var arriving);
            // Height follows the stretch's share of the average, so wide lobes are also tall ones.
            // A cubic reaches only three quarters of the way to its control points, so 1.5 gives
            // about 1.1 times the height.
            double tall = height * 1.5 * Dice.Between(.8, 1.2) * (cuts[i] - cuts[i - 1]) / even;
            // The control points lie a quarter of the height beyond both ends, so each lobe swells
            // wider than its base.
            path.CubicTo(Lobe(from, leaving, -.25), Lobe(to, arriving, .25), walk.GetPosition(i == cuts.Length - 1 ? 0 : cuts[i]));

            SKPoint Lobe(Knot point, Knot way, double along) =>
                point + new Knot(way.Y * side, -way.X * side) * tall + way * (tall * along);
        }
        path.Close();
        return new Shape(path.Detach(), shape.Thickness);
    }

    /// <summary>Spikes on the part of an outline that faces between two angles (-90 is up).</summary>
    public void Spikes(Shape shape, double fromAngle, double toAngle, int count, double width, double height, Material material, double lean = 0)
    {
        const int Samples = 160;
        // Samples are sorted by angle, and angles do not wrap, so fromAngle must not exceed
        // toAngle.
        var places = Enumerable.Range(0, Samples).Select(i => shape.At(i / (double)Samples))
            .Where(place => place.Angle >= fromAngle && place.Angle <= toAngle).OrderBy(place => place.Angle).ToList();
        for (int i = 0; i < count && places.Count > 0; i++)
        {
            // Spreads the spikes evenly over the samples found: 40 samples and 4 spikes give 5,
            // 15, 25 and 35. With fewer samples than spikes some share a place; with none the loop
            // does not run.
            var (x, y, angle) = places[Math.Min(places.Count - 1, (int)((i + .5) * places.Count / count))];
            // The middle spikes are largest: three get .85, 1 and .85.
            double size = .7 + .3 * Math.Sin(Math.PI * (i + .5) / count);
            // A spike is drawn pointing up, which is -90, so 90 is added to turn it outward. Its
            // base starts below the origin and sinks into the shape.
            At(x, y, angle + 90, size, size, () => Part(Smooth(Sharp(-width, height * .25), (-width * .5 + lean * .3, -height * .45), Sharp(lean, -height),
                (width * .6 + lean * .3, -height * .4), Sharp(width, height * .25)), material, cast: .3));
        }
    }

    /// <summary>Uneven stretches of about the given length, from 0 to the whole.</summary>
    float[] Cut(float whole, double length, double uneven)
    {
        int count = Math.Max(6, (int)(whole / length));
        float[] cuts = new float[count + 1];
        // Both ends stay exact. The unevenness must stay below .5 or neighbours could swap places;
        // at .22, cut 3 of 10 on a length of 100 falls between 27.8 and 32.2.
        for (int i = 0; i <= count; i++) cuts[i] = (float)(whole * (i + (i == 0 || i == count ? 0 : Dice.Swing(uneven))) / count);
        return cuts;
    }
}
