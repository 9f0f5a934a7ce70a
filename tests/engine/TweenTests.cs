/*
 * Checks the timing, order and ending of tweens, sequences, eases and the Animator by stepping the
 * engine by hand. To makes a linear tween on the shared field value, so that the number expected
 * at a moment is plain arithmetic, and Run advances the time in frames of 0.04 seconds. Say yields
 * callbacks that write to heard, whose order shows what fired and when. xUnit makes a new instance
 * for each case, so value starts at 0 and heard empty.
 */
using System.Numerics;
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class TweenTests : Fresh
{
    readonly List<string> heard = [];
    float value;

    /// <summary>
    /// The getter is handed over rather than a number, so the tween can read its start when its
    /// step begins.
    /// </summary>
    ValueTween<float> To(float goal, double seconds) => Tween.Float(() => value, v => value = v, goal, seconds).SetEase(Ease.Linear);

    Action Say(string what) => () => heard.Add(what);

    static void Run(double seconds)
    {
        // Rounding guards against quotients like 3.0000000000000004, which would otherwise add a
        // frame. Run(0.2) is 5 frames, Run(0.52) is 13.
        for (int i = 0; i < Math.Round(seconds / 0.04); i++) Main.Frame(0.04);
    }

    [Fact]
    public void A_start_value_is_read_when_the_step_begins_unless_it_was_given()
    {
        var later = To(10, 0.4).SetDelay(0.4);
        value = 2;
        Run(0.2);
        value = 6;
        Run(0.4);
        // After 0.6 seconds, 0.4 of them delay, the tween is halfway from 6 to 10. A start read
        // any earlier would have been 0 or 2.
        Assert.Equal(8, value, 0.01);
        Run(0.2);
        Assert.Equal(10, value);
        Assert.True(later is { IsComplete: true, IsActive: false });

        // From writes its value at once, before any frame has run.
        To(1, 0.4).From(5);
        Assert.Equal(5, value);
    }

    [Fact]
    public void A_sequence_knows_its_length_and_keeps_its_order()
    {
        // The steps cover 0 to 0.2, a gap to 0.3, then 0.3 to 0.4. The inserted sequence runs from
        // 0.1 to 0.26 and so does not lengthen the whole; its callback falls at 0.18 and 0.26. The
        // first "inner" and "up" at 0.2 share the fifth frame, so their order must come from their
        // times within it.
        var sequence = new Sequence()
            .Append(To(4, 0.2)).Call(Say("up"))
            .Interval(0.1)
            .Append(To(0, 0.1).OnComplete(Say("down")))
            .Insert(0.1, new Sequence().Append(To(100, 0.08)).Call(Say("inner")).SetLoops(2))
            .OnComplete(Say("end"));
        Assert.Equal(0.4, sequence.Duration, 1e-9);
        sequence.SetLoops(3);
        Assert.Equal(1.2, sequence.Duration, 1e-9);
        sequence.SetLoops(-1);
        Assert.Equal(double.PositiveInfinity, sequence.Duration);

        // Back to one turn before any frame runs; with endless loops "end" would not be heard.
        sequence.SetLoops(1);
        Run(0.4);
        Assert.Equal(["inner", "up", "inner", "down", "end"], heard);
        Assert.Equal(0, value);
    }

    [Fact]
    public void Many_short_steps_in_one_frame_all_reach_their_ends()
    {
        float other = 0;
        // The three steps take 0.025 seconds together, less than one frame. The goal value + 1 is
        // worked out while the sequence is being built, when value is still 0, so the last step
        // goes from 3 down to 1.
        new Sequence().Append(To(3, 0.01)).Call(Say("a")).Append(Tween.Float(() => other, v => other = v, 7, 0.01)).Call(Say("b"))
            .Append(To(value + 1, 0.005)).Call(Say("c"));
        Run(0.04);
        Assert.Equal((1f, 7f), (value, other));
        Assert.Equal(["a", "b", "c"], heard);
    }

    /// <summary>
    /// One turn lasts 0.4 seconds, and the checks fall at 0.2, 0.6 and 0.84. Halfway through the
    /// second turn Restart is at 5 again, Yoyo at 5 on its way back, and Incremental at 15, as it
    /// goes on from 10 to 20.
    /// </summary>
    [Theory]
    [InlineData(Loop.Restart, 5, 5, 10)]
    [InlineData(Loop.Yoyo, 5, 5, 0)]
    [InlineData(Loop.Incremental, 5, 15, 20)]
    public void Loops_run_alike_in_a_tween_and_a_sequence(Loop kind, float first, float second, float end)
    {
        foreach (bool nested in new[] { false, true })
        {
            value = 0;
            Tween tween = nested ? new Sequence().Append(To(10, 0.4)) : To(10, 0.4);
            tween.SetLoops(2, kind);
            Run(0.2);
            Assert.Equal(first, value, 0.01);
            Run(0.4);
            Assert.Equal(second, value, 0.01);
            // Six frames bring the time to 0.84, one frame past the end at 0.8, so small errors in
            // the summed time cannot leave the tween active.
            Run(0.24);
            Assert.Equal(end, value, 0.01);
            Assert.False(tween.IsActive);
        }
    }

    [Fact]
    public void The_tween_that_began_later_wins()
    {
        To(100, 1).SetDelay(0.2);
        To(-100, 2);
        // Both tweens write the same value in a frame. The one made second stands near -30 by now,
        // the delayed one has run 0.4 of its way to 100 and must have the last word.
        Run(0.6);
        Assert.True(value > 0);
    }

    [Fact]
    public void Completing_jumps_to_the_end_with_or_without_the_callbacks_on_the_way()
    {
        object target = new object();
        new Sequence().Append(To(5, 1)).Call(Say("inserted")).OnComplete(Say("end")).SetTarget(target);
        Run(0.2);
        // Only the calls inside the sequence are left out this way; its own OnComplete is still
        // heard.
        Tween.CompleteAll(target, withCallbacks: false);
        Assert.Equal(5, value);
        Assert.Equal(["end"], heard);

        new Sequence().Append(To(7, 1)).Call(Say("inserted")).SetTarget(target);
        Tween.CompleteAll(target);
        Assert.Equal(["end", "inserted"], heard);

        // An endless tween has no last turn, so completing it puts it at its goal of 9.
        To(9, 1).SetLoops(-1, Loop.Yoyo).SetTarget(target);
        Run(0.2);
        Tween.CompleteAll(target);
        Assert.Equal(9, value);

        To(0, 1).SetTarget(target).OnComplete(Say("never"));
        // 13 frames of 0.04 take the value from 9 to 9 * 0.48 = 4.32. Killing leaves it there and
        // does not call OnComplete.
        Run(0.52);
        Tween.KillAll(target);
        Run(0.2);
        Assert.Equal(4.32, value, 0.01);
        Assert.DoesNotContain("never", heard);
    }

    [Fact]
    public void An_object_stands_for_its_components_and_its_end_is_silent()
    {
        var o = new SceneObject("o", Main.Root.Rect);
        var group = o.Add<CanvasGroup>();
        group.AlphaTo(0, 1).OnComplete(Say("faded"));
        // The tween belongs to the CanvasGroup but is found through the Rect of the same object.
        Tween.CompleteAll(o.Rect);
        Assert.Equal(0, group.Alpha);

        // Switching an object off does not stop its tweens: the scale still reaches 3 and calls
        // back.
        o.Active = false;
        o.Rect.ScaleTo(3, 0.2).OnComplete(Say("scaled"));
        Run(0.2);
        Assert.Equal(new Vector3(3), o.Rect.LocalScale);

        new Sequence().Append(o.Rect.MoveAnchoredTo(new(50, 0), 0.2)).Call(Say("never"));
        o.Rect.ScaleTo(1, 0.2).OnComplete(Say("never"));
        // Destroying the object ends the sequence too, although only the step inside it touches
        // the object.
        o.Destroy();
        Run(0.4);
        Assert.Equal(["faded", "scaled"], heard);
    }

    [Fact]
    public void A_kept_sequence_restarts_with_its_delay_even_out_of_its_own_end()
    {
        int turns = 0;
        // The callback captures this variable before it has a value; by the time a turn ends, the
        // sequence has been assigned.
        Sequence kept = null!;
        kept = new Sequence().Append(To(4, 0.2).From(1)).SetDelay(0.2).OnComplete(() =>
        {
            turns++;
            if (turns < 3) kept.Restart();
        });
        // The turn of 0.2 delay and 0.2 movement ends here, and Restart inside the callback puts
        // value back to 1. The next 0.2 seconds are delay again. Three turns end at 1.2 seconds,
        // where turns is 3 and nothing restarts.
        Run(0.4);
        Assert.Equal((1, 1f), (turns, value));
        Run(0.2);
        Assert.Equal(1, value);
        Run(0.6);
        Assert.Equal((3, 4f), (turns, value));
        Assert.False(kept.IsActive);

        // Rewind puts the start value back and leaves the sequence standing; it moves on only
        // after Play, again with its delay. The callback then counts a fourth turn and does not
        // restart.
        kept.Rewind();
        Run(1);
        Assert.Equal(1, value);
        kept.Play();
        Run(0.4);
        Assert.Equal(4, value);
    }

    [Fact]
    public void Time_scale_holds_tweens_but_not_those_in_real_time()
    {
        float real = 0;
        var image = new SceneObject("i", Main.Root.Rect).Add<Image>();
        Time.Scale = 0;
        To(1, 0.2);
        Tween.Float(() => real, v => real = v, 1, 0.2).InRealTime();
        // The fade runs on although the scale is 0 and InRealTime is not called on it.
        image.FadeTo(0, 0.4f);
        Run(0.2);
        Assert.Equal((0f, 1f), (value, real));
        Assert.Equal(0.5f, image.RenderAlpha, 0.01);
        Run(0.2);
        Assert.Equal(0, image.RenderAlpha);
    }

    [Fact]
    public void Every_ease_runs_from_0_to_1_and_swings_come_home()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal((0f, 1f), (Eases.At(ease, 0), Eases.At(ease, 1)));
            Assert.Equal(0, Eases.At(ease, 0.0001f), 0.02);
            Assert.Equal(1, Eases.At(ease, 0.9999f), 0.02);
            string name = ease.ToString();
            // "InOut" has to be asked for first, since those names begin with "In" as well. An
            // ease with another kind of name is checked at its ends only.
            if (name.StartsWith("InOut", StringComparison.Ordinal)) Assert.Equal(0.5, Eases.At(ease, 0.5f), 0.001);
            else if (name.StartsWith("In", StringComparison.Ordinal)) Assert.True(Eases.At(ease, 0.4f) < 0.4f);
            else if (name.StartsWith("Out", StringComparison.Ordinal)) Assert.True(Eases.At(ease, 0.4f) > 0.4f);
        }
        var rect = new SceneObject("o", Main.Root.Rect).Rect;
        var home = rect.LocalPosition;
        var scale = rect.LocalScale;
        rect.PunchScale(new(0.5f), 0.4);
        rect.ShakePosition(new(10, 10, 0), 0.4);
        Run(0.2);
        Assert.NotEqual(home, rect.LocalPosition);
        Assert.NotEqual(scale, rect.LocalScale);
        Run(0.2);
        // The swings must give back the exact start values, as the comparison allows no tolerance.
        Assert.Equal((home, scale), (rect.LocalPosition, rect.LocalScale));
    }

    [Fact]
    public void An_animator_follows_triggers_at_once_and_ends_into_the_next_state()
    {
        var o = new SceneObject("o", Main.Root.Rect);
        var animator = o.Add<Animator>()
            .Add("Idle", () => new Sequence())
            .Add("Hit", () => new Sequence().Append(To(10, 0.4).From(0)).Call(Say("hit")), next: "Idle")
            .Add("Big", () => new Sequence().Interval(1))
            .On("Play", "Hit").On("Grow", "Big");
        Assert.Equal("Idle", animator.State);
        animator.Trigger("Play");
        Assert.Equal("Hit", animator.State);
        // At double speed 0.12 seconds count as 0.24 of the 0.4, which is 0.6 of the way and a
        // value of 6. Another 0.12 seconds pass the end, and next leads back to Idle.
        animator.Speed = 2;
        Run(0.12);
        Assert.Equal(6, value, 0.01);
        Assert.Equal(0.6f, animator.NormalizedTime, 0.01);
        Run(0.12);
        Assert.Equal("Idle", animator.State);
        Assert.Equal(["hit"], heard);

        animator.Trigger("Grow");
        Assert.Equal("Big", animator.State);
        // Jump needs no trigger and no frame: half of the way from 0 to 10 is written at once.
        animator.Jump("Hit", 0.5f);
        Assert.Equal(5, value, 0.01);
        // Switching the object off and on again starts the animator over in its first state.
        o.Active = false;
        o.Active = true;
        Assert.Equal("Idle", animator.State);
    }
}
