/*
 * Tracks a run's stage; CurrentStep needs Step1 to Step3 consecutive.
 */
namespace KestroGames.Varnquist.DungeonModel;

public enum DungeonStatus
{
    None = 0,
    Decision = 1,
    Step1 = 10,
    Step2 = 11,
    Step3 = 12,
    RoomCompleted = 100,
    Dead = 101,
    DungeonCompleted = 102,
}
