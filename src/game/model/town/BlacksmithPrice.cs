namespace KestroGames.Varnquist.Models;

/// <summary>A price in the blacksmith's two materials.</summary>
public readonly record struct BlacksmithPrice(int Metal, int Arcane);
