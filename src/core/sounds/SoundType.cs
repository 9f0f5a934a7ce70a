/*
 * Sorts sounds into groups with their own switch and volume; None has neither.
 */
namespace KestroGames.Core.Sounds;

public enum SoundType { None, Effect, Ambient, Voice }
