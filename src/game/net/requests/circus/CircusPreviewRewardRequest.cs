namespace KestroGames.Varnquist.Network.Requests;

public sealed class CircusPreviewRewardRequest(int tab) : ARequest("CircusPreviewReward", tab);
