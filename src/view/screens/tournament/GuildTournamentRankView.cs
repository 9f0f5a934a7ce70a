/*
 * Switches a guild's badge between two forms: the rank button while the tournament runs or is in
 * its claim phase, and otherwise a medal taken from the guild's special flags, if it has one.
 * SetGuildTournamentRank decides and shows what is known at once; the rank and the medal's sprites
 * may arrive later by callback. Both callbacks compare with shownGuild, because the view can be
 * set to another guild in the meantime.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The badge with a guild's place in the tournament, and afterwards with its medal.</summary>
public sealed class GuildTournamentRankView : Component
{
    const string Unknown = "...";

    [Bound] KestroButton rankButton = null!;
    [Bound] Image finalRankBanner = null!;
    [Bound] Image finalRankIcon = null!;
    [Bound] LocaText finalRankText = null!;

    /// <summary>Answers about any other come too late.</summary>
    string shownGuild = "";

    static GameModel Model => GameModelManager.CurrentGameModel;

    public void SetGuildTournamentRank(Guild guild, RankingType rankingType)
    {
        // The "or" joins the two patterns, not the whole condition, so GlobalGuilds rules the rank
        // out in the claim phase too.
        bool isRanked = rankingType != RankingType.GlobalGuilds && Model.GuildTournament is { IsActive: true } or { IsInClaimPhase: true };
        int medal = isRanked ? 0 : GetBracketFromGuildSpecialFlags(guild);
        // Has to be set before the medal is loaded and the rank requested, since both check their
        // answers against it.
        shownGuild = guild.Name;
        rankButton.Object.Active = isRanked;
        finalRankBanner.Object.Active = medal > 0;
        if (medal > 0) ShowFinalRank(medal);
        if (!isRanked) return;
        Model.Ranking.GuildTournament.TryGetRank(guild.Name, OnRankReceived, out var known);
        SetRankText(known?.Rank.ToNumberString() ?? Unknown);
    }

    static int GetBracketFromGuildSpecialFlags(Guild guild) => guild.SpecialFlags switch
    {
        GuildSpecialFlags.GuildTournamentGold => 1,
        GuildSpecialFlags.GuildTournamentSilver => 2,
        GuildSpecialFlags.GuildTournamentBronze => 3,
        _ => 0,
    };

    void OnRankReceived(EventRankItem? entry)
    {
        // A null entry has no name to match, so it leaves the text as it is.
        if (this.IsAlive() && entry?.Name == shownGuild) SetRankText(entry.Rank.ToNumberString());
    }

    void SetRankText(string rank) =>
        rankButton.Text!.ShowAsItIs(LocaProvider.Localize(Model.GuildTournament.IsActive ? "gt_rank_current" : "gt_rank_final", rank.MakeYellow()));

    void ShowFinalRank(int bracket)
    {
        var banners = ContentIdentifierHelper.GetEventRankingSprites();
        var cups = ContentIdentifierHelper.GetGTBracketSprites();
        string guild = shownGuild;
        finalRankText.SetValues(bracket.ToNumberString());
        // Keeps an earlier guild's medal from showing while the sprites load.
        finalRankBanner.Sprite = finalRankIcon.Sprite = SpriteProvider.DefaultSprite;
        ContentManager.LoadContent([banners, cups], () =>
        {
            if (!this.IsAlive() || guild != shownGuild) return;
            finalRankBanner.Sprite = ContentManager.GetContent<EventRankingSprites>(banners)?.RankingFinalBanner;
            finalRankIcon.Sprite = ContentManager.GetContent<EventBracketSprites>(cups)?.GetBracketIcon(bracket);
        });
    }
}
