namespace KestroGames.Varnquist.View.Components;

/// <summary>The buttons under the floor map, and the sign of the run's mode.</summary>
public sealed class DotOverviewUI : Component
{
    [Bound] Image icon = null!;
    [Bound] LocaText roomText = null!;
    [Bound] KestroButton leftButton = null!;
    [Bound] KestroButton rightButton = null!;
    [Bound] KestroButton enterButton = null!;
    [Bound] KestroButton phantomButton = null!;

    public KestroButton LeftArrow => leftButton;
    public KestroButton RightArrow => rightButton;

    /// <summary>Off while another floor than the hero's is in the middle; a second button then covers it, which leads back.</summary>
    public bool Enter
    {
        get => enterButton.Interactable;
        set => (enterButton.Interactable, phantomButton.Object.Active) = (value, !value);
    }

    public void Show(Dungeons run)
    {
        icon.Sprite = run.IsUltimate ? IconProvider.LegendaryDungeonUltimate : IconProvider.LegendaryDungeon;
        icon.Get<ToolTip>()!.GetText = () => DotLocaHelper.GetModeTitle(run.IsUltimate, withBreak: false);
        roomText.SetValues(Math.Min(run.VisualRoom, run.RoomsTotal).ToNumberString(), run.RoomsTotal.ToNumberString());
    }

    public void OnStatsButton() => DotTools.OpenStatistics(ScreenType.DotOverview);
}
