/*
 * Marks of a player that can be combined bitwise, so each needs a power of two of its own; after
 * 8192 the next free one is 16384.
 */
namespace KestroGames.Varnquist.Models;

[Flags]
public enum PlayerSpecialFlags
{
    None = 0,
    Unknown1 = 1,
    Unknown2 = 2,
    Unknown4 = 4,
    Unknown8 = 8,
    Unknown16 = 16,
    HasGoldFrame = 32,
    GuildTournamentGold = 64,
    GuildTournamentSilver = 128,
    GuildTournamentBronze = 256,
    OfficalCreator = 512,
    DiscordModerator = 1024,
    HasStreamFrame = 2048,
    HasZenFrame = 4096,
    HasSilverFrame = 8192,
}
