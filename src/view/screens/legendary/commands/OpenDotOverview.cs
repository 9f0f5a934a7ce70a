namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the floor map on the rooms that were walked since it was last seen.</summary>
public sealed class OpenDotOverview(DotOverviewMode mode) : AUIAction
{
    protected override void DoExecute()
    {
        var dungeons = GameModel.Dungeons;
        bool isVictory = mode == DotOverviewMode.BossVictory;
        int start = isVictory ? dungeons.VisualRoom - 1 : Math.Max(dungeons.LastBossRoom + 1, (int)dungeons.RunRoomPrev);
        var properties = new DotOverviewProperties(mode, Math.Max(1, start), dungeons.VisualRoom, dungeons.CurrentFloor - (isVictory ? 1 : 0));
        new OpenScreenAction<DotOverviewProperties>(ScreenType.DotOverview, properties).Execute();
    }
}
