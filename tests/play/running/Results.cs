using System.Text.Json;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Counts how the tests of all processes ended, and tells of those that failed.</summary>
sealed class Results
{
    readonly Lock gate = new();

    public int Passed { get; private set; }
    public int Failed { get; private set; }
    public int Skipped { get; private set; }

    /// <summary>Takes a message of the test framework.</summary>
    public void Take(string kind, JsonElement message, string name)
    {
        lock (gate)
            switch (kind)
            {
                case "test-passed": Passed++; break;
                case "test-skipped": Skipped++; break;
                // A failed test, and what could not be cleaned up after one.
                case var _ when message.TryGetProperty("Messages", out var reasons):
                    Fail(name, Lines(reasons) + Lines(message.GetProperty("StackTraces")) + Output(message));
                    break;
            }
    }

    public void Fail(string name, string reason)
    {
        lock (gate)
        {
            Failed++;
            Console.WriteLine($"  Failed {name}\n{reason.TrimEnd()}\n");
        }
    }

    static string Output(JsonElement message) => message.TryGetProperty("Output", out var output) ? $"{output}" : "";

    static string Lines(JsonElement lines) => string.Concat(lines.EnumerateArray().Select(line => line.GetString() + "\n"));
}
