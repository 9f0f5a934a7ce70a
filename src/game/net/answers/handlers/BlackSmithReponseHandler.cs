namespace KestroGames.Varnquist.Network.Responses;

public static class BlackSmithReponseHandler
{
    public static void Smith(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        (model.Blacksmith.SmithSpendCountToday, model.Blacksmith.SmithDateLastSpend) = (v[0], v[1]);
    }
}
