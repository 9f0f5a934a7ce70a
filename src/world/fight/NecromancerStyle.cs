/*
 * Plays a duel around one minion at a time, whose remaining strikes are counted in a field. Duel
 * calls Begin before the first blow and Turn for each of the fighter's own; Defend lets a golem
 * block in between. The count is copied to the side's Effect, from where Duel.Record writes it
 * into the rounds.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Calls up a skeleton, a hound or a golem, which then fights along for some rounds.</summary>
sealed class NecromancerStyle : Style
{
    const int Skeleton = 1, Hound = 2, Golem = 3;

    /// <summary>Hounds come most gladly.</summary>
    static readonly int[] Called = [Skeleton, Hound, Hound, Hound, Hound, Golem];

    /// <summary>
    /// The kind stays set after its minion is gone, so it means something only while strikes are
    /// left.
    /// </summary>
    int minion, left, resurrections;

    /// <summary>Nobody of this trade comes without a dog.</summary>
    public override void Begin() => Summon(Hound);

    public override void Turn()
    {
        // A call costs no turn: the new minion strikes at once.
        if (left == 0 && Duel.Chance(NecromancerHelper.IncantantionChance)) Summon(Called[Duel.Roll(Called.Length)]);
        if (left > 0) StrikeTogether();
        else Duel.Strike(Me, new Blow());
    }

    void Summon(int kind)
    {
        minion = kind;
        resurrections = 0;
        left = NecromancerHelper.MinionRounds[minion - 1];
        Me.Effect = (StatusEffectType.NecromancerMinion, minion, left);
        Duel.Record(Me, AttackerActionType.MinionSummon);
    }

    void StrikeTogether()
    {
        // Counting down before the strike records what remains after it: a minion of 3 rounds
        // shows 2, 1 and 0.
        left--;
        if (left == 0 && minion == Skeleton && resurrections < NecromancerHelper.Minion1ResurrectionLimit
            && Duel.Chance(NecromancerHelper.Minion1ResurrectionChance))
        {
            // Each return gives the skeleton one more strike, on the next turn. Only a new summons
            // resets the number of returns.
            left = 1;
            resurrections++;
        }

        float usual = Me.Fighter.CriticalChance;
        Me.Effect = Me.Effect with { Duration = left };
        Duel.Strike(Me, new Blow
        {
            Action = AttackerActionType.MinionAttack, CriticalAction = AttackerActionType.MinionCrit,
            WeaponFactor = Me.Fighter.Values.WeaponDamageFactor + NecromancerHelper.DamageMultiplier[minion - 1] / 100f,
            CriticalChance = minion == Hound ? Math.Min(usual + NecromancerHelper.Minion2CritChanceBonus, NecromancerHelper.Minion2MaxCritChance) : usual,
            CriticalFactor = minion == Hound ? 2 + NecromancerHelper.Minion2CritDamageBonus / 100f : 2,
        });
        // Strike records the effect, so it may be cleared only afterwards.
        if (left == 0) Me.Effect = default;
    }

    /// <summary>
    /// After a golem's last strike nothing is left, so it no longer blocks the foe's answer.
    /// </summary>
    public override DefenderActionType Defend(ref float damage) =>
        left > 0 && minion == Golem && Duel.Chance(NecromancerHelper.Minion3BlockChance)
            ? Avoid(ref damage, DefenderActionType.Blocked) : DefenderActionType.None;
}
