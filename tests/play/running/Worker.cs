using System.Diagnostics;
using System.Text.Json;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>
/// Another process of this assembly, which runs one test case after the other: a line to its input names the case, a line from its output tells
/// the outcomes. A case that crashes the process or never ends fails, and the next one gets a new process.
/// </summary>
sealed class Worker : IDisposable
{
    /// <summary>Sets the line of outcomes apart from whatever a test prints.</summary>
    const string Mark = "outcomes: ";

    static readonly TimeSpan patience = TimeSpan.FromMinutes(8);

    Process? process;

    public Outcome[] Run(IXunitTestCase test)
    {
        process ??= Start();
        process.StandardInput.WriteLine(SerializationHelper.Serialize(test));
        var output = process.StandardOutput;
        var answer = Task.Factory.StartNew(() => ReadOutcomes(output), TaskCreationOptions.LongRunning);
        if (answer.Wait(patience) && answer.Result is { } outcomes) return outcomes;

        string reason = answer.IsCompleted ? "The test's process crashed." : $"The test did not end within {patience}.";
        process.Kill();
        process.Dispose();
        process = null;
        return [new(test.DisplayName, 0, "", null, new([nameof(Worker)], [reason], [""], [-1]))];
    }

    public void Dispose()
    {
        process?.StandardInput.Close();
        process?.WaitForExit();
        process?.Dispose();
    }

    static Process Start()
    {
        string dotnet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        return Process.Start(new ProcessStartInfo(dotnet, [typeof(Worker).Assembly.Location]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
    }

    static Outcome[]? ReadOutcomes(StreamReader output)
    {
        while (output.ReadLine() is { } line)
            if (line.HasPrefix(Mark)) return JsonSerializer.Deserialize<Outcome[]>(line[Mark.Length..]);
        return null;
    }

    /// <summary>The other process's side. It ends with its input, so it never outlives the one that started it.</summary>
    static async Task Main()
    {
        while (Console.ReadLine() is { } line)
        {
            var test = SerializationHelper.Deserialize<IXunitTestCase>(line);
            using var bus = new Collector();
            using var cancellation = new CancellationTokenSource();
            var type = test.TestMethod.TestClass.Class.ToRuntimeType();
            // The one thing that a played test's constructor may ask for is its output.
            object[] arguments = [.. type.GetConstructors().Single().GetParameters().Select(_ => (Func<TestOutputHelper>)(() => new()))];
            await test.RunAsync(new NullMessageSink(), bus, arguments, new ExceptionAggregator(), cancellation);
            Console.WriteLine($"\n{Mark}{JsonSerializer.Serialize(bus.Outcomes)}");
        }
    }

    sealed class Collector : IMessageBus
    {
        public List<Outcome> Outcomes { get; } = [];

        public bool QueueMessage(IMessageSinkMessage message)
        {
            if (message is not ITestResultMessage result) return true;
            Outcome.Exceptions? failure = result is ITestFailed failed
                ? new(failed.ExceptionTypes, failed.Messages, failed.StackTraces, failed.ExceptionParentIndices)
                : null;
            Outcomes.Add(new(result.Test.DisplayName, result.ExecutionTime, result.Output, (result as ITestSkipped)?.Reason, failure));
            return true;
        }

        public void Dispose() { }
    }
}
