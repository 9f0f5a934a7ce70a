/*
 * Fights another player's pets; the element goes as text, converted with the plus-one option.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PetsPvPFightRequest(bool useCoin, long enemyID, PetType element)
    : ARequest("PetsPvPFight", useCoin, enemyID, RequestHelper.AsString(element, plusOne: true));
