/*
 * Holds the sprites of the tower's levels and its fighters.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The tower's levels and who stands on them.</summary>
[LiesIn("worldboss/wbfight", "WbFightSprites")]
public sealed class WbFightSprites
{
    public List<WbTowerLevelSprites> TowerLevelSprites { get; set; } = [];
    public List<Sprite> TowerCharacters { get; set; } = [];

    /// <summary>
    /// Throws when no entry has this level, so the content must cover each level asked for.
    /// </summary>
    public WbTowerLevelSprites GetWbTowerLevelSprites(WbTowerLevel level) => TowerLevelSprites.First(sprites => sprites.TowerLevel == level);
}
