/*
 * Drives ScreenManager with screens that have no content of their own and checks which callbacks
 * they get and what stays visible. The constructor builds a container and a manager, fills the
 * manager's private fields and replaces ScreenPool.Template, so each screen made is a TestScreen.
 * A test puts an action into TestScreen.Made to set up a type before it first opens, then opens
 * and closes through Open and Dialog. Callbacks add words to Seen, which the tests compare in
 * order and often clear between steps.
 */
using System.Reflection;
using KestroGames.Core.UI;
using KestroGames.Tests;

namespace KestroGames.Engine.Tests;

/// <summary>Screens without pictures that write down what happens to them.</summary>
public class ScreenTests : Fresh
{
    sealed class Arguments : IScreenProperties
    {
        public string Text = "";
    }

    sealed class TestScreen : AScreen<Arguments>
    {
        /// <summary>
        /// Runs once for each object made, not each time it opens: a screen that is used again
        /// keeps the flags and actions it got at first. It is static because the template delegate
        /// makes the screens, out of the test's reach.
        /// </summary>
        public static readonly Dictionary<ScreenType, Action<TestScreen>> Made = [];
        public readonly List<string> Seen = [];
        public ScreenType type;
        public ScreenTransition transition;
        /// <summary>
        /// With waits set, the screen stays in loading until the test itself calls OnLoadedData, so
        /// a test can do other things in between.
        /// </summary>
        public bool waits, refuses, wantsNoPopups;
        public Action<TestScreen>? opensSubscreens, opened, closed;

        public override ScreenType Type => type;
        public override ScreenTransition Transition => transition;
        public override bool CanOpen => !refuses;
        public override bool AllowsShowingQueuedPopups => !wantsNoPopups;
        public override void DoLoadData()
        {
            if (!waits) OnLoadedData();
        }
        public override void OpenSubscreens() => opensSubscreens?.Invoke(this);
        public override void SetKeyMappings() => Seen.Add("keys");
        public override void RegisterEvents() => Seen.Add("events on");
        public override void UnregisterEvents() => Seen.Add("events off");
        public override void OnOpenScreen()
        {
            // Trim drops the blank left by an empty text: "" gives "open", "one" gives "open one".
            Seen.Add($"open {Properties.Text}".Trim());
            opened?.Invoke(this);
        }
        public override void OnCloseScreen()
        {
            Seen.Add("closed");
            closed?.Invoke(this);
        }
        public override void OnRefocusScreen() => Seen.Add("refocus");
        public override void OnUnfocusScreen() => Seen.Add("unfocus");
        public override void OnAfterOpenedScreen() => Seen.Add("after");
        /// <summary>
        /// Lets a test register an action with OnHiding from outside the screen.
        /// </summary>
        public void Undo(Action undo) => OnHiding(undo);
    }

    readonly ScreenManager manager;
    readonly RectTransform container;

    public ScreenTests()
    {
        // The dictionary is static and would otherwise carry one test's setup into the next.
        TestScreen.Made.Clear();
        container = new SceneObject("container", new SceneObject("screens", Main.Root.Rect).Rect).Rect;
        // The width of 2000 is what the subscreen test counts on: two halves lie 1000 apart.
        container.SizeDelta = new(2000, 1000);
        var o = new SceneObject("manager");
        manager = o.Add<ScreenManager>();
        Bind("screenContainer", container);
        Bind("fadeOverBlackCanvas", new SceneObject("black", Main.Root.Rect).Add<CanvasGroup>());
        // The manager joins the tree only after both fields are filled, so nothing it does from
        // then on finds them null.
        o.Rect.SetParent(Main.Root.Rect);
        ScreenPool.Template = (type, parent) =>
        {
            // Made inactive, so that type and flags are set before the screen can do anything. The
            // type comes first because the action from Made gets a screen that already knows it.
            var made = new SceneObject(type.ToString()) { Active = false };
            var screen = made.Add<TestScreen>();
            screen.type = type;
            TestScreen.Made.GetValueOrDefault(type)?.Invoke(screen);
            made.Rect.SetParent(parent, keepWorldPosition: false);
            return made;
        };
        // The fields are found by name: renaming one in ScreenManager makes GetField return null
        // and every test here fail in the constructor.
        void Bind(string field, object value) =>
            typeof(ScreenManager).GetField(field, BindingFlags.Instance | BindingFlags.NonPublic)!.SetValue(manager, value);
    }

    TestScreen Open(ScreenType type, ScreenPosition at = ScreenPosition.Default) => (TestScreen)manager.OpenScreen(type, new Arguments(), position: at)!;

    /// <summary>
    /// Null means that the dialog was queued and not opened, as with PopupType.Queueable on a
    /// screen that wants no popups.
    /// </summary>
    TestScreen? Dialog(ScreenType type, PopupType popup = PopupType.UserTriggered, string text = "") =>
        (TestScreen?)manager.OpenOrQueueDialog(type, new Arguments { Text = text }, popup);

    static void Frames(int count)
    {
        // A frame is 0.04 seconds, so 13 frames make 0.52 seconds and 14 make 0.56.
        for (int i = 0; i < count; i++) Main.Frame(0.04);
    }

    [Fact]
    public void A_screen_opens_in_order_and_is_used_again()
    {
        var town = Open(ScreenType.Town);
        Assert.Equal(["keys", "open", "events on", "after"], town.Seen);
        Assert.True(town.Visible);
        town.Seen.Clear();

        var tavern = Open(ScreenType.Tavern);
        Assert.Equal(["unfocus", "events off", "closed"], town.Seen);
        Assert.False(town.Visible);
        Assert.Same(tavern, manager.CurrentScreen);
        // Three openings leave two children in the container, since Town comes back as the same
        // object.
        Assert.Same(town, Open(ScreenType.Town));
        Assert.Equal(2, container.Children.Count);
    }

    [Fact]
    public void A_screen_that_is_thrown_away_while_it_is_seen_hears_of_nothing_more()
    {
        int undone = 0;
        // The outer action runs when Town is made, the inner one when it opens; only then is the
        // undo registered.
        TestScreen.Made[ScreenType.Town] = s => s.opened = town => town.Undo(() => undone++);
        var town = Open(ScreenType.Town);
        ScreenManager.ScreenPool.RemoveScreen(town);
        Frames(1);
        // The undo must have run exactly once, and "events off" must be the last entry, with no
        // callback after it.
        Assert.Equal((1, "events off"), (undone, town.Seen[^1]));
    }

    [Fact]
    public void Who_leaves_while_a_screen_waits_for_data_never_sees_it()
    {
        TestScreen.Made[ScreenType.Mail] = s => s.waits = true;
        var town = Open(ScreenType.Town);
        var mail = Open(ScreenType.Mail);
        // The old screen stays visible until the new one has its data.
        Assert.True(town.Visible);
        var tavern = Open(ScreenType.Tavern);
        Assert.False(town.Visible);
        // The data comes late, after Tavern has taken over, and must not bring Mail up.
        mail.OnLoadedData();
        Assert.False(mail.Visible);
        Assert.Same(tavern, manager.CurrentScreen);

        // The same for a dialog: closed before its data arrives, it must stay hidden and must not
        // leave the manager in its opening state.
        var dialog = Dialog(ScreenType.Mail)!;
        manager.CloseCurrentDialog(true, false);
        dialog.OnLoadedData();
        Assert.False(dialog.Visible);
        Assert.Null(manager.CurrentDialog);
        Assert.False(manager.IsOpening);
    }

    [Fact]
    public void A_dialog_covers_its_screen_and_gives_the_focus_back()
    {
        var town = Open(ScreenType.Town);
        var first = Dialog(ScreenType.Dialog)!;
        Assert.True(first.Rect.SiblingIndex > town.Rect.SiblingIndex);
        town.Seen.Clear();
        var second = Dialog(ScreenType.Barkeeper)!;
        Assert.False(first.Visible);
        Assert.True(second.Visible);
        manager.CloseCurrentDialog(true, false);
        // Replacing one dialog by another and then closing it gives the town a single unfocus,
        // then keys and refocus. A refocus between the two dialogs would show up as extra entries.
        Assert.Equal(["unfocus", "keys", "refocus"], town.Seen);

        Dialog(ScreenType.Dialog);
        // A new screen closes a dialog the player opened, but an automatic one stays current and
        // the new screen is placed beneath it.
        Open(ScreenType.Tavern);
        Assert.Null(manager.CurrentDialog);
        var reward = Dialog(ScreenType.Reward, PopupType.Automatic);
        var arena = Open(ScreenType.Arena);
        Assert.Same(reward, manager.CurrentDialog);
        Assert.True(arena.Rect.SiblingIndex < reward!.Rect.SiblingIndex);
    }

    /// <summary>A screen, another dialog, or the same one again with other content.</summary>
    [Theory]
    [InlineData(ScreenType.Tavern, false)]
    [InlineData(ScreenType.Town, false)]
    [InlineData(ScreenType.Barkeeper, true)]
    [InlineData(ScreenType.Dialog, true)]
    public void What_a_dialog_opens_as_it_closes_stays(ScreenType next, bool isDialog)
    {
        Open(ScreenType.Town);
        var dialog = Dialog(ScreenType.Dialog)!;
        // This runs inside OnCloseScreen, so the next screen or dialog opens while the manager is
        // still closing this one. The check for a single "closed" fails if that opening closes the
        // dialog a second time.
        dialog.closed = d =>
        {
            Assert.Single(d.Seen, "closed");
            if (!isDialog) Open(next);
            else Dialog(next, text: "next");
        };
        manager.CloseCurrentDialog(true, false);
        Assert.Single(dialog.Seen, "closed");
        // For Tavern no dialog is left and Tavern is the screen; for Barkeeper the dialog is
        // Barkeeper and the screen is still Town.
        Assert.Equal(isDialog ? next : ScreenType.None, manager.CurrentDialogType);
        Assert.Equal(isDialog ? ScreenType.Town : next, manager.CurrentScreenType);
        Assert.True((isDialog ? manager.CurrentDialog : manager.CurrentScreen)!.Visible);

        // Likewise when a screen that opens closes it.
        if (isDialog) return;
        dialog = Dialog(ScreenType.Dialog)!;
        // The earlier "closed" has to go, or the checks for a single one would count two.
        dialog.Seen.Clear();
        Open(ScreenType.Arena);
        Assert.Single(dialog.Seen, "closed");
        // Arena wins over the screen that the closing dialog asks for, and nothing else in the
        // container stays active.
        Assert.Equal(ScreenType.Arena, manager.CurrentScreenType);
        Assert.Single(container.Children, c => c.Object.Active);
    }

    [Fact]
    public void Queued_popups_come_one_by_one_when_the_screen_allows_it()
    {
        TestScreen.Made[ScreenType.Town] = s => s.wantsNoPopups = true;
        TestScreen.Made[ScreenType.FeatureUnlock] = s => s.refuses = true;
        Open(ScreenType.Town);
        // Town allows no queued popups, so all three wait and Dialog returns null for each.
        foreach (var (type, text) in new[] { (ScreenType.Achievement, "one"), (ScreenType.FeatureUnlock, "refuses"), (ScreenType.Achievement, "two") })
            Assert.Null(Dialog(type, PopupType.Queueable, text));
        Assert.Null(manager.CurrentDialog);

        // Passing true opens a popup although Town still wants none.
        Assert.True(manager.TryOpenNextPopup(true));
        var shown = (TestScreen)manager.CurrentDialog!;
        Assert.Equal("one", shown.Properties.Text);

        // The player opens something over it: it comes back.
        Dialog(ScreenType.Dialog);
        // The covered popup still counts as queued: "one", "refuses" and "two" make three.
        Assert.Equal(3, manager.PopupQueue.Count);
        manager.CloseCurrentDialog(true, false);
        // Closing the player's dialog brings nothing back on Town; only Tavern, which allows
        // popups, shows "one" again.
        Assert.Null(manager.CurrentDialog);
        Open(ScreenType.Tavern);
        Assert.Equal("one", shown.Properties.Text);
        Assert.True(shown.Visible);

        // The next in line is the one whose CanOpen is false. It is passed over, so "two" appears,
        // and it must not remain in the queue either.
        manager.CloseCurrentDialog(true, false);
        Assert.Equal("two", ((TestScreen)manager.CurrentDialog!).Properties.Text);
        manager.CloseCurrentDialog(true, false);
        Assert.Empty(manager.PopupQueue);
        Assert.Null(manager.CurrentDialog);
    }

    [Theory]
    [InlineData(ScreenTransition.Crossfade, 13)]
    [InlineData(ScreenTransition.FadeOverBlack, 14)]
    public void A_transition_keeps_only_the_picture_of_the_old_screen(ScreenTransition transition, int frames)
    {
        // The transition is taken from the screen that opens, not from the one that leaves.
        TestScreen.Made[ScreenType.Underworld] = s => s.transition = transition;
        var fortress = Open(ScreenType.Fortress);
        var underworld = Open(ScreenType.Underworld);
        // During the transition the old screen already counts as closed, but its object stays
        // active so that it can still be drawn, while the new one starts at alpha 0.
        Assert.False(fortress.Visible);
        Assert.True(fortress.Object.Active);
        Assert.Equal(0, underworld.Get<CanvasGroup>()!.Alpha);
        Assert.Single(fortress.Seen, "closed");

        Frames(frames);
        Assert.False(fortress.Object.Active);
        Assert.Equal(1, underworld.Get<CanvasGroup>()!.Alpha);
        Assert.Equal(ScreenTransition.None, manager.Transition.Current);
        // The end of the transition switches the object off without a second "closed".
        Assert.Single(fortress.Seen, "closed");

        // A third screen ends a running transition.
        Open(ScreenType.Fortress);
        underworld = Open(ScreenType.Underworld);
        // Three frames are 0.12 seconds, well inside the transition, so Town interrupts it and
        // both of its screens must be switched off.
        Frames(3);
        Open(ScreenType.Town);
        Assert.All(new[] { fortress, underworld }, s => Assert.False(s.Object.Active));
    }

    [Fact]
    public void Subscreens_show_with_their_parent()
    {
        // The member list waits for data, which shows that one subscreen can be visible while its
        // sibling still loads.
        TestScreen.Made[ScreenType.GuildMemberList] = s => s.waits = true;
        TestScreen.Made[ScreenType.GuildHUB] = s => s.opensSubscreens = hub =>
        {
            hub.OpenSubscreen(ScreenType.GuildOverview, new Arguments(), ScreenPosition.Left);
            hub.OpenSubscreen(ScreenType.GuildMemberList, new Arguments(), ScreenPosition.Right);
        };
        var hub = Open(ScreenType.GuildHUB);
        var overview = hub.GetSubScreen<TestScreen>(ScreenType.GuildOverview)!;
        var members = hub.GetSubScreen<TestScreen>(ScreenType.GuildMemberList)!;
        Assert.True(overview.Visible);
        Assert.False(members.Visible);
        members.OnLoadedData();
        Assert.True(members.Visible);
        // Left and right are half the container's width apart: 1000 at a width of 2000, and 1500
        // once it is 3000.
        Assert.Equal(1000, members.Rect.LocalPosition.X - overview.Rect.LocalPosition.X);
        // The window gets wider.
        ScreenManager.ScreenContainer.SetSize(new(3000, 1000));
        Assert.Equal(1500, members.Rect.LocalPosition.X - overview.Rect.LocalPosition.X);

        Open(ScreenType.Town);
        Assert.False(members.Visible);
        Assert.False(hub.HasSubscreens);
    }
}
