/*
 * Builds the bundles that tie item keys to item pictures. Fill gathers pairs of key and picture
 * from Equipment, Legendary and Things, and Map writes each group as one bundle with two lists
 * that match by position. Key and picture path are made from the same numbers in one place, so the
 * two stay in step. The large legendary pictures come last and are put only while Q is empty.
 */
namespace KestroGames.Content;

/// <summary>One mapping for each bundle: picture keys as the game writes them, and their pictures.</summary>
sealed class ItemShelf : Shelf
{
    /// <summary>
    /// Both ends of the ranges count: epic pictures are 50 to 69, which is 20, and set pictures 100
    /// to 111, which is 12.
    /// </summary>
    const int Colours = 5, FirstEpic = 50, LastEpic = 69, FirstSet = 100, LastSet = 111;

    /// <summary>
    /// Pictures counts the common ones only. For the warrior's 30 that gives 30 * 5 + 20 + 12 = 182
    /// entries, for the others' 10 it gives 82.
    /// </summary>
    static readonly (ItemLine Line, int Pictures)[] Weapons = [(ItemLine.Warrior, 30), (ItemLine.Mage, 10), (ItemLine.Scout, 10)];
    /// <summary>
    /// Bundle ends the bundle's name, Type is a step in the picture's path and Number goes into the
    /// key, so "helmets" and "helmet" are not interchangeable.
    /// </summary>
    static readonly (string Bundle, string Type, int Number)[] Pieces =
        [("armor", "armor", 3), ("shoes", "shoes", 4), ("gloves", "gloves", 5), ("helmets", "helmet", 6),
        ("belts", "belt", 7)];

    /// <summary>
    /// Read for the large set pictures. The same types and numbers stand again in Fill, where the
    /// accessories' mappings are written one by one, so change both together.
    /// </summary>
    static readonly (string Bundle, string Type, int Number)[] Accessories =
    [
        ("necklaces", "necklace", 8), ("rings", "ring", 9), ("talismans", "talisman", 10)
    ];

    public override void Fill()
    {
        foreach (var (line, pictures) in Weapons)
        {
            // The enum member's name becomes part of the bundle's name, as in "mageweapons";
            // renaming a member renames its bundles.
            string word = line.ToString().ToLowerInvariant();
            Map($"{word}weapons", Equipment("weapon", 1, line, pictures));
            foreach (var (bundle, type, number) in Pieces) Map($"{word}{bundle}", Equipment(type, number, line, 10));
        }
        Map("shields", Equipment("shield", 2, ItemLine.Warrior, 10));
        Map("necklaces", Equipment("necklace", 8, ItemLine.Warrior, 21));
        Map("rings", Equipment("ring", 9, ItemLine.Warrior, 16));
        // 37 common, 20 epic and 12 set pictures make 69 entries, with no colour and no class in
        // their keys.
        Map("talismans", Things("talisman", 10, [.. Range(1, 37), .. Range(FirstEpic, LastEpic), .. Range(FirstSet, LastSet)]));
        Map("petitems", Things("egg", 16, [.. Range(1, 35)]));
        Map("miscitems",
        [
            .. Things("key", 11, [.. Range(1, 130)]), .. Things("potion", 12, [.. Range(1, 22)]), .. Things("scroll", 14, [.. Range(1, 20)]),
                .. Things("gem", 15, [.. Range(10, 36)]),
            .. Things("hourglass", 17, [.. Range(1, 4)]), .. Things("heart", 18, [1]), .. Things("newwheel", 19, [1]), .. Things("doll", 20, [1]),
        ]);
        Put("runesprites", Rest("rune"), twin: false);
        Put("toolsprites", Rest("tool"), twin: false);
        Put($"socketsprites{Q}", $"SocketSprites{Q}", Rest("socket"));
        Put($"character/backpack{Q}", Data(new { Sprites = Arts("backpack", 1) }));
        Put($"elemental{Q}", $"Elemental{Q}", Rest("elemental", new
        {
            FireFrame = Arts("elemental/fire", 2), IceFrame = Arts("elemental/ice", 2),
            LightningFrame = Arts("elemental/lightning", 2)
        }));
        // The names below carry no suffix, so going on with another Q would put the same names
        // again.
        if (Q != "") return;
        // Weapons and shields differ by class, so they keep the full key that Legendary gives
        // them, colour and class included.
        foreach (var (key, picture) in Weapons.SelectMany(weapon => Legendary("weapon", 1, weapon.Line)).Concat(Legendary("shield", 2, ItemLine.Warrior)))
            PutLarge(key, picture);
        // These eight types have one large picture for each set, whatever the class, so the key
        // stops after the set: helmets of set 104 are "itm6_104".
        foreach (int set in Range(FirstSet, LastSet))
            foreach (var (_, type, number) in Pieces.Concat(Accessories)) PutLarge($"itm{number}_{set}", Art($"item/{type}/1/{set}/1"));
    }

    void PutLarge(string key, ArtRecipe picture) => Put($"items/legendarieshuge/{key}", key, picture, twin: false);

    void Map(string name, IEnumerable<(string Key, ArtRecipe Picture)> items)
    {
        // The items are listed once because both fields below read them; position n in IDs must
        // name the picture at position n in Sprites.
        var all = items.ToArray();
        Put($"items/{name}{Q}", $"{name}Mapping{Q}", Data(new { IDs = all.Select(item => item.Key), Sprites = all.Select(item => item.Picture) }));
    }

    /// <summary>Common pictures in five colours, epic and legendary ones in their own.</summary>
    static IEnumerable<(string Key, ArtRecipe Picture)> Equipment(string type, int number, ItemLine line, int pictures) =>
    [
        .. from picture in Range(1, pictures) from colour in Range(1, Colours) select Item(type, number, line, picture, colour),
        .. from picture in Range(FirstEpic, LastEpic) select Item(type, number, line, picture, 1),
        .. Legendary(type, number, line),
    ];

    /// <summary>
    /// Serves both the mappings and the large pictures, so a legendary weapon has the same key in
    /// either.
    /// </summary>
    static IEnumerable<(string Key, ArtRecipe Picture)> Legendary(string type, int number, ItemLine line) => Range(FirstSet, LastSet).Select(set =>
        Item(type, number, line, set, 1));

    /// <summary>Items whose look has neither colour nor class.</summary>
    static IEnumerable<(string Key, ArtRecipe Picture)> Things(string type, int number, int[] pictures) =>
        pictures.Select(picture => ($"itm{number}_{picture}_1", Art($"item/{type}/1/{picture}")));

    /// <summary>
    /// Key and path order their parts differently: a weapon with picture 7 and colour 3 has the key
    /// "itm1_7_3_" plus the class number, and the path "item/weapon/", class number, "/7/3".
    /// </summary>
    static (string Key, ArtRecipe Picture) Item(string type, int number, ItemLine line, int picture, int colour) =>
        ($"itm{number}_{picture}_{colour}_{(int)line}", Art($"item/{type}/{(int)line}/{picture}/{colour}"));
}
