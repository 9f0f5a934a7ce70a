using System.Globalization;

namespace KestroGames.Varnquist.Bench;

/// <summary>What one program costs that visits every screen: first twice with no picture on disk, then another once with all of them there.</summary>
static class AllScreensFigures
{
    public const string Option = "--round-of-screens";

    static readonly Lazy<(Round First, Round Second, Round Warm)> rounds = new(() =>
    {
        var cache = Directory.CreateTempSubdirectory("varnquist-bench-");
        try
        {
            var cold = Run(cache.FullName, times: 2);
            return (cold[0], cold[1], Run(cache.FullName, times: 1)[0]);
        }
        finally
        {
            cache.Delete(recursive: true);
        }
    });

    sealed record Round(double Megabytes, double Stall, double Frame);

    [Figure("all.memory", "MB", Limit = 600, IsSlow = true, SharesRun = true)]
    static double Memory() => rounds.Value.Second.Megabytes;

    [Figure("all.memory.growth", "%", Limit = 5, IsSlow = true, SharesRun = true)]
    static double Growth() => (rounds.Value.Second.Megabytes / rounds.Value.First.Megabytes - 1) * 100;

    /// <summary>The longest frame while any screen opens for the first time in a run.</summary>
    [Figure("all.stall", "ms", Limit = 120, IsSlow = true, SharesRun = true)]
    static double Stall() => rounds.Value.Warm.Stall;

    /// <summary>The median frame of the slowest screen.</summary>
    [Figure("all.frame", "ms", Limit = 25, IsSlow = true, SharesRun = true)]
    static double Frame() => rounds.Value.Warm.Frame;

    static Round[] Run(string cache, int times)
    {
        string[] words = [Option, cache, $"{times}"];
        string[] lines = OwnProgram.Run(words);
        return
        [
            .. from line in lines
               where line.StartsWith(RoundOfScreens.Summary, StringComparison.Ordinal)
               let numbers = line.Split(' ')[1..].Select(word => double.Parse(word, CultureInfo.InvariantCulture)).ToArray()
               select new Round(numbers[0], numbers[1], numbers[2]),
        ];
    }
}
