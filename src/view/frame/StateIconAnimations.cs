namespace KestroGames.Varnquist.View.Components;

/// <summary>Keeps a small marker gently moving.</summary>
public sealed class StateIconAnimations : Component
{
    public void SetNewsState() { }
    public void SetUpgradeState() { }
    public void StartAnimation() { }
    public void KillRunningAnimation() { }
}
