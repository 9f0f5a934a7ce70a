using KestroGames.Content;

namespace KestroGames.Varnquist.App;

partial class Wiring
{
    /// <summary>Where content comes from. A tool may have brought a source of its own.</summary>
    static void FillContent()
    {
        if (ContentSource.IsEmpty) ContentSource.Current = new GameContent();
        AssetBundleManager.IncludedBundles =
        [
            "voicecounts", "flagsprites", "playericonsprites", "petsmallsprites",
            "locations/registrationbackground", "locations_sd/registrationbackground_sd", "z_shared", "portraits/male", "portraits/female", "scene",
        ];
    }
}
