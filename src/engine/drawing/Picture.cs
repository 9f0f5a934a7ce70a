namespace KestroGames.Engine;

/// <summary>A sprite on its way to the canvas, in the manner of its image.</summary>
readonly record struct Picture(Image Image, Sprite Sprite, ColorMatrix? Colors, float Alpha, SKBlendMode Blend = SKBlendMode.SrcOver)
{
    /// <summary>The same in a colour, whose alpha counts too.</summary>
    public Picture Tinted(in Color tint) => this with { Colors = ColorMatrix.Join(Colors, ColorMatrix.Tint(tint)), Alpha = Alpha * Math.Clamp(tint.A, 0, 1) };
}
