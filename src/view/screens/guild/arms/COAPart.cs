namespace KestroGames.Varnquist.View.Screens;

/// <summary>What the editor of a coat of arms steps through.</summary>
public enum COAPart { None, Helm, Supporter, Shield, Banner, Helmet, Order, Emblem, ShieldColor1, ShieldColor2, EmblemColor }
