/*
 * Changes the guild's requirement text, with cleaning, comparison and draft keeping done by
 * AGuildTextCommand.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class GuildChangeRequirementCommand(string requirement) : AGuildTextCommand(requirement, longest: 400)
{
    protected override string Current(Guild guild) => guild.Requirement;

    protected override ARequest Change(Guild guild)
    {
        // The base has already put the old text into Drafts, so overwriting it here loses nothing.
        guild.Requirement = Text;
        return new GroupSetRequirementRequest(Text);
    }
}
