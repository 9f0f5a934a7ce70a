namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressUpgradeRequest(UnitType unitType) : ARequest("FortressUpgrade", unitType);
