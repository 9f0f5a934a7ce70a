namespace KestroGames.Core.Loca;

/// <summary>Which of the given values a text uses, and in which order. Without indices all of them.</summary>
public struct IndexSelection(params int[]? indices)
{
    int[]? selectedValueIndices = indices;

    public static IndexSelection All => default;
    public static IndexSelection WithValues(params int[] indices) => new(indices);

    /// <summary>False only for an explicit choice of nothing.</summary>
    public readonly bool IsSet => selectedValueIndices is not { Length: 0 };

    public void SetIndices(params int[] indices) => selectedValueIndices = indices;

    public readonly string[] GetSelectedValues(string[]? values) =>
        selectedValueIndices == null || values == null
            ? values ?? []
            : Array.ConvertAll(selectedValueIndices, i => i >= 0 && i < values.Length ? values[i] : "");

    public readonly bool TryGetSelectedValues(string[]? values, out string[] selected)
    {
        selected = GetSelectedValues(values);
        return IsSet;
    }
}
