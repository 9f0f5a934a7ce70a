/*
 * Tells FlagSprites.GetSprite which flags to search and whether to fall back.
 */
namespace KestroGames.Varnquist.View.Components;

public enum FlagType { Country, CountryNoFallback, Language }
