/*
 * Upgrades one type of underworld unit; no price is sent.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnderworldUpgradeUnitRequest(UnderworldUnitType unitType) : ARequest("UnderworldUpgradeUnit", unitType);
