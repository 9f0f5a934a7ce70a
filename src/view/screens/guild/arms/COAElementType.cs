namespace KestroGames.Varnquist.View.Components;

/// <summary>The layers of a coat of arms.</summary>
public enum COAElementType { None, Helm, Supporter, Shield, ShieldColor, Banner, Helmet, Order, Emblem }
