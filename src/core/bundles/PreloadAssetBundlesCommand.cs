/*
 * Requests the whole list from ContentManager and invokes OnLoaded when the last item is there,
 * which can happen before Execute returns, so OnLoaded must be set first.
 */
namespace KestroGames.Core.AssetBundles;

/// <summary>Loads content and says when all of it is there.</summary>
public sealed class PreloadAssetBundlesCommand(ContentIdentifier[]? preloadList) : ACommand
{
    public Action? OnLoaded { get; set; }

    public override bool CanExecute => true;

    protected override void DoExecute()
    {
        if (preloadList is not { Length: > 0 })
        {
            OnLoaded?.Invoke();
            return;
        }
        bool told = false;
        ContentManager.LoadContent(preloadList, () =>
        {
            // With three items already loaded, the first callback tells and the other two stop
            // here.
            if (told || !ContentManager.HasContent(preloadList)) return;
            told = true;
            OnLoaded?.Invoke();
        });
    }
}
