/*
 * Names the states of an achievement, with each value fixed explicitly.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

public enum AchievementStatus
{
    None = 0,
    Unknown = 1,
    Locked = 2,
    InProgress = 3,
    Finished = 4,
}
