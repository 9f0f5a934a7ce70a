/*
 * Holds the header, the chest open and closed, and the lamp on and off; each sprite may be null,
 * so readers must cope with a missing one.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The ladder of the director's prizes.</summary>
public sealed class CircusRewardsSprites
{
    public Sprite? RewardHeader { get; set; }
    public Sprite? RewardChestOpen { get; set; }
    public Sprite? RewardChestClosed { get; set; }
    public Sprite? RewardLampOn { get; set; }
    public Sprite? RewardLampOff { get; set; }
}
