namespace KestroGames.Varnquist.Network.Requests;

public sealed class CircusPreviewRewardRequest(int mode) : ARequest("CircusPreviewReward", mode);
