namespace KestroGames.Varnquist.Network.Responses;

public static class AchievementResponseHandler
{
    /// <summary>The state of all achievements. New ones are announced as soon as the list has them finished, each once.</summary>
    public static void Achievement(GameModel model, Response response, string type)
    {
        var achievements = model.Achievements;
        achievements.ListOfAchievements = response.Numbers(type).ToArray();
        foreach (int id in achievements.NewAchievements.ToArray())
            if (achievements.IsFinished((AchievementType)id) && achievements.DisplayedUnlock.Add(id))
                EventBus.Instance.OnAchievementUnlocked(id);
    }

    public static void NewAchievement(GameModel model, Response response, string type) =>
        model.Achievements.NewAchievements.UnionWith(response.Numbers(type).ToArray().Where(id => id != 0).Select(id => (int)id));

    public static void ScrapBook(GameModel model, Response response, string type)
    {
        if (ScrapbookDecode(response.Text(type)) is { } found) model.Scrapbooks.FoundCollectionThings = found;
    }

    public static void Legendaries(GameModel model, Response response, string type)
    {
        if (ScrapbookLegendaryDecode(response.Text(type)) is { } found) model.Scrapbooks.FoundLegendaries = found;
    }

    /// <summary>What was found for the album, each byte from its highest bit.</summary>
    public static bool[]? ScrapbookDecode(string base64EncodedData) => Flags(base64EncodedData, highestFirst: true);

    /// <summary>The legendary finds, each byte from its lowest bit.</summary>
    public static bool[]? ScrapbookLegendaryDecode(string base64EncodedData) => Flags(base64EncodedData, highestFirst: false);

    /// <summary>The bits of a Base64 text, in which "-" and "_" stand for "+" and "/"; nothing for a text that is none.</summary>
    static bool[]? Flags(string text, bool highestFirst)
    {
        byte[] bytes = new byte[text.Length];
        if (text.Length == 0 || !Convert.TryFromBase64String(text.Replace('-', '+').Replace('_', '/'), bytes, out int length)) return null;
        bool[] flags = new bool[8 * length];
        for (int i = 0; i < flags.Length; i++) flags[i] = (bytes[i / 8] >> (highestFirst ? 7 - i % 8 : i % 8) & 1) != 0;
        return flags;
    }
}
