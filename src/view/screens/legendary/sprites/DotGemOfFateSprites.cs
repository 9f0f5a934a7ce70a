/*
 * Holds the gem pictures as a list and picks one by the gem type's distance from the first type.
 */
namespace KestroGames.Varnquist.View.Components;

[LiesIn("dot/gemsoffate")]
public sealed class DotGemOfFateSprites
{
    /// <summary>In full resolution, whatever the settings say.</summary>
    public static readonly ContentIdentifier GemOfFateIdentifier = new(typeof(DotGemOfFateSprites), "dot/gemsoffate", "gemsoffate");

    public List<Sprite> GemsOfFate { get; set; } = [];

    /// <summary>
    /// GemOfFate1 is index 0. A type before it or past the end of the list yields the default
    /// sprite, not an exception.
    /// </summary>
    public Sprite GetGemOfFateSprites(DungeonGemOfFate gemOfFateType) =>
        GemsOfFate.ElementAtOrDefault(gemOfFateType - DungeonGemOfFate.GemOfFate1) ?? SpriteProvider.DefaultSprite;
}
