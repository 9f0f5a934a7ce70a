namespace KestroGames.Content;

/// A letter or sign: outlines of its own, or a combination of other glyphs.
sealed class Glyph(int code)
{
    public readonly int Code = code;
    public List<List<OutlinePiece>> Shape = [];
    public List<(Glyph glyph, float x, float y)> Parts = [];
    /// What italics show instead, if they don't just lean.
    public Glyph? Cursive;
    public float Advance;
    /// Punctuation and symbols: plain margins, kerned by the nearest ink only.
    public bool Sign;
    /// Where the drawing's x = 0 came to lie.
    public float Start;
    /// Where accents sit: middle of the top, height of the top, middle and right end of the foot.
    public float Middle, Height, Foot, Heel;
}
