namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerCombatLogDeleteRequest(long combatLogID) : ARequest("PlayerCombatLogDelete", combatLogID);
