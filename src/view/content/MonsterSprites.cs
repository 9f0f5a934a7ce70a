/*
 * Puts pictures of monsters and pets into images. Load first passes the id through FromRaid, then
 * chooses a way: pets go to LoadPet, the default monster comes from a kept sprite if there is one,
 * and the rest are fetched from a bundle of their own. With SD graphics pets come from the shared
 * PetMediumSprites set, otherwise from single bundles whose sprites stay in cachedPets.
 * ForgetAssets empties these static caches.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The pictures of monsters and pets, one bundle each.</summary>
public static class MonsterSprites
{
    public const int DefaultMonsterID = 0;
    public const int DefaultPetID = 0;
    public const string MonsterPrefix = "monster";
    public const int PetStartIndex = 800;
    public const int PetEndIndex = 899;

    static readonly Dictionary<int, Sprite> cachedPets = [];
    static Sprite? defaultMonsterSprite;

    public static bool UseSDGraphics => ContentIdentifierHelper.UseSdGraphics;

    public static bool IsPet(int monsterID) => monsterID is >= PetStartIndex and <= PetEndIndex;

    public static string GetBundleName(int id, bool sd, bool dot)
    {
        // The same ending goes on folder and bundle: id 7 with dot and without sd gives
        // "monsters_dot/m0007_dot". The asset inside is named without padding, "monster7".
        string ending = $"{(dot ? "_dot" : "")}{(sd ? ContentIdentifierHelper.SdSuffix : "")}";
        return $"monsters{ending}/m{id:0000}{ending}";
    }

    public static string GetAssetName(int id) => $"{MonsterPrefix}{id}";

    /// <summary>In low resolution pets come from the set of all pets.</summary>
    public static ContentIdentifier GetIdentifier(int id, bool dot = false) => IsPet(id) && UseSDGraphics
        ? ContentIdentifierHelper.GetIdentifier(typeof(PetMediumSprites))
        : new(typeof(Sprite), GetBundleName(id, UseSDGraphics, dot), GetAssetName(id));

    /// <summary>Shows the monster as soon as its picture is there, unless the image has got another one by then.</summary>
    public static void Load(Image? image, int monsterID, bool dot = false)
    {
        monsterID = MonsterBackgroundSprites.FromRaid(monsterID);
        if (IsPet(monsterID)) LoadPet(image, monsterID, dot);
        else if (monsterID == DefaultMonsterID && defaultMonsterSprite != null) Show(image, defaultMonsterSprite);
        else LoadSingle(image, monsterID, dot, sprite =>
        {
            if (monsterID == DefaultMonsterID) defaultMonsterSprite = sprite;
        });
    }

    /// <summary>The best picture that is there already.</summary>
    public static void LoadMediumPet(Image? image, int monsterID) =>
        Show(image, (PetMediumSprites.MediumInstance ?? PetSmallSprites.SmallInstance)?.GetPet(monsterID));

    static void ForgetAssets()
    {
        // Also clears the instances held by the two pet sets, so that LoadMediumPet finds no
        // picture from before.
        defaultMonsterSprite = null;
        cachedPets.Clear();
        PetSmallSprites.SmallInstance = null;
        PetMediumSprites.MediumInstance = null;
    }

    static void LoadPet(Image? image, int id, bool dot)
    {
        if (cachedPets.TryGetValue(id, out var known))
        {
            Show(image, known);
            return;
        }
        // Fills the wait with a picture from a set that is in memory. If there is none, the image
        // stays as it is.
        LoadMediumPet(image, id);
        // With SD graphics a set in memory has already served the image in the step above, so it
        // is loaded only when missing.
        if (!UseSDGraphics) LoadSingle(image, id, dot, sprite => cachedPets[id] = sprite);
        else if (PetMediumSprites.MediumInstance == null) LoadMediumSet(image, id);
    }

    static void LoadMediumSet(Image? image, int id)
    {
        // Null when there is no living image; the set is loaded and kept all the same.
        var show = image.Alive()?.ShowLater();
        ContentManager.LoadContent<PetMediumSprites>(() =>
        {
            PetMediumSprites.MediumInstance = ContentManager.GetContent<PetMediumSprites>();
            show?.Invoke(PetMediumSprites.MediumInstance?.GetPet(id));
        });
    }

    static void LoadSingle(Image? image, int id, bool dot, Action<Sprite> keep)
    {
        var show = image.Alive()?.ShowLater();
        AssetBundleManager.LoadAsset<Sprite>(GetBundleName(id, UseSDGraphics, dot), GetAssetName(id), sprite =>
        {
            // Keeping comes first and does not depend on the image, so the cache fills even if
            // nothing can be shown.
            keep(sprite);
            show?.Invoke(sprite);
        });
    }

    static void Show(Image? image, Sprite? sprite)
    {
        // A missing sprite leaves the present picture in place instead of blanking it.
        if (image.IsAlive() && sprite != null) image.Sprite = sprite;
    }
}
