namespace KestroGames.PracticeWorld;

/// <summary>An upgrade of the catapult at one of its ten steps. The narrower its use, the more it gives.</summary>
/// <param name="TowerLevel">The only one on which it acts; none for all.</param>
sealed record CatapultUpgrade(WbUpgradeEffectType Effect, WbUpgradeEffectCondition Condition, WbTowerLevel TowerLevel, int Step)
{
    const double BoundToLevel = 1.5, BoundToLife = 2;
    const int StepsPerMushroom = 3;

    /// <summary>Every kind, at its first step.</summary>
    public static readonly CatapultUpgrade[] Kinds =
    [
        .. from effect in Enum.GetValues<WbUpgradeEffectType>().Except([WbUpgradeEffectType.None])
           from condition in Enum.GetValues<WbUpgradeEffectCondition>()
           from level in Enum.GetValues<WbTowerLevel>()
           select new CatapultUpgrade(effect, condition, level, Step: 1),
    ];

    public bool IsFinished => Step >= WorldBoss.UpgradeMaxLevel;

    /// <summary>In percent, as is <see cref="ValuePerStep"/>.</summary>
    public double Value => Step * ValuePerStep;

    public double ValuePerStep =>
        Effect switch { WbUpgradeEffectType.AttackDamage => 5, WbUpgradeEffectType.AttackSpeed => 1.5, WbUpgradeEffectType.CriticalChance => 2, _ => 10 }
        * (TowerLevel == WbTowerLevel.None ? 1 : BoundToLevel) * (Condition == WbUpgradeEffectCondition.None ? 1 : BoundToLife);

    public ResourcePrice Catalysts => new(RewardType.WorldBossCatalysts, Step);
    public ResourcePrice Mushrooms => new(RewardType.Mushrooms, 1 + Step / StepsPerMushroom);

    /// <summary>In whole gold pieces.</summary>
    public ResourcePrice Gold(int heroLevel) =>
        new(RewardType.Gold, (long)Math.Ceiling(Step * Balance.QuestMinuteCoins(heroLevel) / Resources.CoinsPerGold) * Resources.CoinsPerGold);

    public bool IsLike(CatapultUpgrade other) => this with { Step = other.Step } == other;
}
