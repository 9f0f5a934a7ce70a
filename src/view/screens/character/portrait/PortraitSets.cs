/*
 * Loads sprite sets from asset bundles and holds them by race and sex. Callers try Get first and
 * call Request only if it returns null, since Request does not look into the loaded sets. Requests
 * for a set that is already on its way join its list in waiting, and Finish empties that list on
 * success and on failure alike.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The face layers of every race and gender, each fetched once and shared by all portraits.</summary>
static class PortraitSets
{
    const string BundleRootMale = "portraits/male/", BundleRootFemale = "portraits/female/";
    const string AssetNameSuffixMale = "MaleSprites", AssetNameSuffixFemale = "FemaleSprites";

    static readonly Dictionary<(Race, bool IsFemale), PortraitSprites> loaded = [];
    static readonly Dictionary<(Race, bool IsFemale), List<Action>> waiting = [];
    static bool preloaded;

    public static PortraitSprites? Get(Race race, Gender gender) => loaded.GetValueOrDefault((race, gender == Gender.Female));

    /// <param name="then">Runs once, when the set has arrived or could not be had.</param>
    public static void Request(Race race, Gender gender, Action? then)
    {
        var key = (race, IsFemale: gender == Gender.Female);
        bool running = waiting.TryGetValue(key, out var callbacks);
        if (!running) callbacks = waiting[key] = [];
        if (then != null) callbacks!.Add(then);
        if (running) return;

        // A female human in SD gives the bundle "portraits/female/humanfemalesprites_sd" and the
        // asset "HumanFemaleSprites_sd".
        string name = race + (key.IsFemale ? AssetNameSuffixFemale : AssetNameSuffixMale);
        string suffix = GameModelManager.CurrentGameModel.Settings.SdGraphics ? "_sd" : "";
        AssetBundleManager.LoadAsset<PortraitSprites>((key.IsFemale ? BundleRootFemale : BundleRootMale) + name.ToLowerInvariant() + suffix,
            name + suffix, set =>
        {
            // Stored before Finish, because the callbacks fetch the set with Get.
            loaded[key] = set;
            Finish(key);
        }, failed: () => Finish(key));
    }

    static void Finish((Race, bool) key)
    {
        // The entry is removed before the callbacks run, so one that requests the set again starts
        // a new load instead of changing the list being walked.
        if (!waiting.Remove(key, out var callbacks)) return;
        foreach (var callback in callbacks) Main.Guard(callback.Target as Component, callback);
    }

    /// <summary>Fetches all sets before they are seen; once in a run.</summary>
    public static void Preload()
    {
        if (preloaded) return;
        preloaded = true;
        foreach (var race in Enum.GetValues<Race>().Where(race => race != Race.None))
            foreach (var gender in (Gender[])[Gender.Male, Gender.Female])
                if (Get(race, gender) == null) Request(race, gender, null);
    }

    static void ForgetAssets()
    {
        loaded.Clear();
        // An entry left here would make the next Request wait for a load instead of starting one.
        waiting.Clear();
        preloaded = false;
    }
}
