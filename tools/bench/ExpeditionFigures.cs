/*
 * Times frames at the first choice of a guided expedition. The lazy client plays up to that point
 * during the first, untimed call, so the timed batches of 25 frames leave the set-up out.
 */
using KestroGames.Varnquist.Stage;

namespace KestroGames.Varnquist.Bench;

static class ExpeditionFigures
{
    const int StepsToFirstChoice = 5;

    static readonly Lazy<PlayedClient> client = new(() =>
    {
        var guided = new PlayedClient().EnterAsNewcomer().CloseDialogs().SetOut().Resume();
        for (int step = 0; step < StepsToFirstChoice; step++) guided.FollowGuide();
        guided.Host.DrawsEveryFrame = true;
        guided.Host.Run(seconds: 3);
        return guided;
    });

    /// <summary>The first crossroad, while the tutorial's arrow nudges the paper.</summary>
    [Figure("expedition.frame", "ms", Limit = 12, IsSlow = true, Repeat = 25)]
    static void Frame() => client.Value.Host.Frame();
}
