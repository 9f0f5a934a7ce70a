namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerVoteForAppRequest(AppStore store) : ARequest("PlayerVoteForApp", store);
