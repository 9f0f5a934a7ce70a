/*
 * Carries an expedition from offer to reward in model.Expeditions: the two options in the tavern,
 * the state of the running one, its crossroads, monster and halftime choice, and the final
 * rewards. Each message has its own handler, which replaces its part of the model and marks it as
 * dirty. Halftime and final rewards share ParseRewardArray, with different ways to find the number
 * of rewards.
 */
namespace KestroGames.Varnquist.Network.Responses;

public static class ExpeditionResponseHandler
{
    /// <summary>
    /// Values for one option in the tavern; the second option starts at this offset.
    /// </summary>
    const int OfferLength = 8;
    /// <summary>
    /// Values that a state must have, at 0 to 19. The quest type at 20 is optional.
    /// </summary>
    const int StateLength = 20;

    public static void Expeditions(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        // Both options are needed, so fewer than 16 values keep the earlier ones.
        if (v.Count < 2 * OfferLength)
        {
            Log.Error("Not enough values for expeditions-Response");
            return;
        }
        model.Expeditions.TavernOptions = [Option(v), Option(v.From(OfferLength))];
        response.AddDirtyModel(model.Expeditions);

        static ExpeditionOption Option(Numbers v) => new()
        {
            QuestEncounter = (EncounterID)v[0],
            BonusEncounters = [(EncounterID)v[1], (EncounterID)v[2], (EncounterID)v[3]],
            Locations = [v.Int(4), v.Int(5)],
            ThirstSeconds = v[6],
            Marker = (ExpeditionMarkerType)v[7],
        };
    }

    public static void ExpeditionState(GameModel model, Response response, string type)
    {
        var own = model.Expeditions;
        var v = response.Numbers(type);
        if (v.Count < StateLength) return;
        own.CrossroadNumber = (byte)v[0];
        own.Location = v.Int(1);
        own.State = (ExpeditionState)v[2];
        own.QuestEncounter = (EncounterID)v[3];
        own.BonusEncounters = [(EncounterID)v[4], (EncounterID)v[5], (EncounterID)v[6]];
        own.QuestEncounterAmount = (short)v[7];
        own.QuestEncounterMaxAmount = (short)v[8];
        own.EncounterLog = [(EncounterID)v[9], (EncounterID)v[10], (EncounterID)v[11], (EncounterID)v[12]];
        own.Score = v.Int(13);
        own.Stars = (byte)v[14];
        own.ActionStartTime = v[15];
        own.ActionEndTime = v[16];
        own.QuestWinPoints = (short)v[17];
        own.QuestLosePoints = (short)v[18];
        own.QuestPointsPerCollected = (short)v[19];
        // With exactly 20 values the earlier quest type stays.
        if (v.Count > StateLength) own.QuestType = (ExpeditionQuestType)v[20];
        // Comes after the fields above are stored, since it asks the updated model. The enum needs
        // the prefix Models because the method of the same name hides it here.
        if (own.State == Models.ExpeditionState.Waiting && own.IsLastCrossroad)
            own.RewardUnlocks = PlayerResponseHandler.GetNewUnlocks(model, response, 2, UnlockHelper.IsFightOrExpeditionRewardUnlock);
        response.AddDirtyModel(own);
    }

    public static void ExpeditionCrossroad(GameModel model, Response response, string type)
    {
        model.Expeditions.CrossroadEncounters = [.. response.Numbers(type).Groups(2)
            .Select(v => new WeightedEncounter { ID = (EncounterID)v[0], Points = v.Int(1) })];
        response.AddDirtyModel(model.Expeditions);
    }

    public static void ExpeditionMonster(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        // The sign is turned around: 12 in the message is stored as -12.
        model.Expeditions.MonsterFaceId = -v.Int(0);
        model.Expeditions.InventorySpaceNeeded = (byte)v[1];
        response.AddDirtyModel(model.Expeditions);
    }

    public static void ExpeditionHalftime(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        model.Expeditions.MonsterFaceId = -v.Int(0);
        // No count is sent, so it follows from the length: five values are the face and two
        // rewards. An empty message gives -1 / 2, which is 0 in whole numbers.
        model.Expeditions.HalfTimeRewardOptions = ParseRewardArray((v.Count - 1) / 2, v, 1);
        response.AddDirtyModel(model.Expeditions);
    }

    /// <summary>The rewards at the end. Experience comes twice; the second time it is what the stars added.</summary>
    public static void ExpeditionRewardRessources(GameModel model, Response response, string type)
    {
        var v = response.Numbers(type);
        bool hasXP = false;
        long starXP = 0L;
        // The first value counts numbers, not pairs, hence the half. For 6, then XP 100, another
        // type 50 and XP 20, the rewards are the first two, and 20 becomes StarXP. The callback
        // relies on being called in message order.
        model.Expeditions.Rewards = ParseRewardArray(v.Int(0) / 2, v, 1, (reward, amount) =>
        {
            bool isStarXP = hasXP && reward == RewardType.XP;
            if (isStarXP) starXP = amount;
            hasXP |= reward == RewardType.XP;
            return !isStarXP;
        });
        // The array is complete by now, so the callback has already set starXP.
        model.Expeditions.StarXP = starXP;
        response.AddDirtyModel(model.Expeditions);
    }

    public static void ExpeditionRewardItems(GameModel model, Response response, string type)
    {
        model.Expeditions.RewardItems = response.Items(type);
        response.AddDirtyModel(model.Expeditions);
    }

    /// <summary>As many pairs of type and amount as were announced, less those that are missing, empty or not wanted.</summary>
    public static Reward[] ParseRewardArray(int amount, Numbers values, int startOffset, Func<RewardType, long, bool>? isWanted = null)
    {
        var pairs = values.From(startOffset);
        // Only logged: the rewards that did arrive are still returned. 2L keeps the product from
        // overflowing.
        if (pairs.Count < 2L * amount)
            Log.Error($"Not enough fields to parse {amount} rewards. Reducing to parsing only {pairs.Count / 2} rewards");
        // Take comes before the filter, so a pair with amount 0 uses up one of the announced
        // places and the result can be shorter than amount. Such pairs never reach isWanted.
        return [.. pairs.Groups(2).Take(amount).Where(v => v[1] != 0 && isWanted?.Invoke((RewardType)v[0], v[1]) != false)
            .Select(v => new Reward((RewardType)v[0], v[1]))];
    }
}
