/*
 * Decides which row of KestroContextMenu shows an entry; None matches no row.
 */
namespace KestroGames.Varnquist.View.Components;

public enum ContextMenuButtonType { None = 0, Wide = 1, Small = 2, Large = 3 }
