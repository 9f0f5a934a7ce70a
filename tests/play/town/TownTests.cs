/*
 * Plays the town map and the navigation menu through a simulated client and checks that both tell
 * the same story about what is open, locked or about to open. Tests that want a quiet town go
 * through Enter, while those about the beginner's hint enter with a PlayedClient directly.
 * Building and Entry look up the two buttons of the same section, one on the map and one in the
 * menu. Preferences and static flags have to be set before the town opens, since they decide how
 * it comes up.
 */
namespace KestroGames.Varnquist.PlayTests;

/// <summary>The town and the menu, as a player sees and uses them.</summary>
public class TownTests : WithClient
{
    static TownScreen Town => (TownScreen)ScreenManager.Instance!.CurrentScreen!;
    static ANavigationPanel Menu => PanelManager.Instance!.NavigationPanel!;

    /// <summary>
    /// Looks among inactive objects too, so hidden buildings are found as well. Single throws if a
    /// section has no building or more than one.
    /// </summary>
    static TownNavigationButton Building(NavigationSection section) =>
        Town.Object.GetAllBelow<TownNavigationButton>(inactiveToo: true).Single(b => b.NavigationSection == section);
    /// <summary>
    /// Goes through the spawned elements of the menu and not through the scene, so entries in
    /// folded groups are found too.
    /// </summary>
    static NavigationButton Entry(NavigationSection section) =>
        Menu.SpawnedElements.Values.SelectMany(e => e).OfType<NavigationButton>().Single(e => e.NavigationSection == section);

    void Enter(int level, bool portrait = false)
    {
        // Marked before entering, so that the tutorial's hint does not come up in tests that are
        // about something else.
        TownViewHelper.HasShownTutorial = true;
        client = new PlayedClient(portrait).Enter(level: level).CloseDialogs();
    }

    [Fact]
    public void A_beginner_is_shown_the_way_to_the_tavern_and_to_nothing_else()
    {
        client = new PlayedClient().Enter();
        client.Host.Run(seconds: 1);
        // The host throws when asked to click something that cannot be reached, which is how the
        // blocked arena shows.
        Assert.Throws<InvalidOperationException>(() => client.Host.Click(Building(NavigationSection.Arena).KestroButton.Object));
        var reminder = Town.Object.GetBelow<TownEventReminder>()!;
        Assert.Equal(TownSpecialEventReminder.Tutorial, reminder.DisplayedReminder);
        var door = reminder.Object.GetAllBelow<PointerEventTransmitter>().Single().Object;
        client.Host.Hover(door);
        client.Host.Run(seconds: 2);
        Assert.Empty(ToolTip.VisibleTooltips);
        client.Host.Click(door);
        client.Host.Run(seconds: 1);
        // The pair differs as soon as one half does: either the town has been left or a dialog has
        // opened over it.
        Assert.NotEqual((ScreenType.Town, ScreenType.None), (Screen, Dialog));
    }

    [Fact]
    public void An_open_building_lights_up_and_a_locked_one_stays_cold_and_says_why()
    {
        Enter(level: 1);
        var shop = Building(NavigationSection.WeaponShop);
        var forge = Building(NavigationSection.Blacksmith);
        shop.SimulateHoverState(true);
        client.Click(forge.PinRectTransform.Object);
        // Any alpha above one half will do, so the test does not depend on how far the light has
        // faded in.
        Assert.True(shop.Object.Find("lightFxImage")!.Get<Image>() is { Enabled: true, Color.A: > 0.5f });
        Assert.False(forge.Object.Find("chimneySmoke")!.ActiveInHierarchy);
        Assert.True(forge.Object.GetBelow<ToolTip>()!.IsShowing);
    }

    [Fact]
    public void Escape_puts_the_hint_away_before_it_asks_about_leaving()
    {
        client = new PlayedClient().Enter();
        client.Host.Run(seconds: 1);
        client.Host.Press(Key.Escape);
        // The first Escape only removes the hint. That no dialog is open yet proves that one key
        // press does not do both.
        Assert.Equal((TownSpecialEventReminder.None, ScreenType.None), (Town.Object.GetBelow<TownEventReminder>()!.DisplayedReminder, Dialog));
        client.Host.Press(Key.Escape);
        Assert.Equal(ScreenType.Dialog, Dialog);
    }

    [Theory]
    [InlineData("fr", false)]
    [InlineData("hu", true)]
    public void No_sign_covers_another_or_leaves_the_map_however_long_the_names_are(string language, bool portrait)
    {
        // Chosen before the client enters, so that the signs are built with the names of this
        // language.
        Preferences.SetText("language", language);
        Enter(level: 1, portrait);
        // Both corners are taken to screen coordinates, because rectangles of different parents
        // cannot be compared directly.
        var signs = Town.Object.GetAllBelow<TownNavigationButton>(inactiveToo: true).Select(b => b.PinRectTransform)
            .Select(sign => (From: sign.ToScreen(new(sign.Rect.X, sign.Rect.Y)), To: sign.ToScreen(new(sign.Rect.Right, sign.Rect.Top)))).ToArray();
        // Two signs collide if the one further left reaches past the start of the other and their
        // heights differ by less than its own. From 100 to 180 at height 50 and 30 tall, it covers
        // one that starts at 150 and 70. The strict comparison of the starts keeps a sign from
        // colliding with itself.
        Assert.DoesNotContain(signs, left => signs.Any(right => left.From.X < right.From.X && left.To.X > right.From.X
            && Math.Abs(left.From.Y - right.From.Y) < Math.Abs(left.To.Y - left.From.Y)));
        // The map is reached from a building, as the parent of its pin's parent. Moving the pins
        // in the hierarchy would change what is measured here.
        var map = Building(NavigationSection.Toilet).PinRectTransform.Parent!.Parent!;
        Assert.All(signs, sign => Assert.True(sign.From.X >= map.ToScreen(new(map.Rect.X, 0)).X && sign.To.X <= map.ToScreen(new(map.Rect.Right, 0)).X));
    }

    [Theory]
    [InlineData(1, NavigationSection.Witch, true)]
    [InlineData(400, NavigationSection.Witch, false)]
    [InlineData(1, NavigationSection.WeaponShop, false)]
    public void Town_and_menu_agree_on_what_is_open(int level, NavigationSection section, bool locked)
    {
        Enter(level);
        Assert.Equal((locked, locked), (Building(section).IsLocked, Entry(section).IsLocked));
        Assert.Equal((!locked, !locked), (Building(section).Interactable, Entry(section).Interactable));
        Assert.Equal(locked, Building(section).Image.Color == NavigationButton.DisabledColor);
    }

    [Fact]
    public void A_group_folds_out_and_its_entry_lights_up_the_building()
    {
        Enter(400);
        var group = Entry(NavigationSection.Merchants);
        var shop = Entry(NavigationSection.WeaponShop);
        var below = Entry(NavigationSection.Info);
        // Kept to compare twice: unfolding pushes the entry below down, to a smaller Y, and
        // folding must bring it back to exactly this place.
        float before = below.Rect.AnchoredPosition.Y;
        client.Host.Click(group.KestroButton.Object);
        client.Host.Run(seconds: 1);
        Assert.True(shop.Object.ActiveInHierarchy && below.Rect.AnchoredPosition.Y < before);
        client.Host.Hover(shop.KestroButton.Object);
        Assert.True(((HighlightedImage)Building(NavigationSection.WeaponShop).Image).Highlighted);

        client.Host.Click(group.KestroButton.Object);
        client.Host.Run(seconds: 1);
        Assert.Equal((false, before), (shop.Object.ActiveInHierarchy, below.Rect.AnchoredPosition.Y));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_building_that_opens_sheds_its_lock_and_then_listens_again(bool leftInBetween)
    {
        Enter(400);
        // This static value is read when the town opens, so it has to be set before the command.
        // The last assertion checks that it is used up.
        TownScreen.NavigationSectionToUnlockNext = NavigationSection.Witch;
        new OpenTownCommand().Execute();
        // Long enough for the unlocking to have begun and too short for it to have ended.
        client.Host.Run(seconds: 0.6);
        var witch = Building(NavigationSection.Witch);
        Assert.True(witch.IsInUnlockAnimation && !witch.Interactable);
        if (leftInBetween)
        {
            // Hiding the town has to end the animation at once; one frame is allowed where the
            // other case gets three seconds.
            Town.Visible = false;
            client.Host.Frame();
            Town.Visible = true;
        }
        else client.Host.Run(seconds: 3);
        Assert.False(witch.IsInUnlockAnimation);
        // The lock is hidden, but its colour and size must be back to normal, so that a later lock
        // is not shown faded or shrunk.
        Assert.True(witch.Interactable && !witch.LockIcon!.Object.Active && witch.LockIcon.Color.A == 1
            && witch.LockIcon.Rect.LocalScale == System.Numerics.Vector3.One);
        Assert.Equal(NavigationSection.None, TownScreen.NavigationSectionToUnlockNext);
    }

    [Fact]
    public void Night_falls_at_six_and_the_houses_light_their_windows()
    {
        Enter(400);
        var tavern = Building(NavigationSection.Adventure).Image;
        int hours = (int)Model.Server.EstimatedServerDateTime.TimeOfDay.TotalSeconds;
        // Waits until 17:59:50, with hours holding the seconds since midnight. At 10:00 that is
        // 64790 - 36000 = 28790 seconds. At 20:00 the difference is negative, and adding a day
        // before the remainder gives 79190, the same time tomorrow. The 20 seconds waited below
        // then pass six o'clock.
        client.Wait((17 * 3600 + 3590 - hours + 86400) % 86400);
        client.Host.Run(seconds: 1);
        Assert.DoesNotContain("night", tavern.Picture);
        client.Wait(20);
        client.Host.Run(seconds: 1);
        Assert.Contains("night", tavern.Picture);
    }

    [Fact]
    public void Upright_the_menu_opens_over_the_town_and_closes_by_a_click_beside_it()
    {
        Enter(400, portrait: true);
        // Runs once for each way of closing; every round opens the menu anew, so the second does
        // not profit from the first.
        foreach (var close in (Action[])[() => PanelManager.Instance!.FramePanel!.CloseMenu(), () => client.Host.Click("closeBackground")])
        {
            client.Host.Click(Main.Root.Find("rootButton")!.Get<NavigationButton>()!.KestroButton.Object);
            client.Host.Run(seconds: 0.5);
            Assert.True(Menu.MenuOpen);
            close();
            client.Host.Frame();
            Assert.False(Menu.MenuOpen);
        }
    }

    [Fact]
    public void An_event_has_its_portal_and_its_place_in_the_menu_until_it_ends()
    {
        Enter(400);
        var portal = (TownEventButton)Building(NavigationSection.Events);
        var entry = Entry(NavigationSection.Events);
        var tavern = Entry(NavigationSection.TavernCategory);
        float before = tavern.Rect.AnchoredPosition.Y;
        Assert.False(entry.Object.Active || portal.Interactable);

        var travelers = Model.TravelingDungeon;
        long now = (long)Model.Server.EstimatedServerTime;
        travelers.StartTime = now + 5;
        travelers.EndTime = now + 100_000;
        // The times were written straight into the model, so its listeners have to be told.
        travelers.Changed();
        client.Host.Run(seconds: 1);
        Assert.Equal((NavigationButtonState.EventOpensSoon, NavigationSection.TravelingDungeon, true, false),
            (portal.ButtonState, portal.ViewSection, entry.Object.Active, entry.Interactable));
        Assert.True(tavern.Rect.AnchoredPosition.Y < before);

        // Together with the second before, this passes the start five seconds ahead, and the
        // portal turns from opening soon to open.
        client.Host.Run(seconds: 7);
        Assert.Equal((NavigationButtonState.EventOpen, true, true), (portal.ButtonState, portal.Interactable, entry.Interactable));
        Assert.Equal(TownSpecialEventReminder.TravelingDungeonOpened, Town.Object.GetBelow<TownEventReminder>()!.DisplayedReminder);

        client.Wait(100_000);
        client.Bless("traveling", 0);
        client.Host.Run(seconds: 2);
        // Once the event is over, the portal stands for events in general again, and the entry
        // leaves no gap in the menu.
        Assert.Equal((NavigationSection.Events, false, before), (portal.ViewSection, entry.Object.Active, tavern.Rect.AnchoredPosition.Y));
    }

    [Fact]
    public void Countdowns_of_events_name_the_days()
    {
        Enter(1);
        // The day part appears only from 86400 seconds on. 93784 is one day and 7384 seconds, that
        // is 2 hours, 3 minutes and 4 seconds.
        foreach (var (seconds, text) in new[] { (59, "00:00:59"), (86400, "1d 00:00:00"), (93784, "1d 02:03:04") })
            Assert.Equal(text, NavigationViewHelper.LocalizeEvenTimerDuration(seconds));
    }

    [Fact]
    public void The_classic_menu_closes_no_shop()
    {
        // The layout is chosen before entering, so that the menu is built with its classic
        // entries.
        Preferences.SetInt("menuLayout", (int)MenuLayout.Classic);
        Enter(1);
        Assert.False(Entry(NavigationSection.LegacyMushroomDealer).IsLocked);
        Assert.True(Entry(NavigationSection.LegacyFortress).IsLocked);
        new LogoutCommand("test").Execute();
        client.Host.Run(seconds: 1);
        Assert.False(Entry(NavigationSection.LegacyTavern).Interactable);
    }
}
