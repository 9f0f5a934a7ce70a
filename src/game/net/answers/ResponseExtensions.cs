namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Reads the messages of an answer by name. One that did not come, or is of another kind, gives the empty result.</summary>
public static class ResponseExtensions
{
    public static long Number(this Response response, string type) => ResponseHelper.AsLong(response.Get(type));

    public static int Int(this Response response, string type) => ResponseHelper.AsInt(response.Number(type));

    public static Numbers Numbers(this Response response, string type) => new(ResponseHelper.AsLongArray(response.Get(type)));

    public static string Text(this Response response, string type) => ResponseHelper.AsString(response.Get(type)) ?? "";

    /// <summary>What a player or a guild is called.</summary>
    public static string Name(this Response response, string type) => response.Text(type).OnOneLine();

    /// <summary>A text as it came, with its "$" codes.</summary>
    public static string Raw(this Response response, string type) => (response.Get(type) as StringDataType)?.Value ?? "";

    /// <summary>A list of texts, or nothing when none came. The pieces keep their "$" codes.</summary>
    public static string[]? Texts(this Response response, string type) => (response.Get(type) as StringArrayDataType)?.Value;

    /// <summary>A text of entries, each of fields separated by ",". Entries that are empty are left out.</summary>
    public static IEnumerable<Fields> Entries(this Response response, string type, char separator = ';') =>
        response.Get(type) is StringDataType { Value: { } text } ? Entries(text, separator) : [];

    public static IEnumerable<Fields> Entries(string text, char separator) =>
        text.Split(separator, StringSplitOptions.RemoveEmptyEntries).Select(entry => new Fields(entry.Split(',')));

    /// <summary>The items of a message, as many as it holds whole.</summary>
    public static Item[] Items(this Response response, string type) =>
        ItemResponseHandler.ParseItemArray(response.Numbers(type));

    public static T[] Records<T>(this Response response, string type) where T : AComplexDataType =>
        (response.Get(type) as ComplexDataTypeArray<T>)?.DataTypes ?? [];

    /// <summary>The server's time of the answer, or the estimated one. Whatever ages is stamped and judged by this clock.</summary>
    public static long ServerTime(this Response response, GameModel model) =>
        response.TimeStamp is > 0 and { } time ? time : (long)model.Server.EstimatedServerTime;

    static ADataType? Get(this Response response, string type) => response.TryGetMessage(type, out var message) ? message : null;
}
