/*
 * Keeps a list of sprites for each part of the giant, and both the count and the lookup choose the
 * list through GetSpriteList.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The looks of the giant's three parts at one strength, or broken.</summary>
public sealed class WbBossSprites
{
    public List<Sprite> TopSprites { get; set; } = [];
    public List<Sprite> MiddleSprites { get; set; } = [];
    public List<Sprite> BottomSprites { get; set; } = [];

    public int GetMaxForTowerLevel(WbTowerLevel level) => GetSpriteList(level).Count;

    public Sprite GetSprite(WbTowerLevel level, int index)
    {
        // An index outside the list, or a level without one, ends in a log entry and the default
        // sprite, not in an exception.
        if (GetSpriteList(level).ElementAtOrDefault(index) is { } sprite) return sprite;
        Log.Error($"No sprite list or not enough sprites for tower level {level} and index {index}");
        return SpriteProvider.DefaultSprite;
    }

    List<Sprite> GetSpriteList(WbTowerLevel level) => level switch
    {
        WbTowerLevel.Top => TopSprites,
        WbTowerLevel.Middle => MiddleSprites,
        WbTowerLevel.Bottom => BottomSprites,
        _ => [],
    };
}
