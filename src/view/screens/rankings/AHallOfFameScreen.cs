namespace KestroGames.Varnquist.View.Screens;

/// <summary>A hall with a ranking on each tab. In landscape the selected entry is shown beside it.</summary>
public abstract class AHallOfFameScreen : AVQScreen<RankingScreenProperties>
{
    const int GuildsTab = 1;

    [Bound] TabController tabController = null!;
    [Bound] KestroInputField jumpIndexInput = null!;
    [Bound] protected List<AListController> controllers = [];

    AListController? activeController;

    /// <summary>The list that the player asked for last.</summary>
    RankingType wantedType;

    public override string AmbientSound => "halloffame";

    public override ContentIdentifier[] PreloadList =>
        [ContentManager.IdentifierHelper(typeof(PlayerIconSprites)), ContentManager.IdentifierHelper(typeof(FlagSprites))];

    /// <summary>The list of the first tab; the others follow it.</summary>
    protected abstract RankingType FirstType { get; }

    public override void OpenSubscreens()
    {
        if (!ScreenManager.IsPortrait) new ShowPlayerCommand(null, ScreenPosition.Right, CharacterScreenMode.None).Execute();
    }

    public override void RegisterEvents() => FollowSearch(jumpIndexInput, OnSearchClicked);

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        jumpIndexInput.Text = "";
        wantedType = Properties.RankingType;
        Run(DelayedSetTab());
    }

    /// <summary>The empty sheet opens after the hall, and would replace the first entry's.</summary>
    IEnumerable<Wait> DelayedSetTab()
    {
        yield return Wait.FrameEnd;
        SetTab(Properties.RankingType, Properties.Rank);
    }

    // ---- tabs

    public void OnHeroesClicked() => TurnTo(FirstType);
    public void OnGuildsClicked() => TurnTo(FirstType + GuildsTab);

    protected void TurnTo(RankingType type)
    {
        wantedType = type;
        OpeningRequests.ForgetWishes();
        OwnRank.Find(GameModel, type, SetTab);
    }

    void SetTab(RankingType type, long rank)
    {
        if (!Visible || type != wantedType) return;
        int tab = Math.Clamp(type - FirstType, 0, controllers.Count - 1);
        tabController.Tab = tab;
        activeController = controllers[tab];
        foreach (var controller in controllers) controller.Object.Active = controller == activeController;
        activeController.Init(rank);
    }

    // ---- search and keys

    /// <summary>An empty field leads to oneself, or to the own guild.</summary>
    public void OnSearchClicked()
    {
        if (activeController == null) return;
        var own = GameModel.Players.Own;
        string typed = jumpIndexInput.Text = jumpIndexInput.Text.Trim();
        activeController.Search(typed != "" ? typed : activeController.ListControllerType == ListControllerType.Guild ? own.GuildName : own.Name);
        Input.Selected = null;
    }

    public void OnInputFieldDeselected(string text) => InputHandler.IgnoreKeysAfterSearch();

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this) || HasSubscreen(ScreenType.OtherGuildMemberList)) return;
        if (Input.WentUp(Key.Up)) activeController?.Previous(clickOnEntry: false);
        else if (Input.WentUp(Key.Down)) activeController?.Next(clickOnEntry: false);
    }

    /// <summary>Escape goes one step back: out of a comparison, a member's sheet, a guild's members, and only then out of the hall.</summary>
    public override bool StopScreenClosing
    {
        get
        {
            if (GetSubScreen<CharacterPortraitScreen>(ScreenType.CharacterPortrait) is not { } sheet) return Close(ScreenType.OtherGuildMemberList);
            if (!ItemViewHelper.IsSideBySideComparison()) return tabController.Tab == GuildsTab && Close(ScreenType.CharacterPortrait);
            CloseSubScreensAtPos(ScreenPosition.Left);
            if (sheet.Properties.SourceScreenInfo?.Guild != null) new ReopenOtherGuildMemberListAction().Execute();
            return true;
        }
    }

    bool Close(ScreenType subscreen)
    {
        if (!HasSubscreen(subscreen)) return false;
        new CloseSubscreenAction(subscreen).Execute();
        return true;
    }
}
