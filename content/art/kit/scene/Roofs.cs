/*
 * Covers a roof Surface on which u runs across and v climbs from the eaves at 0 to the ridge at 1.
 * Shingles and Thatch tint the colour, paint a base over the whole region and lay rows from the
 * eaves upward, so that each row laps over the one below; Weather then adds snow and light. Their
 * irregularities are seeded from face.Seed. VergeBoards follows the edge of a House instead and
 * gets no wash.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>Roof coverings. Each ends with one wash of light over the whole roof, and in winter with snow.</summary>
public static class Roofs
{
    /// <summary>Tiles with round lower edges, the bottom row first.</summary>
    public static void Shingles(this Pen pen, Surface face, SKColor colour, int rows, int columns, double ink = 5.5)
    {
        // A tile reaches 1.3 row heights up, so the next row, painted later, covers its end: with
        // ten rows, row 3 spans about v .30 to .43 and row 4 starts near .40. Curve is the share
        // of a row height taken by the round foot.
        const double Overlap = 1.3, Curve = .42;
        colour = face.Tint(colour);
        var roof = face.Region(0, 0, 1, 1, 1, 6);
        pen.Ink(roof, ink);
        pen.Fill(roof, colour.Shade());
        double height = 1.0 / rows;
        ReadOnlySpan<SKColor> tones = [colour.Times(.90), colour, colour.Light(.55), colour.Mix(Hex(0x7C8A4A), .30)];
        for (int row = 0; row < rows; row++)
        {
            // Tiles are gathered by tone, so a row needs at most four fills. The builders are new
            // for each row because rows must be painted in turn to overlap.
            SKPathBuilder[] tiles = [new(), new(), new(), new()];
            var edges = new SKPathBuilder();
            double shift = row % 2 * .5;
            // The step beyond columns completes the shifted rows: with 8 columns an odd row starts
            // with a half tile, 0 to .0625, and ends with another, .9375 to 1. In even rows the
            // extra tile has no width and is skipped.
            for (int i = 0; i <= columns; i++)
            {
                double left = Math.Max(0, (i - shift) / columns);
                double right = Math.Min(1, (i + 1 - shift) / columns);
                if (right - left < .15 / columns) continue;
                double foot = row * height - (row == 0 ? .012 : .004) + Dice.SwingAt(face.Seed + row * 17, i) * height * .10;
                double bend = foot + height * Curve;
                double top = Math.Min(1, (row + Overlap) * height);
                double chance = Dice.At(face.Seed + row * 29, i + 3);
                var topLeft = face[left, top];
                var bendLeft = face[left, bend];
                var middle = face[(left + right) / 2, foot];
                var bendRight = face[right, bend];
                var cornerLeft = face[left + .002, foot];
                var cornerRight = face[right - .002, foot];
                // The cuts give slices of 30, 44, 21 and 5 percent: a chance of .80 picks
                // tones[2].
                var tile = tiles[chance < .30 ? 0 : chance < .74 ? 1 : chance < .95 ? 2 : 3];
                tile.MoveTo(topLeft);
                tile.LineTo(bendLeft);
                tile.QuadTo(cornerLeft, middle);
                tile.QuadTo(cornerRight, bendRight);
                tile.LineTo(face[right, top]);
                tile.Close();
                // Only the left side and the foot are traced, as the next tile draws the shared
                // side. The line starts at about 1.3 - .35 * .88 = .99 row heights, where the next
                // row begins.
                edges.MoveTo(topLeft.Toward(bendLeft, .35));
                edges.LineTo(bendLeft);
                edges.QuadTo(cornerLeft, middle);
                edges.QuadTo(cornerRight, bendRight);
            }
            for (int i = 0; i < tiles.Length; i++)
            {
                using var path = tiles[i].Detach();
                if (!path.IsEmpty) pen.Fill(path, tones[i]);
            }
            using var outline = edges.Detach();
            pen.Stroke(outline, 2.6, Ink.Mix(colour, .22).Fade(.82));
        }
        pen.Weather(face, roof);
    }

    public static void Thatch(this Pen pen, Surface face, SKColor colour, int rows = 4)
    {
        const int Teeth = 16, Straws = 26;
        colour = face.Tint(colour);
        var roof = face.Region(0, 0, 1, 1, 3, 16);
        pen.Ink(roof, 5.5);
        pen.Fill(roof, colour);
        // One dice serves all rows, so an extra draw changes the straws that follow.
        var dice = new Dice(face.Seed + 9);
        for (int row = 0; row < rows; row++)
        {
            double foot = row / (double)rows;
            var corners = new List<Corner>();
            for (int i = 0; i <= Teeth; i++)
            {
                // Even points hang down and odd ones rise, which makes the foot ragged; the limit
                // keeps the lowest row within .03 below the eaves.
                var point = face[i / (double)Teeth, Math.Max(-.03, foot + (i % 2 == 0 ? -.035 : .03) + .02 * Dice.SwingAt(face.Seed + row, i))];
                corners.Add((point.X, point.Y, 0, 3));
            }
            for (int i = 4; i >= 0; i--) corners.Add(face[i / 4.0, Math.Min(1, foot + 1.15 / rows)]);
            var layer = Polygon(face.Seed + row, 1, [.. corners]);
            pen.Stroke(layer, 5, colour.Shade(1.4).Fade(.8));
            // Higher rows are lighter: with four rows the share of light grows from 0 to .75 * .7
            // = .525.
            pen.Fill(layer, colour.Mix(colour.Light(), foot * .7));
            for (int i = 0; i < Straws; i++)
            {
                double u = dice.Between(.02, .98);
                double v = foot + dice.Between(.01, .8) / rows;
                var from = face[u, v];
                var to = face[u + dice.Swing(.004), Math.Min(.99, v + dice.Between(.25, .6) / rows)];
                pen.Fill(Brush(3.4, from, ((from.X + to.X) / 2 + 1, (from.Y + to.Y) / 2), to), (dice.Chance(.5) ? colour.Light(1.3) : colour.Shade(.9)).Fade(.7));
            }
        }
        pen.Weather(face, roof);
    }

    /// <summary>The boards along the roof's edge.</summary>
    public static void VergeBoards(this Pen pen, House house, SKColor colour, double width = 17)
    {
        ReadOnlySpan<int> sides = house.IsGabled ? [1, -1] : [1];
        foreach (int side in sides)
        {
            const int Steps = 6;
            var points = new Knot[Steps + 1];
            for (int i = 0; i <= Steps; i++)
            {
                var point = house.RoofEdge(side, i / (double)Steps);
                points[i] = (point.X, point.Y + width * .25);
            }
            pen.Cel(Strip(width * (house.IsGabled ? 1.15 : 1), width, points), side < 0 ? colour : colour.Shade(.45), 4.4, 5, false);
        }
    }

    static void Weather(this Pen pen, Surface face, Shape roof)
    {
        // Snow comes first so that the wash of light tints it too.
        if (pen.Light.HasSnow) pen.SnowBlanket(face, roof);
        pen.Gradient(roof, face[0, 1], face[.8, 0], Warm.Fade(.34), Warm.Fade(.06), Hex(0x35204F).Fade(.40));
    }

    /// <summary>The upper part of a roof carries a thick wavy blanket.</summary>
    static void SnowBlanket(this Pen pen, Surface face, Shape roof)
    {
        // Each sheet starts higher than the one before and leaves darker rims, .025 and .045 wide,
        // below the white. All share one seed, so their waves run parallel. They overshoot the
        // ridge, hence the clip.
        pen.Clip(roof, () =>
        {
            pen.Fill(Sheet(-.055), Hex(0x5B6E92).Fade(.55));
            pen.Fill(Sheet(-.03), Hex(0xB4C9E6));
            pen.Fill(Sheet(.015), Hex(0xF7FAFF));
        });

        SKPath Sheet(double rise)
        {
            const int Waves = 11;
            Span<SKPoint> edge = stackalloc SKPoint[Waves + 1];
            for (int i = 0; i <= Waves; i++)
                edge[i] = face[i / (double)Waves, Math.Clamp(.34 + rise + (i % 2 == 0 ? -.06 : .07) + .09 * Dice.SwingAt(face.Seed, i), 0, 1)];
            var path = new SKPathBuilder();
            path.MoveTo(face[0, 1.02]);
            path.LineTo(edge[0]);
            // Edge points serve as control points and each curve ends halfway to the next, so the
            // wave has no kinks. The last curve stops short of the final point, which the line
            // below reaches.
            for (int i = 1; i <= Waves; i++) path.QuadTo(edge[i - 1], edge[i - 1].Toward(edge[i], .5));
            path.LineTo(edge[Waves]);
            for (int i = 8; i >= 0; i--) path.LineTo(face[i / 8.0, 1.02]);
            path.Close();
            return path.Detach();
        }
    }
}
