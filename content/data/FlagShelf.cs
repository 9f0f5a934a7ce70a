/*
 * Puts the flags of countries and languages into one bundle, as two lists from Flags.
 */
namespace KestroGames.Content;

sealed class FlagShelf : Shelf
{
    public override void Fill() =>
        Put("flagsprites", Rest("flag", new { countrySprites = Arts(Flags.OfCountries), languageSprites = Arts(Flags.OfLanguages) }), twin: false);
}
