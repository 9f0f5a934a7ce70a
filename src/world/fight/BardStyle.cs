/*
 * Sings in the first turn and again at a fixed interval; each song sets the tier and the number of
 * blows it strengthens, which Turn counts down.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Every few turns a new song makes the following blows harder.</summary>
sealed class BardStyle : Style
{
    int turns, left;
    int tier;

    public override void Turn()
    {
        if (turns % BardHelper.EffectCastRate == 0) Sing();
        turns++;
        // The count shown leaves out the blow about to fall: a song of three blows shows 2, 1 and
        // 0.
        Me.Effect = left > 0 ? (StatusEffectType.BardLute, tier, left - 1) : default;
        Duel.Strike(Me, new Blow { Factor = left > 0 ? 1 + BardHelper.EffectValues[tier - 1] / 100 : 1 });
        if (left <= 0) return;
        left--;
        if (left == 0) Me.Effect = default;
    }

    void Sing()
    {
        int roll = Duel.Roll(100);
        tier = roll < BardHelper.QualityLevelChances[0] ? 1 : roll < BardHelper.QualityLevelChances[0] + BardHelper.QualityLevelChances[1] ? 2 : 3;
        // Constitution as a whole percentage of the main attribute, 150 against 200 giving 75; a
        // higher share prolongs the song.
        long share = 100 * Me.Fighter.Attribute[(int)AttributeType.Constitution] / Math.Max(1, Me.Fighter.Main);
        left = BardHelper.BaseDurations[tier - 1]
            + (share >= BardHelper.DurationBonus2Percent ? BardHelper.DurationBonus2
                : share >= BardHelper.DurationBonus1Percent ? BardHelper.DurationBonus1
                : 0);
    }
}
