namespace KestroGames.PracticeWorld;

/// <summary>Begins a run, or goes on with it after a fall. Sent again, as after a lost answer, it changes and costs nothing.</summary>
sealed class IADungeonStart : RunCommand
{
    protected override void Play(Call call, Run run)
    {
        var theme = call.Enum<IADungeonType>(0);
        bool isUltimate = call.Flag(1);
        call.Refuse(theme != run.Theme, Closed);
        if (run.Descent.Status == DungeonStatus.Dead)
        {
            float share = run.RegainedLife;
            call.Refuse(share * 100 < DotRules.MinEnterLife, "need more life");
            run.Rise(share);
        }
        else if (!run.Descent.IsUnderWay)
        {
            call.Refuse(call.Me.PhaseOf(CurrentEventType.LegendaryDungeon) != EventPhase.Open, Closed);
            call.Refuse(call.Me.Character.Level < Restrictions.DotMinLevel);
            call.Pay(mushrooms: isUltimate ? DotRules.UltimateEnterPrice : 0);
            run.Begin(isUltimate);
        }
    }
}
