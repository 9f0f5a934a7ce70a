namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnderworldUpgradeUnitRequest(UnderworldUnitType unit) : ARequest("UnderworldUpgradeUnit", unit);
