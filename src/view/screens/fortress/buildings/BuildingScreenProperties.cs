namespace KestroGames.Varnquist.View.Screens;

/// <summary>Which dialog the underworld opens at once. The fortress has no use for either.</summary>
public sealed record BuildingScreenProperties(bool OpenAttack, bool OpenTimeMachine) : IScreenProperties;
