/*
 * Shows the town and its menu under different seasons, hours, layouts and events. Nearly every
 * path runs through Enter, which sets the conditions first, enters the game at a level and then
 * settles the menu; the states add their own steps after it, or set what must be known at entry
 * before it. Enter writes season, daytime, tutorial flag and menu state on each call, so these
 * don't linger from an earlier state. The settings for small pictures and the foldable menu are
 * written by their own states.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The town by day, by night and in winter, and the menu in each of its layouts.</summary>
static class TownStates
{
    /// <summary>
    /// The new player keeps the dialogs that greet him, since Enter closes them just for the
    /// others.
    /// </summary>
    [State("Town", "new")]
    static void New(PlayedClient client) => Enter(client, 1, isNew: true);

    [State("Town", "day")]
    static void Day(PlayedClient client) => Enter(client, 400);

    [State("Town", "night")]
    static void Night(PlayedClient client) => Enter(client, 400, night: true);

    [State("Town", "winter")]
    static void Winter(PlayedClient client) => Enter(client, 400, winter: true);

    [State("Town", "winter night")]
    static void WinterNight(PlayedClient client) => Enter(client, 400, winter: true, night: true);

    [State("Town", "special weekend")]
    static void SpecialWeekend(PlayedClient client)
    {
        Enter(client, 400);
        // Three powers of two added up, 4099 in all, so three separate bits are set at once.
        client.Bless("sub", 1 + 2 + 4096);
        client.Host.Run(seconds: 1);
    }

    [State("Town", "small pictures")]
    static void SmallPictures(PlayedClient client)
    {
        // Comes before Enter, so that the town is entered with the setting in place.
        PlayedClient.Model.Settings.SdGraphics = true;
        Enter(client, 400);
    }

    [State("Town", "east")]
    static void East(PlayedClient client)
    {
        Enter(client, 400);
        // 1 is the right-hand end of the scrolled width, 0 the left.
        ScreenManager.Instance!.CurrentScreen!.Object.GetBelow<KestroScrollRect>()!.HorizontalNormalizedPosition = 1;
    }

    [State("Town", "pointed at")]
    static void PointedAt(PlayedClient client)
    {
        Enter(client, 400);
        // Single demands exactly one such building and throws if there is none or a second one.
        client.Host.Hover(ScreenManager.Instance!.CurrentScreen!.Object.GetAllBelow<TownNavigationButton>().Single(building =>
            building.NavigationSection == NavigationSection.MagicShop).KestroButton.Object);
        client.Host.Run(seconds: 1);
    }

    /// <summary>
    /// The same unlocking as in Unlocked, caught after 0.25 seconds instead of 3.
    /// </summary>
    [State("Town", "unlocking")]
    static void Unlocking(PlayedClient client) => Unlock(client, 0.25);

    [State("Town", "unlocked")]
    static void Unlocked(PlayedClient client) => Unlock(client, 3);

    static void Unlock(PlayedClient client, double seconds)
    {
        Enter(client, 400);
        // Enter has already opened the town, so the section is named first and the town then
        // opened again to act on it.
        TownScreen.NavigationSectionToUnlockNext = NavigationSection.Witch;
        new OpenTownCommand().Execute();
        client.Host.Run(seconds);
    }

    [State("Town", "waiting")]
    static void Waiting(PlayedClient client)
    {
        Enter(client, 400);
        var arena = PlayedClient.Model.Arena;
        // The cast drops the fraction: at a server time of 1000.7 the next free fight is at 1240.
        // Changed() comes after the write, so that listeners find the new time.
        arena.PvPNextFreeFight = (long)PlayedClient.Model.Server.EstimatedServerTime + 240;
        arena.Changed();
        // Upright, the menu has to be open before one of its entries can be clicked.
        if (ScreenManager.IsPortrait) PanelManager.Instance!.NavigationPanel!.MenuOpen = true;
        client.Host.Click(MenuEntry(NavigationSection.Fights, 0));
        client.Host.Run(seconds: 2);
        // Looked up after the group has had 2 seconds to open; ^1 is its last entry, so the third
        // of three.
        client.Host.Hover(MenuEntry(NavigationSection.Fights, ^1));
    }

    [State("Town", "traveling dungeon")]
    static void TravelingDungeon(PlayedClient client) =>
        ShowEvent(client, model => (model.TravelingDungeon.StartTime, model.TravelingDungeon.EndTime) = Now(model), model => model.TravelingDungeon.Changed());

    /// <summary>
    /// Moves just the start, to 200,000 past the server's clock, so the event is still ahead. Its
    /// end stays as the model has it.
    /// </summary>
    [State("Town", "event soon")]
    static void EventSoon(PlayedClient client) =>
        ShowEvent(client, model => model.TravelingDungeon.StartTime = Now(model).End, model => model.TravelingDungeon.Changed());

    /// <summary>
    /// A span that is already running: at a clock of 1000 it goes from 900 to 201,000.
    /// </summary>
    static (long Start, long End) Now(GameModel model) => ((long)model.Server.EstimatedServerTime - 100, (long)model.Server.EstimatedServerTime + 200_000);

    /// <summary>
    /// Takes the change and its announcement apart, so that the model is complete before anyone is
    /// told. The town is scrolled to its right end first, where the event is to be seen.
    /// </summary>
    static void ShowEvent(PlayedClient client, Action<GameModel> begin, Action<GameModel> announce)
    {
        Enter(client, 400);
        ScreenManager.Instance!.CurrentScreen!.Object.GetBelow<KestroScrollRect>()!.HorizontalNormalizedPosition = 1;
        begin(PlayedClient.Model);
        announce(PlayedClient.Model);
        client.Host.Run(seconds: 1);
    }

    /// <summary>
    /// The place may count from the end, as ^1 does. A group that isn't in the menu, or a place
    /// beyond its entries, throws.
    /// </summary>
    static SceneObject MenuEntry(NavigationSection group, Index place) =>
        ((NavigationButton)PanelManager.Instance!.NavigationPanel!.SpawnedElements[group][place]).KestroButton.Object;

    [State("Menu", "groups open")]
    static void GroupsOpen(PlayedClient client)
    {
        Enter(client, 400);
        if (ScreenManager.IsPortrait) PanelManager.Instance!.NavigationPanel!.MenuOpen = true;
        foreach (var group in (NavigationSection[])[NavigationSection.Merchants, NavigationSection.Buildings])
            client.Host.Click(MenuEntry(group, 0));
        client.Host.Run(seconds: 1);
    }

    [State("Menu", "in the tavern")]
    static void InTheTavern(PlayedClient client)
    {
        Enter(client, 400);
        client.Visit(NavigationSection.Adventure);
    }

    [State("Menu", "compact")]
    static void Compact(PlayedClient client) => Enter(client, 400, layout: MenuLayout.Compact, menuOpen: true);

    [State("Menu", "classic")]
    static void Classic(PlayedClient client) => Enter(client, 400, layout: MenuLayout.Classic, menuOpen: true);

    [State("Menu", "square display")]
    static void SquareDisplay(PlayedClient client)
    {
        var (width, height) = ScreenManager.IsPortrait ? (720, 960) : (960, 720);
        // Size and folding are settled before Enter, so the town and menu are built for a 4:3
        // display, or 3:4 when upright.
        client.Host.Resize(width, height);
        PlayedClient.Model.Settings.FoldableMenu = true;
        Enter(client, 400);
    }

    [State("Menu", "unfolded")]
    static void Unfolded(PlayedClient client)
    {
        SquareDisplay(client);
        // Upright, the menu never folds.
        if (ScreenManager.IsLandscape) AnchoringSwitcher.Instance!.Folder!.Unfold();
    }

    /// <summary>
    /// Order matters here: a restart for another layout, then season, daytime and tutorial, then
    /// the entry itself, and last the dialogs and the menu, which need a running game.
    /// </summary>
    static void Enter(PlayedClient client, int level, bool winter = false, bool night = false, MenuLayout layout = MenuLayout.Default,
        bool isNew = false, bool menuOpen = false)
    {
        if (layout != MenuLayout.Default)
        {
            Preferences.SetInt("menuLayout", (int)layout);
            PlayedClient.Model.Settings.SelectedMenuLayout = layout;
            // Reset so that the wait below can't be met by the version from before the restart; it
            // ends once the restarted game has one above 0. The layout goes into the preferences
            // as well as the settings, so that it is there when the game starts again.
            PlayedClient.Model.Server.Version = 0;
            new RestartGameCommand(unloadAssets: false).Execute();
            client.Host.Until(() => PlayedClient.Model.Server.Version > 0, what: "the restart");
        }
        SeasonHelper.WinterOverwrite = winter;
        PlayedClient.Model.Server.DaytimeOverride = night ? Daytime.Night : Daytime.Day;
        TownViewHelper.HasShownTutorial = !isNew;
        client.Enter(level: level);
        if (!isNew) client.CloseDialogs();
        // Assigned even when false, which closes a menu left open.
        PanelManager.Instance!.NavigationPanel!.MenuOpen = menuOpen;
        client.Host.Run(seconds: 1);
    }
}
