/*
 * Drives the engine's loop by hand, one frame at a time, and compares what components, routines
 * and rectangles have done with what is due by then. Two helper components carry much of this:
 * Witness writes its lifecycle calls into a list, and Clumsy throws from its callbacks while
 * counting the failures. Both keep their record in static members that outlive a test, so a test
 * resets them before the part it measures.
 */
using System.Numerics;
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class FrameTests : Fresh
{
    sealed class Witness : Component
    {
        /// <summary>
        /// One list for the whole scene shows the order between objects too, for example a.wake,
        /// b.wake, a.enabled.
        /// </summary>
        public static readonly List<string> Seen = [];
        void See(string what) => Seen.Add($"{Object.Name}.{what}");
        protected override void OnWake() => See("wake");
        protected override void OnEnabled() => See("enabled");
        protected override void OnStart() => See("start");
        protected override void OnUpdate() => See("update");
        protected override void OnDisabled() => See("disabled");
        protected override void OnDestroyed() => See("destroyed");
    }

    /// <summary>
    /// The counts fit steps of about a thirtieth of a second, although Frame is given 0.1: half a
    /// second makes 16 calls, with the shares 0 and 1 both included. Zero seconds makes a single
    /// call, and its share is 1.
    /// </summary>
    [Theory, InlineData(0, 1), InlineData(0.2f, 7), InlineData(0.3f, 10), InlineData(0.5f, 16), InlineData(0.7f, 22), InlineData(1, 30), InlineData(1.5f, 46)]
    public void A_stepped_sequence_takes_one_step_a_frame_and_ends_exactly(float seconds, int steps)
    {
        var shares = new List<float>();
        var routine = new SceneObject("owner", Main.Root.Rect).Add<Painted>().Run(Stepper.Over(seconds, shares.Add));
        // Run takes the first step itself, before a frame has passed, so one share is there when
        // frame is 1. With zero seconds the routine has ended by now and the loop is skipped.
        for (int frame = 1; !routine.Ended; frame++)
        {
            Assert.Equal(frame, shares.Count);
            Main.Frame(0.1);
        }
        Assert.Equal((steps, steps == 1 ? 1 : 0, 1f), (shares.Count, shares[0], shares[^1]));
    }

    /// <summary>
    /// The owner is switched off while the routine's own body is executing, so the finally block
    /// has to wait until that body yields. The first frame leads to "work" and the second wait,
    /// which is not continued, so "rest" stays out. With within false the owner is off before try
    /// is entered, and the block must still be tidied up.
    /// </summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_routine_that_ends_itself_on_its_way_tidies_up_once_at_its_next_wait(bool within)
    {
        var seen = new List<string>();
        var owner = new SceneObject("owner", Main.Root.Rect).Add<Painted>();
        owner.Run(Steps());
        Main.Frame(0.04);
        Main.Frame(0.04);
        Assert.Equal(["work", "tidy"], seen);

        IEnumerable<Wait> Steps()
        {
            yield return Wait.Frame;
            if (!within) owner.Enabled = false;
            try
            {
                if (within) owner.Enabled = false;
                seen.Add("work");
                yield return Wait.Frame;
                seen.Add("rest");
            }
            finally
            {
                seen.Add("tidy");
            }
        }
    }

    [Fact]
    public void A_subtree_wakes_before_it_is_enabled_and_ends_when_the_frame_ends()
    {
        Witness.Seen.Clear();
        // Being inactive keeps both witnesses asleep even after the subtree hangs in the scene;
        // setting Active is what wakes them.
        var parent = new SceneObject("a") { Active = false };
        parent.Add<Witness>();
        new SceneObject("b", parent.Rect).Add<Witness>();
        parent.Rect.SetParent(Main.Root.Rect);
        Assert.Empty(Witness.Seen);

        parent.Active = true;
        Assert.Equal(["a.wake", "b.wake", "a.enabled", "b.enabled"], Witness.Seen);
        Witness.Seen.Clear();

        // OnStart waits for the first frame, and both starts come before the first update.
        Main.Frame(0.04);
        Assert.Equal(["a.start", "b.start", "a.update", "b.update"], Witness.Seen);
        Witness.Seen.Clear();

        // Destroy disables and detaches at once, while OnDestroyed waits for the next frame. The
        // list is not cleared in between, which shows that no update slips in.
        parent.Destroy();
        Assert.Equal(["a.disabled", "b.disabled"], Witness.Seen);
        Assert.Empty(Main.Root.Rect.Children);
        Assert.Null(parent.Alive());
        Main.Frame(0.04);
        Assert.Equal(["a.disabled", "b.disabled", "a.destroyed", "b.destroyed"], Witness.Seen);
    }

    sealed class Clumsy : Graphic, IHitArea, IMeasured, IClick
    {
        /// <summary>
        /// Raised with each exception made, so that the number thrown can be compared with the
        /// number logged.
        /// </summary>
        public static int Failures;
        static Exception Fail() => new InvalidOperationException($"failure {++Failures}");
        protected override void OnStart() => throw Fail();
        protected override void OnUpdate() => throw Fail();
        protected override void OnRectChanged() => throw Fail();
        protected override void Draw(in Drawing drawing) => throw Fail();
        public bool Hits(Vector2 screenPoint) => throw Fail();
        public Vector2 Measure(Vector2 limit) => throw Fail();
        public void OnPointerClick(PointerEvent e) => throw Fail();

        public IEnumerable<Wait> Steps()
        {
            try
            {
                yield return Wait.Frame;
            }
            finally
            {
                throw Fail();
            }
        }
    }

    [Fact]
    public void Whatever_fails_is_told_with_its_owner_and_the_rest_of_the_frame_runs()
    {
        ExpectsExceptions = true;
        var told = new List<string>();
        Log.Written += (_, text) => told.Add(text);
        Clumsy.Failures = 0;
        using var host = new OffscreenHost(400, 200);
        var clumsy = Scene.Box<Painted>("clumsy", null, 0, 0, 100, 100).Object.Add<Clumsy>();
        clumsy.HitTarget = false;
        clumsy.Rect.WantedSize = new(RectTransform.Measured);
        // Fail is private to Clumsy, so this handler and the clip's loader below raise the counter
        // themselves. Without that the comparison with told.Count would not hold.
        clumsy.Changed += () => throw new InvalidOperationException($"failure {++Clumsy.Failures}");
        clumsy.FadeTo(0.5f, 1);
        clumsy.Run(clumsy.Steps());
        clumsy.Object.Add<AudioSource>().PlayOnce(new AudioClip("clumsy", () => throw new InvalidOperationException($"failure {++Clumsy.Failures}")));
        var witness = Scene.Box<Painted>("witness", clumsy.Rect, 0, 0, 50, 50).Object.Add<Witness>();
        Witness.Seen.Clear();

        host.Frame();
        host.Click(witness.Object);
        clumsy.Enabled = false;
        host.Frame();

        // Two updates come from the Frame calls and one from within Click. The last one happens
        // with clumsy disabled: that stops the component, but not the child objects below it.
        Assert.Equal(3, Witness.Seen.Count(s => s == "witness.update"));
        // Without this the next check would also pass if nothing had failed, as zero equals zero.
        Assert.True(Clumsy.Failures > 10);
        Assert.Equal(Clumsy.Failures, told.Count);
        Assert.All(told, text => Assert.Contains("clumsy", text));
    }

    [Fact]
    public void Nested_rectangles_are_drawn_where_their_anchors_say()
    {
        using var host = new OffscreenHost(400, 200);
        var outer = Box("outer", Main.Root.Rect, new Color(1, 0, 0));
        outer.AnchorMin = Vector2.Zero;
        outer.AnchorMax = new(0.5f, 1);
        outer.SizeDelta = Vector2.Zero;
        var inner = Box("inner", outer, new Color(0, 0, 1));
        // Outer covers the left half, 0 to 200 both ways. Inner hangs with its upper right corner
        // 10 inside outer's, at (190, 190), and reaches back to 170, so 180 is inside and 195 is
        // not. Position is the place of the pivot, hence that corner and not the centre.
        inner.AnchorMin = inner.AnchorMax = inner.Pivot = Vector2.One;
        inner.AnchoredPosition = new(-10, -10);
        inner.SizeDelta = new(20, 20);
        host.Frame();

        Assert.True(inner.ContainsScreenPoint(new(180, 180)));
        Assert.False(inner.ContainsScreenPoint(new(195, 180)));
        Assert.Equal(new Vector3(190, 190, 0), inner.Position);

        static RectTransform Box(string name, RectTransform parent, Color color)
        {
            var o = new SceneObject(name, parent);
            var painted = o.Add<Painted>();
            painted.Paint = (canvas, size) =>
            {
                using var paint = new SkiaSharp.SKPaint { Color = color.ToSkia() };
                canvas.DrawRect(0, 0, size.X, size.Y, paint);
            };
            return o.Rect;
        }
    }
}
