namespace KestroGames.Engine;

/// <summary>What a graphic draws with: the canvas stands on the upper left corner of its rectangle, y downwards, in its own units.</summary>
/// <param name="Alpha">Product of the groups above, capped.</param>
/// <param name="Scale">Pixels per own unit.</param>
/// <param name="Moving">A parent moves, turns or fades, so copies for this exact size are not worth making.</param>
public readonly record struct Drawing(SKCanvas Canvas, Vector2 Size, float Alpha, float Scale, bool Moving = false);
