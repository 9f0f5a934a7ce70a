/*
 * Keeps the tavern's state from an answer: the special events, the dice game, the toilet and the
 * rewards of the quests, along with the daily login calendar. Most values are simply stored under
 * their key. The dice and the quest rewards also depend on what the model already holds, so the
 * order in which their answers arrive matters.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class TavernResponseHandler
{
    public static void TavernSpecial(GameModel model, Response response, string type) => model.Tavern.Special = response.Int(type);

    public static void TavernSpecialSub(GameModel model, Response response, string type) =>
        model.Tavern.SpecialSub = (SpecialSubEvent)response.Number(type);

    public static void TavernSpecialEnd(GameModel model, Response response, string type) => model.Tavern.SpecialEnd = response.Number(type);

    /// <summary>The first throw, then the second; a third begins anew. One with a face that only a newer server knows counts as none.</summary>
    public static void DiceStatus(GameModel model, Response response, string type)
    {
        const int Faces = 6;
        long[] dice = response.Numbers(type).ToArray();
        // One face outside 1 to 6 discards the whole throw, and the throws stored before stay as
        // they are.
        if (dice.Any(face => face is < 1 or > Faces)) return;
        // The two fields together tell which throw is next. Throws A, B and C leave A alone, then
        // A and B, then C alone.
        if (model.Tavern.DiceStatusFirstRoll is null || model.Tavern.DiceStatusSecondRoll is not null)
        {
            model.Tavern.DiceStatusFirstRoll = dice;
            // If the old second throw stayed, the next one would again be taken for a first.
            model.Tavern.DiceStatusSecondRoll = null;
        }
        else model.Tavern.DiceStatusSecondRoll = dice;
    }

    public static void DiceReward(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        // Anything but exactly two numbers leaves the last reward in place.
        if (v.Count == 2)
        {
            model.Tavern.DiceRewardType = v.Int(0);
            model.Tavern.DiceRewardAmount = v[1];
        }
    }

    public static void ToiletState(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        model.Tavern.CurrentEfficiency = v[0];
        model.Tavern.SacrificesRemaining = v[2];
    }

    /// <summary>Like what a gamble brought, this is read by the command that asked.</summary>
    public static void ToilettSpawnSlot(GameModel model, Response response, string type) => Log.Warning("ToilettSpawnSlot not handled!");

    public static void GambleGoldValue(GameModel model, Response response, string type) => Log.Warning("GambleGoldValue not handled!");

    public static void GambleCoinValue(GameModel model, Response response, string type) => Log.Warning("GambleCoinValue not handled!");

    public static void CalendarReward(GameModel model, Response response, string type)
    {
        // Without the trim, "3/" would split into two pieces and pass the check below with an
        // empty value. "3/50/" gives 50.
        var reward = new Fields(response.Raw(type).TrimEnd('/').Split('/'));
        if (reward.Count > 1) model.DailyLogin.LastRewardValue = reward.Number(1);
    }

    public static void CalendarInfo(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        // An odd count is only logged; the pairs are read all the same.
        if (v.Count % 2 != 0) Log.Error("calenderinfo must have a multiple of 2 value");
        model.DailyLogin.RewardInfo = [.. v.Groups(2).Select(pair => new DailyLoginReward((DailyLoginRewardType)pair[0], pair.Int(1)))];
    }

    /// <summary>The quests' rewards, which travel apart from the quests.</summary>
    public static void QuestOfferItems(GameModel model, Response response, string type)
    {
        var items = response.Items(type);
        var quests = model.Tavern.Quests;
        // When no quests are known yet, placeholders carry the rewards until the real ones come.
        // The local array is still the empty one, so the loop below then does nothing.
        if (quests.Length == 0)
            model.Tavern.Quests = [.. items.Select(item => new Quest(0, 0, 0, 0, 0, 0, item, QuestType.None))];
        // Rewards belong to quests by position, and the shorter side sets the limit: three items
        // and two quests change two.
        for (int i = 0; i < Math.Min(items.Length, quests.Length); i++) quests[i].Reward = items[i];
        response.AddDirtyModel(model.Tavern);
    }
}
