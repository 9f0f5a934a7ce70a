/*
 * Keeps the server's flags for the collection and for the legendary items, and turns them into
 * counts and laid-out books. Assigning either array runs Take, which updates the encyclopedia, has
 * the matching books generate their pages and adds the growth of FoundItems to FoundNewItems.
 * Those two are static and shared by both arrays, while the flags and books belong to the
 * instance. ResetModel empties both kinds together, so the next character starts with a first
 * load.
 */
namespace KestroGames.Varnquist.ScrapbooksModel;

/// <summary>The album: what the character has collected of monsters and items.</summary>
public sealed class Scrapbooks(GameModel root) : AModel<GameModel>(root)
{
    public const float UpdateRateSeconds = 15;

    readonly MonsterScrapbookVolume monsters = new();
    readonly ItemScrapbookVolume accessoriesNormal = new(ScrapbookVolumeType.Accessories, isEpic: false);
    readonly ItemScrapbookVolume accessoriesEpic = new(ScrapbookVolumeType.Accessories, isEpic: true);
    readonly ItemScrapbookVolume armorsNormal = new(ScrapbookVolumeType.Armors, isEpic: false);
    readonly ItemScrapbookVolume armorsEpic = new(ScrapbookVolumeType.Armors, isEpic: true);
    readonly ItemScrapbookVolume weaponsNormal = new(ScrapbookVolumeType.Weapons, isEpic: false);
    readonly ItemScrapbookVolume weaponsEpic = new(ScrapbookVolumeType.Weapons, isEpic: true);
    readonly ItemScrapbookVolume legendaries = new(ScrapbookVolumeType.Legendary, isEpic: false);

    /// <summary>
    /// Filled on first use by CollectionBooks, since a field initialiser cannot refer to the other
    /// instance fields.
    /// </summary>
    IScrapbookVolume[]? collectionBooks;
    bool[]? foundCollectionThings;
    bool[]? foundLegendaries;
    bool hasCollectionHelper;
    /// <summary>
    /// Negative infinity makes the age infinite, so NeedsUpdate is true until FoundCollectionThings
    /// is first assigned.
    /// </summary>
    double lastUpdate = double.NegativeInfinity;

    /// <summary>Every item that the album has.</summary>
    public static HashSet<ItemIdentifier> FoundItems { get; } = [];

    /// <summary>Items found since the views last looked.</summary>
    public static int FoundNewItems { get; set; }

    public static void ResetFoundNewItems() => FoundNewItems = 0;

    /// <summary>All books but the one of legendary items.</summary>
    public IReadOnlyList<IScrapbookVolume> CollectionBooks =>
        collectionBooks ??= [monsters, accessoriesNormal, accessoriesEpic, armorsNormal, armorsEpic, weaponsNormal, weaponsEpic];

    /// <summary>The server's flags of monsters and items.</summary>
    public bool[]? FoundCollectionThings
    {
        get => foundCollectionThings;
        set
        {
            // Stamped even for null, so each assignment restarts the wait of UpdateRateSeconds.
            // Legendary flags do not touch the time.
            lastUpdate = Time.Real;
            Take(value, ref foundCollectionThings, ScrapbookEncyclopediaType.Collection, CollectionBooks);
        }
    }

    /// <summary>The server's flags of legendary items.</summary>
    public bool[]? FoundLegendaries
    {
        get => foundLegendaries;
        set => Take(value, ref foundLegendaries, ScrapbookEncyclopediaType.Legendaries, [legendaries]);
    }

    public int CollectionFound => CollectionBooks.Sum(book => book.Found);
    public int CollectionTotal => CollectionBooks.Sum(book => book.Total);
    public float CollectionPercentage => Percentage(CollectionFound, CollectionTotal);
    public int LegendaryFound => legendaries.Found;
    public int LegendaryTotal => legendaries.Total;
    public float LegendaryPercent => Percentage(LegendaryFound, LegendaryTotal);
    public bool HasAnyLegendary => LegendaryFound > 0;

    /// <summary>The album is old enough to be asked for again.</summary>
    public bool NeedsUpdate => Time.Real - lastUpdate > UpdateRateSeconds;

    /// <summary>The character owns what points to missing things.</summary>
    public bool HasCollectionHelper
    {
        // The setting can switch this on without the item, so the getter may return true right
        // after false was set.
        get => hasCollectionHelper || Root.Settings.ShowAlbumWobble;
        set => hasCollectionHelper = value;
    }

    /// <summary>Whether the album has an item; true for what it does not collect.</summary>
    public static bool HasFoundItem(ItemIdentifier item) =>
        item.Type is < ItemType.Weapon or > ItemType.Talisman || FoundItems.Contains(item) || GameModelManager.CurrentGameModel.Settings.ShowAllItems;

    /// <summary>
    /// Achievement, Monster and Legendary have no epic book, so asking for one gives null, as None
    /// does.
    /// </summary>
    public IScrapbookVolume? GetBook(ScrapbookVolumeType type, bool isEpic) => (type, isEpic) switch
    {
        (ScrapbookVolumeType.Achievement, false) => Root.Achievements.ScrapbookVolume,
        (ScrapbookVolumeType.Monster, false) => monsters,
        (ScrapbookVolumeType.Legendary, false) => legendaries,
        (ScrapbookVolumeType.Weapons, _) => isEpic ? weaponsEpic : weaponsNormal,
        (ScrapbookVolumeType.Armors, _) => isEpic ? armorsEpic : armorsNormal,
        (ScrapbookVolumeType.Accessories, _) => isEpic ? accessoriesEpic : accessoriesNormal,
        _ => null,
    };

    public override void ResetModel()
    {
        // Null flags tell Take that the next arrays are a first load, so a new character's
        // existing items are not announced as new.
        foundCollectionThings = foundLegendaries = null;
        foreach (var book in CollectionBooks.Append(legendaries)) book.Clear();
        // The encyclopedias are static and outlive the character, so they are counted again with
        // empty lists.
        ScrapbookHelper.UpdateFoundItems(ScrapbookEncyclopediaType.Collection, []);
        ScrapbookHelper.UpdateFoundItems(ScrapbookEncyclopediaType.Legendaries, []);
        hasCollectionHelper = false;
        lastUpdate = double.NegativeInfinity;
        Forget();
    }

    public static void Forget()
    {
        FoundItems.Clear();
        FoundNewItems = 0;
    }

    /// <summary>Counts the flags and lays the books out. What is new counts only after the first flags of a character.</summary>
    static void Take(bool[]? flags, ref bool[]? current, ScrapbookEncyclopediaType encyclopedia, IReadOnlyList<IScrapbookVolume> books)
    {
        // On a first load known is int.MaxValue, so the difference below is negative and Math.Max
        // turns it into 0. Later, 40 items before and 43 after add 3. The size must be read before
        // the books generate their pages.
        int known = current == null ? int.MaxValue : FoundItems.Count;
        current = flags;
        // Null flags are stored but leave counts and pages as they were; the next array then
        // counts as a first load.
        if (flags == null) return;
        ScrapbookHelper.UpdateFoundItems(encyclopedia, flags);
        foreach (var book in books) book.GeneratePages(flags);
        FoundNewItems += Math.Max(0, FoundItems.Count - known);
    }

    /// <summary>
    /// An empty total gives 0 instead of a division by zero. The cast comes before the division,
    /// which would otherwise drop the fraction: 30 of 120 gives 25, not 0.
    /// </summary>
    static float Percentage(int found, int total) => total == 0 ? 0 : (float)found / total * 100;
}
