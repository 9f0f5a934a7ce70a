/*
 * Holds a single background sprite that is loaded under a content path of its own.
 */
namespace KestroGames.Varnquist.View.Components;

[LiesIn("dot/multirewardsprites", "DotMultiRewardSprites")]
public sealed class DotMultiRewardSprites
{
    public Sprite RewardBackground { get; set; } = null!;
}
