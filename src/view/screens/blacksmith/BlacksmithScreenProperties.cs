namespace KestroGames.Varnquist.View.Screens;

/// <param name="ItemEvaluationContextToStartIn">Names the service to begin with; any other context means dismantling.</param>
public sealed record BlacksmithScreenProperties(ItemEvaluationContext ItemEvaluationContextToStartIn, ItemInfos? ItemToStage) : IScreenProperties;
