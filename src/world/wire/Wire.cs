namespace KestroGames.PracticeWorld;

/// <summary>Writes the values of an answer: what stands behind a message's name.</summary>
static class Wire
{
    public static string Number(long number) => ":" + Text(number);

    /// <summary>Several numbers. An empty list has no count, because a count of 0 would drop the message.</summary>
    public static string Numbers(params IReadOnlyCollection<long> numbers) =>
        numbers.Count == 0 ? ":" : $"({Text(numbers.Count)}):{string.Join('/', numbers.Select(Text))}";

    public static string Letters(string text) => ".s:" + text.EscapeString();

    /// <summary>A text that the client takes as it is, such as a player's name.</summary>
    public static string Raw(string text) => ".s:" + text;

    /// <summary>Several texts, already escaped where they hold a player's words.</summary>
    public static string Texts(params IReadOnlyCollection<string> texts) => $".s({Text(texts.Count)}):{string.Join('/', texts)}";

    public static string Record(AComplexDataType record) => $".{TagOf(record)}:{RecordWriter.Write(record)}";

    public static string Records(IReadOnlyCollection<AComplexDataType> records) =>
        $".{TagOf(records.First())}({Text(records.Count)}):{RecordWriter.Write(records)}";

    public static string Items(params IEnumerable<Item?> items) => Numbers([.. items.SelectMany(ItemForm.Write)]);

    /// <summary>Kind and amount of each reward, to stand among a message's numbers.</summary>
    public static IEnumerable<long> Pairs(IEnumerable<Reward> rewards) => rewards.SelectMany(reward => new[] { (long)reward.Type, reward.Amount });

    static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);

    static string TagOf(AComplexDataType record) => record.GetType().Name.Replace("DataType", "");
}
