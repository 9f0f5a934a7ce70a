namespace KestroGames.Varnquist.View.Components;

/// <summary>A small face, and what one types for it.</summary>
public sealed class Emote
{
    string? symbolString;

    /// <summary>The picture's name among the symbols of texts.</summary>
    public string Symbol { get; set; } = "";

    /// <summary>The first is its name, the others are short cuts.</summary>
    public List<string> Keywords { get; set; } = [];

    public string SymbolString => symbolString ??= $"<sprite=\"{Symbol}\" index=0>";
}
