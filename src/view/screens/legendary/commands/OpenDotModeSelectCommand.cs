namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the choice of a new run, as long as one can be begun.</summary>
public sealed class OpenDotModeSelectCommand(bool openedFromEndScreen) : AUIAction
{
    public override bool CanExecute => base.CanExecute && GameModel.Dungeons.OpenDungeonType != IADungeonType.None;

    protected override void DoExecute() => new OpenScreenAction<DotModeSelectScreenProperties>(ScreenType.DotModeSelect, new(openedFromEndScreen)).Execute();
}
