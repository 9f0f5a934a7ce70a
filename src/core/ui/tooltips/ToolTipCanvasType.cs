/*
 * Chooses the layer for a view; ToolTip.Frame treats None like Screen.
 */
namespace KestroGames.Core.UI;

public enum ToolTipCanvasType { None, LeftScreen, RightScreen, Screen, Navigation }
