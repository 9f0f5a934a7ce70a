/*
 * Follows whispers and guild chat from the request to what the client shows. Whispers arrive as
 * events while a poll is answered, and the constructor gathers them in a list that the tests
 * count. The clock stands still unless a test calls Wait, so an answer that takes its time comes
 * only after Wait and then Poll.
 */
namespace KestroGames.Tests;

public class TalkTests : WorldClient
{
    readonly List<(string Time, string Name, string Text)> heard = [];

    public TalkTests()
    {
        EventBus.Instance.OnWhisperMessageEvent += (time, name, text) => heard.Add((time, name, text));
        LocaProvider.SetLanguage("en");
    }

    static void Poll() => Do(new PollRequest());

    [Fact]
    public void Strangers_whisper_back_unless_they_are_ignored()
    {
        Enter();
        Poll();
        Wait(60);
        Poll();
        Assert.Single(heard);
        // One stranger has spoken unasked; without clearing, he would be counted among the
        // answers.
        heard.Clear();
        Do(new PlayerLookAtRequest("7"));
        var stranger = Model.Players.CurrentPlayer!;
        Do(new PlayerWhisperRequest(stranger.Name.ToLowerInvariant(), "Hello! Are/were you #1?"));
        Poll();
        // The answer is not there at once, but comes within 20 seconds.
        Assert.Empty(heard);
        Wait(20);
        Poll();
        Assert.Equal(stranger.Name, Assert.Single(heard).Name);
        // A whisper is delivered once, so another poll adds nothing.
        Poll();
        Assert.Single(heard);

        Do(new PlayerFriendSetRequest(stranger.ID, FriendStatus.Ignore));
        Assert.Equal(FriendStatus.Ignore, Model.Friends.GetFriend(stranger.Name)!.FriendStatus);
        // Five attempts, so that silence is no accident; the count stays at the one answer from
        // before.
        for (int i = 0; i < 5; i++) Do(new PlayerWhisperRequest(stranger.Name, "And now?"));
        Wait(20);
        Poll();
        Assert.Single(heard);
        Do(new PlayerFriendSetRequest(stranger.ID, FriendStatus.Neutral));
        Assert.Equal(0, Model.Friends.Count);
    }

    /// <summary>
    /// The second name is the hero's own in small letters, so case does not hide him from himself.
    /// </summary>
    [Theory]
    [InlineData("Nobody at all", "Hello", "player not found")]
    [InlineData("ann example", "Hello", "talking to yourself")]
    [InlineData("Anybody", "  ", "not possible now")]
    public void Some_whispers_reach_nobody(string name, string text, string refusal)
    {
        Enter();
        Assert.Equal(refusal, Refusal(new PlayerWhisperRequest(name, text)));
    }

    /// <summary>Two characters of one player, one after the other.</summary>
    [Fact]
    public void Players_hear_each_other_word_for_word()
    {
        // Made first, because Enter logs in Ann, who has to be the one whispering.
        Create(name: "Bob_1");
        Enter();
        Do(new PlayerWhisperRequest("bob_1", "this and/or that, #1 & 50 %"));
        Login("Bob_1");
        Poll();
        Assert.Equal((Name, "this and/or that, #1 & 50 %"), (Assert.Single(heard).Name, heard[0].Text));
    }

    [Fact]
    public void A_guild_talks_and_answers()
    {
        Enter();
        Assert.Equal("not in a guild", Refusal(new GroupChatRequest("Anybody?")));
        var lines = new List<int>();
        EventBus.Instance.OnChatMessagesReceivedEvent += (initial, count) =>
        {
            // The sign tells the first load of the history (negative) from later lines; empty
            // events are left out.
            if (count > 0) lines.Add(initial ? -count : count);
        };
        World.Control.Bless("guild", 3);
        Poll();
        Assert.Equal(3, Model.Guilds.Own!.ID);
        Assert.Contains(Model.Guilds.Own.Members, member => member.Name == Name);
        Assert.Equal(["#in#" + Name], Model.Chat.ChatHistory);
        // Looks like the chat's own codes, but must come back as plain text under the sender's
        // name.
        Do(new GroupChatRequest("#lu#Forged#99 / :§ </b>"));
        Assert.EndsWith($" {Name}:§ #lu#Forged#99 / :§ </b>", Model.Chat.ChatHistory[0]);
        Wait(60);
        Poll();
        Assert.InRange(Model.Chat.ChatHistory.Length, 3, 4);
        // One line at the joining, one's own message, then the answers in a single batch: a
        // history of 4 gives -1, 1, 2.
        Assert.Equal([-1, 1, Model.Chat.ChatHistory.Length - 2], lines);
    }
}
