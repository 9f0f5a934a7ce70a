namespace KestroGames.Varnquist.View.Components;

/// <summary>Four candles on the tavern's counter, lit one a week.</summary>
public sealed class TavernAdventCandleHolder : Component;
