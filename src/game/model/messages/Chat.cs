/*
 * Holds the guild chat's lines and the names offered for completion, which are gathered singly or
 * from a guild's member list.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The guild chat.</summary>
public sealed class Chat(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>The server's count of messages.</summary>
    public long ChatTime { get; set; }

    public string[] ChatHistory { get; set; } = [];

    /// <summary>Names that the input completes, in lower case.</summary>
    public HashSet<string> ChatAutoCompleteNames { get; } = [];

    public void AddAutoCompleteName(string? name)
    {
        // Skips the player's own name in any casing; lower case in the set keeps one entry per
        // name.
        if (!string.IsNullOrEmpty(name) && !name.Equals(Root.Players?.Own.Name, StringComparison.InvariantCultureIgnoreCase))
            ChatAutoCompleteNames.Add(name.ToLowerInvariant());
    }

    public void AddGuildMembersToChatCache(Guild guild)
    {
        // Reads only as many entries as the guild's member count states.
        foreach (var member in guild.Members.Take((int)guild.MemberCount)) AddAutoCompleteName(member.Name);
    }

    public override void ResetModel()
    {
        ChatHistory = [];
        ChatTime = 0;
        ChatAutoCompleteNames.Clear();
        // Clears the unread mark only if a console exists.
        if (ConsoleController.Instance is { } console) console.HasUnreadMessage = false;
    }
}
