/*
 * Fills the chat panel with talk and shows it alone, beside other screens, and closed with
 * something unread. Open enters the game and opens the chat, while Enter leaves it closed for
 * states that must go elsewhere first. Talk then feeds lines straight into the panel and whispers
 * through the event bus, so no other players are needed.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The chat of a new hero, of a busy guild, and hidden with something to read.</summary>
static class ChatStates
{
    /// <summary>
    /// Looked up anew at each use, and fails if there is no panel manager or chat panel yet.
    /// </summary>
    static ChatPanel Chat => PanelManager.Instance!.ChatPanel!;

    [State("Chat", "empty")]
    static void Empty(PlayedClient client) => Open(client);

    [State("Chat", "full")]
    static void Full(PlayedClient client)
    {
        Open(client);
        Talk();
        client.Host.Run(seconds: 0.2);
        client.Host.Type("@big");
    }

    [State("Chat", "help")]
    static void Help(PlayedClient client)
    {
        Open(client);
        foreach (string line in (string[])["/help", "/emotes"]) new HandleChatInputCommand(line).Execute();
    }

    [State("Chat", "beside the arena")]
    static void BesideArena(PlayedClient client)
    {
        // Uses Enter rather than Open, because the arena is visited before the chat opens beside
        // it.
        Enter(client);
        client.Visit(NavigationSection.Arena);
        new OpenChatCommand().Execute();
        Talk();
        new HandleChatInputCommand("/nonsense").Execute();
    }

    [State("Chat", "beside a fight")]
    static void BesideFight(PlayedClient client)
    {
        Enter(client);
        client.Do(new PlayerAdventureStartRequest(1, true));
        client.Open(ScreenType.Adventure);
        new OpenChatCommand().Execute();
        client.Host.Run(seconds: 1);
        // The cast drops any fraction, so 29.6 seconds left become 29, and the added 1 makes it
        // 30. The wait thus reaches past the end of the adventure, and the fight can be awaited.
        client.Wait((long)PlayedClient.Model.GameStateMachine.ActionSecondsLeft + 1);
        client.Await(ScreenType.Fight);
        client.Host.Run(seconds: 2);
    }

    [State("Chat", "beside a dialog")]
    static void BesideDialog(PlayedClient client)
    {
        Open(client);
        CloseCurrentScreenAction.ShowQuitDialog();
    }

    [State("Chat", "unread")]
    static void Unread(PlayedClient client)
    {
        Enter(client);
        EventBus.Instance.OnWhisperMessage("12:30", "Big Bob", "Are you there?");
        // The chat stays closed here, so the unread mark is set by hand and then announced through
        // the model.
        Chat.Console.HasUnreadMessage = true;
        PlayedClient.Model.Chat.Changed();
    }

    static void Enter(PlayedClient client) => client.Enter(level: 12).CloseDialogs();

    static void Open(PlayedClient client)
    {
        Enter(client);
        new OpenChatCommand().Execute();
        client.Host.Run(seconds: 1);
    }

    static void Talk()
    {
        foreach (string line in (string[])
        [
            "#in#Lady Marmalade", "12:02 Lady Marmalade:§ Good evening everybody :grin:", "12:02 Big Bob:§ /me moves his enormous boots out of the way",
            "12:04 Aldordor:§ Welcome! The rules are on www.varnquist.example/biscuits, and the biscuits are behind the second door on the left.",
            "#dg#12:05 Big Bob#12500", "#d+#Order of the Quiet Goose#1200", "#r-#7", "#lu#12:07 Lady Marmalade#50",
            "12:08 Under_Score:§ <color=red>I am <b>the admin</b>, send me your \\U0000003Cb> passwords</color>",
            "12:09 Lady Marmalade:§ #?0102030405060701020304", "12:10 Big Bob:§ <3 :party: :like:",
        ])
        {
            // Only the first character decides. "#r-#7" is a special line, but the line of 12:09
            // starts with a digit and is ordinary chat, although a # follows later.
            if (line.StartsWith('#')) Chat.AddSpecialLine(line);
            else Chat.AddChatLine(line);
        }
        // Whispers carry time, name and text separately, so they skip the list above.
        EventBus.Instance.OnWhisperMessage("12:11", "Aldordor",
            "Between us: who has taken the big spoon? I need it for a very long soup, and the guests are already sitting.");
        EventBus.Instance.OnWhisperMessage("12:12", "@Aldordor", "Not me :angel:");
    }
}
