namespace KestroGames.Varnquist.Network.Actions;

public sealed class GuildChangeDescriptionCommand(string description) : AGuildTextCommand(description, longest: 1500)
{
    protected override string Current(Guild guild) => guild.Description;

    /// <summary>The server keeps the coat of arms in the same text.</summary>
    protected override ARequest Change(Guild guild)
    {
        guild.Description = Text;
        return new GroupSetDescriptionRequest(guild.COA?.ToString() ?? "", Text);
    }
}
