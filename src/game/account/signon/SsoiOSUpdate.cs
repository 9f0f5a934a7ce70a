namespace KestroGames.Varnquist.Sso;

/// <summary>Keeps the sign-in kit of those platforms running on which it has to be asked in every frame.</summary>
public sealed class SsoiOSUpdate : Component
{
    Action? appleAuthManager;

    /// <param name="manager">Lets the kit do its pending work.</param>
    public void Setup(Action manager)
    {
        appleAuthManager = manager;
        Object.KeepAcrossLoads = true;
    }

    protected override void OnUpdate() => appleAuthManager?.Invoke();
}
