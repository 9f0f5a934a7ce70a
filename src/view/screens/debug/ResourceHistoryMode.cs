/*
 * Tells DebugPanel whether to note the owned amounts or a predicted change.
 */
namespace KestroGames.Varnquist.View.Panels;

public enum ResourceHistoryMode { ShowCurrentState = 0, ShowPredictedSubtraction = 1, ShowPredictedAddition = 2 }
