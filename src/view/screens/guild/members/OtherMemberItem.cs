/*
 * Shows a seat to outsiders: an invited label, or the marks for attack and defence.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A seat of a guild as others see it.</summary>
public sealed class OtherMemberItem : AGuildMemberItem
{
    [Bound] Image attackStatus = null!;
    [Bound] Image defenseStatus = null!;
    [Bound] SceneObject invitedLabel = null!;

    protected override void ShowDetails()
    {
        invitedLabel.Active = Member.Rank == GuildRankType.Invited;
        // Invitations and open places have nobody who could fight, so both marks are off. The
        // label must be set before it is read here.
        attackStatus.Enabled = defenseStatus.Enabled = !invitedLabel.Active && !Member.IsOpenJoinSlot;
        ShowMark(attackStatus, Guild.IsAttacking, Member.JoinsAttack);
        ShowMark(defenseStatus, Guild.IsDefending, Member.JoinsDefense);
    }
}
