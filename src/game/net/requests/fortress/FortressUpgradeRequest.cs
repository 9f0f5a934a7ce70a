namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressUpgradeRequest(UnitType unit) : ARequest("FortressUpgrade", unit);
