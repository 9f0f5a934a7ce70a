using System.Diagnostics;
using System.Globalization;

namespace KestroGames.Varnquist.Bench;

/// <summary>The real program in a real window, on a virtual screen where there is no other: how soon it shows something, and what it takes at rest.</summary>
static class StartFigures
{
    const int Starts = 5;

    [Figure("start.frame", "ms")]
    static double FirstFrame()
    {
        var times = new double[Starts];
        for (int i = 0; i < Starts; i++) times[i] = Started((_, first) => first);
        Array.Sort(times);
        return times[Starts / 2];
    }

    [Figure("idle.cpu", "%")]
    static double Idle() => Started((program, _) =>
    {
        const double Watched = 5;
        Thread.Sleep(5000);
        program.Refresh();
        var before = program.TotalProcessorTime;
        Thread.Sleep(TimeSpan.FromSeconds(Watched));
        program.Refresh();
        return (program.TotalProcessorTime - before).TotalSeconds / Watched * 100;
    });

    [Figure("memory.empty", "MB")]
    static double Memory() => Started((program, _) =>
    {
        Thread.Sleep(5000);
        program.Refresh();
        return program.WorkingSet64 / (1024.0 * 1024);
    });

    /// <param name="measure">Gets the program and the milliseconds until its first picture.</param>
    static double Started(Func<Process, double, double> measure)
    {
        using var screen = Environment.GetEnvironmentVariable("DISPLAY") is null or "" ? new VirtualScreen() : null;
        var data = Directory.CreateTempSubdirectory("varnquist-bench-");
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Varnquist.dll"), "--time-start", $"--data={data.FullName}"])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        if (screen != null) start.Environment["DISPLAY"] = screen.Name;
        using var program = Process.Start(start)!;
        program.BeginErrorReadLine();
        try
        {
            var line = program.StandardOutput.ReadLine() ?? throw new InvalidOperationException("the program ended by itself");
            return measure(program, double.Parse(line, CultureInfo.InvariantCulture));
        }
        finally
        {
            program.Kill();
            program.WaitForExit();
            data.Delete(recursive: true);
        }
    }

    sealed class VirtualScreen : IDisposable
    {
        readonly Process server;

        public VirtualScreen()
        {
            server = Process.Start(new ProcessStartInfo("sh", ["-c", "exec Xvfb -displayfd 1 -screen 0 1600x900x24 2>/dev/null"]) { RedirectStandardOutput = true })!;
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
