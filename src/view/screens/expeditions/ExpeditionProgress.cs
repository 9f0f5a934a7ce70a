/*
 * Feeds the inherited progress display with the seconds left and the total duration of the
 * expedition's action, read from the model at each access.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>How long an expedition still rests.</summary>
public sealed class ExpeditionProgress : AdventureProgress
{
    public override double ActionSecondsLeft => GameModel.Expeditions.ActionSecondsLeft;
    public override long BarMaxValue => GameModel.Expeditions.TotalActionDuration;
    public override bool IsStillWaiting => GameModel.Expeditions.ActionHasEnded;
}
