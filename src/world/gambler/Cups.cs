namespace KestroGames.PracticeWorld;

/// <summary>The shell game: the ball lies under one of three cups.</summary>
static class Cups
{
    const int Count = 3;

    /// <summary>Lifts a cup and reports the deed. True where the ball lies under it.</summary>
    public static bool Lift(Call call)
    {
        bool won = call.Random.Next(Count) == 0;
        if (won) call.Me.Report(TaskType.GamblerWin);
        call.Me.Achievements.CountRunning(AchievementType.GamblerRipOfRipOff, won);
        return won;
    }
}
