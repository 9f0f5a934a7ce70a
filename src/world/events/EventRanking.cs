namespace KestroGames.PracticeWorld;

/// <summary>Everybody in an event by points, at one moment. Among equals the player's own entry comes first.</summary>
sealed class EventRanking(Standing own, IEnumerable<Standing> others)
{
    readonly List<Standing> standings = [.. others.Prepend(own).OrderByDescending(standing => standing.Points)];

    public int Count => standings.Count;

    public Standing Best => standings[0];

    /// <summary>Counted from 1.</summary>
    public int OwnRank => 1 + standings.IndexOf(own);

    /// <summary>The page that a command asks for, as the value of its reply.</summary>
    public string Write(Call call)
    {
        var page = Page.Read(call, name => 1 + standings.FindIndex(standing => standing.Name.Equals(name, StringComparison.OrdinalIgnoreCase)));
        var lines = standings.Select((standing, index) => (Standing: standing, Rank: index + 1))
            .Where(line => line.Rank >= page.First && line.Rank <= page.Last)
            .Select(line => string.Create(CultureInfo.InvariantCulture, $"{line.Rank},{line.Standing.Name},{line.Standing.Points},{line.Standing.Level}"));
        return Wire.Raw(string.Join(';', lines));
    }
}
