/*
 * Numbers the comics; a ComicConfig whose Type was not set has None.
 */
namespace KestroGames.Varnquist.Models;

public enum ComicType
{
    None = 0,
    HeroBoard = 1,
    Tavern = 2,
    Training = 3,
}
