namespace KestroGames.Varnquist.SpecialEventModel;

/// <summary>A special event, and what decorates the tavern for it.</summary>
public sealed record SpecialEventData(SpecialEvent Type, string TavernBundle);
