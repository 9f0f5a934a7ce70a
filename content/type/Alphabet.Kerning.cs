namespace KestroGames.Content;

partial class Alphabet
{
    /// Glyphs that kern. Others follow the one they are built on; accented letters follow
    /// the first accented one here, because their marks need room below T, V and f.
    const string Kerned = "ABCDEFGHJKLMNOPQRSTUVWXYZГДЖЗЛУЧЬЭЮЯΔΛabcdefghijklmnopqrstuvwxyzäëöüÿčšžňřбгдзлъьэяαγδλπτ.,-’‘“”:;/?!";

    int[,]? pairs;

    /// Values for each pair of kerning classes; class 0 never kerns.
    public int[,] Pairs => pairs ??= Measure();

    int[,] Measure()
    {
        int[,] all = new int[Kerned.Length + 1, Kerned.Length + 1];
        var edges = Kerned.Select(c => GlyphSpacing.Edges(Glyphs[c])).ToArray();
        for (int a = 0; a < Kerned.Length; a++)
            for (int b = 0; b < Kerned.Length; b++)
                all[a + 1, b + 1] = GlyphSpacing.Kern(Glyphs[Kerned[a]], edges[a].right, Glyphs[Kerned[b]], edges[b].left, Weight.Air);
        return all;
    }

    public int KernClass(Glyph g)
    {
        int own = Kerned.IndexOf((char)g.Code);
        if (own >= 0) return own + 1;
        if (g.Parts.Count == 0) return 0;
        var root = g.Parts[0].glyph;
        int like = g.Parts.Count < 2 ? -1 : Kerned.ToList().FindIndex(c => Glyphs[c].Parts is [var (first, _, _), _, ..] && first == root);
        return like >= 0 ? like + 1 : KernClass(root);
    }
}
