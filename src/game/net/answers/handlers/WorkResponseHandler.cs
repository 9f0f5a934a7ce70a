/*
 * Stores the hourly wage and the work reward in the game state machine; the two handlers touch
 * different properties, so their order does not matter.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class WorkResponseHandler
{
    public static void WagesPerHour(GameModel model, Response response, string type)
    {
        model.GameStateMachine.WagesPerHour = response.Number(type);
        response.AddDirtyModel(model.GameStateMachine);
    }

    public static void WorkReward(GameModel model, Response response, string type)
    {
        model.GameStateMachine.WorkReward = response.Number(type);
        response.AddDirtyModel(model.GameStateMachine);
    }
}
