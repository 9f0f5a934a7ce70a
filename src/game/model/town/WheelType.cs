/*
 * Tells three kinds of wheel apart, with Normal as the default.
 */
namespace KestroGames.Varnquist.Models;

public enum WheelType
{
    Normal = 0,
    New = 1,
    NewWithFruit = 2,
}
