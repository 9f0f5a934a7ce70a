namespace KestroGames.Varnquist.View.Components;

/// <summary>The own guild's score, and what each member has added to it.</summary>
public sealed class OwnGuildStanding : Component
{
    const double FreshSeconds = 3;
    const string Unknown = "...";

    [Bound] KestroText ownGuildHeaderText = null!;
    [Bound] KestroText scoreText = null!;
    [Bound] ToolTip scoreTooltip = null!;
    [Bound] KestroScrollList memberList = null!;

    double lastOwnGuildRequest = double.NegativeInfinity;

    static GameModel Model => GameModelManager.CurrentGameModel;
    static GuildTournament Tournament => Model.GuildTournament;
    static List<GuildTournamentMember> Members => Tournament.OwnGuildMembers;

    public void Open(bool reachedNewLevel)
    {
        memberList.UpdateItemAction = (index, row, member) => ((GuildTournamentMemberItem)row).UpdateItem(index + 1, (GuildTournamentMember)member!, Show);
        scoreTooltip.GetText = GetScoreTooltip;
        Show();
        if (Members.Count == 0 || reachedNewLevel || Time.Now - lastOwnGuildRequest >= FreshSeconds) AskForMembers(then: ScrollToOwnPlayer);
        else ScrollToOwnPlayer();
    }

    /// <summary>After somebody has scored. The list stays where it is.</summary>
    public void Refresh() => AskForMembers(then: null);

    /// <summary>Nobody has clicked for it, so a refusal only empties the list.</summary>
    void AskForMembers(Action? then)
    {
        lastOwnGuildRequest = Time.Now;
        new GroupTournamentRankingOwnGroupRequest
        {
            ResponseAction = response =>
            {
                if (!response.Success)
                {
                    Members.Clear();
                    response.ErrorHandled = true;
                }
                if (!this.IsAlive()) return;
                Show();
                then?.Invoke();
            },
        }.Execute();
    }

    void ScrollToOwnPlayer() => memberList.ScrollToIndex(Math.Max(0, Members.FindIndex(member => member.Name == Model.Players.Own.Name)));

    void Show()
    {
        memberList.Data = [.. Members];
        if (Tournament.IsActive) ShowScore(Model.Guilds.Own?.Name, Tournament.SumPointsEarnedByPlayers + Tournament.PointsEarnedByGuild);
        else
        {
            Model.Ranking.GuildTournament.TryGetRank(Tournament.Rank, ShowFinalScore, out var known);
            ShowFinalScore(known);
        }
    }

    void ShowFinalScore(EventRankItem? entry)
    {
        if (this.IsAlive()) ShowScore(entry?.Name, entry?.Points);
    }

    void ShowScore(string? name, long? points)
    {
        ownGuildHeaderText.Text = name == null ? LocaProvider.Localize("gt_points") : RichText.Escape(name);
        scoreText.Text = points?.ToNumberString() ?? Unknown;
    }

    static string GetScoreTooltip()
    {
        const float Column = 300;
        return $"{Line("guild", Tournament.PointsEarnedByGuild)}\n{Line("guild_members", Tournament.SumPointsEarnedByPlayers)}";

        static string Line(string textID, long points) =>
            $"<align=left>{LocaProvider.Localize(textID)}{VQRichTextHelper.GetPosTag(Column)}{ResourceLocaHelper.LocalizeTournamentPoints(points)}";
    }
}
