/*
 * Plays the town screen and the navigation panel against each other: locks, folding groups, the
 * unlock animation, the pictures at night and the upright menu. Tests enter through Enter, except
 * the beginner's, and then look up buildings and menu entries by their NavigationSection. Most
 * changes need time, so a test acts, runs the host for a while and only then looks.
 */
using KestroGames.Tests;
using KestroGames.Varnquist.Preview;
using KestroGames.Varnquist.View.Components;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The town and the menu, as a player sees and uses them.</summary>
public class TownTests : Fresh
{
    /// <summary>
    /// Assigned by the tests themselves, since level and orientation differ between them; Dispose
    /// relies on it.
    /// </summary>
    PlayedClient client = null!;

    static GameModel Model => PlayedClient.Model;
    static TownScreen Town => (TownScreen)ScreenManager.Instance!.CurrentScreen!;
    static ANavigationPanel Menu => PanelManager.Instance!.NavigationPanel!;
    static ScreenType Dialog => ScreenManager.Instance!.CurrentDialogType;

    /// <summary>
    /// Finds hidden buildings too, and throws unless exactly one belongs to the section.
    /// </summary>
    static TownNavigationButton Building(NavigationSection section) => Town.Object.GetAllBelow<TownNavigationButton>(inactiveToo: true).Single(b => b.NavigationSection == section);
    static NavigationButton Entry(NavigationSection section) => Menu.SpawnedElements.Values.SelectMany(e => e).OfType<NavigationButton>().Single(e => e.NavigationSection == section);

    public override void Dispose()
    {
        client.Dispose();
        base.Dispose();
    }

    void Enter(int level, bool portrait = false)
    {
        // Set before the client starts. The beginner's test does not come through here, because it
        // needs the tutorial.
        TownViewHelper.HasShownTutorial = true;
        client = new PlayedClient(portrait).Enter(level: level).CloseDialogs();
    }

    [Fact]
    public void A_beginner_is_shown_the_way_to_the_tavern_and_to_nothing_else()
    {
        client = new PlayedClient().Enter();
        client.Host.Run(seconds: 1);
        // The host refuses to click what a player could not click, and the exception is the proof
        // that the arena is out of reach.
        Assert.Throws<InvalidOperationException>(() => client.Host.Click(Building(NavigationSection.Arena).KestroButton.Object));
        var reminder = Town.Object.GetBelow<TownEventReminder>()!;
        Assert.Equal(TownSpecialEventReminder.Tutorial, reminder.DisplayedReminder);
        client.Host.Click(reminder.Object.GetAllBelow<PointerEventTransmitter>().Single().Object);
        client.Host.Run(seconds: 1);
        // The pair differs as soon as another screen or a dialog has opened, so either one counts
        // as being led on.
        Assert.NotEqual((ScreenType.Town, ScreenType.None), (ScreenManager.Instance!.CurrentScreenType, Dialog));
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
        // The colour must match the lock in both directions: greyed when locked, and not greyed
        // when open.
        Assert.Equal(locked, Building(section).Image.Color == NavigationButton.DisabledColor);
    }

    [Fact]
    public void A_group_folds_out_and_its_entry_lights_up_the_building()
    {
        Enter(400);
        // Info lies beneath the group, so its height tells whether the group has pushed it down; a
        // smaller Y is further down.
        var (group, shop, below) = (Entry(NavigationSection.Merchants), Entry(NavigationSection.WeaponShop), Entry(NavigationSection.Info));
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
        // Must be set before the town opens, which then plays the animation and puts the value
        // back to None.
        TownScreen.NavigationSectionToUnlockNext = NavigationSection.Witch;
        new OpenTownCommand().Execute();
        // After 0.6 seconds the animation is still under way; the 3 seconds further down see it
        // through to its end.
        client.Host.Run(seconds: 0.6);
        var witch = Building(NavigationSection.Witch);
        Assert.True(witch.IsInUnlockAnimation && !witch.Interactable);
        if (leftInBetween)
        {
            // Hiding the town for one frame cuts the animation short, and the building must end up
            // just as it does after a full run.
            Town.Visible = false;
            client.Host.Frame();
            Town.Visible = true;
        }
        else client.Host.Run(seconds: 3);
        Assert.False(witch.IsInUnlockAnimation);
        // The lock is hidden, but its opacity and size must be back to normal, or it would be
        // faded or shrunk when shown again.
        Assert.True(witch.Interactable && !witch.LockIcon!.Object.Active && witch.LockIcon.Color.A == 1 && witch.LockIcon.Rect.LocalScale == System.Numerics.Vector3.One);
        Assert.Equal(NavigationSection.None, TownScreen.NavigationSectionToUnlockNext);
    }

    [Fact]
    public void Night_falls_at_six_and_the_houses_light_their_windows()
    {
        Enter(400);
        var tavern = Building(NavigationSection.Adventure).Image;
        int hours = (int)Model.Server.EstimatedServerDateTime.TimeOfDay.TotalSeconds;
        // Moves the clock to 17:59:50, which is second 64790 of the day. Adding a day before the
        // remainder keeps the wait from being negative: at 20:00:00, second 72000, it is 79190
        // seconds, up to the next evening.
        client.Wait((17 * 3600 + 3590 - hours + 86400) % 86400);
        client.Host.Run(seconds: 1);
        Assert.DoesNotContain("night", tavern.Picture);
        // Crosses six o'clock by some seconds.
        client.Wait(20);
        client.Host.Run(seconds: 1);
        Assert.Contains("night", tavern.Picture);
    }

    [Fact]
    public void Upright_the_menu_opens_over_the_town_and_closes_by_a_click_beside_it()
    {
        Enter(400, portrait: true);
        // Two ways to close the menu, each tried on a menu that was opened anew.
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
}
