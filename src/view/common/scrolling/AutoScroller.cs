/*
 * Whenever no automatic travel is running, an update picks an end for each axis and hands the
 * scroll view one goal at constant speed. User input or Stop sets HasBeenUsed, and nothing more is
 * started until that is cleared.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Lets a scroll view travel from end to end until the player touches it.</summary>
public sealed class AutoScroller : Component
{
    const float Speed = 50, NearEnd = 0.1f;

    [Bound] KestroScrollRect kestroScrollRect = null!;

    bool allowAutoScrolling = true;
    /// <summary>The ends travelled to, as normalized positions.</summary>
    Vector2 ends = new(1, 0);

    public bool AutoScrollUntilUsed { get; set; } = true;
    public bool HasBeenUsed { get; set; }

    /// <summary>Off: it rests and is not used up.</summary>
    public bool AllowAutoScrolling
    {
        get => allowAutoScrolling;
        set
        {
            allowAutoScrolling = value;
            if (!value) kestroScrollRect.StopAutoScroll();
        }
    }

    public void Stop()
    {
        HasBeenUsed = true;
        kestroScrollRect.StopAutoScroll();
    }

    protected override void OnUpdate()
    {
        if (!HasBeenUsed && kestroScrollRect.HasUserInput) Stop();
        if (HasBeenUsed || !AutoScrollUntilUsed || !AllowAutoScrolling || kestroScrollRect.IsAutoScrolling) return;
        var content = kestroScrollRect.Content;
        var now = kestroScrollRect.NormalizedPosition;
        ends = new(NextEnd(ends.X, now.X), NextEnd(ends.Y, now.Y));
        // An axis whose content fits has nothing hidden and so does not move.
        var hidden = Vector2.Max(Vector2.Zero, content.Size - kestroScrollRect.Viewport.Size);
        // Turns normalized distance into content distance: from 1 to 0 with 500 hidden adds 500 to
        // the position.
        kestroScrollRect.SetAutoScrollGoal(new Vector2(content.LocalPosition.X, content.LocalPosition.Y) + (now - ends) * hidden,
            KestroScrollRectAutoScrollBehaviour.ConstantSpeed, Speed);
    }

    /// <summary>
    /// Turns round close to the end: bound for 0 and at 0.05, the next end is 1.
    /// </summary>
    static float NextEnd(float end, float now) => MathF.Abs(now - end) <= NearEnd ? 1 - end : end;
}
