using System.Diagnostics;

namespace KestroGames.Varnquist.Bench;

/// <summary>Runs the bench once more in a program of its own, which has compiled and loaded nothing yet.</summary>
static class OwnProgram
{
    /// <summary>The lines that it printed.</summary>
    public static string[] Run(params string[] arguments)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(OwnProgram).Assembly.Location, .. arguments]) { RedirectStandardOutput = true };
        using var program = Process.Start(start)!;
        string[] lines = program.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        program.WaitForExit();
        return program.ExitCode == 0 ? lines : throw new InvalidOperationException($"the run with {arguments[0]} failed");
    }
}
