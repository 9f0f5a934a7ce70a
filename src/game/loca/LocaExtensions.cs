/*
 * Formats numbers, money, percentages and resource amounts for display in the player's language,
 * and provides small helpers for text IDs. The display methods go through Culture, while ToDigits
 * and ToLeadingZeroesString use the invariant culture, so that IDs built from them do not vary
 * with the language. Fractions in the double and float overloads of ToNumberString pass through
 * Write, which rounds before it formats. The sign and percent helpers are shared by the signed and
 * percentage methods.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>Numbers as the player's language writes them.</summary>
public static class LocaExtensions
{
    /// <summary>
    /// Read anew on each call, so a change of language shows in the next number formatted; the
    /// thread's culture steps in while none is set.
    /// </summary>
    static CultureInfo Culture => LocaProvider.CurrentCultureInfo ?? CultureInfo.CurrentCulture;

    /// <summary>As it stands before a value; French sets the colon apart.</summary>
    public static string WithColon(this string label) => label + (LocaProvider.CurrentLanguage == "fr" ? $"{StringExtensions.NonbreakingSpace}:" : ":");

    /// <summary>As it stands after a number.</summary>
    public static string PercentSign => LocaProvider.CurrentLanguage is "cs" or "de" or "es" or "fr" or "sk" ? $"{StringExtensions.NonbreakingSpace}%" : "%";

    public static string ToNumberString(this int n) => n.ToString("n0", Culture);
    public static string ToNumberString(this long n) => n.ToString("n0", Culture);

    /// <summary>Bare digits, the same in every language.</summary>
    public static string ToDigits(this int n) => n.ToString(CultureInfo.InvariantCulture);

    /// <summary>At most three decimals, none that says nothing.</summary>
    public static string ToNumberString(this double x) =>
        x % 1 == 0 ? Write(x, 0) : Write(x, 3).TrimEnd('0').TrimEnd(',').TrimEnd('.');

    /// <summary>
    /// Despite its name, makeLong removes the decimals: 2.5 becomes "3" with it and "2.50" without,
    /// in English.
    /// </summary>
    public static string ToNumberString(this float x, bool makeLong = false) => Write(x, makeLong ? 0 : 2);
    /// <summary>
    /// Whole amounts lose their decimals and others get exactly two: 5 is "5", 5.5 is "5.50" in
    /// English.
    /// </summary>
    public static string ToMoneyString(this decimal d) => d.ToString(d % 1 == 0 ? "n0" : "n2", Culture);
    public static string ToNumberStringOptionalDecimals(this float x, string format = "0.##") => x.ToString(format, Culture);
    public static string ToNumberStringOptionalDecimals(this double x, string format = "0.##") => x.ToString(format, Culture);
    /// <summary>
    /// Zero counts as positive and reads "+0". Negative numbers get no sign here, as the format
    /// writes their minus.
    /// </summary>
    public static string ToSignedNumberString(this int n) => Sign(n >= 0) + n.ToNumberString();
    public static string ToSignedNumberString(this short n) => ((int)n).ToSignedNumberString();
    public static string ToDecimalString(this float x) => x.ToString("f", Culture);

    /// <summary>
    /// Written without group separators, unlike ToNumberString: 1500 reads "+1500" before the
    /// percent sign.
    /// </summary>
    public static string ToPercentString(this int n, bool signed = true) => Sign(signed && n >= 0) + n.ToString(Culture) + PercentSign;
    public static string ToPercentString(this float x, bool signed = true, string format = "n2") =>
        Sign(signed && x >= 0) + x.ToString(format, Culture) + PercentSign;
    public static string ToPercentStringOptionalDecimals(this float x, bool signed = true) => x.ToPercentString(signed, "0.##");

    /// <summary>
    /// Pads but never shortens: 7 with two digits is "07", and 123 stays "123".
    /// </summary>
    public static string ToLeadingZeroesString(this int n, int digits) => n.ToString(CultureInfo.InvariantCulture).PadLeft(digits, '0');

    public static string ToMushroomString(this long n) => n.ToNumberString() + TextIcons.IconMushroom;
    public static string ToGoldString(this long n) => n.ToNumberString() + TextIcons.IconGold;
    public static string ToLuckyCoinsString(this long n) => n.ToNumberString() + TextIcons.IconLuckyCoins;
    public static string ToSoulsString(this long n) => n.ToNumberString() + TextIcons.IconSouls;
    public static string ToArcaneString(this long n) => n.ToNumberString() + TextIcons.IconArcane;
    public static string ToHourglassString(this long n) => n.ToNumberString() + TextIcons.IconHourglass;
    public static string ToMetalString(this long n) => n.ToNumberString() + TextIcons.IconMetal;
    public static string ToWoodString(this long n) => n.ToNumberString() + TextIcons.IconWoodSmall;
    public static string ToStoneString(this long n) => n.ToNumberString() + TextIcons.IconStoneSmall;

    /// <summary>
    /// Ordinal comparison ignores case without applying the rules of any language, so text IDs
    /// match alike everywhere.
    /// </summary>
    public static bool Is(this string textID, string prefix) => textID.StartsWith(prefix, StringComparison.OrdinalIgnoreCase);

    /// <summary>Halves go away from zero, which the format alone does not do.</summary>
    static string Write(double x, int decimals) =>
        Math.Round(x, decimals, MidpointRounding.AwayFromZero).ToString(decimals == 0 ? "n0" : decimals == 2 ? "n2" : "n3", Culture);

    static string Sign(bool plus) => plus ? "+" : "";
}
