namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerCombatLogDungeonInfoRequest(long combatLogID) : ARequest("PlayerCombatLogDungeonInfo", combatLogID);
