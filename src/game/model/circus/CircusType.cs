/*
 * Kind of circus that is set; a reset returns to None.
 */
namespace KestroGames.Varnquist.Models;

public enum CircusType
{
    None = 0,
    Artist = 1,
}
