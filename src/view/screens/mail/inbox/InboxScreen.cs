namespace KestroGames.Varnquist.View.Screens;

/// <summary>
/// The post office's rack, with four lists. In landscape it is the left half, and what is chosen shows on the right.
/// Each list keeps its selection while the screen is closed.
/// </summary>
public sealed partial class InboxScreen : AVQScreen<InboxScreenProperties>
{
    public const int PlayerMailTab = 0, SystemMailTab = 1, BattlesTab = 2, FriendsTab = 3;

    [Bound] TabController tabController = null!;

    /// <summary>One of each for every tab.</summary>
    [Bound] List<KestroScrollList> lists = [];
    [Bound] List<SceneObject> emptyHints = [];

    /// <summary>Asking for the inbox while it is open turns to the next tab.</summary>
    bool isSwitchingTabs;

    /// <summary>The inbox, while it is the screen that the player is on.</summary>
    public static InboxScreen? Current => ScreenManager.Instance?.GetScreen<InboxScreen>(ScreenType.Inbox);

    public int Tab { get; private set; }

    public override ScreenType Type => ScreenType.Inbox;
    public override NavigationSection NavigationSection => NavigationSection.Mail;
    public override ContentIdentifier[] PreloadList => [ContentManager.IdentifierHelper(typeof(PlayerIconSprites))];

    /// <summary>A comparison that lies over the lists is closed first.</summary>
    public override bool StopScreenClosing =>
        Subscreens.Exists(screen => screen is ICharacterSheet { IsCompareView: true }) && CloseSubScreensAtPos(ScreenPosition.Left);

    KestroScrollList ActiveList => lists[Tab];

    public override void RegisterEvents()
    {
        Follow(GameModel.Messages, OnMessagesChanged);
        Follow(GameModel.CombatLog, OnCombatLogChanged);
        Follow(GameModel.Friends, InitFriends);
    }

    public override void OnOpenScreen()
    {
        var messages = GameModel.Messages;
        var log = GameModel.CombatLog;
        var friends = GameModel.Friends;
        Bind<MessageItem, Message>(PlayerMailTab, () => messages.StoredPlayerMessages, messages.GetPlayerMessageFromIndex);
        Bind<MessageItem, Message>(SystemMailTab, () => messages.StoredSystemMessages, messages.GetSystemMessageFromIndex);
        Bind<CombatItem, CombatLogEntry>(BattlesTab, () => log.Count, log.GetCombatLogFromIndex);
        Bind<FriendItem, Friend>(FriendsTab, () => friends.Count, friends.GetFriendByIndex);
        SetTab(Properties.Mode switch
        {
            InboxScreenMode.Toggle => isSwitchingTabs ? (Tab + 1) % lists.Count : Tab,
            InboxScreenMode.SystemInbox => SystemMailTab,
            InboxScreenMode.Battles => BattlesTab,
            InboxScreenMode.Friends => FriendsTab,
            _ => PlayerMailTab,
        });
        isSwitchingTabs |= Properties.Mode == InboxScreenMode.Toggle;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        Refresh();
        if (GameModel.Messages is { Capacity: > 0 } messages && messages.MessageCount >= messages.Capacity - 1)
            new OpenDialogAction(new() { TitelTextID = "mailbox_full_title", ContentTextID = "mailbox_full_text" }, PopupType.Automatic).Execute();
    }

    public override void OnLocalize() => ActiveList.ForceUpdateList();

    public override void OnCloseScreen()
    {
        isSwitchingTabs = false;
        wantedMessage = 0;
        GameModel.Messages.UnreadMessages = 0;
        GameModel.Messages.Changed();
    }

    public override void OnPlayerLogout()
    {
        foreach (var list in lists)
        {
            list.SelectIndexSilently(0);
            list.ScrollToTop();
        }
        Tab = PlayerMailTab;
        isSwitchingTabs = false;
    }

    public void OnPlayerMailClicked() => TurnTo(PlayerMailTab);
    public void OnSystemMailClicked() => TurnTo(SystemMailTab);
    public void OnBattlesClicked() => TurnTo(BattlesTab);
    public void OnFriendsClicked() => TurnTo(FriendsTab);

    public void UpdateButtons()
    {
        UpdateMailButtons();
        UpdateCombatButtons();
        UpdateFriendButtons();
    }

    /// <summary>Takes away what lies over the desk, and forgets a message that is still being fetched for it.</summary>
    public void ClearRightHalf()
    {
        wantedMessage = 0;
        CloseSubScreensAtPos(ScreenPosition.Right);
    }

    public override void HandleKeyInput()
    {
        if (HasSubscreen(ScreenType.GuildMemberList) || !InputHandler.ListenToKeys(this)) return;
        if (Input.WentUp(Key.Up)) ActiveList.SelectPrevious();
        else if (Input.WentUp(Key.Down)) ActiveList.SelectNext();
    }

    protected override void OnUpdate()
    {
        PulseMailCount();
        HandleInput();
    }

    void Bind<TRow, TEntry>(int tab, Func<int> count, Func<int, TEntry?> entryAt) where TRow : AInboxItem<TEntry> where TEntry : class
    {
        lists[tab].GetCount = count;
        lists[tab].GetData = entryAt;
        lists[tab].UpdateItemAction = (index, row, entry) => ((TRow)row).UpdateItem((TEntry)entry!, isLast: index == count() - 1);
    }

    void TurnTo(int tab)
    {
        if (tab != Tab) SetTab(tab);
        else if (tab != SystemMailTab) return;
        Refresh();
    }

    /// <summary>The desk is always the first screen on the right; sheets and monsters lie over it.</summary>
    void SetTab(int tab)
    {
        if (tab != Tab) OpeningRequests.ForgetWishes();
        Tab = tab;
        tabController.SetTabWithoutNotify(tab);
        removeFriendButton.ResetConfirmation("delete");
        ClearDesk();
    }

    static void ClearDesk()
    {
        if (ScreenManager.IsLandscape) new OpenMailCommand(MailScreenMode.Empty).Execute();
    }

    /// <summary>Shows the active list anew, and in landscape its chosen entry beside it.</summary>
    void Refresh()
    {
        ShowLists();
        if (ScreenManager.IsPortrait) ActiveList.ScrollToSelection();
        else if (ActiveList.ItemCount > 0) ActiveList.ClickSelected();
        else ClearDesk();
    }

    void ShowLists()
    {
        foreach (var (list, hint) in lists.Zip(emptyHints))
        {
            list.SelectIndexSilently(Math.Clamp(list.SelectedIndex, 0, Math.Max(0, list.ItemCount - 1)));
            list.ForceUpdateList();
            hint.Active = list.ItemCount == 0;
        }
        UpdateButtons();
    }
}
