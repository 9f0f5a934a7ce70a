namespace KestroGames.Engine;

/// <summary>One request under way, with its single completion.</summary>
sealed class WebCall(WebRequest request, Action<WebAnswer> done)
{
    readonly double sentAt = Time.Real;
    volatile WebAnswer? answer;
    double arrivedAt = double.PositiveInfinity;

    public WebRequest Request { get; } = request;

    /// <summary>When the answer may be handed over: once it has come, was given up, or took too long.</summary>
    public double DueAt
    {
        get
        {
            if (Request.Cancelled.IsCancellationRequested) return 0;
            double timeout = sentAt + Request.Timeout.TotalSeconds;
            if (answer == null) return timeout;
            if (double.IsPositiveInfinity(arrivedAt)) arrivedAt = Time.Real + answer.Delay.TotalSeconds;
            return Math.Min(arrivedAt, timeout);
        }
    }

    public bool IsDue => DueAt <= Time.Real;

    /// <summary>From any thread.</summary>
    public void Arrive(WebAnswer arrived) => answer = arrived;

    public void Deliver()
    {
        if (Request.Cancelled.IsCancellationRequested) done(WebAnswer.Failed("aborted"));
        else if (answer != null && arrivedAt <= Time.Real) done(answer);
        else
        {
            Request.Abort();
            done(WebAnswer.Failed($"no answer within {Request.Timeout.TotalSeconds:0} s"));
        }
    }
}
