namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerPotionKillRequest(int potionNumber) : ARequest("PlayerPotionKill", potionNumber);
