/*
 * Lets the player choose a category and then a world in it, and switches to that world's domain
 * when OK is clicked. Opening refreshes the worlds, refills the two category lists if they are
 * stale and selects the current category. A selection there runs OnCategoryChanged, which clears
 * the other list, lists the worlds and turns the globe; a selection among the worlds runs
 * OnServerChanged, which sets the OK button and the countdown. SelectedWorld joins worlds and
 * serverScroller by index, so both must keep the same order.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The dialog in which the player picks a game world: first a region or a country, then one of its worlds.</summary>
public sealed class WorldSelectScreen : AVQScreen<WorldSelectScreenProperties>
{
    /// <summary>
    /// The categories "xx" and Config.WORLDS_Int are treated alike: both sort to the top of the
    /// countries and both are written as INT.
    /// </summary>
    const string International = "xx", InternationalCode = "INT", Merged = Config.WORLDS_MERGED;

    /// <summary>
    /// The order here is the order on screen, since FillCategories filters this array. A category
    /// that is missing here lands among the countries.
    /// </summary>
    static readonly string[] regions = [Config.WORLDS_EU, Config.WORLDS_AM, Merged, Config.WORLDS_DEV];

    [Bound] Image backgroundImage = null!;
    [Bound] KestroScrollList continentalScroller = null!;
    [Bound] KestroScrollList oldCountryScroller = null!;
    [Bound] KestroScrollList serverScroller = null!;
    [Bound] RectTransform oldCountryList = null!;
    [Bound] LocaText preregisterWarning = null!;
    [Bound] SceneObject compass = null!;
    [Bound] KestroButton okButton = null!;
    [Bound] WorldGlobe globe = null!;

    /// <summary>The kind of list from which the player confirmed last is the one that the next opening begins with.</summary>
    static bool lastChoseCountry;
    /// <summary>
    /// Kept from the last closing. If the next opening differs, the country list must be refilled,
    /// because its filter depends on IsNewCharacter.
    /// </summary>
    bool wasOpenedFromCharacterCreation;
    /// <summary>
    /// A point in Unix time, not a duration: ShowCountdown subtracts the present from it. Zero
    /// means that there is nothing to count down to.
    /// </summary>
    long secondsTillServerstart;
    List<GameWorld> worlds = [];

    public static bool AllowWorldSelect => AppParameters.GetInt("allow_world_selection", 1) == 1;

    public override ScreenType Type => ScreenType.WorldSelectDialog;

    static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Registration, 0);

    public override ContentIdentifier[] PreloadList => [Background, ContentIdentifierHelper.GetIdentifier(typeof(FlagSprites))];

    static FlagSprites Flags => ContentManager.GetContent<FlagSprites>()!;
    static VQAccount Account => SsoManager.CurrentVQAccount;
    Config Config => GameModel.Config;
    /// <summary>
    /// Null when nothing is selected, as an index of -1 lies outside the list.
    /// </summary>
    GameWorld? SelectedWorld => worlds.ElementAtOrDefault(serverScroller.SelectedIndex);

    protected override void OnWake()
    {
        continentalScroller.UpdateItemAction = oldCountryScroller.UpdateItemAction = ShowCategory;
        serverScroller.UpdateItemAction = ShowWorld;
        continentalScroller.OnItemSelected.AddListener(() => OnCategoryChanged(continentalScroller, oldCountryScroller));
        oldCountryScroller.OnItemSelected.AddListener(() => OnCategoryChanged(oldCountryScroller, continentalScroller));
        serverScroller.OnItemSelected.AddListener(OnServerChanged);
    }

    public override void OnOpenScreen()
    {
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        // Cleared before the update, so that a true value in the check below cannot be left over
        // from an earlier opening.
        Config.PreRegisterWorldsChanged = false;
        Config.UpdateWorlds();
        bool isStale = continentalScroller.Data == null || Config.PreRegisterWorldsChanged || Properties.IsNewCharacter != wasOpenedFromCharacterCreation;
        if (isStale) FillCategories();
        SelectCurrentCategory();
    }

    public override void OnCloseScreen() => wasOpenedFromCharacterCreation = Properties.IsNewCharacter;

    // ---- regions and countries

    void FillCategories()
    {
        var codes = Config.GameWorldCategories.Keys.ToList();
        continentalScroller.Data = [.. regions.Where(codes.Contains)];
        // For a new character a country without unmerged worlds is left out; the regions above are
        // not filtered this way.
        var countries = codes.Except(regions).Where(code => !Properties.IsNewCharacter || Config.GetUnmergedWorldCount(code) > 0);
        // True sorts before false when descending, and equal keys keep their order: de, xx, fr
        // becomes xx, de, fr.
        oldCountryScroller.Data = [.. countries.OrderByDescending(code => code is International or Config.WORLDS_Int)];
        oldCountryList.Object.Active = oldCountryScroller.ItemCount > 0;
        SetListHeights();
    }

    /// <summary>The regions are all seen at once; the countries have the rest.</summary>
    void SetListHeights()
    {
        continentalScroller.Rect.WantedSize = new(0, continentalScroller.ItemCount * continentalScroller.ItemHeight);
        Layout.Rebuild(Rect);
    }

    void SelectCurrentCategory()
    {
        string code = GetCategory(GameModel);
        int region = Array.IndexOf(continentalScroller.Data!, code);
        int country = Array.IndexOf(oldCountryScroller.Data!, code);
        // A code in neither list gives -1 twice. Then the first country is selected, or the first
        // region if there are no countries.
        bool inCountry = oldCountryScroller.ItemCount > 0 && ((lastChoseCountry && country >= 0) || region < 0);
        var (list, other, index) = inCountry ? (oldCountryScroller, continentalScroller, country) : (continentalScroller, oldCountryScroller, region);
        other.Deselect();
        list.SelectedIndex = Math.Max(0, index);
        list.ScrollToSelection();
    }

    void ShowCategory(int index, KestroListItem item, object? code)
    {
        if (item is not KestroImageLocaTextItem row || code is not string category) return;
        row.LocaText.TextID = WorldSelectLocaHelper.WorldCountryTextID(category);
        row.Image.Sprite = Flags.GetCountrySprite(category, noFallback: false);
        row.ResetTooltip();
    }

    void OnCategoryChanged(KestroScrollList list, KestroScrollList other)
    {
        // A list without a selection yields null and ends here, so an event raised by Deselect
        // could not clear the other list in turn.
        if (list.Data?.ElementAtOrDefault(list.SelectedIndex) is not string code) return;
        // Only one of the two lists may hold a selection, because Choose tells a country from a
        // region by whether continentalScroller has one.
        other.Deselect();
        ShowWorlds(code);
        globe.TurnTo(code);
    }

    // ---- worlds

    bool CanBeginOn(GameWorld world) => Account.CanAddCharacterOnWorld(world.i);

    void ShowWorlds(string code)
    {
        // Replaced before the scroller's data and selection, so that a handler that reads
        // SelectedWorld finds the new worlds.
        worlds = [.. Config.GetWorlds(code).Where(world => !Properties.IsNewCharacter || (!world.WasMerged && world.t != GameWorldType.Speed))];
        serverScroller.Data = [.. worlds];
        // When the current world is not in this category, FindIndex gives -1 and the first world
        // takes its place.
        int current = Math.Max(0, worlds.FindIndex(world => world.d == GameModel.Server.CurrentServerDomain));
        // The count is tested first, as worlds[0] would throw on an empty list. If the world
        // cannot be chosen, nothing is selected and OnServerChanged disables OK, though the list
        // still scrolls to it.
        bool canBeChosen = worlds.Count > 0 && CanBeginOn(worlds[current]) && !(code == Merged && worlds[current].SecondsToStart > 0);
        serverScroller.SelectedIndex = canBeChosen ? current : -1;
        serverScroller.ScrollToIndex(current);
    }

    void ShowWorld(int index, KestroListItem item, object? entry)
    {
        if (item is not KestroImageLocaTextItem row || entry is not GameWorld world) return;
        bool isWaiting = world.SecondsToStart > 0;
        bool isUpcomingMerge = isWaiting && world.c == Merged;
        row.LocaText.Text = WorldSelectLocaHelper.GetLocalizedWorldName(world.d);
        row.Image.Object.Active = isWaiting;
        row.Image.Sprite = isUpcomingMerge ? Flags.GetMergeWorldUpcomingSprite() : IconProvider.PreregistrationServer;
        // Keep this in step with canBeChosen in ShowWorlds, or a world could be preselected whose
        // row cannot be clicked.
        if (row.Button is { } button) button.Interactable = !isUpcomingMerge && CanBeginOn(world);
        // Without a button the comparison is null == false, which does not hold, so such a row
        // stays opaque.
        row.LocaText.RenderAlpha = row.Button?.Interactable == false ? 0.45f : 1;
        SetWorldTooltip(row, world);
    }

    void SetWorldTooltip(KestroListItem row, GameWorld world)
    {
        row.ResetTooltip();
        if (row.ToolTip is not { } tip || GetWorldTooltip(world) == "") return;
        tip.Type = ToolTipType.Header;
        tip.UseText = tip.UseTextHeader = true;
        tip.HeaderTextID = WorldSelectLocaHelper.GetLocalizedWorldName(world.d);
        // Handed over as a function, so that each call works out the remaining time anew;
        // Updateable is set only while the world has yet to start.
        tip.GetText = () => GetWorldTooltip(world);
        tip.Updateable = world.SecondsToStart > 0;
        tip.Enabled = true;
    }

    /// <summary>
    /// Empty means no tooltip. An unmerged world has text only if the account is refused. A merged
    /// one shows the countdown, else the refusal, else the merge date, and below it the worlds it
    /// includes.
    /// </summary>
    string GetWorldTooltip(GameWorld world)
    {
        string refusal = CanBeginOn(world) ? "" : LocaProvider.Localize("error_multiple_characters_title");
        if (world.c != Merged) return refusal;
        string heading = world.SecondsToStart > 0 ? GetCountdown(world) : refusal != "" ? refusal : ShowWorldMergeDate(world);
        return $"{heading}\n\n<size=85%>{GetMergedWorldList(world)}</size>";
    }

    static string GetCountdown(GameWorld world) =>
        world.SecondsToStart > 0 ? LocaProvider.Localize("world_available_in", TimeLocaHelper.LocalizeDuration(world.SecondsToStart)) : "";

    void OnServerChanged()
    {
        var world = SelectedWorld;
        okButton.Interactable = world != null;
        // No world, a world already running and a merged world all give zero, which hides the
        // warning in ShowCountdown.
        secondsTillServerstart = world is { SecondsToStart: > 0 } && world.c != Merged ? world.SecondsToStartStatic : 0;
        ShowCountdown();
    }

    void ShowCountdown()
    {
        // With a start at 1000 and the present at 940, 60 seconds are left. At 1000 the warning
        // disappears.
        long left = secondsTillServerstart - UnixTimestamp.UtcSeconds;
        preregisterWarning.Object.Active = secondsTillServerstart > 0 && left > 0;
        // Upright the warning takes the compass's place.
        compass.Active = ScreenManager.IsLandscape || !preregisterWarning.Object.Active;
        if (preregisterWarning.Object.Active) preregisterWarning.SetValues(TimeLocaHelper.LocalizeDuration(left, showMinuteZeros: true, showReadyText: false));
    }

    protected override void OnUpdate()
    {
        HandleInput();
        // The call that finds no time left hides the warning and so ends these refreshes; the next
        // selected world may start them again.
        if (preregisterWarning.Object.Active) ShowCountdown();
    }

    // ---- the choice

    public void OnOkClicked()
    {
        // The configuration and the app parameter must both allow the choice. Otherwise OK merely
        // closes the dialog.
        if (SelectedWorld is { } world && Config.allow_world_selection && AllowWorldSelect) Choose(world);
        OnCloseClicked();
    }

    void Choose(GameWorld world)
    {
        var server = GameModel.Server;
        lastChoseCountry = continentalScroller.SelectedIndex < 0;
        // A merged world picked through its country is remembered by its own domain, while the
        // domain switched to comes from GetWorldDomain. Any other choice clears what an earlier
        // one left.
        if (lastChoseCountry && world.WasMerged) server.SetOldGameWorldInfos(world.d);
        else server.ClearOldGameWorldInfos();
        server.SetCurrentServerDomain(Config.GetWorldDomain(world));
        if (screenManager.CurrentScreenType == ScreenType.RegisterSelectLookScreen)
            VQAnalytics.NewDesignEvent(AnalyticsConstants.gameworldchanged, (float)Time.Real);
    }

    // ---- merged worlds, also for the character sheet

    /// <summary>The category of the current world: what the configuration says, else what its domain tells.</summary>
    public static string GetCategory(GameModel model)
    {
        string domain = model.Server.CurrentServerDomain;
        return model.Config.GameWorlds.Values.FirstOrDefault(world => world.d == domain)?.c ?? model.Server.CurrentCountry;
    }

    /// <summary>
    /// For example, "xx" becomes INT and "de" becomes DE.
    /// </summary>
    public static string GetCountryCode(GameWorld world) => world.c is International or Config.WORLDS_Int ? InternationalCode : world.c.ToUpperInvariant();

    public static string ShowWorldMergeDate(GameWorld world) =>
        $"{LocaProvider.Localize("world_fusion_date").WithColon()} {TimeLocaHelper.LocalizeDate(world.p)}";

    public static string GetMergedWorldList(GameWorld world) => DisplayTwoColumns(GameModelManager.CurrentGameModel.Config.GetIncludedWorlds(world.d));

    public static string DisplayOneColumn(IEnumerable<GameWorld> worlds) =>
        string.Join('\n', worlds.Select(world => WorldSelectLocaHelper.GetLocalizedWorldName(world.d)));

    public static string DisplayTwoColumns(IReadOnlyList<GameWorld> worlds)
    {
        var names = worlds.Select(world => $"{WorldSelectLocaHelper.GetLocalizedWorldName(world.d)} ({GetCountryCode(world)})").ToList();
        // Rounded up, so the left column takes the odd one: five names make three rows, with 0 to
        // 2 on the left and 3 and 4 on the right.
        int half = (names.Count + 1) / 2;
        // The brackets do not count.
        int widest = names.Take(half).Select(name => name.Length - 2).DefaultIfEmpty().Max();
        bool isPortrait = ScreenManager.IsPortrait;
        // Only the left column is measured, because the right one starts after this gap. "World 12
        // (DE)" has 13 characters and counts as 11, which gives the middle width: 400 upright, 220
        // otherwise.
        int width = widest > 15 ? isPortrait ? 570 : 340 : widest < 11 ? isPortrait ? 300 : 190 : isPortrait ? 400 : 220;
        // A line height of zero keeps the break from moving down, so the right name lands beside
        // the left one; 1em restores the height for the next row. A missing right name is null and
        // prints as nothing.
        return string.Join('\n', Enumerable.Range(0, half).Select(i =>
            $"<align=left>{names[i]}<line-height=0>\n<space={width}px>{names.ElementAtOrDefault(half + i)}<line-height=1em>"));
    }

    static void Forget() => lastChoseCountry = false;
}
