namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressGroupBonusUpgradeRequest() : ARequest("FortressGroupBonusUpgrade");
