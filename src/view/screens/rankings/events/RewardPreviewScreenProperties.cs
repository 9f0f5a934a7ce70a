namespace KestroGames.Varnquist.View.Screens;

/// <summary>The brackets of an event's ranking, with their rewards.</summary>
public sealed record RewardPreviewScreenProperties(EventRankingSprites RankingSprites, EventBracketSprites BracketSprites,
    IReadOnlyList<EventBracket> Brackets, EventBracket? OwnBracket, string TitleLocalizeID, string InfoTextLocalizeID) : IScreenProperties
{
    /// <summary>A row to use in place of the dialog's own. It holds for one opening.</summary>
    public GuildTournamentRewardPreviewItem? RewardPreviewTemplateOverride { get; set; }
}
