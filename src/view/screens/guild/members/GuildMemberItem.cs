/*
 * Adds the last activity, the upgrades and an edit button to the common member row. CanEditMember
 * decides whether the button shows, and EditMemberDialog uses the same rule to check that an open
 * dialog is still allowed.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A member as those see him who manage the guild.</summary>
public sealed class GuildMemberItem : AGuildMemberItem
{
    [Bound] LocaText activityText = null!;
    [Bound] KestroText playerUpgradeText = null!;
    [Bound] SceneObject editPlayerButton = null!;

    GuildRankType OwnRank => Guild.OwnMember?.Rank ?? GuildRankType.None;

    /// <summary>
    /// A greater rank value means a lower standing. The comparison is strict, so officers can edit
    /// neither each other nor themselves, nor the leader.
    /// </summary>
    public static bool CanEditMember(GuildRankType loggedInRank, GuildRankType guildMemberRank) =>
        loggedInRank is GuildRankType.Leader or GuildRankType.Officier && guildMemberRank > loggedInRank;

    public void OnEditPlayerClicked() => new OpenDialogAction<EditMemberDialogProperties>(ScreenType.EditMemberDialog, new(Member, OwnRank),
        hideChat: false, stopVoice: false).Execute();

    protected override void ShowDetails()
    {
        ShowActivity(activityText);
        playerUpgradeText.Text = $"{Member.GoldSkill}/{Member.XPSkill}/{Member.Knights}/{Member.PetSkill}";
        editPlayerButton.Active = CanEditMember(OwnRank, Member.Rank);
    }
}
