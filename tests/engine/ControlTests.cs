/*
 * Tests buttons, toggles, sliders and scrolling lists by moving a simulated pointer over an
 * offscreen window of 400 by 200. Each test builds its controls with Scene.Box, lets the host
 * click, drag or turn the wheel, and reads the state or the events that follow. The pointer stays
 * where the last action left it, and several checks depend on that.
 */
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

public class ControlTests : Fresh
{
    readonly OffscreenHost host = new(400, 200);

    public override void Dispose()
    {
        // The host goes first, while the program's state, which the base class forgets, still
        // exists.
        host.Dispose();
        base.Dispose();
    }

    [Fact]
    public void A_button_clicks_only_while_it_and_its_groups_allow_it()
    {
        var group = Scene.Box<CanvasGroup>("group", null, 0, 0, 400, 200);
        var button = Scene.Box<Button>("button", group.Rect, 0, 0, 100, 50);
        int clicks = 0;
        button.Click.AddListener(() => clicks++);

        host.Click(button.Object);
        Assert.Equal((1, SelectionState.Highlighted), (clicks, button.State));
        // Neither a right click nor a click while the button or its group is disabled may count,
        // so clicks stays at 1 from here on.
        Pointer.Press(new(50, 25), PointerEvent.Right);
        Pointer.Release(new(50, 25), PointerEvent.Right);
        host.Frame();
        button.Interactable = false;
        host.Click(button.Object);
        button.Interactable = true;
        group.Interactable = false;
        host.Click(button.Object);
        Assert.Equal((1, SelectionState.Disabled), (clicks, button.State));
        group.Interactable = true;
        // The pointer still rests on the button, so it is highlighted as soon as the group allows
        // it, without another frame.
        Assert.Equal(SelectionState.Highlighted, button.State);
    }

    [Fact]
    public void Of_a_group_of_toggles_one_stays_on()
    {
        var group = Scene.Box<ToggleGroup>("group", null, 0, 0, 400, 200);
        var toggles = Enumerable.Range(0, 3).Select(i => Scene.Box<Toggle>($"t{i}", group.Rect, i * 100, 0, 90, 50)).ToArray();
        foreach (var toggle in toggles) toggle.Group = group;
        host.Click("t0");
        host.Click("t2");
        // A second click on the toggle that is on would leave none, so it changes nothing until
        // AllowNone is set.
        host.Click("t2");
        Assert.Equal([false, false, true], toggles.Select(t => t.IsOn));
        group.AllowNone = true;
        host.Click("t2");
        Assert.DoesNotContain(toggles, t => t.IsOn);
    }

    [Fact]
    public void A_slider_follows_the_pointer_within_its_limits()
    {
        var slider = Scene.Box<Slider>("slider", null, 0, 0, 400, 50);
        slider.Handle = Scene.Box<Painted>("handle", slider.Rect, 0, 0, 20, 50).Rect;
        slider.Handle.Pivot = new(0.5f, 0);
        slider.WholeNumbers = true;
        slider.Max = 10;
        var heard = new List<double>();
        slider.Changed.AddListener(heard.Add);

        // The click lands in the middle, which is 5 of 0 to 10. The drag by 500 leads beyond the
        // slider and ends at 10.
        host.Click(slider.Object);
        host.Drag(slider.Handle.Object, new(500, 0), frames: 2);
        Assert.Equal([5, 10], heard);
        // Lowering Max pulls the value from 10 to 8 and tells the listeners; the silent Set to 3
        // adds nothing to heard.
        slider.Max = 8;
        slider.Set(3, notify: false);
        Assert.Equal([5, 10, 8], heard);
        // Min now equals Max: the value rises from 3 to 8, and the normalized value of this empty
        // range is 1.
        slider.Min = 8;
        Assert.Equal((8, 1), (slider.Value, slider.NormalizedValue));
    }

    [Fact]
    public void A_list_scrolls_from_its_buttons_springs_back_and_feeds_its_bar()
    {
        var list = Scene.Box<ScrollRect>("list", null, 0, 0, 200, 200);
        list.Content = Scene.Box<Painted>("content", list.Rect, 0, 0, 200, 500).Rect;
        // Hung from its upper left corner, so that a growing Y of AnchoredPosition scrolls down.
        list.Content.AnchorMin = list.Content.AnchorMax = list.Content.Pivot = new(0, 1);
        list.Content.AnchoredPosition = default;
        list.VerticalBar = Scene.Box<Scrollbar>("bar", null, 200, 0, 20, 200);
        list.VerticalBar.Handle = Scene.Box<Painted>("handle", list.VerticalBar.Rect, 0, 0, 20, 0).Rect;
        var button = Scene.Box<Button>("button", list.Content, 0, 350, 200, 100);
        bool clicked = false;
        button.Click.AddListener(() => clicked = true);
        host.Frame();
        // The list counts from 1 at the top, the bar from 0. The bar's size is the visible share,
        // 200 of 500.
        Assert.Equal((1, 0, 0.4f), (list.NormalizedPosition.Y, list.VerticalBar.Value, list.VerticalBar.Size));

        host.Drag(button.Object, new(0, -80), release: false);
        // The content can travel 500 - 200 = 300, so a plain shift by 80 would give about 1.27.
        // The limit of 1.25 demands that the list resists beyond its end.
        Assert.InRange(list.NormalizedPosition.Y, 1.05f, 1.25f);
        Pointer.Release(Pointer.Position);
        host.Run(1);
        // Released, the list springs back to its top, and the press on the button has become a
        // drag, not a click.
        Assert.Equal((1, false), (MathF.Round(list.NormalizedPosition.Y, 3), clicked));

        host.Turn(list.Object, -1);
        // One notch moves 90 of the 300, hence 0.3 on the bar. Nine more would lead to 900 and
        // stop at the lower end.
        Assert.Equal(90, list.Content.AnchoredPosition.Y, 0.1);
        Assert.Equal(0.3f, list.VerticalBar.Value, 0.001f);
        host.Turn(list.Object, -9);
        Assert.Equal(0, list.NormalizedPosition.Y, 0.001f);
        // The bar also works the other way: writing its value scrolls the list back to the top.
        list.VerticalBar.Value = 0;
        Assert.Equal(1, list.NormalizedPosition.Y, 0.001f);

        // A throw runs on and comes to rest.
        host.Drag(button.Object, new(0, 60), frames: 3);
        float released = list.Content.AnchoredPosition.Y;
        host.Run(0.2);
        Assert.True(list.Content.AnchoredPosition.Y > released + 10);
        host.Run(8);
        Assert.Equal(default, list.Velocity);

        // A touch holds it.
        host.Drag(button.Object, new(0, -60), frames: 3);
        // Pressed right after the release, while the throw would still carry the list on.
        Pointer.Press(Pointer.Position);
        host.Frame();
        float held = list.Content.AnchoredPosition.Y;
        host.Run(0.2);
        Assert.Equal(held, list.Content.AnchoredPosition.Y);
    }
}
