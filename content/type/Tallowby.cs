namespace KestroGames.Content;

/// The game's own typeface, drawn from code: a warm, round slab serif. Each font is a complete TrueType file,
/// the same bytes on every machine, and is made when first asked for.
public static class Tallowby
{
    const string Family = "Tallowby";
    const float Slant = .19f;

    static readonly Lazy<Alphabet> text = new(() => new(new(400, Stem: 106, CapStem: 117, Round: 112, CapRound: 125, Thin: 60, Slab: 61, Serif: 55, Counter: 258, Air: 87, Figure: 606)));
    static readonly Lazy<Alphabet> heavy = new(() => new(new(700, Stem: 176, CapStem: 190, Round: 184, CapRound: 202, Thin: 82, Slab: 84, Serif: 52, Counter: 205, Air: 74, Figure: 668)));

    static readonly Lazy<byte[]> regular = new(() => FontFile.Write(text.Value, Family, "Regular", 0));
    static readonly Lazy<byte[]> bold = new(() => FontFile.Write(heavy.Value, Family, "Bold", 0));
    static readonly Lazy<byte[]> italic = new(() => FontFile.Write(text.Value, Family, "Italic", Slant));
    static readonly Lazy<byte[]> boldItalic = new(() => FontFile.Write(heavy.Value, Family, "Bold Italic", Slant));

    static readonly Lazy<byte[]> cipher = new(() => FontFile.Write(new Alphabet(text.Value.Weight).InRunes(), Family + " Runes", "Regular", 0));

    /// For names that must not be read yet.
    public static byte[] Cipher => cipher.Value;

    public static byte[] Regular => regular.Value;
    public static byte[] Bold => bold.Value;
    public static byte[] Italic => italic.Value;
    public static byte[] BoldItalic => boldItalic.Value;
}
