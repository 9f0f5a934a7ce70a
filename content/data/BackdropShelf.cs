/*
 * Puts one atlas recipe on the shelf for each group of portrait backgrounds. Fill walks a table of
 * bundle, atlas and picture names and hands each row to Atlas, which turns the names into art
 * recipes under monsters/backgrounds. The pets' atlas takes the same way with names from
 * Backdrops.
 */
namespace KestroGames.Content;

/// <summary>Backgrounds of monster portraits, in atlases that are fetched whole.</summary>
sealed class BackdropShelf : Shelf
{
    public override void Fill()
    {
        // Bundle names vary between background and backgrounds, so each is spelled out. The name
        // "hydra" becomes bg_monster_hydra.
        foreach (var (bundle, atlas, names) in new (string, string, string[])[]
        {
            ("monsterbackgroundsgeneral", "General", ["general"]), ("monsterbackgroundsguild", "Guild", ["general", "hydra", "raid_1", "raid_2", "raid_3"]),
            ("monsterbackgroundstower", "Tower", ["tower"]),
            ("monsterbackgroundeasteros", "Easteros", ["easteros"]), ("monsterbackgroundsacademy", "Academy", ["academy_1", "academy_2"]),
            ("monsterbackgroundbirthday", "Birthday", ["birthday"]),
            ("monsterbackgrounddragons", "Dragons", ["dragon"]), ("monsterbackgroundhorror", "Horror", ["horror"]),
            ("monsterbackgroundsuperheroes", "Superheroes", ["superheroes"]),
            ("monsterbackgroundanime", "Anime", ["anime"]), ("monsterbackgroundgiantmonsters", "GiantMonsters", ["monster"]),
            ("monsterbackgroundsring", "Ring", ["ring"]),
            ("monsterbackgroundsnordic", "Nordic", ["nordic"]), ("monsterbackgroundsgreek", "Greek", ["greek"]),
        }) Atlas(bundle, $"MonsterBackgrounds{atlas}", names.Select(name => $"bg_monster_{name}"));
        // Pet names go in as they are, without the bg_monster_ prefix.
        Atlas("petsbackgrounds", "PetsBackgrounds", Backdrops.OfPets);
    }

    void Atlas(string bundle, string atlas, IEnumerable<string> names) =>
        Put($"monsters/backgrounds/{bundle}", atlas, new ArtsRecipe([.. names.Select(name => Art($"bg/{name}").As(name))]), twin: false);
}
