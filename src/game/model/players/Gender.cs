/*
 * Numbers the genders; OwnPlayer.GenderString writes "m" for None as well as for Male.
 */
namespace KestroGames.Varnquist.Models;

public enum Gender : byte
{
    None = 0,
    Male = 1,
    Female = 2,
}
