namespace KestroGames.PracticeWorld;

/// <summary>Each blow may make him forget that it is the other's turn.</summary>
sealed class BerserkerStyle : Style
{
    public override void Turn()
    {
        for (int rage = 0; Me.Foe.Life > 0; rage++)
        {
            bool goesOn = rage < BerserkerHelper.MaxRageAmount && Duel.Chance(BerserkerHelper.RageChance);
            Me.Mode = goesOn ? FightMode.BerserkerRage : FightMode.None;
            Duel.Strike(Me, new Blow());
            if (!goesOn) return;
        }
    }
}
