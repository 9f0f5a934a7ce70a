namespace KestroGames.Core.UI;

/// <summary>Lets several figures act in beats: all next steps begin together, once the slowest one of the beat has ended.</summary>
public class AnimationController : Component
{
    [Bound] protected AnimationView[] animationViews = [];

    /// <summary>Every frame while nothing is left to do.</summary>
    public event Action? AllAnimationsEnded;

    public void ClearAnimations()
    {
        foreach (var view in animationViews) view.Queue.ClearAnimations();
    }

    public bool AllTerminated() => Array.TrueForAll(animationViews, v => v.Queue.AllTerminated);
    public bool AllReady() => Array.TrueForAll(animationViews, v => v.Queue.Ready);
    public void OnAnimationsEnded() => AllAnimationsEnded?.Invoke();

    protected override void OnUpdate()
    {
        if (AllTerminated())
        {
            OnAnimationsEnded();
            return;
        }
        bool ready = AllReady();
        foreach (var view in animationViews)
            if (ready) view.Queue.NextAnimation()?.StartAnimation();
            else if (view.Queue.Current is { IsAnimating: true } current) current.Animate();
    }
}
