namespace KestroGames.Content;

/// <summary>One picture of a <see cref="ListedPainter"/>: its measures, and what draws it.</summary>
/// <param name="Border">Nine-slice borders of a picture that stretches.</param>
/// <param name="Overflow">How far shadows and glow reach beyond the size on each side.</param>
/// <param name="Pivot">The point that an image's position means, from 0 to 1, growing upward; the middle if none is given.</param>
sealed record Painting(SKSizeI Size, Action<Pen> Draw, SKRect Border = default, SKRect Overflow = default, SKPoint? Pivot = null);
