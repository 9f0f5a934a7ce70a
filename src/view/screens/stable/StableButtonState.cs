namespace KestroGames.Varnquist.View.Screens;

/// <summary>What paying for the chosen mount would do. A slower one than the own is not for sale.</summary>
public enum StableButtonState { None, Buy, Upgrade, Extend }
