namespace KestroGames.PracticeWorld;

/// <summary>Comes back from the dead, each time less surely and with less life.</summary>
sealed class DemonHunterStyle : Style
{
    int revivals;

    public override void Fall()
    {
        if (!Duel.Chance(DemonhunterHelper.RevivalChance - DemonhunterHelper.RevivalChanceDecrease * revivals)) return;
        Me.Life = Me.Fighter.Life * (DemonhunterHelper.RevivalHPRegainPercentage - DemonhunterHelper.RevivalHPRegainDecreasePercentage * revivals) / 100;
        revivals++;
        Duel.Record(Me, AttackerActionType.Revive);
    }
}
