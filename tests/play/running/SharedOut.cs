using System.Text.Json;
using Xunit.Runner.InProc.SystemConsole;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>
/// Shares the tests out among several processes of this program, since the client's state is static and threads would share it.
/// Each takes a handful at a time; whoever is free takes the next.
/// </summary>
static class SharedOut
{
    const string All = "--shared", Worker = "--worker";

    /// <summary>The environment variable that sets the most processes; without it there is one for each processor.</summary>
    const string MostProcesses = "PLAY_PROCESSES";

    const int Handful = 20;

    /// <param name="arguments">"--shared" and a filter, as "dotnet test" knows it; all else is for the test framework.</param>
    static async Task<int> Main(string[] arguments) => arguments switch
    {
        [All, .. var filter] => await ShareOut(filter is [not ""] ? ["-filterVSTest", filter[0]] : []),
        [Worker] => await Work(),
        _ => await ConsoleRunner.Run(arguments),
    };

    static async Task<int> ShareOut(string[] filter)
    {
        var tests = await List(filter);
        // Classes with few tests tend to have long ones, which must not begin last.
        var ordered = tests.GroupBy(test => test.Class).OrderBy(ofClass => ofClass.Count()).SelectMany(ofClass => ofClass);
        var waiting = new ConcurrentQueue<string[]>(ordered.Select(test => test.ID).Chunk(Handful));
        int most = int.TryParse(Environment.GetEnvironmentVariable(MostProcesses), out int wished) ? wished : Environment.ProcessorCount;
        var results = new Results();
        await Task.WhenAll(Enumerable.Range(0, Math.Min(most, waiting.Count)).Select(_ => Task.Run(() =>
        {
            using var worker = new TestProcess(Worker, results);
            while (waiting.TryDequeue(out string[]? handful)) worker.Run(handful);
        })));
        Console.WriteLine($"{results.Passed} passed, {results.Failed} failed, {results.Skipped} skipped");
        return results.Failed == 0 ? 0 : 1;
    }

    sealed record Listed(string Class, string ID);

    static async Task<Listed[]> List(string[] filter)
    {
        using var process = TestProcess.Start(["-list", "full/json", "-preEnumerateTheories", "-noColor", .. filter]);
        return JsonSerializer.Deserialize<Listed[]>(await process.StandardOutput.ReadToEndAsync())!;
    }

    /// <summary>Runs the tests whose IDs stand on a line, and so on until the input ends: the process never outlives the one that started it.</summary>
    static async Task<int> Work()
    {
        while (Console.ReadLine() is { } line)
        {
            var tests = line.Split(' ').SelectMany(id => (string[])["-id", id]);
            using var runner = new ConsoleRunner(["-automated", "async", "-preEnumerateTheories", .. tests]);
            await runner.EntryPoint(TextReader.Null, Console.Out);
            Console.WriteLine(TestProcess.Done);
        }
        return 0;
    }
}
