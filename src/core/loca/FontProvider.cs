namespace KestroGames.Core.Loca;

/// <summary>The fonts by their use. Fonts of other scripts stand behind the two main fonts and help out.</summary>
public static class FontProvider
{
    static readonly Dictionary<FontTypes, Font> scriptFonts = [];

    public static Font RegularFont => Font.Regular;
    public static Font BoldFont => Font.Bold;
    public static Font EncodedFont => Font.Named("cipher");
    public static Font SourceHanSerifFont => Get(FontTypes.SourceHanSerifSC);
    public static TextLook ReadableStyle => TextLook.Readable;

    /// <summary>A script font that was never set is served by the regular one, whose fallbacks have its letters.</summary>
    public static Font Get(FontTypes type) => type switch
    {
        FontTypes.TobiBlack => BoldFont,
        FontTypes.Drachenklaue => EncodedFont,
        _ => scriptFonts.GetValueOrDefault(type, RegularFont),
    };

    public static void SetFont(FontTypes type, Font font) => scriptFonts[type] = font;

    public static void ClearFallbacks()
    {
        RegularFont.Fallbacks.Clear();
        BoldFont.Fallbacks.Clear();
    }

    static void Forget() => scriptFonts.Clear();
}
