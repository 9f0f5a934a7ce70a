/*
 * Drives a child process over its standard input and output: Run writes a line of test IDs, reads
 * JSON messages until the Done line, and hands results to the shared Results. The child starts
 * when first needed and serves later calls too, until it crashes or falls silent.
 */
using System.Diagnostics;
using System.Text.Json;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Another process of this program, which runs tests. One that crashes it or never ends fails, and the others get a new process.</summary>
sealed class TestProcess(string role, Results results) : IDisposable
{
    /// <summary>The line that ends a handful of tests.</summary>
    public const string Done = "done";

    /// <summary>
    /// Counts anew for each line read, not for a whole handful.
    /// </summary>
    static readonly TimeSpan patience = TimeSpan.FromMinutes(8);

    Process? process;

    public static Process Start(string[] arguments)
    {
        string dotnet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        string[] all = [typeof(TestProcess).Assembly.Location, .. arguments];
        return Process.Start(new ProcessStartInfo(dotnet, all) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
    }

    public void Run(string[] tests)
    {
        var left = tests.ToList();
        while (left.Count > 0)
        {
            process ??= Start([role]);
            process.StandardInput.WriteLine(string.Join(' ', left));
            // Until a test reports its start, a crash is put down to the first one sent.
            string running = left[0];
            string name = running;
            string? line;
            while ((line = ReadLine()) != null && line != Done)
            {
                // Whatever a test prints stands between the messages.
                if (!line.HasPrefix("{\"$type\"")) continue;
                using var parsed = JsonDocument.Parse(line);
                var message = parsed.RootElement;
                string Value(string member) => message.GetProperty(member).GetString()!;
                switch (Value("$type"))
                {
                    case "test-starting":
                        running = Value("TestCaseUniqueID");
                        name = Value("TestDisplayName");
                        break;
                    case "test-case-finished": left.Remove(Value("TestCaseUniqueID")); break;
                    case var kind: results.Take(kind, message, name); break;
                }
            }
            if (line == Done)
            {
                left.ForEach(test => results.Fail(test, "The test was listed, but not found again."));
                return;
            }
            // ReadLine gives null for both cases; a process that has ended within a second counts
            // as crashed.
            results.Fail(name, process.WaitForExit(TimeSpan.FromSeconds(1)) ? "The test's process crashed." : $"The test said nothing for {patience}.");
            // Only the test that was running is given up. If the sixth of 20 crashes, the other 14
            // go to a new process.
            left.Remove(running);
            process.Kill();
            process.Dispose();
            process = null;
        }
    }

    public void Dispose()
    {
        // The child reads until its input ends, so closing must come before waiting, or the wait
        // would not return.
        process?.StandardInput.Close();
        process?.WaitForExit();
        process?.Dispose();
    }

    /// <summary>Null when the process has ended, or says nothing for too long.</summary>
    string? ReadLine()
    {
        var line = process!.StandardOutput.ReadLineAsync();
        return line.Wait(patience) ? line.Result : null;
    }
}
