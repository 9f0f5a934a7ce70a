/*
 * Plays the post office through the real screens and checks both what is shown and what the model
 * holds. A test calls Enter first, which sets the client that the other steps use, and then goes
 * on through OpenInbox, rows and buttons of the desk. Theories with EveryFault take a command and
 * a kind of fault, hand both to Suffer together with the action to disturb, and then check that
 * the client recovers. FaultKind.Late is often treated apart, because there the command takes
 * effect although its answer is disturbed.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Letters, rewards, battles and friends, as a player meets them in the post office.</summary>
public class PostOfficeTests : WithClient
{
    static List<Message> Letters => Model.Messages.PlayerMessageList;

    /// <summary>
    /// Takes the first text of that name below the desk, without its markup, and throws if there is
    /// none.
    /// </summary>
    static string OnDesk(string name) => MailPlay.Desk.Object.GetAllBelow<RichText>().First(text => text.Object.Name == name).PlainText;
    static string Typed(string name) => MailPlay.Desk.Object.Find(name)!.Get<KestroInputField>()!.Text;

    /// <summary>
    /// Replaces the client with a fresh hero of level 12 and has the world prepare what the word
    /// stands for, as often as the number says. Helpers such as Letters read the model of that
    /// game, so they are of use only afterwards.
    /// </summary>
    void Enter(bool portrait = false, string word = "letters", int number = 3)
    {
        client = new PlayedClient(portrait).Enter(level: 12);
        client.Bless(word, number);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_stranger_writes_is_answered_and_answers_again(bool portrait)
    {
        Enter(portrait, number: 0);
        client.World.Control.SendsPostUnasked = true;
        client.Bless("time");
        var first = Letters[0];
        client.OpenInbox().ClickRow<Message>(letter => letter.ID == first.ID);
        Assert.Equal(first.Sender, OnDesk("senderText"));
        client.ClickOnDesk("replyButton");
        if (portrait) client.ClickOnDesk("contentInput");
        client.Host.Type("Thanks, I suppose");
        client.ClickOnDesk("sendButton");
        Assert.Equal((MailScreenMode.Sent, MessageStatus.Replied), (MailPlay.Desk.Properties.Mode, Model.Messages.GetMessageFromID(first.ID)!.Status));

        // The stranger's answer needs time to arrive, and the next line finds it by its subject.
        client.Bless("time", 600);
        client.OpenInbox().ClickRow<Message>(letter => letter.Subject == $"Re: {first.Subject}").ClickOnDesk("replyButton");
        // The answer already bears one prefix, so replying to it counts up to 2xRe: instead of
        // putting a second Re: in front.
        Assert.Equal($"2xRe: {first.Subject}", Typed("subjectInput"));
        // Counted before the deletion, so that exactly one letter must be gone. The delete button
        // asks for a second click, hence two.
        int count = Letters.Count;
        client.OpenInbox().ClickRow<Message>(letter => letter.ID == first.ID).ClickOnDesk("deleteButton", times: 2);
        Assert.Equal((ScreenType.Inbox, count - 1, null), (Screen, Letters.Count, Model.Messages.GetMessageFromID(first.ID)));
    }

    [Fact]
    public void What_a_player_writes_arrives_as_plain_words_and_the_draft_stays_for_whom_it_missed()
    {
        // Holds separators, a line break and a lone "<", all of which must survive the journey.
        // The size tag is added only when writing, and its absence from the expected text shows
        // that markup is taken out.
        const string Text = "a,b;c/d&e$f\n1 < 2";
        Enter(number: 0);
        // Three receivers: the player himself, an empty one between the commas, and one who does
        // not exist. The letter reaches the player, which lets the test read it, and the error has
        // to name Nobody.
        client.OpenInbox().WriteLetter($"{PlayedClient.Name},, Nobody", "5", Text + "<size=900>").ClickOnDesk("sendButton");
        Assert.Contains("Nobody", TextOf("contentText"));
        // Leaving and coming back opens the inbox anew, with the delivered letter on the desk.
        client.Visit(NavigationSection.Arena).OpenInbox();
        Assert.Equal(("5", Text), (OnDesk("subjectText"), OnDesk("messageText")));
        Click("writeButton");
        // Only the receiver who was missed is left in the draft; the player's own name is gone, so
        // sending again would not reach him twice.
        Assert.Equal(("Nobody", "5"), (Typed("receiverInput"), Typed("subjectInput")));
        client.ClickOnDesk("discardButton", times: 2);
        Assert.Null(Model.Messages.NewMessageData);
    }

    /// <summary>
    /// A prefix counts with or without a space after it, so "Re: Re:Soup" holds two and the reply
    /// makes 3xRe:. A number in front is raised by one. "BoxRe:" is a word of the subject and not a
    /// prefix, so counting starts afresh before it.
    /// </summary>
    [Theory]
    [InlineData("Soup", "Re: Soup")]
    [InlineData("Re: Re:Soup", "3xRe: Soup")]
    [InlineData("3xRe: Soup", "4xRe: Soup")]
    [InlineData("BoxRe: Soup", "Re: BoxRe: Soup")]
    public void Prefixes_of_replies_are_counted(string subject, string reply) => Assert.Equal(reply, ReplySubject.AddReplyPrefix(subject, "Re:"));

    [Theory]
    [EveryFault("PlayerMessageSend")]
    public void A_letter_that_fails_stays_on_the_desk(string command, FaultKind fault)
    {
        Enter();
        client.OpenInbox().WriteLetter(Letters[0].Sender, "Soup", "Why?");
        Suffer(command, fault, () => client.ClickOnDesk("sendButton"));
        // After a late answer the letter has gone out and the draft is already cleared, so a
        // second click has nothing to send. After any other fault the text must still be there and
        // the same button must send it.
        if (fault != FaultKind.Late)
        {
            Assert.Equal("Why?", Model.Messages.NewMessageData?.Text);
            client.ClickOnDesk("sendButton");
        }
        Assert.Equal((MailScreenMode.Sent, null), (MailPlay.Desk.Properties.Mode, Model.Messages.NewMessageData));
    }

    [Theory]
    [EveryFault("PendingRewardView", "PendingRewardClaim")]
    public void The_welcome_gift_is_paid_exactly_once(string command, FaultKind fault)
    {
        Enter();
        client.World.Control.SendsPostUnasked = true;
        client.Bless("time");
        // Stock and free slots are read before the gift is touched, as the check below compares
        // against them.
        var backpack = Model.Players.Own.OwnInventory;
        long hourglasses = Model.Ressources.HourGlassCount;
        int room = backpack.FreeStorageSlots;
        Suffer(command, fault, () => Collect(client.OpenInbox(InboxScreenMode.SystemInbox)));
        // The second try follows whether or not the first one paid. The totals may rise by one
        // gift only: 5 hourglasses more and one slot fewer.
        Collect(client.ClickRow<PendingRewardsMessage>(_ => true));
        Assert.Equal((hourglasses + 5, room - 1), (Model.Ressources.HourGlassCount, backpack.FreeStorageSlots));
        client.ClickOnDesk("deleteButton", times: 2);
        Assert.Empty(Model.Messages.MergedList);

        static void Collect(PlayedClient client)
        {
            // The button is inactive once the gift is paid or when the fault kept it from opening,
            // and then there is nothing to click.
            if (MailPlay.Desk.Object.Find("claimButton")!.ActiveInHierarchy) client.ClickOnDesk("claimButton");
        }
    }

    [Theory]
    [EveryFault("PlayerMessageView", "PlayerMessageDelete")]
    public void The_desk_shows_the_chosen_letter_after_a_fault(string command, FaultKind fault)
    {
        Enter();
        client.OpenInbox();
        // The id is kept instead of the position, because a deletion moves the letters below it
        // up.
        long second = Letters[1].ID;
        Suffer(command, fault, () =>
        {
            client.ClickRow<Message>(letter => letter.ID == second);
            if (command == "PlayerMessageDelete") client.ClickOnDesk("deleteButton", times: 2);
        });
        client.Bless("time");
        // Letters[1] is looked up again here. If the deletion went through it is another letter
        // than before, and the desk must show that one.
        client.ClickRow<Message>(letter => letter == Letters[1]);
        Assert.Equal(Letters[1].ID, MailPlay.Desk.Properties.Message?.ID);
    }

    [Theory]
    [EveryFault("PlayerCombatLogMark")]
    public void A_pin_shows_what_the_world_holds(string command, FaultKind fault)
    {
        Enter(word: "attacked");
        client.OpenInbox(InboxScreenMode.Battles);
        // Clicks the toggle inside the row, which pins the battle, and not the row itself, which
        // would select it.
        Suffer(command, fault, () => client.Click(OnTop.Object.GetAllBelow<CombatItem>().First(row => row.Index == 2).Object.GetBelow<Toggle>()!.Object));
        client.Bless("time");
        // Read before another battle brings the log anew. If the client had shown a pin that the
        // world does not hold, or missed one, the number would differ afterwards.
        int shown = Model.CombatLog.PinnedCount;
        client.Bless("attacked");
        Assert.Equal(Model.CombatLog.PinnedCount, shown);
        // For the other faults it is enough that client and world agree; a late answer means that
        // the pin was set, so there it must be exactly one.
        if (fault == FaultKind.Late) Assert.Equal(1, shown);
    }

    [Theory]
    [EveryFault("PlayerCombatLogView")]
    public void A_replay_pays_nothing_and_leads_back_to_its_row(string command, FaultKind fault)
    {
        Enter(word: "attacked");
        long chosen = Model.CombatLog.GetCombatLogFromIndex(1)!.ID;
        // Honor is noted before the replay, since watching a fight again must not change it.
        long honor = Model.Players.Own.Honor;
        client.OpenInbox(InboxScreenMode.Battles).ClickRow<CombatLogEntry>(entry => entry.ID == chosen);
        Suffer(command, fault, () => Click("showCombatButton"));
        // A fault may leave the player in the inbox; the second click then starts the replay. If
        // the fight has already begun there is no button to press.
        if (Screen == ScreenType.Inbox) Click("showCombatButton");
        SkipFight();
        Await(ScreenType.Inbox);
        Assert.Equal((chosen, honor), (InboxScreen.Current!.SelectedCombat!.ID, Model.Players.Own.Honor));
    }

    [Fact]
    public void Every_kind_of_battle_shows_its_opponent_and_can_be_replayed()
    {
        Enter(word: "battles", number: 10);
        client.OpenInbox(InboxScreenMode.Battles);
        // The ids are gathered into an array before the first replay, so the loop does not depend
        // on positions in the log while it runs. Fewer than ten battles would fail here.
        foreach (long id in Enumerable.Range(0, 10).Select(index => Model.CombatLog.GetCombatLogFromIndex(index)!.ID).ToArray())
        {
            client.ClickRow<CombatLogEntry>(entry => entry.ID == id);
            Assert.Equal(ScreenType.Inbox, Screen);
            Click("showCombatButton");
            SkipFight();
            Await(ScreenType.Inbox);
            // The replayed battle itself must be marked, so it is looked up again by its id.
            Assert.True(Model.CombatLog.GetCombatLogFromID(id)!.FightGlow);
        }
    }

    [Fact]
    public void An_invitation_leads_into_its_guild_and_a_mate_answers_the_circular()
    {
        Enter(word: "mailall");
        client.OpenInbox(InboxScreenMode.SystemInbox).ClickRow<Message>(message => message.Subject == "5").ClickOnDesk("joinGuildButton");
        Await(ScreenType.GuildHUB);

        // The receiver stays empty because the guild toggle addresses the whole guild. The time
        // that passes lets a mate answer, and the newest letter stands first.
        client.OpenInbox().WriteLetter("", "Hello", "Who has my goose?").ClickOnDesk("guildToggle").ClickOnDesk("sendButton").Bless("time", 600);
        Assert.Equal("Re: Hello", Letters[0].Subject);
    }

    [Fact]
    public void A_sender_becomes_a_friend_and_is_removed_with_two_clicks()
    {
        Enter();
        client.OpenInbox().ClickOnDesk("portraitButton");
        // The sheet that the portrait opened supplies the player, so it has to be open before this
        // action is made.
        new OpenChangeFriendStatusDialog(SheetPlay.Sheet.Properties.Player!, FriendStatus.Friend).Execute();
        Await(ScreenType.Dialog);
        Click("okButton");
        client.OpenInbox(InboxScreenMode.Friends);
        Assert.Equal(Letters[0].Sender, Model.Friends.GetFriendByIndex(0)?.Name);
        Click("removeFriendButton");
        // The first click must leave the friend in place; only the second one removes him, and
        // Settle waits for the answer before the count is read.
        Assert.Equal(1, Model.Friends.Count);
        Click("removeFriendButton");
        client.Settle();
        Assert.Equal(0, Model.Friends.Count);
    }

    /// <summary>
    /// Each row names a list, an entry of the menu by its localization key, and the screen that the
    /// entry must open.
    /// </summary>
    [Theory]
    [InlineData(InboxScreenMode.Battles, "rewatch_fight", ScreenType.Fight)]
    [InlineData(InboxScreenMode.Battles, "view_character", ScreenType.CharacterPortrait)]
    [InlineData(InboxScreenMode.Friends, "compose", ScreenType.Mail)]
    [InlineData(InboxScreenMode.Friends, "attack_player", ScreenType.PvPPrefightDialog)]
    public void Upright_a_row_opens_a_menu(InboxScreenMode list, string entry, ScreenType opened)
    {
        // The attack fills the list of battles and the request below adds a friend, so that either
        // list has a row to click.
        Enter(portrait: true, "attacked");
        client.Do(new PlayerFriendSetRequest(1, FriendStatus.Friend));
        client.OpenInbox(list).ClickRow<object>(_ => true);
        // The entry is found by its translated text, but the click has to go to the button around
        // that text.
        client.Click(PortraitContextMenu.Instance!.Object.GetAllBelow<RichText>().First(text => text.PlainText == LocaProvider.Localize(entry)).Object
            .GetAbove<Button>()!.Object);
        Await(opened);
    }

    [Fact]
    public void The_menu_turns_through_the_tabs_and_a_full_inbox_can_be_emptied()
    {
        Enter(number: 99);
        // With 99 letters the first visit brings up a dialog, and the tabs are turned while it is
        // open.
        Visit(NavigationSection.Mail);
        Assert.Equal(ScreenType.Dialog, Dialog);
        // The two Selects are lazy, so each visit is followed at once by reading its tab. Four
        // visits go through 1, 2 and 3 and wrap round to 0.
        Assert.Equal([1, 2, 3, 0], Enumerable.Range(0, 4).Select(_ => client.Visit(NavigationSection.Mail)).Select(_ => InboxScreen.Current!.Tab));
        client.CloseDialogs();
        Click("deleteAllButton");
        Click("okButton");
        client.Settle();
        Assert.Equal(("0/100", MailScreenMode.Empty), (TextOf("mailCountText"), MailPlay.Desk.Properties.Mode));
    }
}
