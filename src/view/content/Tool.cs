namespace KestroGames.Varnquist.View.Components;

/// <summary>What workers hold.</summary>
public enum Tool { None = 0, Axe = 1, Pickaxe = 2, Hammer = 3, Books = 4, Scythe = 5, Wrench = 6 }
