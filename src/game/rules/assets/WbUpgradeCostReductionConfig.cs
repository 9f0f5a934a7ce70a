namespace KestroGames.Varnquist.Models;

/// <summary>The catapult's upgrades get cheaper as its time runs out.</summary>
public sealed class WbUpgradeCostReductionConfig
{
    public static ContentIdentifier ContentIdentifier { get; } =
        new(typeof(WbUpgradeCostReductionConfig), "worldboss/upgradecostfactordata", nameof(WbUpgradeCostReductionConfig));

    /// <summary>The most minutes first.</summary>
    public List<WbUpgradeCostReductionData> Data { get; set; } = [];

    /// <summary>That of the fewest minutes which the seconds left fall short of.</summary>
    public float GetCostFactor(float catapultSecondsLeft) => Data.FindLast(d => catapultSecondsLeft < d.Minutes * 60)?.CostFactor ?? 1;

    /// <summary>What is left of a price, rounded up; gold to whole pieces.</summary>
    public ResourcePrice Reduce(ResourcePrice price, float catapultSecondsLeft)
    {
        int unit = price.Type == RewardType.Gold ? Resources.CoinsPerGold : 1;
        return new(price.Type, (long)Math.Ceiling((float)price.Amount / unit * GetCostFactor(catapultSecondsLeft)) * unit);
    }

    public bool IsCatapultSecondsLeftLowerThenAnyDataValue(float catapultSecondsLeft) => Data.Exists(d => catapultSecondsLeft < d.Minutes * 60);
}
