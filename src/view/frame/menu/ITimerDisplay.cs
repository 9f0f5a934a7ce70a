namespace KestroGames.Varnquist.View.Panels;

/// <summary>Shows how long something still takes.</summary>
public interface ITimerDisplay
{
    SceneObject Object { get; }

    void SetSecondsLeft(double secondsLeft, double totalDuration);
}
