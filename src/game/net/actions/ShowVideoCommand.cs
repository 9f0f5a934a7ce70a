/*
 * Stamps the TV state with the time of this view and the time of the next request, then hands the
 * placement to the video manager. It runs only while the TV has a video.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Shows a video that pays for something.</summary>
public sealed class ShowVideoCommand : AGameAction
{
    readonly PlacementType placementType;

    public ShowVideoCommand(PlacementType placementType)
    {
        this.placementType = placementType;
        Log.Info($"try show video {placementType}");
    }

    public override bool CanExecute => GameModel.TV.HasVideo();

    protected override void DoExecute()
    {
        Log.Info($"show video {placementType}");
        GameModel.TV.LastView = (long)Server.DateTimeToUnixTimestamp(KestroDateTime.Now);
        // Counts from the start of the view.
        GameModel.TV.NextRequest = GameModel.TV.LastView + GameModel.Config.tv_poll_interval_long;
        RewardedVideoManager.ShowVideo(placementType);
    }
}
