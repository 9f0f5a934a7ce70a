namespace KestroGames.Varnquist.View.Screens;

/// <summary>The kind of offer at the checkout.</summary>
public enum IAPType { None = 0, BasicOffer = 1, SpecialOffer = 2, BlackMarket = 3, Frame = 4 }
