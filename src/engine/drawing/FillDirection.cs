/*
 * Four straight directions and two turning ones; LeftToRight is the default.
 */
namespace KestroGames.Engine;

public enum FillDirection { LeftToRight, RightToLeft, BottomToTop, TopToBottom, Clockwise, CounterClockwise }
