/*
 * Tells DotOverview whether to stand still or which sequence to play.
 */
namespace KestroGames.Varnquist.View.Screens;

public enum DotOverviewMode
{
    Default = 0,
    BossVictory = 1,
    Death = 2,
}
