namespace KestroGames.Engine;

/// <summary>What a graphic draws with: the canvas stands on the upper left corner of its rectangle, y downwards, in its own units.</summary>
/// <param name="Alpha">Product of the groups above, capped.</param>
/// <param name="Scale">Pixels per own unit.</param>
/// <param name="Matrix">From own units to pixels.</param>
/// <param name="CanvasScale">Pixels per unit of the canvas it lies on, whatever scales stand between.</param>
public readonly record struct Drawing(SKCanvas Canvas, Vector2 Size, float Alpha, float Scale, SKMatrix Matrix, float CanvasScale);
