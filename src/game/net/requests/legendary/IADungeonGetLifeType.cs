/*
 * Tells apart gaining no life, part of it and all of it.
 */
namespace KestroGames.Varnquist.Network.Requests;

public enum IADungeonGetLifeType { None = 0, LifePartial = 1, LifeFull = 2 }
