namespace KestroGames.Varnquist.Models;

/// <summary>The guild chat.</summary>
public sealed class Chat(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>The server's count of messages.</summary>
    public long ChatTime { get; set; }

    public string[] ChatHistory { get; set; } = [];

    /// <summary>Names that the input completes, in lower case.</summary>
    public HashSet<string> ChatAutoCompleteNames { get; } = [];

    public void AddAutoCompleteName(string? name) { } // shell
    public void AddGuildMembersToChatCache(Guild guild) { } // shell

    public override void ResetModel() { } // shell
}
