namespace KestroGames.PracticeWorld;

/// <summary>Puts mushrooms into the time machine, from which holidays are paid.</summary>
sealed class UnderworldLoadTimeMachine : Command
{
    public override void Run(Call call)
    {
        int mushrooms = call.Int(0, 1, int.MaxValue);
        call.Refuse(call.Me.Underworld.LevelOf(UnderworldBuildingType.TimeMachine) == 0);
        call.Pay(mushrooms: mushrooms);
        call.Me.Vacation.Mushrooms += mushrooms;
        call.Me.Report(TaskType.TimeMachineMushroom, mushrooms);
    }
}
