/*
 * Holds the raw and the completed data of one round and derives from it what is drawn. The two
 * states follow the roles of attacker and defender, not the sides, so LeftState and RightState
 * choose between them by IsLeftAttack. GetHit falls back on GetWeapon when no minion, swoop or
 * paladin rule applies.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>One round: who attacked how, and how both stand after it.</summary>
public sealed class FightRound
{
    public long AttackerID { get; set; }
    public CombatantState AttackerState { get; set; } = new();
    public CombatantState DefenderState { get; set; } = new();
    public AttackerActionType ActionType { get; set; }
    public DefenderActionType ReactionType { get; set; }

    /// <summary>The attacker is drawn on the left.</summary>
    public bool IsLeftAttack { get; set; }

    /// <summary>
    /// Raw input that LegacyFightEnricher translates into the actions, states and effects above.
    /// </summary>
    public AttackType LegacyRawAttackType { get; set; }
    public long LegacyRawDefenderLife { get; set; }
    public int LegacyRawBuffType { get; set; }
    public int LegacyRawBuffDuration { get; set; }

    /// <summary>The round is not animated.</summary>
    public bool LegacySkipAnimation { get; set; }

    /// <summary>
    /// One instance of each of these items serves all rounds, so a change to it would show in every
    /// fight.
    /// </summary>
    public static Item PaladinRay { get; } = new(ItemType.PaladinRay, 0, 0, Class.Warrior);
    public static Item Claw { get; } = new(ItemType.DruidBear, 0, 0, Class.Warrior);
    public static Item DruidEagle { get; } = new(ItemType.DruidEagle, 1, 0, Class.Warrior);
    public static Item MinionFist { get; } = new(ItemType.MinionFist, 0, 0, Class.Warrior);

    /// <summary>
    /// Turns the sign: a life change of -80 is 80 damage, and healing comes out negative.
    /// </summary>
    public long Damage => -DefenderState.LifeChange;
    public CombatantState LeftState => IsLeftAttack ? AttackerState : DefenderState;
    public CombatantState RightState => IsLeftAttack ? DefenderState : AttackerState;
    public bool IsCrit => ActionType.IsCrit();

    /// <summary>What is drawn in the attacker's hand.</summary>
    public Item? GetWeapon(Combatant attacker)
    {
        if (ActionType.IsSecondaryWeapon()) return attacker.Shield;
        // The claw is held while the rage lasts; when the transition is exactly End, the
        // attacker's own weapon is back.
        return AttackerState is { Mode: FightMode.DruidRage, Transition: not FightTransition.End } ? Claw : attacker.Weapon;
    }

    /// <summary>What is drawn where the defender is hit.</summary>
    public Item? GetHit(Combatant attacker)
    {
        const int clawedMinion = 2;
        if (ActionType.IsMinionAttack() && AttackerState.TryGetStatusEffect(StatusEffectType.NecromancerMinion, out var minion))
        {
            return minion.Tier == clawedMinion ? Claw : MinionFist;
        }
        if (ActionType.IsSwoopAttack()) return DruidEagle;
        return ActionType.IsPaladinStance3Attack() ? PaladinRay : GetWeapon(attacker);
    }
}
