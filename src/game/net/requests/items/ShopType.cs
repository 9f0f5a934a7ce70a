namespace KestroGames.Varnquist.Network.Requests;

public enum ShopType { None = 0, Weapon = 1, Magic = 2 }
