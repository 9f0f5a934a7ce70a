namespace KestroGames.PracticeWorld;

/// <summary>A page of a ranking: around a rank or a name, with so many lines above and below.</summary>
readonly record struct Page(int First, int Last)
{
    const int Longest = 100;

    /// <param name="rankOf">0 for a name that nobody has.</param>
    public static Page Read(Call call, Func<string, int> rankOf)
    {
        var (asked, name, above, below) = (call.Int(0), call.Text(1), call.Int(2), call.Int(3));
        var rank = name == "" ? Math.Max(1, asked) : rankOf(name);
        if (rank == 0) return new Page(0, -1);
        return new Page(Math.Max(1, rank - Math.Clamp(above, 0, Longest)), rank + Math.Clamp(below, 0, Longest));
    }
}
