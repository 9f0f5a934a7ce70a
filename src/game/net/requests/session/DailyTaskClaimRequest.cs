/*
 * Claims a task chest; the type says which row the number belongs to.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class DailyTaskClaimRequest(ChestType type, int chest) : ARequest("DailyTaskClaim", type, chest);
