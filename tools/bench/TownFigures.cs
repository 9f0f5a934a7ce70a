using System.Diagnostics;
using KestroGames.Core.UI;
using KestroGames.Varnquist.Stage;
using KestroGames.Varnquist.View.Components;

namespace KestroGames.Varnquist.Bench;

/// <summary>The whole client with its practice world, standing in the town of an old hand.</summary>
static class TownFigures
{
    /// <summary>Frames in which the map is pulled to its end and back.</summary>
    public const int ThereAndBack = 200;

    const int Level = 400;

    static readonly Lazy<PlayedClient> client = new(() => Enter((1280, 720)));

    static int step;

    public static PlayedClient Enter((int, int) size)
    {
        TownViewHelper.HasShownTutorial = true;
        var entered = new PlayedClient(size: size).Enter(level: Level).CloseDialogs();
        entered.Host.DrawsEveryFrame = true;
        entered.Host.Run(seconds: 10);
        return entered;
    }

    public static void Pull(PlayedClient town)
    {
        var map = ScreenManager.Instance!.CurrentScreen!.Object.GetBelow<KestroScrollRect>()!;
        map.HorizontalNormalizedPosition = MathF.Abs(step++ % ThereAndBack * 2f / ThereAndBack - 1);
        town.Host.Frame();
    }

    /// <summary>A frame while the player pulls the map from end to end.</summary>
    [Figure("town.scroll", "ms", IsSlow = true, Repeat = 25)]
    static void Scroll() => Pull(client.Value);

    /// <summary>Processor time once nobody has done anything for a minute.</summary>
    [Figure("town.idle", "%", IsSlow = true)]
    static double Idle()
    {
        const double Watched = 60;
        client.Value.Host.Run(seconds: 60);
        var before = Process.GetCurrentProcess().TotalProcessorTime;
        client.Value.Host.Run(Watched);
        return (Process.GetCurrentProcess().TotalProcessorTime - before).TotalSeconds / Watched * 100;
    }

    /// <summary>Once the whole map has been seen.</summary>
    [Figure("town.memory", "MB", IsSlow = true)]
    static double Memory()
    {
        for (int i = 0; i < ThereAndBack; i++) Pull(client.Value);
        GC.Collect();
        return Process.GetCurrentProcess().WorkingSet64 / (1024.0 * 1024);
    }
}
