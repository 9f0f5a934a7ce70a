namespace KestroGames.Varnquist.View.Components;

/// <summary>A member's key on the porter's board. It is pale while his points do not count, and its tool tip says why.</summary>
public sealed class GuildTournamentMemberItem : KestroListItem
{
    const float PaleAlpha = 0.5f;

    [Bound] CanvasGroup look = null!;
    [Bound] SceneObject ownHighlight = null!;
    [Bound] KestroText rankText = null!;
    [Bound] KestroText memberText = null!;
    [Bound] KestroText levelText = null!;
    [Bound] KestroText scoreText = null!;

    GuildTournamentMember? member;
    Action? beginsToCount;

    /// <param name="beginsToCount">Called when his wait is over.</param>
    public void UpdateItem(int rank, GuildTournamentMember member, Action beginsToCount)
    {
        bool counts = member.GuildTournamentDoesContribute;
        this.member = member;
        this.beginsToCount = counts ? null : beginsToCount;
        ownHighlight.Active = member.Name == GameModelManager.CurrentGameModel.Players.Own.Name;
        look.Alpha = counts ? 1 : PaleAlpha;
        rankText.Text = rank.ToNumberString();
        memberText.Text = $"{RichText.Escape(member.Name)} ({member.PlayerLevel.ToNumberString()})";
        levelText.Text = $"{Floor("gt_member_floor", member.CurrentLevel)} ({Floor("gt_best_floor", member.HighestLevelReached)})";
        scoreText.Text = member.Points.ToNumberString();
        toolTip!.Enabled = !counts;
        toolTip.GetText = () => GetTooltipText(member);

        static string Floor(string textID, long floor) => LocaProvider.Localize(textID, Math.Min(floor, GuildTournament.MaxLevels).ToNumberString());
    }

    static string GetTooltipText(GuildTournamentMember member) =>
        member.IsAccountPermanentlyLocked ? LocaProvider.Localize("gt_tooltip_lock_permanent")
        : member.IsAccountLocked && member.AccountLockSecondsRemaining > member.GuildSwapLockSecondsRemaining
            ? LocaProvider.Localize("gt_tooltip_lock", LiftHelper.Countdown(member.AccountLockSecondsRemaining))
        : LocaProvider.Localize("gt_tooltip_no_contribution", LiftHelper.Countdown(member.GuildSwapLockSecondsRemaining));

    protected override void OnUpdate()
    {
        if (beginsToCount != null && member!.GuildTournamentDoesContribute) beginsToCount();
    }
}
