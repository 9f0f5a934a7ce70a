/*
 * Offers three vertical positions, of which Top, being zero, is the default value.
 */
namespace KestroGames.Engine;

public enum VerticalAlign { Top, Middle, Bottom }
