/*
 * Names the side of a race; CharacterHelper.GetAttitude derives it from the race.
 */
namespace KestroGames.Varnquist.Models;

public enum Attitude
{
    None = -1,
    Good = 0,
    Evil = 1,
}
