namespace KestroGames.PracticeWorld;

/// <summary>What the makers of the game tell everybody who comes back on a later day.</summary>
sealed class News : Part
{
    /// <summary>So many days after a character's birth each appears; its words are "news_1_subject" and "news_1_body".</summary>
    static readonly int[] days = [1, 3, 7];

    /// <summary>The dates of those that were opened; nothing else names them.</summary>
    public HashSet<long> Read { get; set; } = [];

    public string Write() => string.Concat(Enumerable.Range(1, days.Length).Where(number => DateOf(number) <= Me.Realm.Now).Select(Entry));

    /// <summary>Null when there was none at that moment.</summary>
    public string? Open(long date)
    {
        int number = Array.FindIndex(days, day => date == Me.Character.Registered + day * Balance.Day) + 1;
        if (number == 0 || date > Me.Realm.Now) return null;
        Read.Add(date);
        return Say(number, "body");
    }

    string Entry(int number) => FormattableString.Invariant(
        $"{(Read.Contains(DateOf(number)) ? 1 : 0)},{Say(number, "subject").EscapeString()},{DateOf(number)},newsicon{number}.png;");

    long DateOf(int number) => Me.Character.Registered + days[number - 1] * Balance.Day;

    string Say(int number, string what) => TextFiles.Find(Me.Settings.Language, $"news_{number}_{what}")!;
}

partial class Hero
{
    public News News => Part<News>();
}

sealed class NewsSheets : Sheets
{
    protected override IEnumerable<Sheet> List => [new("newslist", me => me.News.Write() is { Length: > 0 } list ? Wire.Raw(list) : null)];
}
