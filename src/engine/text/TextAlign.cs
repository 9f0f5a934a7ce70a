/*
 * Names how TextFlow places lines; Justified widens gaps in wrapped ones.
 */
namespace KestroGames.Engine;

public enum TextAlign { Left, Center, Right, Justified }
