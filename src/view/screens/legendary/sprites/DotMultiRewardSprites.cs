namespace KestroGames.Varnquist.View.Components;

public sealed class DotMultiRewardSprites
{
    public Sprite RewardBackground { get; set; } = null!;
}
