namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows a medal that was earned; several follow one another.</summary>
public sealed class OpenAchievementUnlockedCommand(int achievement)
    : OpenDialogAction<SpecialScreenProperties>(ScreenType.Achievement, new() { AchievementIndex = achievement }, PopupType.Queueable, hideChat: false)
{
    public override bool CanExecute => base.CanExecute && !DebugPanel.HidesPopups(GameModel);
}
