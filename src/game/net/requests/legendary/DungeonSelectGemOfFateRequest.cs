/*
 * Sends the chosen gem of fate, which the command calls a soul stone.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class DungeonSelectGemOfFateRequest(DungeonGemOfFate gemOfFate) : ARequest("IADungeonSelectSoulStone", gemOfFate);
