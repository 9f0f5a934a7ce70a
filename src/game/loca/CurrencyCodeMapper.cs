/*
 * Finds the sign for a currency code in two independent ways. GetCurrencySymbol reads a fixed
 * table keyed by upper-case codes, and IsPrefix tells for the same codes whether the sign goes
 * before the amount. GetSymbol takes lower-case codes and reads a table built from the platform's
 * region data on first use. Both lookups are case-sensitive and return the code itself when they
 * find nothing.
 */
namespace KestroGames.Varnquist.Loca;

/// <summary>The sign of a currency, and on which side of the amount it stands.</summary>
public static class CurrencyCodeMapper
{
    /// <summary>The code of the practice store's wooden coins, which have a name in place of a sign.</summary>
    public const string PlayMoney = "PLAY";

    static readonly Dictionary<string, string> currencies = new()
    {
        ["AED"] = "د.إ.\u200F", ["AFN"] = "؋ ", ["ALL"] = "Lek", ["AMD"] = "դր.", ["ARS"] = "$", ["AUD"] = "$", ["AZN"] = "man.",
        ["BAM"] = "KM", ["BDT"] = "৳", ["BGN"] = "лв.", ["BHD"] = "د.ب.\u200F ", ["BND"] = "$", ["BOB"] = "$b", ["BRL"] = "R$",
        ["BYR"] = "р.", ["BZD"] = "BZ$", ["CAD"] = "$", ["CHF"] = "fr.", ["CLP"] = "$", ["CNY"] = "¥", ["COP"] = "$",
        ["CRC"] = "₡", ["CSD"] = "Din.", ["CZK"] = "Kč", ["DKK"] = "kr.", ["DOP"] = "RD$", ["DZD"] = "DZD", ["EEK"] = "kr",
        ["EGP"] = "ج.م.\u200F ", ["ETB"] = "ETB", ["EUR"] = "€", ["GBP"] = "£", ["GEL"] = "Lari", ["GTQ"] = "Q", ["HKD"] = "HK$",
        ["HNL"] = "L.", ["HRK"] = "kn", ["HUF"] = "Ft", ["IDR"] = "Rp", ["ILS"] = "₪", ["INR"] = "रु", ["IQD"] = "د.ع.\u200F ",
        ["IRR"] = "ريال ", ["ISK"] = "kr.", ["JMD"] = "J$", ["JOD"] = "د.ا.\u200F ", ["JPY"] = "¥", ["KES"] = "S",
        ["KGS"] = "сом", ["KHR"] = "៛", ["KRW"] = "₩", ["KWD"] = "د.ك.\u200F ", ["KZT"] = "Т", ["LAK"] = "₭",
        ["LBP"] = "ل.ل.\u200F ", ["LKR"] = "රු.", ["LTL"] = "Lt", ["LVL"] = "Ls", ["LYD"] = "د.ل.\u200F ",
        ["MAD"] = "د.م.\u200F ", ["MKD"] = "ден.", ["MNT"] = "₮", ["MOP"] = "MOP", ["MVR"] = "ރ.", ["MXN"] = "$", ["MYR"] = "RM",
        ["NIO"] = "N", ["NOK"] = "kr", ["NPR"] = "रु", ["NZD"] = "$", ["OMR"] = "ر.ع.\u200F ", ["PAB"] = "B/.", ["PEN"] = "S/.",
        ["PHP"] = "PhP", ["PKR"] = "Rs", ["PLN"] = "zł", ["PYG"] = "Gs", ["QAR"] = "ر.ق.\u200F ", ["RON"] = "lei",
        ["RSD"] = "Din.", ["RUB"] = "р.", ["RWF"] = "RWF", ["SAR"] = "ر.س.\u200F ", ["SEK"] = "kr", ["SGD"] = "$",
        ["SYP"] = "ل.س.\u200F ", ["THB"] = "฿", ["TJS"] = "т.р.", ["TMT"] = "m.", ["TND"] = "د.ت.\u200F ", ["TRY"] = "TL",
        ["TTD"] = "TT$", ["TWD"] = "NT$", ["UAH"] = "₴", ["USD"] = "$", ["UYU"] = "$U", ["UZS"] = "so'm", ["VEF"] = "Bs. F.",
        ["VND"] = "₫", ["XOF"] = "XOF", ["YER"] = "ر.ي.\u200F ", ["ZAR"] = "R", ["ZWL"] = "Z$",
    };

    /// <summary>
    /// A code that is not listed here has its sign behind the amount: USD goes in front, EUR
    /// behind.
    /// </summary>
    static readonly HashSet<string> prefixed =
    [
        "ARS", "AUD", "BRL", "CAD", "CHF", "CLP", "CNY", "COP", "DKK", "GBP", "HKD", "ILS",
        "INR", "JPY", "KRW", "MXN", "MYR", "NOK", "NZD", "PHP", "SGD", "TWD", "USD", "ZAR",
    ];

    /// <summary>
    /// Null until the first GetSymbol call, which pays for reading the regions; later calls reuse
    /// the table.
    /// </summary>
    static Dictionary<string, string>? symbolsByCode;

    /// <summary>The code itself when no sign is known.</summary>
    public static string GetCurrencySymbol(string code) =>
        code == PlayMoney ? " " + LocaProvider.Localize("play_money") : currencies.GetValueOrDefault(code, code);

    /// <summary>
    /// False for PlayMoney too, which is why GetCurrencySymbol puts a space before that name: it
    /// follows the amount directly.
    /// </summary>
    public static bool IsPrefix(string code) => prefixed.Contains(code);

    /// <summary>The sign that the currency's own country writes.</summary>
    /// <param name="code">In lower case.</param>
    public static string GetSymbol(string code) => (symbolsByCode ??= ReadRegions()).GetValueOrDefault(code, code);

    static Dictionary<string, string> ReadRegions()
    {
        var symbols = new Dictionary<string, string>();
        // Specific cultures alone, because RegionInfo refuses a neutral culture such as "en",
        // which has no region.
        foreach (var culture in CultureInfo.GetCultures(CultureTypes.SpecificCultures))
        {
            var region = new RegionInfo(culture.Name);
            // Many cultures share a currency, so TryAdd keeps the first sign found where Add would
            // throw. The invariant lower case matters: under Turkish rules INR would become "ınr"
            // and not be found as "inr".
            symbols.TryAdd(region.ISOCurrencySymbol.ToLowerInvariant(), region.CurrencySymbol);
        }
        return symbols;
    }
}
