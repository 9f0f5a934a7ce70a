/*
 * Lists the states of a daily task; None is the default value.
 */
namespace KestroGames.Varnquist.Models;

public enum DailyTaskState
{
    None = 0,
    DoneAndAnimated = 1,
}
