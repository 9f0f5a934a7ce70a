/*
 * Shows one joinable guild in a row that the list uses again for other guilds. Whether it is
 * unfolded is kept in the entry data, not in the row. A click on the toggle only flips that flag
 * and calls back to JoinableGuildsScreen, whose reload runs SetupGuild again and so draws the new
 * state at its new height.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The notice of a guild with a place. Unfolded, it tells what the guild has and asks for.</summary>
public sealed class JoinableGuildEntry : AGuildEntry
{
    [Bound] SceneObject guildStats = null!;
    [Bound] KestroText hallOfKnightsLevelText = null!;
    [Bound] KestroText treasureSkillText = null!;
    [Bound] KestroText instructorSkillText = null!;
    [Bound] KestroText raidLevelText = null!;
    [Bound] KestroText requirementText = null!;
    [Bound] RectTransform arrowRect = null!;
    [Bound] KestroButton enterButton = null!;
    JoinableGuildEntryData data = null!;
    Action? onResized;

    /// <summary>
    /// JoinableGuildsScreen reads both heights from the entry template, not from the rows, to
    /// answer how tall each cell is.
    /// </summary>
    public float SizeCollapsed { get; set; }
    public float SizeExpanded { get; set; }

    /// <summary>
    /// Must set everything on each call, since the row may have shown another guild before.
    /// </summary>
    public void SetupGuild(JoinableGuildEntryData guildData, Action resized)
    {
        data = guildData;
        onResized = resized;
        var guild = data.Guild;
        Show(guild, afterRank: "", GuildLocaHelper.GetChatLanguage(guild.ChatLanguage));
        guildStats.Active = data.IsExpanded;
        // A height scale of -1 turns the arrow upside down while the notice is folded.
        arrowRect.LocalScale = new(1, data.IsExpanded ? 1 : -1, 1);
        hallOfKnightsLevelText.Text = $"{guild.HallOfKnightsLevel}";
        treasureSkillText.Text = $"{guild.TreasureSkill}";
        instructorSkillText.Text = $"{guild.InstructorSkill}";
        raidLevelText.Text = $"{guild.RaidLevel}";
        requirementText.Text = guild.Requirement == ""
            ? LocaProvider.Localize("guild_requirement_placeholder_view").Italic()
            : TagStripper.StripBadTags(guild.Requirement);
    }

    public void OnToogleButton()
    {
        data.IsExpanded = !data.IsExpanded;
        onResized?.Invoke();
    }

    /// <summary>
    /// Carries the opening of the own guild as a follow-up to the join.
    /// </summary>
    public void OnEnterClicked() => enterButton.Send(new GuildJoinCommand(data.Guild.GuildName, new OpenOwnGuildCommand().IfStillHere()));
}
