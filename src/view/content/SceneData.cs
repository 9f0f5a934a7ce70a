/*
 * Starts the loading of the scene's data when the component starts, and hands each result to the
 * static or singleton object that uses it. The loads report through callbacks, so nothing here may
 * count on one being done before another.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Fetches the numbers, lists and sounds that belong to the game's scene.</summary>
public sealed class SceneData : Component
{
    const string Bundle = "scene";

    protected override void OnStart()
    {
        Load<MountData>(mounts => GameDataProvider.Instance!.mountData = mounts);
        Load<ComicConfigs>(comics => GameDataProvider.Instance!.comicConfigs = comics);
        Load<InfoScreenConfigList>(pages => GameDataProvider.Instance!.infoConfigs = pages);
        Load<SubEventList>(list =>
        {
            // The list must be in place before Init runs.
            SpecialEventProvider.Instance!.SpecialSubEvents = list.SubEvents;
            SpecialEventProvider.Init();
        });
        // Here and for the two sounds below, a value that is already set stays, so a second start
        // does not replace it.
        AssetBundleManager.LoadAsset<VoiceCounts>("voicecounts/voicecounts", counts => PlayVoiceAction.VoiceCounts ??= counts);
        AssetBundleManager.LoadAsset<AudioClip>("sounds/start/click", click => KestroButton.ClickSound ??= click);
        AssetBundleManager.LoadAsset<AudioClip>("sounds/start/chat", bell => ChatPanel.ChatSound ??= bell);
    }

    /// <summary>
    /// The type's name doubles as the asset's name: MountData is looked up as "MountData" in the
    /// bundle "scene".
    /// </summary>
    static void Load<T>(Action<T> use) where T : class
    {
        var identifier = new ContentIdentifier(typeof(T), Bundle, typeof(T).Name);
        ContentManager.LoadContent(identifier, () => use(ContentManager.GetContent<T>(identifier)!));
    }
}
