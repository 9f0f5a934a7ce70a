namespace KestroGames.Varnquist.View.Screens;

/// <summary>The brackets of an event's ranking, with their rewards.</summary>
public sealed record RewardPreviewScreenProperties(EventRankingSprites RankingSprites, EventBracketSprites BracketSprites,
    IReadOnlyList<EventBracket> Brackets, EventBracket? OwnBracket, string TitleLocalizeID, string InfoTextLocalizeID) : IScreenProperties;
