/*
 * Shows the guild's arms, leader, hero and pet, and opens its tabs. In landscape a tab is a
 * subscreen on the left and one is always opened with the hub; in portrait it is a dialog over the
 * hub, opened only on request. FirstTab chooses it from Properties, and OpenTab shows it either
 * way. Changes to the guild rebuild Properties and redraw through ShowGuild, while losing the
 * guild leads back to the town.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The own guild's club house. Its furniture opens the four tabs: beside it, or upright over it.</summary>
public sealed class GuildHUBScreen : AGuildScreen<GuildScreenProperties>
{
    /// <summary>In the order of the template's boards.</summary>
    static readonly ScreenType[] tabs = [ScreenType.GuildOverview, ScreenType.GuildMemberList, ScreenType.GuildActions, ScreenType.GuildUpgrades];

    [Bound] SceneObject titleRect = null!;
    [Bound] COAView coa = null!;
    [Bound] PortraitComponent guildLeaderPortrait = null!;
    [Bound] ToolTip guildLeaderTooltip = null!;
    [Bound] PortraitComponent guildHeroPortrait = null!;
    [Bound] ToolTip guildHeroTooltip = null!;
    [Bound] Image weaponsImage = null!;
    [Bound] Image guildPetSprite = null!;
    [Bound] GuildTournamentRankView guildTournamentRankView = null!;
    [Bound] KestroButtonGroup kestroButtonGroup = null!;
    [Bound] List<KestroButton> boards = [];

    public override ScreenType Type => ScreenType.GuildHUB;

    /// <summary>Escape closes a comparison first, then a member's sheet, and only then the hub.</summary>
    public override bool StopScreenClosing =>
        (ScreenManager.IsLandscape && ItemViewHelper.IsSideBySideComparison() && CloseSubScreensAtPos(ScreenPosition.Left)) || CloseOnlySubscreens();

    Guild Guild => Properties.Guild;

    bool CanFightAnything => GuildHelper.CanCurrentlyJoinAnyGuildFight(GameModel) || GuildHelper.CanCurrentlyDeclareGuildFights(GameModel);

    /// <summary>
    /// Landscape always yields a tab, with the member list as the last resort; portrait yields null
    /// unless Properties asks for one. With a fight to join and no flags set, landscape opens
    /// GuildActions and portrait just the hub. The order of the conditions decides when several
    /// flags are set.
    /// </summary>
    ScreenType? FirstTab => ScreenManager.IsLandscape
        ? Properties.ShowGuildUpgrades ? ScreenType.GuildUpgrades
            : CanFightAnything || Properties.ShowGuildActions ? ScreenType.GuildActions
            : ScreenType.GuildMemberList
        : Properties.ShowGuildActions ? ScreenType.GuildActions
            : Properties.ShowMemberList ? ScreenType.GuildMemberList
            : Properties.ShowGuildUpgrades ? ScreenType.GuildUpgrades
            : null;

    public override void RegisterEvents()
    {
        // The event is static and would hold on to this screen's arms after closing, so
        // UnregisterEvents must remove the same handler.
        COAEditorScreen.COAChanged += coa.SetCOA;
        Follow(GameModel.Guilds.Own, UpdateGuildInfos);
        Follow(GameModel.Players.Own, LeaveWithoutGuild);
    }

    public override void UnregisterEvents() => COAEditorScreen.COAChanged -= coa.SetCOA;

    public override void OnOpenScreen()
    {
        ShowGuild();
        guildTournamentRankView.SetGuildTournamentRank(Guild, RankingType.None);
        ToogleTitle(true);
    }

    public override void OpenSubscreens()
    {
        // FirstTab is never null in landscape, so its value can be taken without a check.
        if (ScreenManager.IsLandscape) OpenTab(FirstTab!.Value);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // A suggested design goes first: the editor opens, and in portrait no tab is opened as
        // well.
        if (Properties.SuggestedCOA != null) OnCOAEditClicked();
        else if (ScreenManager.IsPortrait && FirstTab is { } tab) OpenTab(tab);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        GlintHelper.UpdateGlint(MaterialProvider.Glint);
    }

    public void OnCOAButtonClicked() => OpenTab(ScreenType.GuildOverview);
    public void OnLeaderFrameClicked() => OpenTab(ScreenType.GuildMemberList);
    public void OnFightsClicked() => OpenTab(ScreenType.GuildActions);
    public void OnUpgradesClicked() => OpenTab(ScreenType.GuildUpgrades);
    public void OnRankButtonClicked() => new StartGuildTournamentCommand(reachedNewLevel: false, Guild.Name, raidArea: 0).Execute();
    public void OnCOAEditClicked() => DesignArms(Properties.SuggestedCOA);
    public void ToogleTitle(bool isActive) => titleRect.Active = isActive;

    /// <summary>Opens the editor with a design, or with none with the guild's. False when the hub is not on screen.</summary>
    public static bool DesignArms(COA? design)
    {
        if (screenManager.CurrentScreen is not GuildHUBScreen hub) return false;
        // Cleared so that the same suggestion doesn't open the editor again. The design has
        // already arrived as an argument, so nothing is lost when OnCOAEditClicked passes this
        // very property.
        hub.Properties.SuggestedCOA = null;
        new OpenDialogAction<GuildScreenProperties>(ScreenType.COAEditor, new(hub.Guild) { SuggestedCOA = design }).Execute();
        return true;
    }

    /// <summary>Closes a member's sheet that covers the hub; false when there is none.</summary>
    public bool CloseOnlySubscreens()
    {
        // False tells StopScreenClosing that nothing was closed here and the hub itself may go.
        if (ScreenManager.IsPortrait || !HasSubscreen(ScreenType.CharacterPortrait)) return false;
        CloseSubscreen(ScreenType.CharacterPortrait);
        ToogleTitle(true);
        return true;
    }

    void OpenTab(ScreenType tab)
    {
        if (ScreenManager.IsPortrait)
        {
            new OpenDialogAction<GuildScreenProperties>(tab, Properties).Execute();
            return;
        }
        // The tab shown before makes room first, as they all share the left side.
        CloseSubscreens();
        OpenSubscreen(tab, Properties, ScreenPosition.Left);
        foreach (var board in boards) kestroButtonGroup.DeactivateSelectionState(board);
        // The tab's place in tabs is also its board's place: GuildActions stands at index 2 and
        // lights the third board. A screen missing from tabs would give -1 and throw.
        kestroButtonGroup.ActivateSelectionState(boards[Array.IndexOf(tabs, tab)]);
    }

    /// <summary>By whichever answer the player learns that he has left, or has been shown the door.</summary>
    void LeaveWithoutGuild()
    {
        if (!GameModel.Guilds.HasOwnGuild) new OpenTownCommand().Execute();
    }

    void UpdateGuildInfos()
    {
        // Without a guild there is nothing to redraw; LeaveWithoutGuild takes care of that case.
        if (GameModel.Guilds.Own is not { } own) return;
        // Guild reads from Properties, so they must be replaced before ShowGuild, or it would draw
        // the old guild.
        Properties = new(own, Properties.ShowMemberList, showGuildUpgrades: Properties.ShowGuildUpgrades);
        ShowGuild();
    }

    void ShowGuild()
    {
        coa.SetGuildName(Guild.Name);
        coa.SetCOA(Guild.COA);
        // The weapons appear only while a guild fight can be joined or declared.
        weaponsImage.Object.Active = CanFightAnything;
        weaponsImage.Material = MaterialProvider.Glint;
        guildPetSprite.Object.Active = Guild.PetID > 0;
        if (Guild.PetID > 0) MonsterSprites.Load(guildPetSprite, GuildPetView.MonsterOf(Guild.PetID));
        Seat(guildLeaderPortrait, guildLeaderTooltip, Guild.Leader, Guild.LeaderGender, Guild.LeaderRace, Guild.LeaderClass, Guild.LeaderFace);
        // Class 0 means that no hero is set; the null member then empties the seat.
        var hero = Guild.HeroClass != 0 ? Guild.GetMember(Guild.HeroID) : null;
        Seat(guildHeroPortrait, guildHeroTooltip, hero, Guild.HeroGender, Guild.HeroRace, Guild.HeroClass, Guild.HeroFace);
    }

    /// <summary>
    /// Fills one seat of honour. Without a member the portrait is hidden and the tooltip says "-";
    /// with a member but no face, the portrait keeps the character it had. The name is escaped so
    /// that markup in it isn't interpreted.
    /// </summary>
    static void Seat(PortraitComponent portrait, ToolTip tip, GuildMember? member, Gender gender, Race race, Class own, FaceData? face)
    {
        tip.GetValues = () => [RichText.Escape(member?.Name ?? "-")];
        portrait.Object.Active = member != null;
        if (member != null && face != null) portrait.Character = new Character { Gender = gender, Race = race, Class = own, Portrait = face };
    }
}
