namespace KestroGames.Engine;

/// <summary>A sprite on its way to the canvas, in the manner of its image.</summary>
readonly record struct Picture(Image Image, Sprite Sprite, ColorMatrix? Colors, float Alpha, SKBlendMode Blend = SKBlendMode.SrcOver);
