/*
 * Names the modes of the inbox, with None as the default.
 */
namespace KestroGames.Varnquist.View.Screens;

public enum InboxScreenMode { None, PlayerInbox, SystemInbox, Battles, Friends, Toggle }
