namespace KestroGames.Varnquist.View.Screens;

/// <summary>How near the arena manager is to his end.</summary>
public sealed class IdleGameState(GameModel model)
{
    public bool HasCompletedAchievement => model.Achievements.IsFinished(AchievementType.IdleGameRuneEmperor);
    public bool IsFinished => model.ArenaManager.IsCompleted || HasCompletedAchievement;

    /// <summary>A sacrifice makes the server grant the achievement that a completed game still lacks.</summary>
    public bool ShouldTrySacrifice => model.ArenaManager.IsCompleted && model.Players.Own.HasScrapbookLibrary && !HasCompletedAchievement;

    public bool NextSacrificeWillReachMax => model.ArenaManager.RunesTotal + model.ArenaManager.RunesGainedWhenUpgradingNow > ArenaManager.RunesAbsoluteMax;
}
