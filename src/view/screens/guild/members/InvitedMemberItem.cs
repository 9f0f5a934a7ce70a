/*
 * Shows one reserved seat, with the time an invitation has left and a button to take the seat
 * back. IsOpenJoinSlot tells the two kinds apart, both for the label and for what the button
 * sends.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>An invitation or an open place, which leader and officers can take back.</summary>
public sealed class InvitedMemberItem : AGuildMemberItem
{
    const int Minute = 60, Hour = 3600, Day = 86_400;

    [Bound] KestroText expireDateLabel = null!;
    [Bound] KestroButton removeButton = null!;

    /// <summary>
    /// Each unit begins at two, so a shown number is at least 2: 7199 seconds give 119 minutes,
    /// 7200 give 2 hours. Fractions are dropped. Below 120 seconds, or when the time is over, no
    /// text is left.
    /// </summary>
    public static string LocalizeExpireTime(long seconds) => seconds switch
    {
        < 2 * Minute => "",
        < 2 * Hour => LocaProvider.Localize("guild_invitation_left_min", $"{seconds / Minute}"),
        < 2 * Day => LocaProvider.Localize("guild_invitation_left_hours", $"{seconds / Hour}"),
        _ => LocaProvider.Localize("guild_invitation_left_days", $"{seconds / Day}"),
    };

    public void OnRemoveClicked() =>
        removeButton.Send(Member.IsOpenJoinSlot ? new GroupSetJoinSlotRequest(Guild.SlotOf(Member), level: 0) : new RemoveGuildMemberCommand(Member.ID, null));

    protected override void ShowDetails()
    {
        // For an invitation LastFightDate holds the moment it ends, in seconds of server time.
        expireDateLabel.Text = Member.IsOpenJoinSlot ? "" : LocalizeExpireTime(Member.LastFightDate - (long)Guild.Root.Server.EstimatedServerTime);
        removeButton.Object.Active = Guild.OwnMember is { Commands: true };
    }
}
