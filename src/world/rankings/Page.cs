namespace KestroGames.PracticeWorld;

/// <summary>A page of a ranking: around a rank or a name, with so many lines above and below.</summary>
readonly record struct Page(int First, int Last)
{
    const int Longest = 100;

    /// <param name="rankOf">0 for a name that nobody has.</param>
    public static Page Read(Call call, Func<string, int> rankOf)
    {
        var rank = call.Text(1) == "" ? Math.Max(1, call.Int(0)) : rankOf(call.Text(1));
        if (rank == 0) return new Page(0, -1);
        return new Page(Math.Max(1, rank - Math.Clamp(call.Int(2), 0, Longest)), rank + Math.Clamp(call.Int(3), 0, Longest));
    }
}
