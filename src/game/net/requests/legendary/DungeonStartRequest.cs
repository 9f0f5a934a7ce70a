/*
 * Starts a dungeon, sending its type first and the ultimate flag second.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class DungeonStartRequest(IADungeonType type, bool ultimate) : ARequest("IADungeonStart", type, ultimate);
