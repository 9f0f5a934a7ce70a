namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Reads the brackets that an event rewards, and their rewards.</summary>
public static class EventBracketsResponseHandler
{
    /// <summary>Makes ranges of ranks, which follow each other, from their sizes.</summary>
    public static void ParseBracketList(Numbers sizes, Action<EventBracket> addBracket, Action<int> setHighestRank)
    {
        int number = 1;
        int start = 1;
        for (int i = 0; i < sizes.Count; i++)
        {
            int size = sizes.Int(i);
            if (size <= 0) continue;
            addBracket(new EventBracket(number++, start, start + size - 1));
            start += size;
        }
        setHighestRank(start - 1);
    }

    /// <summary>One text for each bracket, of pairs. A text of a single number ends the list.</summary>
    public static void ParseBracketRewards(Response response, string type, List<EventBracket> brackets)
    {
        foreach (var bracket in brackets) bracket.Rewards.Clear();
        if (response.Texts(type) is not { Length: > 1 } texts) return;
        for (int i = 0; i < texts.Length; i++)
        {
            if (i >= brackets.Count)
            {
                Log.Warning("Not all bracket rewards were parsed. The amount of brackets is smaller than the amount of bracket rewards.");
                return;
            }
            var p = new Fields(texts[i].Split(','));
            if (p.Count == 1) return;
            for (int at = 0; at + 1 < p.Count; at += 2)
                brackets[i].Rewards.Add(new Reward((RewardType)p.Number(at), p.Number(at + 1)));
        }
    }
}
