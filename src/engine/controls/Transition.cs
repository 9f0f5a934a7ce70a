/*
 * Lists the kinds of transition; None is zero, hence the default.
 */
namespace KestroGames.Engine;

public enum Transition { None, ColorTint, SpriteSwap, Animation }
