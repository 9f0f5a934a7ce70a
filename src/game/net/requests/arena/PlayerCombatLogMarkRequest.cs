namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerCombatLogMarkRequest(CombatLogFlag flag, long combatLogID)
    : ARequest("PlayerCombatLogMark", combatLogID, flag);
