/*
 * Holds the pictures by which ExpeditionsQuestResultScreen tells success from failure; a missing
 * one is null.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What adorns the end of a mission.</summary>
[LiesIn("expeditions/questresult", "ExpeditionsQuestResultSprites")]
public sealed class ExpeditionsQuestResultSprites
{
    public Sprite? SuccessAxe { get; set; }
    public Sprite? SuccessTopDecoration { get; set; }
    public Sprite? FailureCorkscrew { get; set; }
    public Sprite? FailureSword { get; set; }
}
