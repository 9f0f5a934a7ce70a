namespace KestroGames.Varnquist.View.Screens;

/// <summary>The brackets of an event's ranking, with their rewards.</summary>
/// <param name="RewardPreviewTemplateOverride">A row in place of the dialog's own.</param>
public sealed record RewardPreviewScreenProperties(EventRankingSprites RankingSprites, EventBracketSprites BracketSprites,
    IReadOnlyList<EventBracket> Brackets, EventBracket? OwnBracket, string TitleLocalizeID, string InfoTextLocalizeID,
    GuildTournamentRewardPreviewItem? RewardPreviewTemplateOverride = null) : IScreenProperties;
