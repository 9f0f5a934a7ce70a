using System.Text.RegularExpressions;

namespace KestroGames.PracticeWorld;

/// <summary>What strangers say, in the language of whoever listens.</summary>
static partial class SmallTalk
{
    const int ShortestThought = 3, LongestThought = 12, WelcomeAfter = 30, Beginner = 5;

    /// <summary>What a text is about, by the words in it that its language's "chat_hears_…" lists.</summary>
    static readonly string[] topics = ["thanks", "bye", "hello"];

    /// <summary>Strangers always answer a new voice; later they sometimes have their mouths full.</summary>
    public static void Answer(Hero me, Stranger stranger, string text)
    {
        if (me.Talk.Answers > 0 && me.Realm.Random.Next(5) == 0) return;
        string topic = TopicOf(me, text);
        me.Talk.Hear(stranger.ID, stranger.Name, Pick(me, $"chat_stranger_{topic}_", stranger.ID + me.Talk.Answers), Soon(me));
        me.Talk.Answers++;
    }

    /// <summary>Somebody else who has not been here for long speaks first, so that a new player has a name to whisper to.</summary>
    public static void Welcome(Hero me)
    {
        var beginner = BeginnerBeside(me);
        me.Talk.Hear(beginner.ID, beginner.Name, Pick(me, "chat_stranger_welcome_", me.ID), me.Realm.Now + WelcomeAfter);
    }

    public static Stranger BeginnerBeside(Hero me)
    {
        var population = me.Realm.Population(me.World);
        return Enumerable.Range(me.ID, Population.Strangers).Select(number => population.Find(1 + number * 37 % Population.Strangers)!)
            .First(stranger => stranger.Level <= Beginner);
    }

    /// <summary>One of a group of numbered texts.</summary>
    public static string Pick(Hero me, string group, int number)
    {
        int count = 0;
        while (Text(me, $"{group}{count + 1}") != "") count++;
        return Text(me, $"{group}{number % count + 1}");
    }

    public static long Soon(Hero me) => me.Realm.Now + me.Realm.Random.Next(ShortestThought, LongestThought);

    /// <summary>In small letters. What an apostrophe joins is heard as a whole and in its parts.</summary>
    public static string[] WordsOf(string text)
    {
        string[] words = [.. Word.Matches(text.ToLowerInvariant()).Select(word => word.Value)];
        return [.. words, .. words.SelectMany(word => word.Split('\'', '’'))];
    }

    public static string TopicOf(Hero me, string text)
    {
        string[] words = WordsOf(text);
        return topics.FirstOrDefault(topic => Text(me, "chat_hears_" + topic).Split('|').Intersect(words).Any()) ?? (text.Contains('?') ? "question" : "talk");
    }

    [GeneratedRegex(@"[\p{L}\p{N}'’-]+")]
    private static partial Regex Word { get; }

    static string Text(Hero me, string id) => TextFiles.Find(me.Settings.Language, id) ?? "";
}
