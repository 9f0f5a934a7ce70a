/*
 * Day is also the default value, so Server flags an override separately.
 */
namespace KestroGames.Varnquist.Models;

public enum Daytime
{
    Day = 0,
    Night = 1,
}
