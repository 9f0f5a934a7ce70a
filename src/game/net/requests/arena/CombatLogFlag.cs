namespace KestroGames.Varnquist.Network.Requests;

public enum CombatLogFlag { Unmark = 0, Mark = 1 }
