namespace KestroGames.Core.Tools;

/// <summary>How often an event of one name may be reported.</summary>
public enum TrackingFrequencyType { Always, CharacterSession, GameSession, GameSessionIgnoreRestart }
