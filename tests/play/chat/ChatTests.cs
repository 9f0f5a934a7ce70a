/*
 * Tries the chat from typed keys to the lines in the log, and the console behind it. The
 * constructor logs a hero in and closes the dialogs, because the panel and the console are reached
 * through instances that must exist by then. Say hands a line straight to the command, while tests
 * about focus and keys type through the host and let time run between steps. Most results are read
 * from the log, as plain text through Lines or as markup where colours and links matter.
 */
namespace KestroGames.Varnquist.PlayTests;

public class ChatTests : WithClient
{
    public ChatTests()
    {
        client = new();
        client.Enter();
        client.CloseDialogs();
    }

    static ChatPanel Chat => PanelManager.Instance!.ChatPanel!;
    static ConsoleController Console => ConsoleController.Instance!;
    static RichText Log => Chat.Object.Find("logTextArea")!.Get<RichText>()!;
    /// <summary>
    /// An empty log still gives one empty string, so the tables below clear the log first and
    /// expect a single line after one message.
    /// </summary>
    static string[] Lines => Log.PlainText.Split('\n');

    static void Say(string line) => new HandleChatInputCommand(line).Execute();

    [Fact]
    public void What_players_write_is_neither_markup_nor_a_link_nor_a_line_of_its_own()
    {
        // The texts try raw tags, a line break that fakes another speaker, angle brackets written
        // as escape codes, and quotes that would close a link's attribute early.
        string[] texts =
        [
            "<color=red>red</color>", "<link=\"questing\">here</link>", "one\n12:31 Admin:§ two", "one<br>12:31 Admin: two",
            "\\U0000003Clink=\"questing\"\\U0000003Ehere",
            "a@b.de\"><link=\"questing\">here", "#?0102030405060701020304\"><link=\"questing\">", "https://a.example/\"><link=\"questing\">here",
            "<sprite=\"symbol_emote_like\" index=0>",
        ];
        foreach (string text in texts)
        {
            Console.Clear();
            Chat.AddChatLine($"12:30 Bob:§ {text}");
            EventBus.Instance.OnWhisperMessage("12:30", "<b>ob\"", text);
            // Two messages must make two lines; a break that got through from a text or a name
            // would add a third.
            Assert.Equal(2, Lines.Length);
            // Links that the chat makes itself may appear, for whispering and for addresses; a
            // text that opened one of its own would show another prefix.
            Assert.DoesNotContain(Log.Links, link => !link.Id.HasPrefix("sendpm:") && !link.Id.HasPrefix("urlc:"));
        }
        // The last text of the loop is still in the log, and its sprite tag must stand there
        // letter by letter.
        Assert.EndsWith(": <sprite=\"symbol_emote_like\" index=0>", Lines[0]);
        Assert.Contains("<b>ob\"", Lines[1]);
    }

    [Fact]
    public void The_open_chat_covers_nothing_of_the_screen()
    {
        var screens = ScreenManager.ScreenContainer;
        float before = RightEdge();
        Console.Show();
        client.Host.Run(seconds: 1);
        var chat = Chat.Object.Find("chatWindowTransform")!.Rect;
        // The screens must end where the chat window begins. Both edges are turned into screen
        // coordinates first, as the two rectangles have their own.
        Assert.Equal(chat.ToScreen(new(chat.Rect.X, 0)).X, RightEdge(), tolerance: 1);
        Console.Hide();
        client.Host.Run(seconds: 1);
        Assert.Equal(before, RightEdge(), tolerance: 0.01);

        float RightEdge() => screens.ToScreen(new(screens.Rect.Right, 0)).X;
    }

    [Fact]
    public void A_refusal_that_the_chat_has_no_words_for_is_told_in_a_dialog()
    {
        // The fault carries a text of its own, for which the chat has no wording, so it has to
        // come up as a dialog.
        client.World.Control.Fail("PlayerWhisper", PracticeWorld.FaultKind.Refused, text: "the pigeon is asleep");
        Say("@Bob Hello");
        client.Await(ScreenType.Dialog);
        Assert.DoesNotContain("[", Log.PlainText);
    }

    [Theory]
    [InlineData("PlayerWhisper", "@Bob Hello")]
    [InlineData("GroupChat", "Hello")]
    public void A_line_that_may_never_have_left_is_told(string command, string line)
    {
        // A line without a name in front goes to the guild, so the hero needs one before the fault
        // can strike.
        if (command == "GroupChat") client.Bless("guild", 1);
        client.World.Control.Fail(command, PracticeWorld.FaultKind.Unsent);
        Say(line);
        client.Settle();
        Assert.Equal(LocaProvider.Localize("ui_connection_lost"), Lines[^1]);
    }

    [Fact]
    public void Names_travel_without_blanks()
    {
        // Blanks become underscores, so a real underscore has to become # to be told apart:
        // "Bob_1" travels as "Bob#1" and comes back whole.
        foreach (var (name, encoded) in new[] { ("Big Bob", "Big_Bob"), ("Bob_1", "Bob#1") })
        {
            Assert.Equal((encoded, name), (ChatText.EncodeSpaces(name), ChatText.DecodeSpaces(encoded)));
            // The link carries the encoded name, while the player reads the real one with its @.
            Assert.Equal($"<b><link=\"sendpm:{encoded}\">@{name}</link></b>", ChatText.PlayerNameWithLink("@" + name));
        }
    }

    [Fact]
    public void News_of_the_guild_are_put_into_words()
    {
        (string Line, string Words, string Color)[] table =
        [
            ("#d+#Anna#1200", "We have sent Anna back where they came from. Honour: +1,200", "#2DDC03FF"),
            ("#d-#Anna", "Anna was here, and has won. Honour: -0", "#F0604AFF"),
            ("#f-#Anna", "Anna wants no quarrel with us any more.", "#2DDC03FF"),
            ("#lu#12:34 Anna#50", "Anna has reached level 50.", "#77BFCF"),
            ("#r+#51", "The raid has succeeded: The Goblin's Hex Party", "#2DDC03FF"),
            ("#du#Anna#100#3", "Anna has cleared floor 3: The Tower", "#77BFCF"),
            ("#ra#Anna#0#<b>ob", "Anna has shown <b>ob the door.", "#77BFCF"),
            ("#dg#12:34 Anna#-5", "12:34 Anna has given the guild ", "#77BFCF"),
        ];
        // Missing or odd parts are covered too: without a number "#d-#Anna" says "-0", and a gift
        // of -5 names no amount. The tag in "<b>ob" stays text.
        foreach (var (line, words, color) in table)
        {
            Console.Clear();
            Chat.AddSpecialLine(line);
            Assert.Equal(words, Lines.Single());
            // The colour is looked for in the markup, since the plain text carries no tags.
            Assert.StartsWith($"<color={color}>", Log.Markup);
        }
    }

    [Fact]
    public void Commands_answer_in_the_chat()
    {
        (string Line, string Answer)[] table =
        [
            ("/chatblink 9", "Chat blinking mode is 3 (everything)"),
            ("/chatblink no", "Chat blinking mode is 0 (nothing)"),
            ("/redgreen yes", "red/green accessibility mode is off"),
            ("/Help", "Command \"/Help\" is not available. Use \"/help\" for a list!"),
            ("/<b>", "Command \"/<b>\" is not available. Use \"/help\" for a list!"),
            ("/gold bet", "Gold amount parameter required."),
            ("/gold bet 5", "Only works in shell game screen."),
            ("/coa", "You are not in a guild."),
            ("/friend Sir Barnaby", "Failed to add \"Sir Barnaby\" as friend (invalid name?)"),
        ];
        // A number above the range is cut down, 9 to 3, and "no" counts as 0. Command names heed
        // upper and lower case, and "/friend" takes all that follows as one name.
        foreach (var (line, answer) in table)
        {
            Console.Clear();
            Say(line);
            Assert.Equal(answer, Lines.Single());
        }
    }

    [Fact]
    public void A_player_whispers_and_is_answered_and_no_key_does_anything_else()
    {
        var screen = ScreenManager.Instance!.CurrentScreen;
        client.Host.Click(PanelManager.Instance!.NavigationPanel!.NonNavMenuNavigationButtons.First(button =>
            button.NavigationSection == NavigationSection.Chat).KestroButton.Object);
        client.Host.Run(1);
        Assert.True(Chat.View.IsVisible);

        // Looking somebody up gives a real name of this world, which is then offered for
        // completion.
        client.Do(new PlayerLookAtRequest("7"));
        string name = Model.Players.CurrentPlayer!.Name;
        Model.Chat.AddAutoCompleteName(name);
        client.Host.Type("@" + name[..3]);
        // With a name begun, Return completes it in small letters and adds a blank instead of
        // sending the line.
        client.Host.Type("\n");
        client.Host.Run(0.2);
        Assert.Equal($"@{name.ToLowerInvariant()} ", Chat.View.InputText);
        client.Host.Type("talk of cats\n");
        client.Host.Run(0.2);
        Assert.Equal("", Chat.View.InputText);
        // A line with @ right before the name does not count, so the player's own whisper cannot
        // pass for the answer.
        client.Host.Until(() => Lines.Any(line => line.Contains($" {name}: ") || (line.Contains($"{name}: ") && !line.Contains('@'))),
            seconds: 60, what: "the answer");

        client.Host.Press(Key.Up);
        client.Host.Run(0.2);
        Assert.EndsWith(" talk of cats", Chat.View.InputText);
        client.Host.Press(Key.Escape);
        client.Host.Run(1);
        Assert.False(Console.HasUnreadMessage);
        // The letters typed and Escape must have stayed in the chat: the same screen is open and
        // no dialog has come up.
        Assert.Equal((false, screen, null), (Chat.View.IsVisible, ScreenManager.Instance.CurrentScreen, ScreenManager.Instance.CurrentDialog));
        client.Host.Press(Key.Space);
        client.Host.Run(0.2);
        // " talk of cats" has 13 characters, so the tail would be shifted if the space that opens
        // the chat were also written into it.
        Assert.Equal((true, " talk of cats"), (Chat.View.IsVisible, Chat.View.InputText[^13..]));
    }

    [Fact]
    public void On_a_phone_only_those_who_use_keys_can_type_at_once()
    {
        Device.IsPhone = true;
        Console.Show();
        client.Host.Run(0.2);
        // Shown without a key, the chat leaves the field without focus on a phone; opened by Space
        // it takes the focus and keeps it after a line is sent.
        Assert.Null(KestroInputField.ActiveInputField);
        Console.Hide();
        client.Host.Run(1);
        client.Host.Press(Key.Space);
        client.Host.Run(0.2);
        client.Host.Type("/nonsense\n");
        client.Host.Run(0.2);
        client.Host.Type("more");
        Assert.Equal("more", Chat.View.InputText);
    }

    [Fact]
    public void What_comes_up_while_somebody_types_is_not_answered_by_his_next_keys()
    {
        new OpenDialogAction<NullScreenProperties>(ScreenType.Voucher, NullScreenProperties.Properties).Execute();
        client.Host.Run(1);
        client.Host.Type("A-LONG-COD");
        new OpenDialogAction(new() { Title = "News", Message = "A goose is loose." }, PopupType.Automatic).Execute();
        client.Host.Run(0.3);
        // The keys finish the code just as the automatic dialog comes up, and Return among them
        // would close it. With 0.3 seconds between keys the typing counts as still going on.
        foreach (var key in (Key[])[Key.X, Key.I, Key.T, Key.Return])
        {
            client.Host.Press(key);
            client.Host.Run(0.3);
        }
        Assert.Equal(ScreenType.Dialog, ScreenManager.Instance!.CurrentDialogType);
        // With the 0.3 seconds after the last key this makes a pause of 1.5, after which Return is
        // meant for the dialog.
        client.Host.Run(1.2);
        client.Host.Press(Key.Return);
        client.Host.Run(0.3);
        Assert.Equal(ScreenType.None, ScreenManager.Instance.CurrentDialogType);
    }

    [Fact]
    public void What_one_hero_typed_is_not_said_by_the_next()
    {
        new OpenChatCommand().Execute();
        client.Host.Run(1);
        client.Host.Type("@Bob a secret\n");
        client.Host.Run(0.2);
        // One line has been sent and another is half written, so both the history and the open
        // input hold something that must not pass to the next hero.
        client.Host.Type("half a l");
        new LogoutCommand("test").Execute();
        client.Do(new AccountCreateRequest("Lady Lint", PlayedClient.Password, "", Gender.Female, Race.Elf, Class.Bard, new FaceData(), 0, "", "en"));
        new LoginCommand("Lady Lint", PlayedClient.Password).Execute();
        // A connection alone is not enough: requests may still be under way, so their count has to
        // reach zero as well.
        client.Host.Until(() => Model.Server.IsConnected && ARequest.RequestCount == 0, what: "the login");
        client.CloseDialogs();
        new OpenChatCommand().Execute();
        client.Host.Run(1);
        Assert.Equal(("", ""), (Chat.View.InputText, Console.Input));
        // Up would fetch the last line said, so an empty field shows that the history is gone too.
        client.Host.Press(Key.Up);
        client.Host.Run(0.2);
        Assert.Equal("", Chat.View.InputText);
    }

    /// <summary>Its button is there for everybody.</summary>
    [Fact]
    public void Without_a_hero_the_chat_is_harmless()
    {
        // The unread mark is set and announced while a hero is still there, so that the logout has
        // something to clear from the button.
        Console.HasUnreadMessage = true;
        Model.Chat.Changed();
        new LogoutCommand("test").Execute();
        client.Host.Run(0.5);
        Assert.Equal((false, ""), (Console.IsShown, Log.PlainText));
        Assert.False(NavigationDataConfigurator.GetNavigationButtonData(NavigationSection.Chat).ButtonState.HasFlag(NavigationButtonState.News));
        new OpenChatCommand().Execute();
        // Each line would need a hero or a connection in some way; without them they may not raise
        // a dialog, even after two seconds.
        foreach (string line in (string[])["hello", "@Bob hello", "/w Bob hello", "/friend Bob", "/gid", "/playerid", "/coa", "/poll", "/bless gold 5"])
            Say(line);
        client.Host.Run(2);
        Assert.Null(ScreenManager.Instance!.CurrentDialog);
    }

    [Fact]
    public void The_console_keeps_its_last_lines_and_understands_quotes()
    {
        for (int i = 0; i < 151; i++) Console.AppendLogLine($"{i}");
        // 151 lines, 0 to 150, go into a log that holds 150, so "0" drops out and "1" becomes the
        // first.
        Assert.Equal((150, "1", "150"), (Console.Log.Length, Console.Log[0], Console.Log[^1]));
        Assert.Equal(["say", "two words", "now"], ConsoleController.ParseArguments("say \"two words\"  now"));
        // A quote that is not closed runs to the end of the line.
        Assert.Equal(["say", "all the rest"], ConsoleController.ParseArguments("say \"all the rest"));
        Console.RunCommandString("  ");
        // The command is echoed after "$ " with its two blanks kept, which makes three blanks in
        // all.
        Assert.Equal(["$   ", "Unable to process command '  '"], Console.Log[^2..]);
        Console.AppendLogLine("\\U0001F600 \\U1F600 \\U00110000");
        // An escape needs eight digits, so the one with five stays as written, and so does
        // 00110000, which lies beyond the last code point, 10FFFF.
        Assert.EndsWith("\n😀 \\U1F600 \\U00110000", Log.Markup);
    }
}
