namespace KestroGames.Varnquist.View.Components;

/// <summary>Gems, small enough to stand on other pictures.</summary>
public sealed class TinyGemSprites
{
    const int Sizes = 3, Kinds = 7;

    /// <param name="gemIndex">The size in the tens, from 1 for small; the kind in the units.</param>
    public Sprite GetGemSprite(int gemIndex) =>
        gemIndex / 10 is >= 1 and <= Sizes && gemIndex % 10 < Kinds ? Sprite.Named($"item/gem/1/{gemIndex}") : SpriteProvider.DefaultSprite;
}
