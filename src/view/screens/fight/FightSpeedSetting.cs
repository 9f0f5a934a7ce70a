namespace KestroGames.Varnquist.View.Components;

/// <summary>The speeds to choose from, the slowest first.</summary>
public sealed class FightSpeedSetting : Component
{
    public List<float> Tiers { get; set; } = [];

    public int GetTierFromSpeed(float speed) => Math.Max(0, Tiers.FindLastIndex(tier => tier - float.Epsilon <= speed));

    protected override void OnWake()
    {
        if (Tiers.Count == 0) Tiers.Add(1);
    }
}
