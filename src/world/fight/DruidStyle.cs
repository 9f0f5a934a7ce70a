/*
 * Chooses one of three attacks each turn: a bear's blow after an evasion, else by chance a swoop,
 * else a plain blow. Defend sets the flag that the next Turn uses up.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Swoops down as an eagle, and having dodged a blow strikes back as a bear.</summary>
sealed class DruidStyle : Style
{
    float swoopChance = DruidHelper.DiveAttackChance;
    bool hasEvaded;

    public override void Turn()
    {
        if (hasEvaded) StrikeAsBear();
        else if (Duel.Chance(swoopChance)) Swoop();
        else
        {
            // Each plain blow makes a swoop likelier, up to the maximum, until Swoop sets the
            // chance back.
            swoopChance = Math.Min(swoopChance + DruidHelper.DiveIncrease, DruidHelper.DiveMaxChance);
            Duel.Strike(Me, new Blow());
        }
    }

    void StrikeAsBear()
    {
        // Several evasions before his turn still earn only one bear's blow.
        hasEvaded = false;
        Me.Mode = FightMode.DruidRage;
        // The bonus is added to the fighter's own chance and then capped; a damage bonus of 150
        // would make the critical factor 2.5.
        float chance = Me.Fighter.CriticalChance + DruidHelper.BearCriticalHitChanceBonus;
        Duel.Strike(Me, new Blow
        {
            CriticalChance = Math.Min(chance, DruidHelper.BearMaxCriticalHitChanceRage), CriticalFactor = 1 + DruidHelper.BearCriticalHitDamageRage / 100f,
        });
        Me.Mode = FightMode.None;
    }

    void Swoop()
    {
        swoopChance = DruidHelper.DiveAttackChance;
        Duel.Strike(Me, new Blow
        {
            Action = AttackerActionType.SwoopAttack, CriticalAction = AttackerActionType.SwoopAttackCritical,
            WeaponFactor = Me.Fighter.Values.WeaponDamageFactor + DruidHelper.DiveAttackDamageFactor,
        });
    }

    public override DefenderActionType Defend(ref float damage)
    {
        if (!Duel.Chance(DruidHelper.NormalFormEvasionChance)) return DefenderActionType.None;
        hasEvaded = true;
        return Avoid(ref damage, DefenderActionType.Evaded);
    }
}
