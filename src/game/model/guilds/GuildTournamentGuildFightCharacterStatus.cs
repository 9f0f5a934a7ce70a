/*
 * Tells whether the character has signed up; 0 means not.
 */
namespace KestroGames.Varnquist.Models;

public enum GuildTournamentGuildFightCharacterStatus
{
    NotSignedUp = 0,
    SignedUp = 1,
    NotAvailable = 2,
}
