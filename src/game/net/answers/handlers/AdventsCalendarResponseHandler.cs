namespace KestroGames.Varnquist.Network.Responses;

public static class AdventsCalendarResponseHandler
{
    /// <summary>What lies behind the door that opens now.</summary>
    public static void ParseAdventsCalendarReward(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        model.AdventsCalendar.AdventsReward = new Reward((RewardType)v[0], v[1]);
    }
}
