/*
 * Reads the rewards waiting in the inbox, and the resources and items that a reward holds. The
 * inbox list is rebuilt from one flat run of pieces, six to an entry. Resources and items arrive
 * under separate keys, so the resource handler checks whether items came in the same answer.
 */
namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Rewards that wait in the inbox until they are claimed.</summary>
public static class PendingRewardsResponseHandler
{
    const int EntryLength = 6;

    public static void PendingRewards(GameModel model, Response response, string type)
    {
        var list = model.Messages.PendingRewardsMessageList;
        // Emptied and marked dirty before the length is checked, so an answer without a whole
        // entry still clears the inbox.
        list.Clear();
        model.Messages.WasMergedListUpdated = false;
        response.AddDirtyModel(model.Messages);
        if (response.Texts(type) is not { Length: >= EntryLength } pieces) return;
        // Thirteen pieces give two entries, and the single piece left over is dropped. An entry is
        // also left out when its end, field 5, is not later than the estimated server time.
        foreach (var p in pieces.Chunk(EntryLength).Where(entry => entry.Length == EntryLength).Select(entry => new Fields(entry)))
            if (p.Number(5) > model.Server.EstimatedServerTime)
                list.Add(new PendingRewardsMessage
                {
                    ID = p.Number(0),
                    PendingRewardStatus = (PendingRewardStatus)p.Number(1),
                    RewardMessageType = (RewardMessageType)p.Number(2),
                    Subject = p.Raw(2),
                    Name = p.Text(3),
                    BoughtTime = p.Number(4),
                    Date = p.Int(4),
                    DeleteDate = p.Int(5),
                    Sender = "admin_news",
                    // Never shown; a message without a text would be fetched.
                    Text = "test",
                    Type = MessageType.PendingRewards,
                });
    }

    public static void PendingRewardRessources(GameModel model, Response response, string type)
    {
        var rewards = model.PendingRewards;
        var v = response.Numbers(type);
        // Without items in this answer, those of an earlier reward would remain. When there are
        // some, PendingRewardItems sets them, whichever handler runs first.
        if (!response.HasMessage("pendingrewarditems")) rewards.RewardItems = [];
        rewards.PendingRewardRessources.Clear();
        // Amounts of the same kind add up: the pairs 3, 100 and 3, 50 leave 150 under kind 3. Void
        // is skipped.
        foreach (var pair in v.Groups(2))
            if ((RewardType)pair[0] is var kind and not RewardType.Void)
                rewards.PendingRewardRessources[kind] = rewards.PendingRewardRessources.GetValueOrDefault(kind) + pair[1];
        if (v.Exists) response.AddDirtyModel(rewards);
    }

    public static void PendingRewardItems(GameModel model, Response response, string type)
    {
        model.PendingRewards.RewardItems = response.Items(type);
        response.AddDirtyModel(model.PendingRewards);
    }
}
