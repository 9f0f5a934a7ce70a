namespace KestroGames.Varnquist.Models;

/// <summary>Something that the shop sells or takes.</summary>
public readonly record struct OfferContent(OfferContentType Type, int Amount);
