/*
 * Joins the world boss fight for the given number of hours.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossJoinRequest(int hoursToJoin) : ARequest("WorldBossJoin", hoursToJoin);
