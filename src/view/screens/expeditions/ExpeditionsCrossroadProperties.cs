namespace KestroGames.Varnquist.View.Screens;

/// <param name="BonusPointsToShow">The mission's points, which fly into the score.</param>
/// <param name="BonusPointsStartPosition">Where from, in the world.</param>
public sealed record ExpeditionsCrossroadProperties(CrossroadContext Context, int BonusPointsToShow, Vector3 BonusPointsStartPosition) : IScreenProperties;
