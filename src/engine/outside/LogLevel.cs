/*
 * Ranks the lines of Log, which prints the name of each level but Information in front.
 */
namespace KestroGames.Engine;

public enum LogLevel { Information, Warning, Error }
