/*
 * Connects the type tag of a message with the record class that can read it, for one record or for
 * several. The table is filled once, and each entry closes over its record class, so callers need
 * only the tag as text. The number parsers below are the ones RecordReader uses for entries; text
 * they can't read is logged and becomes 0, not null, so it counts as a value that was sent.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>Makes the wire record for a message's type tag, and reads the numbers in it.</summary>
public static class ComplexDataTypeHelper
{
    /// <summary>
    /// The flag given to One says whether the text is a delta; the number given to Several is the
    /// amount of records.
    /// </summary>
    sealed record Maker(Func<ReadOnlySpan<char>, bool, ADataType> One, Func<ReadOnlySpan<char>, int, ADataType> Several);

    /// <summary>
    /// A record class can be made from its tag only if it is listed here; the tags are
    /// case-sensitive.
    /// </summary>
    static readonly Dictionary<string, Maker> makers = new()
    {
        ["battlereward"] = For<battlerewardDataType>(),
        ["companion"] = For<companionDataType>(),
        ["fighters"] = For<fightersDataType>(),
        ["fightheader"] = For<fightheaderDataType>(),
        ["fortresspillage"] = For<fortresspillageDataType>(),
        ["fortresspillagerv1"] = For<fortresspillagerv1DataType>(),
        ["fortressprice"] = For<fortresspriceDataType>(),
        ["iadungeonsave"] = For<iadungeonsaveDataType>(),
        ["idlesave"] = For<idlesaveDataType>(),
        ["itemcooked"] = For<itemcookedDataType>(),
        ["petbonus"] = For<petbonusDataType>(),
        ["petssave"] = For<petssaveDataType>(),
        ["petsstats"] = For<petsstatsDataType>(),
        ["playerlookat"] = For<playerlookatDataType>(),
        ["playersave"] = For<playersaveDataType>(),
        ["smithinfo"] = For<smithinfoDataType>(),
        ["towersave"] = For<towersaveDataType>(),
        ["underworldpillage"] = For<underworldpillageDataType>(),
        ["underworldprice"] = For<underworldpriceDataType>(),
        ["underworldupgradeprice"] = For<underworldupgradepriceDataType>(),
        ["upgradeprice"] = For<upgradepriceDataType>(),
        ["witchdata"] = For<witchdataDataType>(),
    };

    /// <summary>
    /// Binds the record type at compile time, so no reflection is needed to pick the class for a
    /// tag.
    /// </summary>
    static Maker For<T>() where T : AComplexDataType, new() => new(
        static (content, isDelta) => AComplexDataType.CreateComplexDataType<T>(content, isDelta),
        static (content, amount) => AComplexDataType.CreateComplexDataTypeArray<T>(content, amount));

    /// <summary>The record of one message; a guild save is a list of texts, and an unknown tag gives nothing.</summary>
    public static ADataType? CreateComplexDataType(string contentType, ReadOnlySpan<char> content, bool isDelta) =>
        contentType == "groupsave" ? new StringArrayDataType(content)
        : makers.TryGetValue(contentType, out var maker) ? maker.One(content, isDelta)
        : null;

    /// <summary>
    /// A guild save has no form with several records, so its tag gives null here, like an unknown
    /// one.
    /// </summary>
    public static ADataType? CreateComplexDataTypeArray(string contentType, ReadOnlySpan<char> content, int amount) =>
        makers.TryGetValue(contentType, out var maker) ? maker.Several(content, amount) : null;

    /// <summary>A whole number, in which a closing "k" stands for thousands and "m" for millions.</summary>
    public static long ParseLong(ReadOnlySpan<char> text)
    {
        // Plain numbers take this path; the suffix is looked at only if it fails.
        if (long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out long number)) return number;
        int factor = text.Contains('k') ? 1000 : text.Contains('m') ? 1_000_000 : 1;
        // "15k" gives 15000 and "2m" gives 2000000. Only whole numbers may stand before the
        // suffix: "1.5k" fails, is logged and gives 0.
        if (factor > 1 && long.TryParse(text.TrimEnd("mk"), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out number))
            return number * factor;
        Log.Warning($"Could not parse long value from {text}");
        return 0;
    }

    public static double ParseDouble(ReadOnlySpan<char> text)
    {
        // The invariant culture keeps the point as decimal separator whatever the player's locale;
        // suffixes are not understood here.
        if (double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double number)) return number;
        Log.Warning($"Could not parse double value from {text}");
        return 0;
    }

    /// <summary>One byte of a number, counted from the lowest.</summary>
    public static byte ParseByte(int offset, ReadOnlySpan<char> text) => (byte)(ParseLong(text) >> (8 * offset));

    /// <summary>Two bytes of a number, counted from the lowest.</summary>
    public static short ParseShort(int offset, ReadOnlySpan<char> text) => (short)(ParseLong(text) >> (8 * offset));
}
