namespace KestroGames.Varnquist.PlayTests;

/// <summary>How a test ended, as it travels from the process that ran it.</summary>
sealed record Outcome(string Name, decimal Seconds, string Output, string? SkipReason, Outcome.Exceptions? Failure)
{
    /// <summary>A tree of exceptions, in the flat form in which the test runner takes it.</summary>
    public sealed record Exceptions(string[] ExceptionTypes, string[] Messages, string[] StackTraces, int[] Parents);
}
