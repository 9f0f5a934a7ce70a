namespace KestroGames.PracticeWorld;

/// <summary>What the practice support answers, by the words that it knows in a question.</summary>
public static class SupportAnswers
{
    /// <summary>The first one wins whose "support_hears_…" lists the beginning of a word of the question.</summary>
    static readonly string[] topics =
    [
        "password", "import", "delete", "mail", "account", "mushrooms", "gold", "quest", "fight", "guild", "item", "sound", "language", "slow", "holiday",
        "bug", "thanks", "hello",
    ];

    /// <returns>The text ID of the answer.</returns>
    public static string To(string question, string language)
    {
        string[] words = SmallTalk.WordsOf(question);
        return "support_answer_" + (Array.Find(topics, IsHeard) ?? (question.Contains('?') ? "question" : "other"));

        bool IsHeard(string topic) =>
            TextFiles.Find(language, "support_hears_" + topic)!.Split('|').Any(stem => words.Any(word => word.HasPrefix(stem)));
    }
}
