/*
 * Puts the first comics, their page layouts and the pictures of newly opened features on the
 * shelf. Places from Comics serve twice: their count tells how many sprites a comic has, and
 * Anchors turns each into the text that the configuration holds.
 */
using System.Globalization;

namespace KestroGames.Content;

/// <summary>What leads new players through their first steps: three comics, Brannock with good advice, and the pictures of what opens to them.</summary>
sealed class GuideShelf : Shelf
{
    const int Faces = 3;

    static readonly (string Type, string Name)[] Titles = [("HeroBoard", "heroboard"), ("Tavern", "tavern"), ("Training", "training")];

    public override void Fill()
    {
        foreach (var (_, name) in Titles) Put($"comics/{name}{Q}", $"{name}{Q}", Data(new { Sprites = Arts($"comic/{name}", Comics.Places(name).Count) }));
        Put("scene", "ComicConfigs", Data(new
        {
            Configs = Titles.Select(comic => new
            {
                comic.Type, AssetBundlePath = $"comics/{comic.Name}", AssetName = comic.Name,
                ComicImageData = Comics.Places(comic.Name).Select(Anchors), PortraitImageData = Comics.UprightPlaces(comic.Name).Select(Anchors),
            }),
        }), twin: false);
        Put($"tut/companionsunlock{Q}", $"companions_unlock{Q}", Art("unveiled/companions"));
        Put("idlegame/idlegameunlock", "idle_game_goblin_head", Art("unveiled/manager"), twin: false);
        Put($"ftasprites{Q}", $"FtaSprites{Q}", Data(new { MoodSprites = Arts("shop/brannocktalks", Faces), SpeechBubbleTip = Art("panel/speech/tail") }));
    }

    /// <summary>
    /// Top goes into the minimum unflipped, so a place must already be measured the way anchors
    /// are.
    /// </summary>
    static object Anchors(SKRect place) => new { AnchorsMin = Point(place.Left, place.Top), AnchorsMax = Point(place.Right, place.Bottom) };

    /// <summary>
    /// The invariant culture keeps the decimal point, where some locales would write a comma; a
    /// third becomes 0.3333.
    /// </summary>
    static string Point(float x, float y) => string.Create(CultureInfo.InvariantCulture, $"{x:0.####} {y:0.####}");
}
