/*
 * Puts one background into each bundle under "locations", nearly all through Place, which takes
 * the folder, the asset name and the picture. Numbered places come from loops and the rest from a
 * table. The three names often count or spell differently, so each is given in full. The dealer's
 * portrait and the arena overlays skip Place because their pictures do not lie under "place/".
 */
namespace KestroGames.Content;

/// <summary>The backgrounds that screens stand in front of, each in a bundle of its own.</summary>
sealed class PlacesShelf : Shelf
{
    /// <summary>
    /// Counts, not last numbers: the loops run from 0 to one less. Habitats must not exceed the
    /// length of HabitatNames, or the lookup by index throws.
    /// </summary>
    const int Habitats = 5, Portals = 11, TournamentFloors = 10;

    /// <summary>
    /// The position is the number in the bundle's name: "petsbackground2" shows earth.
    /// </summary>
    static readonly string[] HabitatNames = ["shadow", "light", "earth", "fire", "water"];

    public override void Fill()
    {
        // Numbers 23 to 50 are left out. Only the asset pads its number: place 7 is
        // "questbackground7" with the asset "location07".
        foreach (int number in Range(1, 22).Concat(Range(51, 87))) Place($"questbackground{number}", $"location{number:00}", $"{number}");
        foreach (int number in Range(0, Habitats - 1))
            Place($"petsbackground{number}", $"location_pets_{HabitatNames[number]}", $"pets/{HabitatNames[number]}");
        // Folders count from 0, assets and pictures from 1: "portalbackground0" holds
        // "location_portal_1". The tournament below counts from 0 in all three.
        foreach (int number in Range(0, Portals - 1)) Place($"portalbackground{number}", $"location_portal_{number + 1}", $"portal/{number + 1}");
        foreach (int number in Range(0, TournamentFloors - 1)) Place($"gtbackground{number}", $"location_gt_{number}", $"tournament/{number}");
        // Each row is folder, asset, picture. All three are plain text, so a swap would compile
        // and only show as a wrong name.
        foreach (var (folder, asset, picture) in new[]
        {
            ("fortressdaybackground", "bg_fort", "fortress"), ("fortressbattlebackground", "fortress_battle", "fortressbattle"),
            ("underworldbackground", "location_underworld", "underworld"),
            ("underworldbuildingsbackground", "bg_underworld", "underworldbuildings"), ("guildraidbackground", "location_raid", "guildraid"),
            ("guildbattlebackground", "location_battle", "guildbattle"),
            ("towerbackground", "location_tower", "tower"), ("wheelbackground", "bg_wheel", "wheel"), ("workbackground", "bg_guard", "work"),
            ("arenadaybackground-ol", "arena_day", "arena"), ("arenanightbackground-ol", "arena_night", "arena/night"),
            ("optionsbackground", "bg_options", "options"),
            ("hydrabackground", "location_hydra", "hydra"), ("registrationbackground", "bg_registration", "registration"),
            ("classselectbackground", "bg_classselect", "classselect"), ("gamblerbackground", "bg_gambler", "gambler"),
            ("travelingdungeonbackground", "location_travelingdungeon", "travelingdungeon"),
            ("circusbossbackground", "location_circus_boss", "circus/boss"), ("circustrashbackground", "location_circus_trash", "circus"),
        }) Place(folder, asset, picture);
        Put($"locations{Q}/goldenframeguy_portrait{Q}", $"goldenframeguy_portrait{Q}", Art("dealer/goldenframe/portrait"));
        // For "day" the template is "ArenaDayOverlay". Q stands after "-ol" in the bundle's name
        // but before it in the asset's.
        foreach (string time in new[] { "day", "night" })
            Put($"locations{Q}/arena{time}background-ol{Q}", $"arena_{time}{Q}-ol", Template($"Arena{char.ToUpperInvariant(time[0])}{time[1..]}Overlay"));
    }

    void Place(string folder, string asset, string picture) => Put($"locations{Q}/{folder}{Q}", $"{asset}{Q}", Art($"place/{picture}"));
}
