/*
 * Stores the number of the reward's sub event in the tavern model.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class RewardSubEventHandler
{
    public static void RewardSubEvents(GameModel model, Response response, string type) =>
        model.Tavern.RewardSubEvent = (SpecialSubEvent)response.Number(type);
}
