/*
 * Attacks an enemy in the underworld, named by ID only.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class UnderworldAttackRequest(long enemyID) : ARequest("UnderworldAttack", enemyID);
