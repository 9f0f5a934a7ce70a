namespace KestroGames.Varnquist.View.Screens;

/// <summary>Why the crossroad opens.</summary>
public enum CrossroadContext { None = 0, AfterChest = 1, AfterQuestResult = 2 }
