namespace KestroGames.PracticeWorld;

/// <summary>One attack, as the attacker means it.</summary>
readonly record struct Blow()
{
    public AttackerActionType Action { get; init; } = AttackerActionType.Normal;
    public AttackerActionType CriticalAction { get; init; } = AttackerActionType.Critical;

    /// <summary>On the weapon's damage, in place of the class's own factor.</summary>
    public float? WeaponFactor { get; init; }

    /// <summary>On everything.</summary>
    public float Factor { get; init; } = 1;

    public bool IsSecondWeapon { get; init; }

    /// <summary>Percent, in place of the usual chance.</summary>
    public float? CriticalChance { get; init; }

    public float CriticalFactor { get; init; } = 2;
}
