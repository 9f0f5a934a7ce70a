namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Shows a video that pays for something.</summary>
public sealed class ShowVideoCommand(PlacementType placement) : AGameAction
{
    public PlacementType Placement => placement;

    public override bool CanExecute => GameModel.TV.HasVideo();

    protected override void DoExecute()
    {
        GameModel.TV.LastView = UnixTimestamp.UtcSeconds;
        GameModel.TV.NextRequest = GameModel.TV.LastView + GameModel.Config.tv_poll_interval_long;
        RewardedVideoManager.ShowVideo(placement);
    }
}
