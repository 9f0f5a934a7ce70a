/*
 * Puts the first two numbers of the message into the blacksmith model, replacing the old ones.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class BlackSmithReponseHandler
{
    public static void Smith(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        model.Blacksmith.SmithSpendCountToday = v[0];
        model.Blacksmith.SmithDateLastSpend = v[1];
    }
}
