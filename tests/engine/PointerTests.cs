/*
 * Checks how pointer input becomes hits and events. Pointer.Press, Move and Release record input,
 * and a frame of Main or of the OffscreenHost turns it into events. Witness and Carrier components
 * write what they hear into the static list seen, as object name and event, and Expect compares
 * that list in order and empties it for the next step. Hit tests ask Pointer.HitsAt directly, with
 * no frame between.
 */
using System.Numerics;
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class PointerTests : Fresh
{
    /// <summary>
    /// Static because components write into it without knowing the test. The constructor empties
    /// it, as xUnit builds a new instance for each case while statics live on.
    /// </summary>
    static readonly List<string> seen = [];

    class Witness : Component, IHover, IPress, IClick, ISelect
    {
        protected void See(string what) => seen.Add($"{Object.Name}.{what}");
        public void OnPointerEnter(PointerEvent e) => See("enter");
        public void OnPointerExit(PointerEvent e) => See("exit");
        public void OnPointerDown(PointerEvent e) => See("down");
        public void OnPointerUp(PointerEvent e) => See("up");
        public void OnPointerClick(PointerEvent e) => See("click");
        public void OnSelect() => See("select");
        public void OnDeselect() => See("deselect");
    }

    /// <summary>
    /// Adds dragging and dropping to what a Witness hears, so a press on a Witness inside a Carrier
    /// shows which of the two takes the drag.
    /// </summary>
    sealed class Carrier : Witness, IDrag, IDrop
    {
        public void OnBeginDrag(PointerEvent e) => See("begin");
        public void OnDrag(PointerEvent e) => See("drag");
        public void OnEndDrag(PointerEvent e) => See("end");
        public void OnDrop(PointerEvent e) => See("drop");
    }

    public PointerTests() => seen.Clear();

    static void Expect(string events)
    {
        Assert.Equal(events, string.Join(" ", seen));
        seen.Clear();
    }

    [Theory, InlineData(PointerEvent.Left, true), InlineData(0, true), InlineData(PointerEvent.Right, false)]
    public void A_release_is_known_for_its_frame_only(int pointer, bool counts)
    {
        Pointer.Press(new(5), pointer);
        Main.Frame(0.04);
        Assert.False(Pointer.WentUp);
        Pointer.Release(new(5), pointer);
        Main.Frame(0.04);
        Assert.Equal(counts, Pointer.WentUp);
        Main.Frame(0.04);
        Assert.False(Pointer.WentUp);
    }

    [Fact]
    public void A_picture_is_hit_only_if_it_says_so_or_its_object_answers_the_pointer()
    {
        using var host = new OffscreenHost(400, 200);
        var o = new SceneObject("picture", Main.Root.Rect);
        o.Rect.AnchorMin = o.Rect.AnchorMax = o.Rect.Pivot = Vector2.Zero;
        o.Rect.SizeDelta = new(100);
        var picture = o.Add<Image>();
        Assert.Empty(Pointer.HitsAt(new(50)));
        // A button makes the object answer the pointer, so the picture counts without HitTarget
        // having been set; an explicit false then overrules the button.
        o.Add<Button>();
        Assert.Equal([o], Pointer.HitsAt(new(50)));
        picture.HitTarget = false;
        Assert.Empty(Pointer.HitsAt(new(50)));
    }

    [Fact]
    public void A_press_a_click_and_a_drag_tell_everybody_concerned_in_order()
    {
        using var host = new OffscreenHost(400, 200);
        var list = Scene.Box<Carrier>("list", null, 0, 0, 200, 200);
        var row = Scene.Box<Witness>("row", list.Rect, 0, 0, 200, 50);
        var other = Scene.Box<Carrier>("other", null, 200, 0, 200, 200);

        host.Hover(row.Object);
        Expect("row.enter list.enter");

        // Two whole clicks between two frames: none is lost.
        for (int i = 0; i < 2; i++)
        {
            Pointer.Press(new(100, 25));
            Pointer.Release(new(100, 25));
        }
        host.Frame();
        Expect("row.down row.up row.click row.down row.up row.click");

        // The list moves from its row: the row is let go and loses its click.
        host.Drag(row.Object, new(200, 0), frames: 1);
        // From (100, 25) to (300, 25), inside other. The row has no IDrag, so list carries; other
        // hears the drop before list hears the end.
        Expect("row.down row.up list.begin list.drag row.exit list.exit other.enter other.drop list.end");

        // What drags itself keeps its press; a deactivated object hears no exit.
        host.Drag(other.Object, new(10, 0), frames: 1, release: false);
        // The pointer already rests on other after the last drag, so no enter comes.
        Expect("other.down other.begin other.drag");
        other.Object.Active = false;
        host.Frame();
        Pointer.Release(new(310, 100));
        host.Frame();
        Expect("");
    }

    [Fact]
    public void A_second_finger_ends_the_drag()
    {
        using var host = new OffscreenHost(400, 200);
        Scene.Box<Carrier>("map", null, 0, 0, 400, 200);
        Pointer.Press(new(50, 50), 0);
        Pointer.Move(new(80, 50), 0);
        host.Frame();
        Assert.Equal([new Touch(0, new(80, 50), new(30, 0))], Input.Touches);
        seen.Clear();
        Pointer.Press(new(200, 50), 1);
        Pointer.Move(new(90, 50), 0);
        host.Frame();
        Assert.Equal(2, Input.Touches.Count);
        // The second press ends the drag, and the first finger's further move to 90 adds no
        // map.drag.
        Assert.Equal("map.end map.down", string.Join(" ", seen));
    }

    [Fact]
    public void A_finger_keeps_its_number_when_another_is_lifted()
    {
        var fingers = new Fingers();
        Assert.Equal([0, 1], [fingers.NumberOf(70), fingers.NumberOf(80)]);
        Assert.Equal(0, fingers.Lift(70));
        // Lifting 70 freed number 0, which 90 takes, while 80 keeps 1.
        Assert.Equal([0, 1], [fingers.NumberOf(90), fingers.Lift(80)]);
    }

    [Fact]
    public void Masks_groups_filters_and_areas_decide_what_is_hit()
    {
        using var host = new OffscreenHost(400, 200);
        var below = Scene.Box<Painted>("below", null, 0, 0, 400, 200);
        var mask = Scene.Box<Mask>("mask", null, 0, 0, 100, 100);
        var child = Scene.Box<Painted>("child", mask.Rect, 50, 0, 100, 100);
        // x = 75 lies in all three, topmost first. x = 125 lies in child, which spans 50 to 150,
        // but outside the mask that ends at 100.
        Assert.Equal(["child", "mask", "below"], Pointer.HitsAt(new(75, 50)).Select(o => o.Name));
        Assert.Equal(["below"], Pointer.HitsAt(new(125, 50)).Select(o => o.Name));

        var group = mask.Object.Add<CanvasGroup>();
        group.BlocksPointer = false;
        Assert.Equal(["below"], Pointer.HitsAt(new(75, 50)).Select(o => o.Name));
        // With IgnoreParent, child no longer follows the group on mask, so it is hit again while
        // mask stays out.
        child.Object.Add<CanvasGroup>().IgnoreParent = true;
        Assert.Equal(["child", "below"], Pointer.HitsAt(new(75, 50)).Select(o => o.Name));
        below.HitTarget = false;
        Assert.Equal(["child"], Pointer.HitsAt(new(75, 50)).Select(o => o.Name));
    }
}
