/*
 * Fills the tiles from the sheet that Setup is given, and keeps two of them fresh afterwards.
 * Setup stores the sheet first, because the update methods and the click handlers read it from the
 * field. The mount is drawn again about once a second by OnUpdate while its time is shown. The
 * library is drawn again when the request sent by PollLibrary comes back to OnLibraryPolled. Many
 * tool tip texts are built only when they open, so they can show newer values than the tile
 * itself.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Tiles about the character on a sheet, each with a tool tip: class, rank, library, mount, origin, and what the equipment has.</summary>
public sealed partial class CharacterInfoTab : Component
{
    const double SecondsBetweenMountUpdates = 1;

    [Bound] CharacterInfoIcon classInfo = null!;
    [Bound] CharacterInfoIcon rankInfo = null!;
    [Bound] CharacterInfoIcon scrapbookLibraryInfo = null!;
    [Bound] CharacterInfoIcon mountInfo = null!;
    [Bound] CharacterInfoIcon originInfo = null!;

    CharacterScreenProperties sheet = null!;
    double lastMountUpdate;
    /// <summary>
    /// hasMount lets OnUpdate rest when there is no time to count down, and keeps it from reading
    /// the sheet before Setup. isPolling holds back a second request while one is under way.
    /// </summary>
    bool hasMount, isPolling;

    static GameModel GameModel => GameModelManager.CurrentGameModel;
    static CharacterUiSprites? UiSprites => ContentManager.GetContent<CharacterUiSprites>();

    Player Player => sheet.Player!;
    /// <summary>
    /// False for the doll as well as for a companion, so the rank and mount tiles are hidden for
    /// both.
    /// </summary>
    bool IsPlayerShown => sheet.Companion == CompanionType.None;
    bool IsCompanionShown => sheet.Companion.IsTowerCompanion();

    public void Setup(CharacterScreenProperties properties)
    {
        sheet = properties;
        // Without a subject the tiles stay as they were, but the new sheet is already stored.
        if (sheet.GetSubject() is not { } subject) return;
        UpdateClassInfo();
        UpdateRankInfo();
        UpdateLibraryInfo();
        UpdateMountInfo();
        UpdateOriginInfo();
        UpdateEquipmentInfos(subject);
    }

    /// <summary>Asks for the album if what is known of it is old, or less than the save has counted.</summary>
    public void PollLibrary()
    {
        var album = GameModel.Scrapbooks;
        // On the own player's sheet a count that differs either way is enough, and so are new
        // items not yet announced. On another player's sheet the album is asked for only with the
        // collection helper, and only when it is old.
        bool isWanted = sheet.IsOwnPlayer
            ? album.NeedsUpdate || album.CollectionFound != Player.ScrapbookCollectionAmount || Scrapbooks.FoundNewItems > 0
            : album is { HasCollectionHelper: true, NeedsUpdate: true };
        // UpdateLibraryInfo decides whether the tile is active, so Setup has to run before this.
        if (isPolling || !isWanted || !scrapbookLibraryInfo.Object.Active) return;
        isPolling = true;
        new PlayerPollScrapbookRequest { Ended = OnLibraryPolled }.Execute();
    }

    void OnLibraryPolled(Response? response)
    {
        // Cleared before anything else, so that a failed answer, or one that comes when the tab no
        // longer runs, does not block later requests.
        isPolling = false;
        if (!Running || response is not { Success: true }) return;
        UpdateLibraryInfo();
        if (!sheet.IsOwnPlayer || Scrapbooks.FoundNewItems < 1) return;
        FloatingTextManager.Create(scrapbookLibraryInfo.Rect, Scrapbooks.FoundNewItems.ToSignedNumberString());
        // Comes after the floating text, which still reads the number. Left standing, it would be
        // announced again, and PollLibrary would go on asking because of it.
        Scrapbooks.ResetFoundNewItems();
    }

    protected override void OnUpdate()
    {
        // A read-only sheet shows no time for the mount and needs no refresh. When the mount runs
        // out, UpdateMountInfo sets hasMount to false and so ends the updates.
        if (hasMount && !sheet.ReadonlyView && Time.Now - lastMountUpdate >= SecondsBetweenMountUpdates) UpdateMountInfo();
    }

    /// <summary>
    /// The header is localized now, the text and its values each time the tool tip asks for them.
    /// </summary>
    static void Explain(CharacterInfoIcon icon, string headerTextID, string textID, Func<string[]> getValues) =>
        icon.Explain(LocaProvider.Localize(headerTextID), () => LocaProvider.Localize(textID, getValues()));

    static string Stressed(long number) => number.ToNumberString().ApplyTooltipStylePlain4();

    void UpdateClassInfo()
    {
        var shown = PlayerHelper.GetCompanionClass(sheet.Companion, Player);
        string nameID = CharacterLocaHelper.GetClassNameTextID(shown);
        classInfo.Icon.Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetClassFaceSprite(shown);
        classInfo.Text!.TextID = nameID;
        // Only this class has a number in its text; the others pass no values. The format drops
        // idle zeros: 5 stays 5, and 2.25 keeps both places.
        Explain(classInfo, nameID, CharacterLocaHelper.GetClassInfoTextID(shown),
            () => shown == Class.Bert ? [BertHelper.ClassValues.LifeMultiplier.ToString("0.##", LocaProvider.CurrentCultureInfo)] : []);
    }

    void UpdateRankInfo()
    {
        var player = Player;
        rankInfo.Object.Active = IsPlayerShown;
        rankInfo.Write(player.HeroRank.ToNumberString());
        // An empty world means the player's own world, as in IsWithinReach. The background follows
        // the button, so that only a tile that can be clicked looks like one.
        rankInfo.Button!.Enabled = player.World == "";
        rankInfo.Background!.Sprite = rankInfo.Button.Enabled ? UiSprites?.ButtonPanelNormal : UiSprites?.InfoContainer;
        Explain(rankInfo, "hall_of_fame", "hall_of_fame_summary_tooltip", () =>
        {
            // At least 1, so the division below never meets zero, and at least the hero's own
            // rank, in case the known maximum is lower.
            long last = Math.Max(1, Math.Max(player.HeroRank, GameModel.Ranking.Hero.MaxRank));
            // The share of the ranking that is not ahead of the hero. Rank 251 of 1000 gives 250 /
            // 1000 = 0.25, hence 75 percent; rank 1 gives 100. The clamp also turns a rank of 0
            // into 100 instead of more.
            string notAhead = (100 * (1 - Math.Clamp((player.HeroRank - 1f) / last, 0, 1))).ToPercentString(signed: false);
            return [Stressed(player.Honor), Stressed(player.HeroRank), last.ToNumberString(), notAhead.ApplyTooltipStylePlain4()];
        });
    }

    void UpdateLibraryInfo()
    {
        scrapbookLibraryInfo.Object.Active = !IsCompanionShown && Player.HasScrapbookLibrary;
        if (!scrapbookLibraryInfo.Object.Active) return;
        var album = GameModel.Scrapbooks;
        var achievements = GameModel.Achievements;
        string share = Player.ScrapbookCollectionPercent.ToPercentString(signed: false);
        // Made here and not when the tool tip opens, so these three stay as they are until the
        // next update. The achievements added below are read on opening.
        string[] entries = [Stressed(Player.ScrapbookCollectionAmount), album.CollectionTotal.ToNumberString(), share.ApplyTooltipStylePlain4()];
        scrapbookLibraryInfo.Write(share);
        scrapbookLibraryInfo.Button!.Interactable = sheet.IsOwnPlayer;
        scrapbookLibraryInfo.Background!.Sprite = sheet.IsOwnPlayer ? UiSprites?.ButtonPanelNormal : UiSprites?.InfoContainer;
        // The text goes by ReadonlyView, the button above by IsOwnPlayer. The own player's sheet
        // in a comparison therefore keeps its button but gets the shorter text.
        if (sheet.ReadonlyView) Explain(scrapbookLibraryInfo, "scrapbook_library_title", "library_summary_tooltip_other", () => entries);
        else Explain(scrapbookLibraryInfo, "scrapbook_library_title", "library_summary_tooltip", () =>
        [
            .. entries, Stressed(achievements.Completed), achievements.ScrapbookVolume.Total.ToNumberString(),
            achievements.AttributeBonus.ToSignedNumberString().ApplyTooltipStylePlain4(),
        ]);
    }

    void UpdateMountInfo()
    {
        lastMountUpdate = Time.Now;
        mountInfo.Object.Active = IsPlayerShown;
        // For a companion or the doll the mount is not even asked for. The result also decides
        // whether OnUpdate keeps calling this method.
        hasMount = IsPlayerShown && mountInfo.TrySetCurrentMount(Player, sheet.ReadonlyView);
        mountInfo.SetLocked(!hasMount);
        if (hasMount) return;
        mountInfo.Icon.Sprite = IconProvider.StableIcon;
        mountInfo.Text!.TextID = "character_no_mount";
    }

    void UpdateOriginInfo()
    {
        var origin = GameModel.Config.GameWorlds.GetValueOrDefault(Player.OriginServerID);
        // An unknown server ID gives null and hides the tile, except for a companion, whose tile
        // says what he is instead of where he comes from.
        originInfo.Object.Active = IsCompanionShown || origin != null;
        originInfo.Text!.TextID = IsCompanionShown ? "companion" : "origin";
        if (IsCompanionShown)
        {
            originInfo.Icon.Sprite = IconProvider.CompanionsIcon;
            Explain(originInfo, "companion", "companion_description", () => []);
        }
        else if (origin != null)
        {
            originInfo.Icon.Sprite = ContentManager.GetContent<FlagSprites>()?.GetCountrySprite(origin.c, noFallback: false);
            originInfo.Explain(LocaProvider.Localize("origin_world"), () => DescribeOrigin(origin));
        }
    }

    static string DescribeOrigin(GameWorld origin)
    {
        string name = $"{WorldSelectLocaHelper.GetLocalizedWorldName(origin.d)} ({WorldSelectScreen.GetCountryCode(origin)})";
        string text = LocaProvider.Localize("origin_world_tooltip", name);
        // Leads to the world that the origin has become. If even that one counts as merged, the
        // chain ends in a world the config lacks; this is logged, and the text is built with what
        // was found.
        var current = GameModel.Config.FollowMerges(origin);
        if (current.WasMerged)
            Log.Warning($"World {current.i} was merged but merge target cannot be found in config. Server origin info tooltip is displayed incompletely..");
        // A world that leads only to itself needs no more than its name.
        if (current == origin) return text;
        return $"{text}\n\n{LocaProvider.Localize("current_game_world", WorldSelectLocaHelper.GetLocalizedWorldName(current.d))}\n"
            + $"{WorldSelectScreen.ShowWorldMergeDate(current)}\n\n{WorldSelectScreen.GetMergedWorldList(current)}";
    }

    void OnRankInfoClicked()
    {
        // The ranking is already open behind such a sheet, so there is nowhere to go.
        if (ScreenManager.Instance!.CurrentScreenType == ScreenType.HallOfFame && sheet.Mode == CharacterScreenMode.Other) return;
        if (sheet.IsOwnPlayer) Features.Open(NavigationSection.HallOfFameNational);
        else if (Player.Name != "") new OpenRankingForPlayerCommand(Player.Name, RankingType.Heroes, openIfPlayerNotFound: false).Execute();
    }

    void OnScrapbookInfoClicked() => Features.Open(NavigationSection.ScrapbookLibrary);
}
