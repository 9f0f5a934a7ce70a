/*
 * Works the options as a player does and checks the switches on screen against the model, the
 * stored preferences and the practice world. A test makes its own client, opens a tab and uses the
 * small helpers, which find controls by name on what is open at the moment. To tell stored from
 * merely shown, some tests load the settings again before they compare. Others disturb a command
 * through Suffer and expect the screen to follow what the world really did. The later tests go
 * beyond the options to holidays, rating, support and the developers' bar.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Switches that act, stay as they were set, and tell the truth when the world does not listen.</summary>
public class OptionsTests : WithClient
{
    static bool IsOn(string name) => Find(name).Get<Toggle>()!.IsOn;

    /// <summary>
    /// Calls the menu's own handler as if the entry had been picked, without opening the list. The
    /// change is not silent, so its consequences follow, such as the question about a restart.
    /// </summary>
    static void Choose(string dropDown, int entry) => Find(dropDown).Get<DropDownMenu>()!.OnSelectionChanged(entry, changeSilent: false);

    /// <summary>
    /// The value of the enum serves as the position of the button, so both must keep the same
    /// order.
    /// </summary>
    void ChooseTab(SettingsTab tab) => client.Click(Find("settingsTabBar").Get<TabController>()!.TabButtons[(int)tab].Object);

    [Theory]
    [InlineData(SettingsTab.Gameplay, "compareItemsToggle itemYieldToggle backpackOpenToggle saveSpeedToggle tvInShopToggle tvToggle", false)]
    [InlineData(SettingsTab.Display, "wheelAnimationToggle redGreenToggle upgradeNotificationToggle timerToggle eventAnimationsToggle eventEffectsToggle",
        true)]
    [InlineData(SettingsTab.Audio, "chatSoundToggle", false)]
    public void Every_switch_is_stored(SettingsTab tab, string switches, bool portrait)
    {
        client = new PlayedClient(portrait).Enter().OpenOptions(tab);
        string[] names = switches.Split(' ');
        // The array is filled before the first click, so each wanted value is the opposite of what
        // was set at the start.
        bool[] wanted = [.. names.Select(name => !IsOn(name))];
        foreach (string name in names) client.Reach(name);
        client.Host.Press(Key.Escape);
        Await(ScreenType.Town);

        // Loads what was really stored; otherwise the values still in memory would satisfy the
        // check.
        Model.Settings.LoadFromPreferences();
        client.OpenOptions(tab);
        Assert.Equal(wanted, names.Select(IsOn));
    }

    [Fact]
    public void Sliders_and_the_language_act_at_once()
    {
        client = new PlayedClient().Enter().OpenOptions(SettingsTab.Display);
        client.Click(Find("brightness").Find("slider")!);
        Assert.Equal(0.7f, ScreenManager.Instance!.Brightness, precision: 3);

        ChooseTab(SettingsTab.Audio);
        // Dragged far to the right, so that the slider ends at its maximum: 1 in the player and,
        // as checked below, 100 in the preferences.
        client.Host.Drag(Find("masterVolume").Find("slider")!, new(400, 0));
        Assert.Equal((1, true), (SoundPlayer.MainVolume, IsShown("suffering")));

        ChooseTab(SettingsTab.Language);
        client.Click(OnTop.Object.GetAllBelow<FlagTile>().Single(tile => tile.Code == "de").Object);
        client.Settle();
        // The language must have reached the texts, the model, and so must the volume have reached
        // the preferences.
        Assert.Equal(("de", "de", 100), (LocaProvider.CurrentLanguage, Model.UserSettings.Language, Preferences.GetInt(Settings.VOLUME_MASTER)));
        Assert.StartsWith("Du spielst", TextOf("statusText"));
    }

    [Fact]
    public void Escape_closes_an_open_list_before_the_options()
    {
        client = new PlayedClient().Enter().OpenOptions(SettingsTab.Display);
        // Opens the list, so that the first Escape has something to close before the options
        // themselves.
        Find("menuLayoutDropDown").Get<DropDownMenu>()!.OnDropDownButtonClicked();
        client.Host.Press(Key.Escape);
        Assert.Equal(ScreenType.Options, OnTop.Type);
        client.Host.Press(Key.Escape);
        Await(ScreenType.Town);
    }

    [Fact]
    public void What_needs_a_restart_is_taken_back_without_one()
    {
        client = new PlayedClient().Enter().OpenOptions(SettingsTab.Display);
        // The initial state is kept because the test must not depend on which graphics are the
        // default.
        bool wasSharp = IsOn("hdToggle");
        Click("hdToggle");
        Click("cancelButton");
        Choose("menuLayoutDropDown", (int)MenuLayout.Classic);
        Await(ScreenType.Dialog);
        // Escape has to count as a refusal just like the cancel button used above.
        client.Host.Press(Key.Escape);
        Model.Settings.LoadFromPreferences();
        // SdGraphics means the opposite of the switch, so with sharp graphics on at the start the
        // expected values are true, false and the first layout.
        Assert.Equal((wasSharp, !wasSharp, 0), (IsOn("hdToggle"), Model.Settings.SdGraphics, Find("menuLayoutDropDown").Get<DropDownMenu>()!.SelectedIndex));

        Choose("menuLayoutDropDown", (int)MenuLayout.Classic);
        Await(ScreenType.Dialog);
        Click("okButton");
        // The restart takes the panels down and builds them again, so both a new navigation panel
        // and the chosen layout are awaited before the preference is read.
        client.Host.Until(() => PanelManager.Instance?.NavigationPanel != null && Model.Settings.SelectedMenuLayout == MenuLayout.Classic, what: "the restart");
        Assert.Equal((int)MenuLayout.Classic, Preferences.GetInt(Settings.MENU_LAYOUT));
    }

    [Fact]
    public void Notifications_can_be_chosen_once_the_device_allows_them()
    {
        client = new PlayedClient().Enter().OpenOptions(SettingsTab.Gameplay);
        // Until the device gives its permission the switch can't be used; the practice button
        // below grants it.
        Assert.False(Find("pushToggle").Get<Toggle>()!.Interactable);
        client.Reach("nativeSettingsButton");
        client.Click("practice_push_allow");
        client.Reach("pushToggle");
        client.Reach("pushCategoryToggles");
        ChooseTab(SettingsTab.Audio);
        // The click on the categories takes out just the events, so their value is missing from
        // 31. The cast lets both sides be compared as numbers.
        Assert.Equal(31 - (int)PushNotificationStatus.NotificationsEvents, (int)Model.UserSettings.NotificationStatus);
    }

    [Fact]
    public void The_stream_is_linked_in_the_browser_and_unlinked_after_a_question()
    {
        client = new PlayedClient().SignIn().OpenOptions(SettingsTab.Account);
        // Instead of a browser, a plain request calls the page and drops its answer. That is
        // enough for the practice world to link the stream.
        Device.OpenAddress = page => Web.Send(new(page), _ => { });
        client.Reach("streamingButton");
        // Leaving the account tab and returning brings up the dialog about the new link.
        ChooseTab(SettingsTab.Audio);
        ChooseTab(SettingsTab.Account);
        Await(ScreenType.Dialog);
        Click("okButton");
        Assert.Equal(ScreenType.None, Dialog);
        // Refusing comes first, because the link must still be there for the second round to
        // remove it.
        foreach (var (answer, staysLinked) in ((string, bool)[])[("cancelButton", true), ("okButton", false)])
        {
            client.Reach("streamingButton");
            Click(answer);
            Assert.Equal(staysLinked, TextOf("streamingText").Contains("Barnaby"));
        }
    }

    [Fact]
    public void A_flag_is_hoisted_and_struck()
    {
        client = new PlayedClient().Enter().OpenOptions(SettingsTab.Character);
        // The flag is hoisted first, so that the empty code in the second round has one to take
        // down.
        foreach (string code in (string[])["at", ""])
        {
            client.Reach("flagButton");
            client.Click(OnTop.Object.GetAllBelow<FlagTile>().Single(tile => tile.Code == code).Object);
            Click("confirmFlagButton");
            Assert.Equal(code, Model.UserSettings.Flag);
        }
    }

    [Theory]
    [EveryFault("UserSettingsUpdate")]
    public void A_switch_of_the_world_shows_the_truth(string command, FaultKind fault)
    {
        client = new PlayedClient().Enter().OpenOptions(SettingsTab.Character);
        Suffer(command, fault, () => client.Reach("groupInviteToggle"));
        // The poll fetches the world's state, so a switch that the client had set wrongly has been
        // corrected by now.
        client.Do(new PollRequest());
        // With Lost and Late the command reaches the world and only the answer suffers. The switch
        // begins as on, so it must be off after these two, and still on after the others.
        bool wasHeard = fault is FaultKind.Lost or FaultKind.Late;
        Assert.Equal((!wasHeard, !wasHeard), (IsOn("groupInviteToggle"), Model.UserSettings.GroupInvite));
    }

    [Theory]
    [EveryFault("VacationStart")]
    public void Only_a_holiday_that_has_begun_is_announced(string command, FaultKind fault)
    {
        client = new PlayedClient();
        client.OfferHoliday(70);
        Click("okButton");
        // The first consent only leads to a second question, and nothing may have been paid by
        // then.
        Assert.Equal(70, Model.Underworld.TimeMachineMushrooms);
        Suffer(command, fault, () => Click("okButton"));
        // If the world heard the command the holiday has begun, and the player stands before the
        // character selection with the notice open. Otherwise he stays in the options with all 70
        // mushrooms.
        if (fault is FaultKind.Lost or FaultKind.Late) Assert.Equal((ScreenType.PlayerSelect, ScreenType.VacationMode), (Screen, Dialog));
        else Assert.Equal((ScreenType.Options, 70), (Screen, Model.Underworld.TimeMachineMushrooms));
    }

    [Fact]
    public void A_holiday_is_paid_by_the_day_and_its_reward_is_shown_once()
    {
        client = new PlayedClient();
        client.OfferHoliday(200);
        Click("okButton");
        Click("okButton");
        Await(ScreenType.VacationMode);
        Click("okButton");
        // Two days in seconds, 172,800. Of the 200 mushrooms 30 are left at the end, so the
        // holiday has cost 170.
        client.Wait(2 * 86_400);
        new LoginCommand(PlayedClient.Name, PlayedClient.Password).Execute();
        Await(ScreenType.VacationModeReward);
        Click("okButton");
        // Confirming the reward clears the list, so it can't be shown a second time.
        Assert.Equal((30, 0), (Model.Underworld.TimeMachineMushrooms, Model.VacationMode.Rewards.Count));
    }

    [Fact]
    public void A_hero_of_the_account_comes_back_from_his_holiday_by_his_card()
    {
        client = new PlayedClient().SignIn();
        var account = SsoManager.CurrentVQAccount;
        client.Do(new VQAccountCreateCharacterRequest(account.UserID, "Sir Towel", Gender.Male, Race.Elf, Class.Scout, new FaceData(), "", "en"));
        // The list has to arrive before the login can name a character, so the login runs in its
        // callback. Single also demands that the account holds only this one hero.
        VQAccountRequest.CharacterList(() => new VQAccountCharacterLoginAction(account.UserID, account.Characters.characters.Single().id).Execute(), null);
        client.Host.Until(() => Model.Server.IsConnected, what: "the login");
        client.Bless("timemachine", 70);
        client.OpenOptions(SettingsTab.Character).Reach("autoLoginToggle");
        Assert.Equal((true, "Sir Towel"), (IsOn("autoLoginToggle"), account.Characters.AutoLoginCharacter?.name));
        client.Reach("vacationButton");
        Click("okButton");
        Click("okButton");
        Await(ScreenType.VacationMode);
        Click("okButton");
        // Finds the card by the state of its hero, so the selection must already know of the
        // holiday.
        client.Click(Main.Root.GetAllBelow<CharacterSelectButton>().Single(card => card.PlayerData.IsVacationModeActive).Object);
        Click("okButton");
        // The first consent only asks again; the hero is still logged out here, and the second one
        // ends the holiday and brings him to town.
        Assert.False(Model.Server.IsConnected);
        Click("okButton");
        Await(ScreenType.Town);
    }

    [Fact]
    public void The_rating_waits_two_weeks_and_takes_no_for_an_answer()
    {
        client = new PlayedClient().Enter().CloseDialogs();
        Assert.False(new RateAppAction(forceShow: false).CanExecute);
        // 14 days are 1,209,600 seconds, so this is one second past the two weeks.
        client.Wait(1_209_601);
        client.CloseDialogs();
        new RateAppAction(forceShow: false).Execute();
        Await(ScreenType.Dialog);
        Click("cancelButton");
        client.CloseDialogs();
        // The refusal is remembered, so the question stays away although the time has passed.
        Assert.False(new RateAppAction(forceShow: false).CanExecute);

        var opened = new List<string>();
        Device.OpenAddress = opened.Add;
        // The world refuses the vote, yet the store page must open and the rating must be noted as
        // done.
        client.World.Control.Fail("PlayerVoteForApp", FaultKind.Refused);
        new RateAppAction(forceShow: true).Execute();
        Await(ScreenType.Dialog);
        Click("okButton");
        // Single fails if the page was opened twice or not at all.
        Assert.Equal((BuildSettings.StorePage, -2), (opened.Single(), Preferences.GetInt("app_rate_state")));
    }

    [Fact]
    public void The_support_answers_remembers_and_hands_over()
    {
        client = new PlayedClient().Visit(NavigationSection.Support);
        Click("supportButton");
        Click("questionField");
        // The tag has to appear in the conversation as typed and not act as markup. The capitals
        // test that the question about sound is recognized whatever its case.
        client.Host.Type("<b>Too LOUD!");
        Click("sendButton");
        Click("elsewhereButton");
        Assert.Equal(ScreenType.QRCodeDialog, Dialog);
        EscapeDialogs();
        // Closing and opening the support again must bring back the talk, with the answer as its
        // last words.
        Click("supportButton");
        Assert.Contains("<b>Too LOUD!", TextOf("conversationText"));
        Assert.EndsWith(LocaProvider.Localize("support_answer_sound"), TextOf("conversationText"));

        // This question is not sent, so it must come back as a draft in the field.
        client.Fill("questionField", "And");
        EscapeDialogs();
        Click("supportButton");
        Assert.Equal("And", Find("questionField").Get<KestroInputField>()!.Text);
    }

    [Fact]
    public void The_developers_bar_is_for_test_worlds_and_every_button_can_be_pressed()
    {
        client = new PlayedClient();
        var panel = DebugPanel.Instance!;
        // In an ordinary world switching the panel on must leave the bar hidden; it appears only
        // after entering the test world below.
        panel.Toggle();
        Assert.False(panel.Object.Find("bar")!.ActiveInHierarchy);
        client.EnterWorld("test1").Bless("comics", 1);
        client.CloseDialogs();
        // The real film is painted in the background and would arrive at any moment.
        Model.Config.dungeon_video_url = "https://content.varnquist.invalid/no-film.avi";
        // Collected into an array first, since the clicks change the objects while the loop runs.
        var buttons = panel.Object.Find("bar")!.GetAllBelow<KestroButton>().ToArray();
        var shown = new HashSet<ScreenType>();
        foreach (var button in buttons)
        {
            client.Click(button.Object);
            // Both the screen and the dialog are noted after each click, because a button may open
            // either.
            shown.UnionWith([Screen, Dialog]);
            // A running fight has to be ended before the next button can be tried.
            if (Screen == ScreenType.Fight) SkipFight();
            client.CloseDialogs();
        }
        // Lists those of the five screens that no button opened, so a failure names what is
        // missing.
        Assert.Empty(new[] { ScreenType.LevelUp, ScreenType.Achievement, ScreenType.FeatureUnlock, ScreenType.Comic, ScreenType.Fight }.Except(shown));
        Assert.True(Model.Ressources.Mushrooms >= 500_000_000);
        client.Host.Press(Key.F2);
        Assert.False(DebugPanel.IsEnabled);
    }
}
