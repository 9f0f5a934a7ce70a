/*
 * Puts each monster's picture into two bundles of its own, then gathers the pets' pictures again
 * in shared lists. Numbers decides which monsters exist here; its ranges include both ends and do
 * not overlap, so a number is put once in each of the two families.
 */
namespace KestroGames.Content;

sealed class MonsterShelf : Shelf
{
    /// <summary>
    /// Used in Numbers and for the pet lists, so both cover the same hundred pictures.
    /// </summary>
    const int FirstPet = 800, LastPet = 899;

    /// <summary>Album, hydras, fortress and underworld units, pets, and the dwellers of the legendary dungeon.</summary>
    static readonly (int First, int Last)[] Numbers =
    [
        (0, 262), (400, 619), (710, 759), (FirstPet, LastPet), (900, 954), (1100, 1259), (1300, 1349), (1400, 1419),
        (5000, 5001), (5010, 5010), (5013, 5013), (5019, 5020), (5025, 5025), (5027, 5028),
        (5044, 5045), (5072, 5073), (5141, 5149), (5159, 5160), (5168, 5168), (5172, 5172), (5197, 5200), (5214, 5217),
        (5226, 5229), (5236, 5239), (5293, 5300), (5340, 5343), (5387, 5390),
    ];

    public override void Fill()
    {
        foreach (var (first, last) in Numbers)
        {
            foreach (int number in Range(first, last))
            {
                // Bundle names pad the number and asset names do not: monster 7 is "monster7" in
                // "m0007".
                Put($"monsters{Q}/m{number:0000}{Q}", $"monster{number}", Art($"monster/{number}"));
                Put($"monsters_dot{Q}/m{number:0000}_dot{Q}", $"monster{number}", Art($"monster/{number}"));
            }
        }
        // Renamed to match the asset names used for single monsters.
        var pets = new { PetSmall = Range(FirstPet, LastPet).Select(number => Art($"monster/{number}").As($"monster{number}")) };
        Put("petmediumsprites", Data(pets), twin: false);
        Put("petsmallsprites", Data(pets), twin: false);
        Put($"petunlocksprites{Q}", Data(new { UnlockSprites = Arts("item/openegg/1", 5) }));
    }
}
