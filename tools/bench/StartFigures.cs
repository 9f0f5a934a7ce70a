using System.Diagnostics;
using System.Globalization;

namespace KestroGames.Varnquist.Bench;

/// <summary>The real program in a real window, on a virtual screen where there is no other: how soon it shows something, and what it takes at rest.</summary>
static class StartFigures
{
    const int Starts = 5;

    /// <summary>How a started program's reports begin.</summary>
    public const string Report = "start clock ";

    [Figure("start.frame", "ms")]
    static double FirstFrame() => WithCache(cache =>
    {
        Started(Second, cache);
        return Measure.Median(Starts, () => Started((_, clock) => clock(), cache));
    });

    /// <summary>Until a button of the first screen has taken a click.</summary>
    [Figure("start.warm", "ms", Limit = 2000, IsSlow = true)]
    static double Warm() => Kept("--time-start");

    /// <summary>Until the splash, which fades over the first screen for a second, is gone.</summary>
    [Figure("start.splash", "ms", Limit = 2000, IsSlow = true)]
    static double Splash() => Kept("--time-splash");

    static double Kept(string clock) => WithCache(cache =>
    {
        // Whichever class the stage shows, its picture should be there.
        for (int i = 0; i < Starts; i++) Started(Second, cache);
        return Measure.Median(Starts, () => Started(Second, cache, clock));
    });

    /// <summary>Until a click is taken, without any picture or font kept from earlier starts.</summary>
    [Figure("start.cold", "ms", IsSlow = true)]
    static double Cold() => Measure.Median(Starts, () => WithCache(cache => Started(Second, cache)));

    public static double WithCache(Func<string, double> measure)
    {
        var cache = Directory.CreateTempSubdirectory("varnquist-bench-");
        try
        {
            return measure(cache.FullName);
        }
        finally
        {
            cache.Delete(recursive: true);
        }
    }

    static double Second(Process program, Func<double> clock)
    {
        clock();
        return clock();
    }

    [Figure("idle.cpu", "%", IsSlow = true)]
    static double Idle() => Started((program, clock) =>
    {
        clock();
        const double Watched = 5;
        Thread.Sleep(5000);
        program.Refresh();
        var before = program.TotalProcessorTime;
        Thread.Sleep(TimeSpan.FromSeconds(Watched));
        program.Refresh();
        return (program.TotalProcessorTime - before).TotalSeconds / Watched * 100;
    }, empty: true);

    [Figure("memory.empty", "MB", IsSlow = true)]
    static double Memory() => Started((program, clock) =>
    {
        clock();
        Thread.Sleep(5000);
        program.Refresh();
        return program.WorkingSet64 / (1024.0 * 1024);
    }, empty: true);

    /// <param name="measure">Gets the program and what reads the program's next report: milliseconds until the first picture, then until
    /// what the clock waits for.</param>
    /// <param name="cache">Where pictures are kept, if not in the usual place, which other builds tidy.</param>
    /// <param name="clock">What the second report waits for.</param>
    /// <param name="empty">An empty window instead of the game.</param>
    static double Started(Func<Process, Func<double>, double> measure, string cache = "", string clock = "--time-start", bool empty = false)
    {
        using var screen = Environment.GetEnvironmentVariable("DISPLAY") is null or "" ? new VirtualScreen() : null;
        var data = Directory.CreateTempSubdirectory("varnquist-bench-");
        string folder = AppContext.BaseDirectory;
        string[] arguments = empty
            ? [Path.Combine(folder, "bench.dll"), EmptyWindow.Option]
            : [Path.Combine(folder, "Varnquist.dll"), clock, $"--data={data.FullName}"];
        var start = new ProcessStartInfo("dotnet", arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        if (cache != "") start.Environment["XDG_DATA_HOME"] = cache;
        if (screen != null) start.Environment["DISPLAY"] = screen.Name;
        using var program = Process.Start(start)!;
        program.BeginErrorReadLine();
        try
        {
            return measure(program, () => ReadClock(program.StandardOutput));
        }
        finally
        {
            program.Kill();
            program.WaitForExit();
            data.Delete(recursive: true);
        }
    }

    static double ReadClock(StreamReader output)
    {
        while (output.ReadLine() is { } line)
            if (line.StartsWith(Report, StringComparison.Ordinal)) return double.Parse(line[Report.Length..], CultureInfo.InvariantCulture);
        throw new InvalidOperationException("the program ended by itself");
    }

    sealed class VirtualScreen : IDisposable
    {
        readonly Process server;

        public VirtualScreen()
        {
            server = Process.Start(new ProcessStartInfo("sh",
                ["-c", "exec Xvfb -displayfd 1 -screen 0 1600x900x24 2>/dev/null"])
            { RedirectStandardOutput = true })!;
            Name = ":" + server.StandardOutput.ReadLine();
        }

        public string Name { get; }

        public void Dispose()
        {
            server.Kill();
            server.WaitForExit();
            server.Dispose();
        }
    }
}
