/*
 * Casts one fireball in Begin, which a mage blocks and which costs anyone else life directly.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Opens with a fireball, which only mages can put out.</summary>
sealed class BattleMageStyle : Style
{
    public override void Begin()
    {
        var other = Me.Foe.Fighter;
        if (other.Class == Class.Mage)
        {
            Duel.Record(Me, AttackerActionType.Fireball, DefenderActionType.BlockedMagic);
            return;
        }
        long expected = BattlemageHelper.FireBallExpectedDamage(Me.Fighter.Life, BattlemageHelper.CalculateFireballLifePercentage(other.Values.LifeMultiplier));
        // The cap is a share of full life: at 25 percent, a foe of 1,000 loses at most 250.
        Me.Foe.Life -= Math.Min(expected, other.Life * BattlemageHelper.MaxEnemyDamagePercentage / 100);
        Duel.Record(Me, AttackerActionType.Fireball);
        // The life was taken without Duel.Strike, so Fall is called here, where a demon hunter may
        // revive.
        if (Me.Foe.Life <= 0) Me.Foe.Style.Fall();
    }
}
