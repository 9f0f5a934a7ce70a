/*
 * Chooses whether GridControl fills a row or a column before starting the next.
 */
namespace KestroGames.Core.UI;

public enum GridAxis { Horizontal, Vertical }
