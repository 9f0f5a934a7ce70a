/*
 * Runs the chosen test cases on several workers at once and reports them on this process's message
 * bus. RunTestCollectionsAsync fills one queue and starts a task for each process; every task owns
 * a Worker, takes one case at a time and passes the outcomes to Report. Each task counts in its
 * own summary, and these are added up only after all tasks have ended, so the counts need no lock.
 */
using Xunit.Abstractions;
using Xunit.Sdk;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Gives the next test to whichever <see cref="Worker"/> is free, and reports its outcome as if it had run here.</summary>
sealed class SideBySideRunner(
    int processes, ITestAssembly assembly, IXunitTestCase[] cases, IMessageSink diagnostics, IMessageSink sink, ITestFrameworkExecutionOptions options)
    : XunitTestAssemblyRunner(assembly, cases, diagnostics, sink, options)
{
    protected override async Task<RunSummary> RunTestCollectionsAsync(IMessageBus bus, CancellationTokenSource cancellation)
    {
        // Classes with few tests tend to have long ones, which must not begin last.
        var waiting = new ConcurrentQueue<IXunitTestCase>(
            TestCases.GroupBy(test => test.TestMethod.TestClass.Class.Name).OrderBy(tests => tests.Count()).SelectMany(tests => tests));
        var total = new RunSummary();
        // Work blocks its thread for the whole run, hence LongRunning instead of a thread of the
        // pool.
        var workers = Enumerable.Range(0, processes).Select(_ => Task.Factory.StartNew(Work, TaskCreationOptions.LongRunning));
        foreach (var summary in await Task.WhenAll(workers)) total.Aggregate(summary);
        return total;

        RunSummary Work()
        {
            var summary = new RunSummary();
            using var worker = new Worker();
            while (!cancellation.IsCancellationRequested && waiting.TryDequeue(out var next))
            {
                // False means that the receiver wants to stop. This case is still run, but no task
                // takes another one.
                if (!bus.QueueMessage(new TestCaseStarting(next))) cancellation.Cancel();
                var own = new RunSummary();
                // One case can bring several outcomes, each reported as a test of its own.
                foreach (var outcome in worker.Run(next)) own.Aggregate(Report(bus, new XunitTest(next, outcome.Name), outcome));
                bus.QueueMessage(new TestCaseFinished(next, own.Time, own.Total, own.Failed, own.Skipped));
                summary.Aggregate(own);
            }
            return summary;
        }
    }

    /// <summary>
    /// Keeps the order of starting, result and finished; a failure is looked at before a skip
    /// reason.
    /// </summary>
    static RunSummary Report(IMessageBus bus, ITest test, Outcome outcome)
    {
        bus.QueueMessage(new TestStarting(test));
        bus.QueueMessage(outcome switch
        {
            { Failure: { } failure } =>
                new TestFailed(test, outcome.Seconds, outcome.Output, failure.ExceptionTypes, failure.Messages, failure.StackTraces, failure.Parents),
            { SkipReason: { } reason } => new TestSkipped(test, reason),
            _ => new TestPassed(test, outcome.Seconds, outcome.Output),
        });
        bus.QueueMessage(new TestFinished(test, outcome.Seconds, outcome.Output));
        return new() { Total = 1, Failed = outcome.Failure == null ? 0 : 1, Skipped = outcome.SkipReason == null ? 0 : 1, Time = outcome.Seconds };
    }
}
