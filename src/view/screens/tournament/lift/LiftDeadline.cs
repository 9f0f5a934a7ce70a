namespace KestroGames.Varnquist.View.Components;

/// <summary>The plate under the doors: when the lift is set back, or when the raids begin and who has not signed up for them.</summary>
public sealed class LiftDeadline : Component
{
    [Bound] LocaText bottomInfoTimerText = null!;
    [Bound] LocaText guildFightMemberInfoText = null!;
    [Bound] ToolTip memberInfoTooltip = null!;

    bool isRaid;

    static GuildTournament Tournament => GameModelManager.CurrentGameModel.GuildTournament;

    /// <summary>Only the monster's floor and the raids have one.</summary>
    public void Show(GuildTournamentScreenState floor)
    {
        const int NoArea = 0;
        guildFightMemberInfoText.Object.Active = isRaid = floor == GuildTournamentScreenState.Guild;
        Object.Active = isRaid || floor == GuildTournamentScreenState.Monster;
        guildFightMemberInfoText.SetValues(ResourceLocaHelper.LocalizeGuildMembers(Tournament.ParticipantsPerAreaToday.GetValueOrDefault(NoArea)));
        LiftHelper.SetMemberToolTip(memberInfoTooltip, isRaid ? Tournament.GuildRaidsParticipantsToday : [], NoArea);
    }

    protected override void OnLateUpdate() => bottomInfoTimerText.ShowAsItIs(isRaid
        ? LocaProvider.Localize("time_until_attack", LiftHelper.PolledCountdown(Tournament.SecondsLeftRaidSignUp))
        : LocaProvider.Localize("gt_delevel", GuildTournament.DelevelAmount.ToNumberString(), LiftHelper.PolledCountdown(Tournament.SecondsLeftDelevel)));
}
