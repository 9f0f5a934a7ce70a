using System.Globalization;

namespace KestroGames.Content;

/// <summary>A picture's name: the word that says who paints it, then parts, such as "monster/812" or "place/4/dusk".</summary>
public readonly struct ArtName
{
    readonly string[] parts;

    public ArtName(string full)
    {
        Full = full.ToLowerInvariant();
        parts = Full.Split('/');
    }

    public string Full { get; }
    public string Word => parts[0];
    public int Count => parts.Length;

    /// <summary>A part by its place, the word being 0; empty behind the last.</summary>
    public string this[int index] => index < parts.Length ? parts[index] : "";

    /// <summary>Everything behind the word.</summary>
    public string Rest => Full.Length > Word.Length ? Full[(Word.Length + 1)..] : "";

    /// <summary>A part as a number; the fallback if it is none.</summary>
    public int Number(int index, int fallback = 0) =>
        int.TryParse(this[index], NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : fallback;

    /// <summary>Randomness that belongs to this picture alone.</summary>
    public Dice Dice() => new(Full);

    public override string ToString() => Full;
}
