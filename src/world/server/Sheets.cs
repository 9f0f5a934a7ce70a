namespace KestroGames.PracticeWorld;

/// <summary>A message that tells stored state. It travels whenever its text has changed.</summary>
/// <param name="Write">The value, made by <see cref="Wire"/>; null for none. It depends on stored times, never on seconds left.</param>
/// <param name="With">Another sheet that must travel beside this one.</param>
sealed record Sheet(string Name, Func<Hero, string?> Write, string With = "");

/// <summary>The sheets of one feature. Found by reflection.</summary>
abstract class Sheets
{
    static readonly Sheet[] All =
        [.. typeof(Sheets).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Sheets)))
            .Select(type => (Sheets)Activator.CreateInstance(type)!)
            .OrderBy(sheets => sheets.Place).ThenBy(sheets => sheets.GetType().Name, StringComparer.Ordinal)
            .SelectMany(sheets => sheets.List)];

    /// <summary>Some messages are read in the light of others: the character's save comes first, the unlocked features come last.</summary>
    protected virtual int Place => 0;

    protected abstract IEnumerable<Sheet> List { get; }

    /// <summary>What the session's client does not know yet.</summary>
    /// <param name="taken">Names that the answer has already. A sheet of such a name waits for the next one.</param>
    public static IEnumerable<(string Name, string Value)> News(Session session, IReadOnlySet<string> taken)
    {
        foreach (string name in taken) session.Doubt(name);
        var values = All.Where(sheet => !taken.Contains(sheet.Name))
            .Select(sheet => (Sheet: sheet, Value: sheet.Write(session.Hero))).ToList();
        // The client forgets what has gone, such as a guild that was left: if it comes back, it is news.
        foreach (var gone in values.Where(pair => pair.Value == null)) session.Doubt(gone.Sheet.Name);
        values.RemoveAll(pair => pair.Value == null);
        var news = values.Where(pair => session.IsNews(pair.Sheet.Name, pair.Value!)).Select(pair => pair.Sheet).ToHashSet();
        var along = news.Select(sheet => sheet.With).ToHashSet();
        return from pair in values where news.Contains(pair.Sheet) || along.Contains(pair.Sheet.Name) select (pair.Sheet.Name, pair.Value!);
    }
}
