namespace KestroGames.Engine;

/// <summary>Collects what is wrong with a template, so that all of it is told at once.</summary>
sealed class TemplateErrors
{
    readonly List<(Spot Spot, string Text)> found = [];

    public void Add(Spot spot, string text) => found.Add((spot, text));

    /// <param name="wrong">What was written.</param>
    /// <param name="right">What could have been meant.</param>
    public void Add(Spot spot, string text, string wrong, IEnumerable<string> right) => Add(spot, text + Suggestion(wrong, right));

    public IEnumerable<string> Texts =>
        found.OrderBy(f => f.Spot.File, StringComparer.Ordinal).ThenBy(f => f.Spot.Line).ThenBy(f => f.Spot.Column)
            .Select(f => $"{f.Spot}: {f.Text}").Distinct();

    public static string Suggestion(string wrong, IEnumerable<string> right)
    {
        var best = right.Distinct().Select(r => (Name: r, Distance: Distance(wrong.ToLowerInvariant(), r.ToLowerInvariant())))
            .OrderBy(r => r.Distance).FirstOrDefault();
        return best.Name != null && best.Distance <= 1 + wrong.Length / 5 ? $"; did you mean \"{best.Name}\"?" : "";
    }

    /// <summary>Letters to add, drop or change on the way from one word to the other.</summary>
    static int Distance(string a, string b)
    {
        int[] row = Enumerable.Range(0, b.Length + 1).ToArray();
        for (int i = 1; i <= a.Length; i++)
        {
            int diagonal = row[0];
            row[0] = i;
            for (int j = 1; j <= b.Length; j++)
            {
                int changed = diagonal + (a[i - 1] == b[j - 1] ? 0 : 1);
                diagonal = row[j];
                row[j] = Math.Min(changed, 1 + Math.Min(row[j], row[j - 1]));
            }
        }
        return row[^1];
    }
}
