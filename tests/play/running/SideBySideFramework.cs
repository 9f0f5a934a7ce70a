using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: TestFramework("KestroGames.Varnquist.PlayTests." + nameof(KestroGames.Varnquist.PlayTests.SideBySideFramework), "Play.Tests")]

namespace KestroGames.Varnquist.PlayTests;

/// <summary>
/// Shares the chosen tests out among several processes, since the client's state is static and threads would share it.
/// A few tests, and tests under a debugger, run in the process that found them.
/// </summary>
public sealed class SideBySideFramework(IMessageSink diagnostics) : XunitTestFramework(diagnostics)
{
    /// <summary>The environment variable that sets the most processes; without it there is one for each processor.</summary>
    const string MostProcesses = "PLAY_PROCESSES";

    /// <summary>A process takes some seconds to warm up, which fewer tests do not repay.</summary>
    const int LeastTestsOfAProcess = 24;

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assemblyName) =>
        new Executor(assemblyName, SourceInformationProvider, DiagnosticMessageSink);

    static int ProcessesFor(int tests)
    {
        int most = int.TryParse(Environment.GetEnvironmentVariable(MostProcesses), out int wished) ? wished : Environment.ProcessorCount;
        return System.Diagnostics.Debugger.IsAttached ? 1 : Math.Min(most, tests / LeastTestsOfAProcess);
    }

    sealed class Executor(AssemblyName assemblyName, ISourceInformationProvider sources, IMessageSink diagnostics)
        : XunitTestFrameworkExecutor(assemblyName, sources, diagnostics)
    {
        protected override void RunTestCases(IEnumerable<IXunitTestCase> testCases, IMessageSink sink, ITestFrameworkExecutionOptions options)
        {
            var cases = testCases.ToArray();
            int processes = ProcessesFor(cases.Length);
            if (processes < 2) base.RunTestCases(cases, sink, options);
            else Task.Run(new SideBySideRunner(processes, TestAssembly, cases, DiagnosticMessageSink, sink, options).RunAsync);
        }
    }
}
