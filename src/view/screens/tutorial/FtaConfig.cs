namespace KestroGames.Varnquist.View.Panels;

/// <summary>The steps of one tutorial.</summary>
public sealed record FtaConfig(FtaType Type, IReadOnlyList<FtaStep> Steps);
