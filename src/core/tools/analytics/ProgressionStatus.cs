/*
 * Gives the stage of a progression event; the gate also writes the member's name into its log
 * line.
 */
namespace KestroGames.Core.Tools;

public enum ProgressionStatus { Start, Complete, Fail }
