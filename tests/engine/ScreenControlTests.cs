/*
 * Checks the ready-made controls by using them as a player would. Most tests build a screen from
 * markup with Show, fetch components by name with Find, and drive host, which plays the pointer
 * and the keys and advances time in steps of host.Step; a few build objects straight below
 * Main.Root. Where a result needs a frame, host runs one before the check. Expected numbers follow
 * from the sizes in the markup or in the case.
 */
using System.Numerics;
using KestroGames.Core.UI;

namespace KestroGames.Engine.Tests;

public class ScreenControlTests : ScreenFixture
{
    [Fact]
    public void A_confirmation_button_asks_first_and_a_held_one_repeats_faster_and_faster()
    {
        Show("""<Column><Button name="sure" text="sell" isConfirmationButton="true"/><KestroHoldButton name="hold" role="normal" size="300 90"/></Column>""");
        int clicks = 0;
        var sure = Find<KestroButton>("sure");
        sure.Click.AddListener(() => clicks++);
        host.Click("sure");
        Assert.Equal((0, "button_confirm", KestroButton.RedColor), (clicks, sure.Text!.Text, sure.Text.Color));
        // Setting the label anew while the question stands must not lose the old one, which the
        // second click brings back.
        sure.Text.Localize();
        host.Click("sure");
        Assert.Equal((1, "sell"), (clicks, sure.Text.Text));

        var hold = Find<KestroHoldButton>("hold");
        var times = new List<double>();
        hold.Click.AddListener(() => times.Add(Time.Real));
        host.Click("hold");
        Assert.Single(times);
        times.Clear();
        host.Step = 0.01;
        double pressed = Time.Real;
        Pointer.Press(hold.Rect.ToScreen(default));
        host.Run(3);
        Pointer.Release(Pointer.Position);
        host.Frame();
        // Held for 3 seconds, the button clicks after gaps of 1, 1 and 0.9 seconds. The release
        // adds no fourth click.
        Assert.Equal([1, 2, 2.9], times.Select(t => Math.Round(t - pressed, 1)));

        // The machine slept, the button still down.
        Pointer.Press(Pointer.Position);
        host.Frame();
        host.Step = 3600;
        host.Frame();
        host.Step = 0.01;
        Pointer.Release(Pointer.Position);
        host.Frame();
        // The hour passes in a single frame, yet press, hour and release add one click to the
        // three, not one per interval missed.
        Assert.Equal(4, times.Count);
        hold.Interactable = false;
        host.Click("hold");
        Assert.Equal(4, times.Count);
    }

    [Fact]
    public void A_list_of_thousands_fills_only_what_is_seen()
    {
        Show("""
            <KestroScrollList name="list" size="600 400">
              <Image name="listItemTemplate" class="KestroListItem KestroButton" button="listItemTemplate" size="600 100"/>
            </KestroScrollList>
            """);
        var list = Find<KestroScrollList>("list");
        var filled = new List<int>();
        int announced = 0;
        list.UpdateItemAction = (index, _, _) => filled.Add(index);
        list.OnItemSelected.AddListener(() => announced++);
        // Asked before there is any data, so the jump has to wait; ten rows do not meet it either.
        list.ScrollToIndex(5000);
        list.Data = new object[10];
        list.RenderNullEntries = true;
        host.Frame();
        // Four rows of 100 fill the view of 400; rows 4 to 6 are filled in advance.
        Assert.Equal(Enumerable.Range(0, 7), filled);
        Assert.Equal(9, list.Content.Children.Count(c => c.Object.Get<KestroListItem>()!.ParentList == list));

        filled.Clear();
        host.Turn(list.Object, -1);
        // One notch moves the content by one row. Rows 1 to 4 were filled already, so nothing is
        // asked for.
        Assert.Equal((100, 0), (MathF.Round(list.Content.AnchoredPosition.Y), filled.Count));
        host.Turn(list.Object, -2);
        Assert.Equal([7, 8, 9], filled.Order());

        // The jump waited until the list was long enough; the row stands in the middle.
        list.Data = new object[10000];
        host.Frame();
        host.Frame();
        // Row 5000 starts at 500000, its middle is 50 further, and half the view is 200: 499850.
        Assert.Equal(5000 * 100 + 50 - 200, list.Content.AnchoredPosition.Y, 1f);
        host.Click(list.GetItemInstance(5001)!.Object);
        Assert.Equal((5001, 1, true), (list.SelectedIndex, announced, list.VerticalBar!.Object.Active));

        list.SelectedIndex = 0;
        list.SelectPrevious();
        list.ScrollToSelection();
        host.Frame();
        // Setting index 0 raised announced to 2. SelectPrevious finds no earlier row and stays
        // silent, and the top of row 0 puts the content at 0.
        Assert.Equal((0, 0, 2), (list.SelectedIndex, list.Content.AnchoredPosition.Y, announced));
    }

    [Fact]
    public void An_entry_that_cannot_be_shown_leaves_a_gap_and_no_more()
    {
        ExpectsExceptions = true;
        Show("""
            <KestroScrollList name="list" size="600 400">
              <Image name="listItemTemplate" class="KestroListItem" size="600 100"/>
            </KestroScrollList>
            """);
        var list = Find<KestroScrollList>("list");
        list.UpdateItemAction = (_, _, entry) => _ = (string)entry!;
        list.Data = ["first", 2, "third"];
        host.Frame();
        // The cast throws for entry 1, the number 2. The other rows keep the index of their entry,
        // so 2 does not move up.
        Assert.Equal([0, 2], list.Content.Object.GetAllBelow<KestroListItem>().Select(row => row.Index));
    }

    [Fact]
    public void Rows_of_different_heights_are_found_and_shown_whole()
    {
        Show("""
            <KestroScrollList name="list" size="600 400">
              <Image name="listItemTemplate" class="KestroListItem" size="600 100"/>
            </KestroScrollList>
            """);
        var list = Find<KestroScrollList>("list");
        // Every tenth row is a header of 200.
        float Y(int i) => i * 100 + (i + 9) / 10 * 100;
        list.UpdateItemAction = (_, _, _) => { };
        // The integer division counts the headers above row i: (50 + 9) / 10 = 5, namely rows 0,
        // 10, 20, 30 and 40, so Y(50) = 5500.
        list.GetY = Y;
        list.GetCount = () => 100;
        list.GetData = i => i;
        list.GetListHeight = () => Y(100);
        list.SelectIndexSilently(50);
        list.ScrollToSelection();
        // Row 50 is itself a header, from 5500 to 5700. ScrollToSelection stops where its lower
        // edge just shows, 5700 - 400 = 5300, and does not centre it as ScrollToIndex does.
        Assert.Equal(Y(51) - 400, list.Content.AnchoredPosition.Y, 0.5f);
        Assert.Equal(-Y(50), list.GetItemInstance(50)!.Rect.AnchoredPosition.Y);

        // A list that just fits has nowhere to jump to.
        list.GetCount = () => 2;
        list.GetListHeight = () => 400;
        // Row 1 starts at 200, but 400 of rows in a view of 400 leave no room to scroll, so the
        // content stays at 0.
        list.ScrollToIndex(1);
        list.ForceUpdateList();
        host.Frame();
        Assert.Equal(0, list.Content.AnchoredPosition.Y, 0.01f);
    }

    [Fact]
    public void Tool_tips_open_under_the_pointer_and_stay_inside_their_frame()
    {
        // The frame fills the screen above both slots, so it must let the pointer through; the
        // tips become its children.
        Show("""
            <Group anchor="fill">
              <Image name="left" picture="panel/slot" size="100" anchor="left" class="ToolTip"
                     toolTipTextID="A text that is wider than the slot it belongs to"/>
              <Button name="right" text="x" anchor="right" interactable="false" class="ToolTip" ToolTip.type="Header"
                      headerTextID="Head" toolTipTextID="Body" disableWithButton="true"/>
              <Group name="frame" class="ToolTipManager CanvasGroup" CanvasGroup.blocksPointer="false" screenToolTipCanvas="frame" anchor="fill"/>
              <ToolTipPool/>
            </Group>
            """);
        var frame = Main.Root.Find("frame")!.Rect;
        host.Hover(Main.Root.Find("left")!);
        host.Run(0.5);
        var view = Assert.IsType<ToolTipPlain>(frame.Children.Single().Object.Get<AToolTipView>());
        // The slot lies at the screen's left edge and the text is wider than it, so the tip has to
        // stop at x = 0 and not run out of view.
        Assert.Equal((1, 0), (view.Text.RenderAlpha, MathF.Round(view.Rect.ToScreen(new(view.Rect.Rect.X, 0)).X)));
        Assert.True(view.Text.Fits);

        host.Hover(Main.Root.Find("right")!);
        // The left tip has closed, and disableWithButton holds back the right one while its button
        // is not interactable.
        Assert.Empty(frame.Children);
        Find<Button>("right").Interactable = true;
        host.Hover(Main.Root.Find("left")!);
        host.Hover(Main.Root.Find("right")!);
        Assert.IsType<ToolTipHeader>(frame.Children.Single().Object.Get<AToolTipView>());
        ToolTip.CloseAll();
        Assert.Empty(frame.Children);
    }

    [Fact]
    public void What_a_click_uncovers_is_explained_once_the_pointer_moves()
    {
        Show("""
            <Group anchor="fill">
              <Image picture="panel/slot" size="100" class="ToolTip" toolTipTextID="Uncovered"/>
              <Button name="cover" text="x" size="100"/>
              <Group name="frame" class="ToolTipManager CanvasGroup" CanvasGroup.blocksPointer="false" screenToolTipCanvas="frame" anchor="fill"/>
              <ToolTipPool/>
            </Group>
            """);
        var cover = Find<Button>("cover");
        cover.Click.AddListener(() => cover.Object.Active = false);
        host.Click("cover");
        host.Frame();
        // The picture now lies under the resting pointer, but a tip waits for a movement; one unit
        // each way is enough.
        Assert.Empty(ToolTip.VisibleTooltips);
        Pointer.Move(Pointer.Position + Vector2.One);
        host.Frame();
        Assert.Single(ToolTip.VisibleTooltips);
    }

    [Fact]
    public void Goods_are_dragged_to_a_new_place_or_slide_back()
    {
        Show("""
            <Group anchor="fill">
              <Group name="grid" class="GridControlDropZone" cellSize="200" size="700 200">
                <Image name="a" picture="panel/slot" class="Draggable CanvasGroup" canvasGroup="a"/>
                <Image name="b" picture="panel/slot" class="Draggable CanvasGroup" canvasGroup="b"/>
                <Image name="c" picture="panel/slot" class="Draggable CanvasGroup" canvasGroup="c"/>
              </Group>
            </Group>
            """);
        var grid = Find<GridControlDropZone>("grid");
        grid.ForceUpdate();
        var outcomes = new List<bool>();
        Draggable.Dropped += (_, placed) => outcomes.Add(placed);

        host.Drag(Main.Root.Find("a")!, new(230, 0), release: false);
        host.Run(0.4);
        Pointer.Release(Pointer.Position);
        host.Run(1);
        // Carried from 100 to 330, beyond the middle cell's centre at 300, a ends up last.
        Assert.Equal(["b", "c", "a"], grid.RectChildren.Select(c => c.Object.Name));
        Assert.Equal([100, 300, 500], grid.RectChildren.Select(c => MathF.Round(c.AnchoredPosition.X)));

        grid.AllowDrop = false;
        host.Drag(Main.Root.Find("c")!, new(0, 250));
        host.Run(0.5);
        // Off the grid's height of 200 and with AllowDrop false, c is refused: Dropped still
        // fires, with false, and the order holds.
        Assert.Equal([true, false], outcomes);
        Assert.Equal(["b", "c", "a"], grid.Rect.Children.Select(c => c.Object.Name));
    }

    /// <summary>
    /// Hiding puts the piece back in its first place; disabling leaves it where it was carried,
    /// from 100 to 210 in the second cell.
    /// </summary>
    [Theory]
    [InlineData(true, "a b c")]
    [InlineData(false, "b a c")]
    public void What_is_hidden_or_held_back_while_it_is_carried_is_put_down(bool isHidden, string order)
    {
        Show("""
            <Group name="grid" class="GridControlDropZone" cellSize="200" size="700 200">
              <Image name="a" picture="panel/slot" class="Draggable CanvasGroup" canvasGroup="a"/>
              <Image name="b" picture="panel/slot" hitTarget="true"/><Image name="c" picture="panel/slot" hitTarget="true"/>
            </Group>
            """);
        var grid = Find<GridControlDropZone>("grid");
        grid.ForceUpdate();
        var carried = Find<Draggable>("a");
        int ends = 0;
        Draggable.Dropped += (_, _) => ends++;
        host.Drag(carried.Object, new(110, 0), release: false);
        host.Run(0.4);
        if (isHidden) carried.Object.Active = false;
        else carried.Enabled = false;
        // The drag ends at once, before the pointer is released, and the object blocks the pointer
        // again. The later release must not count as a second drop.
        Assert.Equal((1, true), (ends, carried.Get<CanvasGroup>()!.BlocksPointer));
        carried.Object.Active = true;
        Pointer.Release(Pointer.Position);
        host.Run(1);
        Assert.Equal(1, ends);
        Assert.Equal(order.Split(' '), grid.Rect.Children.Select(c => c.Object.Name));
    }

    [Theory]
    [InlineData("top")]
    [InlineData("bottom")]
    public void A_drop_down_takes_only_the_entries_it_shows_all_within_reach_and_closes_when_one_is_chosen(string edge)
    {
        Show($"""<DropDown name="menu" anchor="{edge}"/>""");
        var menu = Find<DropDownMenu>("menu");
        int chosen = -1;
        menu.SetupEntries([("a", ""), ("b", ""), ("c", "")], i => chosen = i, 2);
        menu.SetupEntries([("d", ""), ("e", "")], i => chosen = i, 0);
        // Index 2 was valid for the three old entries but not for the two new ones, so nothing is
        // chosen and no callback runs.
        menu.OnSelectionChanged(2, changeSilent: false);
        Assert.Equal((-1, 0), (chosen, menu.SelectedIndex));

        var header = menu.Object.GetBelow<KestroButton>()!.Object;
        host.Click(header);
        host.Click(Main.Root.GetAllBelow<DropDownMenuEntry>().Last().Object);
        Assert.Equal((1, "e"), (chosen, Find<KestroText>("currentSelectedEntry").Text));
        Assert.Empty(Main.Root.GetAllBelow<DropDownMenuEntry>());

        // Also when whoever hears of the choice closes it.
        menu.SetupEntries([("d", ""), ("e", "")], _ => menu.ForceClose(), 1);
        // The callback closes the menu in the middle of the choice; the index must still go from 1
        // to 0.
        host.Click(header);
        host.Click(Main.Root.GetAllBelow<DropDownMenuEntry>().First().Object);
        Assert.Equal(0, menu.SelectedIndex);
        Assert.Empty(Main.Root.GetAllBelow<DropDownMenuEntry>());
    }

    [Fact]
    public void Tab_leads_from_field_to_field()
    {
        Show("""
            <Column><InputField name="first"/><InputField name="locked" readOnly="true"/>
              <InputField name="second"/><InputField name="hidden" active="false"/></Column>
            """);
        Find<KestroInputField>("first").Focus();
        // The locked and the hidden field are passed over, and after the last comes the first
        // again.
        foreach (string next in new[] { "second", "first" })
        {
            host.Press(Key.Tab);
            Assert.Same(Find<KestroInputField>(next), KestroInputField.ActiveInputField);
        }
        host.Type("Ed");
        Assert.Equal("Ed", Find<KestroInputField>("first").Text);
    }

    /// <summary>
    /// With blanks false one is still let through and the later ones are dropped. In the third case
    /// the leading blank and the signs go, and E, d, b fill the three places.
    /// </summary>
    [Theory]
    [InlineData("Sir Ed the 2nd", 20, true, "Sir Ed the 2nd")]
    [InlineData("Sir Ed the 2nd", 20, false, "Sir Edthe2nd")]
    [InlineData(" -Ed!<b>", 3, true, "Edb")]
    [InlineData("Bertram", 4, true, "Bert")]
    public void Names_take_letters_digits_and_blanks_inside(string typed, int length, bool blanks, string name)
    {
        var validator = new NameValidator();
        validator.Init(length, blanks);
        string text = "";
        int position = 0;
        foreach (char c in typed) validator.Validate(ref text, ref position, c);
        Assert.Equal(name, text);
    }

    [Fact]
    public void Figures_act_in_beats_as_long_as_their_slowest_step()
    {
        Show("""
            <Group name="stage" class="AnimationController">
              <Group name="animationViews" class="AnimatorView"/><Group name="animationViews" class="AnimatorView"/>
            </Group>
            """);
        var controller = Find<AnimationController>("stage");
        var views = controller.Object.GetAllBelow<AnimatorView>().ToArray();
        var seen = new List<string>();
        // The first beat is the delay beside the hiding, the second the move beside the action.
        // View 1 hides early but waits out the other's delay of one second, and still acts though
        // its object is inactive.
        views[0].Queue.AddAnimation(new DelayAnimation(1));
        views[0].AddMoveAnimation(new(3, 0, 0), 5000);
        views[1].AddHideAnimation();
        views[1].Queue.AddAnimation(new WaitAnimation(() => seen.Add("second beat")));
        controller.AllAnimationsEnded += () => seen.Add("ended");
        host.Run(0.9);
        Assert.False(views[1].Object.Active);
        Assert.Empty(seen);
        host.Until(() => seen.Contains("ended"), seconds: 2);
        Assert.Equal(["second beat", "ended"], seen);
        Assert.Equal(3, views[0].Rect.Position.X);
    }

    /// <summary>
    /// Cells of 100 with gaps of 10 need 3 * 100 + 2 * 10 = 320 for three columns, so 319.9 gives
    /// two, and five cells then take three rows.
    /// </summary>
    [Theory]
    [InlineData(190, 1, 5, "50 50 50 50 50")]
    [InlineData(320, 3, 2, "50 160 270 50 160")]
    [InlineData(319.9f, 2, 3, "50 160 50 160 50")]
    public void A_grid_has_as_many_columns_as_fit(float width, int columns, int rows, string places)
    {
        var grid = new SceneObject("grid", Main.Root.Rect).Add<GridControl>();
        grid.Rect.SetSize(0, width);
        grid.Spacing = new(10);
        for (int i = 0; i < 5; i++) _ = new SceneObject("", grid.Rect);
        grid.PositionAll();
        Assert.Equal((columns, rows), grid.ActualCellCount);
        Assert.Equal(rows * 110 - 10, grid.Rect.Size.Y);
        Assert.Equal(places, string.Join(' ', grid.RectChildren.Select(c => c.AnchoredPosition.X)));
        grid.PositionAll(skipIndex: 0);
        // Leaving place 0 free shifts the children by one, so the fifth stands at place 5, not 4.
        Assert.Equal(grid.GetPosition(5), grid.RectChildren[4].AnchoredPosition);
    }

    /// <summary>
    /// Nine ticks divide ten parts, without one at either end. 70 of 200 is 3.5 tenths, which
    /// lights 3; the exact value 4 of 10 lights 4.
    /// </summary>
    [Theory]
    [InlineData(KestroSliderType.ExactValue, 10, 4, 9, 4)]
    [InlineData(KestroSliderType.TenRange, 200, 70, 9, 3)]
    [InlineData(KestroSliderType.None, 10, 4, 0, 0)]
    public void Ticks_light_up_to_the_value(KestroSliderType type, double max, double value, int ticks, int lit)
    {
        Show("""<Slider name="slider"/>""");
        var slider = Find<KestroSlider>("slider");
        slider.Type = type;
        slider.Max = max;
        slider.Value = value;
        slider.UpdateTicks();
        host.Frame();
        var shown = slider.Object.GetAllBelow<Image>().Where(i => i.Picture.StartsWith("panel/slider/tick", StringComparison.Ordinal)).ToArray();
        Assert.Equal((ticks, lit), (shown.Length, shown.Count(i => i.Picture.EndsWith("lit", StringComparison.Ordinal))));
    }

    [Fact]
    public void Frames_play_wait_and_end_as_told()
    {
        // Inactive until all is set, since activating it starts the first wait even though play is
        // false.
        var animation = new SceneObject("eyes", Main.Root.Rect) { Active = false }.Add<SpriteFrameAnimation>();
        var image = animation.Object.Add<Image>();
        int runs = 0;
        animation.OnAnimationEnded.AddListener(() => runs++);
        animation.DelayMinSecs = animation.DelayMaxSecs = 2;
        animation.HideWhileNotPlaying = true;
        animation.LoadAnimation([.. Enumerable.Range(0, 5).Select(i => new Sprite($"{i}", new(10), new(0.5f)))], play: false, setSpeed: 1);
        animation.Object.Active = true;

        host.Run(1.9);
        Assert.False(image.Enabled);
        host.Run(0.4);
        // At 2.3 seconds the wait of 2 is over and the second frame shows. By 3.3 the run has been
        // counted and the image hidden again.
        Assert.Equal(("1", true), (image.Sprite!.Name, image.Enabled));
        host.Run(1);
        Assert.Equal((1, false), (runs, image.Enabled));
        host.Run(2);
        Assert.True(animation.IsPlaying);

        animation.DelayMaxSecs = 0;
        animation.Loop = false;
        // Frame 99 lies past the last of five; the backward run must still come to its end once
        // and, without Loop, stop.
        animation.CurrentAnimationFrame = 99;
        animation.Resume(forward: false);
        host.Run(2);
        Assert.Equal((false, 2), (animation.IsPlaying, runs));

        animation.CurrentAnimationFrame = 4;
        animation.AnimationFrames = animation.AnimationFrames[..2];
        animation.UpdateFrame();
        // Frame 4 no longer exists among two, so the last one is shown, not 4 % 2 = 0.
        Assert.Equal("1", image.Sprite.Name);
    }

    [Theory]
    [InlineData(400, 100)]
    [InlineData(100, 150)]
    [InlineData(150, 60)]
    public void A_backdrop_leaves_no_edge_bare(float width, float height)
    {
        var backdrop = Scene.Box<Backdrop>("backdrop", null, 0, 0, 200, 100);
        var picture = Scene.Box<Painted>("picture", backdrop.Rect, -20, 0, 220, 100).Rect;
        host.Frame();
        backdrop.Rect.SizeDelta = new(width, height);
        host.Frame();
        Assert.True(picture.ToScreen(Vector2.Zero).X <= 0);
        var corner = picture.ToScreen(picture.Size);
        Assert.True(corner.X >= width && corner.Y >= height, $"{corner}");
        // Both sides are the scale: height over 100, and width from the left edge at -20 over 220.
        // A width of 400 needs at least 420 / 220, about 1.91.
        Assert.Equal(corner.Y / 100, (corner.X + 20) / 220, 0.001f);
    }
}
