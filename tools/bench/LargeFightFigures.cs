/*
 * Repeats the measurement of FightFigures.Blow at 3840 x 2160.
 */
namespace KestroGames.Varnquist.Bench;

static class LargeFightFigures
{
    [Figure("fight.frame.4k", "ms", Limit = 30, IsSlow = true)]
    static double Frame() => FightFigures.Blow((3840, 2160));
}
