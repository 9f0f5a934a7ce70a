/*
 * Loads the pictures of items bundle by bundle and keeps them in one static cache for all callers.
 * LoadItem answers at once from the cache, or has LoadItemsInBundle read the whole bundle and
 * answers afterwards; the preload methods take the same way ahead of time. Requests for a bundle
 * already on its way join the list of those who wait, so it is read once. A failed load answers
 * them too, with the default picture, and leaves the bundle free to be asked for again.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The pictures of items. They lie in bundles by kind and class; each bundle is read once and then let go.</summary>
public static class ItemSprites
{
    const string ItemPathRoot = "items/", MappingSuffix = "Mapping";

    static readonly Dictionary<ItemIdentifier, Sprite> itemCache = [];
    /// <summary>
    /// A bundle gets in here only after it was read, so one that failed is not listed and can be
    /// tried again.
    /// </summary>
    static readonly HashSet<string> loadedBundles = [];
    /// <summary>Who waits for a bundle that is on its way.</summary>
    static readonly Dictionary<string, List<Action>> requestedBundles = [];

    /// <summary>
    /// NameOf picks from this by position, so the order must match that of the enum.
    /// </summary>
    static readonly string[] baseClasses = ["warrior", "mage", "scout"];
    static readonly string[] clothes = ["armor", "belts", "gloves", "helmets", "shoes"];

    public static int CachedItemCount => itemCache.Count;

    /// <summary>The bundles on their way, with the number of those who wait for each.</summary>
    public static IEnumerable<(string Name, int Requests)> Waiting =>
        requestedBundles.Where(bundle => bundle.Value.Count > 0).Select(bundle => (bundle.Key, bundle.Value.Count));

    /// <summary>Hands out the picture, now if it is known, or the default one if there is none.</summary>
    public static void LoadItem(Action<Sprite> action, ItemIdentifier id)
    {
        // An item without a type belongs to no bundle, so it gets the default picture here without
        // an error in the log.
        if (id.Type == ItemType.None || itemCache.ContainsKey(id))
        {
            action(GetSpriteFromCache(id));
            return;
        }
        string bundle = GetItemBundleName(id);
        if (bundle == "") Log.Error($"No item bundle found for {id}");
        // An empty name may be passed on: it is answered at once, and the caller gets the default
        // picture.
        LoadItemsInBundle(bundle, () =>
        {
            // This also runs after a failed load, so the picture has to be looked for again before
            // it is handed out.
            if (bundle != "" && !itemCache.ContainsKey(id)) Log.Error($"ItemSpriteMapping '{bundle}' does not contain requested item {id}");
            action(GetSpriteFromCache(id));
        });
    }

    /// <summary>Shows the picture as soon as it is there, unless the image has got another wish by then.</summary>
    public static void LoadItem(Image image, ItemIdentifier id) => LoadItem(image.ShowLater(), id);

    public static void LoadGem(Image image, int gemIndex) => LoadItem(image, new ItemIdentifier(ItemType.Gem, gemIndex));

    public static bool IsCached(ItemIdentifier id) => itemCache.ContainsKey(id);

    /// <summary>Never loads anything.</summary>
    public static Sprite GetSpriteFromCache(ItemIdentifier id) => itemCache.GetValueOrDefault(id, SpriteProvider.DefaultSprite);

    /// <summary>Where the pictures of all items of its kind lie.</summary>
    public static ContentIdentifier GetIdentifier(ItemIdentifier id) => MappingOf(GetItemBundleName(id));

    public static string GetItemBundle(ItemIdentifier id) => ItemPathRoot + GetItemBundleName(id);

    // ---- for screens that show many items

    /// <summary>All that a class can wear and wield.</summary>
    public static void PreloadClassItems(Class playerClass)
    {
        // A class without values preloads nothing.
        if (!ClassValues.TryGet(playerClass, out var values)) return;
        if (values.SecondaryWeaponSlotType == ItemType.Shield) Preload("shields");
        Preload($"{NameOf(values.WeaponClass)}weapons");
        // Weapon and armor class are looked up separately, as they may differ from each other. A
        // mage's armor class, for example, gives magearmor, magebelts and so on.
        foreach (string kind in clothes) Preload(NameOf(values.ArmorClass) + kind);
    }

    public static void PreloadWeapons(bool withShields)
    {
        foreach (string name in baseClasses) Preload($"{name}weapons");
        if (withShields) Preload("shields");
    }

    public static void PreloadArmors()
    {
        foreach (string name in baseClasses)
            foreach (string kind in clothes) Preload(name + kind);
    }

    public static void PreloadEquipmentItems()
    {
        foreach (string kind in (string[])["necklaces", "rings", "talismans"]) Preload(kind);
    }

    /// <summary>
    /// The action is called at once if the bundle has been read before, and also when loading
    /// fails, so it does not prove that the pictures are there.
    /// </summary>
    public static void PreloadMiscItems(Action? onLoaded = null) => LoadItemsInBundle("miscitems", onLoaded);
    public static void PreloadPetItems(Action? onLoaded = null) => LoadItemsInBundle("petitems", onLoaded);

    static void ForgetAssets()
    {
        itemCache.Clear();
        loadedBundles.Clear();
        requestedBundles.Clear();
    }

    static void Preload(string bundle) => LoadItemsInBundle(bundle, null);

    static void LoadItemsInBundle(string bundle, Action? done)
    {
        if (bundle == "" || loadedBundles.Contains(bundle))
        {
            done?.Invoke();
            return;
        }
        // Asked before the list is created, since the answer decides whether this call has to
        // start the load.
        bool isRequested = requestedBundles.TryGetValue(bundle, out var waiting);
        if (!isRequested) waiting = requestedBundles[bundle] = [];
        // Has to join before the load starts, so that a load that ends at once still finds it.
        if (done != null) waiting!.Add(done);
        // The load under way will answer this caller together with the others.
        if (isRequested) return;
        var identifier = MappingOf(bundle);
        AssetBundleManager.LoadAsset<ItemSpriteMapping>(identifier, mapping =>
        {
            // Pairs key and picture by position and stops at the shorter list; if a key occurs
            // twice, the later picture stays.
            foreach (var (id, sprite) in mapping.IDs.Zip(mapping.Sprites)) itemCache[new ItemIdentifier(id)] = sprite;
            // Noted before Answer, so that a waiting action that asks for this bundle again is
            // served at once instead of starting another load.
            loadedBundles.Add(bundle);
            AssetBundleManager.ForceUnloadBundle(identifier.AssetBundle);
            Answer(bundle);
        }, failed: () => Answer(bundle));
    }

    /// <summary>
    /// For shields the path begins with items/shields and the asset name with shieldsMapping, both
    /// followed by the common suffix.
    /// </summary>
    static ContentIdentifier MappingOf(string bundle) =>
        new(typeof(ItemSpriteMapping), $"{ItemPathRoot}{bundle}{ContentIdentifierHelper.Suffix}", $"{bundle}{MappingSuffix}{ContentIdentifierHelper.Suffix}");

    static void Answer(string bundle)
    {
        // The list is taken out before anyone is called. An action that asks for the same bundle
        // after a failure thus opens a new request and does not change the list being walked
        // through.
        if (!requestedBundles.Remove(bundle, out var waiting)) return;
        foreach (var done in waiting) Main.Guard(null, done);
    }

    /// <summary>
    /// The range near the end rests on the order of the enum: a new type placed between Key and
    /// Doll lands in miscitems unless it has a line of its own above. An unknown type gives an
    /// empty name, which LoadItem reports.
    /// </summary>
    static string GetItemBundleName(ItemIdentifier id) => id.Type switch
    {
        ItemType.Weapon => $"{NameOf(id.Class)}weapons",
        ItemType.Shield => "shields",
        ItemType.Armor => $"{NameOf(id.Class)}armor",
        ItemType.Shoes => $"{NameOf(id.Class)}shoes",
        ItemType.Gloves => $"{NameOf(id.Class)}gloves",
        ItemType.Helmet => $"{NameOf(id.Class)}helmets",
        ItemType.Belt => $"{NameOf(id.Class)}belts",
        ItemType.Necklace => "necklaces",
        ItemType.Ring => "rings",
        ItemType.Talisman => "talismans",
        ItemType.Egg => "petitems",
        >= ItemType.Key and <= ItemType.Doll => "miscitems",
        _ => "",
    };

    static string NameOf(Class itemClass)
    {
        // Works only while the three classes follow one another in the enum, as in baseClasses:
        // Scout minus Warrior is 2, which gives scout.
        if (itemClass is Class.Warrior or Class.Mage or Class.Scout) return baseClasses[itemClass - Class.Warrior];
        Log.Error($"unexpected class in item id: {itemClass}");
        return "";
    }
}
