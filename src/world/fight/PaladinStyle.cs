/*
 * Keeps the stance in the side's Mode, so that Duel.Record writes it into every round. Turn may
 * move it on before striking; ReductionLimit and Defend then read it when the foe strikes back.
 * Against a mage Style.For picks a plain Style, and none of this applies.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Goes from stance to stance: even, defending, attacking.</summary>
sealed class PaladinStyle : Style
{
    /// <summary>
    /// Caps the armour's share only; Duel adds the fighter's ReductionBonus after it.
    /// </summary>
    public override int ReductionLimit => Me.Mode == FightMode.PaladinStance3 ? (int)PaladinHelper.Stance3DamageReductionMaxPercentage : 100;

    public override void Turn()
    {
        if (Duel.Chance(PaladinHelper.StanceChangeChance))
        {
            Me.Mode = Me.Mode switch
            {
                FightMode.None => FightMode.PaladinStance2,
                FightMode.PaladinStance2 => FightMode.PaladinStance3,
                _ => FightMode.None,
            };
        }
        // A null factor lets Duel fall back on the class's usual weapon factor.
        Duel.Strike(Me, new Blow
        {
            WeaponFactor = Me.Mode switch
            {
                FightMode.PaladinStance2 => PaladinHelper.Stance2WeaponDamageFactor,
                FightMode.PaladinStance3 => PaladinHelper.Stance3WeaponDamageFactor,
                _ => null,
            },
        });
    }

    public override DefenderActionType Defend(ref float damage)
    {
        float chance = Me.Mode switch
        {
            FightMode.PaladinStance2 => PaladinHelper.Stance2BlockChance,
            FightMode.PaladinStance3 => PaladinHelper.Stance3BlockChance,
            _ => PaladinHelper.DefaultBlockChance,
        };
        // Without a shield no chance is rolled, whatever the stance.
        if (Me.Fighter.Second is not { Type: ItemType.Shield } || !Duel.Chance(chance)) return DefenderActionType.None;
        if (Me.Mode != FightMode.PaladinStance2) return Avoid(ref damage, DefenderActionType.Blocked);
        // The healing is a percentage of the blow that was turned away, so it must be taken before
        // Avoid sets the damage to 0. It stops at the whole life, not at the life he started with.
        Me.Life = Math.Min(Me.Fighter.Life, Me.Life + (long)(damage * PaladinHelper.Stance2DamageHealConversion / 100));
        return Avoid(ref damage, DefenderActionType.BlockedHealed);
    }
}
