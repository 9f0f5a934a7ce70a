/*
 * Tells ErrorEvent whether its message is a warning or an error.
 */
namespace KestroGames.Core.Tools;

public enum AnalyticsSeverity { Warning, Error }
