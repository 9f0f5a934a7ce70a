namespace KestroGames.Varnquist.View.Components;

/// <summary>A guild's notice in a list to choose from.</summary>
public abstract class AGuildEntry : Component
{
    [Bound] COAView coaView = null!;
    [Bound] KestroText guildName = null!;
    [Bound] KestroText membersCountText = null!;
    [Bound] KestroText rankText = null!;
    [Bound] KestroText levelText = null!;
    [Bound] KestroText extraText = null!;

    /// <param name="afterRank">Follows the rank.</param>
    /// <param name="extra">What only this kind of list tells.</param>
    protected void Show(BasicGuild guild, string afterRank, string extra)
    {
        coaView.SetCOA(guild.Coa);
        guildName.Text = RichText.Escape(guild.GuildName);
        membersCountText.Text = GuildViewHelper.Labelled("guild_member", guild.MemberCount.ToNumberString());
        rankText.Text = GuildViewHelper.Labelled("gt_rank", guild.Rank.ToNumberString()) + afterRank;
        levelText.Text = GuildViewHelper.LevelsText(guild.MinLevel, guild.MaxLevel, guild.AverageLevel);
        extraText.Text = extra;
    }
}
