namespace KestroGames.Varnquist.Network.Requests;

public enum ShopType { None = 0, WeaponShop = 1, MagicShop = 2 }
