/*
 * Tells the chests of daily tasks from those of an event.
 */
namespace KestroGames.Varnquist.Network.Requests;

public enum ChestType { None = 0, DailyChest = 1, EventChest = 2 }
