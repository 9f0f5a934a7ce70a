/*
 * Fills the parent of the bound face with copies of it, four rows of one portrait per race, once
 * the asset manifest has loaded.
 */
namespace KestroGames.Varnquist.Preview;

/// <summary>Players' faces: a man and a woman of each race, and their features by lot.</summary>
public sealed class FaceGallery : Component
{
    [Bound] PortraitComponent face = null!;

    protected override void OnStart()
    {
        AssetBundleManager.SetSourceAssetBundleURL($"https://{BuildSettings.ContentHost}/res/vqgame3/assets/{AppInfo.VersionFolder}");
        AssetBundleManager.Initialize();
        Run(Fill());
    }

    IEnumerable<Wait> Fill()
    {
        yield return Wait.Until(() => AssetBundleManager.IsManifestLoaded);
        // A fixed seed makes the random features repeatable.
        Rand.Seed(4);
        for (int row = 0; row < 4; row++)
            foreach (var race in Enum.GetValues<Race>().Where(race => race != Race.None))
            {
                var portrait = Templates.Instantiate(face, face.Rect.Parent);
                portrait.Object.Active = true;
                // Even rows are men, odd ones women. The class stays within 1 to 9 and drops by
                // one from row to row: race 3 gets 4, then 3, then 2.
                portrait.Character = new Character { Race = race, Gender = row % 2 == 0 ? Gender.Male : Gender.Female, Class = (Class)(1 + ((int)race + row * 8) % 9) };
                portrait.Randomize();
            }
    }
}
