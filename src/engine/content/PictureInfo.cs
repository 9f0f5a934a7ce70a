namespace KestroGames.Engine;

/// <summary>What is known of a picture without painting it.</summary>
/// <param name="Border">Insets of a nine-slice, measured from the edge of <paramref name="Size"/>.</param>
/// <param name="Overflow">How far the painting reaches beyond its size on each side, for shadows and glow. Layouts need not know of it.</param>
public sealed record PictureInfo(Vector2 Size, Vector2 Pivot, Border Border = default, Border Overflow = default);
