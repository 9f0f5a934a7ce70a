/*
 * Buys an upgrade by slot; 2 means the alternative price, 1 the usual.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossUpgradeBuyRequest(int slot, bool payAlternativePrice)
    : ARequest("WorldBossUpgradeBuy", slot, payAlternativePrice ? 2 : 1);
