/*
 * Turns the glyphs of an Alphabet into the bytes of a font file. Write goes once over the glyphs
 * in the order of their codes; a glyph's place in that order is its number in the outlines,
 * metrics, character map and kerning classes, so these must agree. The same pass gathers the
 * overall box and the largest counts, which the header tables report. Tables are filled by chained
 * calls on Table, then Assemble sets them behind a directory and adds the checksum of the whole
 * file last. Coordinates stay in thousandths of the em until Round scales them.
 */
using System.Numerics;
using System.Text;

namespace KestroGames.Content;

/// Writes a face as a TrueType font.
static class FontFile
{
    /// Font units per thousandth of the em.
    const int Scale = 2;
    /// <summary>
    /// With no line gap, a line is 950 + 250 = 1200 thousandths high, or 2400 units on an em of
    /// 2000.
    /// </summary>
    const int Ascent = 950, Descent = 250;

    /// <summary>
    /// Writes big-endian numbers. Calls return the table, so fields can be chained in file order,
    /// and Length serves as the offset of whatever comes next.
    /// </summary>
    sealed class Table : MemoryStream
    {
        public Table U8(int v)
        {
            WriteByte((byte)v);
            return this;
        }
        public Table U16(params ReadOnlySpan<int> all)
        {
            // Only the low 16 bits are kept, high byte first, so signed and unsigned fields go the
            // same way: -2 becomes FF FE.
            foreach (int v in all) U8(v >> 8).U8(v);
            return this;
        }
        public Table U32(params ReadOnlySpan<long> all)
        {
            foreach (long v in all) U16((int)(v >> 16), (int)v);
            return this;
        }
        public Table Text(string s)
        {
            Write(Encoding.ASCII.GetBytes(s));
            return this;
        }
        public Table Pad(int to)
        {
            while (Length % to != 0) U8(0);
            return this;
        }
    }

    public static byte[] Write(Alphabet face, string family, string style, float slant)
    {
        var glyphs = face.Glyphs.Values.ToList();
        var index = glyphs.Select((g, i) => (g, i)).ToDictionary(p => p.g, p => p.i);
        // Any slant but 0 also selects the cursive shape of a glyph that has one.
        bool bold = face.Weight.Class >= 600, italic = slant != 0;

        Table glyf = new(), loca = new(), hmtx = new();
        int points = 0, contours = 0, deepest = 0;
        var box = new Box();
        foreach (var g in glyphs)
        {
            // Taken before the glyph is written. A glyph with neither outline nor parts writes
            // nothing, so its offset equals the next one, which is how the format marks an empty
            // glyph.
            loca.U32(glyf.Length);
            var bounds = new Box();
            foreach (var p in Placed(g, italic))
                bounds.Add(Slanted(p, slant));
            if (g.Parts.Count > 0)
                Composite(glyf, g, index, bounds, slant);
            else if (g.Shape.Count > 0)
            {
                var outline = Shape(g, italic).Select(c => Points(c, slant)).ToList();
                Simple(glyf, outline, bounds);
                points = Math.Max(points, outline.Sum(c => c.Count));
                contours = Math.Max(contours, outline.Count);
            }
            glyf.Pad(4);
            // Despite its name this is the largest number of parts in one glyph; the nesting depth
            // in maxp is the fixed 2 at the end.
            deepest = Math.Max(deepest, g.Parts.Count);
            hmtx.U16(Round(g.Advance), bounds.Left);
            if (!bounds.Empty) box.Add(bounds);
        }
        // One offset more than there are glyphs, so that the last glyph has an end too.
        loca.U32(glyf.Length);

        // The third number is the checksum of the whole file, 0 until Assemble can work it out.
        // The 1 before the final 0 announces 32-bit offsets in loca.
        var head = new Table().U32(0x10000, 0x10000, 0, 0x5F0F3CF5).U16(0b1011, 1000 * Scale).U32(0, 3_800_000_000, 0, 3_800_000_000)
            .U16(box.Left, box.Low, box.Right, box.High, (bold ? 1 : 0) | (italic ? 2 : 0), 8, 2, 1, 0);
        var hhea = new Table().U32(0x10000).U16(Ascent * Scale, -Descent * Scale, 0, Round(glyphs.Max(g => g.Advance)), 0, 0, box.Right, 1, 0, 0, 0, 0, 0, 0, 0, glyphs.Count);
        var maxp = new Table().U32(0x10000).U16(glyphs.Count, points, contours, points * 3, contours * 3, 1, 0, 0, 0, 0, 2, 0, deepest, 2);
        // 0x80: line height comes from the typographic metrics, which all three tables share
        int selection = 0x80 | (italic ? 1 : 0) | (bold ? 0x20 : 0) | (!italic && !bold ? 0x40 : 0);
        // The last glyph has the highest code only because the list is sorted. The second Descent
        // is positive, since the format measures that one downward.
        var os2 = new Table().U16(4, Round(glyphs.Where(g => g.Advance > 0).Average(g => g.Advance)), face.Weight.Class, 5, 0)
            .U16(1300, 1200, 0, 280, 1300, 1200, 0, 960, 100, 600, 0).U8(2).U8(4).U32(0, 0)
            .U32(0x8000028F, 0x6A, 0, 0) // scripts covered
            .Text("KSTR")
            .U16(selection, 0x20, glyphs[^1].Code, Ascent * Scale, -Descent * Scale, 0, Ascent * Scale, Descent * Scale)
            .U32(0x9F, 0) // code pages covered
            .U16((int)(Alphabet.X * Scale), (int)(Alphabet.H * Scale), 0, 0x20, 2);
        // The angle is in degrees, counterclockwise, as a 16.16 fixed number, so a lean to the
        // right is negative: a slant of .2 gives about -11.3.
        var post = new Table().U32(0x30000, (long)(-MathF.Atan(slant) * 180 / MathF.PI * 65536) & 0xFFFFFFFF).U16(-150, 100).U32(0, 0, 0, 0, 0);

        // At every size smooth, and never fitted to the grid: some systems would move the lines of small letters to whole pixels.
        var gasp = new Table().U16(1, 1, 0xFFFF, 0b1010);
        // No more than two values lie on the stack at once, the limit that maxp states.
        var prep = new Table().U8(0xB1).U8(1).U8(1).U8(0x8E) // no instructions of glyphs count
            .U8(0xB8).U16(0x1FF).U8(0x85).U8(0xB0).U8(4).U8(0x8D); // thin lines keep their pixels

        return Assemble(
            ("GPOS", Kerning(face, glyphs)), ("OS/2", os2), ("cmap", Map(glyphs)), ("gasp", gasp), ("glyf", glyf), ("head", head), ("hhea", hhea),
            ("hmtx", hmtx), ("loca", loca), ("maxp", maxp), ("name", Names(family, style)), ("post", post), ("prep", prep));
    }

    static int Round(float v) => (int)MathF.Round(v * Scale);

    /// The slant turns about half the x-height, so that letters keep their place.
    static Vector2 Slanted(Vector2 p, float slant) => new(p.X + (p.Y - Alphabet.X / 2) * slant, p.Y);

    /// <summary>
    /// Only the outline comes from Cursive; code, advance and parts remain those of g.
    /// </summary>
    static List<List<OutlinePiece>> Shape(Glyph g, bool italic) => italic && g.Cursive != null ? g.Cursive.Shape : g.Shape;

    /// <summary>
    /// Follows parts within parts and adds up their offsets, so a composite gets its box from the
    /// outlines it refers to.
    /// </summary>
    static IEnumerable<Vector2> Placed(Glyph g, bool italic) =>
        Shape(g, italic).SelectMany(GlyphOutline.Walk).Concat(g.Parts.SelectMany(p => Placed(p.glyph, italic).Select(v => v + new Vector2(p.x, p.y))));

    sealed class Box
    {
        /// <summary>
        /// Starts inside out, so that the first point sets all four sides and an untouched box is
        /// known by Left &gt; Right.
        /// </summary>
        public int Left = int.MaxValue, Low = int.MaxValue, Right = int.MinValue, High = int.MinValue;
        public bool Empty => Left > Right;
        public void Add(Vector2 p) => Add(Round(p.X), Round(p.Y), Round(p.X), Round(p.Y));
        public void Add(Box b) => Add(b.Left, b.Low, b.Right, b.High);
        void Add(int l, int b, int r, int t)
        {
            Left = Math.Min(Left, l);
            Low = Math.Min(Low, b);
            Right = Math.Max(Right, r);
            High = Math.Max(High, t);
        }
    }

    /// <summary>
    /// A piece gives only its start and, if curved, its control point, because its end is the start
    /// of the next piece. This relies on closed contours.
    /// </summary>
    static List<(int x, int y, bool on)> Points(List<OutlinePiece> contour, float slant)
    {
        var all = new List<(int x, int y, bool on)>();
        foreach (var p in contour)
        {
            Add(p.A, true);
            if (!p.Straight) Add(p.B, false);
        }
        while (all.Count > 1 && all[^1].x == all[0].x && all[^1].y == all[0].y) all.RemoveAt(all.Count - 1);
        return all;

        void Add(Vector2 v, bool on)
        {
            v = Slanted(v, slant);
            int x = Round(v.X);
            int y = Round(v.Y);
            // Compared after rounding, since distinct points can fall on the same unit.
            if (all.Count == 0 || all[^1].x != x || all[^1].y != y) all.Add((x, y, on));
        }
    }

    static void Simple(Table t, List<List<(int x, int y, bool on)>> outline, Box b)
    {
        // The order is fixed by the format: box, last point of each contour, length of
        // instructions, flags, all x, all y. Contours of 4 and 3 points have the ends 3 and 6.
        t.U16(outline.Count, b.Left, b.Low, b.Right, b.High);
        int end = -1;
        foreach (var c in outline) t.U16(end += c.Count);
        t.U16(0);
        var all = outline.SelectMany(c => c).ToList();
        // No flag for short or repeated coordinates is set, so each x and y below must be a full
        // word.
        foreach (var p in all) t.U8(p.on ? 1 : 0);
        int last = 0;
        // Steps run on from one contour to the next, so last must not be reset between contours.
        foreach (var p in all)
        {
            t.U16(p.x - last);
            last = p.x;
        }
        last = 0;
        foreach (var p in all)
        {
            t.U16(p.y - last);
            last = p.y;
        }
    }

    static void Composite(Table t, Glyph g, Dictionary<Glyph, int> index, Box b, float slant)
    {
        // flag 3: offsets are words and mean x, y; 0x20: more parts follow
        t.U16(-1, b.Left, b.Low, b.Right, b.High);
        // A part is already slanted in its own place, so raising it must also push it sideways:
        // with a slant of .2, a part moved up by 200 goes 40 further right.
        foreach (var (i, p) in g.Parts.Index())
            t.U16(3 | (i < g.Parts.Count - 1 ? 0x20 : 0), index[p.glyph], Round(p.x + p.y * slant), Round(p.y));
    }

    /// Glyphs are stored in the order of their codes, so each run of codes is one segment.
    static Table Map(List<Glyph> glyphs)
    {
        var runs = new List<(int first, int last, int glyph)>();
        // Starts at 1 because glyph 0, with code 0, stands for missing characters and needs no
        // entry.
        for (int i = 1; i < glyphs.Count; i++)
            if (runs.Count > 0 && runs[^1].last == glyphs[i].Code - 1) runs[^1] = runs[^1] with { last = glyphs[i].Code };
            else runs.Add((glyphs[i].Code, glyphs[i].Code, i));
        // The format demands a closing segment at 0xFFFF. Its delta of -0xFFFF wraps to 1, which
        // leads back to glyph 0.
        runs.Add((0xFFFF, 0xFFFF, 0));
        int n = runs.Count;
        int power = 1 << BitOperations.Log2((uint)n);
        // The last three numbers help a binary search: 5 segments give a power of 4, hence 8, 2
        // and 2.
        var t = new Table().U16(0, 1, 3, 1).U32(12).U16(4, 16 + 8 * n, 0, 2 * n, 2 * power, BitOperations.Log2((uint)n), 2 * (n - power));
        foreach (var r in runs) t.U16(r.last);
        t.U16(0);
        foreach (var r in runs) t.U16(r.first);
        // Added to a code, this gives the glyph: a run that starts at code 32 with glyph 1 stores
        // -31.
        foreach (var r in runs) t.U16(r.glyph - r.first);
        foreach (var _ in runs) t.U16(0);
        return t;
    }

    static Table Names(string family, string style)
    {
        string full = style == "Regular" ? family : $"{family} {style}";
        var names = new (int id, string text)[]
        {
            (0, "Drawn by code for this game"), (1, family), (2, style), (3, full + " 1.0"), (4, full), (5, "Version 1.0"), (6, $"{family}-{style}".Replace(" ", "")),
        };
        // Seven records of 12 bytes after a head of 6 put the text at 90; offsets in the records
        // count from there.
        var t = new Table().U16(0, names.Length, 6 + 12 * names.Length);
        Table text = new();
        foreach (var (id, s) in names)
        {
            t.U16(3, 1, 0x409, id, s.Length * 2, (int)text.Length);
            text.Write(Encoding.BigEndianUnicode.GetBytes(s));
        }
        text.WriteTo(t);
        return t;
    }

    /// One lookup of pairs by class. Letters that share a base letter share its class.
    static Table Kerning(Alphabet face, List<Glyph> glyphs)
    {
        int[] classes = [.. glyphs.Select(face.KernClass)];
        int count = face.Pairs.GetLength(0);
        // A head of 16 bytes, then one word per pair of classes. With 3 classes that is 34, where
        // the 10 bytes of coverage start; the class list follows at 44 and serves both sides of a
        // pair.
        int size = 16 + 2 * count * count;
        var t = new Table();
        // script DFLT, feature kern, lookup 0
        t.U32(0x10000).U16(10, 30, 44);
        t.U16(1).Text("DFLT").U16(8, 4, 0, 0, 0xFFFF, 1, 0);
        t.U16(1).Text("kern").U16(8, 0, 1, 0);
        t.U16(1, 4, 2, 0, 1, 8);
        t.U16(2, size, 4, 0, size + 10, size + 10, count, count);
        // Goes row by row, so the first index of Pairs is the class of the left glyph. Pairs must
        // be square, as count is used for both sides.
        foreach (int v in face.Pairs) t.U16(v * Scale);
        t.U16(2, 1, 0, glyphs.Count - 1, 0);
        t.U16(1, 0, glyphs.Count).U16(classes);
        return t;
    }

    /// The tables must come in the order of their tags.
    static byte[] Assemble(params (string tag, Table data)[] tables)
    {
        int n = tables.Length;
        int power = 1 << BitOperations.Log2((uint)n);
        // 13 tables give a power of 8, hence 128, 3 and 80 for the search fields.
        var font = new Table().U32(0x10000).U16(n, power * 16, BitOperations.Log2((uint)n), (n - power) * 16);
        long at = 12 + 16 * n;
        foreach (var (tag, t) in tables)
        {
            // The directory wants the length without padding, while the checksum and the next
            // offset need the padded data.
            long length = t.Length;
            t.Pad(4);
            font.Text(tag).U32(Sum(t.ToArray()), at, length);
            at += t.Length;
        }
        foreach (var (_, t) in tables) t.WriteTo(font);
        byte[] bytes = font.ToArray();
        int head = 12 + 16 * n + (int)tables.TakeWhile(t => t.tag != "head").Sum(t => t.data.Length);
        // Must come after everything else is in place, with the field still 0. The difference may
        // be negative; U32 keeps its low 32 bits, as the format wants.
        new Table().U32(0xB1B0AFBA - Sum(bytes)).ToArray().CopyTo(bytes, head + 8);
        return bytes;
    }

    static long Sum(byte[] b)
    {
        // Wraps at 32 bits by design. The length must be a multiple of 4, which Pad and the
        // directory's size ensure.
        uint sum = 0;
        for (int i = 0; i < b.Length; i += 4)
            sum += (uint)(b[i] << 24 | b[i + 1] << 16 | b[i + 2] << 8 | b[i + 3]);
        return sum;
    }
}
