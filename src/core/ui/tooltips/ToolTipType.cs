/*
 * Selects the template ToolTipPool copies and the pooled views that fit.
 */
namespace KestroGames.Core.UI;

public enum ToolTipType { Plain, Header, Icon }
