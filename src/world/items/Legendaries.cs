namespace KestroGames.PracticeWorld;

/// <summary>The legendary items, which lie at the end of the legendary dungeon. Each theme has its own sets.</summary>
static class Legendaries
{
    static readonly Dictionary<IADungeonType, ScrapbookChapterType> chapters = new()
    {
        [IADungeonType.Treat] = ScrapbookChapterType.LegendariesTreat,
        [IADungeonType.Vevuzu] = ScrapbookChapterType.LegendariesVevuzu,
        [IADungeonType.Wizard] = ScrapbookChapterType.LegendariesWizard,
        [IADungeonType.Birthday] = ScrapbookChapterType.LegendariesBirthday,
        [IADungeonType.MMO] = ScrapbookChapterType.LegendariesMmo,
        [IADungeonType.Cthulhu] = ScrapbookChapterType.LegendariesCthulhu,
        [IADungeonType.DragonTemple] = ScrapbookChapterType.LegendariesDragonTemple,
        [IADungeonType.Holiday] = ScrapbookChapterType.LegendariesHoliday,
    };

    static readonly Class[] armedClasses = [Class.Warrior, Class.Mage, Class.Scout];

    /// <summary>One of each that the theme's chapter of the album shows: those that are missing first, and of these the ones he can wear.</summary>
    public static IEnumerable<Item> Draw(Hero me, IADungeonType theme)
    {
        var own = me.Character.Class;
        var random = me.Realm.Random;
        var sets = (ScrapbookLegendarySetRange)ScrapbookHelper.LegendaryEncyclopedia.ChapterRanges[chapters[theme]];
        var items =
            from set in sets.TypesPerSetToExclude
            from piece in Pieces(own)
            where !set.Value.Contains(piece.Type)
            select Forge.Legendary(random, piece.Type, piece.Owner, me.Loot.Level, set.Key);
        return items.Shuffled(random)
            .OrderBy(item => me.Album.Legendaries.Contains(AlbumPlaces.OfLegendary(item)!.Value))
            .ThenBy(item => !item.IsEquippableByClass(own));
    }

    /// <summary>Everything for the hero's class, and the weapons of the others.</summary>
    static IEnumerable<(ItemType Type, Class Owner)> Pieces(Class own) =>
    [
        .. from type in Enum.GetValues<ItemType>() where type is >= ItemType.Weapon and <= ItemType.Talisman select (type, own),
        .. from other in armedClasses where other != ClassValues.Get(own)!.WeaponClass select (ItemType.Weapon, other),
    ];
}
