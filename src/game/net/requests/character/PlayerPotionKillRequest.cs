namespace KestroGames.Varnquist.Network.Requests;

/// <param name="potionIndex">Counted from 1.</param>
public sealed class PlayerPotionKillRequest(int potionIndex) : ARequest("PlayerPotionKill", potionIndex);
