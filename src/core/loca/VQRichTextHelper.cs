/*
 * Converts markup in two passes. CorrectRichTextStatic swaps fixed words for colours and icons,
 * and Localization stores its result in the LocaString, so an entry goes through it once.
 * CorrectRichText runs at each LocaProvider.Localize, before values are filled in, and does what
 * the settings and Scale decide, so a changed Scale shows at the next lookup. ReplaceTags serves
 * both passes and leaves unknown tags alone, which is how tab and link tags survive the first pass
 * and reach the second.
 */
using System.Collections.Frozen;
using System.Text;

namespace KestroGames.Core.Loca;

/// <summary>Turns the markup of the language files into tags of the text renderer.</summary>
public static class VQRichTextHelper
{
    public const string GreenColor = "#2DDC03FF";
    public const string RedColor = "#CD1116FF";
    public const string GreyColor = "#AAAAAAFF";
    public const string LightRedColor = "#E93F43";
    public const string GreyTransparentColor = "#95792CFF";
    public const string InfoColor = "#F0C042FF";
    public const string InfoColorDark = "#BE8915";
    public const string EpicColor = "#8888FFFF";
    public const string UltimateColor = "#D50EC1";
    public const string BlackColorTag = "<color=\"black\">";
    public const string WhiteColorTag = "<color=\"white\">";
    public const string LightRedColorTag = $"<color={LightRedColor}>";
    public const string GreenColorTag = $"<color={GreenColor}>";
    public const string RedColorTag = $"<color={RedColor}>";
    public const string GreyColorTag = $"<color={GreyColor}>";
    public const string InfoColorTag = $"<color={InfoColor}>";
    public const string InfoColorDarkTag = $"<color={InfoColorDark}>";
    public const string ColorClosingTag = "</color>";
    public const string BulletPointTagStart = "•<indent=0.5em>";
    /// <summary>
    /// Closes the indent that BulletPointTagStart opens and brings its own line break, so bullet
    /// points need no Break between them.
    /// </summary>
    public const string BulletPointTagEnd = "</indent>\n";
    public const string Break = "<br>";

    /// <summary>Markup that always becomes the same.</summary>
    static readonly FrozenDictionary<string, string> words = new Dictionary<string, string>
    {
        ["white"] = WhiteColorTag, ["/white"] = ColorClosingTag,
        ["grey"] = GreyColorTag, ["/grey"] = ColorClosingTag,
        ["green"] = GreenColorTag, ["/green"] = ColorClosingTag,
        ["red"] = RedColorTag, ["/red"] = ColorClosingTag,
        ["info"] = InfoColorTag, ["/info"] = ColorClosingTag,
        ["infodark"] = InfoColorDarkTag, ["/infodark"] = ColorClosingTag,
        ["li"] = BulletPointTagStart, ["/li"] = BulletPointTagEnd,
        ["mushroom"] = TextIcons.IconMushroom,
        ["gold"] = TextIcons.IconGold,
        ["stone"] = TextIcons.IconStoneSmall,
        ["metal"] = TextIcons.IconMetal,
        ["wood"] = TextIcons.IconWoodSmall,
        ["arcane"] = TextIcons.IconArcane,
        ["souls"] = TextIcons.IconSouls,
        ["hourglass"] = TextIcons.IconHourglass,
        ["rune"] = TextIcons.IconRune,
        ["notes"] = TextIcons.IconNotes,
        ["xp"] = TextIcons.IconXP,
        ["luckycoins"] = TextIcons.IconLuckyCoins,
        ["tv"] = TextIcons.IconTV,
        ["portraitbg"] = TextIcons.IconPortraitBgGold,
        ["gtpoints"] = TextIcons.IconGuildTournamentPoints,
        ["tooltip_arrow"] = TextIcons.TooltipArrow,
        ["tooltip_greaterequal"] = TextIcons.TooltipGreaterEqual,
        ["hp"] = TextIcons.HP,
    }.ToFrozenDictionary();

    /// <summary>Tab stops of the language files and where they lie in landscape.</summary>
    static readonly FrozenDictionary<int, int> tabs = new Dictionary<int, int>
    {
        [5] = 5, [10] = 20, [15] = 30, [45] = 90, [70] = 140, [90] = 180, [100] = 220, [120] = 240, [135] = 270, [140] = 280,
        [150] = 300, [160] = 320, [180] = 370, [195] = 390, [215] = 430, [300] = 600, [325] = 650, [345] = 690, [400] = 770, [480] = 960,
    }.ToFrozenDictionary();

    const int HangingTab = -133;
    const int HangingIndent = -266;

    /// <summary>Stretches tab stops: 1 in landscape, 2 in portrait.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>What depends on the text alone. Done once for each entry of a language.</summary>
    public static string CorrectRichTextStatic(string s) =>
        ReplaceTags(s.Replace("\\/", "/"), tag => words.GetValueOrDefault(tag.ToString()));

    /// <summary>What depends on the lookup and the layout: parts, breaks, tab stops, links.</summary>
    public static string CorrectRichText(string s, LocaSettings? settings)
    {
        settings ??= LocaSettings.None;
        // Part 1 of "a|b" is "b", and a part that does not exist gives an empty text. Settings
        // created without a PartIndex have 0 and so show the first part only; showing all takes an
        // explicit -1.
        if (settings.PartIndex >= 0) s = s.Split(LocaSettings.Separator).ElementAtOrDefault(settings.PartIndex) ?? "";
        // Must come before the early return below, since a text without tags can still have parts.
        s = s.Replace(LocaSettings.Separator.ToString(), settings.IgnoreBreaks ? "" : "\n");
        if (!s.Contains('<')) return s;
        // A space, not nothing, keeps the words on both sides of a break apart.
        if (settings.IgnoreBreaks) s = s.Replace(Break, " ");
        if (s.Contains("<tab:")) s = ReplaceTags(s, tag => ReplaceTab(tag));
        if (s.Contains("<link:")) s = ReplaceLinks(s);
        return s;
    }

    /// <summary>Both passes, for texts that come from elsewhere.</summary>
    public static string CorrectRichTextCompletely(string s) => CorrectFullRichText(s, LocaSettings.None);

    /// <summary>
    /// The static pass has to run first: it turns an escaped slash into a plain one, and
    /// ReplaceLinks finds a closing link tag only with the plain slash.
    /// </summary>
    public static string CorrectFullRichText(string message, LocaSettings? settings) =>
        CorrectRichText(CorrectRichTextStatic(message), settings);

    /// <summary>
    /// The invariant culture keeps the decimal point: 7.5 at Scale 1 must not become "7,5" on a
    /// German machine.
    /// </summary>
    public static string GetPosTag(float position) => string.Create(CultureInfo.InvariantCulture, $"<pos={Scale * position}>");

    /// <summary>A link of the renderer, underlined.</summary>
    public static string ToLink(string id, string label) => $"<link=\"{id}\"><u>{label}</u></link>";

    public static string ToSize(string text, int percent) => $"<size={percent}%>{text}</size>";

    public static string ToBulletPoint(string text) => BulletPointTagStart + text + BulletPointTagEnd;

    /// <summary>
    /// The length counts every character of the text, including any tags already in it.
    /// </summary>
    public static string ToAdjustedSize(string text, (int Min, int Max) lengthRange, (int Min, int Max) sizeRange, bool doAdjust = true) =>
        doAdjust ? ToSize(text, GetAdjustedSize(text.Length, lengthRange, sizeRange)) : text;

    /// <summary>The longer a text, the smaller.</summary>
    public static int GetAdjustedSize(int length, (int Min, int Max) lengthRange, (int Min, int Max) sizeRange)
    {
        // Equal limits would divide by zero, so they count as a short text and give the largest
        // size.
        float t = lengthRange.Min == lengthRange.Max ? 0
            : Math.Clamp((length - lengthRange.Min) / (float)(lengthRange.Max - lengthRange.Min), 0, 1);
        // With lengths 10 to 30 and sizes 60 to 100, a length of 20 makes t 0.5 and the size 80.
        // Up to 10 characters give 100, and 30 or more give 60.
        return (int)MathF.Round(sizeRange.Min + (sizeRange.Max - sizeRange.Min) * (1 - t));
    }

    public static string ApplyFont(string text, Font font, TextLook look) =>
        $"<font=\"{font.Name}\" material=\"{look.ToString().ToLowerInvariant()}\">{text}</font>";

    public static string MakeLightFont(string text) => ApplyFont(text, FontProvider.RegularFont, TextLook.Readable);
    public static string MakeBoldFont(string text) => ApplyFont(text, FontProvider.BoldFont, TextLook.Readable);

    /// <summary>
    /// Gives null for a tag that is no tab, has no readable number or is not in the table;
    /// ReplaceTags then leaves it in the text. Tab 10 lies at 20, which GetPosTag turns into 20 at
    /// Scale 1 and 40 at Scale 2.
    /// </summary>
    static string? ReplaceTab(ReadOnlySpan<char> tag)
    {
        if (!tag.StartsWith("tab:") || !int.TryParse(tag[4..], CultureInfo.InvariantCulture, out int number)) return null;
        // This one number sets an indent instead of a position, -266 at Scale 1 and -532 at Scale
        // 2, so it is checked before the table, which does not have it.
        if (number == HangingTab) return $"<indent={(int)(Scale * HangingIndent)}>";
        return tabs.TryGetValue(number, out int position) ? GetPosTag(position) : null;
    }

    /// <summary>
    /// The tag comes without its angle brackets, but the returned text takes the place of the
    /// brackets too.
    /// </summary>
    delegate string? TagReplacement(ReadOnlySpan<char> tag);

    /// <summary>Replaces whole "&lt;…&gt;"; null keeps one as it is.</summary>
    static string ReplaceTags(string s, TagReplacement replace)
    {
        // Created at the first replacement, so a text in which nothing changes is returned as the
        // same string without a copy.
        StringBuilder? result = null;
        int copied = 0;
        // The search goes on right behind the opening bracket, not behind the closing one. In "1 <
        // 2 <gold>" the first try reads " 2 <gold" and is kept, and the next still finds "gold".
        // This relies on a replaced tag having no opening bracket inside it.
        for (int start = s.IndexOf('<'); start >= 0; start = s.IndexOf('<', start + 1))
        {
            int end = s.IndexOf('>', start);
            // Without a closing bracket from here on, no later tag can be whole either.
            if (end < 0) break;
            if (replace(s.AsSpan(start + 1, end - start - 1)) is not { } replacement) continue;
            (result ??= new(s.Length + 64)).Append(s, copied, start - copied).Append(replacement);
            // Everything in s before this index is already in the result, replaced or copied.
            copied = end + 1;
        }
        return result?.Append(s, copied, s.Length - copied).ToString() ?? s;
    }

    /// <summary>Turns "&lt;link:ID&gt;label&lt;/link&gt;" into links; what is no whole link stays.</summary>
    static string ReplaceLinks(string s)
    {
        const string open = "<link:", close = "</link>";
        var result = new StringBuilder(s.Length + 64);
        int copied = 0;
        // Continues behind the whole link, unlike ReplaceTags, so a link tag inside a label is not
        // converted.
        for (int start = s.IndexOf(open, StringComparison.Ordinal); start >= 0; start = s.IndexOf(open, copied, StringComparison.Ordinal))
        {
            // A missing bracket gives -1 and so 0 here, which no real label can have, as it starts
            // behind the opening tag.
            int label = s.IndexOf('>', start) + 1;
            int end = label == 0 ? -1 : s.IndexOf(close, label, StringComparison.Ordinal);
            if (end < 0) break;
            // For a link with the ID "shop" and the label "Shop" at the start of s, label is 11
            // and end is 15: the ID is 6 to 10, the label 11 to 15, and copying resumes at 22.
            result.Append(s, copied, start - copied).Append(ToLink(s[(start + open.Length)..(label - 1)], s[label..end]));
            copied = end + close.Length;
        }
        return result.Append(s, copied, s.Length - copied).ToString();
    }

    static void Forget() => Scale = 1;
}
