namespace KestroGames.Engine;

/// <param name="Character">The character of the word that it belongs to.</param>
/// <param name="X">From the beginning of the word, at size 1, as all lengths here.</param>
/// <param name="Y">Downwards.</param>
readonly record struct ShapedGlyph(FontFace Face, ushort Id, int Character, float X, float Y, float Advance);

/// <summary>The glyphs of a word at size 1, so that every size and every wrapping is arithmetic.</summary>
sealed class ShapedWord(ShapedGlyph[] glyphs, float width)
{
    public ShapedGlyph[] Glyphs => glyphs;
    public float Width => width;

    /// <param name="helper">Finds a face for a character that the own one lacks.</param>
    public static ShapedWord Make(string word, FontFace own, Func<int, FontFace> helper)
    {
        var glyphs = new List<ShapedGlyph>(word.Length);
        float x = 0;
        int from = 0;
        var face = own;
        for (int i = 0; i < word.Length;)
        {
            int length = char.IsSurrogatePair(word, i) ? 2 : 1;
            int code = length == 2 ? char.ConvertToUtf32(word[i], word[i + 1]) : word[i];
            var wanted = StaysWithNeighbour(code) ? face : own.Has(code) ? own : helper(code);
            if (wanted != face)
            {
                if (i > from) x = face.Shape(word, from, i, x, glyphs);
                face = wanted;
                from = i;
            }
            i += length;
        }
        if (word.Length > from) x = face.Shape(word, from, word.Length, x, glyphs);
        return new([.. glyphs], x);
    }

    /// <summary>Combining marks, joiners and variation selectors.</summary>
    static bool StaysWithNeighbour(int code) =>
        code is (>= 0x0300 and <= 0x036F) or (>= 0x200B and <= 0x200F) or (>= 0xFE00 and <= 0xFE0F) or 0x2060 or 0xFEFF;
}
