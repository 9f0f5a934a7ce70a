/*
 * Fills an image by real time and then loads the splash scene. Waking empties the image first and,
 * if the restart command asks for it, drops content, bundles and other kept assets.
 */
namespace KestroGames.Varnquist.App;

/// <summary>Stands between two starts: drops what is kept in memory if asked, and returns to the splash.</summary>
public sealed class GameRestarter : Component
{
    [Bound] Image mushroomImage = null!;

    static double RestartDelay => RestartGameCommand.UnloadAssets ? 2 : 0.5;

    protected override void OnWake()
    {
        Log.Info("Restarting game...");
        mushroomImage.FillAmount = 0;
        if (!RestartGameCommand.UnloadAssets) return;
        Log.Info("Unloading assets...");
        ContentManager.Clear();
        AssetBundleManager.ForceUnloadAllBundles();
        Statics.ForgetAssets();
        Pixels.Drop();
        Log.Info("Assets unloaded.");
    }

    protected override void OnStart() => Run(FillAndReturn());

    IEnumerable<Wait> FillAndReturn()
    {
        // The fill follows elapsed time, not frames: with a delay of 2, half a second gives 0.25.
        // The cap makes the last value exactly 1, which ends the loop.
        for (double start = Time.Real; mushroomImage.FillAmount < 1;)
        {
            mushroomImage.FillAmount = (float)Math.Min(1, (Time.Real - start) / RestartDelay);
            yield return Wait.Frame;
        }
        Log.Info("Returning to start scene...");
        Scenes.Load(Scenes.Splash);
    }
}
