using KestroGames.Content;

namespace KestroGames.Varnquist.App;

partial class Wiring
{
    const string SymbolPrefix = "symbol_";

    /// <summary>Pictures, sounds, fonts and texts. A tool may have brought a source of its own.</summary>
    static void FillContent()
    {
        if (ContentSource.IsEmpty) ContentSource.Current = new GameContent();
        TextSymbols.Find = (name, index) =>
            Sprite.Named($"symbol/{(name.StartsWith(SymbolPrefix) ? name[SymbolPrefix.Length..] : name)}/{index}");
        AssetBundleManager.IncludedBundles =
        [
            "voicecounts", "flagsprites", "playericonsprites", "petsmallsprites",
            "locations/registrationbackground", "locations_sd/registrationbackground_sd", "z_shared", "portraits/male", "portraits/female", "scene",
        ];
    }
}
