namespace KestroGames.Varnquist.View.Components;

/// <summary>A step that an animator plays: a class's attack, or the one movement that the animator knows. It is over when the animator rests again.</summary>
public sealed class FightAnimation(Animator? animator, Class attackClass, Action? startAction = null) : IKestroAnimation
{
    public const string Rest = "Idle";
    public const string WarriorTrigger = "PlayWarrior", MageTrigger = "PlayMage", ScoutTrigger = "PlayScout", DefaultTrigger = "Play", StopTrigger = "Stop";

    /// <summary>Without a class it is the one movement that the view's animator knows.</summary>
    public static void Queue(AnimatorView view, Action started, Class attackClass = Class.None) =>
        view.Queue.AddAnimation(new FightAnimation(view.Animator, attackClass, started));

    public bool IsAnimating => animator != null && animator.State != Rest;
    public bool AnimationEnded => !IsAnimating;

    public void StartAnimation()
    {
        if (TriggerName is { } trigger) animator?.Trigger(trigger);
        startAction?.Invoke();
    }

    string? TriggerName => !ClassValues.TryGet(attackClass, out var values) ? DefaultTrigger : values.GetAnimationClass(holdsWeapon: true, Class.None) switch
    {
        Class.Warrior => WarriorTrigger,
        Class.Mage => MageTrigger,
        Class.Scout => ScoutTrigger,
        _ => null,
    };

    public void StopAnimation() => animator?.Trigger(StopTrigger);
    public void Animate() { }

    public void SetSpeedModifier(float speedModifier)
    {
        if (animator != null) animator.Speed = speedModifier;
    }
}
