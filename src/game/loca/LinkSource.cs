namespace KestroGames.Varnquist.Loca;

/// <summary>Where a guild's link was clicked.</summary>
public enum LinkSource { None, GuildHub, HallOfFame }
