/*
 * Holds the shadow settings by monster, and names its own content so that ExpeditionsMonsterScreen
 * can preload it.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The shadows that the monsters of expeditions throw.</summary>
[LiesIn("expeditions/monster_positions", "ExpeditionsMonsterConfig", HasTwin = false)]
public sealed class ExpeditionsMonsterConfig
{
    public static ContentIdentifier ContentIdentifier => ContentIdentifierHelper.GetIdentifier(typeof(ExpeditionsMonsterConfig));

    public List<ExpeditionsMonster> Monster { get; set; } = [];

    /// <summary>
    /// Returns the first entry with this id, or null if none is listed.
    /// </summary>
    public ExpeditionsMonster? Get(int monsterId) => Monster.Find(entry => entry.MonsterId == monsterId);
}
