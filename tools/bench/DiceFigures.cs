using System.Diagnostics;
using KestroGames.Varnquist.Stage;
using KestroGames.Varnquist.View.Components;

namespace KestroGames.Varnquist.Bench;

static class DiceFigures
{
    const int Throws = 1000;

    /// <summary>Computing a throw of five dice, the slowest of a thousand.</summary>
    [Figure("dice.throw", "ms", Limit = 40)]
    static double Throw() => Enumerable.Range(0, Throws).Max(seed => Measure.Time(() => DiceThrow.Compute(DiceGameComponent.MaxDiceCount, new(seed))));

    /// <summary>A frame of the dice game from the rattling cup to dice at rest.</summary>
    [Figure("dice.frame", "ms", Limit = 12, IsSlow = true)]
    static double Frame()
    {
        using var client = new PlayedClient().Enter(level: 92).AtDice();
        client.Host.DrawsEveryFrame = true;
        var bowl = client.ThrowDice();
        bowl.SimulateDiceRoll(DiceDataUtils.GetRandomDiceData(), [], skipPlayback: false);
        var watch = Stopwatch.StartNew();
        int frames = 0;
        for (; bowl.IsPlaying; frames++) client.Host.Frame();
        return watch.Elapsed.TotalMilliseconds / frames;
    }
}
