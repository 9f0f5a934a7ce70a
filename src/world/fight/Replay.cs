namespace KestroGames.PracticeWorld;

/// <summary>A battle's messages as they were sent, to be filed: each is a name and a value.</summary>
sealed record Replay(string[][] Messages)
{
    public IEnumerable<(string Name, string Value)> Replies => Messages.Select(message => (message[0], message[1]));

    public static Replay Of(Battle battle) => new([.. battle.Messages.Select(message => new[] { message.Name, message.Value })]);
}
