namespace KestroGames.Varnquist.View.UIActions;

/// <summary>
/// Shows a film from the web and then goes on. This build has no decoder for one, so it goes on at once, as after a film that cannot be loaded.
/// </summary>
public sealed class PlayVideoAction(string videoAssetPath, AUIAction? followAction) : AUIAction
{
    /// <summary>Part of every film's address: a new version of the game does not show the old films.</summary>
    public static string VersionNumber { get; set; } = "";

    public AUIAction? FollowAction { get; } = followAction;

    protected override void DoExecute()
    {
        Log.Warning($"Video could not be prepared: no decoder for {videoAssetPath}?v={Uri.EscapeDataString(VersionNumber)}");
        FollowAction?.Execute();
    }
}
