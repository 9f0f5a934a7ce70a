namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// Beside a screen that signs in through the browser: asks the account service for the result when the player is back. Where no browser
/// opens he never leaves, so it also asks after a while. Closing the screen, or the cover over the wait, calls the sign-in off.
/// </summary>
public sealed class BrowserReturn : Component
{
    const float SecondsForBrowser = 5;

    ASsoMethod? method;
    Action? onFailure;
    Errand.Step step;
    CancellationTokenRegistration patience;
    float waited;
    bool isAway, hasAsked;

    /// <summary>Makes a method ready; exactly one callback runs, unless it is called off.</summary>
    public void Prepare(ASsoMethod method, Action onReady, Action onFailure)
    {
        CallOff();
        this.method = method;
        this.onFailure = onFailure;
        step = Errand.Begin();
        waited = 0;
        hasAsked = false;
        SsoManager.LastErrorCode = VQAccountErrorCodes.UNKNOWN;
        EventBus.Instance.OnIsLoading(true, "");
        patience = LoadingScreen.Patience.Register(CallOff);
        method.WhenReady(() => End(onReady), () => End(onFailure));
    }

    /// <summary>No late answer signs in after this.</summary>
    public void CallOff()
    {
        if (method is not { } waiting) return;
        waiting.Reset();
        End(null);
    }

    protected override void OnFocus(bool focused)
    {
        isAway = !focused;
        if (focused) Ask();
    }

    protected override void OnUpdate()
    {
        if (isAway || method is not { AwaitsRefocus: true }) return;
        waited += Time.Delta;
        if (waited > SecondsForBrowser) Ask();
    }

    protected override void OnDisabled() => CallOff();

    void Ask()
    {
        if (hasAsked || method is not { AwaitsRefocus: true } waiting) return;
        hasAsked = true;
        int attempt = waiting.Attempt;
        VQAccountRequest.CheckExternalLogin(waiting, waiting.Resume, () =>
        {
            if (attempt != waiting.Attempt) return;
            waiting.Reset();
            End(onFailure);
        });
    }

    void End(Action? then)
    {
        if (method == null) return;
        method = null;
        patience.Dispose();
        EventBus.Instance.OnIsLoading(false, "");
        step.End(() => then?.Invoke());
    }
}
