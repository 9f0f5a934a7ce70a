namespace KestroGames.Varnquist.Network.Messages;

/// <summary>Makes the wire record for a message's type tag.</summary>
public static class ComplexDataTypeHelper
{
    sealed record Maker(Func<ReadOnlySpan<char>, bool, ADataType> One, Func<ReadOnlySpan<char>, int, ADataType> Several);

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

    static Maker For<T>() where T : AComplexDataType, new() => new(
        static (content, isDelta) => RecordReader.Read<T>(content, isDelta),
        static (content, amount) => new ComplexDataTypeArray<T>(RecordReader.ReadAll<T>(content, amount)));

    /// <summary>The record of one message; a guild save is a list of texts, and an unknown tag gives nothing.</summary>
    public static ADataType? CreateComplexDataType(string contentType, ReadOnlySpan<char> content, bool isDelta) =>
        contentType == "groupsave" ? new StringArrayDataType(content)
        : makers.TryGetValue(contentType, out var maker) ? maker.One(content, isDelta)
        : null;

    public static ADataType? CreateComplexDataTypeArray(string contentType, ReadOnlySpan<char> content, int amount) =>
        makers.TryGetValue(contentType, out var maker) ? maker.Several(content, amount) : null;
}
