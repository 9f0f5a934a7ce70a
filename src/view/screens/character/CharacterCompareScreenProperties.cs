namespace KestroGames.Varnquist.View.Screens;

/// <param name="SourceScreenInfo">Of the sheet that the comparison was opened from.</param>
public sealed record CharacterCompareScreenProperties(Player PlayerLeft, Player PlayerRight, VQSourceScreenInfo? SourceScreenInfo) : IScreenProperties;
