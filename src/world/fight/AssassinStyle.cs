/*
 * Strikes with the first weapon and then the second in each turn, and may evade a blow when
 * defending.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Strikes with both hands, and is hard to hit.</summary>
sealed class AssassinStyle : Style
{
    public override void Turn()
    {
        Duel.Strike(Me, new Blow());
        // No second blow follows if the first has felled the foe or the second weapon does no
        // damage.
        if (Me.Foe.Life <= 0 || Me.Fighter.SecondDamage.Max == 0) return;
        Duel.Strike(Me, new Blow
        {
            Action = AttackerActionType.NormalSecondary, CriticalAction = AttackerActionType.CriticalSecondary, IsSecondWeapon = true,
        });
    }

    public override DefenderActionType Defend(ref float damage) =>
        Duel.Chance(AssassinHelper.EvasionChance) ? Avoid(ref damage, DefenderActionType.Evaded) : DefenderActionType.None;
}
