/*
 * Carries the texts that fill a lookup's placeholders, each at the array position equal to its
 * placeholder's index. The factories turn their input into strings at once, so generators run and
 * text IDs are localized when the selection is built, not when it is read.
 */
namespace KestroGames.Core.Loca;

/// <summary>The placeholder values of one lookup.</summary>
public readonly struct ValuesSelection(params string[]? values)
{
    const string Discarded = "[]";

    public static ValuesSelection None => default;

    public string[]? SelectedValues { get; } = values;
    /// <summary>
    /// False for null, as in None, and also for an empty array.
    /// </summary>
    public bool IsSet => SelectedValues is { Length: > 0 };

    public static ValuesSelection WithValues(params string[] values) => new(values);
    public static ValuesSelection WithValues(params Func<string>?[] generators) => new(Array.ConvertAll(generators, g => g?.Invoke() ?? ""));
    public static ValuesSelection WithLocalizedTextIDs(params string[] ids) => new(Array.ConvertAll(ids, id => LocaProvider.Localize(id)));

    /// <summary>For texts that are given only some of their values: the others are marked as left out.</summary>
    public static ValuesSelection WithDiscardValues(IReadOnlyList<int> discarded, IReadOnlyList<(int Index, string Text)> actual)
    {
        // Together the lists must name each index from 0 up to the summed count minus 1. Discarded
        // 0 and 2 with actual (1, "x") give "[]", "x", "[]"; a higher index throws.
        string[] slots = new string[discarded.Count + actual.Count];
        foreach (int index in discarded) slots[index] = Discarded;
        foreach (var (index, text) in actual)
        {
            // A slot that is already taken is reported by its one-based number, then overwritten,
            // so the later text wins.
            if (slots[index] != null)
                Log.Error($"Supposed actual value placeholder {index + 1} already occupied by dummy value! May result in erroneous lokalisation behaviour!");
            slots[index] = text;
        }
        return new(slots);
    }

    public static implicit operator string[]?(ValuesSelection selection) => selection.SelectedValues;
    public static implicit operator ValuesSelection(string value) => new(value);
    public static implicit operator ValuesSelection(string[] values) => new(values);
}
