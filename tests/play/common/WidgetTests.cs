/*
 * Tries out shared widgets, mostly on one page that the constructor opens anew for each test.
 * Tests act through the host, which must run frames before animations and delayed changes can be
 * seen. Errors logged meanwhile gather in a list that is checked on disposal, so a test can fail
 * there although its own assertions held.
 */
using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Plays with the page of widgets that features share.</summary>
public sealed class WidgetTests : Fresh
{
    const string Page = "gallery/widgets";

    readonly OffscreenHost host;
    readonly SceneObject page;
    readonly List<string> faults = [];

    public WidgetTests()
    {
        // Attached before the page is prepared, so that errors from building it count too.
        Log.Written += (level, text) => { if (level == LogLevel.Error) faults.Add(text); };
        BarePage.Prepare(Page);
        host = new OffscreenHost { IsWatched = false };
        page = BarePage.Open(Page)!;
        host.Run(0.4);
    }

    /// <summary>
    /// The check comes last: a failing assertion would otherwise keep the host and the base class
    /// from being disposed, and errors logged during disposal would be missed.
    /// </summary>
    public override void Dispose()
    {
        host.Dispose();
        base.Dispose();
        Assert.Empty(faults);
    }

    static ContextEntry Entry(ContextMenuButtonType type, string title, Action action) =>
        new(type, ItemEvaluationContext.OwnInventory, true, Color.White, action, title);

    [Fact]
    public void A_context_menu_shows_its_newest_entries_inside_its_area_and_is_gone_before_it_acts()
    {
        // Starts as true, so the final check fails both when the action never ran and when it ran
        // with the menu still open.
        bool wasOpen = true;
        Pointer.Move(new(1270, 715));
        KestroContextMenu.OpenContextMenu(
        [
            .. Enumerable.Range(1, 6).Select(number => Entry(ContextMenuButtonType.Small, $"small {number}", () => { })),
            Entry(ContextMenuButtonType.Wide, "wide", () => { })
        ]);
        host.Run(0.1);
        Assert.All(KestroContextMenu.Instance!.Object.GetAllBelow<LocaText>(), label => Assert.Equal(Color.White, label.Color));
        // Opening again without closing must replace the seven earlier entries, which is why a
        // single button is expected below.
        KestroContextMenu.OpenContextMenu([Entry(ContextMenuButtonType.Large, "wash", () => wasOpen = KestroContextMenu.IsOpen)]);
        host.Run(0.1);
        var menu = KestroContextMenu.Instance!;
        var button = Assert.Single(menu.Object.GetAllBelow<ContextMenuButton>());
        var box = menu.Object.Find("box")!.Rect;
        // Centre plus and minus half the size are two opposite corners; with both inside the area,
        // the whole box is.
        Assert.True(menu.Rect.ContainsScreenPoint(box.ToScreen(box.Rect.Center + box.Size / 2))
            && menu.Rect.ContainsScreenPoint(box.ToScreen(box.Rect.Center - box.Size / 2)));

        host.Click(button.Object.GetBelow<KestroButton>()!.Object);
        Assert.Equal((false, false), (wasOpen, KestroContextMenu.IsOpen));
        // A menu without entries must not count as open, so there is nothing to close.
        KestroContextMenu.OpenContextMenu([]);
        Assert.False(KestroContextMenu.TryClose());
    }

    [Fact]
    public void An_open_tab_pushes_the_others_down_and_the_menu_grows_with_it()
    {
        var menu = page.GetBelow<AccordionMenu>()!;
        var heights = new List<float>();
        menu.OnChangeSize += heights.Add;
        AccordionTab[] tabs = [menu.GetTab(0), menu.GetTab(1), menu.GetTab(2)];
        float closed = tabs[1].Rect.Size.Y;

        menu.SetAccordionState(AccordionState.FirstOpen);
        float open = tabs[0].Rect.Size.Y;
        // An open tab is 200 taller than a closed one. Were a closed one 50 high, the open one
        // would be 250, the third tab would sit at -300 and the menu would be 350 high.
        Assert.Equal((200f, -open - closed, open + 2 * closed), (open - closed, tabs[2].Rect.AnchoredPosition.Y, menu.Rect.Size.Y));
        // The first click closes the first tab and the second opens the next one, so the menu's
        // height ends where it was. It must also equal the last height reported through
        // OnChangeSize.
        host.Click(tabs[0].Object.GetBelow<KestroButton>()!.Object);
        host.Click(tabs[1].Object.GetBelow<KestroButton>()!.Object);
        host.Run(0.5);
        Assert.Equal((-closed, -closed - open, heights[^1]), (tabs[1].Rect.AnchoredPosition.Y, tabs[2].Rect.AnchoredPosition.Y, menu.Rect.Size.Y));

        // The removed tab is the open one: the third moves up into its place and two closed
        // heights remain.
        Assert.Same(tabs[1], menu.RemoveTab(tabs[1]));
        Assert.Equal((-closed, 2 * closed), (tabs[2].Rect.AnchoredPosition.Y, menu.Rect.Size.Y));
    }

    [Fact]
    public void Rewards_stand_in_centred_rows_and_old_ones_are_hidden()
    {
        var grid = page.GetBelow<RewardGrid>()!;
        grid.CellSize = new(200, 180);
        grid.Spacing = new(20, 20);
        grid.ShowRewards([.. Enumerable.Repeat(new Reward(RewardType.Wood, 1500), 5)]);
        // Neighbours are 220 apart, a cell of 200 and a gap of 20. Three fill the first row around
        // 0, and the remaining two are centred at -110 and 110.
        Assert.Equal([-220, 0, 220, -110, 110], Shown().Select(entry => entry.Rect.AnchoredPosition.X));
        // The second row lies 200 below the first, a cell height of 180 plus a gap of 20.
        Assert.Equal(-grid.TopBottomPadding.X - 200, grid.RewardEntries[4].Rect.AnchoredPosition.Y);
        grid.ShowRewards([new(RewardType.Mushrooms, 3)]);
        Assert.Equal((0f, "3"), (Assert.Single(Shown()).Rect.AnchoredPosition.X, grid.RewardEntries[0].AmountText.PlainText.Trim()));
        grid.ShowRewards([]);
        Assert.Empty(Shown());

        // Entries that are no longer needed stay in the list and are switched off, so what is on
        // show has to be told by Active.
        IEnumerable<RewardEntry> Shown() => grid.RewardEntries.Where(entry => entry.Object.Active);
    }

    [Fact]
    public void Flying_pictures_arrive_once_and_those_of_a_hidden_screen_come_back()
    {
        int arrived = 0;
        var goal = page.Find("goal")!.Rect;
        var first = FlyingImageManager.Create(goal.Position, 3, 140, () => arrived++)!;
        host.Until(() => arrived > 0, what: "the flight");
        Assert.False(first.Object.Active);
        // The picture that has landed is used again for the next flight, so both flights concern
        // the same object.
        Assert.Same(first, FlyingImageManager.Create(goal.Position, 0.01f, 140, () => arrived++));

        var screen = new SceneObject("screen", page.Rect);
        // Moves the picture under a screen that is switched off in mid-flight. The count must stay
        // at 1, so the second flight never reports its arrival, and the picture stays hidden when
        // the screen returns.
        first.Rect.SetParent(screen.Rect);
        screen.Active = false;
        host.Run(0.2);
        screen.Active = true;
        host.Run(1);
        Assert.Equal((1, false), (arrived, first.Object.Active));
    }

    [Fact]
    public void Signs_wiggle_by_turns_and_a_newcomer_waits_for_the_next_round()
    {
        // The page's own signs would take turns in the round and spoil the timing below.
        foreach (var old in page.GetAllBelow<NumberedNotificationHint>()) old.Object.Active = false;
        Sign(0);
        host.Run(1);
        double joined = Time.Now;
        var icon = Sign(7);
        host.Until(() => icon.LocalAngles.Z != 0, what: "the newcomer's turn");
        // A round takes two turns of pi seconds and a rest of 1.5; it began a second earlier, and the second turn is his.
        Assert.Equal(3 * Math.PI + 1.5 - 1, Time.Now - joined, tolerance: 0.1);

        RectTransform Sign(int order)
        {
            var hint = Templates.Open("parts/NumberHint", page.Rect)!.Get<NumberedNotificationHint>()!;
            hint.WiggleOrder = order;
            return hint.Object.Find("notificationIcon")!.Rect;
        }
    }

    [Fact]
    public void A_phone_is_told_once_that_something_can_be_swiped()
    {
        Device.IsPhone = true;
        ScreenManager.Mode = ScreenManagerMode.Portrait;
        Assert.True(Shows("Quests"));
        host.Run(6);
        // The same id in other letters counts as already told, so case must not matter.
        Assert.False(Shows("QUESTS"));
        Assert.True(Shows("other"));
        ScreenManager.Mode = ScreenManagerMode.Landscape;
        Assert.False(Shows("third"));

        bool Shows(string id)
        {
            // Built while inactive, so that the id is set before the indicator first runs. Whether
            // the object is still active a frame later tells whether the hint is shown.
            var hint = new SceneObject("hint", page.Rect) { Active = false };
            hint.Add<CanvasGroup>();
            hint.Add<SwipeIndicator>().UniqueId = id;
            hint.Active = true;
            host.Frame();
            return hint.Active;
        }
    }

    [Theory]
    [InlineData(0, -1200, true)]
    [InlineData(-2650, -1450, false)]
    public void A_row_without_end_jumps_by_a_third_near_its_ends(float start, float end, bool left)
    {
        // A jump is a third of the content, 1200: from 0 to -1200, and from -2650 to -1450. The
        // flag is true for the jump towards smaller positions.
        var (row, jumps) = EndlessRow(start);
        host.Frame();
        Assert.Equal((end, left), (row.Position.X, Assert.Single(jumps)));
    }

    [Fact]
    public void A_row_without_end_shows_none_while_it_travels()
    {
        var (row, jumps) = EndlessRow(-300);
        // The goal of 500 lies past the beginning of the row, so it can only be reached by a jump,
        // as 500 - 1200 = -700.
        row.AutoScroll(500);
        host.Until(() =>
        {
            // Checked whenever the condition is asked. Beyond 0 or 1000 - 3600 = -2600 the view
            // would reach past the content.
            Assert.InRange(row.Position.X, -2600, 0);
            return MathF.Abs(row.Position.X - (500 - 1200)) <= 1;
        }, what: "the same element a third further");
        Assert.Single(jumps);
    }

    /// <summary>The view is 1000 wide, its content three times 1200.</summary>
    (InfiniteScroller Row, List<bool> Jumps) EndlessRow(float position)
    {
        var row = new SceneObject("row", page.Rect).Add<InfiniteScroller>();
        row.Content = new SceneObject("content", row.Rect).Rect;
        row.Content.AnchorMin = row.Content.AnchorMax = row.Content.Pivot = new(0, 0.5f);
        row.Rect.SetSize(new Vector2(1000, 100));
        row.Content.SetSize(new Vector2(3600, 100));
        var jumps = new List<bool>();
        // Hooked up before the position is set, so that no jump is missed.
        row.OnWrap = jumps.Add;
        row.Position = new(position, 0);
        return (row, jumps);
    }
}
