/*
 * Shows the own guild's members in one of three tabs, whose number is static and so outlives the
 * screen. ShowTab sets the controller, clears selections and calls Refresh, which fills only the
 * visible tab. Guild news calls Refresh directly and leaves the explicit deselecting out. Logging
 * out returns to the first tab.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The own guild's members: who fights, who has bought what, and their management. It opens at the tab it was left at.</summary>
public sealed class GuildMemberListScreen : AMemberListScreen
{
    /// <summary>
    /// Any other number stands for the management tab, which is why the code below treats it as the
    /// remaining case.
    /// </summary>
    const int FightTab = 0, UpgradeTab = 1;

    /// <summary>Also that of the next book: upright a question takes its place.</summary>
    static int currentActiveTab;

    [Bound] TabController tabController = null!;
    [Bound] KestroScrollList memberFightList = null!;
    [Bound] KestroScrollList memberUpgradeList = null!;
    [Bound] GuildMemberManagement management = null!;

    public override ScreenType Type => ScreenType.GuildMemberList;
    public override ACommand? AfterCloseClickedAction => Properties.LeadBack();

    /// <summary>
    /// In the management tab the keys work only once a member is selected there.
    /// </summary>
    protected override KestroScrollList? SteppedList => currentActiveTab switch
    {
        FightTab => memberFightList,
        UpgradeTab => memberUpgradeList,
        _ => management.MemberList.SelectedIndex >= 0 ? management.MemberList : null,
    };

    /// <summary>
    /// Null while the screen is upright or something else than the hub is current; callers then
    /// skip the hub's part.
    /// </summary>
    static GuildHUBScreen? Hub => ScreenManager.IsLandscape ? screenManager.CurrentScreen as GuildHUBScreen : null;

    public override void RegisterEvents() => Follow(GameModel.Guilds.Own, Refresh);
    public override void OnPlayerLogout() => Forget();

    public override void OnOpenScreen()
    {
        // Comes before ShowTab, which may update the management at once if that was the last tab.
        management.Setup(Guild, reopen: () => BackToTab(Type)?.Execute());
        ShowTab();
    }

    public void OnTabChanged(int tabID)
    {
        // Also stops a repeated round if setting the controller's tab in ShowTab reports back
        // here.
        if (tabID == currentActiveTab) return;
        currentActiveTab = tabID;
        ShowTab();
        Hub?.CloseOnlySubscreens();
    }

    public override void OnMemberClicked(string playerName)
    {
        Hub?.ToogleTitle(false);
        base.OnMemberClicked(playerName);
    }

    void ShowTab()
    {
        tabController.Tab = currentActiveTab;
        foreach (var list in new[] { memberFightList, memberUpgradeList, management.MemberList }) list.Deselect();
        Refresh();
    }

    void Refresh()
    {
        ShowDetails();
        // Takes as many seats from the start as there are real members, which relies on these
        // standing before the others in Members.
        if (currentActiveTab == FightTab) AGuildMemberItem.Fill(memberFightList, Guild, 0, Guild.RealMembers);
        else if (currentActiveTab == UpgradeTab) AGuildMemberItem.Fill(memberUpgradeList, Guild, 0, Guild.RealMembers);
        else management.UpdateTab();
    }

    static void Forget() => currentActiveTab = FightTab;
}
