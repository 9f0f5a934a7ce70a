/*
 * Holds the progress of a tower climb and finds companions in it by type or class. The server
 * fields are plain values, and ResetModel empties them, after which both lookups return null.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The dungeon of a hundred levels that the character climbs with three companions.</summary>
public class Tower(GameModel root) : AModel<GameModel>(root)
{
    public DungeonState State { get; set; }
    public long PlayerID { get; set; }
    public long FileOffset { get; set; }
    public long CompletedLevels { get; set; }
    public long EnemyLevel { get; set; }

    /// <summary>Bert, Mark and Kunigunde.</summary>
    public Companion[] Companions { get; set; } = [];

    public long LastTryDate { get; set; }

    /// <summary>
    /// The level to fight next: 0 completed gives 1, 99 gives 100.
    /// </summary>
    public int CurrentLevel => (int)CompletedLevels + 1;
    /// <summary>
    /// Type value 1 reads index 0, so the array must keep that order; outside it the result is
    /// null.
    /// </summary>
    public Companion? GetCompanion(CompanionType type) => Companions.ElementAtOrDefault((int)type - 1);
    public Companion? GetCompanion(Class type) => Companions.FirstOrDefault(c => c.Class == type);

    public override void ResetModel()
    {
        Companions = [];
        FileOffset = CompletedLevels = PlayerID = LastTryDate = EnemyLevel = 0;
        State = DungeonState.None;
    }
}
