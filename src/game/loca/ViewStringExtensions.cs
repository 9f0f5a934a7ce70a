/*
 * Puts rich-text tags around strings, as extension methods that can be chained. Colours come from
 * ColorProvider.FontColors and become opening tags in Tag, while links are built by LinkCreator.
 * Colours, alignment and name links return an empty text unchanged; the other wrappers add their
 * tags regardless.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Wraps texts in tags of the renderer. An empty text stays empty.</summary>
public static class ViewStringExtensions
{
    static VQFontColorConstants Colors => ColorProvider.FontColors;

    /// <summary>
    /// Built once when the class is first used, so the palette must be ready by then, and a later
    /// change of palette does not reach it.
    /// </summary>
    public static readonly string ToolTipPlain4OpeningTag = Tag(Colors.CharacterValueColor);
    public static readonly string ToolTipPlain3OpeningTag = Tag(Colors.Grey);

    /// <summary>
    /// Reads Green at each call, so the accessibility setting counts for new strings, while
    /// finished ones keep their colour.
    /// </summary>
    public static string MakeGreen(this string s) => s.Colorize(Colors.Green);
    public static string MakeRed(this string s) => s.Colorize(Colors.Red);
    public static string MakeLightRed(this string s) => s.Colorize(Colors.RedLight);
    public static string MakeYellow(this string s) => s.Colorize(Colors.Default);
    public static string MakeWhite(this string s) => s.Colorize(Color.White);

    /// <summary>
    /// Tag writes the opacity as the last two digits: an alpha of 0.5 gives 80.
    /// </summary>
    public static string Colorize(this string s, Color color) => s == "" ? "" : Tag(color) + s + VQRichTextHelper.ColorClosingTag;
    /// <summary>
    /// The colour goes into the tag as given, so it must already be in a form the renderer reads.
    /// </summary>
    public static string Colorize(this string s, string color) => s == "" ? "" : $"<color={color}>{s}</color>";

    public static string AlignRight(this string s, bool useBold = true) => Align(s, "right", useBold);
    public static string AlignCenter(this string s, bool useBold = true) => Align(s, "center", useBold);
    public static string AlignLeft(this string s, bool useBold = true) => Align(s, "left", useBold);

    /// <summary>
    /// Has no check for an empty text, which becomes a bare pair of tags.
    /// </summary>
    public static string Underline(this string s) => $"<u>{s}</u>";
    public static string Italic(this string s) => $"<i>{s}</i>";
    public static string Bold(this string s) => $"<b>{s}</b>";
    public static string AddLineBreak(this string s) => s + VQRichTextHelper.Break;
    public static string GetLineBreak() => VQRichTextHelper.Break;
    /// <summary>
    /// The invariant culture writes 12.5 with a point, where some languages would put a comma into
    /// the tag.
    /// </summary>
    public static string Pos(this string s, object offset) => string.Create(CultureInfo.InvariantCulture, $"<pos={offset}>{s}</pos>");

    public static string ToPlayerNameLink(this string name) => name == "" ? "" : LinkCreator.ToNameLink($"showplayer:{name}", name);

    /// <summary>
    /// The link target carries the guild name, "True" or "False" for the member list and the
    /// source's number, parted by colons; whoever reads the link depends on that order.
    /// </summary>
    public static string ToGuildNameLink(this string name, LinkSource source = LinkSource.None, bool openMemberList = false) =>
        name == "" ? "" : LinkCreator.ToNameLink($"showguild:{name}:{openMemberList}:{(int)source}", name).Underline();

    public static string ApplyTooltipStylePlain4(this string s) => ToolTipPlain4OpeningTag + s + VQRichTextHelper.ColorClosingTag;
    public static string ApplyTooltipStylePlain3(this string s) => ToolTipPlain3OpeningTag + s + VQRichTextHelper.ColorClosingTag;

    public static string ApplyTooltipStylePlain4InHeader(this string s) =>
        VQRichTextHelper.ToSize(VQRichTextHelper.MakeLightFont(s.ApplyTooltipStylePlain4()), 90);

    /// <summary>A colour with all eight digits, as tags take it.</summary>
    static string Tag(Color color) => $"<color=#{color.WithAlpha(1).ToHex()}{Math.Clamp((int)MathF.Round(color.A * 255), 0, 255):X2}>";

    /// <summary>
    /// Writes no closing tag, so text appended to the result still follows the opened alignment.
    /// </summary>
    static string Align(string s, string side, bool useBold) => s == "" ? "" : $"<align=\"{side}\">{(useBold ? s.Bold() : s)}";
}
