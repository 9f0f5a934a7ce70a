/*
 * Turns a weapon, its wielder and the kind of blow into an asset path, then loads and plays that
 * sound. GetName finds the picture number, looks it up in a class's table and lets PathOf build
 * the path; LoadAndPlay takes such a path and keeps the clip for the next time. The tables are
 * parsed when the class is initialised, so a picture listed twice, a doubled blank or a malformed
 * entry makes that fail. Preload fetches the bundles ahead of need, but single clips enter
 * loadedSounds only when LoadAndPlay loads them.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What a weapon sounds like: chosen by its picture and by who wields it.</summary>
public static class WeaponSounds
{
    const string Folder = "sounds/wpns/";
    /// <summary>
    /// The remainder by this number picks the bundle, which spreads a class's sounds over bundles 0
    /// to 3.
    /// </summary>
    const int BundlesPerClass = 4;

    /// <summary>The sounds of the legendary weapons, which all classes share.</summary>
    const string Legendary = " 100:16 101:17 102:18 103:19 104:20 105:26 106:22 107:24 108:21 109:25 110:27 111:28";

    /// <summary>Sound by picture; whatever is not listed sounds like 0. Claws, fists and the like have negative numbers.</summary>
    static readonly Dictionary<Class, Dictionary<int, int>> sounds = new()
    {
        [Class.Warrior] =
            Read("-1001:10 -12:4 -11:4 -7:7 -6:2 -3:6 -2:4 -1:4 0:5 5:1 6:1 7:2 8:1 9:3 10:2 11:1 12:3 13:2 14:3 15:1 16:2 17:1 18:3 19:1 20:2"
                + " 21:1 22:1 23:2 24:1 25:2 26:1 27:1 28:2 29:1 30:1 50:1 51:1 52:2 53:8 54:4 55:9 56:10 57:11 58:12 59:13 60:1 61:13 62:14"
                + " 63:15 68:17 69:23" + Legendary),
        [Class.Mage] =
            Read("-5:4 -4:4 -3:4 -2:4 -1:4 0:5 2:1 3:3 4:3 5:3 6:2 7:2 8:3 9:1 10:2 50:3 51:3 52:2 53:4 54:2 55:9 56:10 57:11 58:12 59:13 61:9"
                + " 62:14 63:15 68:11 69:23" + Legendary),
        [Class.Scout] =
            Read("-5:4 -4:4 -3:4 -2:4 -1:4 0:5 3:1 4:2 5:1 6:1 7:1 8:2 9:2 10:2 50:1 51:3 52:1 53:1 54:1 55:9 56:10 57:11 58:12 59:2 60:13 61:9"
                + " 62:14 63:15 68:13 69:23" + Legendary),
        [Class.Druid] =
            Read("-12:4 -11:4 -7:7 -3:6 -2:4 -1:4 0:5 2:10 3:9 5:10 6:16 9:2 50:11 51:1 53:9 54:1 55:7 56:16 58:12 59:19 61:7 62:1 63:15 64:9"
                + " 65:9 66:1 67:2 68:18 100:9 101:10 103:16 104:16 108:16"),
    };

    /// <summary>
    /// Clips by full path, so each mode of a sound has its own entry.
    /// </summary>
    static readonly Dictionary<string, AudioClip> loadedSounds = [];
    static bool preloaded;

    /// <summary>Fetches all weapons' sounds in advance.</summary>
    public static void Preload()
    {
        // Without a manifest the bundle names cannot be listed. The flag stays unset in that case,
        // so a later call tries again.
        if (preloaded || !AssetBundleManager.IsManifestLoaded) return;
        foreach (string bundle in AssetBundleManager.AllBundles.Where(name => name.HasPrefix(Folder)).Concat(["sounds/bard", "sounds/misc"]))
            AssetBundleManager.LoadAssetBundle(bundle);
        preloaded = true;
    }

    /// <summary>The path of the sound that a weapon makes.</summary>
    public static string GetName(Item weapon, WeaponMode weaponMode, Class ownerClass) =>
        GetName(weapon.FightWeaponIdentifier.Type, weapon.Class, weapon.Index, weaponMode, ownerClass);

    /// <summary>
    /// Example: a warrior's weapon with picture 100, wielded by a warrior, finds sound 16 in the
    /// table and becomes sound type 17. Its bundle number is 17 % 4 = 1, and for an attack the
    /// asset name ends in "_17_s".
    /// </summary>
    public static string GetName(ItemType type, Class weaponClass, long index, WeaponMode weaponMode, Class ownerClass)
    {
        // Only weapons and shields have a picture of their own; for other types the number of the
        // type itself is the key into the table.
        int picture = type is ItemType.Weapon or ItemType.Shield ? (int)index : (int)type;
        // Shields, claws and a druid's weapons sound as a warrior's.
        var soundClass = ownerClass != Class.Druid && type == ItemType.Weapon ? weaponClass : Class.Warrior;
        // A druid reads the druid table, but its numbers point at warrior sounds, because
        // soundClass is Warrior for a druid.
        int sound = ownerClass == Class.Druid ? GetWeaponSoundTypeDruid(picture) : GetWeaponSoundType(soundClass, picture);
        // The tables count sounds from 0 and the asset names from 1. GetRuneName passes numbers
        // that already count from 1, so it adds nothing.
        return PathOf(soundClass, sound + 1, weaponMode);
    }

    /// <summary>The sound of a rune that burns, freezes or strikes.</summary>
    public static string GetRuneName(RuneAttributeType rune, WeaponMode weaponMode) => PathOf(Class.Mage, rune switch
    {
        RuneAttributeType.DamageIce => 1,
        RuneAttributeType.DamageThunder => 2,
        RuneAttributeType.DamageFire => 3,
        _ => 4,
    }, weaponMode);

    /// <summary>
    /// Must build the same class and type numbers as GetAssetName, since PathOf joins the two: type
    /// 6 lies in the bundle ending in "_2".
    /// </summary>
    public static string GetBundleName(Class soundClass, int soundType) => $"{Folder}w{(int)soundClass}_{soundType % BundlesPerClass}";

    public static string GetAssetName(Class soundClass, int soundType, WeaponMode weaponMode)
    {
        char mode = weaponMode switch
        {
            WeaponMode.Attack => 's',
            WeaponMode.Hit => 'n',
            WeaponMode.Block => 'b',
            WeaponMode.Critical => 'k',
            _ => '?',
        };
        return $"wpn_{(int)soundClass}_{soundType}_{mode}";
    }

    /// <summary>
    /// A class outside these three gets 0 instead of a failed lookup. That includes Druid, whose
    /// table is read by the method below.
    /// </summary>
    public static int GetWeaponSoundType(Class weaponClass, int weaponPicture) =>
        weaponClass is Class.Warrior or Class.Mage or Class.Scout ? sounds[weaponClass].GetValueOrDefault(weaponPicture) : 0;

    public static int GetWeaponSoundTypeDruid(int weaponPicture) => sounds[Class.Druid].GetValueOrDefault(weaponPicture);

    public static void LoadAndPlay(string path, float volume = 1)
    {
        // Checked before loading, so a sound that may not be played is not fetched either.
        if (path == "" || !SoundPlayer.CanPlaySoundGroup(SoundType.Effect)) return;
        if (loadedSounds.TryGetValue(path, out var known))
        {
            SoundPlayer.Play(known, SoundType.Effect, volume);
            return;
        }
        // The first use plays only when the clip has arrived; later uses of the same path play at
        // once.
        AssetBundleManager.LoadAsset<AudioClip>(path, clip =>
        {
            loadedSounds[path] = clip;
            SoundPlayer.Play(clip, SoundType.Effect, volume);
        });
    }

    static void ForgetAssets()
    {
        loadedSounds.Clear();
        // Reset together with the clips, otherwise Preload would return early and not fetch the
        // bundles again.
        preloaded = false;
    }

    static string PathOf(Class soundClass, int soundType, WeaponMode weaponMode) =>
        $"{GetBundleName(soundClass, soundType)}/{GetAssetName(soundClass, soundType, weaponMode)}";

    /// <param name="table">"picture:sound", divided by blanks.</param>
    static Dictionary<int, int> Read(string table) =>
        table.Split(' ').Select(entry => entry.Split(':'))
            .ToDictionary(entry => int.Parse(entry[0], CultureInfo.InvariantCulture), entry => int.Parse(entry[1], CultureInfo.InvariantCulture));
}
