/*
 * Finds the pictures for hits and special weapons and puts them on an image, at once if they are
 * known and otherwise when they have loaded. Pictures shared by all fights come in one mapping,
 * kept in a static field after its first load. Numbered ones are loaded singly through Load and
 * kept in a dictionary for each kind. ForgetAssets empties all of this together.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The pictures of blows and spells. What is numbered by an item is fetched when first seen.</summary>
public static class FightSprites
{
    const string Bundle = "items/fightanimations";
    const int PlainHit = 1, LastMageHit = 111;

    /// <summary>
    /// Keyed by the number after borrowing, so weapons 68 and 57 share one entry. Special weapons
    /// need their own dictionary because the same number means another picture there.
    /// </summary>
    static readonly Dictionary<int, Sprite> mageHitCache = [];
    static readonly Dictionary<int, Sprite> specialWeaponCache = [];

    /// <summary>Weapons that share a picture with another.</summary>
    static readonly Dictionary<long, int> borrowedHits = new() { [68] = 57, [69] = 59, [100] = 52, [101] = 52, [108] = 55 };

    static FightSpriteMapping? fightSpriteMapping;
    static ContentIdentifier? fightSpritesID;

    public static string SdSuffix => ContentIdentifierHelper.Suffix;

    /// <summary>Keeps the quality of the moment when it was first asked for.</summary>
    public static ContentIdentifier FightSpritesID => fightSpritesID ??= new(typeof(FightSpriteMapping), Bundle + SdSuffix, "fightspritemapping" + SdSuffix);

    /// <summary>
    /// The callback runs before this returns if the mapping is known, otherwise after loading. If
    /// loading yields nothing it is not called at all, and the next request tries again.
    /// </summary>
    public static void LoadFightSpriteMapping(Action<FightSpriteMapping> callback)
    {
        if (fightSpriteMapping != null)
        {
            callback(fightSpriteMapping);
            return;
        }
        ContentManager.LoadContent(FightSpritesID, () =>
        {
            fightSpriteMapping = ContentManager.GetContent<FightSpriteMapping>(FightSpritesID);
            if (fightSpriteMapping != null) callback(fightSpriteMapping);
        });
    }

    /// <summary>Where a spell lands, by the picture of the weapon that it came from.</summary>
    public static void LoadMageHit(Image image, long index)
    {
        // Index 68 borrows 57 and loads hit_2_57, 20 stays 20, and 112 lies past the last picture
        // and falls back to 1.
        int number = index > LastMageHit ? PlainHit : borrowedHits.GetValueOrDefault(index, (int)index);
        Load(image, mageHitCache, number, "items/magehits", $"hit_2_{number}");
    }

    public static void LoadRuneHit(Image image, RuneAttributeType runeType) => LoadMageHit(image, runeType switch
    {
        RuneAttributeType.DamageFire => 54,
        RuneAttributeType.DamageIce => 63,
        RuneAttributeType.DamageThunder => 2,
        _ => PlainHit,
    });

    public static void LoadWeaponHit(Image image, bool isNecromancerMinion)
    {
        var show = image.ShowLater();
        // The mapping passed in can be ignored: GetWeaponHitSprite reads the static field, which
        // is set before any callback runs.
        LoadFightSpriteMapping(_ => show(GetWeaponHitSprite(isNecromancerMinion)));
    }

    /// <summary>
    /// Gives null as long as the mapping is not loaded, so call it directly only after
    /// LoadFightSpriteMapping has called back.
    /// </summary>
    public static Sprite? GetWeaponHitSprite(bool isNecromancerMinion) =>
        (isNecromancerMinion ? fightSpriteMapping?.NecromancerMinionHits : fightSpriteMapping?.WeaponHits) is { Count: > 0 } hits
            ? hits[Rand.Shared.Range(0, hits.Count)]
            : null;

    public static void LoadArrowHit(Image image)
    {
        var show = image.ShowLater();
        LoadFightSpriteMapping(mapping => show(mapping.ArrowHit));
    }

    /// <summary>What only monsters fight with, such as bones.</summary>
    public static void LoadSpecialWeaponImage(Image image, FightSpecialWeapon weapon)
    {
        int number = Math.Abs((int)weapon);
        Load(image, specialWeaponCache, number, Bundle + SdSuffix, $"fight_weapon_{number}{SdSuffix}");
    }

    /// <summary>
    /// Until the first load has arrived the cache knows nothing, so a second request for the same
    /// number loads too and stores its result over the first.
    /// </summary>
    static void Load(Image image, Dictionary<int, Sprite> cache, int number, string bundle, string asset)
    {
        var show = image.ShowLater();
        if (cache.TryGetValue(number, out var known)) show(known);
        else AssetBundleManager.LoadAsset<Sprite>(bundle, asset, sprite =>
        {
            cache[number] = sprite;
            show(sprite);
        });
    }

    /// <summary>
    /// The identifier has to go along with the pictures; otherwise the next load would still ask
    /// for the old suffix.
    /// </summary>
    static void ForgetAssets()
    {
        mageHitCache.Clear();
        specialWeaponCache.Clear();
        fightSpriteMapping = null;
        fightSpritesID = null;
    }
}
