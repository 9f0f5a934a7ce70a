namespace KestroGames.PracticeWorld;

/// <summary>A page of a ranking: around a rank or a name, with so many lines above and below.</summary>
readonly record struct Page(int First, int Last)
{
    const int Longest = 100;

    /// <param name="rankOf">0 for a name that nobody has.</param>
    public static Page Read(Call call, Func<string, int> rankOf)
    {
        int asked = call.Int(0);
        string name = call.Text(1);
        int above = call.Int(2);
        int below = call.Int(3);
        int rank = name == "" ? Math.Max(1, asked) : rankOf(name);
        if (rank == 0) return new Page(0, -1);
        return new Page(Math.Max(1, rank - Math.Clamp(above, 0, Longest)), rank + Math.Clamp(below, 0, Longest));
    }

    /// <summary>From 1; 0 for a name that no line has.</summary>
    static int RankIn<T>(List<T> lines, Func<T, string> nameOf, string name) =>
        1 + lines.FindIndex(line => nameOf(line).Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Answers with the page that is asked for of a whole ranking.</summary>
    /// <param name="columns">What follows a line's rank.</param>
    public static void Reply<T>(Call call, string message, List<T> lines, Func<T, string> nameOf, Func<T, FormattableString> columns)
    {
        var page = Read(call, name => RankIn(lines, nameOf, name));
        var shown = from line in lines.Index()
                    let rank = line.Index + 1
                    where rank >= page.First && rank <= page.Last
                    select FormattableString.Invariant($"{rank},{FormattableString.Invariant(columns(line.Item))}");
        call.Reply(message, ".s:" + string.Join(';', shown));
    }
}
