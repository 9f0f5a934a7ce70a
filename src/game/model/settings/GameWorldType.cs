/*
 * Kinds of game world; one whose type is never set is Standard.
 */
namespace KestroGames.Varnquist.Models;

public enum GameWorldType
{
    Standard = 0,
    Partner = 1,
    Speed = 2,
    Test = 3,
    Dev = 4,
    Beta = 5,
}
