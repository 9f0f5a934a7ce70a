/*
 * Names the states among which Selectable.Refresh picks, Disabled before the others.
 */
namespace KestroGames.Engine;

public enum SelectionState { Normal, Highlighted, Pressed, Selected, Disabled }
